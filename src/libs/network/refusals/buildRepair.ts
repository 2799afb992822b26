import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {type KorundUpdate, METHOD} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {applyToRecord, groupByRecord, splitByRecord} from '@/libs/records/updatesByRecord';
import type {ChainNote} from '@/types';
import {keepMarksWithPlace, pickMarks, withoutDismissed} from './errorMarks';

type RecordNote = {kind: ChainNote['kind']; updates: KorundUpdate[]};

/** The records that the failure data of refused writes have touched. No other can have gone wrong. */
export function getRefusedKeys(notes: readonly ChainNote[]): Set<string> {
    return new Set(splitByRecord(notes.flatMap(({kind, updates}) => (kind === 'refused' ? updates : []))).map(({key}) => key));
}

const layOver = (before: unknown, change: unknown) => mergeValues(before, change);

/** The errors that the refusals have left, but for those that a later write has cleared by succeeding. */
function collectMarks(notes: readonly RecordNote[]): unknown {
    let marks: unknown = {};
    for (const {kind, updates} of notes.filter((note) => note.kind !== 'told')) {
        const picked = updates.map(({value}) => pickMarks(value) ?? {});
        // Failure data may clear an error that they have just brought back. Any other that they clear only wasn't there when their write was made.
        const changes = kind === 'refused' ? [picked.reduce<unknown>(layOver, undefined)] : picked;
        marks = changes.reduce<unknown>(layOver, marks);
    }
    return marks;
}

/** Whether a change takes away an entry into which another writes. */
function removesPlaceOf(removal: unknown, change: unknown): boolean {
    if (!isRecord(removal) || !isRecord(change)) {
        return removal === null && isRecord(change);
    }
    return Object.keys(change).some(
        (field) => !CONST.OFFLINE_MARKS.includes(field) && Object.hasOwn(removal, field) && removesPlaceOf(removal[field], change[field]),
    );
}

/**
 * What has gone stays gone, but an entry that only the taking back of a later write removes is there after all.
 *
 * @param refusals the failure data of each refused write, the newest first. With them may stand what the server has told with its refusal.
 */
export function toUndoing(refusals: ReadonlyArray<readonly KorundUpdate[]>): KorundUpdate[] {
    return refusals.flatMap((updates, index) => {
        const later = refusals.slice(0, index).flat();
        return updates.map((update) => {
            const isRemovedByUndoing = later.some(({key, value}) => key === update.key && removesPlaceOf(value, update.value));
            return isRemovedByUndoing ? {...update, knownDepth: undefined} : update;
        });
    });
}

function repairRecord(key: string, record: unknown, notes: readonly RecordNote[]): KorundUpdate[] {
    const refused = notes.filter(({kind}) => kind === 'refused').reverse();
    const undoing = toUndoing(refused.map(({updates}) => updates))
        .map((update) => (update.korundMethod === METHOD.MERGE ? {...update, value: withoutDismissed(update.value, record)} : update))
        .filter(({value}) => value !== undefined);
    const repair = [...undoing, ...notes.flatMap(({kind, updates}) => (kind === 'refused' ? [] : updates))];
    const marks = keepMarksWithPlace(collectMarks(notes), applyToRecord(record, repair));
    return marks ? [...repair, {korundMethod: METHOD.MERGE, key, value: marks}] : repair;
}

/**
 * Failure data bring back what a record was when their write was made. Applied as the answers come, the last ones win, which bring back the
 * optimistic data of the refused writes before them, and cover what the server has said since.
 *
 * These changes put that right: the failure data newest first, then what the server has told and accepted, in its order, then the errors.
 *
 * @param getRecord a record as it is with all answers applied
 */
export function buildRepair(notes: readonly ChainNote[], getRecord: (key: string) => unknown): KorundUpdate[] {
    const notesByKey = new Map([...getRefusedKeys(notes)].map((key): [string, RecordNote[]] => [key, []]));
    for (const {kind, updates} of notesByKey.size ? notes.filter((note) => note.kind !== 'rechecked') : []) {
        for (const [key, ofRecord] of groupByRecord(updates)) {
            notesByKey.get(key)?.push({kind, updates: ofRecord});
        }
    }
    return [...notesByKey].flatMap(([key, ofRecord]) => repairRecord(key, getRecord(key), ofRecord));
}
