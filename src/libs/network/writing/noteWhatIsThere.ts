import {Korund, type KorundKey, type KorundUpdate, METHOD} from '@/korund';
import {measureKnownDepth} from '@/korund/knownPlaces';
import {applyToRecord, pickTouched} from '@/libs/records/updatesByRecord';
import type {KorundData} from '@/types';

type OutcomeData = Omit<KorundData, 'optimisticData'>;

const LISTS = ['successData', 'failureData', 'finallyData'] as const;

/** For each update of a list, with those before it applied: a list may remove an entry to put a new one there. */
function measure(updates: readonly KorundUpdate[]): number[] {
    const changesOf = new Map<string, unknown[]>();
    for (const {key, value} of updates) {
        const changes = changesOf.get(key);
        if (changes) {
            changes.push(value);
        } else {
            changesOf.set(key, [value]);
        }
    }
    const records = new Map<string, unknown>();
    return updates.map((update) => {
        const {key, value} = update;
        if (!Korund.isLoaded(key)) {
            return 0;
        }
        // A list of updates has forgotten the types of its keys.
        const stored = Korund.get(key as KorundKey<unknown>);
        const changes = changesOf.get(key) ?? [];
        if (changes.length === 1) {
            return measureKnownDepth(stored, value);
        }
        const record = records.has(key) ? records.get(key) : pickTouched(stored, changes);
        records.set(key, applyToRecord(record, [update]));
        return measureKnownDepth(record, value);
    });
}

/**
 * Somebody may remove a category while its change waits, and the answer must not leave a piece of it behind. A place counts as there when it is
 * there before the write shows its change and also after that: what the write makes, or brings back when it is refused, it may put there.
 *
 * @returns call it when the change shows. It gives the data for the outcome, with a note in each update of how much of it was there.
 */
export function noteWhatIsThere(outcomeData: OutcomeData): () => OutcomeData {
    const lists = LISTS.flatMap((name) => (outcomeData[name] ? [{name, updates: outcomeData[name]}] : []));
    const before = lists.map(({updates}) => measure(updates));
    return () => {
        const noted = lists.map(({name, updates}, list) => {
            const after = measure(updates);
            const note = (update: KorundUpdate, index: number) => ({...update, knownDepth: Math.min(before[list]?.[index] ?? 0, after[index] ?? 0)});
            return [name, updates.map((update, index) => (update.korundMethod === METHOD.MERGE ? note(update, index) : update))];
        });
        return {...outcomeData, ...Object.fromEntries(noted)};
    };
}
