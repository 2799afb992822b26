/*
 * Drives the request functions of the API against the server of the test setup, then checks what
 * arrived there, what the callers got back and what the store holds. A test usually scripts the
 * answers with `server.answer`, sends, waits for the store or the server to reach a state, and
 * compares. The sign-in mock and `refusedBefore` are shared by the tests and put back before each
 * one. The server address is imported for its side effects alone and comes first, so it is
 * evaluated before the modules that follow.
 */
import '../../../../tests/network/serverAddress';
import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {readCollectionOnce} from '@/libs/records/readOnce';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {makeRequestWithSideEffects, paginate, read as sendRead, write, writeWithNoDuplicatesEnableFeatureConflicts} from '../API';
import {setIsOffline} from '../connection/NetworkActions';
import {onReconnect} from '../connection/NetworkConnection';
import {post} from '../index';
import {isOffline, setAuthToken} from '../NetworkStore';
import * as PersistedRequests from '../queue/PersistedRequests';

const {COLLECTION} = KORUNDKEYS;
const {NOT_AUTHENTICATED, UNABLE_TO_RETRY} = CONST.JSON_CODE;
const {OPEN_VETUS_LINK, GENERATE_SPOTNANA_TOKEN} = SIDE_EFFECT_REQUEST_COMMANDS;

/** How many requests have been refused when the new sign-in comes through. */
let refusedBefore = 1;

/**
 * Holds the new token back until `refusedBefore` requests have reached the server. If it came at
 * once, a slower request could already go out with token-2, would not be refused, and the number
 * of sign-ins would prove nothing.
 */
const reauthenticateAttempt = jest.fn(async () => {
    await waitUntil('all have been refused', () => server.requests.length >= refusedBefore);
    setAuthToken('token-2');
    return true;
});
/**
 * Null in a merge removes a key, so this takes person 7 out of the store once a chat is settled.
 */
const participants = {7: null};
setUpTestApp({
    reauthenticateAttempt,
    prepareKorundDataForCleanUpOptimisticParticipants: () => ({settledPersonalDetails: participants, redundantParticipants: participants}),
});

beforeEach(() => {
    // `mockClear` forgets the calls but keeps the implementation, which `mockReset` would drop.
    reauthenticateAttempt.mockClear();
    refusedBefore = 1;
});

/** Refuses the first token. */
const acceptFreshToken = () => server.answer(({parameters}) => ({jsonCode: parameters.authToken === 'token-2' ? 200 : NOT_AUTHENTICATED}));

test('requests that find the token expired at the same moment share one new sign-in', async () => {
    // Has to match the number of requests below: all three arrive with token-1 before the one
    // sign-in may finish.
    refusedBefore = 3;
    acceptFreshToken();
    const answers = await Promise.all([
        makeRequestWithSideEffects(OPEN_VETUS_LINK, {}),
        makeRequestWithSideEffects(GENERATE_SPOTNANA_TOKEN, {policyID: '1'}),
        post('Something'),
    ]);
    // Only token-2 gets a 200, so each of the three must have been sent a second time.
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([200, 200, 200]);
    expect(reauthenticateAttempt).toHaveBeenCalledTimes(1);
});

test('a read with an expired token is sent again, and makes the app ask for everything that it may have missed', async () => {
    const onReconnection = jest.fn();
    onReconnect(onReconnection);
    acceptFreshToken();
    // The flag tells the two outcomes apart: false can only come from the answer to the repeated
    // request, while a refusal that was taken as final would leave true.
    const setLoading = (isLoading: boolean) => [mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, isLoading)];
    sendRead(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID: '1'}, {successData: setLoading(false), failureData: setLoading(true)});
    await waitUntil('the page has its data', async () => (await read(KORUNDKEYS.IS_LOADING_REPORT_DATA)) === false);
    // A quick server answers before the app has come to that.
    await waitUntil('the app asks', () => onReconnection.mock.calls.length === 1);
});

test('callers hear when there was no answer, and failure data apply', async () => {
    server.answer(() => 'DROP');
    expect(await post('Something', {skipReauthentication: true})).toEqual({jsonCode: UNABLE_TO_RETRY});
    const key = KORUNDKEYS.IS_LOADING_REPORT_DATA;
    // Unlike `post`, which reports a code, this resolves with an empty object, and the failure
    // data tell what happened.
    expect(await makeRequestWithSideEffects(OPEN_VETUS_LINK, {}, {failureData: [mergeUpdate(key, true)]})).toEqual({});
    expect(await read(key)).toBe(true);
});

