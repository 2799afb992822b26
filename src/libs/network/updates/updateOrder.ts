import type {KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {findCollectionOf} from '@/libs/base/toMemberID';
import {noteChanges} from '../answers/changesMeanwhile';
import * as QueuedKorundUpdates from '../answers/QueuedKorundUpdates';
import {updateFromServer} from '../answers/updateFromServer';
import {getNetworkHandlers} from '../handlers';
import {getCurrentRequest, sequentialQueueRequestThrottle} from '../queue/SequentialQueue';
import {noteServerData} from '../refusals/ChainNotes';
import {watchSession} from '../sessionGuard';
import {notePushUnderWay} from './pushesUnderWay';

/**
 * What the server pushes and what it answers to writes come on different ways, and have to reach the store in the order of their numbers.
 *
 * A push waits for the writes on their way: their answers may show things as they were before it. When an answer comes with a higher
 * number, the pushes that wait are older than it, and are held back in front of it.
 */
let chain = Promise.resolve();

/** How many tasks of the chain are not done yet. */
let tasks = 0;

let waitingAnswers = 0;
let stopWaiting = () => {};

/** Runs after all that came before. One that fails doesn't keep back those behind it. */
export function applyInTurn(task: () => Promise<unknown>): Promise<void> {
    const isSameSession = watchSession();
    tasks++;
    chain = chain.then(async () => {
        try {
            await (isSameSession() && task());
        } catch (error) {
            Log.warn('[KorundUpdateManager] Unable to apply an update from the server', {error});
            getNetworkHandlers().reconnectApp?.();
        } finally {
            tasks--;
        }
    });
    return chain;
}

/** For the answer to a write whose number is the highest so far. */
export function applyAfterPushes(task: () => Promise<unknown>): Promise<void> {
    waitingAnswers++;
    stopWaiting();
    chain = chain.then(() => void waitingAnswers--);
    return applyInTurn(task);
}

/**
 * Brings what the server has pushed into the store. For a task of `applyInTurn`.
 *
 * @param onStored called when it is there, unless the person has signed out meanwhile
 */
export async function applyPushedUpdates(updates: KorundUpdate[], onStored: () => void = () => {}): Promise<void> {
    const isSameSession = watchSession();
    noteChanges(updates);
    const endWait = notePushUnderWay(updates);
    if (waitingAnswers === 0) {
        let stopListening = () => {};
        await new Promise<void>((resolve) => {
            stopWaiting = resolve;
            getCurrentRequest().then(resolve);
            // Between two attempts of a write that keeps failing no answer is on its way, and the next attempt may be half a minute off.
            stopListening = sequentialQueueRequestThrottle.onWait(resolve);
        });
        stopListening();
    }
    endWait();
    if (!isSameSession()) {
        return;
    }
    noteServerData(updates);
    const tell = () => isSameSession() && onStored();
    if (waitingAnswers > 0 || !QueuedKorundUpdates.isEmpty()) {
        QueuedKorundUpdates.queueKorundUpdates(updates);
        getCurrentRequest().then(tell);
        return;
    }
    await updateFromServer(updates);
    tell();
}

/**
 * The answer that somebody waits for is in the store at once, while older data may still be held back or wait for their turn. So that they
 * don't cover it, what it tells of shared records comes once more behind them.
 */
export function repeatBehindOlder(korundData: readonly KorundUpdate[]): void {
    const shared = tasks > 0 || !QueuedKorundUpdates.isEmpty() ? korundData.filter(({key}) => findCollectionOf(key)) : [];
    if (shared.length) {
        applyInTurn(() => applyPushedUpdates(shared));
    }
}
