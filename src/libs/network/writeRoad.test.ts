/*
 * Sends writes through `write` to a scripted server and checks what the store, the queue and the
 * server's record of requests hold in the end. A table drives one rename through acceptance,
 * refusal, retries, reauthentication and missing updates. The single tests after it need something
 * else, such as a look at the state while the answer is still out or a second write. Most of them
 * call `settle` before they read the outcome, because a write travels on after `write` has
 * returned. The mocks and the report are shared, so both are put back before each test.
 */
import '../../../tests/network/serverAddress';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {buildFailureData} from '@/libs/records/buildFailureData';
import {readCollectionOnce} from '@/libs/records/readOnce';
import type {Session} from '@/types';
import {OPENING_APP, renaming} from '../../../tests/network/parameters';
import type {ScriptedAnswer} from '../../../tests/network/ScriptedServer';
import {read, SESSION, server, settle, setUpTestApp, signIn} from '../../../tests/network/testApp';
import {waitUntil} from '../../../tests/network/waitUntil';
import {write} from './API';
import {setAuthToken, setIsAuthenticating} from './NetworkStore';
import * as PersistedRequests from './queue/PersistedRequests';
import {isPaused} from './queue/SequentialQueue';

const reportKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, '42');
const before = {reportID: '42', reportName: 'Old'};

/**
 * Only `reauthenticateAttempt` changes any state. The others just record that they were called,
 * and with what.
 */
const handlers = {
    signOutAndRedirectToSignIn: jest.fn(),
    redirectToSignIn: jest.fn(async () => {}),
    reconnectApp: jest.fn(),
    reauthenticateAttempt: jest.fn(async () => {
        // The flag stays up while the token changes and is down again before `true` is returned.
        // The token goes to `NetworkStore` and to the stored session, so that the two agree when
        // the write is sent again.
        setIsAuthenticating(true);
        setAuthToken('token-2');
        await Korund.merge(KORUNDKEYS.SESSION, {authToken: 'token-2'});
        setIsAuthenticating(false);
        return true;
    }),
};

setUpTestApp(handlers);

beforeEach(async () => {
    Object.values(handlers).forEach((handler) => {
        // Clearing forgets the calls but keeps the implementations, so `reauthenticateAttempt`
        // still renews the token in the next test.
        handler.mockClear();
    });
    await Korund.set(reportKey, before);
});

/** Renames a report, as an action would. */
function rename(): void {
    // The same `change` goes into the optimistic and the failure data, so a refusal takes back
    // just what was shown. The failure data start from `before`, which therefore has to be what
    // the store holds when this is called.
    const change = {reportName: 'New', pendingFields: {reportName: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}};
    // On success only the mark has to go, as the new name already stands in the store. The loading
    // flag is lowered in `finallyData` because it must fall after either outcome.
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('42'), {
        optimisticData: [mergeUpdate(reportKey, change), mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, true)],
        successData: [mergeUpdate(reportKey, {pendingFields: {reportName: null}})],
        failureData: buildFailureData(reportKey, before, change),
        finallyData: [mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, false)],
    });
}

/**
 * Removing the only mark leaves an empty `pendingFields` behind, and `toEqual` does tell that from
 * a missing one.
 */
const renamed = {reportID: '42', reportName: 'New', pendingFields: {}};

type Case = {
    name: string;
    /**
     * When left out, the case signs in with `SESSION`.
     */
    session?: Session;
    /** What the server answers at first; from then on it accepts. */
    answers: ScriptedAnswer[];
    /** What it has when it is asked for updates that are missing. */
    missing?: ScriptedAnswer;
    /** What the store holds in the end, and how often the change was sent. */
    report: object;
    requests: number;
    /**
     * Runs after the expectations that all cases share, for what only this case has to show.
     */
    check?: () => void | Promise<void>;
};

/**
 * `requests` counts each sending of the rename. Three bodies that are no answer of the API, then
 * the accepting default, make 4. A 409 ends the write as accepted, so one drop and a 409 make 2.
 * With 460 the new name and its mark both stay, though the loading flag still has to fall.
 */
