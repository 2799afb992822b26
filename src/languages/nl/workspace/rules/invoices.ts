import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Bankrekeningen',
    bankAccountsSubtitle: 'Wat je klanten betalen, gaat naar de rekening die in gebruik is.',
    companyName: 'Bedrijfsnaam',
    companyWebsite: 'Website van bedrijf',
    inUse: 'In gebruik',
    invoiceBalance: 'Factuursaldo',
    invoiceBalanceSubtitle: 'Wat je klanten op facturen hebben betaald.',
    invoicingDetails: 'Factuurgegevens',
    invoicingDetailsDescription: 'Je klanten zien deze gegevens op elke factuur.',
    noBankAccounts: 'Je hebt nog geen bankrekening.',
    sendFrom: 'Versturen vanuit',
    useForInvoices: 'Gebruiken voor facturen',
    paymentMethods: {
        chooseInvoiceMethod: 'Kies hieronder een betaalmethode:',
        personal: 'Persoonlijk',
    },
};
