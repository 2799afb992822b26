/*
 * Drives the NetSuite settings pages through shared, table-driven helpers. A row gives a case
 * name, a page, the controls to use in order, the requests expected, a pattern for the path
 * reached and, in some rows, part of the settings expected afterwards. A request written as a bare
 * name says nothing of its parameters, while a pair spells them out. Most blocks share one
 * connection built from `config` and `data`, and differ in route parameters, stored drafts or
 * workspaces. Many rows rest on those fixtures, so a value changed there can break cases far
 * below.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {NetSuiteConfig, NetSuiteConnection, NetSuiteData} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../../tests/builders';
import {testConnectionPages} from '../../../../../tests/pages/testConnectionPages';
import {testPages} from '../../../../../tests/pages/testPages';
import * as Pages from '.';

/**
 * The starting point that the rows count on. Subsidiary 2 makes the country Canada. The two export
 * destinations differ, so that out-of-pocket and company card pages show different rows.
 * `receivableAccount` is R1, which lets one row choose the same account again and expect no
 * request. `invoiceItemPreference` is `select` with no invoice item beside it, hence the button
 * that reads "Choose an item". The order of `customSegments` matters too: Region is index 0 and
 * Stage index 1 in routes and in marks such as `customSegments_0`.
 */
const config: NetSuiteConfig = {
    subsidiary: 'Canada',
    subsidiaryID: '2',
    reimbursableExpensesExportDestination: 'EXPENSE_REPORT',
    nonreimbursableExpensesExportDestination: 'JOURNAL_ENTRY',
    invoiceItemPreference: 'select',
    receivableAccount: 'R1',
    customFormIDOptions: {enabled: true, reimbursable: {expenseReport: '31'}},
    syncOptions: {
        syncTax: true,
        syncReimbursedReports: true,
        mapping: {customers: 'REPORT_FIELD'},
        customSegments: [
            {segmentName: 'Region', internalID: '201', scriptID: 'custcol_1', mapping: 'TAG'},
            {segmentName: 'Stage', internalID: '202', scriptID: 'custcol_2', mapping: 'TAG'},
        ],
        customLists: [{listName: 'Grants', internalID: '101', transactionFieldID: 'custcol_3', mapping: 'TAG'}],
    },
};
/**
 * What NetSuite offers to choose from, as against what is chosen in `config`. Of the two tax
 * accounts only GST has the country CA, so `listTaxAccounts` gives one entry for subsidiary 2 and
 * drops BTW. The payable list mixes bank accounts with an accounts payable one, as rows below need
 * both kinds: Savings for reimbursements and collections, Payable for journal entries. The custom
 * list here, 102, is another than the 101 already in `config`, so it can still be added.
 */
const data: NetSuiteData = {
    subsidiaryList: [
        {internalID: '1', name: 'United States', country: 'US'},
        {internalID: '2', name: 'Canada', country: 'CA'},
    ],
    payableList: [
        {id: '1', name: 'Checking', type: 'bank'},
        {id: '2', name: 'Payable', type: 'accountsPayable'},
        {id: '3', name: 'Savings', type: 'bank'},
    ],
    receivableList: [
        {id: 'R1', name: 'Receivable'},
        {id: 'R2', name: 'Other receivable'},
    ],
    taxAccountsList: [
        {externalID: 'GST', name: 'GST', country: 'CA'},
        {externalID: 'BTW', name: 'BTW', country: 'NL'},
    ],
    items: [{id: '501', name: 'Consulting'}],
    vendors: [{id: 'V1', name: 'Coffee Corner'}],
    customLists: [{id: '102', name: 'Stages'}],
};
/**
 * Shared by the blocks below; those that build their workspaces with `aWorkspace` spread it and
 * add `areConnectionsEnabled`.
 */
const policy = {type: CONST.POLICY.TYPE.CORPORATE, areCompanyCardsEnabled: true};
/**
 * A connection has two places called config: auto-sync stands in the outer one, while the settings
 * above stand under `options`. Auto-sync starts as off, so one press of its switch must send
 * `enabled: true`.
 */
const netsuite: NetSuiteConnection = {config: {autoSync: {enabled: false}}, options: {config, data}};
const connections = {netsuite};

