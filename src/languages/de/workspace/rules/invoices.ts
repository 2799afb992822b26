import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Bankkonten',
    bankAccountsSubtitle: 'Was deine Kunden zahlen, geht auf das verwendete Konto.',
    companyName: 'Firmenname',
    companyWebsite: 'Firmenwebsite',
    inUse: 'Verwendet',
    invoiceBalance: 'Rechnungsguthaben',
    invoiceBalanceSubtitle: 'Was deine Kunden auf Rechnungen gezahlt haben.',
    invoicingDetails: 'Rechnungsangaben',
    invoicingDetailsDescription: 'Deine Kunden sehen diese Angaben auf jeder Rechnung.',
    noBankAccounts: 'Du hast noch kein Bankkonto.',
    sendFrom: 'Senden von',
    useForInvoices: 'Für Rechnungen verwenden',
    paymentMethods: {
        chooseInvoiceMethod: 'Wähle unten eine Zahlungsmethode aus:',
        personal: 'Privat',
    },
};
