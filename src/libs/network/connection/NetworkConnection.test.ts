/*
 * Checks how reports from the device, pings of the server and the forced-offline switch end up in
 * the network record, and when listeners hear of a reconnection. The platform's reachability
 * module is faked, and the tests drive the real code through the two callbacks that it has handed
 * to the fakes. Store, clock and subscription are set up once and shared, so state carries over
 * from one test to the next.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readOnce} from '@/libs/records/readOnce';
import {getDBTimeWithSkew} from '@/libs/text/DateUtils';
import type {ReachabilityState, ReachabilityTest} from '@/platform/reachability';
import * as reachability from '@/platform/reachability';
import {setShouldForceOffline, setTimeSkew} from './NetworkActions';
import * as NetworkConnection from './NetworkConnection';

// Jest lifts this call above the imports, so the code under test gets the fakes too.
jest.mock('@/platform/reachability', () => ({
    configureReachabilityTest: jest.fn(),
    addReachabilityListener: jest.fn(() => () => {}),
    fetchReachability: jest.fn(async () => ({isInternetReachable: true})),
    refreshReachability: jest.fn(async () => {}),
}));

const {MAX_PENDING_TIME_MS, NETWORK_STATUS} = CONST.NETWORK;
const HOUR_MS = 60 * 60 * 1000;

let reachabilityTest: ReachabilityTest | undefined;
let tellState: (state: ReachabilityState) => void = () => {};
const onReconnection = jest.fn();

/**
 * The setters give nothing to await, so the tests wait for this read before they go on.
 */
const readNetwork = () => readOnce(KORUNDKEYS.NETWORK);
const answerPing = (body: string, status = 200) => reachabilityTest?.test(new Response(body, {status}));

beforeAll(async () => {
    // The real setImmediate is needed by the test of the forced-offline switch, which would hang
    // on a faked one. The date is faked as well and moves only with the timers.
    jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
    Korund.init({keys: KORUNDKEYS, initialKeyStates: {[KORUNDKEYS.NETWORK]: CONST.DEFAULT_NETWORK_DATA}});
    NetworkConnection.startFollowingNetworkRecord();
    await readNetwork();
    NetworkConnection.subscribeToNetInfo(7);
    // Takes the first argument of the first call to each fake, so both must have been called by
    // now.
    [[reachabilityTest]] = jest.mocked(reachability.configureReachabilityTest).mock.calls as [[ReachabilityTest]];
    [[tellState]] = jest.mocked(reachability.addReachabilityListener).mock.calls as [[typeof tellState]];
    NetworkConnection.onReconnect(onReconnection);
});

beforeEach(() => {
    // Past all that an earlier test has throttled.
    jest.advanceTimersByTime(2 * 61_000);
    // Cleared after the clock has moved: a reconnection still waiting from an earlier test fires
    // during that step and must not be counted in the next one.
    onReconnection.mockClear();
    jest.mocked(reachability.refreshReachability).mockClear();
});

// When the device can't tell, the app counts as online, and only the status says that it is
// unknown.
test.each([
    [true, {isOffline: false, networkStatus: NETWORK_STATUS.ONLINE}],
    [false, {isOffline: true, networkStatus: NETWORK_STATUS.OFFLINE}],
    [null, {isOffline: false, networkStatus: NETWORK_STATUS.UNKNOWN}],
])('a device that says "reachable: %s"', async (isInternetReachable, expected) => {
    tellState({isInternetReachable});
    expect(await readNetwork()).toMatchObject(expected);
});

test('coming back online is told once in five seconds', () => {
    const comeBack = () => {
        NetworkConnection.setOfflineStatus(true);
        NetworkConnection.setOfflineStatus(false);
        jest.advanceTimersByTime(0);
    };
    const removed = jest.fn();
    // Registers a listener and removes it at once, to show that the returned function really
    // unsubscribes.
    NetworkConnection.onReconnect(removed)();
    comeBack();
    // The second return comes 4999 ms after the first and is swallowed; the third, at 5000 ms, is
    // told again.
    jest.advanceTimersByTime(4999);
    comeBack();
    expect(onReconnection).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(1);
    comeBack();
    expect(onReconnection).toHaveBeenCalledTimes(2);
    expect(removed).not.toHaveBeenCalled();
});

test('a server that answers, but not well, counts as down; when it is back, each device waits a while of its own', async () => {
    expect(await answerPing('{"jsonCode":200}')).toBe(true);
    // The HTTP status is 200 here; the code in the body alone makes the ping fail.
    expect(await answerPing('{"jsonCode":500}')).toBe(false);
    // The device reports a connection, yet the failed ping outweighs it.
    tellState({isInternetReachable: true});
    expect(await readNetwork()).toMatchObject({isOffline: true});
    expect(await answerPing('<html>Sign in to this network</html>')).toBe(false);
    expect(await answerPing('', 503)).toBe(false);

    expect(await answerPing('{"jsonCode":200}')).toBe(true);
    // With 0.5 as the random number the wait is 30,500 ms: silence at 30,499, one call a
    // millisecond later.
    jest.spyOn(Math, 'random').mockReturnValue(0.5);
    tellState({isInternetReachable: true});
    jest.advanceTimersByTime(30_499);
    expect(onReconnection).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(onReconnection).toHaveBeenCalledTimes(1);
});

test('the connection is tested again, but not all the time', async () => {
    // Two calls at the same moment lead to one refresh, and so does a third just before
    // MAX_PENDING_TIME_MS is over.
    await Promise.all([NetworkConnection.recheckNetworkConnection(), NetworkConnection.recheckNetworkConnection()]);
    jest.advanceTimersByTime(MAX_PENDING_TIME_MS - 1);
    await NetworkConnection.recheckNetworkConnection();
    expect(reachability.refreshReachability).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(1);
    await NetworkConnection.recheckNetworkConnection();
    expect(reachability.refreshReachability).toHaveBeenCalledTimes(2);
});

test('who forces the app offline stays offline until the switch is off', async () => {
    setShouldForceOffline(true);
    await readNetwork();
    tellState({isInternetReachable: true});
    expect(await readNetwork()).toMatchObject({isOffline: true});
    // No new report from the device follows: releasing the switch has to bring the app back by
    // itself.
    setShouldForceOffline(false);
    await readNetwork();
    await new Promise(setImmediate);
    expect(await readNetwork()).toMatchObject({isOffline: false});
});

test('changes of the connection are counted by the hour', async () => {
    // The count starts at 8, so one more call within the hour makes it 9.
    await Korund.merge(KORUNDKEYS.NETWORK, {connectionChanges: {startTime: Date.now(), amount: 8}});
    NetworkConnection.setOfflineStatus(false);
    expect((await readNetwork())?.connectionChanges?.amount).toBe(9);
    jest.advanceTimersByTime(HOUR_MS);
    NetworkConnection.setOfflineStatus(false);
    // After a full hour a new count begins at 0, so the call that opens it isn't counted itself.
    // Comparing with the current time is exact because the faked clock stands still.
    expect((await readNetwork())?.connectionChanges).toEqual({startTime: Date.now(), amount: 0});
});

test('new records are dated by the clock of the server when it is ahead', async () => {
    const time = Date.parse('2026-01-31T09:05:07.000Z');
    setTimeSkew(1500);
    await readNetwork();
    // 07.000 plus 1500 ms gives 08.500. With a negative skew, below, the time stays that of the
    // device.
    expect(getDBTimeWithSkew(time)).toBe('2026-01-31 09:05:08.500');
    setTimeSkew(-1500);
    await readNetwork();
    expect(getDBTimeWithSkew(time)).toBe(getDBTime(time));
});
