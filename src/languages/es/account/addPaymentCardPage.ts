/*
 * Supplies the Spanish texts for adding a payment card: field labels and the error for each field
 * that can be rejected. The import is for types only and leaves nothing at run time.
 */
import type {TranslationTable} from '../../types';

/**
 * The expiry hint and its error both name the MM/AA format, so change them together.
 */
export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Nombre en la tarjeta',
    cardNumber: 'Número de la tarjeta',
    expiration: 'Fecha de vencimiento',
    expirationHint: 'MM/AA',
    securityCode: 'Código de seguridad',
    billingAddress: 'Dirección de facturación',
    billingZipCode: 'Código postal de facturación',
    currency: 'Moneda',
    error: {
        nameOnCard: 'Introduce el nombre que aparece en la tarjeta.',
        cardNumber: 'Introduce un número de tarjeta válido.',
        expirationDate: 'Introduce una fecha futura, en formato MM/AA.',
        securityCode: 'Introduce las tres o cuatro cifras del código.',
        addressZipCode: 'Introduce un código postal válido.',
    },
};
