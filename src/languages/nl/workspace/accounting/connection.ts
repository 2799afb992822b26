/*
 * Supplies the Dutch texts for an accounting connection: making it, following a sync, and setting
 * up import, export, advanced options and card reconciliation. Functions that receive a connection
 * key pass it through nameConnection before putting it in a sentence, so the same wording serves
 * different systems. Some sync stages name a system outright, because their key belongs to that
 * one system. The texts on export timing come in whole from accountingMethods.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * Stage texts are keyed by these constants and not by literal strings, so when a stage value
 * changes, its text stays attached. A stage without an entry here has no Dutch text.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    // The accounting page
    connectTitle: 'Koppel je boekhoudsoftware',
    connectDescription:
        'Categorieën, tags en belastingen komen vanzelf in je werkruimte, en goedgekeurde rapporten gaan direct naar je boekhouding. Je kunt één systeem tegelijk koppelen.',
    otherSystems: 'Andere integraties',
    // The date is inserted as passed at the end of the sentence, so it has to arrive as display
    // text. A connection with no sync yet uses neverSynced instead.
    lastSynced: ({date}) => `Laatst gesynchroniseerd ${date}`,
    neverSynced: 'Nog niet gesynchroniseerd',
    syncing: 'Synchroniseren...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Verbinden met QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Verbinden met QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Verbinden met Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Verbinden met NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Verbinden met Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Rekeningen importeren...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Categorieën importeren...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Klanten importeren...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Medewerkers importeren...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Tags importeren...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Belastingen importeren...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Leveranciers importeren...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Terugbetaalde rapporten synchroniseren...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Geïmporteerde gegevens opslaan...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Afronden...',
    },
    // Browsers may block windows that do not open straight from a click. This text explains what
    // happened, and openSignIn labels the way to open the window by hand.
    signInBlocked: ({connectionName}) => `Je browser heeft het venster geblokkeerd waarin je inlogt bij ${nameConnection(connectionName)}.`,
    openSignIn: 'Inlogvenster openen',
    twoFactorTitle: 'Tweefactorauthenticatie',
    // Keeps the order clear: two-factor authentication has to be on in the other system before a
    // connection can be made.
    twoFactorPrompt: ({connectionName}) => `${nameConnection(connectionName)} vereist tweefactorauthenticatie. Stel dat eerst in en maak dan verbinding.`,
    twoFactorEnable: 'Inschakelen',
    notNow: 'Niet nu',

    // Rows and values that all have
    advanced: 'Geavanceerd',
    organization: 'Organisatie',
    subsidiary: 'Dochteronderneming',
    entity: 'Entiteit',
    cardReconciliation: 'Kaartafstemming',
    export: 'Exporteren',
    import: 'Importeren',
    imported: 'Geïmporteerd',
    // Takes the connection key, not a readable name; the lookup happens here, so callers should
    // not translate it first.
    importedFrom: ({connectionName}) => `Geïmporteerd uit ${nameConnection(connectionName)}`,
    notConfigured: 'Niet geconfigureerd',
    off: 'Uit',
    on: 'Aan',

    // Import
    importDescription: ({connectionName}) => `Kies welke coderingen je uit ${nameConnection(connectionName)} naar Ledgerra wilt importeren.`,
    // Accounts have a fixed target, categories. Classes, customers, locations and taxes below
    // instead ask the user what Ledgerra should do with them.
    accountsDescription: ({connectionName}) => `Je rekeningschema uit ${nameConnection(connectionName)} wordt in Ledgerra geïmporteerd als categorieën.`,
    accountsSwitchTitle: 'Nieuwe rekeningen importeren als ingeschakelde categorieën',
    accountsSwitchDescription: 'Ingeschakelde categorieën kunnen door leden worden gekozen als ze uitgaven maken.',
    classes: 'Klassen',
    customers: 'Klanten/projecten',
    items: 'Artikelen',
    locations: 'Locaties',
    taxes: 'Belastingen',
    // The four descriptions from here on differ only in their noun. They are separate sentences,
    // so a change in wording has to be repeated in the other three.
    classesDescription: ({connectionName}) => `Kies wat Ledgerra doet met klassen uit ${nameConnection(connectionName)}.`,
    customersDescription: ({connectionName}) => `Kies wat Ledgerra doet met klanten/projecten uit ${nameConnection(connectionName)}.`,
    locationsDescription: ({connectionName}) => `Kies wat Ledgerra doet met locaties uit ${nameConnection(connectionName)}.`,
    taxesDescription: ({connectionName}) => `Kies wat Ledgerra doet met belastingen uit ${nameConnection(connectionName)}.`,
    displayedAs: 'Weergegeven als',
    displayedAsValues: {
        TAG: {label: 'Tags', description: 'Regelniveau'},
        REPORT_FIELD: {label: 'Rapportvelden', description: 'Rapportniveau'},
    },

    // Export
    exportDescription: ({connectionName}) => `Stel in hoe gegevens van Ledgerra naar ${nameConnection(connectionName)} worden geëxporteerd.`,
    preferredExporter: 'Voorkeursexporteur',
    preferredExporterNote:
        'De voorkeursexporteur kan elke beheerder van de werkruimte zijn, maar moet ook domeinbeheerder zijn als je in de domeininstellingen verschillende exportrekeningen voor afzonderlijke bedrijfskaarten instelt.',
    preferredExporterSubNote: 'Zodra dit is ingesteld, ziet de voorkeursexporteur te exporteren rapporten in zijn of haar account.',
    exportDate: 'Exportdatum',
    // Introduces the choice among exportDateValues: the date of the last expense, of the export or
    // of the submission.
    exportDateDescription: ({connectionName}) => `Gebruik deze datum bij het exporteren van rapporten naar ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Datum van laatste uitgave', description: (_connection) => 'Datum van de meest recente uitgave in het rapport.'},
        EXPORTED: {
            label: 'Exportdatum',
            // Of the three descriptions, only this one uses the name. The others accept the
            // argument as _connection and ignore it, so a caller can treat the three alike.
            description: ({connectionName}) => `Datum waarop het rapport naar ${nameConnection(connectionName)} is geëxporteerd.`,
        },
        SUBMITTED: {label: 'Indieningsdatum', description: (_connection) => 'Datum waarop het rapport ter goedkeuring is ingediend.'},
    },
    outOfPocketExpenses: 'Uitgaven uit eigen zak',
    // Expenses paid with the employee's own money are set up apart from company card purchases,
    // which have their own text below.
    outOfPocketExpensesDescription: ({connectionName}) => `Stel in hoe uitgaven uit eigen zak naar ${nameConnection(connectionName)} worden geëxporteerd.`,
    companyCards: 'Uitgaven met bedrijfskaart',
    // Covers the general card setting; cardAccountsNote adds that single cards can have their own
    // export account.
    companyCardsDescription: ({connectionName}) => `Stel in hoe aankopen met de bedrijfskaart naar ${nameConnection(connectionName)} worden geëxporteerd.`,
    exportAs: 'Exporteren als',
    cardAccountsNote: 'Afzonderlijke bedrijfskaarten kunnen een eigen exportrekening hebben.',
    cardAccountsLink: 'Naar bedrijfskaarten',
    defaultVendor: 'Standaardleverancier',
    defaultVendorDescription: 'Stel een standaardleverancier in die bij het exporteren geldt voor alle creditcardtransacties.',
    chooseExportFirst: 'Kies eerst hoe je exporteert',
    chooseExportFirstDescription: 'Daarvan hangt af uit welke rekeningen je kunt kiezen.',
    noAccountsFound: 'Geen accounts gevonden',
    // The advice has two steps because accounts come from the other system: one added there can be
    // chosen here only after a new sync.
    noAccountsFoundDescription: ({connectionName}) => `Voeg de rekening toe in ${nameConnection(connectionName)} en synchroniseer de verbinding opnieuw.`,
    noVendorsFound: 'Geen leveranciers gevonden',
    // Follows the same two steps as for accounts, this time for a missing vendor.
    noVendorsFoundDescription: ({connectionName}) => `Voeg de leverancier toe in ${nameConnection(connectionName)} en synchroniseer de verbinding opnieuw.`,

    // Advanced
    accountingMethods,
    inviteEmployees: 'Medewerkers uitnodigen',
    // Announces two effects of one setting: employee records are imported, and the employees are
    // also invited to the workspace.
    inviteEmployeesDescription: ({connectionName}) =>
        `Importeer medewerkersrecords uit ${nameConnection(connectionName)} en nodig medewerkers uit voor deze werkruimte.`,
    createEntities: 'Entiteiten automatisch maken',
    // Only vendors that do not exist yet in the other system are created, and the text says so to
    // rule out duplicates.
    createEntitiesDescription: ({connectionName}) => `Ledgerra maakt automatisch leveranciers in ${nameConnection(connectionName)} als ze nog niet bestaan.`,
    syncReimbursedReports: 'Terugbetaalde rapporten synchroniseren',
    // The word "hieronder" points at the account setting shown under this one. If
    // billPaymentAccount moves elsewhere on the page, this sentence has to change with it.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Telkens als een rapport via Ledgerra ACH wordt betaald, wordt de bijbehorende factuurbetaling gemaakt in de rekening van ${nameConnection(connectionName)} hieronder.`,
    billPaymentAccount: 'Rekening voor factuurbetalingen',
    // Concerns money going out: the user picks the account that bills are paid from.
    billPaymentAccountDescription: ({connectionName}) => `Kies vanaf waar je facturen betaalt, dan maken wij de betaling in ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Rekening voor ontvangen facturen',
    // The counterpart of billPaymentAccountDescription for money coming in: the user picks where
    // invoice payments are received.
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Kies waar je factuurbetalingen wilt ontvangen, dan maken wij de betaling in ${nameConnection(connectionName)}.`,

    // Card reconciliation
    reconciliation: {
        // The reconciliation texts belong together: settling daily keeps each payment equal to
        // what was exported, and the chosen account also pays the cards. That is why
        // noAccountsDescription asks for a business bank account first.
        description: ({connectionName}) => `Stem elke afrekening van je Ledgerra Cards meteen af met ${nameConnection(connectionName)}.`,
        switchTitle: 'Doorlopende afstemming',
        switchDescription: 'Reken je kaarten elke dag af, zodat elke betaling gelijk is aan wat is geëxporteerd.',
        account: 'Afstemmingsrekening',
        accountNote: 'Je Ledgerra Cards worden ook vanaf deze rekening betaald.',
        noAccounts: 'Geen bankrekeningen gevonden',
        noAccountsDescription: 'Voeg eerst een zakelijke bankrekening toe aan je werkruimte.',
    },
};
