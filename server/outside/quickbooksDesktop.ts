import {CONST} from '@/CONST';
import type {AccountingEntry, QBDConfig, QBDData} from '@/types';
import type {Services} from '../Services';
import {accountingSetUp, sealPurpose} from './accountingSignIn';
import {type AccountingSystem, accountingSystem, saveConnection} from './accountingSystem';

const {IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_VENDORS, STARTING_IMPORT_QBD} = CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;
const {NONE, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

const SET_UP_PATH = '/dev/quickbooksDesktop';

const list = (...entries: ReadonlyArray<readonly [glCode: string, name: string]>): AccountingEntry[] =>
    entries.map(([glCode, name]) => ({id: `8000${glCode}`, name, glCode, currency: CONST.CURRENCY.USD}));

const DATA: QBDData = {
    bankAccounts: list(['1000', 'Operating account'], ['1050', 'Payroll account']),
    creditCardAccounts: list(['2100', 'Corporate card']),
    journalEntryAccounts: list(['2200', 'Employee reimbursements']),
    payableAccounts: list(['2000', 'Accounts payable']),
    vendors: list(['V-014', 'Corner Coffee'], ['V-027', 'Harbour Printing'], ['V-101', 'Northline Rail']),
};

const readCoding = ({enableNewCategories, importItems, mappings}: QBDConfig) => ({
    categories: {names: ['Advertising', 'Freight', 'Office supplies', 'Travel and meals'], areEnabled: !!enableNewCategories},
    lists: {
        Classes: {as: mappings?.classes, names: ['Events', 'Retail', 'Wholesale']},
        'Customers/projects': {as: mappings?.customers, names: ['Lighthouse Museum', 'Old Town Festival', 'Pier Nine']},
        Items: {as: importItems ? TAG : NONE, names: ['Delivery', 'Hardware', 'Labour']},
    },
});

export const quickbooksDesktop: AccountingSystem<'quickbooksDesktop'> = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.QBD,
    stages: [STARTING_IMPORT_QBD, IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_VENDORS, IMPORT_CUSTOMERS, IMPORT_TAGS],
    read: ({config}) => ({connection: {data: DATA}, ...readCoding(config)}),
    pages: [
        accountingSetUp({
            path: SET_UP_PATH,
            connectionName: 'quickbooksDesktop',
            title: 'Set up the QuickBooks Desktop connector',
            text: 'Let us say that this is the computer with your books: choose the company file to connect.',
            companies: {harbour: 'Harbour & Lane.qbw', tidewater: 'Tidewater Events.qbw'},
            connect: (services, records, policyID) => {
                const exporter = services.accounts.get(records.accountID).login;
                const known = records.policy(policyID).connections?.quickbooksDesktop?.config;
                // Whoever only installs the connector again keeps their settings.
                const config = known ?? {export: {exporter}, autoSync: {enabled: true}, enableNewCategories: true};
                saveConnection(services, records, policyID, quickbooksDesktop, {config});
            },
            // The first sync is started by the app.
            getLastPage: (policyID) => `/workspaces/${policyID}/accounting/quickbooks-desktop/trigger-first-sync`,
        }),
    ],
});

/** The address at which a workspace is connected, on whatever computer it is opened. */
export function getSetUpAddress(services: Services, policyID: string, accountID: number): string {
    return `${SET_UP_PATH}?${new URLSearchParams({purpose: sealPurpose(services, policyID, accountID)})}`;
}
