/*
 * Supplies the Polish wording for connecting QuickBooks Desktop and setting up its export and
 * import. The accounts map is keyed by account type values from CONST, with a suffix added for the
 * description, account hint and error that belong to a type, so a caller can build the key from
 * the selected type. Sentences that also apply to QuickBooks Online come from the quickbooks
 * module, and accountingMethods is a shared block put in as it is. The setup error is the one
 * entry built on call, because it needs a link.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Provides the vendor bill, journal entry and check values used as keys in the accounts map below.
 * Reading them from CONST keeps the keys in step with the values used elsewhere, so a changed
 * constant moves its label, hints and error together.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Provides the credit card key and the key of the check description. The check label, account hint
 * and error are keyed through REIMBURSABLE instead, so the check texts meet under one account type
 * only while both constants hold the same value for it.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/**
 * In accounts, the suffix is appended to the constant's value: a value of 'x' would give 'x',
 * 'xDescription', 'xAccountDescription' and 'xError'. The "as const" on those templates keeps a
 * literal key type; without it the key would widen to string and the compiler could not match it
 * to a particular entry. If two computed keys came out equal, the later entry would replace the
 * earlier one. Some sentences are written out twice, such as exportCheckDescription and the check
 * description in accounts, so reword both. exportVendorBillDescription has its own text and does
 * not follow changes to VENDOR_BILL.
 */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Ustaw sposób eksportu wydatków z własnej kieszeni do QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Oznacza czeki jako „wydrukuj później”',
    exportDescription: 'Skonfiguruj eksport danych z Ledgerra do QuickBooks Desktop.',
    date: 'Data eksportu',
    exportInvoices: 'Eksportuj faktury do',
    exportLedgerraCard: 'Eksportuj transakcje kart Ledgerra jako',
    account: 'Konto',
    accountDescription: 'Wybierz, gdzie księgować zapisy.',
    accountsPayable: 'Zobowiązania wobec dostawców',
    accountsPayableDescription: 'Wybierz, gdzie tworzyć rachunki od dostawców.',
    bankAccount: 'Konto bankowe',
    notConfigured: 'Nieskonfigurowane',
    bankAccountDescription: 'Wybierz, skąd wysyłać czeki.',
    creditCardAccount: 'Konto karty kredytowej',
    exportDate: {
        label: 'Data eksportu',
        description: 'Użyj tej daty podczas eksportowania raportów do QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Data ostatniego wydatku',
                description: 'Data najnowszego wydatku w raporcie.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Data eksportu',
                description: 'Data wyeksportowania raportu do QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Data wysłania',
                description: 'Data wysłania raportu do zatwierdzenia.',
            },
        },
    },
    exportCheckDescription: 'Utworzymy wyszczególniony czek dla każdego raportu Ledgerra i wyślemy go z poniższego konta bankowego.',
    exportJournalEntryDescription: 'Utworzymy wyszczególniony zapis księgowy dla każdego raportu Ledgerra i zaksięgujemy go na poniższym koncie.',
    exportVendorBillDescription:
        'Utworzymy wyszczególnioną fakturę kosztową od dostawcy dla każdego raportu w Ledgerra i dodamy ją do konta poniżej. Jeśli ten okres jest zamknięty, zaksięgujemy ją na 1. dzień następnego otwartego okresu.',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop nie obsługuje podatków przy eksporcie zapisów księgowych. Ponieważ masz włączone podatki w swoim obszarze roboczym, ta opcja eksportu jest niedostępna.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Karta kredytowa',
        [REIMBURSABLE.VENDOR_BILL]: 'Faktura od dostawcy',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Zapis księgowy',
        [REIMBURSABLE.CHECK]: 'Sprawdź',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]:
            'Utworzymy wyszczególniony czek dla każdego raportu Ledgerra i wyślemy go z poniższego konta bankowego.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Wybierz miejsce eksportu transakcji z karty kredytowej.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Wybierz, skąd wysyłać czeki.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w QuickBooks Desktop i zsynchronizuj połączenie ponownie',
    qbdSetup: 'Konfiguracja QuickBooks Desktop',
    requiredSetupDevice: {
        title: 'Nie można połączyć się z tego urządzenia',
        body1: 'Musisz skonfigurować to połączenie z komputera, na którym znajduje się plik firmy QuickBooks Desktop.',
        body2: 'Po połączeniu możesz synchronizować i eksportować z dowolnego miejsca.',
    },
    showSetupLink: 'Pokaż link do konfiguracji',
    setupPage: {
        title: 'Otwórz ten link, aby połączyć',
        body: 'Aby dokończyć konfigurację, otwórz ten link na komputerze, na którym działa QuickBooks Desktop.',
        setupErrorTitle: 'Coś poszło nie tak',
        // The html tag receives the literal pieces and dovettaLink separately, so the link passes
        // through that function before it reaches the href. When translating, keep the quotes
        // around the placeholder and the nesting of centered-text inside muted-text, since only
        // the words between the tags are meant to change.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>Połączenie z QuickBooks Desktop nie działa w tej chwili. Spróbuj ponownie później lub <a href="${dovettaLink}">skontaktuj się z Dovetta</a>, jeśli problem będzie się powtarzał.</centered-text></muted-text>`,
    },
    importDescription: 'Wybierz, które konfiguracje kodowania importować z QuickBooks Desktop do Ledgerra.',
    classes: 'Klasy',
    items: 'Pozycje',
    customers: 'Klienci/projekty',
    exportCompanyCardsDescription: 'Ustaw sposób eksportu zakupów kartą firmową do QuickBooks Desktop.',
    defaultVendorDescription: 'Ustaw domyślnego dostawcę, który będzie stosowany do wszystkich transakcji kartą kredytową podczas eksportu.',
    accountsDescription: 'Plan kont z QuickBooks Desktop zostanie zaimportowany do Ledgerra jako kategorie.',
    accountsSwitchTitle: 'Wybierz, czy nowe konta importować jako włączone, czy wyłączone kategorie.',
    accountsSwitchDescription: 'Włączone kategorie będą dostępne do wyboru dla członków podczas tworzenia wydatków.',
    classesDescription: 'Wybierz, jak obsługiwać w Ledgerra klasy z QuickBooks Desktop.',
    tagsDisplayedAsDescription: 'Poziom pozycji',
    reportFieldsDisplayedAsDescription: 'Poziom raportu',
    customersDescription: 'Wybierz, jak obsługiwać w Ledgerra klientów/projekty z QuickBooks Desktop.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra będzie automatycznie synchronizować się z QuickBooks Desktop codziennie.',
        createEntities: 'Automatycznie twórz podmioty',
        createEntitiesDescription: 'Ledgerra automatycznie utworzy dostawców w QuickBooks Desktop, jeśli jeszcze nie istnieją.',
    },
    itemsDescription: 'Wybierz, jak obsługiwać w Ledgerra pozycje z QuickBooks Desktop.',
    accountingMethods,
};
