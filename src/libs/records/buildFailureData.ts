import {isRecord} from '@/common/isRecord';
import {type KorundKey, type KorundUpdate, METHOD, type MergeInput} from '@/korund';

/**
 * A mark that an earlier write has left is that write's to take away, and its answer comes first: brought back, the mark would stay for good.
 * Beside errors it tells what has failed, and stays.
 */
function withoutPendingMarks(record: Record<string, unknown>): Record<string, unknown> {
    const {pendingAction, pendingFields, errors} = record;
    const hasFailed = isRecord(errors) && Object.keys(errors).length > 0;
    return hasFailed || !(pendingAction || pendingFields) ? record : {...record, pendingAction: undefined, pendingFields: pendingFields && {}};
}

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
            .map(([field, value]) => [field, restore(settled[field], value)]),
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
