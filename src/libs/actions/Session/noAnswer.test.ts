/*
 * Runs two senders of a code against a scripted server that answers with HTTP 500. Either must
 * leave the account not loading and a generic error in the store.
 */
import '../../../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {startNetwork} from '@/libs/network';
import {ScriptedServer} from '../../../../tests/network/ScriptedServer';
import {validateTwoFactorAuth} from './twoFactor';
import {MergeIntoAccountAndLogin} from './workEmail';

const server = new ScriptedServer();

beforeAll(async () => {
    await server.start();
    Korund.init({keys: KORUNDKEYS, log: () => {}});
    await startNetwork();
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 1, email: 'ann@example.com', authToken: 'token'});
});

afterAll(() => server.stop());

// Each row brings its own reader, because the errors live in different places: joining accounts
// writes a translation key under a key of its own, while two-factor validation puts it among the
// account's errors.
test.each([
    [
        'joins two accounts',
        () => MergeIntoAccountAndLogin('ann@work.example', '123456', 1),
        () => Korund.get(KORUNDKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY),
    ],
    [
        'switches two-factor authentication on',
        () => validateTwoFactorAuth('123456', false),
        () => Object.values(Korund.get(KORUNDKEYS.ACCOUNT)?.errors ?? {})[0],
    ],
])('who sends the code that %s hears when no answer comes', async (_title, send, readError) => {
    server.answer(() => ({httpStatus: 500}));
    // Neither sender may reject here, or the expectation below is never reached.
    await send();
    expect([Korund.get(KORUNDKEYS.ACCOUNT)?.isLoading, readError()]).toEqual([false, 'common.genericErrorMessage']);
});
