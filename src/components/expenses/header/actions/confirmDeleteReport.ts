/*
 * Deletes a whole report or, when the caller passes its only expense, just that expense, once the
 * user has confirmed. Each path starts its navigation first and hands the deletion to
 * runAfterInteractions, so the promise resolves before anything is deleted.
 */
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {ModalActions} from '@/hooks/overlays/useModal';
import {deleteAppReport} from '@/libs/actions/ExpenseReport';
import {deleteMoneyRequest, getNavigationUrlOnMoneyRequestDelete} from '@/libs/actions/IOU';
import {navigateOnDeleteExpense} from '@/libs/actions/Report';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import type {Asking} from './types';

type Deletion = {
    /** The report's only expense, if it has just one. */
    only: Transaction | undefined;
    backTo: string | undefined;
    removeFromSelection: (transactionID: string) => void;
};

/** Asks, and then deletes a report or its only expense. The page is left first, so that it is not seen to lose its report. */
export async function confirmDeleteReport({report, translate, showConfirmModal}: Asking, {only, backTo, removeFromSelection}: Deletion): Promise<void> {
    const {action} = await showConfirmModal({
        title: only ? translate('iou.deleteExpense', {count: 1}) : translate('iou.deleteReport'),
        prompt: only ? translate('iou.deleteConfirmation', {count: 1}) : translate('iou.deleteReportConfirmation'),
        confirmText: translate('common.delete'),
        cancelText: translate('common.cancel'),
        danger: true,
    });
    // Any answer but the confirming one, such as cancelling, leaves everything untouched.
    if (action !== ModalActions.CONFIRM) {
        return;
    }
    if (!only) {
        // The caller's route wins, then the chat the report belongs to. With neither, goBack gets
        // no fallback route.
        Navigation.goBack(backTo ?? (report.chatReportID ? ROUTES.REPORT_WITH_ID.getRoute(report.chatReportID) : undefined));
        runAfterInteractions(() => deleteAppReport(report.reportID));
        return;
    }
    const {transactionID} = only;
    // Looked up before leaving, because both the route and the deletion need it. If it is missing,
    // the promise rejects with nothing navigated or deleted.
    const reportAction = getIOUActionForReportID(report.reportID, transactionID);
    if (!reportAction) {
        throw new Error('Missing data!');
    }
    const route = getNavigationUrlOnMoneyRequestDelete(transactionID, reportAction, report);
    // Without a route the user stays where they are, and the deletion still goes ahead.
    if (route) {
        navigateOnDeleteExpense(route);
    }
    // The selection is cleaned up with the deletion, so that it does not keep the ID of a deleted
    // expense.
    runAfterInteractions(() => {
        deleteMoneyRequest({transactionID, reportAction});
        removeFromSelection(transactionID);
    });
}
