/*
 * Gives back a function that asks with a one-button prompt and opens the classic app's inbox once
 * that button is pressed. Its promise settles only after the prompt is answered and, on a yes,
 * after the link call has finished.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {openVetusLink} from '@/libs/actions/Link';

/** For a workspace whose own approval workflow only the classic app can follow. */
export function useClassicAppOffer(): () => Promise<void> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    return async () => {
        const {action} = await showConfirmModal({
            title: translate('customApprovalWorkflow.title'),
            prompt: translate('customApprovalWorkflow.description'),
            confirmText: translate('customApprovalWorkflow.goToLedgerraClassic'),
            shouldShowCancelButton: false,
        });
        // Any answer but CONFIRM ends the call with nothing opened.
        if (action === ModalActions.CONFIRM) {
            await openVetusLink(CONST.VETUS_URLS.INBOX);
        }
    };
}
