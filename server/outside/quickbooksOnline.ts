import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {AccountingEntry, QBOConfig, QBOData} from '@/types';
import {accountingSignIn} from './accountingSignIn';
import {type AccountingSystem, accountingSystem, connectSystem} from './accountingSystem';
import {EMPLOYEES} from './importCoding';

const {IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_TAX_RATES, IMPORT_VENDORS, STARTING_IMPORT_QBO} =
    CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;

const list = (...entries: ReadonlyArray<readonly [glCode: string, name: string]>): AccountingEntry[] =>
    entries.map(([glCode, name]) => ({id: glCode, name, glCode, currency: CONST.CURRENCY.USD}));

const DATA: QBOData = {
    country: 'US',
    homeCurrency: CONST.CURRENCY.USD,
    bankAccounts: list(['1000', 'Operating account'], ['1010', 'Savings']),
    creditCards: list(['2100', 'Corporate card'], ['2110', 'Travel card']),
    journalEntryAccounts: list(['2200', 'Employee reimbursements'], ['2210', 'Accrued expenses']),
    accountPayable: list(['2000', 'Accounts payable']),
    accountsReceivable: list(['1200', 'Accounts receivable']),
    otherCurrentAssetAccounts: list(['1300', 'Undeposited funds']),
    vendors: list(['V-014', 'Corner Coffee'], ['V-027', 'Harbour Printing'], ['V-101', 'Northline Rail'], ['V-230', 'Tidewater Lodging']),
};

const readCoding = ({enableNewCategories, syncClasses, syncCustomers, syncLocations, syncPeople, syncTax}: QBOConfig) => ({
    categories: {names: ['Advertising', 'Bank charges', 'Office supplies', 'Travel and meals'], areEnabled: !!enableNewCategories},
    lists: {
        Classes: {as: syncClasses, names: ['Events', 'Retail', 'Wholesale']},
        'Customers/projects': {as: syncCustomers, names: ['Lighthouse Museum', 'Old Town Festival', 'Pier Nine']},
        Locations: {as: syncLocations, names: ['Boston', 'Portland']},
    },
    ...(syncPeople && {employees: EMPLOYEES}),
    ...(syncTax && {
        taxes: {name: 'Tax', defaultCode: 'QBO_TAX', rates: {QBO_TAX: {name: 'Sales tax', value: '6.25%'}, QBO_NON: {name: 'Non-taxable', value: '0%'}}},
    }),
});

export const quickbooksOnline: AccountingSystem<'quickbooksOnline'> = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.QBO,
    stages: [STARTING_IMPORT_QBO, IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_VENDORS, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_TAX_RATES],
    read: ({config}) => ({connection: {data: DATA}, ...readCoding(config)}),
    pages: [
        accountingSignIn(
            READ_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_ONLINE,
            'quickbooksOnline',
            {harbour: 'Harbour & Lane Ltd', tidewater: 'Tidewater Events Inc'},
            (services, records, policyID, {id, name}) => {
                const exporter = services.accounts.get(records.accountID).login;
                const known = records.policy(policyID).connections?.quickbooksOnline?.config;
                // Whoever only signs in again keeps their settings.
                const settings = known ? {} : {export: {exporter}, autoSync: {enabled: true}, enableNewCategories: true};
                connectSystem(services, records, policyID, quickbooksOnline, {
                    config: {...settings, companyName: name, credentials: {companyID: id, companyName: name}},
                });
            },
        ),
    ],
});
