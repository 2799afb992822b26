/*
 * Keeps the state of the delete dialog and carries out the deletion once it is confirmed.
 * `showDeleteModal` stores the question and shows the dialog, `confirm` starts the deletion and
 * hides it, and the ref `afterHiding` holds the callback that runs when the dialog has gone. The
 * caller must render `deleteModal` for anything to appear.
 */
import {useRef, useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {deleteReportComment, emitReportEvent} from '@/libs/actions/Report';
import {getIOUReportIDFromReportActionPreview, getLinkedTransactionID, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {getAncestors} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import type {ContextMenuHandle} from '@/libs/ui/ReportActionContextMenu';
import type {ReportAction} from '@/types';
import {expenseReportActions, moneyActions} from '../lateMoney';

type Question = {reportID: string; action: ReportAction; onConfirm?: () => void; onCancel?: () => void};

async function deleteAction({reportID, action}: Question): Promise<void> {
    // The order of cases matters: an expense goes through the money actions, a preview takes its
    // whole report with it, and whatever remains is deleted as a plain comment.
    const previewedID = getIOUReportIDFromReportActionPreview(action);
    if (isMoneyRequestAction(action)) {
        (await moneyActions.load())?.deleteMoneyRequest({transactionID: getLinkedTransactionID(action), reportAction: action});
    } else if (previewedID) {
        (await expenseReportActions.load())?.deleteAppReport(previewedID);
    } else {
        deleteReportComment(reportID, action, getAncestors(getReport(reportID)));
        emitReportEvent('deletedReportAction_', reportID, action.reportActionID);
    }
}

/** Asks before a message, an expense or a report is deleted, and deletes it. */
export function useDeleteConfirmation() {
    const {translate} = useLocalize();
    const [question, setQuestion] = useState<Question>();
    const [isVisible, setIsVisible] = useState(false);
    /** The asker's part of the answer. It may move the focus, so it waits until the dialog has gone. */
    const afterHiding = useRef<() => void>(undefined);

    const showDeleteModal: ContextMenuHandle['showDeleteModal'] = (reportID, action, _shouldSetModalVisibility, onConfirm, onCancel) => {
        if (reportID && action) {
            // Cancelling is the default answer, so the ways of closing that don't pass through
            // `confirm` end in `onCancel`.
            afterHiding.current = onCancel;
            setQuestion({reportID, action, onConfirm, onCancel});
            setIsVisible(true);
        }
    };
    const hideDeleteModal = () => setIsVisible(false);

    const confirm = () => {
        // The dialog can still be pressed while it fades out. `isVisible` is false by then, so a
        // second press deletes nothing.
        if (question && isVisible) {
            // Replaces the cancel callback before hiding starts. An asker without `onConfirm` gets
            // the lost focus taken back by the composer.
            afterHiding.current = question.onConfirm ?? ComposerFocusController.takeLostFocus;
            // Not awaited: the dialog closes at once, even while a late module is still loading.
            void deleteAction(question);
            hideDeleteModal();
        }
    };

    // The question stays set after hiding, so the texts don't vanish while the dialog is on its
    // way out.
    const deleteModal = question && (
        <ConfirmModal
            danger
            isVisible={isVisible}
            title={translate('reportActionContextMenu.deleteAction', question)}
            prompt={translate('reportActionContextMenu.deleteConfirmation', question)}
            confirmText={translate('common.delete')}
            cancelText={translate('common.cancel')}
            onConfirm={confirm}
            onCancel={hideDeleteModal}
            onModalHide={() => afterHiding.current?.()}
        />
    );

    return {showDeleteModal, hideDeleteModal, deleteModal};
}
