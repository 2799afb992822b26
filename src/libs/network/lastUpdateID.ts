import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/**
 * How far this client has come in the numbered updates of the server.
 *
 * Memory counts an update from the moment it is taken on, so that the next one is seen to follow. The store counts it once its data are in
 * the store too, with everything before it: after a sudden end the server is asked again for whatever did not make it.
 */
let lastTakenOn = 0;
let lastStored = 0;

const underWay = new Set<number>();

Korund.connectWithoutView({
    key: KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
    callback: (storedID) => {
        lastStored = storedID ?? 0;
        // Without a stored ID the store has been cleared, and the numbers of somebody else may follow.
        lastTakenOn = storedID ? Math.max(lastTakenOn, storedID) : 0;
    },
});

/** 0 while this client has no updates. */
export function getLastUpdateIDAppliedToClient(): number {
    return lastTakenOn;
}

/** Forgets the numbers of a user who is gone. */
export function resetLastUpdateID(): void {
    lastTakenOn = 0;
    lastStored = 0;
    underWay.clear();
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
            lastStored = complete;
            Korund.merge(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, complete);
        }
    };
}
