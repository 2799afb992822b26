/**
 * Labels a payment card form and words its field errors. The MM/YY pattern stands both in
 * expirationHint and in the expirationDate error, so a change of format has to touch both.
 */
export const addPaymentCardPage = {
    nameOnCard: 'Name on card',
    cardNumber: 'Card number',
    expiration: 'Expiration date',
    expirationHint: 'MM/YY',
    securityCode: 'Security code',
    billingAddress: 'Billing address',
    billingZipCode: 'Billing zip code',
    currency: 'Currency',
    error: {
        nameOnCard: 'Please enter the name on the card.',
        cardNumber: 'Please enter a valid card number.',
        expirationDate: 'Please enter a date that is still to come, as MM/YY.',
        securityCode: 'Please enter the three or four digits of the code.',
        addressZipCode: 'Please enter a valid zip code.',
    },
};
