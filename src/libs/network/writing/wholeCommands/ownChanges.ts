import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {isEqual, Korund, type KorundKey, type KorundUpdate} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';

/** The fields for which `pick` gives something. Marks stay as they are. */
function pickFields(change: Readonly<Record<string, unknown>>, pick: (value: unknown, field: string) => unknown): Record<string, unknown> {
    const entries = Object.entries(change).map(([field, value]) => [field, CONST.OFFLINE_MARKS.includes(field) ? value : pick(value, field)] as const);
    return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}

const getField = (record: unknown, field: string) => (isRecord(record) ? record[field] : undefined);

/** @param shown what there is until the answer. A value that came only for that time is still to go. */
function withoutUnchanged(change: unknown, before: unknown, shown: unknown): unknown {
    if (isRecord(change)) {
        return pickFields(change, (value, field) => withoutUnchanged(value, getField(before, field), getField(shown, field)));
    }
    const isUnchanged = change === null ? before === undefined && shown === undefined : isEqual(change, before);
    return isUnchanged ? undefined : change;
}

const withoutValues = (change: unknown): unknown => (isRecord(change) ? pickFields(change, withoutValues) : change === null ? null : undefined);

const changeRecord = (updates: readonly KorundUpdate[], key: string, change: (value: unknown) => unknown) =>
    updates.map((update) => (update.key === key ? {...update, value: change(update.value)} : update));

/**
 * Success data tell the changed values once more, and often whole records with them. What the change has left as it was may be another by
 * then. Call it before the change reaches the store.
 */
export function keepChanged(successData: readonly KorundUpdate[], key: KorundKey<unknown>, optimisticData: readonly KorundUpdate[] = []): KorundUpdate[] {
    const before = Korund.get(key);
    const shown = applyToRecord(before, groupByRecord(optimisticData).get(key));
    return changeRecord(successData, key, (value) => withoutUnchanged(value, before, shown));
}

/**
 * For a record that others have changed too. Lists of this device lack what they have done, and so do values that follow from several fields,
 * such as a whole name. The answer brings them.
 */
export function leaveValuesToServer(successData: readonly KorundUpdate[], key: KorundKey<unknown>): KorundUpdate[] {
    return changeRecord(successData, key, withoutValues);
}
