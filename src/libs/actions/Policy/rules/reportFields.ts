/*
 * Creates, deletes and changes the report fields of a workspace. The functions take the policy
 * from the caller, and without one `isThere` logs a warning and they stop. A change is first
 * worked out as a whole field, then put on the device as update lists and sent as JSON, so the two
 * agree. The three changes to list values share `saveChoices` and differ only in their command and
 * in how they compute the new choices.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {buildFieldUpdates, buildRemovalUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inReportField, inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {generateFieldID, getTypeForInitialValue, type ListChoices, withListValue, withListValuesEnabled, withoutListValues} from '@/libs/model/PolicyUtils';
import {getReportFieldKey, isPaid, shouldHideSingleReportField} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Policy, PolicyReportField} from '@/types';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {REPORT, REPORT_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const ERROR = 'workspace.reportFields.genericFailureMessage';

/**
 * Limits `saveChoices` to the commands that change a field's list values.
 */
type ListValueCommand =
    | typeof WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE
    | typeof WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE
    | typeof WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE;

/**
 * A type guard that also logs: after it, callers may use `policy` without further checks.
 */
function isThere(policy: Maybe<Policy>): policy is Policy {
    if (!policy) {
        Log.warn('Policy data is not present');
    }
    return !!policy;
}

/** Fields travel whole, without what only this device knows of them. */
const toJSON = (fields: readonly PolicyReportField[]) =>
    JSON.stringify(fields.map(({pendingAction: _action, pendingFields: _fields, errors: _errors, errorFields: _errorFields, ...field}) => field));

type NewField = {
    name: string;
    type: PolicyReportField['type'];
    initialValue: string;
    listValues: string[];
    disabledListValues: boolean[];
    /** Reports of the workspace, which get the field too. Those that are paid stay as they are. */
    policyExpenseReportIDs?: readonly string[];
    policy: Maybe<Policy>;
};

export function createReportField({name, type, initialValue, listValues, disabledListValues, policyExpenseReportIDs = [], policy}: NewField): void {
    if (!isThere(policy)) {
        return;
    }
    // The ID comes from the name, and the key from the ID. The policy, the reports and the error
    // entry all use this key, while a violation uses the bare ID.
    const fieldID = generateFieldID(name);
    const key = getReportFieldKey(fieldID);
    // The new field goes last: with two fields stored, its `orderWeight` is 3. The type is worked
    // out together with the initial value and may differ from the one that was passed.
    const field: PolicyReportField = {
        fieldID,
        name,
        defaultValue: initialValue,
        values: listValues,
        disabledOptions: disabledListValues,
        type: getTypeForInitialValue(type, initialValue),
        target: CONST.POLICY.DEFAULT_FIELD_LIST_TARGET,
        orderWeight: Object.keys(policy.fieldList ?? {}).length + 1,
        deletable: false,
        keys: [],
        externalIDs: [],
        isTax: false,
    };
    // Filtered once, before the lists are built, so that paid reports occur in none of them.
    const reportIDs = policyExpenseReportIDs.filter((reportID) => !isPaid(getReport(reportID)));
    // Whoever has submitted nothing yet is asked at once, also without a connection.
    const isMissing = !initialValue && !shouldHideSingleReportField(field);
    // Called twice with the same content: with `ADD` while the command waits, and with null for
    // when it is accepted.
    const place = (pendingAction: typeof ADD | null) => {
        const fieldList = {[key]: {...field, pendingAction}};
        // Each unpaid report gets its own copy of the field. It is also marked as lacking a
        // required field when there is no initial value and the field isn't one that reports hide.
        // With an initial value there is nothing to ask for.
        const ofReports = reportIDs.flatMap((reportID) => [
            mergeUpdate(memberKey(REPORT, reportID), {fieldList}),
            ...(isMissing ? [mergeUpdate(memberKey(REPORT_VIOLATIONS, reportID), {[CONST.REPORT_VIOLATIONS.FIELD_REQUIRED]: {[fieldID]: {}}})] : []),
        ]);
        // The null clears an error left under the same key by an earlier try to create this field.
        return [...inWorkspace(policy.id)({fieldList}, {errorFields: {[key]: null}}), ...ofReports];
    };
    // A refused one goes: reports would ask for a field that nobody has.
    const refused = inWorkspace(policy.id)({}, {errorFields: {[key]: getMicroSecondKorundErrorWithTranslationKey(ERROR)}});
    const lists = joinUpdateLists(takenBack(place(ADD), place(null)), {failureData: refused});
    write(WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD, {policyID: policy.id, reportFields: toJSON([field])}, lists);
}

