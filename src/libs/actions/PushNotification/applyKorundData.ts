import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Log} from '@/libs/base/Log';
import {saveDelayedUpdates} from '@/libs/network/queue/StoredList';
import {applyKorundUpdatesReliably} from '@/libs/network/updates/applyKorundUpdatesReliably';
import {readOnce} from '@/libs/records/readOnce';
import {Visibility} from '@/platform/visibility';
import type {AirshipKorundUpdates} from '@/types';
import type {PushPayload} from './parsePayload';

/** What the payload brings, when it says enough to be put in its place among the other updates. */
function readUpdates({hasPendingKorundUpdates, korundData, lastUpdateID, previousUpdateID}: PushPayload): AirshipKorundUpdates | undefined {
    const type = CONST.KORUND_UPDATE_TYPES.AIRSHIP;
    if (!lastUpdateID) {
        return undefined;
    }
    if (hasPendingKorundUpdates) {
        return {type, lastUpdateID, shouldFetchPendingUpdates: true, updates: []};
    }
    return Array.isArray(korundData) && previousUpdateID ? {type, lastUpdateID, previousUpdateID, updates: [{eventType: '', data: korundData}]} : undefined;
}

/** Takes in what a notification brings, so that the report is there when somebody taps it. */
export async function applyKorundData(payload: PushPayload): Promise<void> {
    const {reportID, korundData, lastUpdateID, previousUpdateID} = payload;
    Log.info(`[PushNotification] Applying korund data in the ${Visibility.isVisible() ? 'foreground' : 'background'}`, false, {reportID, lastUpdateID});

    const updates = readUpdates(payload);
    const counts = {lastUpdateID, previousUpdateID, korundDataCount: korundData?.length ?? 0};
    if (!updates) {
        Log.hmmm("[PushNotification] didn't apply korund updates because some data is missing", counts);
        return;
    }
    Log.info('[PushNotification] reliable korund update received', false, counts);
    // The app may have been started for this notification alone, and then memory knows less than the store.
    const clientLastUpdateID = (await readOnce(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT)) ?? CONST.DEFAULT_NUMBER_ID;
    await applyKorundUpdatesReliably(updates, {shouldRunSync: true, clientLastUpdateID});
    // The system may end the app as soon as this is over.
    await saveDelayedUpdates();
}
