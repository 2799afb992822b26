/*
 * Supplies the Polish texts shared by the accounting connections: sign-in, sync progress, import,
 * export, advanced settings and card reconciliation. System-specific wording is kept out of most
 * entries; instead, functions take a connectionName and insert what nameConnection returns for it.
 * That helper comes from the overview folder, not from the function of the same name in
 * accounting.ts. The accounting method texts are included as one object from their own module, so
 * a change there shows up here too.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * Read while the module loads, so CONST must be ready by then. The values become the keys of
 * stages, which lets a sync stage be looked up directly. That map has no default entry: a stage
 * that is not listed gives undefined, so a new stage needs a text here.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/**
 * The displayedAsValues entries tell two levels apart: TAG sets a value on each expense line,
 * REPORT_FIELD sets one for the whole report.
 */
export const connection: TranslationTable['workspace']['connection'] = {
    connectTitle: 'Połącz oprogramowanie księgowe',
    connectDescription:
        'Kategorie, tagi i podatki trafiają do Twojej przestrzeni roboczej automatycznie, a zatwierdzone raporty od razu do ksiąg. Możesz połączyć jeden system naraz.',
    otherSystems: 'Inne integracje',
    // The date is inserted as given, so the caller must format it for Polish readers first;
    // neverSynced covers the case without a date.
    lastSynced: ({date}) => `Ostatnia synchronizacja: ${date}`,
    neverSynced: 'Jeszcze nie zsynchronizowano',
    syncing: 'Synchronizowanie...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Łączenie z QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Łączenie z QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Łączenie z Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Łączenie z NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Łączenie z Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importowanie kont...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importowanie kategorii...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importowanie klientów...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importowanie pracowników...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importowanie tagów...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importowanie podatków...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importowanie dostawców...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Synchronizowanie opłaconych raportów...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Zapisywanie zaimportowanych danych...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Kończenie...',
    },
    // Goes with openSignIn: the browser has blocked the sign-in window, and that label offers to
    // open it by hand.
    signInBlocked: ({connectionName}) => `Twoja przeglądarka zablokowała okno logowania do ${nameConnection(connectionName)}.`,
    openSignIn: 'Otwórz okno logowania',
    twoFactorTitle: 'Uwierzytelnianie dwuskładnikowe',
    // Puts the connection name first in the sentence, so the name has to read well as a subject.
    // It also sets the order for the user: two-factor authentication first, then the connection.
    twoFactorPrompt: ({connectionName}) =>
        `${nameConnection(connectionName)} wymaga uwierzytelniania dwuskładnikowego. Najpierw je skonfiguruj, a potem połącz.`,
    twoFactorEnable: 'Włącz',
    notNow: 'Nie teraz',

    advanced: 'Zaawansowane',
    organization: 'Organizacja',
    subsidiary: 'Spółka zależna',
    entity: 'Jednostka',
    cardReconciliation: 'Uzgadnianie kart',
    export: 'Eksport',
    import: 'Import',
    imported: 'Zaimportowane',
    // The name follows "z" without being inflected, so nameConnection must return a form that can
    // stand there.
    importedFrom: ({connectionName}) => `Import z ${nameConnection(connectionName)}`,
    notConfigured: 'Nieskonfigurowane',
    off: 'Wyłączone',
    on: 'Włączone',

    importDescription: ({connectionName}) => `Wybierz, które konfiguracje kodowania importować z ${nameConnection(connectionName)} do Ledgerra.`,
    // Imported accounts become categories; the accountsSwitch texts below cover whether new ones
    // start out enabled and can be picked by members.
    accountsDescription: ({connectionName}) => `Plan kont z ${nameConnection(connectionName)} zostanie zaimportowany do Ledgerra jako kategorie.`,
    accountsSwitchTitle: 'Importuj nowe konta jako włączone kategorie',
    accountsSwitchDescription: 'Włączone kategorie będą dostępne do wyboru dla członków podczas tworzenia wydatków.',
    classes: 'Klasy',
    customers: 'Klienci/projekty',
    items: 'Pozycje',
    locations: 'Lokalizacje',
    taxes: 'Podatki',
    // This and the next three sentences differ only in the noun, yet are written out in full
    // because Polish inflects it. The label "Klienci/projekty" becomes "klientów/projekty" here,
    // so the labels above cannot simply be inserted.
    classesDescription: ({connectionName}) => `Wybierz, jak obsługiwać w Ledgerra klasy z ${nameConnection(connectionName)}.`,
    customersDescription: ({connectionName}) => `Wybierz, jak obsługiwać w Ledgerra klientów/projekty z ${nameConnection(connectionName)}.`,
    locationsDescription: ({connectionName}) => `Wybierz, jak obsługiwać w Ledgerra lokalizacje z ${nameConnection(connectionName)}.`,
    taxesDescription: ({connectionName}) => `Wybierz, jak obsługiwać w Ledgerra podatki z ${nameConnection(connectionName)}.`,
    displayedAs: 'Wyświetlane jako',
    displayedAsValues: {
        TAG: {label: 'Tagi', description: 'Poziom pozycji'},
        REPORT_FIELD: {label: 'Pola raportu', description: 'Poziom raportu'},
    },

    // The direction is the reverse of importDescription, so the name follows "do" here and "z"
    // there.
    exportDescription: ({connectionName}) => `Skonfiguruj eksport danych z Ledgerra do ${nameConnection(connectionName)}.`,
    preferredExporter: 'Preferowany eksportujący',
    preferredExporterNote:
        'Preferowanym eksportującym może być dowolny administrator przestrzeni roboczej, ale musi być też administratorem domeny, jeśli w ustawieniach domeny ustawisz osobne konta eksportu dla poszczególnych kart firmowych.',
    preferredExporterSubNote: 'Po ustawieniu preferowany eksportujący zobaczy na swoim koncie raporty do eksportu.',
    exportDate: 'Data eksportu',
    // Introduces the choice in exportDateValues, whose three keys each carry a label and a
    // description.
    exportDateDescription: ({connectionName}) => `Użyj tej daty podczas eksportowania raportów do ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Data ostatniego wydatku', description: (_connection) => 'Data najnowszego wydatku w raporcie.'},
        EXPORTED: {
            label: 'Data eksportu',
            // This is the one date option whose description uses the connection name. LAST_EXPENSE
            // and SUBMITTED accept the same argument and ignore it, so a caller can run
            // description on whichever option it holds without checking which one it is.
            description: ({connectionName}) => `Data wyeksportowania raportu do ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Data wysłania', description: (_connection) => 'Data wysłania raportu do zatwierdzenia.'},
    },
    outOfPocketExpenses: 'Wydatki z własnej kieszeni',
    // Covers money that employees spent themselves; companyCardsDescription is the counterpart for
    // company card purchases, so each kind can have its own export setting.
    outOfPocketExpensesDescription: ({connectionName}) => `Ustaw sposób eksportu wydatków z własnej kieszeni do ${nameConnection(connectionName)}.`,
    companyCards: 'Wydatki z kart firmowych',
    companyCardsDescription: ({connectionName}) => `Ustaw sposób eksportu zakupów kartą firmową do ${nameConnection(connectionName)}.`,
    exportAs: 'Eksportuj jako',
    cardAccountsNote: 'Poszczególne karty firmowe mogą mieć własne konto eksportu.',
    cardAccountsLink: 'Przejdź do kart firmowych',
    defaultVendor: 'Domyślny dostawca',
    defaultVendorDescription: 'Ustaw domyślnego dostawcę, który będzie stosowany do wszystkich transakcji kartą kredytową podczas eksportu.',
    chooseExportFirst: 'Najpierw wybierz sposób eksportu',
    chooseExportFirstDescription: 'Od tego zależy, które konta są dostępne.',
    noAccountsFound: 'Nie znaleziono kont',
    // Refers to accounts inside the connected system, so the user has to add one there and sync
    // again. The similar noAccounts text under reconciliation is about bank accounts added to the
    // workspace.
    noAccountsFoundDescription: ({connectionName}) => `Dodaj konto w ${nameConnection(connectionName)} i ponownie zsynchronizuj połączenie.`,
    noVendorsFound: 'Nie znaleziono dostawców',
    // Same remedy as for missing accounts: a vendor added in the other system shows up here after
    // another sync.
    noVendorsFoundDescription: ({connectionName}) => `Dodaj dostawcę w ${nameConnection(connectionName)} i ponownie zsynchronizuj połączenie.`,

    accountingMethods,
    inviteEmployees: 'Zaproś pracowników',
    // Describes two effects of one switch: employee data is imported, and those employees are also
    // invited to the workspace.
    inviteEmployeesDescription: ({connectionName}) =>
        `Zaimportuj dane pracowników z ${nameConnection(connectionName)} i zaproś ich do tej przestrzeni roboczej.`,
    createEntities: 'Automatycznie twórz podmioty',
    createEntitiesDescription: ({connectionName}) =>
        `Ledgerra automatycznie utworzy dostawców w ${nameConnection(connectionName)}, jeśli jeszcze nie istnieją.`,
    syncReimbursedReports: 'Synchronizuj opłacone raporty',
    // "Poniższym" points to an account shown below this text, so the screen has to keep the
    // account choice under it.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Za każdym razem, gdy raport zostanie opłacony za pomocą Ledgerra ACH, odpowiednia płatność rachunku zostanie utworzona na poniższym koncie ${nameConnection(connectionName)}.`,
    billPaymentAccount: 'Konto do opłacania rachunków',
    // Concerns money going out to pay bills. The invoice text that follows concerns money coming
    // in, and the two accounts are chosen separately.
    billPaymentAccountDescription: ({connectionName}) => `Wybierz, skąd opłacać rachunki, a my utworzymy płatność w ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Konto wpływów z faktur',
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Wybierz, gdzie otrzymywać płatności za faktury, a my utworzymy płatność w ${nameConnection(connectionName)}.`,

    reconciliation: {
        // Matches card settlements with the connected system. The texts after it tie the switch to
        // daily settlement and explain that the chosen account also pays the card bill.
        description: ({connectionName}) => `Na bieżąco dopasowuj każde rozliczenie kart Ledgerra do ${nameConnection(connectionName)}.`,
        switchTitle: 'Ciągłe uzgadnianie',
        switchDescription: 'Rozliczaj karty codziennie, aby każda płatność odpowiadała temu, co wyeksportowano.',
        account: 'Konto uzgadniania',
        accountNote: 'Z tego samego konta opłacany jest rachunek za karty Ledgerra.',
        noAccounts: 'Nie znaleziono kont bankowych',
        noAccountsDescription: 'Najpierw dodaj do przestrzeni roboczej firmowe konto bankowe.',
    },
};
