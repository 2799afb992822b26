/*
 * Counts how often the manager asks for a map token. `read` is a mock that brings no answer, so a
 * token is in the store only when a test puts it there, and `stop` after each test lets the next
 * `init` subscribe anew.
 */
import '../../../tests/network/serverAddress';
import {setImmediate as nextTurn} from 'node:timers/promises';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {read} from '@/libs/network/API';
import {setUpTestApp} from '../../../tests/network/testApp';
import {MapAccessTokenManager} from './MapAccessTokenManager';

jest.mock('@/platform/appState', () => ({...jest.requireActual('@/platform/appState'), addBecameActiveListener: () => () => {}}));

jest.mock('@/libs/network/API', () => ({...jest.requireActual('@/libs/network/API'), read: jest.fn()}));

setUpTestApp();
beforeEach(() => jest.mocked(read).mockClear());
afterEach(() => MapAccessTokenManager.stop());

/**
 * Store callbacks need turns of the event loop before their questions can be counted. An expired
 * token takes two rounds: clearing it calls the listener again, and that call asks.
 */
async function countQuestions(): Promise<number> {
    await nextTurn();
    await nextTurn();
    return jest.mocked(read).mock.calls.length;
}

test.each([
    ['none', null, 1],
    ['an expired one', {token: 'old', expiration: '2001-01-01T00:00:00Z'}, 1],
    ['a good one', {token: 'good', expiration: '2999-01-01T00:00:00Z'}, 0],
    ['one without an end', {token: 'good'}, 0],
])('a token is asked for when there is %s', async (_name, token, count) => {
    await Korund.set(KORUNDKEYS.MAPBOX_ACCESS_TOKEN, token);
    MapAccessTokenManager.init();
    MapAccessTokenManager.init();
    expect(await countQuestions()).toBe(count);
    expect(Korund.get(KORUNDKEYS.MAPBOX_ACCESS_TOKEN)?.token).toBe(count ? undefined : 'good');
});

test('a question that brought no token is asked again on reconnection', async () => {
    MapAccessTokenManager.init();
    expect(await countQuestions()).toBe(1);
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true});
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: false});
    expect(await countQuestions()).toBe(2);
});

test('a token that has just come is kept, also by a device whose clock is ahead', async () => {
    await Korund.set(KORUNDKEYS.MAPBOX_ACCESS_TOKEN, {token: 'old', expiration: '2001-01-01T00:00:00Z'});
    MapAccessTokenManager.init();
    expect(await countQuestions()).toBe(1);
    // This end has passed too, but the manager is awaiting a token and so takes it without looking
    // at the clock.
    await Korund.set(KORUNDKEYS.MAPBOX_ACCESS_TOKEN, {token: 'new', expiration: '2001-01-01T00:30:00Z'});
    expect(await countQuestions()).toBe(1);
    expect(Korund.get(KORUNDKEYS.MAPBOX_ACCESS_TOKEN)?.token).toBe('new');
});
