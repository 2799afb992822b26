import {isRecord} from '@/common/isRecord';
import {isEqual, Korund, type KorundKey, type KorundUpdate} from '@/korund';

const MARKS = new Set(['errorFields', 'errors', 'pendingAction', 'pendingFields']);

/** The fields for which `pick` gives something. Marks stay as they are. */
function pickFields(change: Readonly<Record<string, unknown>>, pick: (value: unknown, field: string) => unknown): Record<string, unknown> {
    const entries = Object.entries(change).map(([field, value]) => [field, MARKS.has(field) ? value : pick(value, field)] as const);
    return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

function withoutUnchanged(change: unknown, before: unknown): unknown {
    if (isRecord(change)) {
        return pickFields(change, (value, field) => withoutUnchanged(value, isRecord(before) ? before[field] : undefined));
    }
    return change !== null && isEqual(change, before) ? undefined : change;
}

const withoutLists = (change: unknown): unknown => (isRecord(change) ? pickFields(change, withoutLists) : Array.isArray(change) ? undefined : change);

const changeRecord = (updates: readonly KorundUpdate[], key: string, change: (value: unknown) => unknown) =>
    updates.map((update) => (update.key === key ? {...update, value: change(update.value)} : update));

/**
 * Success data tell the changed values once more, and often whole records with them. What the change has left as it was may be another by
 * then. Call it before the change reaches the store.
 */
export function keepChanged(successData: readonly KorundUpdate[], key: KorundKey<unknown>): KorundUpdate[] {
    const before = Korund.get(key);
    return changeRecord(successData, key, (value) => withoutUnchanged(value, before));
}

/** For a record that others have changed too: a list of this device lacks what they have done to it, and the answer brings it. */
export function leaveListsToServer(successData: readonly KorundUpdate[], key: KorundKey<unknown>): KorundUpdate[] {
    return changeRecord(successData, key, withoutLists);
}
