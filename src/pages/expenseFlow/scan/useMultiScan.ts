/*
 * Tells whether the scan step collects several receipts, and switches that mode on and off. The
 * receipts are read from the stored drafts, while the switch is local state. Turning the mode off
 * with receipts present asks first, then clears the drafts.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {removeDraftTransactions, removeTransactionReceipt} from '@/libs/actions/IOU';
import {transactionDraftReceiptsSelector} from '@/libs/model/TransactionUtils';

/** Several receipts in a row. The drafts are the only list of them, so a step that is opened with several goes on collecting. */
export function useMultiScan(isOffered: boolean) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const receipts = useComputed(() => transactionDraftReceiptsSelector(Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT)), []);
    const [isSwitchedOn, setIsSwitchedOn] = useState(false);
    const isMultiScanEnabled = isOffered && (isSwitchedOn || receipts.length > 1);

    const mayDiscard = async () => {
        const {action} = await showConfirmModal({
            title: translate('receipt.discardTitle'),
            prompt: translate('receipt.discardPrompt', {count: receipts.length}),
            confirmText: translate('receipt.discard'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        return action === ModalActions.CONFIRM;
    };

    const toggleMultiScan = async () => {
        if (!isMultiScanEnabled) {
            setIsSwitchedOn(true);
        } else if (receipts.length === 0 || (await mayDiscard())) {
            // The drafts go before the switch: while more than one is left, the check at the end
            // of the hook would turn it on again.
            removeDraftTransactions(true);
            removeTransactionReceipt(CONST.IOU.OPTIMISTIC_TRANSACTION_ID);
            setIsSwitchedOn(false);
        }
    };

    // Deleting all receipts but one doesn't end it.
    if (isMultiScanEnabled && !isSwitchedOn) {
        // Setting state during render is allowed here, because the condition is false once the
        // switch is on. With 2 receipts the switch goes on, and it holds when 1 is left.
        setIsSwitchedOn(true);
    }
    return {receipts, isMultiScanEnabled, toggleMultiScan};
}
