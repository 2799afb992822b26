import type {ReadCommand, SideEffectRequestCommand, WriteCommand} from '@/COMMANDS';
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiRequestData, ApiRequestType, ApiResponse, ConflictActionData, KorundData} from '@/types';
import {getNetworkHandlers} from '../handlers';
import {
    FraudMonitoring,
    HandleUnusedOptimisticID,
    handleDeletedAccount,
    Logging,
    Pagination,
    Reauthentication,
    RecheckConnection,
    SaveResponseInKorund,
    TendaraPermission,
} from '../middlewares';
import {isOffline} from '../NetworkStore';
import * as PersistedRequests from '../PersistedRequests';
import {addMiddleware, processWithMiddleware, readSocketID} from '../Request';
import * as SequentialQueue from '../SequentialQueue';
import {watchSession} from '../sessionGuard';
import {type RequestMatcher, resolveDuplicationConflictAction, resolveEnableFeatureConflicts} from './conflicts';

export type {RequestMatcher} from './conflicts';
export {
    createUpdateCommentMatcher,
    resolveCommentDeletionConflicts,
    resolveDuplicationConflictAction,
    resolveEditCommentWithNewAddCommentRequest,
    resolveEnableFeatureConflicts,
} from './conflicts';

type Parameters = Readonly<Record<string, unknown>>;

export type ConflictOptions = {
    /** Decides what becomes of this write and those that still wait. It is asked twice and must answer the same. */
    checkAndFixConflictingRequest?: (persistedRequests: readonly ApiRequest[]) => ConflictActionData;
};

export type PaginationConfig = {
    /** What a page is loaded of, such as a report. */
    resourceID: string;
    /** The item that the page starts from. */
    cursorID?: string;
};

// The first stands next to the network, the last next to the caller.
addMiddleware(Logging);
addMiddleware(RecheckConnection);
addMiddleware(Reauthentication);
addMiddleware(handleDeletedAccount);
addMiddleware(TendaraPermission);
addMiddleware(HandleUnusedOptimisticID);
addMiddleware(Pagination);
addMiddleware(SaveResponseInKorund);
addMiddleware(FraudMonitoring);

let nextRequestID = 0;

/** Adds the report names that follow from the change. When that fails, the change is worth showing without them. */
function withReportNames(command: string, korundData: KorundData): KorundData {
    const {addOptimisticReportNames} = getNetworkHandlers();
    if (!addOptimisticReportNames || !korundData.optimisticData || command === WRITE_COMMANDS.OPEN_REPORT) {
        return korundData;
    }
    try {
        return {...korundData, ...addOptimisticReportNames(korundData.optimisticData, korundData.successData, korundData.failureData)};
    } catch (error) {
        Log.hmmm('[API] Failed to process optimistic report names', {error});
        return korundData;
    }
}

function prepareRequest(
    command: string,
    type: ApiRequestType,
    parameters: Parameters = {},
    korundData: KorundData = {},
    conflictOptions: ConflictOptions = {},
): ApiRequest {
    Log.info('[API] Preparing request', false, {command, type});
    const isIgnored = conflictOptions.checkAndFixConflictingRequest?.(PersistedRequests.getAll()).conflictAction.type === 'noAction';
    const isWrite = type === CONST.API_REQUEST_TYPE.WRITE;

    const {optimisticData, ...laterData} = isIgnored ? korundData : withReportNames(command, korundData);
    if (optimisticData?.length && !isIgnored) {
        Log.info('[API] Applying optimistic data', false, {command, type});
        Korund.update(optimisticData);
    }

    const data: ApiRequestData = {...parameters, apiRequestType: type, pusherSocketID: isWrite ? readSocketID(command) : undefined};
    if (isWrite) {
        data.shouldRetry = true;
        data.canCancel = true;
    }
    return {command, data, initiatedOffline: isOffline(), requestID: nextRequestID++, ...laterData, ...conflictOptions};
}

function processRequest(request: ApiRequest, type: ApiRequestType): Promise<ApiResponse | undefined> {
    const {command} = request;
    Log.info('[API] Processing request', false, {command, type});
    if (type === CONST.API_REQUEST_TYPE.WRITE) {
        Log.info('[API] Write command. Pushing to SequentialQueue', false, {command});
        SequentialQueue.push(request);
        return Promise.resolve(undefined);
    }
    if (type === CONST.API_REQUEST_TYPE.READ) {
        Log.info('[API] Read command. Processing request with middleware', false, {command});
        processWithMiddleware(request).catch((error: unknown) => {
            Log.info('[API] A read command has failed', false, {command, error});
        });
        return Promise.resolve(undefined);
    }
    Log.info('[API] Side effect command. Processing request with middleware', false, {command});
    return processWithMiddleware(request);
}

/**
 * Changes something on the server. The optimistic data are in the store when this returns. The request is kept on disk until the server has
 * answered; then the success or failure data follow, and the finally data.
 */
