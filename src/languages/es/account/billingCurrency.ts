/*
 * Supplies the Spanish texts for choosing a payment currency. The pricing link is inserted once,
 * when the module loads, so the note is a plain string.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Cambiar moneda de pago',
    note: `<muted-text>Cambiar tu moneda de pago puede cambiar lo que pagas por Ledgerra. Consulta los detalles en nuestra <a href="${CONST.PRICING}">página de precios</a>.</muted-text>`,
    paymentCurrency: 'Moneda de pago',
    paymentCurrencyDescription: 'Elige la moneda a la que se convierten todos tus gastos personales.',
};
