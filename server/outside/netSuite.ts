import {CONST} from '@/CONST';
import type {AccountingEntry, IntegrationEntityMap, NetSuiteConfig, NetSuiteData} from '@/types';
import {type AccountingSystem, accountingSystem} from './accountingSystem';
import {EMPLOYEES} from './importCoding';

const {IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_EMPLOYEES, IMPORT_TAGS, IMPORT_TAX_RATES, IMPORT_VENDORS, NETSUITE_SYNC_CONNECTION} =
    CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;
const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {ACCOUNTS_PAYABLE, ACCOUNTS_RECEIVABLE, BANK, CREDIT_CARD} = CONST.NETSUITE_ACCOUNT_TYPE;

const list = (...entries: ReadonlyArray<readonly [id: string, name: string, type?: string]>): AccountingEntry[] =>
    entries.map(([id, name, type]) => ({id, name, ...(type && {type, glCode: id})}));

const DATA: NetSuiteData = {
    subsidiaryList: [
        {internalID: '1', name: 'Tidewater United States', country: 'US'},
        {internalID: '2', name: 'Tidewater Canada', country: 'CA'},
        {internalID: '3', name: 'Tidewater Netherlands', country: 'NL'},
    ],
    payableList: list(
        ['1000', 'Operating account', BANK],
        ['1010', 'Payroll account', BANK],
        ['2000', 'Accounts payable', ACCOUNTS_PAYABLE],
        ['2010', 'Employee expenses payable', ACCOUNTS_PAYABLE],
        ['2100', 'Corporate card', CREDIT_CARD],
    ),
    receivableList: list(['1200', 'Accounts receivable', ACCOUNTS_RECEIVABLE], ['1210', 'Event receivables', ACCOUNTS_RECEIVABLE]),
    taxAccountsList: [
        {externalID: 'GST', name: 'GST/HST on purchases', country: 'CA'},
        {externalID: 'PST', name: 'PST on purchases', country: 'CA'},
        {externalID: 'BTW', name: 'BTW on purchases', country: 'NL'},
        {externalID: 'USE', name: 'Use tax on purchases', country: 'US'},
    ],
    customLists: [
        {id: '101', name: 'Grants'},
        {id: '102', name: 'Stages'},
        {id: '103', name: 'Sponsors'},
    ],
    items: list(['501', 'Consulting'], ['502', 'Event services']),
    vendors: list(['V-014', 'Corner Coffee'], ['V-027', 'Harbour Printing'], ['V-101', 'Northline Rail'], ['V-230', 'Tidewater Lodging']),
};

/** What stays with the employee's default isn't imported. */
const readMapping = (mapping: string | undefined): IntegrationEntityMap => (mapping === TAG || mapping === REPORT_FIELD ? mapping : NONE);

/** Custom lists, segments and records hold the same entries, whatever they are called. */
const CUSTOM_ENTRIES = ['Community', 'Festival', 'Touring'];

export function readCustomFields({customLists = [], customSegments = []}: NonNullable<NetSuiteConfig['syncOptions']>) {
    const named = [
        ...customLists.map(({listName, mapping}) => ({name: listName, mapping})),
        ...customSegments.map(({segmentName, mapping}) => ({name: segmentName, mapping})),
    ];
    return Object.fromEntries(named.map(({name, mapping}) => [name, {as: readMapping(mapping), names: CUSTOM_ENTRIES}]));
}

function readCoding({syncOptions = {}}: NetSuiteConfig) {
    const {enableNewCategories, mapping, syncPeople, syncTax} = syncOptions;
    return {
        categories: {names: ['Airfare', 'Artist fees', 'Lodging', 'Meals', 'Stage rental'], areEnabled: !!enableNewCategories},
        lists: {
            Departments: {as: readMapping(mapping?.departments), names: ['Finance', 'Operations', 'Programming']},
            Classes: {as: readMapping(mapping?.classes), names: ['Events', 'Retail']},
            Locations: {as: readMapping(mapping?.locations), names: ['Boston', 'Halifax', 'Utrecht']},
            Customers: {as: readMapping(mapping?.customers), names: ['City of Boston', 'Lighthouse Museum']},
            Projects: {as: readMapping(mapping?.jobs), names: ['Harbour Lights', 'Winter Market']},
            ...readCustomFields(syncOptions),
        },
        ...(syncPeople && {employees: EMPLOYEES}),
        ...(syncTax && {
            taxes: {
                name: 'Tax',
                defaultCode: 'NETSUITE_TAX',
                rates: {NETSUITE_TAX: {name: 'Purchase tax', value: '13%'}, NETSUITE_NONE: {name: 'Tax exempt', value: '0%'}},
            },
        }),
    };
}

export const netSuite: AccountingSystem<'netsuite'> = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.NETSUITE,
    stages: [NETSUITE_SYNC_CONNECTION, IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_VENDORS, IMPORT_EMPLOYEES, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_TAX_RATES],
    read: ({options}) => ({connection: {verified: true, options: {data: DATA}}, ...readCoding(options.config)}),
});
