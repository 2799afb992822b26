/*
 * Runs the QuickBooks Desktop settings pages through tables of cases: a page is opened on a given
 * policy and connection, controls are used by role and label, and the row states which update
 * commands, route and config should follow. The first two groups and the account lookup at the end
 * share one connection, while the connecting group starts with none. The expected values therefore
 * depend on the IDs and the order of the entries below.
 */
import {CONST} from '@/CONST';
import type {QBDConfig, QBDData} from '@/types';
import {testConnectionPages} from '../../../../../tests/pages/testConnectionPages';
import * as Pages from '.';
import {getQBDReimbursableAccounts} from './accounts';

/**
 * The config refers to accounts by ID alone: '1' is Checking and '3' is Payable there, so changing
 * an ID here changes which option counts as already chosen.
 */
const CHECKING = {id: '1', name: 'Checking', glCode: '1000'};
const SAVINGS = {id: '2', name: 'Savings'};
const PAYABLE = {id: '3', name: 'Payable'};
const JOURNAL = {id: '5', name: 'Accrued'};

/**
 * These starting values decide which cases are real changes. Account '1' for checks and '3' for
 * vendor bills are already stored, so choosing Check or Payable again expects no command, while
 * Savings expects one with '2'. Neither an exporter nor an accounting method is stored, so
 * choosing a value that was only marked must still send its command.
 */
const config: QBDConfig = {
    mappings: {classes: 'TAG'},
    export: {
        reimbursable: 'check',
        reimbursableAccount: '1',
        nonReimbursable: 'vendorBill',
        nonReimbursableAccount: '3',
        nonReimbursableBillDefaultVendor: 'V2',
    },
};
/**
 * Order matters, since a new destination takes the first account of its list. Journal entries draw
 * on the payable accounts and then the journal accounts, so switching to them gives '3' and not
 * '5'.
 */
const data: QBDData = {
    bankAccounts: [CHECKING, SAVINGS],
    payableAccounts: [PAYABLE],
    journalEntryAccounts: [JOURNAL],
    vendors: [
        {id: 'V1', name: 'Coffee Corner'},
        {id: 'V2', name: 'Northline'},
    ],
};

/**
 * Tax tracking is absent here; the group with taxes spreads this policy and adds it.
 */
const UPPER_PLAN = {type: CONST.POLICY.TYPE.CORPORATE};
const quickbooksDesktop = {config, data};

