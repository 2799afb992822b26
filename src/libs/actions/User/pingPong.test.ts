/*
 * Drives the ping and pong checks with fake time and judges them by the log lines and the queued
 * requests. The module under test keeps its timers and times between tests, so the order of the
 * tests matters: the last one starts nothing itself and runs on the intervals of the one before.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {registerLogReceivers} from '@/libs/base/Log';
import {subscribeToPrivateUserChannelEvent} from '@/libs/network/Pusher/PusherUtils';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import {initializePusherPingPong} from './pingPong';

jest.mock('@/libs/network/Pusher/PusherUtils', () => ({subscribeToPrivateUserChannelEvent: jest.fn()}));

const logged: string[] = [];

beforeAll(async () => {
    registerLogReceivers({show: (message) => logged.push(message)});
    Korund.init({keys: KORUNDKEYS});
    // Without an accountID in the session neither the subscription nor a ping would happen.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 7, authToken: 'token'});
    // These three stay real, so that awaited work which relies on them can still settle while the
    // clock stands still.
    jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
});

beforeEach(() => {
    logged.length = 0;
});

const sentPings = () => PersistedRequests.getAll().filter(({command}) => command === WRITE_COMMANDS.PUSHER_PING);
const countLogged = (text: string) => logged.filter((line) => line.includes(text)).length;

test('one ping waits at a time, however often the check is started', async () => {
    initializePusherPingPong();
    initializePusherPingPong();
    jest.advanceTimersByTime(29_999);
    expect(sentPings()).toHaveLength(0);
    jest.advanceTimersByTime(1);
    const [first] = sentPings();
    jest.advanceTimersByTime(30_000);
    expect(countLogged('Sending a PING')).toBe(2);
    // The second ping replaces the waiting one, hence two log lines but one request with a new
    // pingID.
    expect(sentPings()).toHaveLength(1);
    expect(sentPings()[0]?.data?.pingID).not.toBe(first?.data?.pingID);
});

test('silence of the server is noted once, until it answers again', () => {
    initializePusherPingPong();
    // Checks fall at 60,060, 120,060 and 180,060 ms: the first notes the silence, the other two
    // are skipped.
    jest.advanceTimersByTime(180_100);
    expect(countLogged('so going offline')).toBe(1);
    expect(countLogged('a PONG has already been missed')).toBe(2);

    const [, , answer] = jest.mocked(subscribeToPrivateUserChannelEvent).mock.lastCall ?? [];
    answer?.({pingTimestamp: String(Date.now() - 40)});
    expect(countLogged('The event took 40 ms')).toBe(1);
    // The next check comes 59,960 ms after the answer, just within the limit of 60,000.
    jest.advanceTimersByTime(60_000);
    expect(countLogged('so not going offline')).toBe(1);
});

test('nothing is sent without a connection or without a session', async () => {
    const count = countLogged('Sending a PING');
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true});
    jest.advanceTimersByTime(60_000);
    expect(countLogged('Skipping PING')).toBeGreaterThan(0);
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: false});
    await Korund.set(KORUNDKEYS.SESSION, null);
    jest.advanceTimersByTime(60_000);
    expect(countLogged('Sending a PING')).toBe(count);
});
