/*
 * French texts for choosing the payment currency. The note carries markup and a link whose target
 * is read from CONST once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Changer la devise de paiement',
    note: `<muted-text>Changer la devise de paiement peut modifier ce que vous payez pour Ledgerra. Consultez notre <a href="${CONST.PRICING}">page des tarifs</a> pour en savoir plus.</muted-text>`,
    paymentCurrency: 'Devise de paiement',
    paymentCurrencyDescription: 'Choisissez la devise dans laquelle toutes vos dépenses personnelles sont converties.',
};
