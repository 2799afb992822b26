/*
 * Holds the Italian texts for choosing the payment currency. The note carries markup and takes its
 * pricing link from CONST once, when the module loads, so it is a finished string and not a
 * function.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Cambia valuta di pagamento',
    note: `<muted-text>Cambiando la valuta di pagamento può cambiare il prezzo di Ledgerra. Trovi i dettagli nella <a href="${CONST.PRICING}">pagina dei prezzi</a>.</muted-text>`,
    paymentCurrency: 'Valuta di pagamento',
    paymentCurrencyDescription: 'Scegli la valuta in cui convertire tutte le tue spese personali.',
};
