import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {type KorundUpdate, METHOD} from '@/korund';
import {withoutGone} from '@/korund/knownPlaces';
import {mergeValues} from '@/korund/merge';

/** Splits changes of many records into changes that are each about one. */
export function splitByRecord(updates: readonly KorundUpdate[]): KorundUpdate[] {
    return updates.flatMap((update): KorundUpdate | KorundUpdate[] =>
        update.korundMethod === METHOD.MERGE_COLLECTION && isRecord(update.value)
            ? Object.entries(update.value).map(([key, value]) => ({korundMethod: METHOD.MERGE, key, value}))
            : update,
    );
}

/** The changes of each record, in their order. */
export function groupByRecord(updates: readonly KorundUpdate[]): Map<string, KorundUpdate[]> {
    const byKey = new Map<string, KorundUpdate[]>();
    for (const update of splitByRecord(updates)) {
        const earlier = byKey.get(update.key);
        if (earlier) {
            earlier.push(update);
        } else {
            byKey.set(update.key, [update]);
        }
    }
    return byKey;
}

/** What the store would make of a record with these changes of it. */
export function applyToRecord(record: unknown, updates: readonly KorundUpdate[] = []): unknown {
    return updates.reduce((before, {korundMethod, value, knownDepth}) => {
        const change = withoutGone(before, value, knownDepth);
        return change === undefined ? before : (mergeValues(korundMethod === METHOD.SET ? undefined : before, change) ?? undefined);
    }, record);
}

/** As much of a record as the changes can touch, and its marks. Changing one of 5,000 members then looks at one. */
export function pickTouched(record: unknown, changes: readonly unknown[]): unknown {
    if (!isRecord(record) || changes.length === 0 || !changes.every(isRecord)) {
        return record;
    }
    const fields = new Set([...CONST.OFFLINE_MARKS, ...changes.flatMap(Object.keys)]);
    return Object.fromEntries(
        [...fields]
            .filter((field) => Object.hasOwn(record, field))
            .map((field) => [
                field,
                pickTouched(
                    record[field],
                    changes.flatMap((change) => (change[field] === undefined ? [] : [change[field]])),
                ),
            ]),
    );
}
