import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, METHOD} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readCollectionOnce} from '@/libs/records/readOnce';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, REPORT} = KORUNDKEYS.COLLECTION;

/**
 * The way to each list in its records, where "*" stands for every entry, and what an entry has: one of these fields at least. Inner lists come
 * first.
 */
const LISTS = [
    {collection: POLICY_CATEGORIES, path: [], has: ['name']},
    {collection: POLICY_TAGS, path: ['*', 'tags'], has: ['name']},
    {collection: POLICY_TAGS, path: [], has: ['name']},
    {collection: POLICY, path: ['employeeList'], has: ['email', 'role']},
    {collection: POLICY, path: ['taxRates', 'taxes'], has: ['name']},
    {collection: POLICY, path: ['customUnits', '*', 'rates'], has: ['customUnitRateID']},
    {collection: REPORT, path: ['participants'], has: ['notificationPreference', 'role']},
] as const;

/** The change that removes what is left of entries. Nothing when there is none. */
function findRemainders(record: unknown, [field, ...path]: readonly string[], has: readonly string[]): Record<string, unknown> | undefined {
    if (!isRecord(record)) {
        return undefined;
    }
    const fields = field === undefined || field === '*' ? Object.keys(record) : [field];
    const changes = fields.flatMap((name) => {
        const value = record[name];
        const isRemainder = field === undefined && isRecord(value) && !has.some((one) => value[one] !== undefined);
        const change = field === undefined ? isRemainder && null : findRemainders(value, path, has);
        return change === false || change === undefined ? [] : [[name, change]];
    });
    return changes.length ? Object.fromEntries(changes) : undefined;
}

/** Answers once left marks of entries that had gone by then, such as a category without a name, on which every picker broke. */
export async function RemoveNamelessEntries(): Promise<void> {
    const updates: KorundUpdate[] = [];
    for (const {collection, path, has} of LISTS) {
        for (const [key, record] of Object.entries<unknown>(await readCollectionOnce<unknown>(collection))) {
            const value = findRemainders(record, path, has);
            if (value) {
                updates.push({korundMethod: METHOD.MERGE, key, value});
            }
        }
    }
    if (!updates.length) {
        Log.info('[Migrate Korund] Skipped migration RemoveNamelessEntries because every entry is whole');
        return;
    }
    await Korund.update(updates);
    Log.info(`[Migrate Korund] Ran migration RemoveNamelessEntries and mended ${updates.length} records`);
}
