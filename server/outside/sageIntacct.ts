/*
 * Stands in for a company in Sage Intacct and hands its contents to the shared accounting code.
 * The company's own data is constant, while the coding depends on the workspace's configuration:
 * readCoding turns mappings, entity, export type and tax setting into categories, lists, employees
 * and rates. The read function joins both parts into one result. A small page besides serves the
 * package that is to be installed.
 */
import {CONST} from '@/CONST';
import type {AccountingEntry, IntegrationEntityMap, SageIntacctConfig, SageIntacctData} from '@/types';
import {type AccountingSystem, accountingSystem} from './accountingSystem';
import {EMPLOYEES} from './importCoding';

const {IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_EMPLOYEES, IMPORT_TAGS, IMPORT_TAX_RATES, IMPORT_VENDORS, SAGE_INTACCT_SYNC_CHECK_CONNECTION} =
    CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;
const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {EXPENSE_REPORT} = CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE;

/**
 * Keeps the tables below short: ['1000', 'Operating account'] becomes {id: '1000', name:
 * 'Operating account'}.
 */
const list = (...entries: ReadonlyArray<readonly [id: string, name: string]>): AccountingEntry[] => entries.map(([id, name]) => ({id, name}));

/** By the IDs of the entities. Each part of the company has places of its own. */
const LOCATIONS: Readonly<Record<string, readonly string[]>> = {'100': ['Boston', 'Portland'], '200': ['Halifax', 'Toronto']};
/**
 * For a company without a chosen entity: Boston, Portland, Halifax and Toronto.
 */
const ALL_LOCATIONS = Object.values(LOCATIONS).flat();

const DATA: SageIntacctData = {
    bankAccounts: list(['1000', 'Operating account'], ['1010', 'Payroll account']),
    creditCards: list(['2100', 'Corporate card'], ['2110', 'Travel card']),
    entities: list(['100', 'United States'], ['200', 'Canada']),
    vendors: list(['V-014', 'Corner Coffee'], ['V-027', 'Harbour Printing'], ['V-101', 'Northline Rail'], ['V-230', 'Tidewater Lodging']).map((vendor) => ({
        ...vendor,
        value: vendor.name,
    })),
    taxSolutionIDs: ['Canadian sales tax', 'US sales tax'],
};

/** An employee's own default is neither a tag nor a report field. */
const readMapping = (mapping: string | undefined): IntegrationEntityMap => (mapping === TAG || mapping === REPORT_FIELD ? mapping : NONE);

/** What a customer has defined holds the same entries, whatever it is called. */
const DIMENSION_ENTRIES = ['Community', 'Festival', 'Touring'];

/**
 * Works from the configuration alone and changes nothing, so the same settings give the same
 * coding.
 */
function readCoding({entity, export: exported, importEmployees, mappings, tax}: SageIntacctConfig) {
    // Entity '200' gives Halifax and Toronto. An entity that is unset or not in the table gives
    // all four places. The check for an own property keeps inherited names such as 'constructor'
    // from being taken for an entity.
    const locations = (entity !== undefined && Object.hasOwn(LOCATIONS, entity) && LOCATIONS[entity]) || ALL_LOCATIONS;
    // Makes pairs for Object.fromEntries below, so that a dimension 'a/b' mapped to TAG becomes a
    // list 'a/b' with the three shared entries.
    const dimensions = (mappings?.dimensions ?? []).map(({dimension, mapping}) => [dimension, {as: readMapping(mapping), names: DIMENSION_ENTRIES}]);
    // Expense reports are coded by kinds of expense, any other export by numbered accounts.
    const names =
        exported?.reimbursable === EXPENSE_REPORT
            ? ['Airfare', 'Lodging', 'Meals', 'Mileage']
            : ['6100 Office supplies', '6200 Travel', '6300 Meals', '6400 Marketing'];
    // The five standard lists are present even when they are not mapped, and are then marked NONE.
    // Employees and taxes are different: their keys are missing altogether unless the
    // configuration asks for them, since spreading false or undefined adds nothing.
    return {
        categories: {names, areEnabled: true},
        lists: {
            Departments: {as: readMapping(mappings?.departments), names: ['Finance', 'Operations', 'Programming']},
            Classes: {as: readMapping(mappings?.classes), names: ['Events', 'Retail']},
            Locations: {as: readMapping(mappings?.locations), names: locations},
            Customers: {as: readMapping(mappings?.customers), names: ['City of Boston', 'Lighthouse Museum']},
            Projects: {as: readMapping(mappings?.projects), names: ['Harbour Lights', 'Winter Market']},
            ...Object.fromEntries(dimensions),
        },
        ...(importEmployees && {employees: EMPLOYEES}),
        ...(tax?.syncTax && {
            taxes: {
                name: 'Tax',
                defaultCode: 'INTACCT_TAX',
                rates: {INTACCT_TAX: {name: 'Purchase tax', value: '6.25%'}, INTACCT_NONE: {name: 'Tax exempt', value: '0%'}},
            },
        }),
    };
}

/** What is installed in Sage Intacct, in outline. */
const PACKAGE = '<?xml version="1.0" encoding="UTF-8"?>\n<customERPPackage><customObjects/></customERPPackage>\n';

export const sageIntacct: AccountingSystem<'intacct'> = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT,
    stages: [SAGE_INTACCT_SYNC_CHECK_CONNECTION, IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_VENDORS, IMPORT_EMPLOYEES, IMPORT_TAGS, IMPORT_TAX_RATES],
    // The connection's data is the same whatever the configuration says; only the coding follows
    // the settings.
    read: ({config}) => ({connection: {data: DATA}, ...readCoding(config)}),
    pages: [{path: new URL(CONST.SAGE_INTACCT_PACKAGE_URL).pathname, open: () => ({html: PACKAGE})}],
});
