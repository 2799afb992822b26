/*
 * Runs one optimistic write against a scripted server, once for each way in which the answer can
 * go wrong. `rename` puts the change into the store and the queue, the server gives the scripted
 * answers first and accepts from then on, and after `settle` the test compares the report with
 * what should have become of it. Store, queue state and mocks are reset before each case, so none
 * depends on the one before.
 */
import '../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {buildFailureData} from '@/libs/buildFailureData';
import {type ScriptedAnswer, ScriptedServer} from '../../../tests/network/ScriptedServer';
import {read, SESSION, settle, signIn, startTestApp} from '../../../tests/network/testApp';
import {write} from './API';
import {registerNetworkHandlers, resetSync} from './index';
import {setAuthToken, setIsAuthenticating} from './NetworkStore';
import * as PersistedRequests from './PersistedRequests';
import {isPaused} from './SequentialQueue';

const server = new ScriptedServer();
const reportKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, '42');
const before = {reportID: '42', reportName: 'Old'};

const handlers = {
    signOutAndRedirectToSignIn: jest.fn(),
    redirectToSignIn: jest.fn(async () => {}),
    reconnectApp: jest.fn(),
    reauthenticateAttempt: jest.fn(async () => {
        // Stands in for a real sign-in: the new token goes both to the network store and to the
        // session, and the flag is up while that happens. Returning true reports that there is a
        // new token.
        setIsAuthenticating(true);
        setAuthToken('token-2');
        await Korund.merge(KORUNDKEYS.SESSION, {authToken: 'token-2'});
        setIsAuthenticating(false);
        return true;
    }),
};

beforeAll(async () => {
    await server.start();
    // Comes before the app starts, as the network layer calls these functions from then on.
    registerNetworkHandlers(handlers);
    await startTestApp();
});

afterAll(() => server.stop());

beforeEach(async () => {
    server.reset();
    Object.values(handlers).forEach((handler) => {
        // Forgets the calls but keeps the implementation, which `reauthenticateAttempt` needs in
        // later cases.
        handler.mockClear();
    });
    resetSync();
    await Korund.clear();
    // Session, report and update ID have to follow `Korund.clear`, which would wipe them.
    await signIn(SESSION);
    await Korund.set(reportKey, before);
    await Korund.set(KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT, 10);
});

/** Renames a report, as an action would. */
function rename(): void {
    // The same change feeds the optimistic data and, together with `before`, the failure data, so
    // that a refusal takes back just what was shown.
    const change = {reportName: 'New', pendingFields: {reportName: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}};
    write(
        WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME,
        {reportID: '42'},
        {
            optimisticData: [mergeUpdate(reportKey, change), mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, true)],
            successData: [mergeUpdate(reportKey, {pendingFields: {reportName: null}})],
            failureData: buildFailureData(reportKey, before, change),
            finallyData: [mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, false)],
        },
    );
}

/**
 * Merging null for `reportName` removes that field but leaves its parent, hence an empty
 * `pendingFields`.
 */
const renamed = {reportID: '42', reportName: 'New', pendingFields: {}};

/** What the server answers at first; from then on it accepts. */
const cases: {name: string; answers: ScriptedAnswer[]; report: object; requests: number; check?: () => void}[] = [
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
        // The first attempt carries the old token and the second the new one, so the repeat must
        // read the token afresh and not reuse the stored parameters.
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
        // A second refusal leads to no further sign-in; the write counts as failed and the old
        // name returns.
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
        name: 'unknown and damaged updates beside a known one',
        answers: [
            {
                jsonCode: 200,
                korundData: [
                    {korundMethod: 'merge', key: 'someKeyOfTheFuture', value: 1},
                    {korundMethod: 'explode', key: reportKey, value: {reportName: 'Broken'}},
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

test.each(cases)('$name', async ({answers, report, requests, check}) => {
    // A copy, because `shift` empties it and the table should stay whole. Two drops followed by
    // the default answer make three requests.
    const left = [...answers];
    server.answer(() => left.shift() ?? {jsonCode: 200});

    rename();
    await settle();

    expect(await read(reportKey)).toEqual(report);
    // Checks `finallyData`, which has to be applied after success and failure alike, even where
    // the failure data is withheld.
    expect(await read(KORUNDKEYS.IS_LOADING_REPORT_DATA)).toBe(false);
    expect(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME)).toHaveLength(requests);
    // However often the write was sent, it kept one `writeID`, so the set has a single member.
    expect(new Set(server.received(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME).map(({parameters}) => parameters.writeID)).size).toBe(1);
    // Nothing may be left behind, whatever the outcome: no waiting request, no ongoing one and no
    // paused queue.
    expect(PersistedRequests.getLength()).toBe(0);
    expect(await read(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS)).toBeUndefined();
    expect(isPaused()).toBe(false);
    check?.();
});
