import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import type {IntegrationEntityMap, Policy, PolicyReportField, PolicyTagLists, TaxRates} from '@/types';
import type {Records} from '../records/Records';
import {getCategories, getTagListsOf} from '../records/workspaces/coding';
import {addMembers} from '../records/workspaces/workspace';
import {changeCategories, changeTagLists, changeWorkspace} from '../records/workspaces/workspaceRules';

const {REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/** What an accounting system gives its workspace to code expenses with. */
export type AccountingCoding = {
    /** Its chart of accounts. New ones are switched on if the workspace wants that. */
    categories?: {names: readonly string[]; areEnabled: boolean};
    /** Lists that become tags or report fields, as the workspace has chosen, by the names that they get. */
    lists?: Readonly<Record<string, {as: IntegrationEntityMap | undefined; names: readonly string[]}>>;
    /** Absent while the workspace doesn't want them. */
    taxes?: {name: string; rates: TaxRates; defaultCode: string};
    /** Absent while the workspace doesn't invite them. */
    employees?: readonly Employee[];
};

/** Who works for the company, with the login of their manager there. */
type Employee = {login: string; manager?: string};

/** The same people work there, whatever system keeps the books. */
export const EMPLOYEES: readonly Employee[] = [{login: 'greta.vance@example.com'}, {login: 'piet.moreau@example.com', manager: 'greta.vance@example.com'}];

type Lists = NonNullable<AccountingCoding['lists']>;

/** Entries from outside have an ID there. Those that the workspace has made itself stay as they are. */
const isImported = ({tags}: PolicyTagLists[string]) => Object.values(tags).length > 0 && Object.values(tags).every(({externalID}) => !!externalID);

function importTags(records: Records, policyID: string, lists: Lists, now: string): void {
    const known = getTagListsOf(records, policyID);
    const change: MergeInput<PolicyTagLists> = {};
    let orderWeight = Math.max(-1, ...Object.values(known).map((list) => list.orderWeight)) + 1;
    for (const [name, {as, names}] of Object.entries(lists)) {
        // Lists that a customer has defined can be called anything.
        const old = Object.hasOwn(known, name) ? known[name] : undefined;
        const added = names.filter((tag) => !old || !Object.hasOwn(old.tags, tag)).map((tag) => [tag, {name: tag, enabled: true, externalID: tag}]);
        if (as !== TAG) {
            Object.assign(change, old && isImported(old) && {[name]: null});
        } else if (added.length > 0) {
            const tags = Object.fromEntries(added);
            change[name] = old ? {tags} : {name, orderWeight, required: false, tags};
            orderWeight += 1;
        }
    }
    if (Object.keys(change).length === 0) {
        return;
    }
    changeTagLists(records, policyID, change, now);
    const count = Object.values(getTagListsOf(records, policyID)).filter(({tags}) => Object.keys(tags).length > 0).length;
    changeWorkspace(records, policyID, {areTagsEnabled: count > 0, hasMultipleTagLists: count > 1}, now);
}

function buildField(name: string, names: readonly string[], orderWeight: number): PolicyReportField {
    return {
        ...{fieldID: `field_id_${name.toUpperCase()}`, name, type: CONST.REPORT_FIELD_TYPES.LIST, defaultValue: '', orderWeight, deletable: true},
        values: [...names],
        disabledOptions: names.map(() => false),
        externalIDs: [...names],
        keys: [...names],
    };
}

function importReportFields(records: Records, policyID: string, lists: Lists, now: string): void {
    const known = records.store.getPolicy(policyID)?.fieldList ?? {};
    const fieldList: MergeInput<NonNullable<Policy['fieldList']>> = {};
    Object.entries(lists).forEach(([name, {as, names}], index) => {
        const field = buildField(name, names, index + 1);
        if (as === REPORT_FIELD) {
            fieldList[field.fieldID] = field;
        } else if (known[field.fieldID]) {
            fieldList[field.fieldID] = null;
        }
    });
    if (Object.keys(fieldList).length > 0) {
        const areSome = Object.values(fieldList).some(Boolean);
        changeWorkspace(records, policyID, {fieldList, ...(areSome && {areReportFieldsEnabled: true})}, now);
    }
}

/** Whoever isn't a member yet becomes one, and hands their reports to their manager. */
function inviteEmployees(records: Records, policyID: string, employees: readonly Employee[], now: string): void {
    const policy = records.store.getPolicy(policyID);
    const invited = employees.filter(({login}) => !Object.hasOwn(policy?.employeeList ?? {}, login));
    if (policy && invited.length > 0) {
        const members = invited.map(({login, manager}) => ({...records.store.accounts.ensure(login), submitsTo: manager ?? policy.approver}));
        addMembers(records, policy, members, now);
    }
}

/** Brings the entries into the workspace. What came before and is no longer wanted goes. */
export function importCoding(records: Records, policyID: string, {categories, lists = {}, taxes, employees = []}: AccountingCoding, now: string): void {
    inviteEmployees(records, policyID, employees, now);
    if (categories) {
        const known = getCategories(records, policyID);
        const added = categories.names
            .filter((name) => !Object.hasOwn(known, name))
            .map((name) => [name, {name, enabled: categories.areEnabled, externalID: name}]);
        changeCategories(records, policyID, Object.fromEntries(added), now);
    }
    importTags(records, policyID, lists, now);
    importReportFields(records, policyID, lists, now);
    if (taxes) {
        const {name, rates, defaultCode} = taxes;
        const {taxRates} = records.store.getPolicy(policyID) ?? {};
        const defaults = taxRates?.taxes?.[taxRates.defaultExternalID] ? {} : {defaultExternalID: defaultCode, foreignTaxDefault: defaultCode};
        changeWorkspace(records, policyID, {tax: {trackingEnabled: true}, taxRates: {name, ...defaults, taxes: rates}}, now);
    }
}
