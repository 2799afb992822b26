import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, type KorundUpdate} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updateLists';
import type {ChainNote} from '@/types';
import * as PersistedRequests from '../PersistedRequests';
import {keepAllowed} from '../QueuedKorundUpdates';
import {StoredList} from '../StoredList';
import {buildRepair, getRefusedKeys} from './buildRepair';

/**
 * What has happened since the queue was last empty, kept for the repair after a refusal. The held-back answers can't serve for that:
 * the recovery from a gap applies them midway. A note reaches the disk together with the end of its request.
 */
const notes = new StoredList<ChainNote>(KORUNDKEYS.COLLECTION.CHAIN_NOTE, () => foreignChangeCallback());

let foreignChangeCallback = () => {};

function add(kind: ChainNote['kind'], updates: KorundUpdate[]): void {
    if (updates.length) {
        notes.addSoon({kind, updates});
    }
}

/** For a write that the server has refused, or that has been given up. */
export function noteRefusal(failureData: KorundUpdate[]): void {
    add('refused', failureData);
}

/** Success data count once something has been refused. Those from before must not cover what a later failure leaves. */
export function noteAcceptance(successData: KorundUpdate[]): void {
    if (notes.getAll().some(({kind}) => kind === 'refused')) {
        add('accepted', successData);
    }
}

/** For all that the server tells of its records, whichever way it comes. Without a write that could be refused, nothing is kept. */
export function noteServerData(korundData: KorundUpdate[]): void {
    if (PersistedRequests.hasAny() || !isEmpty()) {
        add('told', korundData);
    }
}

export function isEmpty(): boolean {
    return notes.getAll().length === 0;
}

/** Brings into memory what `takeRepair` reads. A disk that can't be read doesn't keep the answers from the store. */
export async function loadRecordsToRepair(): Promise<void> {
    const keys = [...getRefusedKeys(notes.getAll())];
    if (keys.length) {
        await Korund.load(keys).catch(() => {});
    }
}

/**
 * Ends a chain: what is returned repairs the store and empties the list on disk.
 *
 * @param answers what the same update applies first
 */
export function takeRepair(answers: readonly KorundUpdate[]): KorundUpdate[] {
    const {items, updates: removal} = notes.takeAll();
    let answersByKey: Map<string, KorundUpdate[]> | undefined;
    const getRecord = (key: string) => {
        answersByKey ??= groupByRecord(answers);
        // A list of updates has forgotten the types of its keys.
        return applyToRecord(Korund.get(key as KorundKey<unknown>), answersByKey.get(key));
    };
    return [...keepAllowed(buildRepair(items, getRecord)), ...removal];
}

/** Resolves when the notes of the last run have been read. */
export function whenRead(): Promise<void> {
    return notes.whenRead();
}

/** Hears when another window has added a note, or the one that leads has ended the chain. */
export function onForeignChange(callback: () => void): void {
    foreignChangeCallback = callback;
}

/** Takes over what the window that led until now has left. */
export function takeOver(): Promise<void> {
    return notes.reload();
}

export function clear(): void {
    notes.remove(notes.getAll());
}
