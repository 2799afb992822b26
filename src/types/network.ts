import type {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund/types';
import type {ValueOf} from './utils';

export type ApiRequestType = ValueOf<typeof CONST.API_REQUEST_TYPE>;

/** A command's parameters, with what the queues and middlewares need to know about the request. */
export type ApiRequestData = {
    apiRequestType?: ApiRequestType;
    /** The real-time connection that the command came from, so that the server need not tell it again. Writes only. */
    pusherSocketID?: string;
    /** Send again after signing in anew, or keep for later when the request may not go yet. */
    shouldRetry?: boolean;
    /** May be dropped at sign-out. */
    canCancel?: boolean;
    /** False waits for the main queue's next turn. */
    shouldProcessImmediately?: boolean;
    /** Goes out even while the write queue runs or the app signs in again. */
    forceNetworkRequest?: boolean;
    /** An expired token is the caller's own affair. */
    skipReauthentication?: boolean;
    [parameter: string]: unknown;
};

/** What a conflict checker wants done with a new write and those that still wait. Indices count from the head of the queue. */
export type ConflictAction =
    | {type: 'push'}
    | {type: 'replace'; index: number; request?: ApiRequest}
    | {type: 'delete'; indices: number[]; pushNewRequest?: boolean; nextAction?: ConflictAction}
    | {type: 'noAction'};

export type ConflictActionData = {conflictAction: ConflictAction};

/** Changes to the store that go with a command. */
export type KorundData = {
    /** At once, before anything is sent. */
    optimisticData?: KorundUpdate[];
    /** When the server has accepted the command. */
    successData?: KorundUpdate[];
    /** When it has refused, or could not be reached for too long. */
    failureData?: KorundUpdate[];
    /** In either case, last. */
    finallyData?: KorundUpdate[];
    /** When the whole write queue has been emptied after this command has succeeded. */
    queueFlushedData?: KorundUpdate[];
};

/** A command on its way to the server. Writes wait in this form on disk. */
export type ApiRequest = Omit<KorundData, 'optimisticData'> & {
    command: string;
    data?: ApiRequestData;
    /** Made while the device was offline: its files are read from disk again when it is sent. */
    initiatedOffline?: boolean;
    /** Orders the requests of one run of the app. Starts from 0 at each launch. */
    requestID?: number;
    /** Names a write for good. The server recognises one that it gets a second time, and answers as it did the first time. */
    writeID?: string;
    /** Of a command that says more than somebody has changed: its parameters without the change. The rest is filled in when it is sent. */
    unchanged?: Record<string, unknown>;
    /** The HTTP method. */
    type?: string;
    shouldUseSecure?: boolean;
    isPaginated?: boolean;
    /** What a paginated request loads a page of, and from which item on. */
    resourceID?: string;
    cursorID?: string;
    persistWhenOngoing?: boolean;
    /** It has been tried, so the server may have it already. */
    isRollback?: boolean;
    /** Never stored: it has done its work before the request is queued. */
    checkAndFixConflictingRequest?: (persistedRequests: readonly ApiRequest[]) => ConflictActionData;
    /** Settle the promise of a request that was posted on the main queue. */
    resolve?: (response: ApiResponse) => void;
    reject?: (error: unknown) => void;
};

export type RefusalReason = ValueOf<typeof CONST.REFUSAL_REASON>;

export type ApiResponse = {
    /** 200 when the command was accepted. */
    jsonCode?: number;
    message?: string;
    /** Why it was refused, for the person. The message is for developers. */
    reason?: RefusalReason;
    title?: string;
    korundData?: KorundUpdate[];
    /** What the client's data have reached once the answer is applied. */
    lastUpdateID?: number;
    /** What they must have reached before. */
    previousUpdateID?: number;
    hasOlderActions?: boolean | null;
    hasNewerActions?: boolean | null;
    /** Set on this device when updates before this answer are missing. */
    shouldPauseQueue?: boolean;
    /** Fields of the single commands. */
    [field: string]: unknown;
};

type UpdateIDs = {
    lastUpdateID: number;
    previousUpdateID?: number;
};

/** One entry of a message of the real-time channel. What `data` holds depends on the type. */
export type PusherEvent = {
    eventType: string;
    data: unknown;
};

export type AirshipEvent = {
    eventType: string;
    data: KorundUpdate[];
};

/** The answer to a request of this device. */
export type HttpsKorundUpdates = UpdateIDs & {
    type: typeof CONST.KORUND_UPDATE_TYPES.HTTPS;
    request: ApiRequest;
    response: ApiResponse;
};

/** A message of the real-time channel. */
export type PusherKorundUpdates = UpdateIDs & {
    type: typeof CONST.KORUND_UPDATE_TYPES.PUSHER;
    updates: PusherEvent[];
};

/** The data of a push notification. */
export type AirshipKorundUpdates = UpdateIDs & {
    type: typeof CONST.KORUND_UPDATE_TYPES.AIRSHIP;
    updates: AirshipEvent[];
    /** The notification had no room for its data: they have to be fetched. */
    shouldFetchPendingUpdates?: boolean;
};

/** One update from the server, whichever way it came. */
export type KorundUpdatesFromServer = HttpsKorundUpdates | PusherKorundUpdates | AirshipKorundUpdates;

export type NetworkStatus = ValueOf<typeof CONST.NETWORK.NETWORK_STATUS>;

export type ConnectionChanges = {
    /** Start of the counted hour, in milliseconds since the epoch. */
    startTime?: number;
    amount?: number;
};

/** What the app knows about its connection. */
export type Network = {
    isOffline?: boolean;
    networkStatus?: NetworkStatus;
    /** ISO 8601. */
    lastOfflineAt?: string;
    /** Switches for testing. */
    shouldForceOffline?: boolean;
    shouldFailAllRequests?: boolean;
    shouldSimulatePoorConnection?: boolean;
    poorConnectionTimeoutID?: number;
    connectionChanges?: ConnectionChanges;
    /** Milliseconds by which the server's clock is ahead. */
    timeSkew?: number;
};

/** IDs of items that were loaded in one piece, in the order in which they are shown. */
export type Page = string[];
export type Pages = Page[];

/**
 * Something that happened while writes were waiting: one of them was refused or accepted, or the server has told of its records.
 * Writes about money add what they have guessed at, that the server was asked for it, and its answer.
 */
export type ChainNote = {
    kind: 'refused' | 'accepted' | 'told' | 'guessed' | 'asked' | 'rechecked';
    updates: KorundUpdate[];
    /** What was told is no answer to one of these writes. */
    isNews?: boolean;
    /** What was guessed at, and by which write. */
    places?: string[];
    writeID?: string;
};

/** What a request outside the queue has shown, for as long as it has no answer. */
export type UnansweredRequest = {
    /** The run of the app that waits for it. */
    run: string;
    /** Orders the requests of a run. */
    number: number;
    /** These take back what was shown. */
    updates: KorundUpdate[];
};

/** Where the user is. Navigation writes it, for the rules that depend on it. */
export type Place = {
    /** From its leading "/" on, without the secrets that a link may carry. */
    path: string;
    /** The report that the chats show on top. */
    topmostReportID?: string;
    /** The report that the page in front is about, whichever page that is. */
    focusedReportID?: string;
    /** Search is the area in front, whatever panel lies over it. */
    isInSearch: boolean;
    /** What search shows meanwhile, as its address has it. */
    searchQuery?: string;
    rawSearchQuery?: string;
};
