/*
 * Supplies the Italian wording for a workspace's invoice settings, from company details and bank
 * accounts to the choice of payment method. It holds fixed strings only, and the annotation has
 * the compiler check its keys against the shared translation table.
 */
import type {TranslationTable} from '../../../types';

/**
 * A key renamed here must be renamed in the table type too, or the object no longer compiles.
 */
export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Conti bancari',
    bankAccountsSubtitle: 'Ciò che pagano i tuoi clienti va sul conto in uso.',
    companyName: "Nome dell'azienda",
    companyWebsite: "Sito web dell'azienda",
    inUse: 'In uso',
    invoiceBalance: 'Saldo delle fatture',
    invoiceBalanceSubtitle: 'Ciò che i tuoi clienti hanno pagato sulle fatture.',
    invoicingDetails: 'Dati di fatturazione',
    invoicingDetailsDescription: 'I tuoi clienti vedono questi dati su ogni fattura.',
    noBankAccounts: 'Non hai ancora un conto bancario.',
    sendFrom: 'Invia da',
    useForInvoices: 'Usa per le fatture',
    paymentMethods: {
        chooseInvoiceMethod: 'Scegli un metodo di pagamento qui sotto:',
        personal: 'Personale',
    },
};
