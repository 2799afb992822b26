/*
 * Supplies the Polish text for choosing a payment currency; the note is built once at module load,
 * with the pricing address from CONST placed in its link.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Zmień walutę płatności',
    note: `<muted-text>Zmiana waluty płatności może wpłynąć na to, ile płacisz za Ledgerra. Szczegóły znajdziesz na naszej <a href="${CONST.PRICING}">stronie z cennikiem</a>.</muted-text>`,
    paymentCurrency: 'Waluta płatności',
    paymentCurrencyDescription: 'Wybierz walutę, na którą będą przeliczane wszystkie Twoje wydatki osobiste.',
};
