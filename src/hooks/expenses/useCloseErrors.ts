import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {isReceiptError} from '@/libs/text/ErrorUtils';
import type {Maybe} from '@/types';

/** The press that closes errors. A receipt that never went out is given up only after a question. */
export function useCloseErrors(errors: Maybe<Readonly<Record<string, unknown>>>, dismiss: () => void): () => Promise<void> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async () => {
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
        dismiss();
    };
}
