/*
 * Holds the German texts for choosing a payment currency. The note carries its own markup, and its
 * link target is read from CONST.PRICING once, when this module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Zahlungswährung ändern',
    note: `<muted-text>Wenn du deine Zahlungswährung änderst, kann sich ändern, was du für Ledgerra zahlst. Einzelheiten findest du auf unserer <a href="${CONST.PRICING}">Preisseite</a>.</muted-text>`,
    paymentCurrency: 'Zahlungswährung',
    paymentCurrencyDescription: 'Wähle die Währung, in die alle deine persönlichen Ausgaben umgerechnet werden.',
};
