import type {Command, CommandParameters, ReadCommand, SideEffectRequestCommand, WriteCommand} from '@/COMMANDS';
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getUpdateContext, updateOptimisticReportNamesFromUpdates} from '@/libs/model/OptimisticReportNames';
import {withExpensesToJudge} from '@/libs/model/ReportUtils';
import type {ApiRequest, ApiRequestData, ApiRequestType, ApiResponse, ConflictActionData, KorundData} from '@/types';
import {noteChangedRecords} from '../changedRecords';
import {rememberUnchanged} from '../completion';
import {
    AskAgain,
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
import {noteKnownPlaces} from '../noteKnownPlaces';
import * as PersistedRequests from '../PersistedRequests';
import {addMiddleware, processWithMiddleware, readSocketID} from '../Request';
import * as SequentialQueue from '../SequentialQueue';
import {watchSession} from '../sessionGuard';
import {noteUnanswered} from '../unanswered';
import {markForThisWindow} from '../windowAnswers';
import {type RequestMatcher, resolveDuplicationConflictAction, resolveEnableFeatureConflicts} from './conflicts';

export type {RequestMatcher} from './conflicts';
export {
    createUpdateCommentMatcher,
    resolveCommentDeletionConflicts,
    resolveDuplicationConflictAction,
    resolveEditCommentWithNewAddCommentRequest,
    resolveEnableFeatureConflicts,
} from './conflicts';

type AnyParameters = Readonly<Record<string, unknown>>;

/** `null` will do for a command that needs none. */
type ParametersOf<Name extends Command> = NoInfer<CommandParameters[Name] | (Record<string, never> extends CommandParameters[Name] ? null : never)>;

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

/** The first stands next to the network, the last next to the caller. */
export function addMiddlewares(): void {
    addMiddleware(Logging);
    addMiddleware(RecheckConnection);
    addMiddleware(Reauthentication);
    addMiddleware(handleDeletedAccount);
    addMiddleware(TendaraPermission);
    addMiddleware(AskAgain);
    addMiddleware(HandleUnusedOptimisticID);
    addMiddleware(Pagination);
    addMiddleware(SaveResponseInKorund);
    addMiddleware(FraudMonitoring);
}

let nextRequestID = 0;

/** Adds the report names that follow from the change. When that fails, the change is worth showing without them. */
function withReportNames(command: string, korundData: KorundData): KorundData {
    const {optimisticData, successData, failureData} = korundData;
    if (!optimisticData || command === WRITE_COMMANDS.OPEN_REPORT) {
        return korundData;
    }
    try {
        return {...korundData, ...updateOptimisticReportNamesFromUpdates(optimisticData, getUpdateContext(), successData, failureData)};
    } catch (error) {
        Log.hmmm('[API] Failed to process optimistic report names', {error});
        return korundData;
    }
}

function prepareRequest(
    command: string,
    type: ApiRequestType,
    parameters: AnyParameters | null,
    korundData: KorundData = {},
    conflictOptions: ConflictOptions = {},
): ApiRequest {
    Log.info('[API] Preparing request', false, {command, type});
    const isIgnored = conflictOptions.checkAndFixConflictingRequest?.(PersistedRequests.getAll()).conflictAction.type === 'noAction';
    const isWrite = type === CONST.API_REQUEST_TYPE.WRITE;

    const shownData = isIgnored ? korundData : withReportNames(command, withExpensesToJudge(korundData));
    const {optimisticData, ...laterData} = isWrite ? shownData : noteUnanswered(shownData);
    const {unchanged, ...changed} = isWrite && parameters ? rememberUnchanged(command, parameters, {optimisticData, ...laterData}) : {};
    const showChange = () => {
        if (optimisticData?.length && !isIgnored) {
            Log.info('[API] Applying optimistic data', false, {command, type});
            noteChangedRecords(optimisticData);
            Korund.update(optimisticData);
        }
    };
    const knownData = noteKnownPlaces({...laterData, ...changed}, showChange);
    const outcomeData = isWrite ? markForThisWindow(knownData) : knownData;

    const data: ApiRequestData = {...parameters, apiRequestType: type, pusherSocketID: isWrite ? readSocketID(command) : undefined};
    if (isWrite) {
        data.shouldRetry = true;
        data.canCancel = true;
    }
    return {command, data, initiatedOffline: isOffline(), requestID: nextRequestID++, ...outcomeData, ...(unchanged && {unchanged}), ...conflictOptions};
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
export function write<Name extends WriteCommand>(
    command: Name,
    parameters: ParametersOf<Name>,
    korundData: KorundData = {},
    conflictOptions: ConflictOptions = {},
): Promise<void> {
    Log.info('[API] Called API write', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.WRITE;
    processRequest(prepareRequest(command, type, parameters, korundData, conflictOptions), type);
    return Promise.resolve();
}

/** A write of which only the latest is worth sending. By default those with the same command are of one kind. */
export function writeWithNoDuplicatesConflictAction<Name extends WriteCommand>(
    command: Name,
    parameters: ParametersOf<Name>,
    korundData: KorundData = {},
    requestMatcher: RequestMatcher = (request) => request.command === command,
): Promise<void> {
    return write(command, parameters, korundData, {
        checkAndFixConflictingRequest: (persistedRequests) => resolveDuplicationConflictAction(persistedRequests, requestMatcher),
    });
}

/** Switches a feature of a workspace. A switch that still waits is folded with this one. */
export function writeWithNoDuplicatesEnableFeatureConflicts<Name extends WriteCommand>(
    command: Name,
    parameters: NoInfer<CommandParameters[Name]>,
    korundData: KorundData = {},
): Promise<void> {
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

/** Commands that sign in: the writes of the last session would wait for them in vain. */
const COMMANDS_AHEAD_OF_WRITES: ReadonlySet<string> = new Set([
    READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN,
    READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN,
]);

/** Asks for data. They reach the store, not the caller. */
export function read<Name extends ReadCommand>(command: Name, parameters: ParametersOf<Name>, korundData: KorundData = {}): void {
    Log.info('[API] Called API.read', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.READ;
    const request = prepareRequest(command, type, parameters, korundData);
    if (COMMANDS_AHEAD_OF_WRITES.has(command)) {
        processRequest(request, type);
        return;
    }
    readAfterWrites(request);
}

/** Commands that carry a payment card, which must not lie in the queue. */
export type PaymentCardCommand =
    | typeof WRITE_COMMANDS.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE
    | typeof WRITE_COMMANDS.ADD_PAYMENT_CARD
    | typeof WRITE_COMMANDS.ADD_PAYMENT_CARD_SCA
    | typeof WRITE_COMMANDS.UPDATE_BILLING_CARD_CURRENCY;

/** And these the papers that prove who somebody is. */
type IdentityPaperCommand =
    | typeof WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT
    | typeof WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING
    | typeof WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER
    | typeof WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION;

export type UnqueuedCommand = IdentityPaperCommand | PaymentCardCommand;

type CommandAtOnce = UnqueuedCommand | SideEffectRequestCommand | typeof READ_COMMANDS.SEARCH | typeof WRITE_COMMANDS.OPEN_REPORT;

/** Sends a command at once and gives its answer. Without an answer the record is empty: look at `jsonCode`. */
export async function makeRequestWithSideEffects<Name extends CommandAtOnce>(
    command: Name,
    parameters: ParametersOf<Name>,
    korundData: KorundData = {},
): Promise<ApiResponse> {
    Log.info('[API] Called API makeRequestWithSideEffects', false, {command, ...parameters});
    const type = CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS;
    return (await processRequest(prepareRequest(command, type, parameters, korundData), type)) ?? {};
}

/** Loads one page of a long list, such as the messages of a chat. */
export function paginate<Name extends SideEffectRequestCommand>(
    type: typeof CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS,
    command: Name,
    parameters: ParametersOf<Name>,
    korundData: KorundData,
    config: PaginationConfig,
    conflictOptions?: ConflictOptions,
): Promise<ApiResponse | undefined>;
export function paginate<Name extends ReadCommand | WriteCommand>(
    type: Name extends WriteCommand ? typeof CONST.API_REQUEST_TYPE.WRITE : typeof CONST.API_REQUEST_TYPE.READ,
    command: Name,
    parameters: ParametersOf<Name>,
    korundData: KorundData,
    config: PaginationConfig,
    conflictOptions?: ConflictOptions,
): undefined;
export function paginate(
    type: ApiRequestType,
    command: string,
    parameters: AnyParameters | null,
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
