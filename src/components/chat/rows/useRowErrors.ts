/*
 * Chooses the error to show under a row and builds what closing it does: dismissError clears the
 * stored errors, and useCloseErrors wraps it, together with the expenses concerned, into onClose.
 */
import {useCloseErrors} from '@/hooks/expenses/useCloseErrors';
import {clearAllRelatedReportActionErrors} from '@/libs/actions/Report';
import {clearError} from '@/libs/actions/Transaction';
import {getLinkedTransactionID, isReportPreviewAction} from '@/libs/model/ReportActionsUtils';
import {getReportTransactions, getTransaction} from '@/libs/records/transactions';
import {getLatestErrorMessageField} from '@/libs/text/ErrorUtils';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import type {Errors, ReportAction} from '@/types';

/** The error under a row, and what closing it does. */
export function useRowErrors(action: ReportAction, originalReportID: string, routeError: Errors | undefined, isOnSearch: boolean) {
    // A route error goes first, even in search results. The action's own errors are left out
    // there.
    const errors = routeError ?? (isOnSearch || !action.errors ? undefined : getLatestErrorMessageField(action));

    const dismissError = () => {
        const transactionID = getLinkedTransactionID(action);
        if (transactionID && routeError) {
            clearError(transactionID);
        }
        clearAllRelatedReportActionErrors(originalReportID, action);
        // This comes last, since clearing the errors can remove the row and the focus with it.
        ComposerFocusController.takeLostFocus();
    };

    // A preview stands for all expenses of its child report, another action for the one linked to
    // it.
    const findExpenses = () => (isReportPreviewAction(action) ? getReportTransactions(action.childReportID) : [getTransaction(getLinkedTransactionID(action))]);
    const onClose = useCloseErrors(errors, dismissError, findExpenses);

    return {errors, hasErrors: Object.values(errors ?? {}).some(Boolean), onClose, dismissError};
}