test('common parameters: the token of the moment, the last update, and nothing that a caller made up', async () => {
    const madeUp = {shouldRetry: false, platform: 'toaster', pusherSocketID: '1.1'};
    await makeRequestWithSideEffects(OPEN_VETUS_LINK, madeUp);
    // Here the caller's own email must win over that of the signed-in person, and no token may go
    // along.
    await post('BeginSignIn', {email: 'ben@example.com'});
    const [first, second] = server.requests.map(({parameters}) => parameters);
    expect(first).toMatchObject({authToken: 'token-1', email: 'anna@example.com', platform: 'web', clientUpdateID: '10', api_setCookie: 'false'});
    expect(first).not.toHaveProperty('pusherSocketID');
    expect(second).toMatchObject({email: 'ben@example.com'});
    expect(second).not.toHaveProperty('authToken');
});

/**
 * The ID becomes the last digit of the seconds, so '9' is later than '8'. Only IDs of one digit
 * give a valid time.
 */
const action = (reportActionID: string) => ({
    reportActionID,
    actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT,
    created: `2026-01-01 00:00:0${reportActionID}.000`,
});
const actions = (...ids: string[]) => mergeUpdate(memberKey(COLLECTION.REPORT_ACTIONS, '1'), Object.fromEntries(ids.map((id) => [id, action(id)])));

test('pages of a chat are joined where they meet', async () => {
    // Loads one page and returns the pages that are then stored for the chat. The end of loading
    // is seen by `finallyData`, which sets the flag to false.
    const load = async (command: typeof WRITE_COMMANDS.OPEN_REPORT | typeof READ_COMMANDS.GET_OLDER_ACTIONS, cursorID: string | undefined, answer: object) => {
        server.answer(() => ({jsonCode: 200, ...answer}));
        const type = command === WRITE_COMMANDS.OPEN_REPORT ? CONST.API_REQUEST_TYPE.WRITE : CONST.API_REQUEST_TYPE.READ;
        paginate(type, command, {reportID: '1'}, {finallyData: [mergeUpdate(KORUNDKEYS.IS_LOADING_REPORT_DATA, false)]}, {resourceID: '1', cursorID});
        const isLoaded = () => read(KORUNDKEYS.IS_LOADING_REPORT_DATA).then((isLoading) => isLoading === false);
        // Gives the event loop a turn between two looks. The loop has no limit of its own, so a
        // flag that stays unset runs into Jest's timeout.
        while (!(await isLoaded())) {
            await new Promise(setImmediate);
        }
        // Without this the next load would find the false of the last one and return before its
        // own answer.
        await Korund.set(KORUNDKEYS.IS_LOADING_REPORT_DATA, null);
        return read(memberKey(COLLECTION.REPORT_ACTIONS_PAGES, '1'));
    };
    const {PAGINATION_START_ID: start, PAGINATION_END_ID: end} = CONST;
    // Newest first. Without a cursor the page begins at the newest message, hence the start
    // marker; older ones exist, hence no end marker.
    expect(await load(WRITE_COMMANDS.OPEN_REPORT, undefined, {korundData: [actions('8', '9')], hasOlderActions: true})).toEqual([[start, '9', '8']]);
    // 5 and 4 share no message with 9 and 8, so a gap may lie between and the pages stay apart.
    expect(await load(READ_COMMANDS.GET_OLDER_ACTIONS, '5', {korundData: [actions('4', '5')], hasOlderActions: true})).toEqual([
        [start, '9', '8'],
        ['5', '4'],
    ]);
    // The answer 8, 6, 4 shares 8 with the first page and 4 with the second, which joins all
    // three. The 5 comes from the second page and takes its place between 6 and 4. Nothing older
    // is left, so the end marker follows.
    expect(await load(READ_COMMANDS.GET_OLDER_ACTIONS, '8', {korundData: [actions('4', '6', '8')], hasOlderActions: false})).toEqual([
        [start, '9', '8', '6', '5', '4', end],
    ]);
});

