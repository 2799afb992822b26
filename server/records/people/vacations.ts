import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Maybe, Report} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';
import {refreshExpenseReport} from '../reports/refreshExpenseReport';

// Whoever is away names somebody who approves for them.

const {STATUS_NUM, TYPE} = CONST.REPORT;
const {REPORT} = KORUNDKEYS.COLLECTION;

function findDelegateOf(store: RecordStore, accountID: number): number | undefined {
    const delegate = store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)?.delegate;
    return delegate ? store.accounts.findByLogin(delegate)?.accountID : undefined;
}

/** Who approves a report while its approver is away. Nobody does so for their own, or for a workspace that they don't belong to. */
export function findStandIn(store: RecordStore, {type, policyID = '', ownerAccountID}: Report, approverID: Maybe<number>): number | undefined {
    const delegateID = type === TYPE.EXPENSE && approverID ? findDelegateOf(store, approverID) : undefined;
    return delegateID && delegateID !== ownerAccountID && store.getPolicyRole(policyID, delegateID) ? delegateID : undefined;
}

/** The login of the one in whose turn somebody approves, unless it is their own. */
export function findAbsentApprover(store: RecordStore, report: Report, accountID: number): string | undefined {
    const turn = Object.entries(report.approvals ?? {}).find(([, isGiven]) => !isGiven)?.[0];
    const absentID = turn ? store.accounts.findByLogin(turn)?.accountID : undefined;
    return absentID && absentID !== accountID && findStandIn(store, report, absentID) === accountID ? turn : undefined;
}

/** A report waits for somebody else from now on, or will. */
export function passOn(records: Records, {reportID, participants}: Report, managerID: number, now: string): void {
    const place = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS, role: CONST.REPORT.ROLE.MEMBER};
    records.merge(memberKey(REPORT, reportID), {managerID, ...(!participants?.[managerID] && {participants: {[managerID]: place}})});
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

/** The person is back, or has chosen somebody else: what still waits with the delegate comes back. Call it before the delegate is forgotten. */
export function takeBackApprovals(records: Records, accountID: number, now: string): void {
    const {store} = records;
    const delegateID = findDelegateOf(store, accountID);
    const {login} = store.accounts.get(accountID);
    for (const report of delegateID ? listWaitingFor(store, delegateID) : []) {
        if (delegateID && findAbsentApprover(store, report, delegateID) === login) {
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
