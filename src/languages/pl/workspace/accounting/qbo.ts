/*
 * Supplies the Polish wording for exporting to QuickBooks Online. The accounts map follows the
 * same scheme as the Desktop table, with an account type value from CONST as the key and a suffix
 * for the matching description, hint or error. Three further maps use the bare reimbursable type
 * as key, for the out-of-pocket description, the wrong-account message and the setup hint. Wording
 * common to both QuickBooks products comes from the quickbooks module, so a change there shows up
 * in both tables.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Its vendor bill, journal entry and check values key four maps in this table. A new reimbursable
 * type therefore needs a text in each map that should cover it, not just in accounts.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Covers the two card types, debit and credit. They have labels, descriptions and account hints in
 * accounts but no error text; the error entries are keyed by the reimbursable types.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * VENDOR_BILL appears twice on purpose of lookup: under the suffixed key in accounts and under the
 * bare type in outOfPocketDescriptions. The journal entry and check descriptions exist only in the
 * second map, so looking up their suffixed description key in accounts finds nothing.
 */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Konto',
    accountsPayable: 'Zobowiązania wobec dostawców',
    bankAccount: 'Konto bankowe',
    creditCardAccount: 'Konto karty kredytowej',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online nie obsługuje podatków przy eksporcie zapisów księgowych. Ponieważ w Twojej przestrzeni roboczej podatki są włączone, ta opcja eksportu jest niedostępna.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Karta debetowa',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Karta kredytowa',
        [REIMBURSABLE.VENDOR_BILL]: 'Faktura od dostawcy',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Zapis księgowy',
        [REIMBURSABLE.CHECK]: 'Sprawdź',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'Automatycznie dopasujemy nazwę sprzedawcy z transakcji kartą debetową do odpowiadających jej dostawców w QuickBooks. Jeśli żaden dostawca nie istnieje, utworzymy dostawcę „Debit Card Misc.” do powiązania.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Wybierz, dokąd eksportować transakcje kartą debetową.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Wybierz miejsce eksportu transakcji z karty kredytowej.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Utworzymy wyszczególniony zapis księgowy dla każdego raportu Ledgerra i zaksięgujemy go na poniższym koncie.',
        [REIMBURSABLE.CHECK]: 'Utworzymy wyszczególniony czek dla każdego raportu Ledgerra i wyślemy go z poniższego konta bankowego.',
    },
    exportInvoices: 'Eksportuj faktury do',
    exportInvoicesDescription: 'Wybierz konto, na którym mają być księgowane wyeksportowane faktury.',
    locationsLineItemsRestriction:
        'Lokalizacje można importować tylko jako pola raportu. Aby mieć je jako tagi, eksportuj wydatki z własnej kieszeni jako zapisy księgowe, a karty firmowe jako zapisy kart kredytowych.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Wybierz prawidłowe konto do eksportu rachunku dostawcy',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Wybierz prawidłowe konto do eksportu zapisu w dzienniku',
        [REIMBURSABLE.CHECK]: 'Wybierz prawidłowe konto do eksportu czeków',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Aby używać eksportu rachunków dostawców, skonfiguruj konto zobowiązań wobec dostawców w QuickBooks Online',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Aby użyć eksportu zapisów w dzienniku, skonfiguruj konto dziennika w QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'Aby użyć eksportu czeków, skonfiguruj konto bankowe w QuickBooks Online',
    },
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w QuickBooks Online i zsynchronizuj połączenie ponownie.',
    accountingMethods,
};
