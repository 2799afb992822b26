import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {clearAllRelatedReportActionErrors} from '@/libs/actions/Report';
import {clearError} from '@/libs/actions/Transaction';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {getLatestErrorMessageField, isReceiptError} from '@/libs/text/ErrorUtils';
import type {Errors, ReportAction} from '@/types';

/** The error under a row, and what closing it does. A receipt that never went out is given up only after a question. */
export function useRowErrors(action: ReportAction, originalReportID: string, routeError: Errors | undefined, isOnSearch: boolean) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const errors = routeError ?? (isOnSearch || !action.errors ? undefined : getLatestErrorMessageField(action));

    const dismissError = () => {
        const transactionID = getLinkedTransactionID(action);
        if (transactionID && routeError) {
            clearError(transactionID);
        }
        clearAllRelatedReportActionErrors(originalReportID, action);
    };

    const onClose = async () => {
        if (Object.values(errors ?? {}).some(isReceiptError)) {
            const answer = await showConfirmModal({
                title: translate('chatRows.dismissReceiptError'),
                prompt: translate('chatRows.dismissReceiptErrorPrompt'),
                confirmText: translate('common.dismiss'),
                cancelText: translate('common.cancel'),
                danger: true,
            });
            if (answer.action !== ModalActions.CONFIRM) {
                return;
            }
        }
        dismissError();
    };

    return {errors, hasErrors: Object.values(errors ?? {}).some(Boolean), onClose, dismissError};
}
