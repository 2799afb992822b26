/*
 * Asks for confirmation, leaves the page and then deletes the expense. The order matters: the
 * records are read while the expense is still there, the navigation comes next, and the deletion
 * is queued last.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {deleteMoneyRequest, getNavigationUrlAfterTrackExpenseDelete, prepareToCleanUpMoneyRequest} from '@/libs/actions/IOU';
import {getExpenseShownIn, getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {isReportTransactionThread} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Report} from '@/types';

/** The page is left first, so that nobody sees it lose its expense. */
async function leaveAndDelete(shownIn: Report, isOverOwnPage: boolean): Promise<void> {
    const reportAction = getExpenseShownIn(shownIn);
    const transactionID = getLinkedTransactionID(reportAction);
    if (!transactionID) {
        return;
    }
    // Worked out before anything moves or is deleted, as it depends on the reports as they stand
    // now.
    const route = getNavigationUrlAfterTrackExpenseDelete({
        chatReportID: shownIn.parentReportID,
        chatReport: getReport(shownIn.parentReportID),
        iouReport: getReport(getTransaction(transactionID)?.reportID),
        isSingleTransactionView: isReportTransactionThread(shownIn),
        transactionID,
        reportAction,
    });
    const isInPanel = !!Navigation.getReportRHPActiveRoute();
    // The whole modal is closed if the question stood over the expense's page, or if the deletion
    // takes the report in the panel with it. If that report survives, one step back is enough. The
    // wait lets the check of the topmost report see the state after the closing.
    if (isOverOwnPage || (isInPanel && prepareToCleanUpMoneyRequest(transactionID, reportAction).shouldDeleteIOUReport)) {
        await new Promise<void>((resolve) => Navigation.dismissModal({callback: resolve}));
    } else if (isInPanel) {
        Navigation.goBack();
    }
    // Goes on to the route only if the report that loses its expense is still on top.
    if (route && Navigation.getTopmostReportId() === shownIn.reportID) {
        Navigation.goBack(route);
    }
    Navigation.setNavigationActionToMicrotaskQueue(() => deleteMoneyRequest({transactionID, reportAction}));
}

/**
 * Asks, and deletes the expense that a report shows.
 * @param isOverOwnPage the question is put on a page that stands over that of the expense
 */
export function useDeleteExpense(shownIn: Report, isOverOwnPage = false): () => Promise<void> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async () => {
        const {action} = await showConfirmModal({
            title: translate('iou.deleteExpense', {count: 1}),
            prompt: translate('iou.deleteConfirmation', {count: 1}),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Any other answer changes nothing.
        if (action === ModalActions.CONFIRM) {
            await leaveAndDelete(shownIn, isOverOwnPage);
        }
    };
}
