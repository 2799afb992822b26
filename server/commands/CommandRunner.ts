import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund/types';
import type {ApiResponse} from '@/types';
import type {Account} from '../accounts/Accounts';
import {hideFromCopilot} from '../accounts/copilotView';
import type {Token} from '../accounts/Sessions';
import {getUserChannelName} from '../channel/names';
import {createGate} from '../records/gate';
import {Records} from '../records/Records';
import type {LaterWork, Services} from '../Services';
import {createToken} from '../storage/Secrets';
import {Changes} from '../updates/Changes';
import type {NumberedUpdate} from '../updates/UpdateLog';
import type {Answer, Command} from './command';
import {followChanges} from './followChanges';
import {readParameters, type SentFields} from './parameters';
import {REFUSAL_CODE, Refusal} from './Refusal';
import {requirePlan} from './upperPlan';

export type Reply = {status: number; answer: ApiResponse};

type PublicCommand = Extract<Command, {isPublic: true}>;
type MemberCommand = Extract<Command, {isPublic: false}>;

type Outcome = {answer: ApiResponse; told: Map<number, NumberedUpdate>};

/** What the app can ask a real server for. */
const APP_COMMANDS = new Set<string>([READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS].flatMap((table) => Object.values(table)));
const SIGNED_OUT_ANSWERS_KEPT = 100;
const INTERNAL_ERROR_CODE = 500;
const ANSWERS_KEPT_MS = 7 * 24 * 60 * 60 * 1000;

/** Carries out one command: who asks, with what, is it allowed, what changes, and who is told. */
export class CommandRunner {
    /** Answers to sign-ins hold tokens, so they are never saved. Here they wait for a device that has missed its answer. */
    private readonly signedOutAnswers = new Map<string, ApiResponse>();

    constructor(
        private readonly services: Services,
        private readonly commands: ReadonlyMap<string, Command>,
        /** Says whether a test wants this person's next message to be lost on its way. */
        private readonly isPushLost: (accountID: number) => boolean,
    ) {}

    run(name: string, fields: SentFields, country: string = CONST.COUNTRY.US): Reply {
        try {
            const command = this.commands.get(name);
            if (!command) {
                throw new Refusal(
                    APP_COMMANDS.has(name) ? `${name} is not part of the local server yet.` : `There is no command "${name}". Is the name misspelt?`,
                    {jsonCode: REFUSAL_CODE.NOT_FOUND},
                );
            }
            const {answer, told} = command.isPublic ? this.runPublic(command, fields, country) : this.runForMember(command, fields, country);
            this.push(told, readText(fields, 'pusherSocketID'));
            return {status: 200, answer};
        } catch (error) {
            return this.answerFailure(name, error);
        }
    }

    /** Changes records outside any command, and tells everybody. */
    change(work: LaterWork): void {
        const {told} = this.commit(work);
        this.push(told);
    }

    authenticate(authToken: string): Token {
        const token = authToken ? this.services.sessions.findSession(authToken) : undefined;
        if (!token) {
            throw Refusal.notAuthenticated(authToken ? 'The token is unknown or has expired. Sign in again.' : 'This command needs an authToken.');
        }
        return token;
    }

    private runPublic(command: PublicCommand, fields: SentFields, country: string): Outcome {
        const parameters = readParameters(command.name, command.parameters, fields);
        const writeID = readText(fields, 'writeID');
        // Only the very same request: the answer can hold a token.
        const identity = writeID && JSON.stringify([command.name, writeID, parameters]);
        const earlier = this.signedOutAnswers.get(identity);
        if (earlier) {
            return {answer: earlier, told: new Map()};
        }
        const {result, told} = this.commit((recordsOf, now) => {
            const call = {...this.services, records: recordsOf(0), recordsOf, now, country};
            // The parameters were read by the command's own shape; only the table of commands has forgotten their type.
            return command.run(call, parameters as never);
        });
        // The device has no data yet that could be numbered.
        const answer = {jsonCode: CONST.JSON_CODE.SUCCESS, ...result};
        if (identity) {
            this.signedOutAnswers.set(identity, answer);
            const [oldest] = this.signedOutAnswers.keys();
            if (this.signedOutAnswers.size > SIGNED_OUT_ANSWERS_KEPT && oldest) {
                this.signedOutAnswers.delete(oldest);
            }
        }
        return {answer, told};
    }

