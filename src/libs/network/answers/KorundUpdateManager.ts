import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {AirshipEvent, ApiRequest, ApiResponse, KorundUpdatesFromServer, PusherEvent, ReportActions} from '@/types';
import {getNetworkHandlers} from '../handlers';
import {triggerMultiEventHandler} from '../Pusher/PusherUtils';
import {noteServerData} from '../refusals/ChainNotes';
import {watchSession} from '../sessionGuard';
import {getLastUpdateIDAppliedToClient, takeOnUpdate} from '../updates/lastUpdateID';
import {applyAfterPushes, applyInTurn, applyPushedUpdates, repeatBehindOlder} from '../updates/updateOrder';
import {type Change, getWatchOf, noteChanges} from './changesMeanwhile';
import {keepUnderstoodUpdates} from './keepUnderstoodUpdates';
import {getOutcome, isRefusal} from './outcome';
import {pickUntold} from './pickUntold';
import * as QueuedKorundUpdates from './QueuedKorundUpdates';
import {updateFromServer} from './updateFromServer';

/** Part of the text of an error that a failed database statement leaves. */
const DATABASE_ERROR = '[SqlExecutionError]';

/** Writes whose answers tell what others have done. */
const CATCHING_UP: readonly string[] = [WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP];

type ApplyUpdates = (updates: KorundUpdate[]) => Promise<void>;

/** Whether updates are missing between what this client has and an update that comes after `previousUpdateID`. */
export function doesClientNeedToBeUpdated({previousUpdateID, clientLastUpdateID}: {previousUpdateID?: number; clientLastUpdateID?: number | null}): boolean {
    if (!previousUpdateID) {
        return false;
    }
    const lastUpdateIDFromClient = clientLastUpdateID ?? getLastUpdateIDAppliedToClient();
    if (!lastUpdateIDFromClient) {
        Log.info('We do not have lastUpdateIDFromClient, client needs updating');
        return true;
    }
    if (lastUpdateIDFromClient < previousUpdateID) {
        Log.info('lastUpdateIDFromClient is less than the previousUpdateID received, client needs updating', false, {lastUpdateIDFromClient, previousUpdateID});
        return true;
    }
    return false;
}

async function applyAnswerData(request: ApiRequest, korundData: KorundUpdate[], applyUpdates: ApplyUpdates): Promise<void> {
    try {
        await applyUpdates(korundData);
    } catch (error) {
        const text = String(error);
        let failure = text;
        if (text.includes(DATABASE_ERROR) && request.command === READ_COMMANDS.OPEN_UNREPORTED_EXPENSES_PAGE) {
            Log.warn(`${text}, retrying Korund update`);
            try {
                await applyUpdates(korundData);
                return;
            } catch (secondError) {
                failure = String(secondError);
            }
        }
        Log.warn(failure);
        // The server counts these updates as delivered and won't send them by itself again.
        getNetworkHandlers().reconnectApp?.();
    }
}

const isWrite = (request: ApiRequest) => request.data?.apiRequestType === CONST.API_REQUEST_TYPE.WRITE;

export async function applyHTTPSKorundUpdates(request: ApiRequest, response: ApiResponse, lastUpdateID: number): Promise<ApiResponse> {
    const {markStart, markEnd} = getNetworkHandlers();
    markStart?.(CONST.TIMING.APPLY_HTTPS_UPDATES);
    Log.info('[KorundUpdateManager] Applying https update', false, {lastUpdateID});

    const isSameSession = watchSession();
    const applyUpdates: ApplyUpdates = isWrite(request) ? QueuedKorundUpdates.queueKorundUpdates : updateFromServer;
    if (response.korundData) {
        noteChanges(response.korundData, true);
        // What comes with a refusal and has no number belongs to that refusal, and the queue notes it there.
        if (lastUpdateID || !isRefusal(response)) {
            noteServerData(response.korundData, !isWrite(request) || CATCHING_UP.includes(request.command));
        }
        await applyAnswerData(request, response.korundData, applyUpdates);
    }
    const {settled, last} = getOutcome(request, response);
    for (const updates of [settled, last]) {
        if (updates.length && isSameSession()) {
            try {
                await applyUpdates(updates);
            } catch (error) {
                // Memory has them, and a full disk gets them later. Whoever waits for this answer must not wait for ever.
                Log.warn('[KorundUpdateManager] Unable to save what a request leaves behind', {error});
            }
        }
    }

    markEnd?.(CONST.TIMING.APPLY_HTTPS_UPDATES);
    Log.info('[KorundUpdateManager] Done applying HTTPS update', false, {lastUpdateID});
    return response;
}

export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ applyHTTPSKorundUpdates as INTERNAL_DO_NOT_USE_applyHTTPSKorundUpdates};

function applyPusherKorundUpdates(updates: PusherEvent[], lastUpdateID: number): Promise<void> {
    const {markStart, markEnd} = getNetworkHandlers();
    markStart?.(CONST.TIMING.APPLY_PUSHER_UPDATES);
    return applyInTurn(async () => {
        Log.info('[KorundUpdateManager] Applying pusher update', false, {lastUpdateID});
        for (const {eventType, data} of updates) {
            await triggerMultiEventHandler(eventType, data);
        }
        markEnd?.(CONST.TIMING.APPLY_PUSHER_UPDATES);
        Log.info('[KorundUpdateManager] Done applying Pusher update', false, {lastUpdateID});
    });
}

