/*
 * Words the choice of a payment currency, with a note that links to the pricing page.
 */
import {CONST} from '@/CONST';

/**
 * The note is built once, when the module loads, so it holds the address that CONST.PRICING has
 * then.
 */
export const billingCurrency = {
    changePaymentCurrency: 'Change payment currency',
    note: `<muted-text>Changing your payment currency can change what you pay for Ledgerra. See our <a href="${CONST.PRICING}">pricing page</a> for the details.</muted-text>`,
    paymentCurrency: 'Payment currency',
    paymentCurrencyDescription: 'Choose the currency that all of your personal expenses are converted to.',
};
