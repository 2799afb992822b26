import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, type KorundUpdate} from '@/korund';
import {applyToRecord, groupByRecord} from '@/libs/records/updatesByRecord';
import type {ApiRequest, ChainNote} from '@/types';
import {getAll as getHeldBackUpdates, keepAllowed} from '../answers/QueuedKorundUpdates';
import * as PersistedRequests from '../queue/PersistedRequests';
import {StoredList} from '../queue/StoredList';
import {getPushesUnderWay} from '../updates/pushesUnderWay';
import {buildRepair, getRefusedKeys, toUndoing} from './buildRepair';
import {buildRecheckRequest, buildRecheckUpdates, listGuesses} from './recheck';

/**
 * What has happened since the queue was last empty, kept for the repair after a refusal. The held-back answers can't serve for that:
 * the recovery from a gap applies them midway. A note reaches the disk together with the end of its request.
 */
const notes = new StoredList<ChainNote>(KORUNDKEYS.COLLECTION.CHAIN_NOTE, () => foreignChangeCallback());

let foreignChangeCallback = () => {};

function add(kind: ChainNote['kind'], allUpdates: KorundUpdate[], isNews?: boolean): void {
    // What a window has for itself nobody else changes, and it may not be this one.
    const updates = allUpdates.filter(({awaitedBy}) => !awaitedBy);
    if (updates.length) {
        notes.addSoon({kind, updates, isNews});
    }
}

/** For a write that is about to be sent, however often that is. */
export function noteSending(request: ApiRequest): void {
    const {writeID} = request;
    const places = listGuesses(request);
    if (places.length && !notes.getAll().some((note) => note.writeID === writeID)) {
        notes.addSoon({kind: 'guessed', updates: [], places, writeID});
    }
}

/** For the moment in which no write is left. Queues one more when the chain has left doubts. */
export function recheckIfInDoubt(): void {
    const request = buildRecheckRequest(notes.getAll());
    if (request) {
        notes.addSoon({kind: 'asked', updates: []});
        PersistedRequests.save(request);
    }
}

/** The answer counts only when nothing has been told since the question: that may be newer. */
export function noteRecheck(records: KorundUpdate[]): void {
    if (notes.getAll().at(-1)?.kind === 'asked') {
        add('rechecked', records);
    }
}

function getRechecked(items: readonly ChainNote[]): KorundUpdate[] {
    const last = items.at(-1);
    return last?.kind === 'rechecked' ? last.updates : [];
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
export function noteServerData(korundData: KorundUpdate[], isNews = true): void {
    if (PersistedRequests.hasAny() || !isEmpty()) {
        add('told', korundData, isNews);
    }
}

export function isEmpty(): boolean {
    return notes.getAll().length === 0;
}

/** Brings into memory what `takeRepair` reads. A disk that can't be read doesn't keep the answers from the store. */
export async function loadRecordsToRepair(): Promise<void> {
    const keys = [...getRefusedKeys(notes.getAll()), ...getRechecked(notes.getAll()).map(({key}) => key)];
    if (keys.length) {
        await Korund.load(keys).catch(() => {});
    }
}

/** A record without the entries that the server has yet to hear of. */
function withoutUntold(record: unknown): unknown {
    if (!isRecord(record)) {
        return record;
    }
    const entries = Object.entries(record).filter(([, value]) => !isRecord(value) || value.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD);
    return Object.fromEntries(entries.map(([field, value]) => [field, withoutUntold(value)]));
}

/** Reads records as these updates will leave them. */
function readAfter(updates: readonly KorundUpdate[]): (key: string) => unknown {
    let byKey: Map<string, KorundUpdate[]> | undefined;
    return (key) => {
        byKey ??= groupByRecord(updates);
        // A list of updates has forgotten the types of its keys.
        return applyToRecord(Korund.get(key as KorundKey<unknown>), byKey.get(key));
    };
}

/**
 * A record as the server has it, as far as this device has been told: without the writes that wait, and without those that were refused.
 *
 * @param sending the write that is about to be sent
 */
export function readAsOnServer(key: KorundKey<unknown>, sending: ApiRequest): unknown {
    const isRefused = ({kind}: ChainNote) => kind === 'refused';
    const items = notes.getAll();
    const undoing = [
        ...items.filter(isRefused).map(({updates}) => updates),
        ...[sending, ...PersistedRequests.getAll()].map(({failureData = []}) => failureData),
    ];
    const told = items.filter((note) => !isRefused(note)).flatMap(({updates}) => updates);
    const updates = [...toUndoing(undoing.reverse()), ...told, ...getHeldBackUpdates(), ...getPushesUnderWay()];
    return withoutUntold(readAfter(updates)(key));
}

/**
 * Ends a chain: what is returned repairs the store and empties the list on disk.
 *
 * @param answers what the same update applies first
 */
export function takeRepair(answers: readonly KorundUpdate[]): KorundUpdate[] {
    const {items, updates: removal} = notes.takeAll();
    const repair = buildRepair(items, readAfter(answers));
    const recheck = buildRecheckUpdates(getRechecked(items), readAfter([...answers, ...repair]));
    return [...keepAllowed([...repair, ...recheck]), ...removal];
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
