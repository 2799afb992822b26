import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {KorundUpdatesFromServer} from '@/types';
import {cancelledError} from '../HttpsError';
import {apply, doesClientNeedToBeUpdated, saveUpdateInformation} from '../KorundUpdateManager';
import type {Middleware} from '../Request';
import {watchSession} from '../sessionGuard';

/** Their answers don't build on what the client has, or close the very gap that others wait for. */
const ALWAYS_APPLIED_COMMANDS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.OPEN_APP,
    SIDE_EFFECT_REQUEST_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.CLOSE_ACCOUNT,
    WRITE_COMMANDS.DELETE_MONEY_REQUEST,
    SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES,
]);

/** Brings each answer into the store, or sets it aside when updates before it are missing. */
export const SaveResponseInKorund: Middleware = async (responsePromise, request) => {
    const isSameSession = watchSession();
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
    if (ALWAYS_APPLIED_COMMANDS.has(request.command) || !doesClientNeedToBeUpdated({previousUpdateID: updates.previousUpdateID})) {
        return apply(updates);
    }
    saveUpdateInformation(updates);
    return {...response, shouldPauseQueue: true};
};