    private runForMember(command: MemberCommand, fields: SentFields, country: string): Outcome {
        const authToken = readText(fields, 'authToken');
        const canBeginAsVisitor = !authToken && command.admitsVisitor !== undefined;
        // Whose token has expired renews it first, whatever else is wrong.
        const token = canBeginAsVisitor ? undefined : this.authenticate(authToken);
        const read = () => readParameters(command.name, command.parameters, fields);
        if (!token) {
            // As in `runPublic`.
            if (command.admitsVisitor?.(this.services.store, read() as never)) {
                return this.admitVisitor(command, fields, country);
            }
            throw Refusal.notAuthenticated('This command needs an authToken.');
        }
        const {accountID} = token;
        const account = this.services.accounts.get(accountID);
        this.checkRights(command, token, account);
        const identity = readText(fields, 'writeID') || (command.knownBy ? readText(fields, command.knownBy) : '');
        const earlier = identity ? this.findAnswer(accountID, command.name, identity) : undefined;
        const showTo = (answer: ApiResponse) =>
            answer.korundData ? {...answer, korundData: hideFromCopilot(this.services.accounts, token, answer.korundData)} : answer;
        if (earlier) {
            return {answer: showTo(earlier), told: new Map()};
        }
        // Only now: a request that comes again may have lost its file, which a device lets go of once it has been sent.
        const parameters = read();
        let answer: ApiResponse = {};
        const {told} = this.commit(
            (recordsOf, now) => {
                const call = {...this.services, accountID, account, token, records: recordsOf(accountID), recordsOf, now, country};
                requirePlan(call.records, command.name, Object(parameters));
                // As in `runPublic`.
                return command.run(call, parameters as never);
            },
            (result, updates) => {
                answer = buildAnswer(result, updates.get(accountID));
                // Tokens lie nowhere in the clear.
                if (identity && updates.has(accountID) && !('authToken' in answer)) {
                    this.saveAnswer(accountID, command.name, identity, answer);
                }
            },
            token,
        );
        return {answer: showTo(answer), told};
    }

    /** What the kind of command says about who may use it. Rights to single records are checked where they are read. */
    private checkRights(
        {name, isForOwnerOnly, isForVisitors, movesMoney, isDecision, changesAccess}: MemberCommand,
        {kind, accountID, actorID}: Token,
        account: Account,
    ): void {
        if (account.isClosed) {
            throw new Refusal('The account you are trying to use is deleted.', {jsonCode: 408});
        }
        if (kind === 'visitor' && !isForVisitors) {
            throw Refusal.notAllowed(`${name} needs an account. Visitors may only read.`);
        }
        if (kind === 'support' && (isForOwnerOnly || movesMoney)) {
            throw Refusal.supportNotAllowed();
        }
        if (isForOwnerOnly && actorID !== accountID) {
            throw Refusal.notAllowed(`${name} is for the owner of the account, not for a delegate.`);
        }
        const isForFullAccess = movesMoney || isDecision || changesAccess;
        if (isForFullAccess && actorID !== accountID && this.services.accounts.getDelegateRole(accountID, actorID) !== CONST.DELEGATE_ROLE.ALL) {
            throw Refusal.limitedAccess(name);
        }
        // Whoever has got hold of a locked account does no harm from there in the name of others either.
        if ((movesMoney || changesAccess) && [accountID, actorID].some((id) => this.services.accounts.find(id)?.isLocked)) {
            throw Refusal.locked(name);
        }
    }

    /** Somebody without an account has opened the link of a public room. They get a session of their own, and the command runs in it. */
    private admitVisitor(command: MemberCommand, fields: SentFields, country: string): Outcome {
        const {accounts, sessions} = this.services;
        const visitor = accounts.ensure(`visitor-${createToken()}`);
        const tokens = sessions.createTokens('visitor', visitor.accountID);
        const {answer, told} = this.runForMember(command, new Map([...fields, ['authToken', tokens.authToken]]), country);
        const session = mergeUpdate(KORUNDKEYS.SESSION, {...tokens, accountID: visitor.accountID, authTokenType: CONST.AUTH_TOKEN_TYPES.ANONYMOUS});
        return {answer: {...answer, korundData: [session, ...(answer.korundData ?? [])]}, told};
    }

