/*
 * Walks through the Sage Intacct pages with one shared config and checks what each case leads to.
 * A case gives a title, a page, the steps to take on it, the requests expected from them and the
 * route reached, and some add the config values expected afterwards. The groups differ in the
 * route parameters and the connection they start from, so that links from elsewhere, unknown
 * names, refused changes and missing data are covered too. The last test renders nothing: it
 * compares the marks of the accounting page's rows with the constants. Much rests on details of
 * the fixtures, so a change to them can empty a case of its meaning.
 */
import '../../../../../tests/setup/wideWindow';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {SageIntacctConfig, SageIntacctData} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../../tests/builders';
import {testConnectionPages} from '../../../../../tests/pages/testConnectionPages';
import {testPages} from '../../../../../tests/pages/testPages';
import * as Pages from '.';
import {sageIntacct} from './system';

/**
 * The slash in the second name matters: it has to arrive in a route as a%2Fb, and in a mark it
 * stays as it is.
 */
const DIMENSIONS: NonNullable<SageIntacctConfig['mappings']>['dimensions'] = [
    {dimension: 'Grant', mapping: 'TAG'},
    {dimension: 'a/b', mapping: 'REPORT_FIELD'},
];
/**
 * `EXPENSE_REPORT` makes the import page show expense types instead of accounts. The vendor V9 is
 * missing from the vendors below, so its name falls back to the ID. Customers are on `NONE` to
 * have a list that can be switched on, and taxes are on without a solution.
 */
const config: SageIntacctConfig = {
    mappings: {departments: 'DEFAULT', classes: 'TAG', customers: 'NONE', dimensions: DIMENSIONS},
    export: {reimbursable: 'EXPENSE_REPORT', nonReimbursable: 'CREDIT_CARD_CHARGE', reimbursableExpenseReportDefaultVendor: 'V9'},
    tax: {syncTax: true},
};
/**
 * The vendor's `name` and `value` differ, which shows which one a page displays: the cases below
 * look for Coffee Corner, the `value`.
 */
const data: SageIntacctData = {
    bankAccounts: [{id: 'B1', name: 'Checking'}],
    creditCards: [{id: 'C1', name: 'Travel card'}],
    entities: [
        {id: '100', name: 'North'},
        {id: '200', name: 'South'},
    ],
    vendors: [{id: 'V1', name: 'Coffee', value: 'Coffee Corner'}],
    taxSolutionIDs: ['VAT'],
};
/**
 * `as const` keeps the type as the literal `corporate` instead of widening it to string. Groups
 * with another connection reuse this policy without the rest of `settings`.
 */
const policy = {type: 'corporate'} as const;
const settings = {connections: {intacct: {config, data}}, policy};

