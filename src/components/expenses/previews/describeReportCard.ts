import {CONST} from '@/CONST';
import {
    getReportPrimaryAction,
    isAddExpenseAction,
    isApproveAction,
    isExportAction,
    isPrimaryPayAction,
    isSubmitAction,
} from '@/libs/model/ReportPrimaryActionUtils';
import {
    getDisplayNameForParticipant,
    getInvoicePayerName,
    getMoneyRequestSpendBreakdown,
    getPolicyName,
    hasNonReimbursableTransactions,
    isInvoiceReport,
    isInvoiceRoom,
    isPaid,
    isPolicyExpenseChat,
    isReportApproved,
    isReportIDArchived,
    isTripRoom,
} from '@/libs/model/ReportUtils';
import {hasPendingRTERViolation, isPending, isScanning} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport, getReportNameValuePairs} from '@/libs/records/reports';
import {getStoredViolations} from '@/libs/records/transactions';
import {translateLocal} from '@/libs/text/Localize';
import type {Report, Transaction, ValueOf} from '@/types';

const {ADD_EXPENSE, APPROVE, EXPORT_TO_ACCOUNTING, PAY, SUBMIT, VIEW} = CONST.REPORT.REPORT_PREVIEW_ACTIONS;
const {MARK_AS_CASH, MARK_AS_RESOLVED, REVIEW_DUPLICATES} = CONST.REPORT.PRIMARY_ACTIONS;

const NEEDING_A_LOOK: readonly string[] = [MARK_AS_CASH, MARK_AS_RESOLVED, REVIEW_DUPLICATES];

export type ReportPreviewAction = ValueOf<typeof CONST.REPORT.REPORT_PREVIEW_ACTIONS>;

const getShortName = (accountID: number | undefined) => getDisplayNameForParticipant({accountID, shouldUseShortForm: true});

function getPayerName(report: Report, chat: Report | undefined): string {
    if (isPolicyExpenseChat(chat) || isTripRoom(chat)) {
        return getPolicyName({report: chat, policy: getPolicy(report.policyID)});
    }
    return isInvoiceRoom(chat) ? getInvoicePayerName(chat) : getShortName(report.managerID ?? undefined);
}

/** The line under a report's name: what its receipts wait for, or who owes, has approved or has paid. */
export function getReportStatusLine(report: Report, transactions: readonly Transaction[]): string {
    const ofReceipt = (state: string) => `${translateLocal('common.receipt')} ${CONST.DOT_SEPARATOR} ${state}`;
    const chat = getReport(report.chatReportID);
    if (transactions.length > 0 && transactions.every(isScanning)) {
        return getMoneyRequestSpendBreakdown(report).totalDisplaySpend === 0 ? translateLocal('common.receipt') : ofReceipt(translateLocal('common.scanning'));
    }
    const only = transactions.length === 1 ? transactions[0] : undefined;
    if (only && isPending(only)) {
        return ofReceipt(translateLocal('iou.pending'));
    }
    if (only && hasPendingRTERViolation(getStoredViolations(only.transactionID))) {
        return ofReceipt(translateLocal('iou.pendingMatch'));
    }
    const name = getPayerName(report, chat);
    if (isReportApproved({report})) {
        return translateLocal('iou.managerApproved', {manager: name});
    }
    if (isPaid(report) || report.isWaitingOnBankAccount) {
        return translateLocal('iou.payerPaid', {payer: name});
    }
    // Whoever sends an invoice has spent nothing.
    return !isInvoiceReport(report) && (hasNonReimbursableTransactions(report.reportID) || isReportIDArchived(report.reportID))
        ? translateLocal('iou.payerSpent', {payer: getShortName(chat?.ownerAccountID || report.ownerAccountID)})
        : translateLocal('iou.payerOwes', {payer: name});
}

/** The card offers what the report's header does, as far as that takes no look at an expense first. */
export function getReportCardAction(report: Report, expenses: readonly Transaction[]): ReportPreviewAction {
    const policy = getPolicy(report.policyID);
    const pairs = getReportNameValuePairs(report.reportID);
    const actions = getAllReportActions(report.reportID);
    const isArchived = isReportIDArchived(report.chatReportID);
    if (expenses.length === 0 && !report.total) {
        return isAddExpenseAction(report, expenses, isArchived) ? ADD_EXPENSE : VIEW;
    }
    if (NEEDING_A_LOOK.includes(getReportPrimaryAction({report}))) {
        return VIEW;
    }
    const candidates: [ReportPreviewAction, () => boolean][] = [
        [APPROVE, () => isApproveAction(report, expenses, policy)],
        [SUBMIT, () => isSubmitAction(report, expenses, policy, pairs)],
        [PAY, () => isPrimaryPayAction(report, policy, pairs, isArchived, undefined, actions)],
        [EXPORT_TO_ACCOUNTING, () => isExportAction(report, policy, actions)],
    ];
    return candidates.find(([, applies]) => applies())?.[0] ?? VIEW;
}