// Switch rows follow from where the fixtures start: `syncTax` is true, so pressing Taxes must
// leave it false, and the same goes for the custom form IDs. In the customers row the order of
// steps counts. Projects are switched on while customers are still REPORT_FIELD, so jobs take over
// REPORT_FIELD; customers are switched off afterwards and end as NETSUITE_DEFAULT. On the select
// page jobs aren't imported yet, so choosing Tags sends TAG for customers and leaves
// NETSUITE_DEFAULT for jobs. GST can be chosen although it is already marked, because no tax
// account is stored in `config`.
describe('settings', () => {
    testConnectionPages('netsuite', {connections, policy}, [
        [
            'another subsidiary, by its name and its ID',
            Pages.NetSuiteSubsidiarySelector,
            ['option United States'],
            [['UpdateNetsuiteSubsidiary', {subsidiary: 'United States', subsidiaryID: '1'}]],
            /accounting$/,
            {subsidiary: 'United States', subsidiaryID: '1'},
        ],

        // Import
        [
            'accounts always come; taxes are a choice',
            Pages.NetSuiteImportPage,
            ['switch Chart of accounts', 'switch Import new accounts as enabled categories', 'switch Taxes', 'button Departments NetSuite employee default'],
            ['UpdateNetsuiteEnableNewCategories', 'UpdateNetsuiteSyncTaxConfiguration'],
            /import\/mapping\/departments$/,
            {syncOptions: {enableNewCategories: true, syncTax: false}},
        ],
        [
            'projects join customers in how they are shown',
            Pages.NetSuiteImportCustomersOrProjectPage,
            ['switch Import projects', 'switch Customers of all subsidiaries', 'switch Import customers', 'button Displayed as Report fields'],
            [['UpdateNetsuiteJobsMapping', {mapping: 'REPORT_FIELD'}], 'UpdateNetsuiteCrossSubsidiaryCustomerConfiguration', 'UpdateNetsuiteCustomersMapping'],
            /customer-projects\/select$/,
            {syncOptions: {mapping: {jobs: 'REPORT_FIELD', customers: 'NETSUITE_DEFAULT'}}},
        ],
        [
            'what isn’t imported stays so',
            Pages.NetSuiteImportCustomersOrProjectSelectPage,
            ['option Tags'],
            [['UpdateNetsuiteCustomersJobsMapping', {customersMapping: 'TAG', jobsMapping: 'NETSUITE_DEFAULT'}]],
            /customer-projects$/,
        ],

        // Export
        [
            'export leads on, and knows that an item is missing',
            Pages.NetSuiteExportConfigurationPage,
            ['switch Export foreign currency amount', 'switch Export to next open period', 'button Invoice item Choose an item'],
            ['UpdateNetsuiteAllowForeignCurrency', 'UpdateNetsuiteExportToNextOpenPeriod'],
            /invoice-item-preference\/select$/,
        ],
        [
            'the owner as exporter',
            Pages.NetSuitePreferredExporterSelectPage,
            ['option Ada Novak'],
            [['UpdateNetsuiteExporter', {email: 'ada@example.com'}]],
            /export$/,
        ],
        ['export date', Pages.NetSuiteDateSelectPage, ['option Submitted date'], [['UpdateNetsuiteExportDate', {value: 'SUBMITTED'}]], /export$/],
        ['receivable account', Pages.NetSuiteReceivableAccountSelectPage, ['option Other receivable'], ['UpdateNetsuiteReceivableAccount'], /export$/],
        ['the same receivable account', Pages.NetSuiteReceivableAccountSelectPage, ['option Receivable'], [], /export$/],
        [
            'the item stands beneath its choice',
            Pages.NetSuiteInvoiceItemPreferenceSelectPage,
            ['button Invoice item Choose an item'],
            [],
            /invoice-item\/select$/,
        ],
        [
            'no item of one’s own',
            Pages.NetSuiteInvoiceItemPreferenceSelectPage,
            ['option Create one for me'],
            ['UpdateNetsuiteInvoiceItemPreference'],
            /export$/,
        ],
        ['invoice item', Pages.NetSuiteInvoiceItemSelectPage, ['option Consulting'], [['UpdateNetsuiteInvoiceItem', {itemID: '501'}]], /preference\/select$/],
        [
            'the only tax account of the country, which was only marked',
            Pages.NetSuiteTaxPostingAccountSelectPage,
            ['option GST'],
            [['UpdateNetsuiteTaxPostingAccount', {bankAccountID: 'GST'}]],
            /export$/,
        ],
        [
            'provincial tax account',
            Pages.NetSuiteProvincialTaxPostingAccountSelectPage,
            ['option GST'],
            ['UpdateNetsuiteProvincialTaxPostingAccount'],
            /export$/,
        ],

        // Advanced
        [
            'advanced settings come and go with what is exported',
            Pages.NetSuiteAdvancedPage,
            ['switch Invite employees', 'switch Auto-create entities', 'switch Custom form IDs', 'button Journal entry approval level Not configured'],
            ['UpdateNetsuiteSyncPeople', 'UpdateNetsuiteAutoCreateEntities', 'UpdateNetsuiteCustomFormIDOptionsEnabled'],
            /journal-entry-approval-level\/select$/,
            {customFormIDOptions: {enabled: false}},
        ],
        ['reimbursements', Pages.NetSuiteReimbursementAccountSelectPage, ['option Savings'], ['UpdateNetsuiteReimbursementAccountID'], /advanced$/],
        ['collections', Pages.NetSuiteCollectionAccountSelectPage, ['option Savings'], ['UpdateNetsuiteCollectionAccount'], /advanced$/],
        [
            'NetSuite’s own approval account',
            Pages.NetSuiteApprovalAccountSelectPage,
            ['option NetSuite default'],
            [['UpdateNetsuiteApprovalAccount', {bankAccountID: 'approvalAccountDefault'}]],
            /advanced$/,
        ],
        ['reports', Pages.NetSuiteExpenseReportApprovalLevelSelectPage, ['option Only supervisor approved'], ['UpdateNetsuiteExportReportsTo'], /advanced$/],
        ['bills', Pages.NetSuiteVendorBillApprovalLevelSelectPage, ['option Pending approval'], ['UpdateNetsuiteExportVendorBillsTo'], /advanced$/],
        ['journals', Pages.NetSuiteJournalEntryApprovalLevelSelectPage, ['option Approved for posting'], ['UpdateNetsuiteExportJournalsTo'], /advanced$/],
        [
            'auto-sync on, and its method',
            Pages.NetSuiteAutoSyncPage,
            ['switch Auto-sync', 'button When to Export Accrual'],
            [['UpdateNetsuiteAutoSync', {enabled: true}]],
            /accounting-method$/,
        ],
        ['method', Pages.NetSuiteAccountingMethodPage, ['option Cash'], ['UpdateNetsuiteAccountingMethod'], /auto-sync$/, {accountingMethod: 'CASH'}],
    ]);
});

