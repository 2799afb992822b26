import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {nextTask} from '@/korund/nextTask';
import type {ApiRequest, ApiResponse, KorundUpdatesFromServer} from '@/types';
import {type ChangeWatch, getWatchOf, watchChanges, watchSetAside} from '../../answers/changesMeanwhile';
import {apply, bringsAllData, doesClientNeedToBeUpdated, saveUpdateInformation} from '../../answers/KorundUpdateManager';
import {markAnswer} from '../../answers/windowAnswers';
import {getNetworkHandlers} from '../../handlers';
import {watchSession} from '../../sessionGuard';
import {getLastUpdateIDAppliedToClient, resetLastUpdateID} from '../../updates/lastUpdateID';
import {cancelledError} from '../HttpsError';
import type {Middleware} from '../Request';

/** Commands whose answers don't build on what the client has, or close the very gap that others wait for. */
const ALWAYS_APPLIED_COMMANDS: ReadonlySet<string> = new Set([
    WRITE_COMMANDS.OPEN_APP,
    SIDE_EFFECT_REQUEST_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.CLOSE_ACCOUNT,
    SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES,
]);

async function save(request: ApiRequest, response: ApiResponse, updateIDAtSending: number, watch: ChangeWatch) {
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
        // An older number belongs to an earlier attempt: what has changed since may have come before this one was sent.
        return apply(updates, updates.lastUpdateID > updateIDAtSending ? watch.changes : undefined);
    }
    if (request.command === WRITE_COMMANDS.DELETE_MONEY_REQUEST) {
        // Its answer never waits. With its number taken on, the updates before it would count as applied, and never come.
        getNetworkHandlers().reconnectApp?.(getLastUpdateIDAppliedToClient());
        return apply({...updates, lastUpdateID: CONST.DEFAULT_NUMBER_ID});
    }
    watchSetAside(response, watch);
    saveUpdateInformation(updates);
    return {...response, shouldPauseQueue: true};
}

/** Brings each answer into the store, or sets it aside when updates before it are missing. */
export const SaveResponseInKorund: Middleware = async (responsePromise, request) => {
    const isSameSession = watchSession();
    const updateIDAtSending = getLastUpdateIDAppliedToClient();
    const watch = watchChanges();
    let response: ApiResponse | undefined;
    try {
        response = markAnswer(request, (await responsePromise) ?? {});
        if (bringsAllData(request)) {
            // To read the text of a large account has taken a phone long enough.
            await nextTask();
        }
        if (!isSameSession()) {
            throw cancelledError();
        }
        return await save(request, response, updateIDAtSending, watch);
    } finally {
        if (!response || getWatchOf(response) !== watch) {
            watch.stop();
        }
    }
};
