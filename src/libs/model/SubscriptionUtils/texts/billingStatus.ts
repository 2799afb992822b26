/*
 * Turns a payment status into the translated title and subtitle of a banner and the one action it
 * offers. It decides nothing about the subscription itself: the status comes in ready, and so do
 * the amount and dates, which are passed to the translations unchanged. Each status uses only the
 * details its text needs.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import type {PaymentStatus} from '../relations/billingStatus';

const {PAYMENT_STATUS: STATUS} = CONST.SUBSCRIPTION;

type StatusDetails = {
    /** What is owed, as the person reads it. */
    amount: string;
    /** The end of the time in which it can be paid. */
    dueDate: string;
    /**
     * Read only for the two card statuses, expired and expiring soon.
     */
    nextPaymentDate: string;
};

/** `retry` charges the card once more, `ask` leads to somebody who can help, and `dismiss` puts good news away. */
export type BillingAction = 'ask' | 'dismiss' | 'retry';

/** What the banner above the payment says, and what can be done there. */
export function getBillingStatus(
    translate: Translate,
    status: PaymentStatus,
    {amount, dueDate, nextPaymentDate}: StatusDetails,
): {title: string; subtitle: string; action: BillingAction} {
    // Being overdue changes only the subtitle, from when to pay to when it was due. The action
    // depends on whether an amount is owed: with one it is `retry`, for an open invoice it is
    // `ask`.
    switch (status) {
        case STATUS.POLICY_OWNER_WITH_AMOUNT_OWED:
            return {title: translate('subscription.status.amountOwed', amount), subtitle: translate('subscription.status.payBy', dueDate), action: 'retry'};
        case STATUS.POLICY_OWNER_WITH_AMOUNT_OWED_OVERDUE:
            return {title: translate('subscription.status.amountOwed', amount), subtitle: translate('subscription.status.wasDue', dueDate), action: 'retry'};
        case STATUS.OWNER_OF_POLICY_UNDER_INVOICING:
            return {title: translate('subscription.status.openInvoice'), subtitle: translate('subscription.status.payBy', dueDate), action: 'ask'};
        case STATUS.OWNER_OF_POLICY_UNDER_INVOICING_OVERDUE:
            return {title: translate('subscription.status.openInvoice'), subtitle: translate('subscription.status.wasDue', dueDate), action: 'ask'};
        case STATUS.BILLING_DISPUTE_PENDING:
            return {title: translate('subscription.status.disputed'), subtitle: translate('subscription.status.disputedText'), action: 'ask'};
        case STATUS.CARD_AUTHENTICATION_REQUIRED:
            return {title: translate('subscription.status.authentication'), subtitle: translate('subscription.status.authenticationText'), action: 'ask'};
        case STATUS.CARD_EXPIRED:
            return {
                title: translate('subscription.status.cardExpired'),
                subtitle: translate('subscription.status.nextPayment', nextPaymentDate),
                action: 'ask',
            };
        case STATUS.CARD_EXPIRE_SOON:
            return {
                title: translate('subscription.status.cardExpiresSoon'),
                subtitle: translate('subscription.status.nextPayment', nextPaymentDate),
                action: 'ask',
            };
        // The only status whose banner can be dismissed.
        case STATUS.RETRY_BILLING_SUCCESS:
            return {title: translate('subscription.status.successful'), subtitle: translate('subscription.status.thankYou'), action: 'dismiss'};
        // Takes in `RETRY_BILLING_ERROR` and also `INSUFFICIENT_FUNDS`, which has no case of its
        // own: both say that the payment failed and offer another try. A status added without a
        // case ends up here too, and the compiler doesn't complain.
        default:
            return {title: translate('subscription.status.failed'), subtitle: translate('subscription.status.failedText'), action: 'retry'};
    }
}
