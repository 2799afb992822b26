import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, setUpdate} from '@/korund';
import {saveAfterDelayedUpdates} from '../queue/StoredList';

/**
 * How far this client has come in the numbered updates of the server.
 *
 * Memory counts an update from the moment it is taken on, so that the next one is seen to follow. The store counts it once its data are in
 * the store too, with everything before it: after a sudden end the server is asked again for whatever did not make it.
 */
let lastTakenOn = 0;
let lastStored = 0;

const underWay = new Set<number>();

export function startCountingUpdates(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
        callback: (storedID) => {
            lastStored = storedID ?? 0;
            // Without a stored ID the store has been cleared, and the numbers of somebody else may follow.
            lastTakenOn = storedID ? Math.max(lastTakenOn, storedID) : 0;
        },
    });
}

/** 0 while this client has no updates. */
export function getLastUpdateIDAppliedToClient(): number {
    return lastTakenOn;
}

/** Answers to writes reach the disk a moment late. With their number there before them, they would count as old when they come again. */
function store(updateID: number): void {
    lastStored = updateID;
    saveAfterDelayedUpdates(setUpdate(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, updateID || null));
}

/** Forgets the numbers of an account that is gone. Those of the next one go on from `updateID`. */
export function resetLastUpdateID(updateID = 0): void {
    lastTakenOn = updateID;
    underWay.clear();
    store(updateID);
}

/** Takes an update on. The returned function says that its data are in the store. */
export function takeOnUpdate(updateID: number): () => void {
    if (!updateID || updateID <= lastTakenOn) {
        return () => {};
    }
    lastTakenOn = updateID;
    underWay.add(updateID);
    return () => {
        if (!underWay.delete(updateID)) {
            return;
        }
        const complete = underWay.size ? Math.min(...underWay) - 1 : lastTakenOn;
        if (complete > lastStored) {
            store(complete);
        }
    };
}
