import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund/types';
import type {IntegrationEntityMap, Policy, PolicyReportField, PolicyTagList, PolicyTagLists, PolicyTags, TaxRates} from '@/types';
import type {Records} from '../records/Records';
import {noteOfBooks, readBooksNotes} from '../records/workspaces/booksNotes';
import {getCategories, getOwn, getTagListsOf} from '../records/workspaces/coding';
import {addMembers} from '../records/workspaces/workspace';
import {changeCategories, changeTagLists, changeWorkspace, moveTagsUp} from '../records/workspaces/workspaceRules';

const {REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {ADVANCED, BASIC} = CONST.POLICY.APPROVAL_MODE;

/** What an accounting system gives its workspace to code expenses with. */
export type AccountingCoding = {
    /** The system's chart of accounts. New ones are switched on if the workspace wants that. */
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
type ImportedTaxes = NonNullable<AccountingCoding['taxes']>;

/** Entries from outside have an ID there. Those that the workspace has made itself stay as they are. */
const listImported = (tags: PolicyTags): string[] => Object.keys(tags).filter((name) => tags[name]?.externalID);

/** A list goes with its last tag. */
function withoutImported({tags}: PolicyTagList): MergeInput<PolicyTagLists>[string] {
    const imported = listImported(tags);
    return imported.length === Object.keys(tags).length ? null : {importedAs: null, tags: Object.fromEntries(imported.map((name) => [name, null]))};
}

/**
 * The system's tags that the list lacks, and without those that the system no longer has. A list that has nothing else was imported earlier, before the
 * system was disconnected.
 */
function listNews(old: PolicyTagList | undefined, names: readonly string[]): MergeInput<PolicyTags> {
    const added = names.filter((name) => !getOwn(old?.tags, name));
    const isFromEarlier = added.length === 0 && Object.keys(old?.tags ?? {}).length === names.length;
    const returning = isFromEarlier ? names.filter((name) => !getOwn(old?.tags, name)?.externalID) : [];
    const gone = listImported(old?.tags ?? {}).filter((name) => !names.includes(name));
    return Object.fromEntries([
        ...gone.map((name) => [name, null] as const),
        ...added.map((name) => [name, {name, enabled: true, externalID: name}] as const),
        ...returning.map((name) => [name, {externalID: name}] as const),
    ]);
}

/** What the workspace calls one of the system's lists. Somebody may have renamed it, or given its name to another of them. */
function findListName(known: PolicyTagLists, systemName: string): string {
    const renamed = Object.keys(known).find((name) => known[name]?.importedAs === systemName);
    return renamed ?? (getOwn(known, systemName)?.importedAs ? `${systemName} 2` : systemName);
}

function importTags(records: Records, policyID: string, lists: Lists, now: string): void {
    const known = getTagListsOf(records, policyID);
    const change: MergeInput<PolicyTagLists> = {};
    let orderWeight = Math.max(-1, ...Object.values(known).map((list) => list.orderWeight)) + 1;
    for (const [systemName, {as, names}] of Object.entries(lists)) {
        const name = findListName(known, systemName);
        // Lists that a customer has defined can be called anything.
        const old = getOwn(known, name);
        const tags = as === TAG ? listNews(old, names) : {};
        if (as !== TAG && old && listImported(old.tags).length > 0) {
            change[name] = withoutImported(old);
        } else if (Object.keys(tags).length > 0) {
            change[name] = old ? {tags} : {name, orderWeight, required: false, tags, ...(name !== systemName && {importedAs: systemName})};
            orderWeight += 1;
        }
    }
    if (Object.keys(change).length === 0) {
        return;
    }
    const [first, ...others] = Object.entries(known);
    if (first && others.length === 0 && Object.keys(first[1].tags).length === 0 && !Object.hasOwn(change, first[0])) {
        // The empty list that a workspace begins with would be a level on which nobody can choose anything.
        change[first[0]] = null;
    }
    const gone = Object.keys(change).filter((name) => change[name] === null);
    moveTagsUp(records, policyID, gone);
    changeTagLists(records, policyID, change, now);
    const count = Object.values(getTagListsOf(records, policyID)).filter(({tags}) => Object.keys(tags).length > 0).length;
    changeWorkspace(records, policyID, {areTagsEnabled: count > 0, hasMultipleTagLists: count > 1}, now);
}

type ListField = {fieldID: string; name: string; names: readonly string[]; orderWeight: number; former: PolicyReportField | undefined};

/** What the workspace's admins have chosen of it stays: the value that a report begins with, and those that nobody is offered. */
function buildField({fieldID, name, names, orderWeight, former}: ListField): PolicyReportField {
    const {defaultValue = '', disabledOptions = [], values = []} = former ?? {};
    return {
        fieldID,
        name,
        type: CONST.REPORT_FIELD_TYPES.LIST,
        target: CONST.REPORT.TYPE.EXPENSE,
        orderWeight,
        deletable: true,
        defaultValue: names.includes(defaultValue) ? defaultValue : '',
        values: [...names],
        disabledOptions: names.map((one) => !!disabledOptions[values.indexOf(one)]),
        externalIDs: [...names],
        keys: [...names],
    };
}

const isImported = ({externalIDs}: PolicyReportField) => !!externalIDs?.length;

/** The field that the system's list has become, also when that was before the system was disconnected. Others of its name are the workspace's own. */
function findField(fields: readonly PolicyReportField[], name: string, names: readonly string[]): PolicyReportField | undefined {
    const ofName = fields.filter((field) => field.name === name);
    const hasSameValues = ({values = []}: PolicyReportField) => values.length === names.length && names.every((one) => values.includes(one));
    return ofName.find(isImported) ?? ofName.find(hasSameValues);
}

function importReportFields(records: Records, policyID: string, lists: Lists, now: string): void {
    const known = records.store.getPolicy(policyID)?.fieldList ?? {};
    const fieldList: MergeInput<NonNullable<Policy['fieldList']>> = {};
    let isNew = false;
    for (const [index, [name, {as, names}]] of Object.entries(lists).entries()) {
        const former = findField(Object.values(known), name, names);
        const wasImported = !!former && isImported(former);
        if (as === REPORT_FIELD) {
            const usualID = `field_id_${name.toUpperCase()}`;
            const fieldID = former?.fieldID ?? (Object.hasOwn(known, usualID) ? `${usualID}_IMPORTED` : usualID);
            fieldList[fieldID] = buildField({fieldID, name, names, orderWeight: index + 1, former});
            isNew ||= !wasImported;
        } else if (wasImported) {
            fieldList[former.fieldID] = null;
        }
    }
    if (Object.keys(fieldList).length > 0) {
        // Whoever has switched the feature off since wants none of them.
        changeWorkspace(records, policyID, {fieldList, ...(isNew && {areReportFieldsEnabled: true})}, now);
    }
}

/** Whoever isn't a member yet becomes one, and hands their reports to their manager, who would get none while one person approves for all. */
function inviteEmployees(records: Records, policyID: string, employees: readonly Employee[], now: string): void {
    const policy = records.store.getPolicy(policyID);
    const {accounts} = records.store;
    // Somebody may have another first address by now, under which they are a member already.
    const members = employees
        .map(({login, manager = ''}) => ({...accounts.ensure(login), submitsTo: (accounts.findByLogin(manager)?.login ?? manager) || policy?.approver}))
        .filter(({login}) => !Object.hasOwn(policy?.employeeList ?? {}, login));
    if (policy && members.length > 0) {
        addMembers(records, policy, members, now);
        if (policy.approvalMode === BASIC && members.some(({submitsTo}) => submitsTo !== policy.approver)) {
            changeWorkspace(records, policyID, {approvalMode: ADVANCED}, now);
        }
    }
}

/**
 * From the first import on the system's rates count, and its default. The workspace's own are switched off, as the books don't know them: past expenses
 * name them still.
 */
function importTaxes(records: Records, policyID: string, {name, rates, defaultCode}: ImportedTaxes, now: string): void {
    const {tax, taxRates} = records.store.getPolicy(policyID) ?? {};
    const isFirst = !readBooksNotes(records.store, policyID)?.ownTaxes;
    const codes = new Set([...Object.keys(taxRates?.taxes ?? {}), ...Object.keys(rates)]);
    const taxes = [...codes].map((code) => [code, {...getOwn(rates, code), ...(isFirst && {isDisabled: !getOwn(rates, code)})}]);
    const defaults = isFirst && {defaultExternalID: defaultCode, foreignTaxDefault: defaultCode};
    if (isFirst) {
        noteOfBooks(records.store, policyID, {ownTaxes: {tax, taxRates}});
    }
    changeWorkspace(records, policyID, {tax: {trackingEnabled: true}, taxRates: {name, ...defaults, taxes: Object.fromEntries(taxes)}}, now);
}

/** The workspace's own taxes are again as they were. One that had no rates keeps the system's, for when it wants taxes. */
export function endTaxes(records: Records, policyID: string, now: string): void {
    const {ownTaxes} = readBooksNotes(records.store, policyID) ?? {};
    if (!ownTaxes) {
        return;
    }
    const own: TaxRates = ownTaxes.taxRates?.taxes ?? {};
    const codes = Object.keys(records.store.getPolicy(policyID)?.taxRates?.taxes ?? {});
    const taxes = codes.map((code) => [code, {...getOwn(own, code), isDisabled: getOwn(own, code)?.isDisabled ?? !getOwn(own, code)}]);
    const taxRates = Object.keys(own).length > 0 && {taxRates: {...ownTaxes.taxRates, taxes: Object.fromEntries(taxes)}};
    noteOfBooks(records.store, policyID, {ownTaxes: undefined});
    changeWorkspace(records, policyID, {tax: {trackingEnabled: !!ownTaxes.tax?.trackingEnabled}, ...taxRates}, now);
}

/** Brings the entries into the workspace. What came before and is no longer wanted goes. */
export function importCoding(records: Records, policyID: string, {categories, lists = {}, taxes, employees = []}: AccountingCoding, now: string): void {
    inviteEmployees(records, policyID, employees, now);
    if (categories) {
        const known = getCategories(records, policyID);
        const news = categories.names
            .filter((name) => !getOwn(known, name)?.externalID)
            .map((name) => [name, {externalID: name, ...(!getOwn(known, name) && {name, enabled: categories.areEnabled})}]);
        // The workspace may have had one before the system did, with limits of its own. It can be deleted by hand from now on.
        const gone = Object.keys(known).filter((name) => known[name]?.externalID && !categories.names.includes(name));
        changeCategories(records, policyID, Object.fromEntries([...news, ...gone.map((name) => [name, {externalID: null}])]), now);
    }
    importTags(records, policyID, lists, now);
    importReportFields(records, policyID, lists, now);
    if (taxes) {
        importTaxes(records, policyID, taxes, now);
    }
}

/** What a system has brought stays when it is disconnected, for expenses name it. From then on it is the workspace's own. */
export function keepCoding(records: Records, policyID: string): void {
    const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
    const forget = (entries: Readonly<Record<string, {externalID?: string}>>) =>
        Object.fromEntries(Object.keys(entries).flatMap((name) => (entries[name]?.externalID ? [[name, {externalID: null}]] : [])));
    const lists = Object.entries(getTagListsOf(records, policyID)).map(([name, {tags}]) => [name, {tags: forget(tags)}]);
    const fields = Object.entries(records.store.getPolicy(policyID)?.fieldList ?? {}).filter(([, field]) => field.externalIDs?.length);
    records.merge(memberKey(POLICY_CATEGORIES, policyID), forget(getCategories(records, policyID)));
    if (lists.length > 0) {
        records.merge(memberKey(POLICY_TAGS, policyID), Object.fromEntries(lists));
    }
    if (fields.length > 0) {
        records.merge(memberKey(POLICY, policyID), {fieldList: Object.fromEntries(fields.map(([fieldID]) => [fieldID, {externalIDs: []}]))});
    }
}
