/*
 * Supplies the Italian texts shared by the pages of the accounting systems, in the order a person
 * meets them: connecting, synchronizing, importing, exporting, advanced settings and card
 * reconciliation. Sentences that mention the system are functions that take its internal
 * connectionName and pass it through nameConnection, so the pages need no separate wording for
 * each system. The fixed rows and values are plain strings. The accounting method texts come from
 * their own module and are included here as one object.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * These constants are the keys of stages below, so a progress message is found directly from the
 * stage name a sync reports. A new stage needs its own entry there, or the lookup finds no text.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    // The accounting page
    connectTitle: 'Collega il tuo software di contabilità',
    connectDescription:
        'Categorie, tag e imposte arrivano da sole nel tuo workspace, e i report approvati vanno dritti nei tuoi libri contabili. Puoi collegare un sistema alla volta.',
    otherSystems: 'Altre integrazioni',
    // The date is printed as received, so the caller formats it for Italian readers. Where no sync
    // has happened yet, neverSynced takes the place of this sentence.
    lastSynced: ({date}) => `Ultima sincronizzazione ${date}`,
    neverSynced: 'Non ancora sincronizzato',
    syncing: 'Sincronizzazione...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Connessione a QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Connessione a QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Connessione a Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Connessione a NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Connessione a Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importazione dei conti...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importazione delle categorie...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importazione dei clienti...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importazione dei dipendenti...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importazione dei tag...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importazione delle imposte...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importazione dei fornitori...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Sincronizzazione dei report rimborsati...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Salvataggio dei dati importati...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Ultimi ritocchi...',
    },
    // Goes with openSignIn, whose label offers to open the blocked window again.
    signInBlocked: ({connectionName}) => `Il tuo browser ha bloccato la finestra in cui si accede a ${nameConnection(connectionName)}.`,
    openSignIn: 'Apri la finestra di accesso',
    twoFactorTitle: 'Autenticazione a due fattori',
    // The order in the sentence matters: two-factor authentication has to be set up before the
    // connection is made. The buttons beside it are twoFactorEnable and notNow.
    twoFactorPrompt: ({connectionName}) => `${nameConnection(connectionName)} richiede l'autenticazione a due fattori. Prima configurala, poi collega.`,
    twoFactorEnable: 'Attiva',
    notNow: 'Non ora',

    // Rows and values that all have
    advanced: 'Avanzate',
    organization: 'Organizzazione',
    subsidiary: 'Consociata',
    entity: 'Entità',
    cardReconciliation: 'Riconciliazione delle carte',
    export: 'Esporta',
    import: 'Importa',
    imported: 'Importato',
    // "Proviene da" has no subject, so it fits under an imported row of whatever kind or gender.
    importedFrom: ({connectionName}) => `Proviene da ${nameConnection(connectionName)}`,
    notConfigured: 'Non configurato',
    off: 'Disattivato',
    on: 'Attivato',

    // Import
    importDescription: ({connectionName}) => `Scegli quali configurazioni di codifica importare da ${nameConnection(connectionName)} in Ledgerra.`,
    // Accounts always arrive as categories, so this sentence states the result and offers no
    // choice, unlike the descriptions for classes, customers, locations and taxes below.
    accountsDescription: ({connectionName}) => `Il tuo piano dei conti di ${nameConnection(connectionName)} sarà importato in Ledgerra come categorie.`,
    accountsSwitchTitle: 'Importa i nuovi conti come categorie attive',
    accountsSwitchDescription: 'I membri potranno selezionare le categorie attive quando creano le loro spese.',
    classes: 'Classi',
    customers: 'Clienti/progetti',
    items: 'Articoli',
    locations: 'Sedi',
    taxes: 'Imposte',
    // The four descriptions from here on differ only in the noun. They say how the data is
    // handled, and displayedAsValues then names the two forms it can take: a tag on a single line
    // or a field on the whole report.
    classesDescription: ({connectionName}) => `Scegli come gestire in Ledgerra le classi di ${nameConnection(connectionName)}.`,
    customersDescription: ({connectionName}) => `Scegli come gestire in Ledgerra i clienti/progetti di ${nameConnection(connectionName)}.`,
    locationsDescription: ({connectionName}) => `Scegli come gestire in Ledgerra le sedi di ${nameConnection(connectionName)}.`,
    taxesDescription: ({connectionName}) => `Scegli come gestire in Ledgerra le imposte di ${nameConnection(connectionName)}.`,
    displayedAs: 'Visualizzato come',
    displayedAsValues: {
        TAG: {label: 'Tag', description: 'A livello di singola voce'},
        REPORT_FIELD: {label: 'Campi del report', description: 'A livello di report'},
    },

    // Export
    exportDescription: ({connectionName}) => `Configura come esportare i dati di Ledgerra in ${nameConnection(connectionName)}.`,
    preferredExporter: 'Esportatore preferito',
    preferredExporterNote:
        "L'esportatore preferito può essere qualsiasi amministratore del workspace, ma deve essere anche amministratore del dominio se imposti conti di esportazione diversi per singole carte aziendali nelle impostazioni del dominio.",
    preferredExporterSubNote: "Una volta impostato, l'esportatore preferito vedrà nel proprio account i report da esportare.",
    exportDate: 'Data di esportazione',
    // Introduces the choice whose options are in exportDateValues below.
    exportDateDescription: ({connectionName}) => `Usa questa data per esportare i report in ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: "Data dell'ultima spesa", description: () => 'Data della spesa più recente del report.'},
        EXPORTED: {
            label: 'Data di esportazione',
            // The descriptions of all three dates are functions, though only this one uses the
            // connection's name. A caller can therefore call them alike without first checking
            // which option it holds.
            description: ({connectionName}) => `Data in cui il report è stato esportato in ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Data di invio', description: () => "Data in cui il report è stato inviato per l'approvazione."},
    },
    outOfPocketExpenses: 'Spese anticipate',
    // Covers what employees paid themselves; company card purchases have a separate sentence
    // below, because the two can be exported in different ways.
    outOfPocketExpensesDescription: ({connectionName}) => `Imposta come esportare le spese anticipate in ${nameConnection(connectionName)}.`,
    companyCards: 'Spese con carta aziendale',
    companyCardsDescription: ({connectionName}) => `Imposta come esportare gli acquisti con carta aziendale in ${nameConnection(connectionName)}.`,
    exportAs: 'Esporta come',
    cardAccountsNote: 'Le singole carte aziendali possono avere un proprio conto di esportazione.',
    cardAccountsLink: 'Vai alle carte aziendali',
    defaultVendor: 'Fornitore predefinito',
    defaultVendorDescription: "Imposta un fornitore predefinito da applicare a tutte le transazioni con carta di credito al momento dell'esportazione.",
    chooseExportFirst: 'Scegli prima come esportare',
    chooseExportFirstDescription: 'Da questo dipendono i conti disponibili.',
    noAccountsFound: 'Nessun conto trovato',
    // Appears with noAccountsFound and names both steps, since an account added in the other
    // system does not show here until the connection is synchronized again.
    noAccountsFoundDescription: ({connectionName}) => `Aggiungi il conto in ${nameConnection(connectionName)} e sincronizza di nuovo la connessione.`,
    noVendorsFound: 'Nessun fornitore trovato',
    // Follows the same two steps as the accounts text above, but for vendors.
    noVendorsFoundDescription: ({connectionName}) => `Aggiungi il fornitore in ${nameConnection(connectionName)} e sincronizza di nuovo la connessione.`,

    // Advanced
    accountingMethods,
    inviteEmployees: 'Invita dipendenti',
    // Announces two effects of one setting: the employee data is imported, and those people are
    // also invited to the workspace.
    inviteEmployeesDescription: ({connectionName}) => `Importa i dati dei dipendenti da ${nameConnection(connectionName)} e invitali in questo workspace.`,
    createEntities: 'Crea entità automaticamente',
    // The condition at the end belongs to the promise: vendors that already exist in the connected
    // system are not created again.
    createEntitiesDescription: ({connectionName}) => `Ledgerra creerà automaticamente i fornitori in ${nameConnection(connectionName)} se non esistono già.`,
    syncReimbursedReports: 'Sincronizza report rimborsati',
    // The closing "qui sotto" points to the account shown beneath this text, so the row for that
    // account has to stay below it.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Ogni volta che un report viene pagato con Ledgerra ACH, il relativo pagamento sarà creato nel conto di ${nameConnection(connectionName)} qui sotto.`,
    billPaymentAccount: 'Conto per il pagamento delle fatture',
    // Concerns money going out, to pay bills, while the sentence for invoices below concerns money
    // coming in. Both end with the payment being created in the connected system.
    billPaymentAccountDescription: ({connectionName}) => `Scegli da dove pagare le fatture e creeremo il pagamento in ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: "Conto per l'incasso delle fatture",
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Scegli dove ricevere i pagamenti delle fatture e creeremo il pagamento in ${nameConnection(connectionName)}.`,

    // Card reconciliation
    reconciliation: {
        // Describes the feature as a whole; switchDescription adds that the cards are settled
        // daily, and accountNote that the reconciliation account also pays the card balance.
        description: ({connectionName}) => `Abbina ogni addebito delle tue carte Ledgerra a ${nameConnection(connectionName)} appena avviene.`,
        switchTitle: 'Riconciliazione continua',
        switchDescription: 'Salda le tue carte ogni giorno, così ogni pagamento corrisponde a quanto esportato.',
        account: 'Conto di riconciliazione',
        accountNote: 'Lo stesso conto paga il saldo delle tue carte Ledgerra.',
        noAccounts: 'Nessun conto bancario trovato',
        noAccountsDescription: 'Prima aggiungi un conto bancario aziendale al tuo workspace.',
    },
};