describe('settings', () => {
    // Expected values follow from the fixtures. South has the ID 200, so that is what the entity
    // case sends. Departments are on `DEFAULT`, hence the employee default in the row's name, and
    // the two dimensions give the count of 2. Where a request is written as a pair, its parameters
    // are named as well; a plain string names only the command.
    testConnectionPages('intacct', settings, [
        ['entity', Pages.SageIntacctEntityPage, ['option South'], [['UpdateSageIntacctEntity', {entity: '200'}]], /\/accounting$/, {entity: '200'}],

        // Import
        [
            'import leads on; expense types always come',
            Pages.SageIntacctImportPage,
            ['switch Expense types', 'button Departments Sage Intacct employee default'],
            [],
            /toggle-mapping\/departments$/,
        ],
        ['taxes off', Pages.SageIntacctImportPage, ['switch Taxes'], ['UpdateSageIntacctSyncTaxConfiguration'], '', {tax: {syncTax: false}}],
        ['dimensions are counted', Pages.SageIntacctImportPage, ['button User-defined dimensions 2 UDDs added'], [], /user-dimensions$/],
        ['tax solution', Pages.SageIntacctImportTaxMappingPage, ['option VAT'], ['UpdateSageIntacctTaxSolutionID'], /import$/, {tax: {taxSolutionID: 'VAT'}}],

        // Export
        ['export leads on', Pages.SageIntacctExportPage, ['button Out-of-pocket expenses Expense reports'], [], /export\/reimbursable$/],
        [
            'the owner, who was only marked, as exporter',
            Pages.SageIntacctPreferredExporterPage,
            ['option Ada Novak'],
            [['UpdateSageIntacctExporter', {email: 'ada@example.com'}]],
            /export$/,
        ],
        ['export date', Pages.SageIntacctDatePage, ['option Submitted date'], ['UpdateSageIntacctExportDate'], /export$/, {export: {exportDate: 'SUBMITTED'}}],
        [
            'a vendor that the list no longer has shows its ID',
            Pages.SageIntacctReimbursableExpensesPage,
            ['button Default vendor V9'],
            [],
            /export\/reimbursable\/default-vendor$/,
        ],
        [
            'card charges have an account',
            Pages.SageIntacctNonReimbursableExpensesPage,
            ['button Credit card account Not configured'],
            [],
            /credit-card-account$/,
        ],
        [
            'bills know no employee defaults',
            Pages.SageIntacctReimbursableExpensesDestinationPage,
            ['option Vendor bills'],
            ['UpdateSageIntacctReimbursableExpensesExportDestination', 'UpdateSageIntacctDepartmentMapping'],
            /export\/reimbursable$/,
            {export: {reimbursable: 'VENDOR_BILL'}, mappings: {departments: 'TAG', classes: 'TAG'}},
        ],
        [
            'cards as bills',
            Pages.SageIntacctNonReimbursableExpensesDestinationPage,
            ['option Vendor bills'],
            ['UpdateSageIntacctNonReimbursableExpensesExportDestination'],
            /non-reimbursable$/,
            {export: {nonReimbursable: 'VENDOR_BILL'}},
        ],
        [
            'the cards’ account',
            Pages.SageIntacctNonReimbursableCreditCardAccountPage,
            ['option Travel card'],
            [['UpdateSageIntacctNonReimbursableExpensesExportAccount', {creditCardAccountID: 'C1'}]],
            /non-reimbursable$/,
        ],

        // Advanced
        [
            'employees come with their managers as approvers; payments with an account',
            Pages.SageIntacctAdvancedPage,
            ['switch Invite employees', 'switch Sync reimbursed reports', 'button Sage Intacct payment account Not configured'],
            ['UpdateSageIntacctImportEmployees', ['UpdateSageIntacctApprovalMode', {value: 'APPROVAL_MANUAL'}], 'UpdateSageIntacctSyncReimbursedReports'],
            /payment-account$/,
            {importEmployees: true, sync: {syncReimbursedReports: true}},
        ],
        [
            'payment account',
            Pages.SageIntacctPaymentAccountPage,
            ['option Checking'],
            [['UpdateSageIntacctSyncReimbursementAccountID', {vendorID: 'B1'}]],
            /advanced$/,
        ],
        [
            'auto-sync on, and its method',
            Pages.SageIntacctAutoSyncPage,
            ['switch Auto-sync', 'button When to Export Accrual'],
            ['UpdateSageIntacctAutoSync'],
            /accounting-method\?backTo=.*advanced%2Fauto-sync$/,
            {autoSync: {enabled: true}},
        ],
        [
            'the same from card reconciliation, which it leads back to',
            Pages.CardReconciliationSageIntacctAutoSyncPage,
            ['button Back'],
            [],
            /sage-intacct\/card-reconciliation$/,
        ],
        [
            'the method that was only marked',
            Pages.SageIntacctAccountingMethodPage,
            ['option Accrual'],
            ['UpdateSageIntacctAccountingMethod'],
            /auto-sync$/,
            {export: {accountingMethod: 'ACCRUAL'}},
        ],
    ]);
});

describe('a list that can be imported', () => {
    // Adds the route parameter that the two mapping pages read. It is a plain string, so that a
    // name outside the known lists can be passed too.
    const toggle = (mapping: string) => ({...settings, params: {mapping}});
    // Departments start on `DEFAULT`, which counts as imported, so the first press of the switch
    // turns them off and sends `NONE`.
    testConnectionPages('intacct', toggle('departments'), [
        [
            'off',
            Pages.SageIntacctToggleMappingsPage,
            ['switch Import'],
            [['UpdateSageIntacctDepartmentMapping', {mapping: 'NONE'}]],
            '',
            {mappings: {departments: 'NONE'}},
        ],
        [
            'as report fields',
            Pages.SageIntacctMappingsTypePage,
            ['option Report fields'],
            ['UpdateSageIntacctDepartmentMapping'],
            /toggle-mapping\/departments$/,
        ],
    ]);
    // Customers start on `NONE`, where the page has no "Displayed as" row. The row can only be
    // pressed after the switch has set the list to tags, so the order of the two steps matters.
    testConnectionPages('intacct', toggle('customers'), [
        [
            'on, as tags',
            Pages.SageIntacctToggleMappingsPage,
            ['switch Import', 'button Displayed as Tags'],
            ['UpdateSageIntacctCustomersMapping'],
            /mapping-type\/customers$/,
        ],
    ]);
    // `constructor` exists on every plain object, so a lookup by key would find something. The
    // page compares with the list of names instead, gets undefined and isn't allowed.
    testConnectionPages('intacct', toggle('constructor'), [
        ['a link to none of them', Pages.SageIntacctToggleMappingsPage, ["heading We can't find this page"], [], ''],
    ]);
});

