/*
 * Polish wording for a workspace's invoice settings: the bank accounts that client payments go to,
 * the invoice balance and the company details clients see. The entries are plain strings without
 * parameters, and the payment method texts sit one level deeper, at the path the table's type
 * sets.
 */
import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Konta bankowe',
    bankAccountsSubtitle: 'To, co płacą Twoi klienci, trafia na konto, które jest w użyciu.',
    companyName: 'Nazwa firmy',
    companyWebsite: 'Strona internetowa firmy',
    inUse: 'W użyciu',
    invoiceBalance: 'Saldo faktur',
    invoiceBalanceSubtitle: 'To, co Twoi klienci zapłacili za faktury.',
    invoicingDetails: 'Dane do faktur',
    invoicingDetailsDescription: 'Twoi klienci widzą te dane na każdej fakturze.',
    noBankAccounts: 'Nie masz jeszcze konta bankowego.',
    sendFrom: 'Wyślij z',
    useForInvoices: 'Używaj do faktur',
    paymentMethods: {
        chooseInvoiceMethod: 'Wybierz poniżej metodę płatności:',
        personal: 'Osobiste',
    },
};
