/*
 * Runs the QuickBooks Online pages through tables of cases, all against one small set of accounts
 * and vendors. A case names what is checked, the page, the steps taken on it, the writes expected
 * and the route expected at the end; some add the configuration that should result. The main table
 * covers import, export and advanced settings on the upper plan. Three smaller ones change one
 * condition each: no export settings, the lower plan, or a start from the company cards.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import type {QBOConfig, QBOData} from '@/types';
import {testConnectionPages} from '../../../../../tests/pages/testConnectionPages';
import * as Pages from '.';

/**
 * The only account with a `glCode`. When Savings replaces it, a merge of the two objects would
 * leave `1000` behind, and the case for another account would fail.
 */
const CHECKING = {id: '1', name: 'Checking', glCode: '1000'};
/**
 * Second among the bank accounts, so it is never picked as a preset and has to be chosen by name.
 */
const SAVINGS = {id: '2', name: 'Savings'};
/**
 * The one payable account: it is the preset when out-of-pocket expenses change to vendor bills,
 * and also the account the cards start with.
 */
const PAYABLE = {id: '3', name: 'Payable'};
/**
 * Becomes the account of the cards when their destination changes to credit card, and can be
 * chosen as bill payment account too.
 */
const CARD = {id: '4', name: 'Travel card'};

/**
 * The starting point for the expected results. Checks with vendor bills restrict locations to
 * report fields, which is why switching locations on is expected to give `REPORT_FIELD` while
 * customers give `TAG`. The default vendor is V2, the second in the list, so a change to the first
 * one shows. Classes start as tags, so their switch turns them off, to `NONE`.
 */
const config: QBOConfig = {
    reimbursableExpensesExportDestination: 'check',
    reimbursableExpensesAccount: CHECKING,
    nonReimbursableExpensesExportDestination: 'bill',
    nonReimbursableExpensesAccount: PAYABLE,
    nonReimbursableBillDefaultVendor: 'V2',
    syncClasses: 'TAG',
};
/**
 * Has no accounts for journal entries or for invoices. The refused destination and the "No
 * accounts found" page depend on that, so adding such accounts here would break both cases.
 */
const data: QBOData = {
    bankAccounts: [CHECKING, SAVINGS],
    accountPayable: [PAYABLE],
    creditCards: [CARD],
    vendors: [
        {id: 'V1', name: 'Coffee Corner'},
        {id: 'V2', name: 'Northline'},
    ],
};

/**
 * Allows report fields, so the cases with it can save them without being led to an upgrade.
 */
const UPPER_PLAN = {type: CONST.POLICY.TYPE.CORPORATE};
/**
 * Differs from the other plan in its type alone, which is enough to turn the save of report fields
 * into an upgrade.
 */
const LOWER_PLAN = {type: CONST.POLICY.TYPE.TEAM};
/**
 * The property name is also the connection name given to `testConnectionPages`, so this object can
 * be put straight into `connections`.
 */
const quickbooksOnline = {config, data};

