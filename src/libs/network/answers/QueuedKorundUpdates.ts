import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate} from '@/korund';
import {isClientTheLeader} from '../ActiveClientManager';
import {StoredList} from '../queue/StoredList';
import {updateFromServer} from './updateFromServer';

/**
 * Answers to writes wait here until the write queue has been emptied. Applied one by one, an early answer would undo on the screen
 * what the user has done since. They are on disk too: the requests that they answer are not there any more.
 */
const heldBackUpdates = new StoredList<KorundUpdate[]>(KORUNDKEYS.COLLECTION.HELD_BACK_KORUND_UPDATES, () => foreignChangeCallback());

let foreignChangeCallback = () => {};

let accountID: number | undefined;

export function start(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            // Some of what is held back for somebody who signs out would pass for anybody's.
            if (accountID && !session?.accountID) {
                clear();
            }
            accountID = session?.accountID;
        },
    });
}

/** Resolves when the answers of the last run have been read. */
export function whenRead(): Promise<void> {
    return heldBackUpdates.whenRead();
}

/** Hears when the window that leads has applied its answers. */
export function onForeignChange(callback: () => void): void {
    foreignChangeCallback = callback;
}

/** Takes over what the window that led until now has left. */
export function takeOver(): Promise<void> {
    return heldBackUpdates.reload();
}

export function queueKorundUpdates(updates: KorundUpdate[]): Promise<void> {
    if (updates.length) {
        // Its request stays on disk for as long, and would be sent and answered again.
        heldBackUpdates.addSoon(updates);
    }
    return Promise.resolve();
}

/** In the order in which they will be applied. */
export function getAll(): KorundUpdate[] {
    return heldBackUpdates.getAll().flat();
}

export function isEmpty(): boolean {
    return heldBackUpdates.getAll().length === 0;
}

/** Leaves out what would belong to the last user, when nobody is signed in. */
export function keepAllowed(updates: KorundUpdate[]): KorundUpdate[] {
    if (accountID) {
        return updates;
    }
    const allowed = new Set(getKeysWithRule('writtenWhileSignedOut'));
    return updates.filter(({key}) => allowed.has(key));
}

/** Empties the list. Apply what it returns as one update, so that the disk has either the answers or what was in them. */
export function takeAll(): KorundUpdate[] {
    const {items, updates: removal} = heldBackUpdates.takeAll();
    return [...keepAllowed(items.flat()), ...removal];
}

export function flushQueue(): Promise<void> {
    // The answers of another window are its own to apply.
    return isEmpty() || !isClientTheLeader() ? Promise.resolve() : updateFromServer(takeAll());
}

/** Forgets what was held back for somebody who is gone. */
export function clear(): void {
    heldBackUpdates.remove(heldBackUpdates.getAll());
}
