import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {isPersonalPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {
    type ActionsOrList,
    getIOUReportIDFromReportActionPreview,
    getReportActionMessage,
    isActionOfType,
} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {
    isCreatedTaskReportAction,
    isMoneyRequestAction,
    isReportPreviewAction,
    isSplitBillAction,
    isTrackExpenseAction,
} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isReportMessageAttachment, isWhisperAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {isDemoTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, ReportAction, Transaction} from '@/types';
import {canDeleteCardTransactionByLiabilityType} from '../facts/expenses';
import {isInvoiceReport, isMoneyRequestReport} from '../facts/kinds';
import {getLinkedTransaction} from '../relations/expenses';
import {getReportOrDraftReport, getReportTransactions} from '../relations/lookups';
import {isActionCreator} from '../relations/people';
import {isAllowedToComment} from './chats';
import {canEditMoneyRequest} from './editExpense';
import {canDeleteMoneyRequestReport, canDeleteTransaction} from './expenseReports';

const isPendingDeletion = (action: ReportAction) => action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

const isFromDovetta = (action: ReportAction) => action.actorAccountID === CONST.ACCOUNT_ID.DOVETTA;

/** The announcement of a task is a comment by its name only. */
function isWrittenComment(action: ReportAction): boolean {
    return isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) && !isCreatedTaskReportAction(action);
}

export function canEditReportAction(action: Maybe<ReportAction>): boolean {
    if (!action || !isActionCreator(action) || isDeletedAction(action) || isPendingDeletion(action)) {
        return false;
    }
    // Until a file has gone out, the message holds its address on this device.
    const isUploading = !!action.isOptimisticAction && !!(action.isAttachmentOnly || action.isAttachmentWithText);
    return !isUploading && !isReportMessageAttachment(getReportActionMessage(action)) && (isWrittenComment(action) || canEditMoneyRequest(action));
}

/** The expense of the action, and the expenses and actions of the report that it previews, are looked up when they are not given. */
export function canDeleteReportAction(
    action: Maybe<ReportAction>,
    reportID: string | undefined,
    givenTransaction?: Maybe<Transaction>,
    transactions?: Maybe<Collection<Transaction> | readonly Transaction[]>,
    childReportActions?: ActionsOrList,
): boolean {
    if (!action) {
        return false;
    }
    const report = getReportOrDraftReport(reportID);
    const transaction = givenTransaction ?? getLinkedTransaction(action);
    if (isDemoTransaction(transaction)) {
        return true;
    }
    if (isMoneyRequestAction(action)) {
        if (isSplitBillAction(action) || !isActionCreator(action)) {
            return false;
        }
        if (isMoneyRequestReport(report) || isInvoiceReport(report)) {
            return canDeleteTransaction(report) && canDeleteCardTransactionByLiabilityType(transaction);
        }
        return !isTrackExpenseAction(action) || canDeleteCardTransactionByLiabilityType(transaction);
    }
    if (report && isReportPreviewAction(action)) {
        // A caller may name the chat in which the preview stands. What would be deleted is the report behind it.
        const previewed = getReportOrDraftReport(getIOUReportIDFromReportActionPreview(action)) ?? report;
        const expenses = Object.values<Transaction>(transactions ?? getReportTransactions(previewed.reportID)).filter(Boolean);
        return canDeleteMoneyRequestReport(previewed, expenses, childReportActions ?? getAllReportActions(previewed.reportID));
    }
    if (!isWrittenComment(action) || isPendingDeletion(action) || isFromDovetta(action)) {
        return false;
    }
    const policy = getPolicy(report?.policyID);
    return isActionCreator(action) || (isPolicyAdmin(policy) && !isPersonalPolicy(policy));
}

export function canFlagReportAction(action: Maybe<ReportAction>, reportID: string | undefined): boolean {
    if (!action || isActionCreator(action)) {
        return false;
    }
    if (isWhisperAction(action)) {
        return !isFromDovetta(action);
    }
    const shownIn = getReportOrDraftReport(reportID);
    // At the top of its own thread a message still belongs to the chat above.
    const writtenIn = action.childReportID && String(action.childReportID) === reportID ? getReportOrDraftReport(shownIn?.parentReportID) : shownIn;
    return isWrittenComment(action) && !isDeletedAction(action) && isAllowedToComment(writtenIn);
}