const cases: Case[] = [
    {name: 'accepted', answers: [], report: renamed, requests: 1},
    {name: 'refused', answers: [{jsonCode: 403}], report: before, requests: 1},
    {name: 'failure data withheld', answers: [{jsonCode: 460}], report: {...before, reportName: 'New', pendingFields: {reportName: 'update'}}, requests: 1},
    {name: 'connection dropped', answers: ['DROP', 'DROP'], report: renamed, requests: 3},
    {name: 'server fault', answers: [{httpStatus: 503}], report: renamed, requests: 2},
    {name: 'no JSON', answers: ['<html>Sign in to this network</html>'], report: renamed, requests: 2},
    {name: 'JSON, but no answer of the API', answers: ['[]', '"text"', '{}'], report: renamed, requests: 4},
    {name: 'throttled', answers: [{httpStatus: 429}], report: renamed, requests: 2},
    {name: 'duplicate record: an earlier attempt had arrived', answers: ['DROP', {httpStatus: 409}], report: renamed, requests: 2},
    {
        name: 'not authenticated',
        answers: [{jsonCode: CONST.JSON_CODE.NOT_AUTHENTICATED}],
        report: renamed,
        requests: 2,
        // The write goes out a second time by itself, with the token that the one reauthentication
        // has left.
        check: () => {
            expect(handlers.reauthenticateAttempt).toHaveBeenCalledTimes(1);
            expect(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME).map(({parameters}) => parameters.authToken)).toEqual(['token-1', 'token-2']);
        },
    },
    {
        name: 'not authenticated with a fresh token either',
        answers: [{jsonCode: CONST.JSON_CODE.NOT_AUTHENTICATED}, {jsonCode: CONST.JSON_CODE.NOT_AUTHENTICATED}],
        report: before,
        requests: 2,
        // Two sendings but one reauthentication: when the fresh token is turned down as well, the
        // write counts as refused and doesn't go round again.
        check: () => expect(handlers.reauthenticateAttempt).toHaveBeenCalledTimes(1),
    },
    {
        name: 'account deleted',
        answers: [{jsonCode: 408, message: 'The account you are trying to use is deleted.'}],
        report: before,
        requests: 1,
        check: () => expect(handlers.signOutAndRedirectToSignIn).toHaveBeenCalledWith(true, false, true, true),
    },
    {
        name: 'support may not do this',
        session: {...SESSION, authTokenType: CONST.AUTH_TOKEN_TYPES.SUPPORT},
        answers: [{jsonCode: 411, message: 'You are not authorized to take this action when support logged in.'}],
        report: before,
        requests: 1,
        // The refusal puts the name back and also leaves the refused command in the store.
        check: async () => expect(await read(KORUNDKEYS.TENDARA_PERMISSION_DENIED)).toEqual({command: WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME}),
    },
    {
        name: 'an update number was skipped',
        answers: [{jsonCode: 200, lastUpdateID: 13, previousUpdateID: 12, korundData: [mergeUpdate(reportKey, {reportName: 'By the server'})]}],
        missing: {jsonCode: 200, lastUpdateID: 12, previousUpdateID: 10, korundData: [mergeUpdate(reportKey, {isPinned: true})]},
        report: {...renamed, reportName: 'By the server', isPinned: true},
        requests: 1,
    },
    {
        name: 'unknown and damaged updates beside a known one',
        answers: [
            {
                jsonCode: 200,
                korundData: [
                    {korundMethod: 'merge', key: 'someKeyOfTheFuture', value: 1},
                    {korundMethod: 'explode', key: reportKey, value: {reportName: 'Broken'}},
                    {korundMethod: 'mergecollection', key: reportKey, value: 'text'},
                    null,
                    'text',
                    {korundMethod: 'merge', key: reportKey, value: {reportName: 'By the server'}},
                ],
            },
        ],
        report: {...renamed, reportName: 'By the server'},
        requests: 1,
    },
];

test.each(cases)('$name', async ({session = SESSION, answers, missing, report, requests, check}) => {
    await signIn(session);
    // A copy, because `shift` empties it and the table should stay as written.
    const left = [...answers];
    // The question for missing updates is answered apart, so it doesn't use up an answer meant for
    // the write. In the case with the skipped number, the missing part runs from 10 to 12 and the
    // write's own answer from 12 to 13, and the report must show the changes of both.
    server.answer(({command}) => (command === SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES ? missing : left.shift()) ?? {jsonCode: 200});

    rename();
    await settle();

    expect(await read(reportKey)).toEqual(report);
    expect(await read(KORUNDKEYS.IS_LOADING_REPORT_DATA)).toBe(false);
    expect(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME)).toHaveLength(requests);
    // Every sending of one write carries the same `writeID`, so the set has one member even when
    // the rename was sent four times.
    expect(new Set(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME).map(({parameters}) => parameters.writeID)).size).toBe(1);
    await expectNothingLeft();
    await check?.();
});

/**
 * Looks through the places where a write or its answer could be left: the queue, its stored
 * requests, and updates that were queued, held back or deferred. Call it after `settle`, since a
 * write on its way is rightly still there.
 */
