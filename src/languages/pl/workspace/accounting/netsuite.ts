/*
 * Supplies the Polish texts for connecting NetSuite and configuring its import, export and
 * advanced settings. The import texts arrive as one object from netsuiteImport, and the rest is
 * written here. Labels for settings with fixed choices are keyed by the constants themselves, so a
 * stored value can be used directly to find its label. The tokenInput texts lead the user through
 * five steps that build on each other, ending with entering the token made in the step before.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These become the keys of destinations and must have three different values: if two were equal,
 * the later entry in the object would replace the earlier one. They also decide what a report
 * turns into in NetSuite: an expense report, a bill to pay a vendor, or a journal entry on a
 * chosen account.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * CREATE has an item made during the first invoice export, so the user picks nothing. SELECT uses
 * the item chosen below, which is where invoiceItemMissing and the noItemsFound texts matter.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Controls how many lines a journal entry gets. By these labels, a report with expenses of 20 and
 * 30 is posted as two lines with the individual setting, and as one line of 50 with the total
 * setting.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Expense reports can be approved by a supervisor, by accounting or by both, which is why this set
 * has four levels while bills and journals have three. The NONE level is labelled as NetSuite's
 * own default preference, so it should not be worded as "not approved".
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have a single approval, so the choice is between the NetSuite default, pending, and
 * approved for posting.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * The labels repeat those for vendor bills but are separate strings under separate constants. A
 * wording change in one list has to be made in the other as well if they are to stay alike.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The step descriptions in tokenInput are multi-line template strings. Their continuation lines
 * start at the left margin because any indentation would become part of the text, and the blank
 * lines are the paragraph breaks the user sees. Menu paths and role names stay in English between
 * asterisks so that they match what the user looks for in NetSuite. The createAccessToken step
 * must come directly before enterCredentials, since NetSuite shows the token ID and secret only
 * once.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Wybierz spółkę zależną w NetSuite, z której chcesz importować dane.',
    noSubsidiariesFound: 'Nie znaleziono spółek zależnych',
    noSubsidiariesFoundDescription: 'Dodaj spółkę zależną w NetSuite i ponownie zsynchronizuj połączenie.',
    export: {
        reimbursable: 'Wydatki z własnej kieszeni',
        nonReimbursable: 'Wydatki z kart firmowych',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Raporty wydatków', description: 'Z każdego raportu powstaje w NetSuite raport wydatków osoby, która go przesłała.'},
            [VENDOR_BILL]: {label: 'Faktury od dostawców', description: 'Z każdego raportu powstaje w NetSuite rachunek do zapłaty dostawcy.'},
            [JOURNAL_ENTRY]: {label: 'Zapisy księgowe', description: 'Z każdego raportu powstaje zapis księgowy na wybranym przez Ciebie koncie.'},
        },
        expenseReportsTitle: 'Eksportować karty firmowe jako raporty wydatków?',
        expenseReportsPrompt:
            'Raporty wydatków w NetSuite używają konta karty firmowej każdego pracownika. Konta ustawione dla poszczególnych kart firmowych nie będą już brane pod uwagę.',
        journalPostingAccount: 'Konto zobowiązań dla zapisów księgowych',
        journalPostingAccountDescription: 'Zapisy księgowe trafiają na to konto.',
        journalPostingPreference: 'Sposób księgowania zapisów',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Osobny wiersz dla każdego wydatku'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Jeden wiersz z sumą raportu'},
        },
        receivableAccount: 'Konto należności z faktur',
        receivableAccountDescription: 'Wyeksportowane faktury są księgowane na tym koncie.',
        invoiceItem: 'Pozycja faktury',
        invoiceItemMissing: 'Wybierz pozycję',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Utwórz za mnie', description: 'Ledgerra utworzy pozycję dla wierszy faktury podczas eksportu pierwszej faktury.'},
            [SELECT]: {label: 'Wybierz istniejącą', description: 'Wiersze faktury używają pozycji wybranej poniżej.'},
        },
        noItemsFound: 'Nie znaleziono pozycji faktury',
        noItemsFoundDescription: 'Dodaj pozycję w NetSuite i ponownie zsynchronizuj połączenie.',
        taxPostingAccount: 'Konto księgowania podatków',
        taxPostingAccountDescription: 'Podatki od wyeksportowanych wydatków są księgowane na tym koncie.',
        provincialTaxPostingAccount: 'Konto księgowania podatków prowincji',
        provincialTaxPostingAccountDescription: 'Podatki prowincji od wyeksportowanych wydatków są księgowane na tym koncie.',
        foreignCurrencyAmount: 'Eksportuj kwotę w walucie obcej',
        foreignCurrencyAmountDescription: 'Raporty wydatków zachowują walutę, w której dokonano każdego wydatku.',
        nextOpenPeriod: 'Eksportuj do następnego otwartego okresu',
        nextOpenPeriodDescription: 'Raporty z zamkniętego okresu trafiają do następnego otwartego.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'Domyślne w NetSuite',
        reimbursementAccount: 'Konto zwrotów kosztów',
        reimbursementAccountDescription: 'Wybierz konto bankowe, którego używasz do zwrotów, a my utworzymy płatność w NetSuite.',
        collectionAccount: 'Konto wpływów',
        collectionAccountDescription: 'Po opłaceniu faktury utworzymy płatność w NetSuite z użyciem tego konta.',
        approvalAccount: 'Konto zatwierdzania zobowiązań',
        approvalAccountDescription:
            'Wybierz konto, względem którego transakcje są zatwierdzane w NetSuite. Jeśli synchronizujesz opłacone raporty, względem niego powstają też płatności rachunków.',
        expenseReportApproval: 'Poziom zatwierdzenia raportu wydatków',
        expenseReportApprovalDescription: 'Do jakiego poziomu raport wydatków jest zatwierdzony, gdy trafia do NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Domyślna preferencja NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Zatwierdzone tylko przez przełożonego'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Zatwierdzone tylko przez księgowość'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Zatwierdzone przez przełożonego i księgowość'},
        },
        vendorBillApproval: 'Poziom zatwierdzenia faktury od dostawcy',
        vendorBillApprovalDescription: 'Do jakiego poziomu faktura od dostawcy jest zatwierdzona, gdy trafia do NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Domyślna preferencja NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Oczekuje na zatwierdzenie'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Zatwierdzone do zaksięgowania'},
        },
        journalEntryApproval: 'Poziom zatwierdzenia zapisu księgowego',
        journalEntryApprovalDescription: 'Do jakiego poziomu zapis księgowy jest zatwierdzony, gdy trafia do NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Domyślna preferencja NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Oczekuje na zatwierdzenie'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Zatwierdzone do zaksięgowania'},
        },
        customFormID: 'ID niestandardowych formularzy',
        customFormIDDescription: 'Ledgerra używa preferowanego formularza w NetSuite, chyba że ustawisz formularz dla eksportowanych danych.',
        // Expects a readable label, not a destination constant. Lower-casing makes it fit after
        // the colon: "Raporty wydatków" gives "ID formularza: raporty wydatków". The whole label
        // is lowered, so a proper name inside it would lose its capital too.
        customFormIDOf: ({destination}) => `ID formularza: ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'Konfiguracja NetSuite',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Włącz uwierzytelnianie tokenem',
                description: `W NetSuite przejdź do *Setup > Company > Enable Features > SuiteCloud*.

Włącz *Token-based authentication* i *SOAP web services*, a potem zapisz.`,
            },
            installBundle: {
                title: 'Zainstaluj pakiet Ledgerra',
                description: `W NetSuite przejdź do *Customization > SuiteBundler > Search & Install Bundles*.

Wyszukaj „Ledgerra” i zainstaluj znaleziony pakiet.`,
            },
            assignRole: {
                title: 'Nadaj użytkownikowi rolę',
                description: `W NetSuite przejdź do *Lists > Employees* i otwórz użytkownika, który połączy Ledgerra.

W sekcji *Access* dodaj rolę *Ledgerra Integration*. Pozwala ona korzystać z usług internetowych i tokenów dostępu.`,
            },
            createAccessToken: {
                title: 'Utwórz token dostępu',
                description: `W NetSuite przejdź do *Setup > Users/Roles > Access Tokens > New*.

Wybierz aplikację *Ledgerra* oraz użytkownika i rolę z poprzedniego kroku, a potem zapisz.

NetSuite pokazuje *Token ID* i *Token secret* tylko raz. Nie zamykaj strony, dopóki nie wprowadzisz obu.`,
            },
            enterCredentials: {
                title: 'Wprowadź swój token',
                formInputs: {
                    netSuiteAccountID: 'ID konta NetSuite',
                    netSuiteTokenID: 'ID tokena',
                    netSuiteTokenSecret: 'Sekret tokena',
                },
                netSuiteAccountIDDescription: 'W NetSuite znajdziesz go w *Setup > Company > Company Information*.',
            },
        },
    },
};
