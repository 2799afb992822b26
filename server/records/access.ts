import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction} from '@/types';
import {isPublic, type RecordStore} from './RecordStore';

/** Who may see and change what. The app hides what is not allowed; these rules make sure. */

/** A report, what it hangs on, and so on. */
export function listPlaces(store: RecordStore, reportID: string | undefined, below: readonly string[] = []): Report[] {
    const report = reportID && !below.includes(reportID) ? store.getReport(reportID) : undefined;
    return report ? [report, ...listPlaces(store, report.parentReportID, [...below, report.reportID])] : [];
}

/** A thread may be read by everybody who may read what it hangs on. */
export function canReadReport(store: RecordStore, accountID: number, reportID: string): boolean {
    return listPlaces(store, reportID).some((place) => store.isReportMember(place.reportID, accountID) || isOpenTo(store, accountID, place));
}

/** Those who may read a report even if nobody has let them into it. */
export function keepReadersAnyway(store: RecordStore, reportID: string, accountIDs: readonly number[]): number[] {
    const [report, ...above] = listPlaces(store, reportID);
    return accountIDs.filter(
        (accountID) =>
            (report && isOpenTo(store, accountID, report)) ||
            above.some((place) => store.isReportMember(place.reportID, accountID) || isOpenTo(store, accountID, place)),
    );
}

/** Somebody may read here only because anybody may: they have nothing to do with the people in it. */
export function isOnlyVisiting(store: RecordStore, accountID: number, reportID: string): boolean {
    const places = listPlaces(store, reportID);
    const isKnownAt = (place: Report) => store.isReportMember(place.reportID, accountID) || !!store.getPolicyRole(place.policyID ?? '', accountID);
    return places.length > 0 && !places.some(isKnownAt);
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
