import type {Command, CommandParameters, ReadCommand, SideEffectRequestCommand, WriteCommand} from '@/COMMANDS';
import {READ_COMMANDS, type WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiRequestType, ApiResponse, KorundData} from '@/types';
import * as PersistedRequests from '../queue/PersistedRequests';
import * as SequentialQueue from '../queue/SequentialQueue';
import {processWithMiddleware} from '../sending/Request';
import {watchSession} from '../sessionGuard';
import {type ConflictOptions, prepareRequest} from '../writeRoad';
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

export type PaginationConfig = {
    /** What a page is loaded of, such as a report. */
    resourceID: string;
    /** The item that the page starts from. */
    cursorID?: string;
};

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