test('when a new chat turns out to exist, what waits for it goes to the real one', async () => {
    const reportKey = (reportID: string) => memberKey(COLLECTION.REPORT, reportID);
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {7: {accountID: 7, isOptimisticPersonalDetail: true}});
    server.answer(({command}) => ({
        jsonCode: 200,
        korundData: command === WRITE_COMMANDS.OPEN_REPORT ? [mergeUpdate(reportKey('100'), {preexistingReportID: '42'})] : [],
    }));
    // The first write goes out as 100, and its answer names 42 while the other two still wait. The
    // comment must then be sent to 42; the last one names it already.
    write(WRITE_COMMANDS.OPEN_REPORT, {reportID: '100', createdReportActionID: '1'});
    write(WRITE_COMMANDS.ADD_COMMENT, {reportID: '100', reportActionID: '2', reportComment: JSON.stringify({reportID: '100'})});
    write(WRITE_COMMANDS.OPEN_REPORT, {reportID: '42'});
    await settle();
    expect(server.requests.map(({parameters}) => parameters.reportID)).toEqual(['100', '42', '42']);
    expect(await read(KORUNDKEYS.PERSONAL_DETAILS_LIST)).toEqual({});
});

test('a feature that is switched on and off while offline is never sent, and does not stay pending', async () => {
    const key = memberKey(COLLECTION.POLICY, '1');
    setIsOffline(true);
    // Writing before this is known could send the first switch at once.
    await waitUntil('the device is offline', isOffline);
    for (const enabled of [true, false]) {
        writeWithNoDuplicatesEnableFeatureConflicts(
            WRITE_COMMANDS.ENABLE_POLICY_TAGS,
            {policyID: '1', enabled},
            {
                optimisticData: [mergeUpdate(key, {areTagsEnabled: enabled, pendingFields: {areTagsEnabled: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}})],
                successData: [mergeUpdate(key, {pendingFields: {areTagsEnabled: null}})],
            },
        );
    }
    setIsOffline(false);
    await waitUntil('the device is online', () => !isOffline());
    await settle();
    // The last optimistic value stays. The pending mark is gone although no answer came that could
    // have applied the success data.
    expect(await read(key)).toEqual({areTagsEnabled: false, pendingFields: {}});
    expect(server.requests).toEqual([]);
});

test('a file that was picked in a browser is sent after the page has been closed', async () => {
    const cache = new Map<string, Response>();
    const open = async () => ({
        // A body can be read only once, so its bytes are copied here and `match` hands out clones.
        put: async (address: string, answer: Response) => void cache.set(address, new Response(await answer.arrayBuffer(), {headers: answer.headers})),
        match: async (address: string) => cache.get(address)?.clone(),
        delete: async (address: string) => cache.delete(address),
    });
    Object.assign(globalThis, {caches: {open}, location: {origin: 'http://localhost'}});
    try {
        setIsOffline(true);
        await waitUntil('the device is offline', isOffline);
        write(WRITE_COMMANDS.UPDATE_USER_AVATAR, {file: new File(['picture'], 'me.png', {type: 'image/png'})});
        await PersistedRequests.whenSaved();
        const [stored] = Object.values(await readCollectionOnce(COLLECTION.QUEUED_WRITE));
        // A `File` turns into an empty object as JSON. Going there and back shows that what is
        // queued is a plain description, whose `source` leads to the bytes in the cache.
        const kept = JSON.parse(JSON.stringify(stored?.data?.file));
        expect(kept).toMatchObject({name: 'me.png', type: 'image/png'});
        expect(await cache.get(kept.source)?.clone().text()).toBe('picture');

        setIsOffline(false);
        await waitUntil('the file has been sent', () => server.requests.length === 1);
        await settle();
        expect(server.requests[0]?.parameters.file).toBe('[file me.png]');
        // Once sent, the copy must not stay behind.
        expect(cache.size).toBe(0);
    } finally {
        // Runs also after a failure, so that the tests below don't take themselves for a browser.
        Reflect.deleteProperty(globalThis, 'caches');
        Reflect.deleteProperty(globalThis, 'location');
    }
});

test.each([
    ['right', 0],
    ['hours ahead', 10_000_000],
    ['hours behind', -10_000_000],
])('the server tells that the clock of a device is %s', async (_title, error) => {
    // Taken before the spy is set, as the mock would otherwise call itself without end.
    const {now} = Date;
    jest.spyOn(Date, 'now').mockImplementation(() => now() + error);
    await post(WRITE_COMMANDS.OPEN_APP);
    // The skew is what must be added to the device's clock: one that is 10,000,000 ms ahead needs
    // about -10,000,000, and the sum is near 0. With nothing stored, NaN makes the comparison fail
    // instead of passing by chance.
    const {timeSkew = Number.NaN} = (await read(KORUNDKEYS.NETWORK)) ?? {};
    // It tells whole seconds. A clock that agrees with them is right.
    expect(Math.abs(timeSkew + error)).toBeLessThan(error ? 2000 : 1);
});