// `backTo` has to survive one level down. The export page goes back to card 7, but a page beneath
// it goes back to the export page first, with `backTo` still in the query. `getExportRoute` puts
// it there; without it the second step back would lose the way to the cards.
describe('opened from the company cards', () => {
    const backTo = `workspaces/${WORKSPACE_ID}/company-cards/7/edit/export`;
    testConnectionPages('netsuite', {connections, policy, params: {backTo}}, [
        ['export leads back there', Pages.NetSuiteExportConfigurationPage, ['button Back'], [], /company-cards\/7$/],
        ['its pages lead back to it', Pages.NetSuiteDateSelectPage, ['button Back'], [], /netsuite\/export\?backTo=/],
    ]);
});

// The same books with subsidiary 1, whose country is US. Taxes there also need the beta, which is
// put into the store through `others`; in the rules test the same country without that permission
// shows no tax rows. None of the tax accounts in `data` is of the US, so the posting account reads
// "Not configured" instead of having a first account stand in, as GST does for Canada.
describe('a company in the United States', () => {
    const inUnitedStates = {netsuite: {options: {config: {...config, subsidiaryID: '1'}, data}}};
    const records = () => ({workspaces: [aWorkspace({...policy, areConnectionsEnabled: true, connections: inUnitedStates})]});
    testPages({records, others: {[KORUNDKEYS.BETAS]: [CONST.BETAS.NETSUITE_UNITED_STATES_TAX]}}, [
        ['imports taxes once it may', Pages.NetSuiteImportPage, ['switch Taxes'], ['UpdateNetsuiteSyncTaxConfiguration'], ''],
        [
            'exports them to an account',
            Pages.NetSuiteExportConfigurationPage,
            ['button Tax posting account Not configured'],
            [],
            /tax-posting-account\/select$/,
        ],
    ]);
});

