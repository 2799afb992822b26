import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {resetSync} from '@/libs/network';
import {write} from '@/libs/network/API';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import {isOffline} from '@/libs/network/NetworkStore';
import {ScriptedServer} from '../../../../tests/network/ScriptedServer';
import {read, SESSION, settle, signIn, startTestApp} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {clearKorundAndResetApp, confirmReadyToOpenApp, openApp, reconnectApp, saveCurrentPathBeforeBackground} from '.';

const {OPEN_APP, RECONNECT_APP, ADD_COMMENT} = WRITE_COMMANDS;
const server = new ScriptedServer();
const roomKey = memberKey(KORUNDKEYS.COLLECTION.REPORT, '7');

beforeAll(async () => {
    await server.start();
    await startTestApp();
});

afterAll(() => server.stop());

beforeEach(async () => {
    server.reset();
    resetSync();
    await Korund.clear();
    await signIn(SESSION);
});

test('the app asks for its data once a screen is ready, and later only for what is new', async () => {
    openApp();
    openApp();
    await settle();
    expect(server.requests).toEqual([]);

    confirmReadyToOpenApp();
    await waitUntil('the app has opened', () => server.received(OPEN_APP).length > 0);
    await settle();
    expect(await read(KORUNDKEYS.HAS_LOADED_APP)).toBe(true);
    expect(await read(KORUNDKEYS.IS_LOADING_APP)).toBe(false);

    const timeOfOpening = await read(KORUNDKEYS.LAST_FULL_RECONNECT_TIME);
    await reconnectApp(123);
    await settle();
    expect(server.received(RECONNECT_APP)[0]?.parameters.updateIDFrom).toBe('123');
    expect(await read(KORUNDKEYS.LAST_FULL_RECONNECT_TIME)).toBe(timeOfOpening);

    await reconnectApp();
    await settle();
    expect(server.received(RECONNECT_APP)[1]?.parameters.updateIDFrom).toBeUndefined();
    expect(await read(KORUNDKEYS.LAST_FULL_RECONNECT_TIME)).not.toBe(timeOfOpening);
});

test('a reconnect that waits to fetch everything is not cut down by a later one', async () => {
    await Korund.set(KORUNDKEYS.HAS_LOADED_APP, true);
    setIsOffline(true);
    await waitUntil('the device is offline', isOffline);
    await reconnectApp();
    await reconnectApp(123);
    setIsOffline(false);
    await waitUntil('the app has reconnected', () => server.requests.length > 0);
    await settle();
    expect(server.received(RECONNECT_APP).map(({parameters}) => parameters.updateIDFrom)).toEqual([undefined]);
});

test('a device without data opens the app instead of reconnecting, and given up it does not load for ever', async () => {
    server.answer(() => ({jsonCode: 500, message: 'Out of order'}));
    await reconnectApp(5);
    await settle();
    expect(server.requests.map(({command}) => command)).toEqual([OPEN_APP]);
    expect(await read(KORUNDKEYS.IS_LOADING_APP)).toBe(false);
    expect(await read(KORUNDKEYS.IS_LOADING_REPORT_DATA)).toBe(false);
    expect(await read(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN)).toBe(true);
});

const waitForName = (name: string) => waitUntil(`the room is called "${name}"`, async () => (await read(roomKey))?.reportName === name);

test.each([
    ['takes it away', null, 'Open house'],
    ['has renamed it', {reportName: 'Garden'}, 'Garden'],
])('the public room that somebody is in stays when the answer %s', async (_title, answer, expectedName) => {
    await Korund.set(roomKey, {reportID: '7', reportName: 'Open house', visibility: CONST.REPORT.VISIBILITY.PUBLIC});
    server.answer(() => ({jsonCode: 200, korundData: [{korundMethod: Korund.METHOD.MERGE, key: roomKey, value: answer}]}));
    await openApp(true);
    await settle();
    // What was taken away comes back once the answer has been applied.
    await waitForName(expectedName);
});

test.each([
    ['the connection is back, and the answer leaves it out', () => setIsOffline(false), 'Open house'],
    ['its visitor has signed out', () => Korund.clear().then(resetSync), undefined],
])('the app was opened offline from a public room; the room once %s', async (_title, goOn, expectedName) => {
    await Korund.set(roomKey, {reportID: '7', reportName: 'Open house', visibility: CONST.REPORT.VISIBILITY.PUBLIC});
    server.answer(() => ({jsonCode: 200, korundData: [{korundMethod: Korund.METHOD.MERGE, key: roomKey, value: null}]}));
    setIsOffline(true);
    await waitUntil('the device is offline', isOffline);
    await openApp(true);
    await settle();

    await goOn();
    await waitUntil('the loading has ended', async () => !(await read(KORUNDKEYS.IS_LOADING_APP)));
    await settle();
    expect((await read(roomKey))?.reportName).toBe(expectedName);
});

test('a reset forgets the records, keeps the session, and sends what was waiting exactly once', async () => {
    await Korund.set(roomKey, {reportID: '7', reportName: 'Old'});
    setIsOffline(true);
    await waitUntil('the device is offline', isOffline);
    await write(ADD_COMMENT, {reportID: '7', reportActionID: '1', reportComment: 'Hello'});

    await clearKorundAndResetApp();
    setIsOffline(false);
    await waitUntil('the app has opened again', () => server.received(OPEN_APP).length > 0);
    await settle();
    expect(server.received(ADD_COMMENT)).toHaveLength(1);
    expect(await read(roomKey)).toBeUndefined();
    expect((await read(KORUNDKEYS.SESSION))?.authToken).toBe(SESSION.authToken);
});

test.each([
    ['/settings/profile', '/settings/profile'],
    ['/v/12/123456', undefined],
    ['/transition?email=anna%40example.com&shortLivedAuthToken=abc', undefined],
])('the path %s is kept for the next start as %s', async (path, expected) => {
    watchNavigation(path);
    saveCurrentPathBeforeBackground();
    expect(await read(KORUNDKEYS.LAST_VISITED_PATH)).toBe(expected);
});
