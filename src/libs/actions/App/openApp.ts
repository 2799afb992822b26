import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {writeWithNoDuplicatesConflictAction} from '@/libs/network/API';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {readCollectionOnce, readOnce} from '@/libs/records/readOnce';
import {getSession} from '@/libs/records/SessionUtils';
import type {KorundData} from '@/types';
import {appState} from './appState';
import {type DraftComments, findReportsToKeep, restoreReports} from './keptReports';

let resolveIsReadyToOpen = () => {};
const isReadyToOpen = new Promise<void>((resolve) => {
    resolveIsReadyToOpen = resolve;
});

/** Lets the app ask for its data. Screens call it when they can show some, so that the answer doesn't hold up the first drawing. */
export function confirmReadyToOpenApp(): void {
    resolveIsReadyToOpen();
}

/** What the server has to know to leave out what this device has already. */
async function getPolicyParamsForOpenOrReconnect(): Promise<{policyIDList: string[]}> {
    await isReadyToOpen;
    const policies = await readCollectionOnce(KORUNDKEYS.COLLECTION.POLICY);
    return {
        policyIDList: Object.values(policies).flatMap((policy) =>
            policy?.id && policy.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD ? [policy.id] : [],
        ),
    };
}

function getKorundDataForOpenOrReconnect(isOpening: boolean, isFullReconnect: boolean): KorundData {
    const loadingFlags = (isLoading: boolean, isAppMeant = isOpening) => [
        mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, isLoading),
        ...(isAppMeant ? [mergeUpdate(KORUNDKEYS.IS_LOADING_APP, isLoading)] : []),
    ];
    return {
        optimisticData: loadingFlags(true),
        successData: isOpening || isFullReconnect ? [mergeUpdate(KORUNDKEYS.LAST_FULL_RECONNECT_TIME, getDBTime())] : [],
        // A refusal is as final as the last try without a connection, and an empty app would not tell of it.
        failureData: isOpening ? [mergeUpdate(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, true)] : [],
        // The app may have been closed between taking on another identity and opening it. Then it is this that brings the data.
        finallyData: loadingFlags(false, isOpening || isFullReconnect),
        queueFlushedData: [mergeUpdate(KORUNDKEYS.HAS_LOADED_APP, true)],
    };
}

/**
 * Loads everything that the user may see. Settles when the command is in the queue.
 *
 * @param draftComments chats with one of these stay, even where the server leaves them out
 */
export async function openApp(shouldKeepPublicRooms = false, draftComments?: DraftComments): Promise<void> {
    const parameters = {enablePriorityModeFilter: true, ...(await getPolicyParamsForOpenOrReconnect())};
    const keptReports = findReportsToKeep(shouldKeepPublicRooms, draftComments);
    await writeWithNoDuplicatesConflictAction(WRITE_COMMANDS.OPEN_APP, parameters, getKorundDataForOpenOrReconnect(true, false));
    restoreReports(keptReports);
}

/** Brings the data up to date: what changed after an update, or everything. A device without any data opens the app instead. */
export async function reconnectApp(updateIDFrom = 0): Promise<void> {
    await readOnce(KORUNDKEYS.HAS_LOADED_APP);
    if (!getSession()?.authToken) {
        // Somebody has signed out in the meantime. The next one to sign in opens the app.
        return;
    }
    if (!appState.hasLoadedApp()) {
        await openApp();
        return;
    }
    const policyParameters = await getPolicyParamsForOpenOrReconnect();
    // This one takes the place of one that waits, and must not ask for less.
    const isFull = !updateIDFrom || PersistedRequests.getAll().some(({command, data}) => command === WRITE_COMMANDS.RECONNECT_APP && !data?.updateIDFrom);
    const parameters = isFull ? policyParameters : {...policyParameters, updateIDFrom};
    await writeWithNoDuplicatesConflictAction(WRITE_COMMANDS.RECONNECT_APP, parameters, getKorundDataForOpenOrReconnect(false, isFull));
}
