import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction} from '@/types';
import {isPublic, type RecordStore} from './RecordStore';

/** Who may see and change what. The app hides what is not allowed; these rules make sure. */

/** A report, what it hangs on, and so on. */
export function listWithParents(store: RecordStore, reportID: string): Report[] {
    const found = new Map<string, Report>();
    for (let report = store.getReport(reportID); report && !found.has(report.reportID); report = store.getReport(report.parentReportID ?? '')) {
        found.set(report.reportID, report);
    }
    return [...found.values()];
}

const isMemberOrWelcome = (store: RecordStore, accountID: number, report: Report) =>
    store.isReportMember(report.reportID, accountID) || isOpenTo(store, accountID, report);

/** A thread may be read by everybody who may read what it hangs on. */
export function canReadReport(store: RecordStore, accountID: number, reportID: string): boolean {
    return listWithParents(store, reportID).some((report) => isMemberOrWelcome(store, accountID, report));
}

/** Those of some people who may read a report even without being a member of it. */
export function listReadersAnyway(store: RecordStore, reportID: string, accountIDs: readonly number[]): number[] {
    const [report, ...parents] = listWithParents(store, reportID);
    return accountIDs.filter(
        (accountID) => (report && isOpenTo(store, accountID, report)) || parents.some((parent) => isMemberOrWelcome(store, accountID, parent)),
    );
}

/** Whether somebody may read a report even without being a member of it. */
export const canReadAnyway = (store: RecordStore, accountID: number, reportID: string): boolean => listReadersAnyway(store, reportID, [accountID]).length > 0;

/** Somebody may read here only because anybody may: they have nothing to do with the people in it. */
export function isOnlyVisiting(store: RecordStore, accountID: number, reportID: string): boolean {
    const reports = listWithParents(store, reportID);
    const isKnownIn = (report: Report) => store.isReportMember(report.reportID, accountID) || !!store.getPolicyRole(report.policyID ?? '', accountID);
    return reports.length > 0 && !reports.some(isKnownIn);
}

function isOpenTo(store: RecordStore, accountID: number, report: Report): boolean {
    const {VISIBILITY, TYPE} = CONST.REPORT;
    if (isPublic(report)) {
        return true;
    }
    const role = report.policyID ? store.getPolicyRole(report.policyID, accountID) : undefined;
    if (!role) {
        return false;
    }
    const isExpenses = report.type === TYPE.EXPENSE || report.type === TYPE.INVOICE;
    return report.visibility === VISIBILITY.RESTRICTED || (isExpenses && role !== CONST.POLICY.ROLE.USER);
}

/** About money people still have to talk when its workspace is gone. */
export function isClosedChat(store: RecordStore, {reportID, type}: Report): boolean {
    return type !== CONST.REPORT.TYPE.EXPENSE && !!store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID))?.private_isArchived;
}

export function canWriteInReport(store: RecordStore, accountID: number, report: Report): boolean {
    if (isClosedChat(store, report)) {
        return false;
    }
    return report.writeCapability !== CONST.REPORT.WRITE_CAPABILITIES.ADMINS || isPolicyAdmin(store, accountID, report.policyID);
}

export function isPolicyAdmin(store: RecordStore, accountID: number, policyID: string | undefined): boolean {
    return policyID !== undefined && store.getPolicyRole(policyID, accountID) === CONST.POLICY.ROLE.ADMIN;
}

/** Who pays the invoices of a room: a person, or any admin of a business. */
export function isInvoiceReceiver(store: RecordStore, accountID: number, {invoiceReceiver: receiver}: Report): boolean {
    return receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS
        ? isPolicyAdmin(store, accountID, receiver.policyID)
        : !!receiver && receiver.accountID === accountID;
}

/** Whispers stand in a chat but are meant for some of its members only. */
export function isActionFor(accountID: number, action: ReportAction): boolean {
    const whisperedTo = getWhisperedTo(action);
    return whisperedTo.length === 0 || whisperedTo.includes(accountID);
}

export function getWhisperedTo(action: ReportAction): number[] {
    const original = action.originalMessage;
    const named = typeof original === 'object' && 'whisperedTo' in original ? original.whisperedTo : undefined;
    return named ?? action.whisperedToAccountIDs ?? [];
}