// Each case is worked out from the shared configuration, not from the result of the case before
// it: classes are still `TAG` when they are chosen as report fields, although an earlier case
// switches them off.
describe('settings', () => {
    // Steps are texts such as `option Savings`, a role followed by a name, or a function for a
    // check in between. A write is its name alone, or a pair of name and parameters where the
    // value sent matters. An empty list of writes is an expectation too: choosing Checking again,
    // when it is already stored, leads back without saving. Several steps can share a case, as on
    // the advanced page, where vendor creation also sets V1 as default and syncing reimbursed
    // reports takes account 1 for both directions.
    testConnectionPages('quickbooksOnline', {connections: {quickbooksOnline}, policy: UPPER_PLAN}, [
        // Import
        ['import leads on', Pages.QuickbooksImportPage, ['button Classes Imported as tags'], [], /import\/classes$/],
        [
            'new accounts as categories; the import itself is locked',
            Pages.QuickbooksChartOfAccountsPage,
            ['switch Import', 'switch Import new accounts as enabled categories'],
            [['UpdateQuickbooksOnlineEnableNewCategories', {settingValue: 'true'}]],
            '',
            {enableNewCategories: true},
        ],
        ['classes off', Pages.QuickbooksClassesPage, ['switch Import'], ['UpdateQuickbooksOnlineSyncClasses'], '', {syncClasses: 'NONE'}],
        ['customers on, as tags', Pages.QuickbooksCustomersPage, ['switch Import'], ['UpdateQuickbooksOnlineSyncCustomers'], '', {syncCustomers: 'TAG'}],
        [
            'locations on, which can only be report fields here',
            Pages.QuickbooksLocationsPage,
            ['switch Import'],
            ['UpdateQuickbooksOnlineSyncLocations'],
            '',
            {syncLocations: 'REPORT_FIELD'},
        ],
        [
            'classes as report fields',
            Pages.QuickbooksClassesDisplayedAsPage,
            ['option Report fields'],
            ['UpdateQuickbooksOnlineSyncClasses'],
            /import\/classes$/,
            {syncClasses: 'REPORT_FIELD'},
        ],
        [
            'customers as report fields',
            Pages.QuickbooksCustomersDisplayedAsPage,
            ['option Report fields'],
            ['UpdateQuickbooksOnlineSyncCustomers'],
            /import\/customers$/,
        ],
        ['locations', Pages.QuickbooksLocationsDisplayedAsPage, ['option Report fields'], ['UpdateQuickbooksOnlineSyncLocations'], /import\/locations$/],
        ['taxes', Pages.QuickbooksTaxesPage, ['switch Import'], ['UpdateQuickbooksOnlineSyncTax'], '', {syncTax: true}],

        // Export
        ['export leads on', Pages.QuickbooksExportConfigurationPage, ['button Out-of-pocket expenses Check'], [], /out-of-pocket-expense$/],
        [
            'the owner, who was only marked, as exporter',
            Pages.QuickbooksPreferredExporterConfigurationPage,
            ['option Ada Novak'],
            [['UpdateQuickbooksOnlineExport', {settingValue: 'ada@example.com'}]],
            /export$/,
        ],
        [
            'export date',
            Pages.QuickbooksExportDateSelectPage,
            ['option Submitted date'],
            ['UpdateQuickbooksOnlineExportDate'],
            /export$/,
            {exportDate: 'REPORT_SUBMITTED'},
        ],
        ['no account for invoices', Pages.QuickbooksExportInvoiceAccountSelectPage, ['heading No accounts found'], [], ''],
        [
            'out-of-pocket expenses lead on',
            Pages.QuickbooksOutOfPocketExpenseConfigurationPage,
            ['button Account Checking'],
            [],
            /out-of-pocket-expense\/account-select$/,
        ],
        [
            'a new destination comes with its first account',
            Pages.QuickbooksOutOfPocketExpenseEntitySelectPage,
            ['option Vendor bill'],
            ['UpdateManyPolicyConnectionConfigs'],
            /out-of-pocket-expense$/,
            {reimbursableExpensesExportDestination: 'bill', reimbursableExpensesAccount: PAYABLE},
        ],
        [
            'a destination without accounts is refused on the page',
            Pages.QuickbooksOutOfPocketExpenseEntitySelectPage,
            ['option Journal entry', 'button Dismiss'],
            [],
            '',
            {reimbursableExpensesExportDestination: 'check'},
        ],
        [
            'another account, of which nothing stays from the one before',
            Pages.QuickbooksOutOfPocketExpenseAccountSelectPage,
            ['option Savings'],
            [['UpdateQuickbooksOnlineReimbursableExpensesAccount', {settingValue: JSON.stringify(SAVINGS)}]],
            /out-of-pocket-expense$/,
            {reimbursableExpensesAccount: SAVINGS, pendingFields: {reimbursableExpensesAccount: 'update'}},
        ],
        ['the same account', Pages.QuickbooksOutOfPocketExpenseAccountSelectPage, ['option Checking'], [], /out-of-pocket-expense$/],
        [
            'company cards lead on',
            Pages.QuickbooksCompanyCardExpenseAccountPage,
            ['button Default vendor Northline'],
            [],
            /non-reimbursable-default-vendor-select$/,
        ],
        [
            'cards as credit card entries, without the vendor of the bills',
            Pages.QuickbooksCompanyCardExpenseAccountSelectCardPage,
            ['option Credit card'],
            ['UpdateManyPolicyConnectionConfigs'],
            /company-card-expense-account$/,
            {nonReimbursableExpensesExportDestination: 'creditCard', nonReimbursableExpensesAccount: CARD, nonReimbursableBillDefaultVendor: 'NONE'},
        ],
        ['the cards’ account', Pages.QuickbooksCompanyCardExpenseAccountSelectPage, ['option Payable'], [], /company-card-expense-account$/],
        [
            'default vendor',
            Pages.QuickbooksNonReimbursableDefaultVendorSelectPage,
            ['option Coffee Corner'],
            ['UpdateQuickbooksOnlineNonReimbursableBillDefaultVendor'],
            /company-card-expense-account$/,
            {nonReimbursableBillDefaultVendor: 'V1'},
        ],

        // Advanced
        [
            'vendors are made, with the first one as default; payments are synced with the first bank account',
            Pages.QuickbooksAdvancedPage,
            ['switch Auto-create entities', 'switch Sync reimbursed reports', 'switch Invite employees', 'button Bill payment account Checking'],
            ['UpdateQuickbooksOnlineAutoCreateVendor', 'UpdateQuickbooksOnlineSyncReimbursedReports', 'UpdateQuickbooksOnlineSyncPeople'],
            /account-selector$/,
            {autoCreateVendor: true, nonReimbursableBillDefaultVendor: 'V1', reimbursementAccountID: '1', collectionAccountID: '1', syncPeople: true},
        ],
        [
            'bill payment account',
            Pages.QuickbooksAccountSelectPage,
            ['option Travel card'],
            ['UpdateQuickbooksOnlineReimbursementAccountID'],
            /advanced$/,
            {reimbursementAccountID: '4'},
        ],
        [
            'invoice account',
            Pages.QuickbooksInvoiceAccountSelectPage,
            ['option Savings'],
            ['UpdateQuickbooksOnlineCollectionAccountID'],
            /advanced$/,
            {collectionAccountID: '2'},
        ],
        [
            'auto-sync on, and its method',
            Pages.QuickbooksAutoSyncPage,
            ['switch Auto-sync', () => screen.getByText('Out-of-pocket expenses will export when final approved'), 'button When to Export Accrual'],
            [['UpdateQuickbooksOnlineAutoSync', {settingValue: 'true'}]],
            /accounting-method$/,
            {autoSync: {enabled: true}},
        ],
        [
            'the method that was only marked',
            Pages.QuickbooksAccountingMethodPage,
            ['option Accrual'],
            [['UpdateQuickbooksOnlineAccountingMethod', {accountingMethod: 'ACCRUAL'}]],
            /auto-sync$/,
        ],
    ]);
});