/** @param reportFieldsToUpdate the keys of those that go. The command names those that stay. */
export function deleteReportFields({policy, reportFieldsToUpdate}: {policy: Maybe<Policy>; reportFieldsToUpdate: readonly string[]}): void {
    if (!isThere(policy)) {
        return;
    }
    // The command lists what stays, so fields whose deletion still waits must be left out too.
    // With title, city and team stored, deleting city sends title and team, and deleting team
    // before the answer sends title alone. Without the check on `pendingAction` the second command
    // would name city again.
    const staying = Object.entries(policy.fieldList ?? {}).filter(([key, {pendingAction}]) => !reportFieldsToUpdate.includes(key) && pendingAction !== DELETE);
    // One command for all the deletions, but removal updates for each field of its own, so a
    // refusal is marked at each field that was to go.
    write(
        WRITE_COMMANDS.DELETE_POLICY_REPORT_FIELD,
        {policyID: policy.id, reportFields: toJSON(staying.map(([, field]) => field))},
        joinUpdateLists(...reportFieldsToUpdate.map((key) => buildRemovalUpdates(inReportField(policy.id, key)))),
    );
}

export function updateReportFieldInitialValue(change: {policy: Maybe<Policy>; reportFieldID: string; newInitialValue: string}): void {
    const {policy, reportFieldID, newInitialValue: defaultValue} = change;
    if (!isThere(policy)) {
        return;
    }
    const key = getReportFieldKey(reportFieldID);
    // If the policy doesn't hold the field, a bare one is made, with the ID as its name too, so
    // that the command still says which field is meant.
    const field = policy.fieldList?.[key] ?? {fieldID: reportFieldID, name: reportFieldID, type: undefined};
    // The type can depend on the initial value, so it is worked out anew and saved with it. Only
    // `defaultValue` is passed as a mark.
    const type = getTypeForInitialValue(field.type, defaultValue);
    const lists = buildFieldUpdates(inReportField(policy.id, key), {type, defaultValue}, {marks: ['defaultValue'], error: ERROR});
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_REPORT_FIELD_INITIAL_VALUE, {policyID: policy.id, reportFields: toJSON([{...field, type, defaultValue}])}, lists);
}

type FieldOfPolicy = {policy: Maybe<Policy>; reportFieldID: string};

/**
 * Finds the field, lets `choose` work out its new choices from the stored ones, and saves them. A
 * missing policy is logged by `isThere`, while a missing field ends the call without a message or
 * a command.
 */
function saveChoices(command: ListValueCommand, {policy, reportFieldID}: FieldOfPolicy, choose: (field: PolicyReportField) => ListChoices): void {
    const key = getReportFieldKey(reportFieldID);
    const field = isThere(policy) ? policy.fieldList?.[key] : undefined;
    if (policy && field) {
        // Computed once and used for both the device and the command. The command carries the
        // whole field with these choices laid over it.
        const choices = choose(field);
        const lists = buildFieldUpdates(inReportField(policy.id, key), choices, {marks: ['values'], error: ERROR});
        write(command, {policyID: policy.id, reportFields: toJSON([{...field, ...choices}])}, lists);
    }
}

export function addReportFieldListValue({valueName, ...place}: FieldOfPolicy & {valueName: string}): void {
    // `place` is what remains of the argument after `valueName`, that is the policy and the
    // field's ID.
    saveChoices(WRITE_COMMANDS.CREATE_WORKSPACE_REPORT_FIELD_LIST_VALUE, place, (field) => withListValue(field, valueName));
}

/** A report no longer begins with a value that has gone. */
export function removeReportFieldListValue({valueIndexes, ...place}: FieldOfPolicy & {valueIndexes: readonly number[]}): void {
    saveChoices(WRITE_COMMANDS.REMOVE_WORKSPACE_REPORT_FIELD_LIST_VALUE, place, (field) => withoutListValues(field, valueIndexes));
}

/**
 * One call can switch several values, all to the same state, with a single command.
 */
export function updateReportFieldListValueEnabled(change: FieldOfPolicy & {valueIndexes: readonly number[]; enabled: boolean}): void {
    const {valueIndexes, enabled, ...place} = change;
    saveChoices(WRITE_COMMANDS.ENABLE_WORKSPACE_REPORT_FIELD_LIST_VALUE, place, (field) => withListValuesEnabled(field, valueIndexes, enabled));
}

export function openPolicyReportFieldsPage(policyID: string): void {
    if (!policyID) {
        Log.warn('openPolicyReportFieldsPage invalid params', {policyID});
        return;
    }
    read(READ_COMMANDS.OPEN_POLICY_REPORT_FIELDS_PAGE, {policyID});
}
