/*
 * Supplies the English texts for connecting a workspace to QuickBooks Desktop, from setup through
 * import and export to advanced settings. Most entries are fixed strings read by key, while the
 * exportDate.values and accounts maps are keyed by values from CONST, so a setting's stored value
 * can serve directly as the lookup key. Sentences that must read the same for QuickBooks Online
 * come from ./quickbooks, and accountingMethods is passed through from its own module. The maps
 * are built once, when the module loads; only the setup error body is put together on call,
 * because it needs a link from the caller.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Export types for out-of-pocket expenses, used below as computed keys in accounts. Each value can
 * carry up to four texts, told apart by suffix: for a value 'X' the label is under 'X', the
 * explanation under 'XDescription', the account hint under 'XAccountDescription' and the reason it
 * is unavailable under 'XError'. Not every type has all four: the vendor bill does, but the
 * journal entry has only a label and an error, so a lookup of its description in accounts finds
 * nothing. The suffixes are part of the key, so renaming one means changing the code that composes
 * it too.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Export types for company card spending, whose keys go into the same accounts object as the
 * reimbursable ones. In an object literal a later entry replaces an earlier one with an equal key,
 * so a type that has the same value in both constants shares one text. Check draws on both: its
 * label, account hint and error are keyed by REIMBURSABLE.CHECK, its description by
 * NON_REIMBURSABLE.CHECK. Changing one of these values without the other would leave the check
 * texts under different stems. The "as const" on the suffixed keys keeps them as literal types, so
 * that TypeScript can check lookups instead of seeing a plain string.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd = {
    exportOutOfPocketExpensesDescription: 'Set how out-of-pocket expenses export to QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Mark checks as “print later”',
    exportDescription: 'Configure how Ledgerra data exports to QuickBooks Desktop.',
    date: 'Export date',
    exportInvoices: 'Export invoices to',
    exportLedgerraCard: 'Export Ledgerra Card transactions as',
    account: 'Account',
    accountDescription: 'Choose where to post journal entries.',
    accountsPayable: 'Accounts payable',
    accountsPayableDescription: 'Choose where to create vendor bills.',
    bankAccount: 'Bank account',
    notConfigured: 'Not configured',
    bankAccountDescription: 'Choose where to send checks from.',
    creditCardAccount: 'Credit card account',
    exportDate: {
        label: 'Export date',
        description: 'Use this date when exporting reports to QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Date of last expense',
                description: 'Date of the most recent expense on the report.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Export date',
                description: 'Date the report was exported to QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Submitted date',
                description: 'Date the report was submitted for approval.',
            },
        },
    },
    exportCheckDescription: "We'll create an itemized check for each Ledgerra report and send it from the bank account below.",
    exportJournalEntryDescription: "We'll create an itemized journal entry for each Ledgerra report and post it to the account below.",
    exportVendorBillDescription:
        "We'll create an itemized vendor bill for each Ledgerra report and add it to the account below. If this period is closed, we'll post to the 1st of the next open period.",
    outOfPocketTaxEnabledDescription:
        "QuickBooks Desktop doesn't support taxes on journal entry exports. As you have taxes enabled on your workspace, this export option is unavailable.",
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Credit card',
        [REIMBURSABLE.VENDOR_BILL]: 'Vendor bill',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journal entry',
        [REIMBURSABLE.CHECK]: 'Check',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]: "We'll create an itemized check for each Ledgerra report and send it from the bank account below.",
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Choose where to export credit card transactions.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Choose where to send checks from.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'No accounts found',
    noAccountsFoundDescription: 'Add the account in QuickBooks Desktop and sync the connection again',
    qbdSetup: 'QuickBooks Desktop setup',
    requiredSetupDevice: {
        title: "Can't connect from this device",
        body1: "You'll need to setup this connection from the computer that hosts your QuickBooks Desktop company file.",
        body2: "Once you're connected, you'll be able to sync and export from anywhere.",
    },
    showSetupLink: 'Show the setup link',
    setupPage: {
        title: 'Open this link to connect',
        body: 'To complete setup, open the following link on the computer where QuickBooks Desktop is running.',
        setupErrorTitle: 'Something went wrong',
        // Takes the link as an argument because it is not known when the module loads. The html
        // tag receives it as a separate value, apart from the fixed markup, so turning this into
        // an ordinary template string would bypass whatever html does with inserted values. The
        // result is markup, unlike the plain title beside it, and has to be rendered as such.
        setupErrorBody: ({dovettaLink}: {dovettaLink: string}) =>
            html`<muted-text><centered-text>The QuickBooks Desktop connection isn't working at the moment. Please try again later or <a href="${dovettaLink}">reach out to Dovetta</a> if the problem persists.</centered-text></muted-text>`,
    },
    importDescription: 'Choose which coding configurations to import from QuickBooks Desktop to Ledgerra.',
    classes: 'Classes',
    items: 'Items',
    customers: 'Customers/projects',
    exportCompanyCardsDescription: 'Set how company card purchases export to QuickBooks Desktop.',
    defaultVendorDescription: 'Set a default vendor that will apply to all credit card transactions upon export.',
    accountsDescription: 'Your QuickBooks Desktop chart of accounts will import into Ledgerra as categories.',
    accountsSwitchTitle: 'Choose to import new accounts as enabled or disabled categories.',
    accountsSwitchDescription: 'Enabled categories will be available for members to select when creating their expenses.',
    classesDescription: 'Choose how to handle QuickBooks Desktop classes in Ledgerra.',
    tagsDisplayedAsDescription: 'Line item level',
    reportFieldsDisplayedAsDescription: 'Report level',
    customersDescription: 'Choose how to handle QuickBooks Desktop customers/projects in Ledgerra.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra will automatically sync with QuickBooks Desktop every day.',
        createEntities: 'Auto-create entities',
        createEntitiesDescription: "Ledgerra will automatically create vendors in QuickBooks Desktop if they don't exist already.",
    },
    itemsDescription: 'Choose how to handle QuickBooks Desktop items in Ledgerra.',
    accountingMethods,
};
