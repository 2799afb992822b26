import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiRequestData, ApiRequestType, ApiResponse, ConflictActionData, KorundData} from '@/types';
import {noteChanges} from './answers/changesMeanwhile';
import {keepUnderstoodUpdates} from './answers/keepUnderstoodUpdates';
import {isRefusal} from './answers/outcome';
import * as QueuedKorundUpdates from './answers/QueuedKorundUpdates';
import {updateFromServer} from './answers/updateFromServer';
import {handToWindows, markForThisWindow} from './answers/windowAnswers';
import {isOffline} from './NetworkStore';
import * as PersistedRequests from './queue/PersistedRequests';
import {applyQueueFlushedData, saveQueueFlushedData} from './queue/queueFlushedData';
import {queueWithConflictAction} from './queue/queueWithConflictAction';
import {saveDelayedUpdates} from './queue/StoredList';
import * as ChainNotes from './refusals/ChainNotes';
import {explainRefusal} from './refusals/explainRefusal';
import {readSocketID} from './sending/Request';
import {noteWhatIsThere} from './writing/noteWhatIsThere';
import {noteWayBack} from './writing/wayBack';
import {completeParameters, rememberUnchanged} from './writing/wholeCommands';
import {withConsequences} from './writing/withConsequences';

// The way of a write, from the press to rest. Each function is one step, in this order. Between them a write lies on disk, and
// `queue/SequentialQueue` says when the next step is due.

export type ConflictOptions = {
    /** Decides what becomes of this write and those that still wait. It is asked twice and must answer the same. */
    checkAndFixConflictingRequest?: (persistedRequests: readonly ApiRequest[]) => ConflictActionData;
};

let nextRequestID = 0;

/** 1. Somebody presses, and sees the change at once. The request remembers what its outcome has to know. Reads and other questions begin here too. */
export function prepareRequest(
    command: string,
    type: ApiRequestType,
    parameters: Readonly<Record<string, unknown>> | null,
    korundData: KorundData = {},
    conflictOptions: ConflictOptions = {},
): ApiRequest {
    Log.info('[API] Preparing request', false, {command, type});
    const isWrite = type === CONST.API_REQUEST_TYPE.WRITE;
    const isIgnored = conflictOptions.checkAndFixConflictingRequest?.(PersistedRequests.getAll()).conflictAction.type === 'noAction';
    const wholeData = isIgnored ? korundData : withConsequences(command, korundData);

    // Just before the change shows, the records still tell what its outcome has to know. A write lies on disk until it is settled; what any other
    // request shows has to be taken back when the app ends before the answer.
    const {optimisticData, ...outcomeData} = isWrite ? wholeData : noteWayBack(wholeData);
    const {unchanged, ...ownSuccess} = isWrite && parameters ? rememberUnchanged(command, parameters, {optimisticData, ...outcomeData}) : {};
    const letGoneStayGone = noteWhatIsThere({...outcomeData, ...ownSuccess});

    if (optimisticData?.length && !isIgnored) {
        Log.info('[API] Applying optimistic data', false, {command, type});
        noteChanges(optimisticData);
        Korund.update(optimisticData);
    }

    // Another window may send the write, but half-written things are this one's.
    const lastingData = isWrite ? markForThisWindow(letGoneStayGone()) : letGoneStayGone();
    const data: ApiRequestData = {...parameters, apiRequestType: type, pusherSocketID: isWrite ? readSocketID(command) : undefined};
    if (isWrite) {
        data.shouldRetry = true;
        data.canCancel = true;
    }
    return {command, data, initiatedOffline: isOffline(), requestID: nextRequestID++, ...lastingData, ...(unchanged && {unchanged}), ...conflictOptions};
}

/** 2. It waits on disk, behind the writes before it or in the place of some. */
export function queueWrite({checkAndFixConflictingRequest, ...request}: ApiRequest): void {
    if (checkAndFixConflictingRequest) {
        const {conflictAction} = checkAndFixConflictingRequest(PersistedRequests.getAll());
        Log.info(`[SequentialQueue] Conflict action for command ${request.command} - ${conflictAction.type}:`);
        queueWithConflictAction(conflictAction, request);
    } else {
        Log.info('[SequentialQueue] No conflict action. Adding request to Persisted Requests', false, {command: request.command});
        PersistedRequests.save(request);
    }
}

/** 3. Its turn has come. What nobody has changed by it is filled in as the server has it by now. `sending/Request` then takes it there. */
export async function completeWrite(request: ApiRequest): Promise<ApiRequest> {
    ChainNotes.noteSending(request);
    return request.unchanged ? completeParameters(request) : request;
}

const getSuccessUpdates = ({successData = [], finallyData = []}: ApiRequest): KorundUpdate[] => [...successData, ...finallyData];

const getFailureUpdates = ({failureData = [], finallyData = []}: ApiRequest, response?: ApiResponse): KorundUpdate[] => [
    ...explainRefusal(failureData, response),
    ...finallyData,
];

function noteAnswer(request: ApiRequest, response: ApiResponse): void {
    if (request.command === WRITE_COMMANDS.RECHECK_RECORDS) {
        ChainNotes.noteRecheck(keepUnderstoodUpdates(response.records ?? [], request.command));
    } else if (response.jsonCode === CONST.JSON_CODE.SUCCESS) {
        ChainNotes.noteAcceptance(getSuccessUpdates(request));
    } else if (isRefusal(response)) {
        const explanation = response.lastUpdateID ? [] : (response.korundData ?? []);
        ChainNotes.noteRefusal([...explanation, ...getFailureUpdates(request, response)]);
    }
}

/** 4. The server has answered. The middlewares have put the answer by for step 5; here it is noted for the repair after a refusal. */
export function endWrite(request: ApiRequest, response: ApiResponse | undefined): void {
    if (request.queueFlushedData) {
        Log.info('[SequentialQueue] Will store queueFlushedData.', false, {updates: request.queueFlushedData.length});
        saveQueueFlushedData(...request.queueFlushedData);
    }
    noteAnswer(request, response ?? {});
    PersistedRequests.endRequestAndRemoveFromQueue(request, !!response && isRefusal(response));
}

/** 4, when no answer will come any more. What the write leaves behind applies at once, and reaches the disk together with its end. */
export function endUnansweredWrite(request: ApiRequest, fate: 'accepted' | 'cancelled' | 'refused'): void {
    let updates: KorundUpdate[] = [];
    if (fate === 'accepted') {
        updates = getSuccessUpdates(request);
        ChainNotes.noteAcceptance(updates);
    } else if (fate === 'refused') {
        updates = getFailureUpdates(request);
        ChainNotes.noteRefusal(updates);
    }
    if (updates.length) {
        Korund.update(handToWindows(updates));
    }
    PersistedRequests.endRequestAndRemoveFromQueue(request, true);
    saveDelayedUpdates();
}

/** 5. No write is left that the answers could undo, so they show, and what refusals have left wrong is put right. */
export async function showAnswers(): Promise<void> {
    const answers = QueuedKorundUpdates.takeAll();
    // One update: nobody sees the records between the answers and their repair, neither does the disk.
    await updateFromServer([...answers, ...ChainNotes.takeRepair(answers)]);
    await applyQueueFlushedData();
    await saveDelayedUpdates();
}
