import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {startInterval} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readOnce} from '@/libs/records/readOnce';
import type {ApiRequest} from '@/types';
import {isClientTheLeader, lookAfterLeader, onLeadershipChange} from '../ActiveClientManager';
import * as QueuedKorundUpdates from '../answers/QueuedKorundUpdates';
import {isOffline, onReconnection} from '../NetworkStore';
import * as ChainNotes from '../refusals/ChainNotes';
import {setIsOpenAppFailureModalOpen} from '../sending/failureDialogs';
import {describeFailure} from '../sending/HttpsError';
import {processWithMiddleware} from '../sending/Request';
import {forgetCaughtUp} from '../updates/catchUp';
import {completeWrite, endUnansweredWrite, endWrite, queueWrite, showAnswers} from '../writeRoad';
import * as PersistedRequests from './PersistedRequests';
import {followQueueFlushedData, getQueueFlushedData} from './queueFlushedData';
import {RequestThrottle} from './RequestThrottle';

/** A window that sends shows some progress by then, or is asked whether it is still awake. */
const LEADER_SILENCE_MS = 5000;

/** Nothing is sent before the network layer has been started. */
let isStarted = false;

let isQueuePaused = false;
let isQueueRunning = false;

/** What is under way for the write that is being sent and all that follow it. */
let currentRequestPromise: Promise<void> | null = null;

/** After a reset that chain may never end, as when it waited for its next attempt. */
let releaseCurrentRequest: () => void = () => {};

/** Counts the resets. A chain from before a reset must not go on with what came after it. */
let run = 0;

let isIdle = true;
let idlePromise: Promise<void> = Promise.resolve();
let tellIdle: () => void = () => {};

export const sequentialQueueRequestThrottle = new RequestThrottle('SequentialQueue');

function followStore(): void {
    Korund.connectWithoutView({key: KORUNDKEYS.NETWORK, callback: followLeader});
    // Emptying this list is the last thing that the window that leads does for a write.
    followQueueFlushedData(followLeader);
}

/** Whoever asks from now on waits. Those who wait already go on waiting for the same moment. */
function startWaitingForIdle(): void {
    if (!isIdle) {
        return;
    }
    isIdle = false;
    idlePromise = new Promise((resolve) => {
        tellIdle = resolve;
    });
}

function becomeIdle(): void {
    isIdle = true;
    tellIdle();
}

function isEverythingSettled(): boolean {
    return PersistedRequests.getLength() === 0 && QueuedKorundUpdates.isEmpty() && ChainNotes.isEmpty() && getQueueFlushedData().length === 0;
}

let stopWatchingLeader = () => {};

/** While another window sends the writes, those who wait here wait for it. */
function followLeader(): void {
    stopWatchingLeader();
    if (!isStarted || isClientTheLeader()) {
        return;
    }
    if (isOffline() || isEverythingSettled()) {
        becomeIdle();
    } else {
        startWaitingForIdle();
        stopWatchingLeader = startInterval(lookAfterLeader, LEADER_SILENCE_MS);
    }
}

/** What of a request may be logged: its parameters hold what people write. */
function describe({command, requestID, writeID}: ApiRequest): Record<string, unknown> {
    return {command, requestID, writeID};
}

export function getShouldFailAllRequests(): boolean {
    return !!Korund.getField(KORUNDKEYS.NETWORK, 'shouldFailAllRequests');
}

export function isPaused(): boolean {
    return isQueuePaused;
}

export function isRunning(): boolean {
    return isQueueRunning;
}

/** Resolves when the write on its way, and those behind it, have been dealt with and their answers are in the store. */
export function getCurrentRequest(): Promise<void> {
    return currentRequestPromise ?? Promise.resolve();
}

/** Resolves when every write has been answered and the answers are in the store, or when the device is offline. Never rejects. */
export function waitForIdle(): Promise<void> {
    return idlePromise;
}

export function pause(): void {
    if (isQueuePaused) {
        Log.info('[SequentialQueue] Queue already paused');
        return;
    }
    Log.info('[SequentialQueue] Pausing the queue');
    isQueuePaused = true;
}

/** Sends what waited, and keeps the idle promise that others already wait on. */
export function unpause(): void {
    if (!isQueuePaused) {
        Log.info('[SequentialQueue] Unable to unpause queue. We are already processing.');
        return;
    }
    const waitingRequests = PersistedRequests.getLength();
    Log.info(`[SequentialQueue] Unpausing the queue and flushing ${waitingRequests} requests`);
    isQueuePaused = false;
    goOn();
}