async function expectNothingLeft(): Promise<void> {
    expect(PersistedRequests.getLength()).toBe(0);
    expect(isPaused()).toBe(false);
    expect(await readCollectionOnce(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).toEqual({});
    expect(await read(KORUNDKEYS.PERSISTED_REQUESTS)).toBeUndefined();
    expect(await read(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS)).toBeUndefined();
    expect(await readCollectionOnce(KORUNDKEYS.COLLECTION.HELD_BACK_KORUND_UPDATES)).toEqual({});
    expect(await read(KORUNDKEYS.DEFERRED_KORUND_UPDATES)).toBeUndefined();
    expect(await read(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER)).toBeUndefined();
}

test('while an answer is late, the change shows and the request is kept', async () => {
    // The promise runs its function at once, so `answer` is the real resolver before the server
    // can be asked. The test then decides when the reply leaves.
    let answer = () => {};
    const isAnswered = new Promise<void>((resolve) => {
        answer = resolve;
    });
    server.answer(async () => {
        await isAnswered;
        return {jsonCode: 403};
    });
    rename();
    // From here on the request is with the server but unanswered, which is the state the next two
    // expectations are about.
    await waitUntil('the request has been sent', () => server.requests.length === 1);
    expect((await read(reportKey))?.reportName).toBe('New');
    expect((await read(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS))?.command).toBe(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME);

    answer();
    await settle();
    expect(await read(reportKey)).toEqual(before);
    await expectNothingLeft();
});

test('a refused change does not bring back the pending mark of an earlier one that was accepted', async () => {
    const answers = [200, 403];
    server.answer(() => ({jsonCode: answers.shift()}));
    rename();
    const change = {reportName: 'Newer', pendingFields: {reportName: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}};
    // The record read here already has the name 'New', so the refusal goes back to that and not to
    // 'Old'. The first write's mark may be in it too, yet the end must be `renamed`, with no mark.
    const failureData = buildFailureData(reportKey, await read(reportKey), change);
    write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming(), {optimisticData: [mergeUpdate(reportKey, change)], failureData});
    await settle();
    expect(await read(reportKey)).toEqual(renamed);
});

test('a throttled request for a new code is given up at once', async () => {
    // Every request would get 429, so a retry would show up as a second request. The rename in the
    // table is sent again after the same status.
    server.answer(() => ({httpStatus: 429}));
    write(WRITE_COMMANDS.RESEND_VALIDATE_CODE, {}, {failureData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {errors: {1: 'Wait a little'}})]});
    await settle();
    expect((await read(KORUNDKEYS.ACCOUNT))?.errors).toEqual({1: 'Wait a little'});
    expect(server.requests).toHaveLength(1);
    await expectNothingLeft();
});

test('an app that cannot be opened says so and stops loading', async () => {
    server.answer(() => 'DROP');
    // No answer ever comes, so the flag can fall only through `finallyData`. `endUnansweredWrite`
    // applies these for an accepted or refused write, but not for a cancelled one.
    write(WRITE_COMMANDS.OPEN_APP, OPENING_APP, {
        optimisticData: [mergeUpdate(KORUNDKEYS.IS_LOADING_APP, true)],
        finallyData: [mergeUpdate(KORUNDKEYS.IS_LOADING_APP, false)],
    });
    await settle();
    expect(await read(KORUNDKEYS.IS_LOADING_APP)).toBe(false);
    expect(await read(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN)).toBe(true);
    // The first sending is not a retry, hence the one on top.
    expect(server.requests).toHaveLength(CONST.NETWORK.MAX_OPEN_APP_REQUEST_RETRIES + 1);
    await expectNothingLeft();
});

test('while nobody is signed in, an answer brings nothing that would be somebody’s', async () => {
    await Korund.set(KORUNDKEYS.SESSION, null);
    // One update about a report and one about the account come in the same answer. Only the second
    // may reach the store.
    const korundData = [mergeUpdate(reportKey, {reportName: 'Of the last person'}), mergeUpdate(KORUNDKEYS.ACCOUNT, {primaryLogin: 'ben@example.com'})];
    server.answer(() => ({jsonCode: 200, korundData}));
    // There are no optimistic data here, so whatever changes comes from the answer.
    write(WRITE_COMMANDS.SIGN_UP_USER, {email: 'ben@example.com', preferredLocale: CONST.LOCALES.EN});
    await settle();
    expect((await read(KORUNDKEYS.ACCOUNT))?.primaryLogin).toBe('ben@example.com');
    expect(await read(reportKey)).toEqual(before);
});
