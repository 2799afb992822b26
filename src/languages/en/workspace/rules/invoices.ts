/**
 * Holds the fixed English texts for invoicing: the bank account that receives customer payments,
 * the balance, the company details shown to customers and the payment methods. Nothing is
 * computed, so a change here affects wording only.
 */
export const invoices = {
    bankAccountsTitle: 'Bank accounts',
    bankAccountsSubtitle: 'What your customers pay goes to the account that is in use.',
    companyName: 'Company name',
    companyWebsite: 'Company website',
    inUse: 'In use',
    invoiceBalance: 'Invoice balance',
    invoiceBalanceSubtitle: 'What your customers have paid on invoices.',
    invoicingDetails: 'Invoicing details',
    invoicingDetailsDescription: 'Your customers see these details on each invoice.',
    noBankAccounts: 'You have no bank account yet.',
    sendFrom: 'Send from',
    useForInvoices: 'Use for invoices',
    paymentMethods: {
        chooseInvoiceMethod: 'Choose a payment method below:',
        personal: 'Personal',
    },
};
