import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';

/** What may be shown only once every write has been answered. It lies on disk too. */
let queueFlushedData: KorundUpdate[] = [];

/** @param onChange is called when this window or another one has changed the list */
export function followQueueFlushedData(onChange: () => void): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.QUEUE_FLUSHED_DATA,
        callback: (storedData) => {
            queueFlushedData = storedData ?? [];
            onChange();
        },
    });
}

export function getQueueFlushedData(): KorundUpdate[] {
    return queueFlushedData;
}

export async function saveQueueFlushedData(...updates: KorundUpdate[]): Promise<void> {
    queueFlushedData = [...queueFlushedData, ...updates];
    if (await isSaved(Korund.set(KORUNDKEYS.QUEUE_FLUSHED_DATA, queueFlushedData))) {
        Log.info('[SequentialQueue] QueueFlushedData has been stored.', false, {updates: queueFlushedData.length});
    }
}

export async function clearQueueFlushedData(): Promise<void> {
    queueFlushedData = [];
    if (await isSaved(Korund.set(KORUNDKEYS.QUEUE_FLUSHED_DATA, null))) {
        Log.info('[SequentialQueue] QueueFlushedData has been cleared.');
    }
}

/** Applies the list. Entries that come meanwhile stay for the next time. */
export async function applyQueueFlushedData(): Promise<void> {
    if (queueFlushedData.length === 0) {
        return;
    }
    const updates = queueFlushedData;
    Log.info('[SequentialQueue] Will store queueFlushedData.', false, {updates: updates.length});
    queueFlushedData = [];
    if (await isSaved(Korund.update([...updates, {korundMethod: Korund.METHOD.SET, key: KORUNDKEYS.QUEUE_FLUSHED_DATA, value: null}]))) {
        Log.info('[SequentialQueue] QueueFlushedData has been stored.');
    }
}
