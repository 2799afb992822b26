/*
 * Runs the emoji preferences against a test server, from the optimistic value in the store to the
 * request that arrives. The tests cover the way back after a refusal, and the merging of requests
 * that pile up offline.
 */
import '../../../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import {read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {addFrequentlyUsedEmoji, updatePreferredSkinTone} from './emojiPreferences';

setUpTestApp();

test('a skin tone that the server refuses is taken back', async () => {
    // This earlier value is what the failure data must bring back.
    await Korund.set(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, 0);
    server.answer(() => ({jsonCode: 403}));
    updatePreferredSkinTone(3);
    // Checked before settle(), while the optimistic value still stands.
    expect(await read(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE)).toBe(3);
    await settle();
    expect(await read(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE)).toBe(0);
});

test('a new emoji gets into a full list in place of the least used, and uses without a connection are sent once', async () => {
    // Counts run from 5 to 28 with equal times, so the count alone makes old0 the least used.
    await Korund.set(
        KORUNDKEYS.FREQUENTLY_USED_EMOJIS,
        Array.from({length: 24}, (_, index) => ({name: `old${index}`, count: index + 5, lastUpdatedAt: 1})),
    );
    setIsOffline(true);
    addFrequentlyUsedEmoji({name: 'fire', code: '🔥'});
    addFrequentlyUsedEmoji({name: 'fire', code: '🔥'});
    const stored = await read(KORUNDKEYS.FREQUENTLY_USED_EMOJIS);
    expect(stored).toHaveLength(24);
    // The second use finds the first by its code and makes 1 + 1 = 2. It comes first although
    // old23 has 28, because the emoji just used is put in front.
    expect(stored?.[0]).toMatchObject({code: '🔥', count: 2});
    expect(stored?.map(({name}) => name)).not.toContain('old0');

    setIsOffline(false);
    await read(KORUNDKEYS.NETWORK);
    await settle();
    // The second request replaced the waiting first one, so the single value sent is the final
    // list.
    expect(server.requests.map(({parameters}) => parameters.value)).toEqual([JSON.stringify(stored)]);
});