// One page serves several imported lists, and `importField` tells it which one. The parameter also
// decides which request is sent: `classes` has to end in `UpdateNetsuiteClassesMapping`.
// Departments appear in the import row further up, with a path that ends in their own name.
describe('one of the lists', () => {
    testConnectionPages('netsuite', {connections, policy, params: {importField: 'classes'}}, [
        ['as tags', Pages.NetSuiteImportMappingPage, ['option Tags'], [['UpdateNetsuiteClassesMapping', {mapping: 'TAG'}]], /netsuite\/import$/],
    ]);
});

// `expenseType` picks which half of the settings the pages work on. Here the destination is
// EXPENSE_REPORT, so the first row finds "Expense reports" on its button. Changing it to journal
// entries asks no question, unlike the company card case below. The form ID starts as 31: typing
// 32 sends the form type along with the number, and clearing the box before Save must send
// nothing.
describe('out-of-pocket expenses', () => {
    testConnectionPages('netsuite', {connections, policy, params: {expenseType: 'reimbursable'}}, [
        ['lead on', Pages.NetSuiteExportExpensesPage, ['button Export as Expense reports'], [], /reimbursable\/destination\/select$/],
        [
            'as journal entries',
            Pages.NetSuiteExportExpensesDestinationSelectPage,
            ['option Journal entries'],
            ['UpdateNetsuiteReimbursableExpensesExportDestination'],
            /expenses\/reimbursable$/,
        ],
        [
            'another form ID',
            Pages.NetSuiteCustomFormIDPage,
            ['textbox Form ID for expense reports = 32', 'button Save'],
            [['UpdateNetsuiteCustomFormIDOptionsReimbursable', {formType: 'expenseReport', formID: '32'}]],
            /advanced$/,
            {customFormIDOptions: {reimbursable: {expenseReport: '32'}}},
        ],
        ['no form ID', Pages.NetSuiteCustomFormIDPage, ['textbox Form ID for expense reports = ', 'button Save'], [], ''],
    ]);
});

// The other half, which starts as JOURNAL_ENTRY and therefore has a payable account row. Going
// over to expense reports needs a Confirm; after Cancel no request may be sent, and the two rows
// together hold that. Mind the spelling: the route parameter is `nonReimbursable` with a capital
// R, while the field in `config` begins with `nonreimbursable`.
describe('company card expenses', () => {
    testConnectionPages('netsuite', {connections, policy, params: {expenseType: 'nonReimbursable'}}, [
        [
            'journal entries have an account',
            Pages.NetSuiteExportExpensesPage,
            ['button Journal entries payable account Not configured'],
            [],
            /payable-account\/select$/,
        ],
        [
            'as expense reports, after a question',
            Pages.NetSuiteExportExpensesDestinationSelectPage,
            ['option Expense reports', 'button Confirm'],
            [['UpdateNetsuiteNonreimbursableExpensesExportDestination', {value: 'EXPENSE_REPORT'}]],
            /expenses\/nonReimbursable$/,
        ],
        ['or not', Pages.NetSuiteExportExpensesDestinationSelectPage, ['option Expense reports', 'button Cancel'], [], ''],
        ['vendor', Pages.NetSuiteExportExpensesVendorSelectPage, ['option Coffee Corner'], ['UpdateNetsuiteDefaultVendor'], /nonReimbursable$/],
        [
            'account',
            Pages.NetSuiteExportExpensesPayableAccountSelectPage,
            ['option Payable'],
            ['UpdateNetsuiteNonReimbursablePayableAccount'],
            /nonReimbursable$/,
        ],
        [
            'one line',
            Pages.NetSuiteExportExpensesJournalPostingPreferenceSelectPage,
            ['option Single line with the total of the report'],
            ['UpdateNetsuiteJournalPostingPreference'],
            /nonReimbursable$/,
        ],
    ]);
});

