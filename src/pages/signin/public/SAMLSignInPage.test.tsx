/*
 * Checks which error the account is left with when the request of the SAML page is refused or
 * fails outright. Each case replaces `fetch`, stores a login, renders the page and reads the
 * account from the store.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {SAMLSignInPage} from './SAMLSignInPage';

beforeEach(startTestApp);

test.each([
    ['a refusal', async () => ({ok: false}), 'An error occurred while logging in. Please try again'],
    ["a browser's own words", () => Promise.reject(new TypeError('Failed to fetch')), 'An error occurred while signing in. Please try again.'],
    ["a phone's own words", () => Promise.reject(new Error('fetch failed: offline')), 'An error occurred while signing in. Please try again.'],
])('after %s the sign-in page says what went wrong', async (_, answer, message) => {
    watchNavigation();
    // Has to be in place before the render, because the page sends its request from an effect.
    Object.assign(globalThis, {fetch: answer});
    // Without a login the page would report a missing email and send nothing.
    await Korund.set(KORUNDKEYS.CREDENTIALS, {login: 'maya@example.com'});
    await renderInApp(<SAMLSignInPage />);
    await settle();
    // The keys of the errors are ignored, but there must be exactly one error.
    expect(Object.values(Korund.get(KORUNDKEYS.ACCOUNT)?.errors ?? {})).toEqual([message]);
});
