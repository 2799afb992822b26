/*
 * Supplies the Dutch texts for choosing the currency that personal spending is converted to.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The note is a plain string with markup, and its link is filled in once, when the module loads.
 */
export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Betaalvaluta wijzigen',
    note: `<muted-text>Als je je betaalvaluta wijzigt, kan ook de prijs van Ledgerra veranderen. Bekijk de details op onze <a href="${CONST.PRICING}">prijspagina</a>.</muted-text>`,
    paymentCurrency: 'Betaalvaluta',
    paymentCurrencyDescription: 'Kies de valuta waarnaar al je persoonlijke uitgaven worden omgerekend.',
};
