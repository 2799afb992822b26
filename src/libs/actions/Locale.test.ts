/*
 * Checks that `setLocale` stores the new language at once, and that a refusal with jsonCode 403
 * brings the earlier one back, or leaves the new one where there was none before.
 */
import '../../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {read, server, settle, setUpTestApp} from '../../../tests/network/testApp';
import {setLocale} from './Locale';

setUpTestApp();

test.each([
    ['goes back to the language before', 'en', 'en'],
    ['keeps the very first language', undefined, 'de'],
] as const)('when the server refuses, the app %s', async (_case, before, after) => {
    server.answer(() => ({jsonCode: 403}));
    setLocale('de', before);
    expect(await read(KORUNDKEYS.NVP_PREFERRED_LOCALE)).toBe('de');

    await settle();
    expect(await read(KORUNDKEYS.NVP_PREFERRED_LOCALE)).toBe(after);
});