describe('default vendor', () => {
    // The parameter picks the kind of expense and the config picks the vendor field:
    // non-reimbursable with `CREDIT_CARD_CHARGE` goes to the vendor for card charges.
    testConnectionPages('intacct', {...settings, params: {reimbursable: 'non-reimbursable'}}, [
        [
            'of card charges',
            Pages.SageIntacctDefaultVendorPage,
            ['option Coffee Corner'],
            ['UpdateSageIntacctNonReimbursableExpensesCreditCardChargeExportDefaultVendor'],
            /non-reimbursable$/,
        ],
    ]);
    // Here the config has `EXPENSE_REPORT`, so another command is expected than for cards. With a
    // `backTo`, the choice leads there and not to the export page of the expenses.
    testConnectionPages('intacct', {...settings, params: {reimbursable: 'reimbursable', backTo: 'somewhere'}}, [
        [
            'of expense reports, and back to where one came from',
            Pages.SageIntacctDefaultVendorPage,
            ['option Coffee Corner'],
            ['UpdateSageIntacctReimbursableExpensesReportExportDefaultVendor'],
            /somewhere$/,
        ],
    ]);
});

describe('user-defined dimensions', () => {
    // In the second case the first two saves send nothing: Grant is already taken, and constructor
    // still lacks a type. Only the third goes through. The request is compared as a JSON string,
    // so the order of the keys counts, and the new entry has `mapping` before `dimension`.
    testConnectionPages('intacct', settings, [
        [
            'one leads on, whatever it is called',
            Pages.SageIntacctUserDimensionsPage,
            ['button Imported as report fields a/b'],
            [],
            /edit-user-dimension\/a%2Fb$/,
        ],
        [
            'added, once its name is free and its type known',
            Pages.SageIntacctAddUserDimensionPage,
            ['textbox Integration name = Grant', 'button Save', 'textbox Integration name = constructor', 'button Save', 'radio Tags', 'button Save'],
            [['UpdateSageIntacctUserDimension', {dimensions: JSON.stringify([...DIMENSIONS, {mapping: 'TAG', dimension: 'constructor'}])}]],
            /user-dimensions$/,
        ],
    ]);
    // The parameter holds the decoded name, with a real slash. Renaming to Grant is stopped
    // because the other dimension has that name, so a single request follows, for Fund. Saving
    // without a change sends none and still leads back to the list.
    testConnectionPages('intacct', {...settings, params: {dimensionName: 'a/b'}}, [
        [
            'renamed, but not to the name of another',
            Pages.SageIntacctEditUserDimensionPage,
            ['textbox Integration name = Grant', 'button Save', 'textbox Integration name = Fund', 'button Save'],
            ['UpdateSageIntacctUserDimension'],
            /user-dimensions$/,
            {mappings: {dimensions: [{dimension: 'Grant'}, {dimension: 'Fund'}]}},
        ],
        ['saved as it was', Pages.SageIntacctEditUserDimensionPage, ['button Save'], [], /user-dimensions$/],
        [
            'removed after a question',
            Pages.SageIntacctEditUserDimensionPage,
            ['button Remove user-defined dimension', 'button Delete'],
            ['UpdateSageIntacctUserDimension'],
            /user-dimensions$/,
            {mappings: {dimensions: [{dimension: 'Grant'}]}},
        ],
    ]);

    // A dimension whose addition was refused is kept apart from the accepted ones, under its mark
    // as the key. The slice leaves only Grant in the regular list, so a/b can be found nowhere but
    // among the refused.
    const mappings = {dimensions: DIMENSIONS.slice(0, 1), refusedDimensions: {'dimension_a/b': {dimension: 'a/b', mapping: 'TAG'}}};
    // The spread is shallow: `mappings` replaces the whole object from `config`, so departments,
    // classes and customers aren't set here. The pending and error entries use the same key as the
    // refused dimension.
    const refused = {...config, mappings, pendingFields: {'dimension_a/b': 'add'}, errorFields: {'dimension_a/b': {1: 'Refused'}}} as SageIntacctConfig;
    // Dismissing sends no request, since the change is dropped locally, and Grant is the only
    // dimension left.
    testConnectionPages('intacct', {connections: {intacct: {config: refused, data}}, policy, params: {dimensionName: 'a/b'}}, [
        [
            'closing the error of a refused one lets it go',
            Pages.SageIntacctEditUserDimensionPage,
            ['button Dismiss'],
            [],
            /user-dimensions$/,
            {mappings: {dimensions: [{dimension: 'Grant'}]}},
        ],
    ]);
});

