/*
 * Decides what a receipt dropped in a chat can do: go to an expense that exists already, or become
 * a new one. Both functions start from a report ID and read the current records on each call.
 */
import {CONST} from '@/CONST';
import {getLinkedTransactionID, getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {canCreateRequest, canEditFieldOfMoneyRequest, isReportIDArchived, isSelfDM} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

/** Whether receipts that are dropped here can become new expenses. */
export function canScanInto(reportID: string, isRestrictedToPreferredPolicy: boolean): boolean {
    const report = getReport(reportID);
    // In the user's chat with themselves an expense is tracked, and in other reports it is
    // submitted. The permission check depends on this type.
    const iouType = isSelfDM(report) ? CONST.IOU.TYPE.TRACK : CONST.IOU.TYPE.SUBMIT;
    return canCreateRequest(report, getPolicy(report?.policyID), iouType, isReportIDArchived(reportID), isRestrictedToPreferredPolicy);
}

/** The one expense that this report shows, if the user may give it a receipt. */
export function findReceiptTarget(reportID: string): Transaction | undefined {
    const report = getReport(reportID);
    // Without a thread for a single expense the report itself is tried, which covers the case
    // where it is already the expense's own thread.
    const thread = getOneTransactionThreadReport(report) ?? report;
    // The expense is linked from the action that the thread hangs on. If any record on the way is
    // missing, the result is undefined.
    const action = getReportAction(thread?.parentReportID, thread?.parentReportActionID);
    const transaction = getTransaction(getLinkedTransactionID(action));
    // Asked of the chat that the thread's parent report belongs to, not of the thread.
    const isArchived = isReportIDArchived(getReport(thread?.parentReportID)?.chatReportID);
    return transaction && canEditFieldOfMoneyRequest(action, CONST.EDIT_REQUEST_FIELD.RECEIPT, false, isArchived) ? transaction : undefined;
}