/** Forgets what is under way, as at sign-out. */
export function resetQueue(): void {
    run++;
    isQueueRunning = false;
    isQueuePaused = false;
    currentRequestPromise = null;
    releaseCurrentRequest();
    sequentialQueueRequestThrottle.clear();
    becomeIdle();
}

function giveUp(request: ApiRequest, fate: 'accepted' | 'cancelled' | 'refused'): void {
    endUnansweredWrite(request, fate);
    sequentialQueueRequestThrottle.clear();
}

async function handleFailure(request: ApiRequest, error: unknown): Promise<void> {
    const {name, message} = describeFailure(error);
    const shouldFail = getShouldFailAllRequests();
    const isCancelled = name === CONST.ERROR.REQUEST_CANCELLED;

    if (shouldFail || isCancelled || message === CONST.ERROR.DUPLICATE_RECORD) {
        Log.info("[SequentialQueue] Removing persisted request because it failed and doesn't need to be retried.", false, {error, request: describe(request)});
        // The server has a duplicate from an attempt whose answer never came: for the person who made it, it has succeeded.
        giveUp(request, shouldFail ? 'refused' : isCancelled ? 'cancelled' : 'accepted');
        return;
    }
    if (message === CONST.ERROR.THROTTLED && request.command === WRITE_COMMANDS.RESEND_VALIDATE_CODE) {
        giveUp(request, 'refused');
        return;
    }

    PersistedRequests.rollbackOngoingRequest();
    try {
        await sequentialQueueRequestThrottle.sleep(error, request.command);
    } catch {
        Log.info('[SequentialQueue] Removing persisted request because it failed too many times.', false, {error, request: describe(request)});
        giveUp(request, 'refused');
        if (request.command === WRITE_COMMANDS.OPEN_APP) {
            setIsOpenAppFailureModalOpen(true);
        }
    }
}

/** Tells why the next request can't be sent now, or nothing. */
function findObstacle(): string | undefined {
    if (!isClientTheLeader()) {
        return 'Client is not the leader.';
    }
    if (isQueuePaused) {
        return 'Queue is paused.';
    }
    if (isOffline()) {
        return 'We are offline.';
    }
    return PersistedRequests.getLength() === 0 ? 'No requests to process.' : undefined;
}

/** Sends the waiting requests one after another, until none is left or something is in the way. */
export async function process(): Promise<void> {
    const ownRun = run;
    while (true) {
        if (ownRun === run && isClientTheLeader() && !isQueuePaused && !PersistedRequests.hasAny()) {
            ChainNotes.recheckIfInDoubt();
        }
        await PersistedRequests.whenSaved();
        if (ownRun !== run) {
            return;
        }
        const obstacle = findObstacle();
        if (obstacle) {
            Log.info(`[SequentialQueue] Unable to process. ${obstacle}`);
            return;
        }
        const request = PersistedRequests.processNextRequest();
        if (!request) {
            Log.info('[SequentialQueue] Unable to process. No next request to handle.');
            return;
        }
        try {
            const complete = await completeWrite(request);
            if (ownRun !== run) {
                return;
            }
            const response = await processWithMiddleware(complete, true);
            if (ownRun !== run) {
                return;
            }
            if (response?.shouldPauseQueue) {
                Log.info("[SequentialQueue] Handled 'shouldPauseQueue' in response. Pausing the queue.");
                pause();
            }
            Log.info('[SequentialQueue] Removing persisted request because it was processed successfully.', false, {request: describe(request)});
            endWrite(complete, response);
            sequentialQueueRequestThrottle.clear();
        } catch (error) {
            if (ownRun !== run) {
                return;
            }
            await handleFailure(request, error);
        }
    }
}

/** The answers show when no write is left, and nothing has to be asked first. */
async function settle(): Promise<void> {
    await ChainNotes.loadRecordsToRepair();
    if (PersistedRequests.getLength() > 0 || !isClientTheLeader()) {
        return;
    }
    if (isQueuePaused) {
        Log.info('[SequentialQueue] Queue already paused');
        return;
    }
    ChainNotes.recheckIfInDoubt();
    if (PersistedRequests.hasAny()) {
        return;
    }
    await showAnswers();
}