// `valueIndex` is a position counted from 0 and comes as text, as it does from a route, so '0' is
// Region and the button for Stage leads to `view/1`. Removing Region marks `customSegments_0` as
// `delete` but keeps both entries in the list, so the positions of the others don't shift while
// the server works. A new segment comes after the two present ones, hence the mark
// `customSegments_2`. Its row also goes back from the summary to change Grant to Grants, which
// takes one Confirm for the name and another for the whole. Names clash whatever their case:
// `region` is refused because of Region, and the box for the internal ID can only be filled once
// Place has been accepted.
describe('custom segments', () => {
    const ofSegments = {importCustomField: 'customSegments', valueIndex: '0'};
    testConnectionPages('netsuite', {connections, policy, params: ofSegments}, [
        ['lead on', Pages.NetSuiteImportCustomFieldPage, ['button Custom segment/record Stage'], [], /customSegments\/view\/1$/],
        ['each field can be changed', Pages.NetSuiteImportCustomFieldView, ['button Script ID custcol_1'], [], /customSegments\/edit\/0\/scriptID$/],
        [
            'one is removed after a question, and stays in sight until the server knows',
            Pages.NetSuiteImportCustomFieldView,
            ['button Remove custom segment/record', 'button Remove'],
            ['UpdateNetsuiteCustomSegments'],
            /import\/custom\/customSegments$/,
            {pendingFields: {customSegments_0: 'delete'}, syncOptions: {customSegments: [{segmentName: 'Region'}, {segmentName: 'Stage'}]}},
        ],
        [
            'a new one answers six questions',
            Pages.NetSuiteImportAddCustomSegmentPage,
            [
                ...['option Custom record', 'button Next', 'textbox Name = Grant', 'button Next', 'textbox Internal ID = 203', 'button Next'],
                ...['textbox Script ID = custcol_9', 'button Next', 'option Report fields', 'button Next', 'button Name Grant'],
                ...['textbox Name = Grants', 'button Confirm', 'button Confirm'],
            ],
            ['UpdateNetsuiteCustomSegments'],
            /import\/custom\/customSegments$/,
            {
                pendingFields: {customSegments_2: 'add'},
                syncOptions: {customSegments: [{}, {}, {segmentName: 'Grants', internalID: '203', scriptID: 'custcol_9', mapping: 'REPORT_FIELD'}]},
            },
        ],
        [
            'a name that is taken is refused on the page',
            Pages.NetSuiteImportAddCustomSegmentPage,
            ['option Custom segment', 'button Next', 'textbox Name = region', 'button Next', 'textbox Name = Place', 'button Next', 'textbox Internal ID = 9'],
            [],
            '',
        ],
    ]);

    // Route parameters hold for a whole call, so each field to be edited needs a call of its own.
    // Here Region goes from TAG to REPORT_FIELD, and the way leads back to the view of position 0.
    testConnectionPages('netsuite', {connections, policy, params: {...ofSegments, fieldName: 'mapping'}}, [
        ['two can be shown alike', Pages.NetSuiteImportCustomFieldEdit, ['option Report fields'], ['UpdateNetsuiteCustomSegments'], /customSegments\/view\/0$/],
    ]);
    // STAGE is refused because the other segment is called Stage, so the first Save sends nothing
    // and the single request expected belongs to Places. The expected settings also name the
    // script ID of the first segment and the name of the second, to show that the change touched
    // neither.
    testConnectionPages('netsuite', {connections, policy, params: {...ofSegments, fieldName: 'segmentName'}}, [
        [
            'a new name, once it is nobody else’s',
            Pages.NetSuiteImportCustomFieldEdit,
            ['textbox Name = STAGE', 'button Save', 'textbox Name = Places', 'button Save'],
            ['UpdateNetsuiteCustomSegments'],
            /customSegments\/view\/0$/,
            {syncOptions: {customSegments: [{segmentName: 'Places', scriptID: 'custcol_1'}, {segmentName: 'Stage'}]}},
        ],
    ]);
});

