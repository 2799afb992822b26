/*
 * Holds the texts that the accounting pages share whichever system is connected, from connecting
 * and sync progress to import, export, advanced settings and card reconciliation. Fixed labels are
 * plain strings. Sentences that mention the system are functions that take a Connection and put
 * the result of nameConnection into the text. Sync progress is looked up in stages by a
 * SYNC_STAGE_NAME value, and the export timing texts of accountingMethods are attached unchanged.
 * No state is kept, so the functions can be called in any order.
 */
import {CONST} from '@/CONST';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * Parameter shape of the functions that depend on the connected system. Those that insert
 * connectionName pass it through nameConnection first; a new text should do the same, so that one
 * system reads alike on all pages.
 */
type Connection = {connectionName: string};

/**
 * Its values are the computed keys of stages, so a changed value carries over by itself, while a
 * new stage needs an entry there: looking up a value without one gives undefined. Some texts name
 * a system because their stage belongs to it, such as STARTING_IMPORT_XERO; the shared import
 * stages name none.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection = {
    // The accounting page
    connectTitle: 'Connect your accounting software',
    connectDescription:
        'Categories, tags and taxes come into your workspace automatically, and approved reports go straight into your books. You can connect one system at a time.',
    otherSystems: 'Other integrations',
    // Inserts the date as passed, so its format is up to the caller. A connection without a date
    // takes neverSynced instead.
    lastSynced: ({date}: {date: string}) => `Last synced ${date}`,
    neverSynced: 'Not synced yet',
    syncing: 'Syncing...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Connecting to QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Connecting to QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Connecting to Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Connecting to NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Connecting to Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importing accounts...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importing categories...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importing customers...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importing employees...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importing tags...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importing taxes...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importing vendors...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Syncing reimbursed reports...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Saving what was imported...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Finishing up...',
    },
    // The name closes the sentence, so the result of nameConnection has to read well right before
    // the full stop.
    signInBlocked: ({connectionName}: Connection) => `Your browser has blocked the window in which you sign in to ${nameConnection(connectionName)}.`,
    openSignIn: 'Open the sign-in window',
    twoFactorTitle: 'Two-factor authentication',
    // Here the name opens the sentence. If nameConnection gives 'Xero', the text begins 'Xero
    // requires two-factor authentication.' The result is used without any change of case.
    twoFactorPrompt: ({connectionName}: Connection) => `${nameConnection(connectionName)} requires two-factor authentication. Set it up first, then connect.`,
    twoFactorEnable: 'Enable',
    notNow: 'Not now',

    // Rows and values that all have
    advanced: 'Advanced',
    organization: 'Organization',
    subsidiary: 'Subsidiary',
    entity: 'Entity',
    cardReconciliation: 'Card reconciliation',
    export: 'Export',
    import: 'Import',
    imported: 'Imported',
    // Names the source but not what was imported, so one text fits every kind of imported value.
    importedFrom: ({connectionName}: Connection) => `Imported from ${nameConnection(connectionName)}`,
    notConfigured: 'Not configured',
    off: 'Off',
    on: 'On',

    // Import
    importDescription: ({connectionName}: Connection) => `Choose which coding configurations to import from ${nameConnection(connectionName)} to Ledgerra.`,
    // States a fixed outcome, accounts becoming categories, where the descriptions of classes,
    // customers, locations and taxes offer a choice of handling.
    accountsDescription: ({connectionName}: Connection) => `Your ${nameConnection(connectionName)} chart of accounts will import into Ledgerra as categories.`,
    accountsSwitchTitle: 'Import new accounts as enabled categories',
    accountsSwitchDescription: 'Enabled categories will be available for members to select when creating their expenses.',
    classes: 'Classes',
    customers: 'Customers/projects',
    items: 'Items',
    locations: 'Locations',
    taxes: 'Taxes',
    // The next three texts are this sentence with another noun, so a change of wording has to be
    // made in all four.
    classesDescription: ({connectionName}: Connection) => `Choose how to handle ${nameConnection(connectionName)} classes in Ledgerra.`,
    customersDescription: ({connectionName}: Connection) => `Choose how to handle ${nameConnection(connectionName)} customers/projects in Ledgerra.`,
    locationsDescription: ({connectionName}: Connection) => `Choose how to handle ${nameConnection(connectionName)} locations in Ledgerra.`,
    taxesDescription: ({connectionName}: Connection) => `Choose how to handle ${nameConnection(connectionName)} taxes in Ledgerra.`,
    displayedAs: 'Displayed as',
    displayedAsValues: {
        TAG: {label: 'Tags', description: 'Line item level'},
        REPORT_FIELD: {label: 'Report fields', description: 'Report level'},
    },

    // Export
    exportDescription: ({connectionName}: Connection) => `Configure how Ledgerra data exports to ${nameConnection(connectionName)}.`,
    preferredExporter: 'Preferred exporter',
    preferredExporterNote:
        'The preferred exporter can be any workspace admin, but must also be a Domain Admin if you set different export accounts for individual company cards in Domain Settings.',
    preferredExporterSubNote: 'Once set, the preferred exporter will see reports for export in their account.',
    exportDate: 'Export date',
    // The options for this date are in exportDateValues, keyed by LAST_EXPENSE, EXPORTED and
    // SUBMITTED. The description of each is a function, so a caller can pass a Connection without
    // checking which key it holds.
    exportDateDescription: ({connectionName}: Connection) => `Use this date when exporting reports to ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Date of last expense', description: (_connection: Connection) => 'Date of the most recent expense on the report.'},
        EXPORTED: {
            label: 'Export date',
            // The one description that uses its argument. The other two accept an ignored
            // _connection to keep the same signature; as plain strings they would fail in code
            // that calls whichever option is chosen.
            description: ({connectionName}: Connection) => `Date the report was exported to ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Submitted date', description: (_connection: Connection) => 'Date the report was submitted for approval.'},
    },
    outOfPocketExpenses: 'Out-of-pocket expenses',
    // Out-of-pocket and company card expenses have a description each, because their export is set
    // separately.
    outOfPocketExpensesDescription: ({connectionName}: Connection) => `Set how out-of-pocket expenses export to ${nameConnection(connectionName)}.`,
    companyCards: 'Company card expenses',
    companyCardsDescription: ({connectionName}: Connection) => `Set how company card purchases export to ${nameConnection(connectionName)}.`,
    exportAs: 'Export as',
    cardAccountsNote: 'Single company cards can have an export account of their own.',
    cardAccountsLink: 'Go to company cards',
    defaultVendor: 'Default vendor',
    defaultVendorDescription: 'Set a default vendor that will apply to all credit card transactions upon export.',
    chooseExportFirst: 'First choose how to export',
    chooseExportFirstDescription: 'Which accounts there are to choose from depends on it.',
    noAccountsFound: 'No accounts found',
    // The order of the two steps matters: the account has to exist in the accounting system before
    // a sync can bring it over.
    noAccountsFoundDescription: ({connectionName}: Connection) => `Add the account in ${nameConnection(connectionName)} and sync the connection again.`,
    noVendorsFound: 'No vendors found',
    // Gives the same two steps as for accounts, but for vendors, so keep both texts in line when
    // the advice changes.
    noVendorsFoundDescription: ({connectionName}: Connection) => `Add the vendor in ${nameConnection(connectionName)} and sync the connection again.`,

    // Advanced
    accountingMethods,
    inviteEmployees: 'Invite employees',
    inviteEmployeesDescription: ({connectionName}: Connection) =>
        `Import ${nameConnection(connectionName)} employee records and invite employees to this workspace.`,
    createEntities: 'Auto-create entities',
    createEntitiesDescription: ({connectionName}: Connection) =>
        `Ledgerra will automatically create vendors in ${nameConnection(connectionName)} if they don't exist already.`,
    syncReimbursedReports: 'Sync reimbursed reports',
    // Ends with 'account below', so it has to stand above the row for that account; moved
    // elsewhere, the sentence would point at nothing.
    syncReimbursedReportsDescription: ({connectionName}: Connection) =>
        `Any time a report is paid using Ledgerra ACH, the corresponding bill payment will be created in the ${nameConnection(connectionName)} account below.`,
    billPaymentAccount: 'Bill payment account',
    // Covers money going out, while the invoice text after it covers money coming in. In both
    // cases the payment is created in the connected system.
    billPaymentAccountDescription: ({connectionName}: Connection) =>
        `Choose where to pay bills from, and we'll create the payment in ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Invoice collections account',
    invoiceCollectionsAccountDescription: ({connectionName}: Connection) =>
        `Choose where to receive invoice payments, and we'll create the payment in ${nameConnection(connectionName)}.`,

    // Card reconciliation
    reconciliation: {
        // The only function in this group; the texts beside it are plain strings because they name
        // no accounting system.
        description: ({connectionName}: Connection) => `Match each settlement of your Ledgerra Cards with ${nameConnection(connectionName)} as it happens.`,
        switchTitle: 'Continuous reconciliation',
        switchDescription: 'Settle your cards every day, so that each payment equals what was exported.',
        account: 'Reconciliation account',
        accountNote: 'The same account pays the bill of your Ledgerra Cards.',
        noAccounts: 'No bank accounts found',
        noAccountsDescription: 'Add a business bank account to your workspace first.',
    },
};
