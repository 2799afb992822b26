import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, Korund, type KorundKey, type KorundUpdate, METHOD, type MergeInput} from '@/korund';
import {Log} from '@/libs/base/Log';
import {applyToRecord, groupByRecord, pickTouched} from './updatesByRecord';

const PENDING = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Beside its mark a report action has some fields only until the server has answered: the text that was deleted, and whose card a new report has. */
function withoutPendingDetails({isOptimisticAction, previousMessage, ...record}: Record<string, unknown>): Record<string, unknown> {
    return isOptimisticAction ? {...record, accountID: undefined} : record;
}

/**
 * A mark that an earlier write has left is that write's to take away, and its answer comes first: brought back, the mark would stay for good.
 * Beside errors it tells what has failed, and stays.
 */
function withoutPendingMarks(record: Record<string, unknown>): Record<string, unknown> {
    const {pendingAction, pendingFields, errors, errorFields} = record;
    const hasFailed = isRecord(errors) && Object.keys(errors).length > 0;
    if (hasFailed || !(pendingAction || pendingFields)) {
        return record;
    }
    const failedFields = Object.entries(isRecord(pendingFields) ? pendingFields : {}).filter(([field]) => isRecord(errorFields) && errorFields[field]);
    return {...withoutPendingDetails(record), pendingAction: undefined, pendingFields: pendingFields && Object.fromEntries(failedFields)};
}

/** People name categories and tags as they like, also "constructor", which every object inherits. */
const getOwn = (record: Record<string, unknown>, field: string) => (Object.hasOwn(record, field) ? record[field] : undefined);

/** What has to be merged over the changed value to get the one before. */
function restore(before: unknown, change: unknown): unknown {
    if (before === undefined || before === null) {
        return null;
    }
    // Lists and plain values were replaced whole, and so was a record that was no record before.
    if (!isRecord(before)) {
        return before;
    }
    const settled = withoutPendingMarks(before);
    if (!isRecord(change)) {
        return settled;
    }
    return Object.fromEntries(
        Object.entries(change)
            .filter(([, value]) => value !== undefined)
            .map(([field, value]) => [field, restore(getOwn(settled, field), value)]),
    );
}

/**
 * The updates that take an optimistic change back when the server refuses it.
 *
 * Merging the old record back would leave every field in place that it did not have, so those fields are merged as null.
 * Fields that the change does not touch stay out of it: they may have changed since.
 *
 * @param before the record as it was, or nothing when there was none
 * @param change what the optimistic data merge into it; `null` when they remove it
 */
export function buildFailureData<Value>(
    key: KorundKey<Value>,
    before: NoInfer<Value> | null | undefined,
    change: MergeInput<NoInfer<Value>> | null,
): KorundUpdate[] {
    const restored = restore(before, change);
    // A record that is whole again is set: a merge could not tell an empty list or field apart from one that was never there.
    return [{korundMethod: isRecord(before) && isRecord(change) ? METHOD.MERGE : METHOD.SET, key, value: restored}];
}

/** A value that comes back whole, or finds another place, without the marks of earlier writes at any depth. */
export function withoutAnyPendingMarks<Value>(value: Value): Value {
    const fields = isRecord(value) && Object.entries(withoutPendingMarks(value)).map(([field, inner]) => [field, withoutAnyPendingMarks(inner)]);
    // Only marks have gone, which no record needs.
    return fields ? (Object.fromEntries(fields) as Value) : value;
}

/** What has to be merged over `after` to get `before`. Nothing where they are equal. */
function findWayBack(before: unknown, after: unknown): unknown {
    if (before === after) {
        return undefined;
    }
    if (!isRecord(after) || !isRecord(before)) {
        return isEqual(before, after) ? undefined : (withoutAnyPendingMarks(before) ?? null);
    }
    const settled = withoutPendingMarks(before);
    const changes = Object.keys({...before, ...after})
        .filter((field) => !isEqual(getOwn(before, field), getOwn(after, field)))
        // Other writes may have put their marks beside this one's by then.
        .map((field) => [field, findWayBack(field === 'pendingFields' ? (settled[field] ?? {}) : getOwn(settled, field), getOwn(after, field))] as const)
        .filter(([, change]) => change !== undefined);
    return changes.length ? Object.fromEntries(changes) : undefined;
}

