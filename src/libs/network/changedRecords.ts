import type {KorundUpdate} from '@/korund';
import {splitByRecord} from '@/libs/records/updatesByRecord';

const watches = new Set<Set<string>>();

/** Collects the keys of the records that this person or another changes from now on, until `stop` is called. */
export function watchChangedRecords(): {changed: ReadonlySet<string>; stop: () => void} {
    const changed = new Set<string>();
    watches.add(changed);
    return {changed, stop: () => watches.delete(changed)};
}

export function noteChangedRecords(updates: readonly KorundUpdate[]): void {
    if (watches.size === 0) {
        return;
    }
    for (const {key} of splitByRecord(updates)) {
        for (const changed of watches) {
            changed.add(key);
        }
    }
}
