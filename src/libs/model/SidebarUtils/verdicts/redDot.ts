/*
 * Decides whether a report gets the red dot and says why. The causes are tried one after another,
 * from violations over the report's errors to a failed receipt, and the search ends at the first
 * hit. The yes-or-no form runs the same search, so it can't disagree with the reason.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey} from '@/korund';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMoneyRequestAction, isTransactionThread} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getOneTransactionThreadReportAction} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {shouldDisplayViolationsRBRInLHN} from '@/libs/model/ReportUtils/verdicts/attributes';
import {getAllReportActionsErrorsAndReportActionThatRequiresAttention, hasReceiptError, type ReportErrors} from '@/libs/model/ReportUtils/verdicts/errors';
import {getTransactionID} from '@/libs/model/TransactionUtils/relations/lists';
import type {ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getReportAction} from '@/libs/records/reportActions';
import type {Maybe, Report, ReportAction, ReportActions, Transaction, ValueOf} from '@/types';

const {RBR_REASONS} = CONST;

/**
 * The action is filled in only for errors of the report itself, and may be missing even then.
 */
export type RedDotReason = {reason: ValueOf<typeof RBR_REASONS>; reportAction?: ReportAction};

/** Why a report has the red dot. The first reason that holds is the one. Without the two collections, the stored records are meant. */
export function getReasonAndReportActionThatHasRedBrickRoad(
    report: Report,
    chatReport: Maybe<Report>,
    reportActions: Maybe<ReportActions>,
    hasViolations: boolean,
    reportErrors: Maybe<ReportErrors>,
    transactions?: Maybe<Collection<Transaction>>,
    transactionViolations?: ViolationSource,
    isReportArchived = false,
): RedDotReason | null {
    // Goes before all other checks: an archived report has no dot, whatever errors it still holds.
    if (isReportArchived) {
        return null;
    }
    if (shouldDisplayViolationsRBRInLHN(report, transactionViolations)) {
        return {reason: RBR_REASONS.HAS_TRANSACTION_THREAD_VIOLATIONS};
    }
    // Comes before hasViolations, so a report with both is told as HAS_ERRORS.
    if (!isEmptyObject(reportErrors)) {
        return {
            reason: RBR_REASONS.HAS_ERRORS,
            reportAction: getAllReportActionsErrorsAndReportActionThatRequiresAttention(report, reportActions).reportAction,
        };
    }
    if (hasViolations) {
        return {reason: RBR_REASONS.HAS_VIOLATIONS};
    }
    // No ID means no failed receipt. If a collection is handed in, it alone counts: a transaction
    // missing from it isn't looked up in the store.
    const hasFailedReceipt = (transactionID: string | undefined) => {
        const key = transactionID && memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID);
        return !!key && hasReceiptError(transactions ? transactions[key] : Korund.get(key));
    };
    const onlyExpense = getOneTransactionThreadReportAction(report, chatReport, reportActions ?? []);
    // Two ways to a receipt: the report has a single expense, whose action names the transaction,
    // or the report is itself the thread of a transaction, which its parent action shows.
    const isFailed =
        (isMoneyRequestAction(onlyExpense) && hasFailedReceipt(getLinkedTransactionID(onlyExpense))) ||
        (isTransactionThread(getReportAction(report.parentReportID, report.parentReportActionID)) && hasFailedReceipt(getTransactionID(report)));
    // The same reason as for the report's errors, but without an action.
    return isFailed ? {reason: RBR_REASONS.HAS_ERRORS} : null;
}

export function shouldShowRedBrickRoad(...subject: Parameters<typeof getReasonAndReportActionThatHasRedBrickRoad>): boolean {
    return !!getReasonAndReportActionThatHasRedBrickRoad(...subject);
}
