/*
 * Drives the Xero pages through testConnectionPages, which takes a starting state and a table of
 * cases. A case names the page, the controls to press in order, the requests that should go out, a
 * pattern for the route reached and, where given, the config expected afterwards. The describe
 * blocks differ in their starting state: full data on the upper plan, the same data on the lower
 * plan, an empty connection, and pages opened with a backTo. Most of the expected values follow
 * from the fixtures at the top, so a change there reaches many cases.
 */
import {CONST} from '@/CONST';
import type {XeroConfig, XeroData} from '@/types';
import {testConnectionPages} from '../../../../../tests/pages/testConnectionPages';
import * as Pages from '.';

/**
 * What is left out matters too. No exporter, bill date or accounting method is stored, so those
 * cases begin from a fallback, and category 2 has no mapping, so it shows the default. The
 * purchase and sales statuses differ on purpose of the status case: an update that dropped or
 * mixed them would show.
 */
const config: XeroConfig = {
    tenantID: 'T1',
    importTrackingCategories: true,
    mappings: {trackingCategory_1: 'tag'},
    export: {billStatus: {purchase: 'DRAFT', sales: 'AWAITING_PAYMENT'}, nonReimbursableAccount: '1'},
};
/**
 * Each list has a second entry to switch to, since the config already points to tenant T1 and
 * account '1'. One category name holds an HTML entity, which the pages are expected to show as a
 * plain ampersand.
 */
const data: XeroData = {
    tenants: [
        {id: 'T1', name: 'Festival'},
        {id: 'T2', name: 'Shop'},
    ],
    bankAccounts: [
        {id: '1', name: 'Checking', glCode: '090'},
        {id: '2', name: 'Savings'},
    ],
    trackingCategories: [
        {id: '1', name: 'Region'},
        {id: '2', name: 'Stage &amp; sound'},
    ],
};

/**
 * The plans decide whether a tracking category may become report fields: the same press saves the
 * option on this one and opens the upgrade page on the lower one.
 */
const UPPER_PLAN = {type: CONST.POLICY.TYPE.CORPORATE};
const LOWER_PLAN = {type: CONST.POLICY.TYPE.TEAM};
const xero = {config, data};
/**
 * Route parameters for the category without a mapping. The name is in its stored form, entity
 * included, just as the tracking page puts it in the route.
 */
const SECOND_CATEGORY = {categoryId: '2', categoryName: 'Stage &amp; sound'};

