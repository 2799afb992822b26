import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {findBypassApproverAccountID} from '@/libs/model/ReportUtils/facts/approval';
import type {Report} from '@/types';
import {canReadReport, listReadersAnyway} from '../access';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';

// Whoever opens a thread, approves a report or is given a task has a place in it from then on. That place must not outlast its reason: the expense moves,
// the room closes, the task is somebody else's. So those who have a reason are noted before such a change, and asked again after the command. Who was
// let in without one, as somebody who is invited to a single thread, stays.

const {APPROVED, CHANGE_POLICY, FORWARDED, REJECTEDTRANSACTION_THREAD, REROUTE, SUBMITTED, TAKE_CONTROL} = CONST.REPORT.ACTIONS.TYPE;

const DECIDING_FIELDS = ['managerID', 'parentReportID', 'visibility'] as const satisfies ReadonlyArray<keyof Report>;

/** Whether a change of a report can take the reason from somebody who reads it or a thread below. */
export function canEndReading(report: Report, change: object): boolean {
    return DECIDING_FIELDS.some((field) => report[field] && field in change && Reflect.get(change, field) !== report[field]);
}

/** It will be their turn, unless an admin has taken the report over from all of them. */
function isToDecide(store: RecordStore, report: Report, accountID: number): boolean {
    const isInChain = Object.hasOwn(report.approvals ?? {}, store.accounts.get(accountID).login);
    return isInChain && !findBypassApproverAccountID(report, store.actions.listNamed(report.reportID, SUBMITTED, CHANGE_POLICY, REROUTE, TAKE_CONTROL));
}

/** Whoever has approved or rejected something goes on hearing what is said about that, for as long as they work there. */
function decides(store: RecordStore, report: Report, accountID: number): boolean {
    const {policyID = '', reportID} = report;
    const isOwnStep = (place: string) =>
        store.actions.listNamed(place, APPROVED, FORWARDED, REJECTEDTRANSACTION_THREAD).some((step) => step.actorAccountID === accountID);
    const hasDecided = () => [reportID, ...store.listThreadsIn(reportID)].some(isOwnStep);
    return !!store.getPolicyRole(policyID, accountID) && (isToDecide(store, report, accountID) || hasDecided());
}

/** In a debt between friends both can have expenses, and one of them can bring it to their company. */
const hasExpense = (store: RecordStore, reportID: string, accountID: number) =>
    store.listTransactionsOfReport(reportID).some((transactionID) => store.getTransactionOwner(transactionID) === accountID);

/** Those of a report's members who are there for a reason that can end. */
function listReaders(store: RecordStore, reportID: string): number[] {
    const {managerID, parentReportID} = store.getReport(reportID) ?? {};
    const members = parentReportID ? store.listReportMembers(reportID) : [];
    const readers = listReadersAnyway(store, reportID, members);
    return [...new Set([...readers, ...(managerID ? [managerID] : []), ...store.listVisitors(reportID)])];
}

/** The report and all that hangs below it, with their readers. To be asked before the change. */
export function listReadersBelow(store: RecordStore, reportID: string): Map<string, number[]> {
    return new Map([reportID, ...store.listBelow(reportID)].map((place) => [place, listReaders(store, place)]));
}

function listLeaving(store: RecordStore, reportID: string, readers: readonly number[]): number[] {
    const report = store.getReport(reportID);
    const {managerID, ownerAccountID, participants} = report ?? {};
    const members = readers.filter((accountID) => participants?.[accountID] && accountID !== managerID && accountID !== ownerAccountID);
    const staying = listReadersAnyway(store, reportID, members);
    return members.filter(
        (accountID) => !staying.includes(accountID) && report && !hasExpense(store, reportID, accountID) && !decides(store, report, accountID),
    );
}

/** Takes out who has no reason any more. */
export function endReading(records: Records, readers: ReadonlyMap<string, readonly number[]>): void {
    let hasSomebodyLeft = false;
    for (const [reportID, accountIDs] of readers) {
        const leaving = listLeaving(records.store, reportID, accountIDs);
        if (leaving.length > 0) {
            hasSomebodyLeft = true;
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: Object.fromEntries(leaving.map((accountID) => [accountID, null]))});
        }
    }
    // Who has lost a thread loses those below it.
    if (hasSomebodyLeft) {
        endReading(records, readers);
        return;
    }
    for (const [reportID, accountIDs] of readers) {
        records.endVisits(
            reportID,
            accountIDs.filter((accountID) => !canReadReport(records.store, accountID, reportID)),
        );
    }
}