// Unlike a segment, a list isn't named by hand: choosing Stages brings its ID 102 from `data`
// along as `internalID`, and people type just the transaction field ID. Grants is expected to stay
// first, with the new list after it.
describe('custom lists', () => {
    testConnectionPages('netsuite', {connections, policy, params: {importCustomField: 'customLists', valueIndex: '0'}}, [
        [
            'a new one is chosen from those of NetSuite',
            Pages.NetSuiteImportAddCustomListPage,
            [
                ...['button Name', 'option Stages', 'button Next', 'textbox Transaction field ID = custcol_4', 'button Next'],
                ...['option Tags', 'button Next', 'button Confirm'],
            ],
            ['UpdateNetsuiteCustomLists'],
            /import\/custom\/customLists$/,
            {syncOptions: {customLists: [{listName: 'Grants'}, {listName: 'Stages', internalID: '102', transactionFieldID: 'custcol_4', mapping: 'TAG'}]}},
        ],
    ]);
});

// The add form keeps its answers in a stored draft together with the workspace they were given in.
// With a draft of this same workspace the answers are all there, so three presses of Next pass the
// steps without typing, and Confirm sends them. `answers` serves both as the draft and as the list
// expected in the settings; `policyID` is added in `leftIn` alone, as it belongs to the draft and
// not to the list.
describe('a custom list that was begun', () => {
    const answers = {listName: 'Colours', internalID: '7', transactionFieldID: 'custcol_9', mapping: 'REPORT_FIELD'};
    const leftIn = (policyID: string) => ({[KORUNDKEYS.FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM_DRAFT]: {...answers, policyID}});
    const confirm = ['button Next', 'button Next', 'button Next', 'button Confirm'];
    testConnectionPages('netsuite', {connections, policy, others: leftIn(WORKSPACE_ID)}, [
        ['goes on', Pages.NetSuiteImportAddCustomListPage, confirm, ['UpdateNetsuiteCustomLists'], /customLists$/, {syncOptions: {customLists: [{}, answers]}}],
    ]);
    // This draft carries the ID of another workspace, so its answers must not leak into the one
    // opened here. `read` looks into the store after the steps and turns the name in the draft
    // into a boolean, which gives false both when the draft is gone and when it merely has no
    // name. Next sends nothing, since the list has to be chosen anew.
    const records = () => ({workspaces: [aWorkspace({...policy, areConnectionsEnabled: true, connections})]});
    const read = () => ({isListChosen: !!Korund.get(KORUNDKEYS.FORMS.NETSUITE_CUSTOM_LIST_ADD_FORM_DRAFT)?.listName});
    testPages({records, read, others: leftIn('B1B2C3D4E5F60718')}, [
        ['in another workspace is forgotten', Pages.NetSuiteImportAddCustomListPage, ['button Next'], [], '', {isListChosen: false}],
    ]);
});

// Two of the boxes are filled and the rest left empty; Confirm must then send no request at all.
// `others` here holds options for the helper, not store entries as it does in the calls above.
describe('connecting', () => {
    const others = {connections, policy: {...policy, areConnectionsEnabled: true}};
    testConnectionPages('netsuite', others, [
        [
            'a token that is missing in part is not sent',
            Pages.NetSuiteTokenInputPage,
            ['textbox NetSuite account ID = 1', 'textbox Token ID = 2', 'button Confirm'],
            [],
            '',
        ],
    ]);

    // The first workspace is the one being connected and is given no connection; the second,
    // Festival, has one to lend. It needs an ID of its own, as the expected request tells the two
    // apart by ID.
    const workspaces = [
        aWorkspace({...policy, areConnectionsEnabled: true}),
        aWorkspace({...policy, id: 'B1B2C3D4E5F60718', name: 'Festival', areConnectionsEnabled: true, connections}),
    ];
    // In the request `policyID` is the workspace copied from and `targetPolicyID` the one copied
    // to. Swapping them would copy the wrong way round, which is why the row spells out both.
    testPages({records: () => ({workspaces})}, [
        [
            'the connection of another workspace',
            Pages.NetSuiteExistingConnectionsPage,
            ['option Festival'],
            [['CopyExistingPolicyConnection', {policyID: 'B1B2C3D4E5F60718', targetPolicyID: WORKSPACE_ID, connectionName: 'netsuite'}]],
            /accounting$/,
        ],
    ]);
});
