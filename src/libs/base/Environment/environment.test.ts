/*
 * Checks that a failed release check waits for the beta flag on the disk before deciding, instead
 * of taking a store that isn't loaded for a no.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorund, Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {pause} from '../../../../tests/setup/pause';
import {getEnvironment} from './environment';

// A development or ad-hoc build would be decided without asking the network.
jest.mock('@/CONFIG', () => ({CONFIG: {...jest.requireActual('@/CONFIG').CONFIG, ENVIRONMENT: 'production'}}));

test('a beta build that starts offline stays one, although the disk answers later than the network', async () => {
    const storage = createMemoryStorage();
    const lastRun = createKorund();
    lastRun.init({keys: KORUNDKEYS, storage});
    await lastRun.set(KORUNDKEYS.IS_BETA, true);
    jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));

    const environment = getEnvironment();
    // The fetch fails during this pause, before the store has its storage.
    await pause(5);
    Korund.init({keys: KORUNDKEYS, storage: {...storage, readAll: (prefixes) => pause(20).then(() => storage.readAll(prefixes))}});
    expect(await environment).toBe(CONST.ENVIRONMENT.STAGING);
});