// Rows start from the config above and not from what the row before left behind: classes go to
// NONE in one row and are TAG again in the next.
describe('settings', () => {
    // A row gives the case name, the page, the controls in the order of use, the expected
    // commands, the expected route and, in many rows, the expected config. A command is a bare
    // name, or a pair when its parameters count too. Default vendor is switched twice: first from
    // V2 to NONE with one command, then on again, which opens the vendor list without a second
    // command. In the accounting method route, %2F is the encoded slash of the backTo path.
    testConnectionPages('quickbooksDesktop', {connections: {quickbooksDesktop}, policy: UPPER_PLAN}, [
        // Import
        ['import leads on', Pages.QuickbooksDesktopImportPage, ['button Customers/projects Not imported'], [], /import\/customers$/],
        [
            'new accounts as categories; the import itself is locked',
            Pages.QuickbooksDesktopChartOfAccountsPage,
            ['switch Import', 'switch Choose to import new accounts as enabled or disabled categories.'],
            [['UpdateQuickbooksDesktopEnableNewCategories', {settingValue: 'true'}]],
            '',
            {enableNewCategories: true},
        ],
        [
            'classes off',
            Pages.QuickbooksDesktopClassesPage,
            ['switch Import'],
            [['UpdateQuickbooksDesktopSyncClasses', {settingValue: 'NONE'}]],
            '',
            {mappings: {classes: 'NONE'}},
        ],
        [
            'customers on, as tags',
            Pages.QuickbooksDesktopCustomersPage,
            ['switch Import', 'button Displayed as Tags'],
            ['UpdateQuickbooksDesktopSyncCustomers'],
            /customers\/displayed-as$/,
            {mappings: {classes: 'TAG', customers: 'TAG'}},
        ],
        [
            'classes as report fields',
            Pages.QuickbooksDesktopClassesDisplayedAsPage,
            ['option Report fields'],
            ['UpdateQuickbooksDesktopSyncClasses'],
            /import\/classes$/,
            {mappings: {classes: 'REPORT_FIELD'}},
        ],
        [
            'customers as report fields',
            Pages.QuickbooksDesktopCustomersDisplayedAsPage,
            ['option Report fields'],
            ['UpdateQuickbooksDesktopSyncCustomers'],
            /import\/customers$/,
        ],
        ['items', Pages.QuickbooksDesktopItemsPage, ['switch Items'], [['UpdateQuickbooksDesktopSyncItems', {settingValue: 'true'}]], '', {importItems: true}],

        // Export
        ['export leads on', Pages.QuickbooksDesktopExportPage, ['button Company card expenses Vendor bill'], [], /company-card-expense-account$/],
        [
            'the owner, who was only marked, as exporter',
            Pages.QuickbooksDesktopPreferredExporterConfigurationPage,
            ['option Ada Novak'],
            [['UpdateQuickbooksDesktopExport', {settingValue: 'ada@example.com'}]],
            /export$/,
            {export: {exporter: 'ada@example.com'}},
        ],
        [
            'export date',
            Pages.QuickbooksDesktopExportDateSelectPage,
            ['option Submitted date'],
            ['UpdateQuickbooksDesktopExportDate'],
            /export$/,
            {export: {exportDate: 'REPORT_SUBMITTED'}},
        ],
        [
            'checks are printed later; their account leads on',
            Pages.QuickbooksDesktopOutOfPocketExpenseConfigurationPage,
            ['switch Mark checks as “print later”', 'button Bank account Checking'],
            ['UpdateQuickbooksDesktopMarkChecksToBePrinted'],
            /out-of-pocket-expense\/account-select$/,
            {markChecksToBePrinted: true},
        ],
        [
            'a new destination comes with its first account',
            Pages.QuickbooksDesktopOutOfPocketExpenseEntitySelectPage,
            ['option Journal entry'],
            ['UpdateQuickbooksDesktopReimbursableExpensesExportDestination'],
            /out-of-pocket-expense$/,
            {export: {reimbursable: 'journalEntry', reimbursableAccount: '3'}},
        ],
        ['the same destination', Pages.QuickbooksDesktopOutOfPocketExpenseEntitySelectPage, ['option Check'], [], /out-of-pocket-expense$/],
        [
            'another account',
            Pages.QuickbooksDesktopOutOfPocketExpenseAccountSelectPage,
            ['option Savings'],
            [['UpdateQuickbooksDesktopReimbursableExpensesAccount', {settingValue: '2'}]],
            /out-of-pocket-expense$/,
            {export: {reimbursableAccount: '2'}},
        ],
        [
            'no default vendor any more; choosing one opens the list',
            Pages.QuickbooksDesktopCompanyCardExpenseAccountPage,
            ['switch Default vendor', 'switch Default vendor'],
            [['UpdateQuickbooksDesktopNonReimbursableBillDefaultVendor', {settingValue: 'NONE'}]],
            /non-reimbursable-default-vendor-select$/,
            {export: {nonReimbursableBillDefaultVendor: 'NONE'}},
        ],
        [
            'cards as credit card entries, which have no account here, and without the vendor of the bills',
            Pages.QuickbooksDesktopCompanyCardExpenseAccountSelectCardPage,
            ['option Credit card'],
            ['UpdateQuickbooksDesktopNonReimbursableExpensesExportDestination'],
            /company-card-expense-account$/,
            {export: {nonReimbursable: 'creditCard', nonReimbursableBillDefaultVendor: 'NONE'}},
        ],
        ['the cards’ account', Pages.QuickbooksDesktopCompanyCardExpenseAccountSelectPage, ['option Payable'], [], /company-card-expense-account$/],
        [
            'default vendor',
            Pages.QuickbooksDesktopNonReimbursableDefaultVendorSelectPage,
            ['option Coffee Corner'],
            ['UpdateQuickbooksDesktopNonReimbursableBillDefaultVendor'],
            /company-card-expense-account$/,
            {export: {nonReimbursableBillDefaultVendor: 'V1'}},
        ],

        // Advanced
        [
            'vendors are made',
            Pages.QuickbooksDesktopAdvancedPage,
            ['switch Auto-create entities', 'button Auto-sync Off'],
            ['UpdateQuickbooksDesktopAutoCreateVendor'],
            /advanced\/auto-sync$/,
            {shouldAutoCreateVendor: true},
        ],
        [
            'auto-sync on, and its method',
            Pages.QuickbooksDesktopAutoSyncPage,
            ['switch Auto-sync', 'button When to Export Accrual'],
            [['UpdateQuickbooksDesktopAutoSync', {settingValue: 'true'}]],
            /accounting-method\?backTo=.*advanced%2Fauto-sync$/,
            {autoSync: {enabled: true}},
        ],
        [
            'auto-sync leads back to card reconciliation',
            Pages.CardReconciliationQuickbooksDesktopAutoSyncPage,
            ['button Back'],
            [],
            /quickbooks-desktop\/card-reconciliation$/,
        ],
        [
            'the method that was only marked',
            Pages.QuickbooksDesktopAccountingMethodPage,
            ['option Accrual'],
            [['UpdateQuickbooksDesktopAccountingMethod', {accountingMethod: 'ACCRUAL'}]],
            /auto-sync$/,
            {export: {accountingMethod: 'ACCRUAL'}},
        ],
    ]);
});

describe('with taxes', () => {
    // The spread keeps the plan, so tax tracking is the one difference from the first group.
    // Vendor bill is not the stored destination, so a command is due.
    testConnectionPages('quickbooksDesktop', {connections: {quickbooksDesktop}, policy: {...UPPER_PLAN, tax: {trackingEnabled: true}}}, [
        [
            'there are no journal entries',
            Pages.QuickbooksDesktopOutOfPocketExpenseEntitySelectPage,
            ['option Vendor bill'],
            ['UpdateQuickbooksDesktopReimbursableExpensesExportDestination'],
            /out-of-pocket-expense$/,
        ],
    ]);
});

describe('connecting', () => {
    // The modal must open with no connection at all, hence the empty object.
    testConnectionPages('quickbooksDesktop', {connections: {}, policy: UPPER_PLAN}, [
        ['leads to the link', Pages.RequireQuickBooksDesktopModal, ['button Show the setup link'], [], /setup-modal$/],
    ]);
});

test('journal entries can go to accounts payable first', () => {
    // Both lists are joined with the payable accounts in front, which makes '3' the default
    // account for journal entries.
    expect(getQBDReimbursableAccounts(quickbooksDesktop, 'journalEntry')).toEqual([PAYABLE, JOURNAL]);
    // Without a second argument the stored destination counts; it is check here, so the bank
    // accounts come back.
    expect(getQBDReimbursableAccounts(quickbooksDesktop)).toEqual([CHECKING, SAVINGS]);
    // A missing connection and an unknown destination both give an empty list rather than
    // undefined.
    expect([getQBDReimbursableAccounts(undefined), getQBDReimbursableAccounts(quickbooksDesktop, 'else')]).toEqual([[], []]);
});
