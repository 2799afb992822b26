import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {KorundUpdatesFromServer} from '@/types';
import {cancelledError} from '../HttpsError';
import {getNetworkHandlers} from '../handlers';
import {apply, bringsAllData, doesClientNeedToBeUpdated, saveUpdateInformation} from '../KorundUpdateManager';
import {getLastUpdateIDAppliedToClient, resetLastUpdateID} from '../lastUpdateID';
import type {Middleware} from '../Request';
import {watchSession} from '../sessionGuard';

/** Their answers don't build on what the client has, or close the very gap that others wait for. */
const ALWAYS_APPLIED_COMMANDS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.OPEN_APP,
    SIDE_EFFECT_REQUEST_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.CLOSE_ACCOUNT,
    SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES,
]);

/** Brings each answer into the store, or sets it aside when updates before it are missing. */
export const SaveResponseInKorund: Middleware = async (responsePromise, request) => {
    const isSameSession = watchSession();
    const updateIDAtSending = getLastUpdateIDAppliedToClient();
    const response = (await responsePromise) ?? {};
    if (!isSameSession()) {
        throw cancelledError();
    }
    const updates: KorundUpdatesFromServer = {
        type: CONST.KORUND_UPDATE_TYPES.HTTPS,
        lastUpdateID: Number(response.lastUpdateID ?? CONST.DEFAULT_NUMBER_ID),
        previousUpdateID: Number(response.previousUpdateID ?? CONST.DEFAULT_NUMBER_ID),
        request,
        response,
    };
    if (bringsAllData(request) && response.lastUpdateID !== undefined && updates.lastUpdateID < updateIDAtSending) {
        // An account's numbers never go back, so the device has counted for another: a visitor has signed in, or two accounts have become one.
        resetLastUpdateID(updates.lastUpdateID);
    }
    if (ALWAYS_APPLIED_COMMANDS.has(request.command) || !doesClientNeedToBeUpdated({previousUpdateID: updates.previousUpdateID})) {
        return apply(updates);
    }
    if (request.command === WRITE_COMMANDS.DELETE_MONEY_REQUEST) {
        // Its answer never waits. With its number taken on, the updates before it would count as applied, and never come.
        getNetworkHandlers().reconnectApp?.(getLastUpdateIDAppliedToClient());
        return apply({...updates, lastUpdateID: CONST.DEFAULT_NUMBER_ID});
    }
    saveUpdateInformation(updates);
    return {...response, shouldPauseQueue: true};
};
