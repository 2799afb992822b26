/*
 * Tells, for commands that send a list or several fields at once, which record they change and
 * what their parameters would be for a given state of it. `findWholeCommand` looks a command up in
 * one table per kind of record and hands back the record's key and a function that describes it.
 * `rememberUnchanged` describes the record before the change is stored, and `completeParameters`
 * describes it again just before sending. The two results are compared by parameter name and those
 * that differ go through `mergeChange`, so a description has to give the same shape both times.
 */
import {type CommandParameters, WRITE_COMMANDS, type WriteCommand} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund';
import {getDefaultApprover, withoutMarks} from '@/libs/model/PolicyUtils';
import {getAttendees} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {
    CustomUnit,
    NetSuiteConfig,
    OfflineFeedback,
    PersonalDetailsList,
    Policy,
    PolicyCategories,
    PolicyReportField,
    PrivatePersonalDetails,
    Report,
    Transaction,
} from '@/types';

// Commands that carry a whole list, or several fields, of which people change one at a time. What nobody has changed is filled in when they are
// sent, so that it undoes nothing that others have changed by then. Each says here what its parameters would be if nothing were changed; those
// that travel as JSON are given as they are before that.

/** What commands say of a record. */
type Descriptions<Value> = {
    /**
     * A parameter that a description leaves out is never compared, so it goes out as the request
     * has it.
     */
    [Name in WriteCommand]?: (record: Value, parameters: CommandParameters[Name]) => {[Parameter in keyof CommandParameters[Name]]?: unknown};
};

const getUnitID = (json: string): string => (JSON.parse(json) as CustomUnit).customUnitID;

/**
 * Only the ID is taken from the parameter; all else comes from the record. That is why the same
 * request can describe the unit both before the change and now.
 */
const describeUnit = ({customUnits}: Policy, {customUnit}: {customUnit: string}) => ({customUnit: withoutMarks(customUnits?.[getUnitID(customUnit)])});

function describeRates({customUnits}: Policy, {customUnitID, customUnitRateArray}: {customUnitID: string; customUnitRateArray: string}) {
    const rates = customUnits?.[customUnitID]?.rates ?? {};
    const changed: Array<{customUnitRateID: string}> = JSON.parse(customUnitRateArray);
    // A rate that the policy lacks is left out, not given as a hole. If rates A and B are named
    // and B has been removed meanwhile, the later description holds A alone, and `mergeLists`
    // takes B for removed.
    return {customUnitRateArray: changed.flatMap(({customUnitRateID: id}) => (rates[id] ? [withoutMarks(rates[id])] : []))};
}

/**
 * The policy keeps its fields under keys, while the parameter is a list. With a, b and c before, a
 * and c in a request that deletes b, and a new d by now, the merge gives a, c and d.
 */
const listReportFields = ({fieldList}: Policy) => Object.values(withoutMarks(fieldList ?? {}));

function describeReportField(policy: Policy, {reportFields}: {reportFields: string}) {
    const changed = new Set((JSON.parse(reportFields) as PolicyReportField[]).map(({fieldID}) => fieldID));
    // Fields that the request doesn't name are left out, so what others do to them doesn't alter
    // this parameter. The order is that of the policy, not of the request.
    return {reportFields: listReportFields(policy).filter(({fieldID}) => changed.has(fieldID))};
}

/**
 * Without a connection this is an empty object, so callers can take fields from it unchecked.
 */
const getNetSuite = ({connections}: Policy): NetSuiteConfig & OfflineFeedback => connections?.netsuite?.options?.config ?? {};

/** The marks of these entries stand beside the list, under their places in it. */
function listCustomFields(policy: Policy, kind: 'customLists' | 'customSegments'): unknown[] {
    const {syncOptions, pendingFields} = getNetSuite(policy);
    const entries: readonly unknown[] = syncOptions?.[kind] ?? [];
    // `place` has to be the index in the unfiltered list, as the marks are stored by it. With a
    // DELETE mark under `customLists_1`, the lists x, y, z become x, z.
    return entries.filter((_entry, place) => pendingFields?.[`${kind}_${place}`] !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
}

const OF_WORKSPACES: Descriptions<Policy> = {
    [WRITE_COMMANDS.UPDATE_WORKSPACE_GENERAL_SETTINGS]: ({name, outputCurrency}) => ({workspaceName: name, currency: outputCurrency}),
    // The fixed `false` is the same in both descriptions, so it never counts as changed by others,
    // and a merge keeps what the request says.
    [WRITE_COMMANDS.SET_WORKSPACE_APPROVAL_MODE]: (policy) => ({
        value: {approver: getDefaultApprover(policy), approvalMode: policy.approvalMode, isAutoApprovalEnabled: false},
    }),
    [WRITE_COMMANDS.SET_POLICY_PROHIBITED_EXPENSES]: ({prohibitedExpenses = {}}) => ({prohibitedExpenses: withoutMarks(prohibitedExpenses)}),

    [WRITE_COMMANDS.ENABLE_DISTANCE_REQUEST_TAX]: describeUnit,
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_UNIT]: describeUnit,
    [WRITE_COMMANDS.UPDATE_WORKSPACE_CUSTOM_UNIT]: describeUnit,
    [WRITE_COMMANDS.SET_POLICY_DISTANCE_RATES_ENABLED]: describeRates,
    [WRITE_COMMANDS.UPDATE_DISTANCE_TAX_CLAIMABLE_VALUE]: describeRates,
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_NAME]: describeRates,
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_RATE_VALUE]: describeRates,
    [WRITE_COMMANDS.UPDATE_POLICY_DISTANCE_TAX_RATE_VALUE]: describeRates,

    // It names the fields that stay
    [WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD]: (policy) => ({reportFields: listReportFields(policy)}),
    [WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: describeReportField,
    [WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: describeReportField,
    [WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE]: describeReportField,
    [WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE]: describeReportField,

    [WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR]: ({connections}) => {
        // The defaults also cover a missing connection: `JSON.stringify` gives no text for
        // `undefined`. As the results are strings, such as 'false', `isJSON` doesn't have them
        // parsed.
        const {autoCreateVendor = false, nonReimbursableBillDefaultVendor = ''} = connections?.quickbooksOnline?.config ?? {};
        // Plain values are compared in the form in which they travel.
        return {autoCreateVendor: JSON.stringify(autoCreateVendor), nonReimbursableBillDefaultVendor: JSON.stringify(nonReimbursableBillDefaultVendor)};
    },
    // `isJSON` goes by the type of the description, so the empty object lets the parameter be
    // parsed even when no status is set.
    [WRITE_COMMANDS.UPDATE_XERO_EXPORT_BILL_STATUS]: ({connections}) => ({settingValue: connections?.xero?.config?.export?.billStatus ?? {}}),
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING]: (policy) => {
        const {customers, jobs} = getNetSuite(policy).syncOptions?.mapping ?? {};
        // These are compared one by one: if somebody else has changed only the jobs,
        // `customersMapping` goes out untouched.
        return {customersMapping: customers, jobsMapping: jobs};
    },
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS]: (policy) => ({customLists: listCustomFields(policy, 'customLists')}),
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS]: (policy) => ({customSegments: listCustomFields(policy, 'customSegments')}),
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION]: ({connections}) => ({dimensions: connections?.intacct?.config?.mappings?.dimensions ?? []}),
};

