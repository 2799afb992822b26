/*
 * Cancels the payment of a report, but only after the user confirms; unlike reopen and unapprove
 * it asks every time.
 */
import {ModalActions} from '@/hooks/overlays/useModal';
import {cancelPayment} from '@/libs/actions/IOU';
import type {Asking} from './types';

export async function takePaymentBack({report, translate, showConfirmModal}: Asking): Promise<void> {
    const {action} = await showConfirmModal({
        title: translate('reportHeader.cancelPayment'),
        prompt: translate('reportHeader.cancelPaymentConfirmation'),
        confirmText: translate('reportHeader.cancelPayment'),
        cancelText: translate('reportHeader.keepPayment'),
        danger: true,
    });
    // Any other answer keeps the payment and ends without an error.
    if (action === ModalActions.CONFIRM) {
        cancelPayment(report);
    }
}