describe('opened from the company cards', () => {
    // Has the form of an address inside the app, so that it can be passed on as a parameter from
    // page to page.
    const backTo = `workspaces/${WORKSPACE_ID}/company-cards/7/edit/export`;
    // Each page hands on the address it came from. On the vendor page this is nested: its `backTo`
    // is the page for card expenses, which carries a `backTo` itself. The inner question mark and
    // equals sign therefore appear encoded, as %3F and %3D.
    testConnectionPages('intacct', {...settings, params: {backTo}}, [
        ['export leads back there', Pages.SageIntacctExportPage, ['button Back'], [], /company-cards\/7$/],
        ['its pages lead back to it', Pages.SageIntacctNonReimbursableExpensesPage, ['button Back'], [], /intacct\/export\?backTo=/],
        [
            'also from the vendor, two pages below',
            Pages.SageIntacctNonReimbursableExpensesPage,
            ['button Default vendor Not configured'],
            [],
            /default-vendor\?backTo=.*non-reimbursable%3FbackTo%3D/,
        ],
    ]);
});

describe('without accounts', () => {
    // The connection has a config, but its data is an empty object, so the lists of bank accounts
    // and credit cards are undefined rather than empty.
    testConnectionPages('intacct', {connections: {intacct: {config, data: {}}}, policy}, [
        ['for cards', Pages.SageIntacctNonReimbursableCreditCardAccountPage, ['heading No accounts found'], [], ''],
        ['for payments', Pages.SageIntacctPaymentAccountPage, ['heading No accounts found'], [], ''],
        ['nor dimensions', Pages.SageIntacctUserDimensionsPage, ['button Add user-defined dimension'], [], /add-user-dimension$/],
    ]);
});

describe('connecting', () => {
    // Needs an ID of its own, as the copy request names both workspaces. An empty config is enough
    // for it to be offered as an existing connection.
    const other = aWorkspace({id: 'B1B2C3D4E5F60718', name: 'Harbour', type: 'corporate', connections: {intacct: {config: {}}}});
    // The workspace being connected has connections enabled but none set up, and the other one
    // stands beside it to copy from.
    const records = () => ({workspaces: [aWorkspace({...policy, areConnectionsEnabled: true}), other]});
    const read = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, WORKSPACE_ID));
    // In the copy request `policyID` is the workspace that the connection is taken from and
    // `targetPolicyID` the one that receives it. Swapping them would copy in the wrong direction.
    testPages({records, read}, [
        ['what comes first', Pages.SageIntacctPrerequisitesPage, ['button Next'], [], /enter-credentials$/],
        [
            'or takes the connection of another workspace',
            Pages.ExistingConnectionsPage,
            ['button Harbour'],
            [['CopyExistingPolicyConnection', {policyID: other.id, targetPolicyID: WORKSPACE_ID}]],
            /dismiss/,
        ],
        ['or a new one all the same', Pages.ExistingConnectionsPage, ['button Create new connection'], [], /prerequisites$/],
    ]);
});

// Both sides are full lists, so the test fails for a setting that no row names as well as for one
// that two rows name. A new constant in the config has to be added to a row or taken out below.
test('every setting stands behind one row of the accounting page, so that its refusal shows', () => {
    // Takes out what isn't a mark by itself: the mappings are a nested object that is spread
    // separately, and the prefix only becomes a mark together with a name. The two entries with an
    // underscore are left out of the comparison because no row lists them.
    const {MAPPINGS, DIMENSION_PREFIX, AUTO_SYNC: _group, SYNC_TAX: _partOfTax, ...marks} = CONST.SAGE_INTACCT_CONFIG;
    // The config is needed because the import row works out part of its marks from the workspace's
    // dimensions.
    const workspace = aWorkspace({connections: {intacct: {config}}});
    // A row has either a fixed list or a function of the workspace; both end up in one flat list.
    const shown = sageIntacct.rows.flatMap(({settings: own}) => (typeof own === 'function' ? own(workspace) : own));
    // Put together by hand rather than with `getDimensionKey`, so the form of the key is checked
    // as well, including the unchanged slash.
    const dimensions = [`${DIMENSION_PREFIX}Grant`, `${DIMENSION_PREFIX}a/b`];
    // Sorting makes the order of rows and constants irrelevant, while duplicates still count.
    expect([...shown].sort()).toEqual([...Object.values(MAPPINGS), ...Object.values(marks), ...dimensions].sort());
});