const OF_CATEGORIES: Descriptions<PolicyCategories> = {
    [WRITE_COMMANDS.SET_POLICY_CATEGORY_MAX_AMOUNT]: (categories, {categoryName}) => {
        // Defaults replace only `undefined`, so an amount stored as `null` stays `null`, and a
        // category that isn't there is described like one without a limit.
        const {maxExpenseAmount = null, expenseLimitType = CONST.POLICY.EXPENSE_LIMIT_TYPES.EXPENSE} = categories[categoryName] ?? {};
        return {maxExpenseAmount, expenseLimitType};
    },
};

const OF_EXPENSES: Descriptions<Transaction> = {
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_ATTENDEES]: (transaction) => ({attendees: getAttendees(transaction)}),
};

const OF_PEOPLE: Descriptions<PersonalDetailsList> = {
    [WRITE_COMMANDS.UPDATE_DISPLAY_NAME]: (people) => {
        // The record holds many people; only one's own entry is described. The account ID is asked
        // for at each call, not when the table is built.
        const {firstName = '', lastName = ''} = people[getCurrentUserAccountID()] ?? {};
        return {firstName, lastName};
    },
};

const OF_ONESELF: Descriptions<PrivatePersonalDetails> = {
    [WRITE_COMMANDS.UPDATE_LEGAL_NAME]: ({legalFirstName = '', legalLastName = ''}) => ({legalFirstName, legalLastName}),
};

const OF_REPORTS: Descriptions<Report> = {
    // The title is stored as `reportName` but sent as `htmlTitle`; the keys here have to be the
    // names in the request.
    [WRITE_COMMANDS.EDIT_TASK]: ({reportName = '', description = ''}) => ({htmlTitle: reportName, description}),
};

type Parameters = Readonly<Record<string, unknown>>;

/** The record that a command changes, and its description for that command. */
export type WholeCommand = {key: KorundKey<unknown>; describe: (record: unknown) => Record<string, unknown>};

/** Nothing for commands that say no more than what has been changed. */
export function findWholeCommand(command: string, parameters: Parameters): WholeCommand | undefined {
    const {POLICY, POLICY_CATEGORIES, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
    // Keys are made by functions so that only the table that matches reads its ID from the
    // parameters. The same parameters have to lead to the same record when a write is queued and
    // when it is sent.
    const places: ReadonlyArray<[Descriptions<never>, () => KorundKey<unknown>]> = [
        [OF_WORKSPACES, () => memberKey(POLICY, String(parameters.policyID))],
        [OF_CATEGORIES, () => memberKey(POLICY_CATEGORIES, String(parameters.policyID))],
        [OF_EXPENSES, () => memberKey(TRANSACTION, String(parameters.transactionID))],
        [OF_REPORTS, () => memberKey(REPORT, String(parameters.taskReportID))],
        [OF_PEOPLE, () => KORUNDKEYS.PERSONAL_DETAILS_LIST],
        [OF_ONESELF, () => KORUNDKEYS.PRIVATE_PERSONAL_DETAILS],
    ];
    // `Object.hasOwn` ignores names that every object inherits, such as `toString`. For a command
    // in none of the tables, both parts are `undefined` and so is the result.
    const [descriptions, getKey] = places.find(([table]) => Object.hasOwn(table, command)) ?? [];
    // The tables above say which record and which parameters belong to a command.
    const describe = descriptions?.[command as WriteCommand] as ((record: unknown, parameters: Parameters) => Record<string, unknown>) | undefined;
    // The parameters are bound here, but the record is passed with each call, so the caller must
    // load it under `key` first.
    return describe && getKey && {key: getKey(), describe: (record) => describe(record, parameters)};
}
