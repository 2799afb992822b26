import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {
    getDraftReport,
    getReportNameValuePairs,
    getReportsOfChatType,
    getReportsOfOwner,
    getReportsOfPolicy,
    getReportsOfType,
    getReport as getStoredReport,
} from '@/libs/records/reports';
import {getReportTransactions as getStoredTransactions} from '@/libs/records/transactions';
import type {ChatType, Maybe, Report, ReportAction, Transaction} from '@/types';
import {isPolicyExpenseChat, isPolicyRelatedReport, isSelfDM, isThread} from '../facts/kinds';
import {isArchivedReport} from '../facts/states';

export {getPolicy} from '@/libs/records/policies';
export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ getReportMetadata} from '@/libs/records/reports';

const {CHAT_TYPE, TYPE} = CONST.REPORT;

/** Reports that a caller brings along, such as those of a search result. */
export type GivenReports = Maybe<Collection<Report> | readonly Report[]>;

export type TransactionsByReport = Readonly<Record<string, readonly Transaction[] | undefined>>;

const isList = (reports: GivenReports): reports is readonly Report[] => Array.isArray(reports);

const unlessEmpty = (report: Maybe<Report>) => (report && !isEmptyObject(report) ? report : undefined);

/** From the given reports, and from the store when none are given. */
export function getReport(reportID: Maybe<string>, reports?: GivenReports): Report | undefined {
    if (!reportID || !reports) {
        return getStoredReport(reportID ?? undefined);
    }
    return isList(reports) ? reports.find((report) => report.reportID === reportID) : reports[memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)];
}

/** From the given reports, the stored ones or the drafts, in this order. */
export function getReportOrDraftReport(reportID: Maybe<string>, reports?: GivenReports, fallbackReport?: Maybe<Report>): Report | undefined {
    return (
        (reports ? unlessEmpty(getReport(reportID, reports)) : undefined) ??
        unlessEmpty(getReport(reportID)) ??
        unlessEmpty(getDraftReport(reportID ?? undefined)) ??
        unlessEmpty(fallbackReport)
    );
}

export function getParentReport(report: Maybe<Report>): Report | undefined {
    return unlessEmpty(getReport(report?.parentReportID));
}

/** The action from which a thread, a task or an expense report hangs. */
export function getThreadParentAction(report: Maybe<Report>): ReportAction | undefined {
    return getReportAction(report?.parentReportID, report?.parentReportActionID);
}

/** Also those that wait to be deleted. */
export function getReportTransactions(reportID: string | undefined, transactionsByReport?: TransactionsByReport): readonly Transaction[] {
    return transactionsByReport ? (transactionsByReport[reportID ?? ''] ?? []) : getStoredTransactions(reportID);
}

export function isDraftReport(reportID: string | undefined): boolean {
    return !!getDraftReport(reportID);
}

export function isReportIDArchived(reportID: string | undefined): boolean {
    return isArchivedReport(getReportNameValuePairs(reportID));
}

export function findSelfDMReportID(): string | undefined {
    return getReportsOfChatType(CHAT_TYPE.SELF_DM).find(isSelfDM)?.reportID;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getAllPolicyReports(policyID: string | undefined): readonly Report[] {
    return getReportsOfPolicy(policyID);
}

/** The workspace's own reports, and the rooms in which it receives invoices. */
export function getAllWorkspaceReports(policyID: string | undefined): Report[] {
    const receiving = getReportsOfChatType(CHAT_TYPE.INVOICE).filter((room) => room.policyID !== policyID && isPolicyRelatedReport(room, policyID));
    return [...getReportsOfPolicy(policyID), ...receiving];
}

/** The room itself: its threads have the same chat type. */
export function getRoom(chatType: ChatType, policyID: string | undefined): Report | undefined {
    // A workspace has as many reports as its members make, and few rooms.
    return getReportsOfChatType(chatType).find((report) => report.policyID === policyID && !isThread(report));
}

export function getPolicyExpenseChat(ownerAccountID: number | undefined, policyID: string | undefined): Report | undefined {
    return getReportsOfOwner(policyID, ownerAccountID).find((report) => isPolicyExpenseChat(report) && !isThread(report));
}

/** The current user's own. */
export function findPolicyExpenseChatByPolicyID(policyID: string | undefined): Report | undefined {
    return getPolicyExpenseChat(getCurrentUserAccountID(), policyID);
}

export function hasInvoiceReports(): boolean {
    return getReportsOfType(TYPE.INVOICE).length > 0;
}
