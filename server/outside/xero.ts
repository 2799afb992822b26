/*
 * Offers two made-up organisations to connect a workspace to, and turns the saved config into the
 * categories, lists and taxes that an import brings. The sign-in page hands the chosen
 * organisation's ID to a callback, which merges it into the config through `connectSystem`. From
 * then on `read` looks up the organisation by that ID and derives the rest from the config's
 * switches. Nothing but the config decides the outcome, so the same config gives the same import.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import type {AccountingEntry, IntegrationEntityMap, XeroConfig} from '@/types';
import {escapeHTML} from '../records/builders';
import {accountingSignIn} from './accountingSignIn';
import {type AccountingSystem, accountingSystem, connectSystem} from './accountingSystem';

const {IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_TAX_RATES, STARTING_IMPORT_XERO} = CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;
const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {TRACKING_CATEGORY_PREFIX} = CONST.XERO_CONFIG;

/**
 * The keys of `trackingCategories` are the IDs that stand after the prefix in the config's
 * mappings, while `name` is what the imported list is called.
 */
type Organization = {name: string; bankAccounts: AccountingEntry[]; trackingCategories: Record<string, {name: string; options: string[]}>};

const {USD} = CONST.CURRENCY;

/** By their IDs. Each keeps books of its own. */
const ORGANIZATIONS: Readonly<Record<string, Organization>> = {
    tidewater: {
        name: 'Tidewater Festival',
        bankAccounts: [
            {id: 'operating', name: 'Operating account', glCode: '090', currency: USD},
            {id: 'cards', name: 'Company cards', glCode: '091', currency: USD},
        ],
        trackingCategories: {
            region: {name: 'Sales region', options: ['East Coast', 'West Coast']},
            stage: {name: 'Stage & sound', options: ['Dock Hall', 'Park Stage']},
        },
    },
    tidewaterShop: {
        name: 'Tidewater Shop',
        bankAccounts: [{id: 'till', name: 'Shop account', glCode: '090', currency: USD}],
        trackingCategories: {counter: {name: 'Counter', options: ['Online', 'Pier']}},
    },
};

/**
 * A config without a `tenantID`, or with one that isn't in the table, falls back to the first
 * organisation. The result is the table's own object, which `readCoding` relies on when it
 * compares by identity.
 */
const getOrganization = ({tenantID}: XeroConfig) => ORGANIZATIONS[tenantID ?? ''] ?? ORGANIZATIONS.tidewater;

/** The system's names come with character references. */
const toEntries = (named: Readonly<Record<string, {name: string}>>): AccountingEntry[] =>
    Object.entries(named).map(([id, {name}]) => ({id, name: escapeHTML(name)}));

/** The accounts that were chosen are those of the organisation, so another one begins without. */
export function chooseOrganization(config: XeroConfig | undefined, tenantID: string): MergeInput<XeroConfig> {
    // True only if an organisation was chosen before and it is a different one. Going from
    // `tidewater` to `tidewaterShop` adds the nulls, so an account such as `cards` isn't carried
    // over. A first choice or the same choice again gives just the `tenantID`, since spreading
    // `false` adds nothing.
    const isOther = !!config?.tenantID && config.tenantID !== tenantID;
    const withoutAccounts = {export: {nonReimbursableAccount: null}, sync: {reimbursementAccountID: null, invoiceCollectionsAccountID: null}};
    return {tenantID, ...(isOther && withoutAccounts)};
}

/** The contact's own default is neither a tag nor a report field. */
function readMapping({importTrackingCategories, mappings}: XeroConfig, id: string): IntegrationEntityMap {
    // With the import switched off this is falsy whatever the mappings say, so a mapping that is
    // still saved has no effect and the result is `NONE`.
    const mapping = importTrackingCategories && mappings?.[`${TRACKING_CATEGORY_PREFIX}${id}`];
    return mapping === TAG || mapping === REPORT_FIELD ? mapping : NONE;
}

function readCoding(config: XeroConfig) {
    // The categories of all organisations are listed, not just the current one's, so that those of
    // the others are named with `NONE`. With `tidewaterShop` chosen, Counter follows its mapping,
    // while "Sales region" and "Stage & sound" get `NONE`. The lists are keyed by name, so a name
    // used by two organisations would keep only the later entry.
    const current = getOrganization(config);
    // What came from another organisation goes.
    const tracking = Object.values(ORGANIZATIONS).flatMap((organization) =>
        Object.entries(organization.trackingCategories).map(([id, {name, options}]) => [
            name,
            {as: organization === current ? readMapping(config, id) : NONE, names: options},
        ]),
    );
    // Categories and customers are given even when they are switched off, with the switch beside
    // them. Taxes differ: without `importTaxRates` the key is left out altogether.
    return {
        categories: {names: ['Advertising', 'Artist fees', 'Insurance', 'Printing'], areEnabled: !!config.enableNewCategories},
        lists: {...Object.fromEntries(tracking), Customers: {as: config.importCustomers ? TAG : NONE, names: ['City of Boston', 'Lighthouse Museum']}},
        ...(config.importTaxRates && {
            taxes: {name: 'Tax', defaultCode: 'OUTPUT', rates: {OUTPUT: {name: 'Sales tax', value: '6.25%'}, NONE: {name: 'Tax exempt', value: '0%'}}},
        }),
    };
}

export const xero: AccountingSystem<'xero'> = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.XERO,
    stages: [STARTING_IMPORT_XERO, IMPORT_ACCOUNTS, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS, IMPORT_TAX_RATES],
    // Names under `connection` go through `toEntries` and are escaped, but `readCoding` uses them
    // plain, so "Stage & sound" is written in two ways within one result.
    read: ({config}) => {
        const {bankAccounts = [], trackingCategories = {}} = getOrganization(config) ?? {};
        return {
            connection: {data: {tenants: toEntries(ORGANIZATIONS), bankAccounts, trackingCategories: toEntries(trackingCategories)}},
            ...readCoding(config),
        };
    },
    pages: [
        accountingSignIn(
            READ_COMMANDS.CONNECT_POLICY_TO_XERO,
            'xero',
            Object.fromEntries(Object.entries(ORGANIZATIONS).map(([id, {name}]) => [id, name])),
            (services, records, policyID, {id}) => {
                const exporter = services.accounts.get(records.accountID).login;
                // Has to be read before `connectSystem` below is given the new config, as it tells
                // a first connection from a repeated one.
                const known = records.policy(policyID).connections?.xero?.config;
                // Whoever only signs in again keeps their settings.
                const settings = known ? {} : {export: {exporter}, autoSync: {enabled: true}, enableNewCategories: true};
                // On a first connection the defaults and the `tenantID` go in together. Later only
                // what `chooseOrganization` gives is passed, so the exporter and the switches stay
                // out of it. `xero` is named within its own initialiser, which works only because
                // this callback runs after that has finished.
                connectSystem(services, records, policyID, xero, {config: {...settings, ...chooseOrganization(known, id)}});
            },
        ),
    ],
});