    /**
     * All changes of a command, and what follows from them, are kept, numbered and logged together, or none is.
     *
     * @param finish sees what everybody will be told, while it can still be taken back
     * @param token of the person who asks. What they do may be in the name of somebody else.
     */
    private commit(
        work: (recordsOf: (accountID: number) => Records, now: string) => Answer,
        finish?: (result: Answer, told: Map<number, NumberedUpdate>) => void,
        token?: Token,
    ) {
        const {clock, database, store, updateLog} = this.services;
        const changes = new Changes();
        const delegateID = token && token.actorID !== token.accountID ? token.actorID : undefined;
        const recordsOf = (accountID: number) => new Records(store, changes, accountID, accountID === token?.accountID ? delegateID : undefined);
        const outcome = database.transaction(() => {
            try {
                const now = clock.text();
                const answer = work(recordsOf, now);
                followChanges(this.services, changes, recordsOf, now);
                const show = createGate(store);
                const told = new Map([...changes.entries()].map(([accountID, updates]) => [accountID, updateLog.add(accountID, show(accountID, updates))]));
                const result = token ? mapUpdates(answer, (updates) => show(token.accountID, updates)) : answer;
                finish?.(result, told);
                return {result, told};
            } catch (error) {
                if (error instanceof Refusal && error.keepsChanges) {
                    return error;
                }
                throw error;
            }
        });
        if (outcome instanceof Refusal) {
            throw outcome;
        }
        return outcome;
    }

    /** The device that asked has the changes in its answer. */
    private push(told: Map<number, NumberedUpdate>, askingSocketID?: string): void {
        for (const [accountID, {lastUpdateID, previousUpdateID, korundData}] of told) {
            if (!this.isPushLost(accountID)) {
                const buildMessage = (data: KorundUpdate[]) => ({lastUpdateID, previousUpdateID, updates: [{eventType: 'korundApiUpdate', data}]});
                this.services.channel.sendUpdates(getUserChannelName(accountID), korundData, buildMessage, askingSocketID);
            }
        }
    }

    private findAnswer(accountID: number, command: string, identity: string): ApiResponse | undefined {
        const row = this.services.database.get<{answer: string}>(
            'SELECT answer FROM answers WHERE accountID = ? AND command = ? AND identity = ?',
            accountID,
            command,
            identity,
        );
        // Written by `saveAnswer`.
        const answer = row && (JSON.parse(row.answer) as ApiResponse);
        return answer?.korundData ? {...answer, korundData: this.services.updateLog.leaveOutRemoved(accountID, answer.korundData)} : answer;
    }

    private saveAnswer(accountID: number, command: string, identity: string, answer: ApiResponse): void {
        const now = this.services.clock.now();
        this.services.database.run('DELETE FROM answers WHERE accountID = ? AND answered < ?', accountID, now - ANSWERS_KEPT_MS);
        this.services.database.run(
            'INSERT INTO answers (accountID, command, identity, answer, answered) VALUES (?, ?, ?, ?, ?)',
            accountID,
            command,
            identity,
            JSON.stringify(answer),
            now,
        );
    }

    private answerFailure(name: string, error: unknown): Reply {
        if (error instanceof Refusal) {
            this.services.log(`${name} refused: ${error.message}`);
            const {httpStatus, jsonCode, korundData, message, reason} = error;
            return {status: httpStatus, answer: {jsonCode, message, reason, korundData}};
        }
        this.services.log(`${name} failed: ${error instanceof Error ? error.stack : String(error)}`);
        return {status: 200, answer: {jsonCode: INTERNAL_ERROR_CODE, message: `The local server failed at ${name}. Its log says where.`}};
    }
}

/** Data that only answer the question come first: the app takes the page of a chat from the first entry about it. */
function buildAnswer(result: Answer, update: NumberedUpdate | undefined): ApiResponse {
    const korundData = [...(result?.korundData ?? []), ...(update?.korundData ?? [])];
    const numbers = update && {lastUpdateID: update.lastUpdateID, previousUpdateID: update.previousUpdateID};
    return {jsonCode: CONST.JSON_CODE.SUCCESS, ...numbers, ...result, korundData};
}

/** Lays a function over all updates in an answer. What the app asks for once more comes in a field of its own. */
function mapUpdates(answer: Answer, change: (updates: KorundUpdate[]) => KorundUpdate[]): Answer {
    const {korundData, records} = (answer ?? {}) as {korundData?: KorundUpdate[]; records?: KorundUpdate[]};
    return {...answer, ...(korundData && {korundData: change(korundData)}), ...(records && {records: change(records)})};
}

function readText(fields: SentFields, name: string): string {
    const value = fields.get(name);
    return typeof value === 'string' && value !== 'null' && value !== 'undefined' ? value : '';
}