async function runQueue(): Promise<void> {
    const ownRun = run;
    try {
        await process();
        Log.info('[SequentialQueue] Finished processing queue.');
        if (ownRun === run) {
            await settle();
        }
    } catch (error) {
        Log.alert('[SequentialQueue] The queue stopped on an error of its own', {error});
    }
    if (ownRun !== run) {
        return;
    }
    isQueueRunning = false;
    currentRequestPromise = null;
    if (isOffline()) {
        becomeIdle();
    } else {
        // Something may have come between the last look at the list and now.
        goOn();
    }
}

/**
 * Starts sending, when there is something to send and nothing in the way.
 *
 * @param shouldResetPromise true makes those who ask from now on wait for the end of this flush
 */
export function flush(shouldResetPromise = true): void {
    if (!isStarted) {
        return;
    }
    if (isQueuePaused) {
        Log.info('[SequentialQueue] Unable to flush. Queue is paused.');
        if (shouldResetPromise) {
            startWaitingForIdle();
        }
        return;
    }
    if (isQueueRunning) {
        Log.info('[SequentialQueue] Unable to flush. Queue is already running.');
        return;
    }
    if (isEverythingSettled()) {
        Log.info('[SequentialQueue] Unable to flush. No requests or queued Korund updates to process.');
        return;
    }
    if (!isClientTheLeader()) {
        Log.info('[SequentialQueue] Unable to flush. Client is not the leader.');
        followLeader();
        return;
    }

    isQueueRunning = true;
    if (shouldResetPromise) {
        startWaitingForIdle();
    }
    const ownRun = run;
    // Waiting for the store's next word lets the writes of this turn come together before the first is sent.
    currentRequestPromise = new Promise<void>((resolve) => {
        releaseCurrentRequest = resolve;
        readOnce(KORUNDKEYS.PERSISTED_REQUESTS)
            .then(whenRead)
            .then(() => (ownRun === run ? runQueue() : undefined))
            .then(resolve);
    });
}

/** Sends and applies what is left, or tells those who wait that nothing is. A paused queue has answers left that it holds back. */
function goOn(): void {
    if (!isClientTheLeader()) {
        followLeader();
        return;
    }
    flush(false);
    if (isStarted && !isQueueRunning && !isQueuePaused) {
        becomeIdle();
    }
}

/** Queues a write. It is on disk before it is sent, and stays there until the server has answered. */
export function push(request: ApiRequest): void {
    queueWrite(request);
    if (isOffline()) {
        Log.info('[SequentialQueue] Unable to push request due to offline status');
        return;
    }
    if (isQueueRunning) {
        Log.info('[SequentialQueue] Queue is running. Will flush when the current request is finished.');
        waitForIdle().then(() => flush(true));
        return;
    }
    Log.info('[SequentialQueue] Queue is not running. Flushing the queue.');
    flush(true);
}

/** Sends what another window has queued, or hears that the leading one is done. */
function noteForeignChange(): void {
    if (isClientTheLeader() && !isOffline()) {
        flush(true);
    } else {
        followLeader();
    }
}

async function followLeadership(): Promise<void> {
    followLeader();
    if (!isClientTheLeader()) {
        return;
    }
    Log.info('[SequentialQueue] Taking over from a client that has ended');
    await Promise.all([PersistedRequests.takeOver(), QueuedKorundUpdates.takeOver(), ChainNotes.takeOver()]);
    goOn();
}

/** Resolves when what the last run left behind has been read. The first call begins with that. */
async function whenRead(): Promise<void> {
    await Promise.all([PersistedRequests.whenRead(), QueuedKorundUpdates.whenRead(), ChainNotes.whenRead()]);
}

/** Reads the stored lists and follows the store. Nothing is sent before `start`. */
export function open(): void {
    QueuedKorundUpdates.start();
    followStore();
    whenRead();
}

/** Begins with what the last run left behind. Reads wait until that has been sent. */
export function start(): void {
    if (isStarted) {
        return;
    }
    isStarted = true;
    startWaitingForIdle();
    onReconnection(() => {
        forgetCaughtUp();
        flush();
    });
    PersistedRequests.onForeignChange(noteForeignChange);
    QueuedKorundUpdates.onForeignChange(noteForeignChange);
    ChainNotes.onForeignChange(noteForeignChange);
    onLeadershipChange(followLeadership);
    PersistedRequests.onInitialization(() => whenRead().then(goOn));
}
