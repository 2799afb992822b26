import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {findBypassApproverAccountID} from '@/libs/model/ReportUtils/facts/approval';
import type {Maybe, Report} from '@/types';
import {notifyFromNowOn} from '../chats/chats';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';
import {listMissingApprovals} from '../reports/reportApprovals';

// Whoever is away names somebody who approves for them.

const {STATUS_NUM, TYPE} = CONST.REPORT;
const {CHANGE_POLICY, REROUTE, SUBMITTED, TAKE_CONTROL} = CONST.REPORT.ACTIONS.TYPE;
const {REPORT} = KORUNDKEYS.COLLECTION;

function findDelegateOf(store: RecordStore, accountID: number): number | undefined {
    const delegate = store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)?.delegate;
    return delegate ? store.accounts.findByLogin(delegate)?.accountID : undefined;
}

/**
 * Who stands in for a report's approver, and for whoever does so, as they may be away too. Nobody does so for their own, or for a workspace that they don't
 * belong to.
 */
function listStandIns(store: RecordStore, {type, policyID = '', ownerAccountID}: Report, approverID: number): number[] {
    const standIns: number[] = [];
    let nextID = type === TYPE.EXPENSE ? findDelegateOf(store, approverID) : undefined;
    while (nextID && ![approverID, ownerAccountID, ...standIns].includes(nextID) && store.getPolicyRole(policyID, nextID)) {
        standIns.push(nextID);
        nextID = findDelegateOf(store, nextID);
    }
    return standIns;
}

/** Who approves a report while its approver is away. */
export function findStandIn(store: RecordStore, report: Report, approverID: Maybe<number>): number | undefined {
    return approverID ? listStandIns(store, report, approverID).at(-1) : undefined;
}

type Turn = {login: string; deciding: readonly number[]};

/** In whose turn the report's approver decides, and the people from there to them: one where it is their own. None where somebody was chosen to approve. */
function findTurn(store: RecordStore, report: Report): Turn | undefined {
    if (findBypassApproverAccountID(report, store.actions.listNamed(report.reportID, SUBMITTED, REROUTE, TAKE_CONTROL, CHANGE_POLICY))) {
        return undefined;
    }
    const turns = listMissingApprovals({store}, report).map((login): Turn => {
        const approverID = store.accounts.findByLogin(login)?.accountID;
        return {login, deciding: approverID ? [approverID, ...listStandIns(store, report, approverID)] : []};
    });
    return turns.find(({deciding}) => deciding.length > 0 && deciding.at(-1) === report.managerID);
}

/** The login of the one for whom the report's approver stands in. */
export function findAbsentApprover(store: RecordStore, report: Report): string | undefined {
    const turn = findTurn(store, report);
    return turn && turn.deciding.length > 1 ? turn.login : undefined;
}

/** Who decides about a submitted report when its approver has left the workspace. @param otherwiseID when all others have approved it */
export function findNextDeciding(store: RecordStore, report: Report, otherwiseID: number): number {
    const [login = ''] = listMissingApprovals({store}, report);
    const approverID = store.accounts.findByLogin(login)?.accountID ?? otherwiseID;
    return findStandIn(store, report, approverID) ?? approverID;
}

/** A report waits for somebody else from now on, or will. */
export function passOn(records: Records, {reportID}: Report, managerID: number, now: string): void {
    notifyFromNowOn(records, reportID, managerID);
    records.merge(memberKey(REPORT, reportID), {managerID});
    refreshExpenseReport(records, reportID, now);
}

function listWaitingFor(store: RecordStore, accountID: number): Report[] {
    return store
        .listReportsOf(accountID)
        .flatMap((reportID) => store.getReport(reportID) ?? [])
        .filter(({type, statusNum, managerID}) => type === TYPE.EXPENSE && statusNum === STATUS_NUM.SUBMITTED && managerID === accountID);
}

/** What waits for the person goes to their delegate. */
export function handOverApprovals(records: Records, accountID: number, now: string): void {
    for (const report of listWaitingFor(records.store, accountID)) {
        const standInID = findStandIn(records.store, report, accountID);
        if (standInID) {
            passOn(records, report, standInID, now);
        }
    }
}

/** The person is back, or has chosen somebody else: what still waits with those who stand in comes back. Call it before the delegate is forgotten. */
export function takeBackApprovals(records: Records, accountID: number, now: string): void {
    const {store} = records;
    const standIns = new Set<number>();
    for (let nextID = findDelegateOf(store, accountID); nextID && nextID !== accountID && !standIns.has(nextID); nextID = findDelegateOf(store, nextID)) {
        standIns.add(nextID);
    }
    for (const report of [...standIns].flatMap((standInID) => listWaitingFor(store, standInID))) {
        if (findTurn(store, report)?.deciding.includes(accountID)) {
            passOn(records, report, accountID, now);
        }
    }
}

/** Somebody closes their account. Whoever has counted on them is told that nobody stands in. */
export function endStandIns(records: Records, accountID: number, now: string): void {
    const {store} = records;
    for (const absentID of store.listAbsent(store.accounts.get(accountID).login)) {
        takeBackApprovals(records, absentID, now);
        records.setOwn(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE, null, absentID);
    }
}
