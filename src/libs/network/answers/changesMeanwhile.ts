import {isRecord} from '@/common/isRecord';
import {type KorundUpdate, METHOD} from '@/korund';
import {groupByRecord, splitByRecord} from '@/libs/records/updatesByRecord';
import type {ApiResponse} from '@/types';

export type Change = {updates: readonly KorundUpdate[]; isAnswer: boolean};

const watches = new Set<Change[]>();

export type ChangeWatch = {changes: readonly Change[]; stop: () => void};

/** Collects what is changed from now on, by this person, by others and by the answers to other requests, until `stop` is called. */
export function watchChanges(): ChangeWatch {
    const changes: Change[] = [];
    watches.add(changes);
    return {changes, stop: () => watches.delete(changes)};
}

/** For answers that have been set aside until the updates before them are there. */
const setAside = new Map<ApiResponse, ChangeWatch>();

export function watchSetAside(response: ApiResponse, watch: ChangeWatch | undefined): void {
    if (watch) {
        setAside.set(response, watch);
    }
}

export function getWatchOf(response: ApiResponse): ChangeWatch | undefined {
    return setAside.get(response);
}

export function stopWatchingSetAside(): void {
    for (const {stop} of setAside.values()) {
        stop();
    }
    setAside.clear();
}

/** @param isAnswer the server has been asked for them, so they are no news */
export function noteChanges(updates: readonly KorundUpdate[], isAnswer = false): void {
    for (const changes of watches) {
        changes.push({updates, isAnswer});
    }
}

/** The keys of the records that people have changed. */
export function getChangedKeys(changes: readonly Change[]): ReadonlySet<string> {
    return new Set(changes.flatMap(({updates, isAnswer}) => (isAnswer ? [] : splitByRecord(updates).map(({key}) => key))));
}

/** What a change says of places that a later one doesn't touch. */
function subtract(change: unknown, later: unknown): unknown {
    if (later === undefined) {
        return change;
    }
    if (!isRecord(change) || !isRecord(later)) {
        return undefined;
    }
    const left = Object.entries(change).flatMap(([field, value]) => {
        const rest = subtract(value, later[field]);
        return rest === undefined ? [] : [[field, rest]];
    });
    return left.length ? Object.fromEntries(left) : undefined;
}

/** The parts of an answer that nothing has been told about while it was on its way. */
export function withoutChanged(answer: readonly KorundUpdate[], changes: readonly Change[]): KorundUpdate[] {
    const laterByKey = groupByRecord(changes.flatMap(({updates}) => updates));
    return splitByRecord(answer).flatMap((update): KorundUpdate[] => {
        const later = laterByKey.get(update.key);
        if (!later) {
            return [update];
        }
        const value = later.reduce<unknown>((rest, change) => (change.korundMethod === METHOD.SET ? undefined : subtract(rest, change.value)), update.value);
        return value === undefined ? [] : [{korundMethod: METHOD.MERGE, key: update.key, value}];
    });
}
