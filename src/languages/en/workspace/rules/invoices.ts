export const invoices = {
    companyName: 'Company name',
    companyWebsite: 'Company website',
    invoiceBalance: 'Invoice balance',
    invoiceBalanceSubtitle: 'What your customers have paid on invoices. It goes to your bank account once you add one.',
    invoicingDetails: 'Invoicing details',
    invoicingDetailsDescription: 'Your customers see these details on each invoice.',
    sendFrom: 'Send from',
    paymentMethods: {
        chooseInvoiceMethod: 'Choose a payment method below:',
        personal: 'Personal',
    },
};