// An expected request is either a bare command name or a pair of the name and the parameters to
// compare. The form of settingValue differs by command: the tenant is JSON, so T2 stands in quotes
// within the string, and so are the switch values and mappings, while exporter, bill date and bank
// account are plain strings.
describe('settings', () => {
    // The cases don't build on each other. One saves report fields for category 2, yet the next
    // picks the default for that category and expects no request, which holds only if the mapping
    // is unset again. The params are given to all the pages here, though only the mapping page
    // reads the category.
    testConnectionPages('xero', {connections: {xero}, policy: UPPER_PLAN, params: SECOND_CATEGORY}, [
        [
            'another organisation',
            Pages.XeroOrganizationConfigurationPage,
            ['option Shop'],
            [['UpdateXeroTenantID', {settingValue: '"T2"'}]],
            /accounting$/,
            {tenantID: 'T2'},
        ],

        // Import
        ['import leads on', Pages.XeroImportPage, ['button Tracking categories Imported'], [], /import\/tracking-categories$/],
        [
            'new accounts as categories; the import itself is locked',
            Pages.XeroChartOfAccountsPage,
            ['switch Import', 'switch Import new accounts as enabled categories'],
            [['UpdateXeroEnableNewCategories', {settingValue: 'true'}]],
            '',
            {enableNewCategories: true},
        ],
        ['a tracking category leads on', Pages.XeroTrackingCategoryConfigurationPage, ['button Import Region as Tags'], [], /map\/1\?categoryName=Region$/],
        [
            'without a choice it has the default of its contact',
            Pages.XeroTrackingCategoryConfigurationPage,
            ['button Import Stage & sound as Xero contact default'],
            [],
            /map\/2\?categoryName=Stage/,
        ],
        [
            'tracking categories off, with what was chosen for them',
            Pages.XeroTrackingCategoryConfigurationPage,
            ['switch Import'],
            ['UpdateXeroImportTrackingCategories'],
            '',
            {importTrackingCategories: false, mappings: {trackingCategory_1: 'tag'}},
        ],
        [
            'a tracking category as report fields, and only that one',
            Pages.XeroMapTrackingCategoryConfigurationPage,
            ['option Report fields'],
            [['UpdateXeroMapping', {settingValue: '{"trackingCategory_2":"REPORT_FIELD"}'}]],
            /import\/tracking-categories$/,
            {mappings: {trackingCategory_1: 'tag', trackingCategory_2: 'REPORT_FIELD'}, pendingFields: {trackingCategory_2: 'update'}},
        ],
        ['the default again', Pages.XeroMapTrackingCategoryConfigurationPage, ['option Xero contact default'], [], /import\/tracking-categories$/],
        ['customers', Pages.XeroCustomerConfigurationPage, ['switch Import'], ['UpdateXeroImportCustomers'], '', {importCustomers: true}],
        ['taxes', Pages.XeroTaxesConfigurationPage, ['switch Import'], ['UpdateXeroImportTaxRates'], '', {importTaxRates: true}],

        // Export
        ['export leads on', Pages.XeroExportConfigurationPage, ['button Xero bank account Checking'], [], /export\/bank-account-select$/],
        ['the exporter goes by their name', Pages.XeroExportConfigurationPage, ['button Preferred exporter Ada Novak'], [], /preferred-exporter\/select$/],
        [
            'the owner, who was only marked, as exporter',
            Pages.XeroPreferredExporterSelectPage,
            ['option Ada Novak'],
            [['UpdateXeroExportExporter', {settingValue: 'ada@example.com'}]],
            /export$/,
        ],
        [
            'date of purchase bills',
            Pages.XeroPurchaseBillDateSelectPage,
            ['option Date of last expense'],
            [['UpdateXeroExportBillDate', {settingValue: 'LAST_EXPENSE'}]],
            /export$/,
        ],
        [
            'status of purchase bills, but not of sales invoices',
            Pages.XeroPurchaseBillStatusSelectorPage,
            ['option Awaiting approval'],
            ['UpdateXeroExportBillStatus'],
            /export$/,
            {export: {billStatus: {purchase: 'AWAITING_APPROVAL', sales: 'AWAITING_PAYMENT'}}},
        ],
        ['the same bank account', Pages.XeroBankAccountSelectPage, ['option Checking'], [], /export$/],
        [
            'another bank account',
            Pages.XeroBankAccountSelectPage,
            ['option Savings'],
            [['UpdateXeroExportNonReimbursableAccount', {settingValue: '2'}]],
            /export$/,
        ],

        // Advanced
        [
            'payments are synced, and their account leads on',
            Pages.XeroAdvancedPage,
            ['switch Sync reimbursed reports', 'button Bill payment account Not configured'],
            ['UpdateXeroSyncSyncReimbursedReports'],
            /bill-payment-account-selector$/,
            {sync: {syncReimbursedReports: true}},
        ],
        [
            'bill payment account',
            Pages.XeroBillPaymentAccountSelectorPage,
            ['option Savings'],
            ['UpdateXeroSyncReimbursementAccountID'],
            /advanced$/,
            {sync: {reimbursementAccountID: '2'}},
        ],
        [
            'invoice account',
            Pages.XeroInvoiceAccountSelectorPage,
            ['option Savings'],
            ['UpdateXeroSyncInvoiceCollectionsAccountID'],
            /advanced$/,
            {sync: {invoiceCollectionsAccountID: '2'}},
        ],
        [
            'auto-sync on, and its method',
            Pages.XeroAutoSyncPage,
            ['switch Auto-sync', 'button When to Export Accrual'],
            [['UpdateXeroAutoSync', {settingValue: '{"enabled":true}'}]],
            /accounting-method$/,
            {autoSync: {enabled: true}},
        ],
        [
            'the method that was only marked',
            Pages.XeroAccountingMethodPage,
            ['option Accrual'],
            [['UpdateXeroAccountingMethod', {accountingMethod: 'ACCRUAL'}]],
            /auto-sync$/,
        ],
    ]);
});

// Uses the same config, data and category as above, so the plan alone accounts for the different
// outcome.
describe('on the lower plan', () => {
    // No request may go out, because the option is turned down before the update. The way back is
    // encoded inside the query, so the slash in map/2 appears as %2F in the pattern.
    testConnectionPages('xero', {connections: {xero}, policy: LOWER_PLAN, params: SECOND_CATEGORY}, [
        [
            'report fields come with the upper one, which leads back to the same category',
            Pages.XeroMapTrackingCategoryConfigurationPage,
            ['option Report fields'],
            [],
            /upgrade\/report-fields-xero-mapping\?backTo=.*map%2F2/,
        ],
    ]);
});

// The connection exists but its config and data are empty objects, which exercises the fallbacks
// for missing lists and values. The tracking page must still show a working import switch, with no
// category rows to go under it.
describe('without data', () => {
    // Passes no params, since none of these pages needs a category.
    testConnectionPages('xero', {connections: {xero: {config: {}, data: {}}}, policy: LOWER_PLAN}, [
        ['there is no organisation', Pages.XeroOrganizationConfigurationPage, ['heading No organizations found'], [], ''],
        ['there is no bank account', Pages.XeroBankAccountSelectPage, ['heading No accounts found'], [], ''],
        ['there are no tracking categories', Pages.XeroTrackingCategoryConfigurationPage, ['switch Import'], ['UpdateXeroImportTrackingCategories'], ''],
    ]);
});

// Covers the two ways back: the summary page leaves the accounting pages altogether, while a
// selector goes only one step, to the summary.
describe('opened from the company cards', () => {
    // Ends in edit/export, but Back on the summary should reach company-cards/7, skipping the edit
    // page. From the date selector the same value must still be in the query of the export route,
    // or the summary would lose its origin.
    const backTo = 'workspaces/A1B2C3D4E5F60718/company-cards/7/edit/export';
    testConnectionPages('xero', {connections: {xero}, policy: UPPER_PLAN, params: {backTo}}, [
        ['export leads back there', Pages.XeroExportConfigurationPage, ['button Back'], [], /company-cards\/7$/],
        ['its pages lead back to it', Pages.XeroPurchaseBillDateSelectPage, ['button Back'], [], /xero\/export\?backTo=/],
    ]);
});
