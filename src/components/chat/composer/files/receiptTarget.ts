import {CONST} from '@/CONST';
import {getLinkedTransactionID, getOneTransactionThreadReport} from '@/libs/model/ReportActionsUtils';
import {canEditFieldOfMoneyRequest, isReportIDArchived} from '@/libs/model/ReportUtils';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

/** The one expense that this report shows, if the user may give it a receipt. */
export function findReceiptTarget(reportID: string): Transaction | undefined {
    const report = getReport(reportID);
    const thread = getOneTransactionThreadReport(report) ?? report;
    const action = getReportAction(thread?.parentReportID, thread?.parentReportActionID);
    const transaction = getTransaction(getLinkedTransactionID(action));
    const isArchived = isReportIDArchived(getReport(thread?.parentReportID)?.chatReportID);
    return transaction && canEditFieldOfMoneyRequest(action, CONST.EDIT_REQUEST_FIELD.RECEIPT, false, isArchived) ? transaction : undefined;
}