function applyAirshipKorundUpdates(updates: AirshipEvent[], lastUpdateID: number): Promise<void> {
    const {markStart, markEnd} = getNetworkHandlers();
    markStart?.(CONST.TIMING.APPLY_AIRSHIP_UPDATES);
    return applyInTurn(async () => {
        Log.info('[KorundUpdateManager] Applying Airship updates', false, {lastUpdateID});
        await applyPushedUpdates(updates.flatMap(({data}) => keepUnderstoodUpdates(data, CONST.KORUND_UPDATE_TYPES.AIRSHIP)));
        markEnd?.(CONST.TIMING.APPLY_AIRSHIP_UPDATES);
        Log.info('[KorundUpdateManager] Done applying Airship updates', false, {lastUpdateID});
    });
}

function applyByType(updates: KorundUpdatesFromServer, lastUpdateID: number, isNewest: boolean): Promise<ApiResponse | undefined> {
    if (updates.type === CONST.KORUND_UPDATE_TYPES.HTTPS && updates.request && updates.response) {
        const {request, response} = updates;
        const applyAnswer = () => applyHTTPSKorundUpdates(request, response, lastUpdateID);
        if (isNewest && isWrite(request)) {
            return applyAfterPushes(applyAnswer).then(() => response);
        }
        if (isNewest) {
            repeatBehindOlder(response.korundData ?? []);
        }
        return applyAnswer();
    }
    if (updates.type === CONST.KORUND_UPDATE_TYPES.PUSHER && updates.updates) {
        return applyPusherKorundUpdates(updates.updates, lastUpdateID).then(() => undefined);
    }
    if (updates.type === CONST.KORUND_UPDATE_TYPES.AIRSHIP && updates.updates) {
        return applyAirshipKorundUpdates(updates.updates, lastUpdateID).then(() => undefined);
    }
    return Promise.resolve(undefined);
}

/** Whether the answer brings everything anew, so that it doesn't matter how far the client has come. */
export function bringsAllData(request: ApiRequest | undefined): boolean {
    return request?.command === WRITE_COMMANDS.OPEN_APP || (request?.command === SIDE_EFFECT_REQUEST_COMMANDS.RECONNECT_APP && !request.data?.updateIDFrom);
}

/**
 * Applies one update from the server. The promise holds the response when the update was one.
 *
 * @param changesInFlight what has been told while an answer was on its way, if it is from that time
 */
export async function apply(updates: KorundUpdatesFromServer, changesInFlight?: readonly Change[]): Promise<ApiResponse | undefined> {
    const lastUpdateID = Number(updates.lastUpdateID) || 0;
    const request = updates.type === CONST.KORUND_UPDATE_TYPES.HTTPS ? updates.request : undefined;
    Log.info(`[KorundUpdateManager] Applying update type: ${updates.type} with lastUpdateID: ${lastUpdateID}`, false, {command: request?.command});

    const lastUpdateIDAppliedToClient = getLastUpdateIDAppliedToClient();
    const isStale = !!lastUpdateID && !!lastUpdateIDAppliedToClient && lastUpdateID <= lastUpdateIDAppliedToClient;
    if (!isStale || bringsAllData(request)) {
        const markAsApplied = takeOnUpdate(lastUpdateID);
        try {
            return await applyByType(updates, lastUpdateID, lastUpdateID > lastUpdateIDAppliedToClient);
        } finally {
            markAsApplied();
        }
    }

    Log.info(
        '[KorundUpdateManager] Update received was older than or the same as current state, returning without applying the updates other than successData and failureData',
        false,
        {lastUpdateID, lastUpdateIDAppliedToClient},
    );
    if (updates.type !== CONST.KORUND_UPDATE_TYPES.HTTPS || !request || !updates.response) {
        return undefined;
    }
    const {response} = updates;
    const changesMeanwhile = changesInFlight ?? getWatchOf(response)?.changes;
    const isSameSession = watchSession();
    const korundData = await pickUntold(response.korundData, changesMeanwhile);
    if (!isSameSession()) {
        return response;
    }
    if (!korundData.length && !request.successData?.length && !request.failureData?.length && !request.finallyData?.length) {
        return response;
    }
    Log.info('[KorundUpdateManager] Applying success or failure data from request, and of the response only what has not come otherwise');
    await applyHTTPSKorundUpdates(request, {...response, korundData}, lastUpdateID);
    return response;
}

let handleSavedUpdate: (updates: KorundUpdatesFromServer) => void = () => {};

/** Gap recovery registers here. Each saved update reaches it, also when two come at once and the store tells only of the last. */
export function onUpdateSaved(callback: (updates: KorundUpdatesFromServer) => void): void {
    handleSavedUpdate = callback;
}

/** Keeps an update that can't be applied yet, because others are missing before it. */
export function saveUpdateInformation(updates: KorundUpdatesFromServer): void {
    // Of the request's parameters, only its type matters for applying the answer later. The rest may hold secrets.
    const saved: KorundUpdatesFromServer =
        updates.type === CONST.KORUND_UPDATE_TYPES.HTTPS
            ? {...updates, request: {...updates.request, data: {apiRequestType: updates.request.data?.apiRequestType}}}
            : updates;
    Korund.set(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER, saved);
    handleSavedUpdate(saved);
}

/** Shows a notification for each new message of the updates that ask for it. */
export function triggerNotifications(updates: readonly (KorundUpdate & {shouldNotify?: boolean; shouldShowPushNotification?: boolean})[]): void {
    for (const {key, value, shouldNotify, shouldShowPushNotification} of updates) {
        if ((!shouldNotify && !shouldShowPushNotification) || !key.startsWith(KORUNDKEYS.COLLECTION.REPORT_ACTIONS)) {
            continue;
        }
        const reportID = key.slice(KORUNDKEYS.COLLECTION.REPORT_ACTIONS.length);
        // The key says what the value is.
        for (const reportAction of Object.values((value ?? {}) as ReportActions)) {
            if (reportAction) {
                getNetworkHandlers().showReportActionNotification?.(reportID, reportAction);
            }
        }
    }
}
