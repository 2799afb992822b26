/**
 * Supplies the English texts for choosing an invoice's sender and payment method.
 */
export const invoices = {
    sendFrom: 'Send from',
    paymentMethods: {
        chooseInvoiceMethod: 'Choose a payment method below:',
        personal: 'Personal',
    },
};
