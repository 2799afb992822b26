/*
 * Brazilian Portuguese wording for the form that adds a payment card. Error keys don't all repeat
 * the field keys: expirationDate goes with expiration, and addressZipCode with billingZipCode. The
 * MM/AA hint and its error must name the same format.
 */
import type {TranslationTable} from '../../types';

export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Nome no cartão',
    cardNumber: 'Número do cartão',
    expiration: 'Data de validade',
    expirationHint: 'MM/AA',
    securityCode: 'Código de segurança',
    billingAddress: 'Endereço de cobrança',
    billingZipCode: 'CEP de cobrança',
    currency: 'Moeda',
    error: {
        nameOnCard: 'Insira o nome que está no cartão.',
        cardNumber: 'Insira um número de cartão válido.',
        expirationDate: 'Insira uma data futura, no formato MM/AA.',
        securityCode: 'Insira os três ou quatro dígitos do código.',
        addressZipCode: 'Insira um CEP válido.',
    },
};
