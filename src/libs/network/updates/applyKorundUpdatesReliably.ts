import {Log} from '@/libs/base/Log';
import type {KorundUpdatesFromServer} from '@/types';
import {apply, doesClientNeedToBeUpdated, saveUpdateInformation} from '../answers/KorundUpdateManager';
import {pause} from '../queue/SequentialQueue';
import {handleMissingKorundUpdates} from './gapRecovery';

type Options = {
    /** Waits until the missing updates and this one are in the store. */
    shouldRunSync?: boolean;
    /** What the store holds as the last applied ID, for code that runs before memory has it. */
    clientLastUpdateID?: number | null;
};

/** Takes in an update that the server has pushed, after those before it. */
export async function applyKorundUpdatesReliably(updates: KorundUpdatesFromServer, {shouldRunSync = false, clientLastUpdateID}: Options = {}): Promise<void> {
    const isOnlyAnnounced = 'shouldFetchPendingUpdates' in updates && !!updates.shouldFetchPendingUpdates;
    const previousUpdateID = Number(updates.previousUpdateID);
    if (!isOnlyAnnounced && !doesClientNeedToBeUpdated({previousUpdateID, clientLastUpdateID})) {
        await apply(updates);
        return;
    }

    Log.info('[applyKorundUpdatesReliably] Fetching missing updates');
    pause();
    if (shouldRunSync) {
        await handleMissingKorundUpdates(updates);
        return;
    }
    saveUpdateInformation(updates);
}
