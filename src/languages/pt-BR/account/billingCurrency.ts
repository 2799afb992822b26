/*
 * Brazilian Portuguese wording for changing the payment currency. The note is an ordinary template
 * string that carries its own markup, with the pricing link filled in at load.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: 'Alterar moeda de pagamento',
    note: `<muted-text>Alterar a moeda de pagamento pode mudar o que você paga pelo Ledgerra. Veja os detalhes na nossa <a href="${CONST.PRICING}">página de preços</a>.</muted-text>`,
    paymentCurrency: 'Moeda de pagamento',
    paymentCurrencyDescription: 'Escolha a moeda para a qual todas as suas despesas pessoais são convertidas.',
};