// Covers the branch for a destination that is not set, which the shared configuration never
// reaches.
describe('before anybody has said what expenses are exported as', () => {
    // The configuration is empty but the accounts are still there, so the missing destination
    // alone has to bring up the "Export as" button. Pressing it must lead to the choice of the
    // destination and write nothing.
    testConnectionPages('quickbooksOnline', {connections: {quickbooksOnline: {config: {}, data}}, policy: UPPER_PLAN}, [
        [
            'the account of out-of-pocket expenses leads to that',
            Pages.QuickbooksOutOfPocketExpenseAccountSelectPage,
            ['button Export as'],
            [],
            /out-of-pocket-expense\/entity-select$/,
        ],
        ['so does that of company cards', Pages.QuickbooksCompanyCardExpenseAccountSelectPage, ['button Export as'], [], /card-select$/],
    ]);
});

// Shows that the plan is checked before the save.
describe('on the lower plan', () => {
    // The same page and step save `REPORT_FIELD` on the upper plan. Here no write is expected, and
    // the route is that of the upgrade for classes. Its pattern has no end mark, since the route
    // goes on after the feature's name with the way back.
    testConnectionPages('quickbooksOnline', {connections: {quickbooksOnline}, policy: LOWER_PLAN}, [
        ['report fields come with the upper one', Pages.QuickbooksClassesDisplayedAsPage, ['option Report fields'], [], /upgrade\/report-fields-qbo-classes/],
    ]);
});

// Covers `backTo`, which the other tables leave out.
describe('opened from the company cards', () => {
    // The path ends in `edit/export`, yet the first case expects to arrive at `company-cards/7`,
    // so the last two parts are not to be part of the way back.
    const backTo = 'workspaces/A1B2C3D4E5F60718/company-cards/7/edit/export';
    // The export page leaves for the company cards, while a page below it goes back only one
    // level, to the export page, with `backTo` still in the query. Losing it there would break the
    // way out on the next step back.
    testConnectionPages('quickbooksOnline', {connections: {quickbooksOnline}, policy: UPPER_PLAN, params: {backTo}}, [
        ['export leads back there', Pages.QuickbooksExportConfigurationPage, ['button Back'], [], /company-cards\/7$/],
        ['its pages lead back to it', Pages.QuickbooksExportDateSelectPage, ['button Back'], [], /online\/export\?backTo=/],
    ]);
});