/** All that can be taken back of a change to something that is only on disk. */
function clearPendingMarks(key: string, changed: unknown): unknown {
    Log.alert('[FailureData] A change to a record that is not in memory cannot be taken back. Await loadRecordsOf first.', {key});
    const {pendingAction, pendingFields} = isRecord(changed) ? changed : {};
    return pendingAction || pendingFields ? findWayBack({}, {pendingAction, pendingFields}) : undefined;
}

function isNewAction(action: unknown): boolean {
    return isRecord(action) && !!action.reportActionID && (action.pendingAction ?? PENDING.ADD) === PENDING.ADD;
}

/** A report's actions are always taken back one by one: others come at any time, and the older ones may be only on disk. */
function takeBackActions(key: string, before: unknown, updates: readonly KorundUpdate[]): unknown {
    const known = isRecord(before) ? before : {};
    const after = applyToRecord(known, updates) ?? {};
    const wayBack = findWayBack(known, after);
    if (Korund.isLoaded(key) || !isRecord(after)) {
        return wayBack;
    }
    if (updates.some(({korundMethod, value}) => korundMethod === METHOD.SET || value === null)) {
        clearPendingMarks(key, undefined);
        return wayBack;
    }
    const changedIDs = updates.flatMap(({value}) => (isRecord(value) ? Object.keys(value) : []));
    const onDisk = changedIDs.filter((id) => !known[id] && !isNewAction(after[id]));
    return {...(isRecord(wayBack) ? wayBack : {}), ...Object.fromEntries(onDisk.map((id) => [id, clearPendingMarks(key, after[id])]))};
}

function takeBack(key: string, updates: readonly KorundUpdate[]): KorundUpdate {
    // A list of updates has forgotten the types of its keys.
    const stored = Korund.get(key as KorundKey<unknown>);
    const isMerged = updates.every(({korundMethod}) => korundMethod === METHOD.MERGE);
    const before = isMerged
        ? pickTouched(
              stored,
              updates.map(({value}) => value),
          )
        : stored;
    if (key.startsWith(KORUNDKEYS.COLLECTION.REPORT_ACTIONS)) {
        const isNewReport = before === undefined && Korund.isLoaded(key) && updates[0]?.korundMethod === METHOD.SET;
        return {korundMethod: METHOD.MERGE, key, value: isNewReport ? null : takeBackActions(key, before, updates)};
    }
    const after = applyToRecord(before, updates);
    const isUnknown = !Korund.isLoaded(key) && !(updates[0]?.korundMethod === METHOD.SET && after !== undefined);
    if (isUnknown) {
        return {korundMethod: METHOD.MERGE, key, value: clearPendingMarks(key, after)};
    }
    return {korundMethod: isRecord(before) && isRecord(after) ? METHOD.MERGE : METHOD.SET, key, value: findWayBack(before, after)};
}

/**
 * The updates that take a whole list of optimistic updates back, read from the records as they are now. So call it before the write.
 * What the list leaves as it is stays out of them. Put the errors behind them:
 *
 *     failureData: [...buildFailureUpdates(optimisticData), mergeUpdate(key, {errors})]
 */
export function buildFailureUpdates(optimisticData: readonly KorundUpdate[]): KorundUpdate[] {
    return [...groupByRecord(optimisticData)].map(([key, updates]) => takeBack(key, updates)).filter(({value}) => value !== undefined);
}

/**
 * Await this before `buildFailureUpdates` when the updates change or remove what may be only on disk: old comments of a chat that isn't open,
 * all actions of a report, or any record in the first moments of the app. Adding an action needs none of it.
 */
export function loadRecordsOf(optimisticData: readonly KorundUpdate[]): Promise<void> {
    return Korund.load([...groupByRecord(optimisticData).keys()]);
}