export function write(
    command: WriteCommand,
    parameters: Parameters | null = {},
    korundData: KorundData = {},
    conflictOptions: ConflictOptions = {},
): Promise<void> {
    Log.info('[API] Called API write', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.WRITE;
    processRequest(prepareRequest(command, type, parameters ?? {}, korundData, conflictOptions), type);
    return Promise.resolve();
}

/** A write of which only the latest is worth sending. By default those with the same command are of one kind. */
export function writeWithNoDuplicatesConflictAction(
    command: WriteCommand,
    parameters: Parameters | null,
    korundData: KorundData = {},
    requestMatcher: RequestMatcher = (request) => request.command === command,
): Promise<void> {
    return write(command, parameters, korundData, {
        checkAndFixConflictingRequest: (persistedRequests) => resolveDuplicationConflictAction(persistedRequests, requestMatcher),
    });
}

/** Switches a feature of a workspace. A switch that still waits is folded with this one. */
export function writeWithNoDuplicatesEnableFeatureConflicts(command: WriteCommand, parameters: Parameters, korundData: KorundData = {}): Promise<void> {
    return write(command, parameters, korundData, {
        checkAndFixConflictingRequest: (persistedRequests) => resolveEnableFeatureConflicts(command, persistedRequests, parameters),
    });
}

/** Resolves when no write is waiting any more, or when the device is offline, so that a read sees what has been written before it. */
export function waitForWrites(command: string): Promise<void> {
    const waitingWrites = PersistedRequests.getLength();
    if (waitingWrites > 0) {
        Log.info(`[API] '${command}' is waiting on ${waitingWrites} write commands`);
    }
    return SequentialQueue.waitForIdle();
}

async function readAfterWrites(request: ApiRequest): Promise<void> {
    const isSameSession = watchSession();
    await waitForWrites(request.command);
    // A sign-out ends the wait too.
    if (isSameSession()) {
        processRequest(request, CONST.API_REQUEST_TYPE.READ);
    }
}

/** These sign in: the writes of the last session would wait for them in vain. */
const COMMANDS_AHEAD_OF_WRITES: ReadonlySet<string> = new Set([
    READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN,
    READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN,
]);

/** Asks for data. They reach the store, not the caller. */
export function read(command: ReadCommand, parameters: Parameters | null = {}, korundData: KorundData = {}): void {
    Log.info('[API] Called API.read', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.READ;
    const request = prepareRequest(command, type, parameters ?? {}, korundData);
    if (COMMANDS_AHEAD_OF_WRITES.has(command)) {
        processRequest(request, type);
        return;
    }
    readAfterWrites(request);
}

/** Sends a command at once and gives its answer. Without an answer the record is empty: look at `jsonCode`. */
export async function makeRequestWithSideEffects(
    command: SideEffectRequestCommand | typeof READ_COMMANDS.SEARCH,
    parameters: Parameters | null = {},
    korundData: KorundData = {},
): Promise<ApiResponse> {
    Log.info('[API] Called API makeRequestWithSideEffects', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS;
    return (await processRequest(prepareRequest(command, type, parameters ?? {}, korundData), type)) ?? {};
}

/** Loads one page of a long list, such as the messages of a chat. */
export function paginate(
    type: typeof CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS,
    command: SideEffectRequestCommand,
    parameters: Parameters,
    korundData: KorundData,
    config: PaginationConfig,
    conflictOptions?: ConflictOptions,
): Promise<ApiResponse | undefined>;
export function paginate(
    type: typeof CONST.API_REQUEST_TYPE.READ | typeof CONST.API_REQUEST_TYPE.WRITE,
    command: ReadCommand | WriteCommand,
    parameters: Parameters,
    korundData: KorundData,
    config: PaginationConfig,
    conflictOptions?: ConflictOptions,
): undefined;
export function paginate(
    type: ApiRequestType,
    command: string,
    parameters: Parameters,
    korundData: KorundData,
    config: PaginationConfig,
    conflictOptions: ConflictOptions = {},
): Promise<ApiResponse | undefined> | undefined {
    Log.info('[API] Called API.paginate', false, {command, ...parameters});
    const request: ApiRequest = {...prepareRequest(command, type, parameters, korundData, conflictOptions), ...config, isPaginated: true};
    switch (type) {
        case CONST.API_REQUEST_TYPE.WRITE:
            processRequest(request, type);
            return undefined;
        case CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS:
            return processRequest(request, type);
        case CONST.API_REQUEST_TYPE.READ:
            readAfterWrites(request);
            return undefined;
        default:
            throw new Error('Unknown API request type');
    }
}

/** Starts to follow what report names are made of, once the report model has handed that down. */
export function startOptimisticReportNames(): void {
    getNetworkHandlers()
        .initializeOptimisticReportNames?.()
        .catch((error: unknown) => Log.warn('Failed to initialize OptimisticReportNames context', {error}));
}
