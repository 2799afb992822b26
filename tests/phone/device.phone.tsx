/*
 * Covers three places where the app meets the device: the store's pause between tasks, the links
 * that open the app, and the sign-in with Google through a browser session. Browser, digest and
 * network are mocked, so the last test can compare what was asked for with what was sent.
 */
import {createHash} from 'node:crypto';
import * as WebBrowser from 'expo-web-browser';
import {Linking} from 'react-native';
import {nextTask} from '@/korund/nextTask';
import {linkingConfig} from '@/libs/Navigation';
import {signInWithGoogle} from '@/platform/identityServices/googleOnPhone';
import {addURLListener} from '@/platform/launchURL';

jest.mock('expo-web-browser', () => ({openAuthSessionAsync: jest.fn()}));
jest.mock('expo-crypto', () => ({
    ...jest.requireActual('expo-crypto'),
    // Node is required in here because a lifted mock factory can't reach the file's imports. It
    // answers with SHA-256 in base64, whatever algorithm is named.
    digestStringAsync: async (_algorithm: string, text: string) => jest.requireActual('node:crypto').createHash('sha256').update(text).digest('base64'),
}));

test('a pause of the store lets in what was waiting', async () => {
    const order: string[] = [];
    // The timer is queued before the pause begins, so it has to fire before nextTask() resolves.
    setTimeout(() => order.push('tap'));
    await nextTask();
    expect(order).toEqual(['tap']);
});

test("the app's own scheme opens pages, but not on the way back from a sign-in", () => {
    const urls = ['ledgerra://settings', 'ledgerra://identity?id_token=secret', 'com.ledgerra.app:/identity?code=secret'];
    const opened: string[] = [];
    addURLListener((url) => opened.push(url));
    // The latest registration is the one that addURLListener has just made.
    const [, listener] = jest.mocked(Linking.addEventListener).mock.calls.at(-1) ?? [];
    for (const url of urls) {
        listener?.({url});
    }
    // The listener and the navigation's filter must agree, as either could open a page with a
    // sign-in's secret in its address.
    expect([opened, urls.filter(linkingConfig.filter)]).toEqual([[urls[0]], [urls[0]]]);
    expect(linkingConfig.prefixes).toContain('ledgerra://');
});

test("Google's code is changed for a token with the verifier that was promised", async () => {
    const open = jest.mocked(WebBrowser.openAuthSessionAsync).mockResolvedValue({type: 'success', url: 'com.ledgerra.app:/identity?code=4711'});
    const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue({json: async () => ({id_token: 'vouched'})} as Response);
    expect(await signInWithGoogle(true)).toBe('vouched');

    const asked = new URL(open.mock.calls[0]?.[0] ?? '').searchParams;
    const sent = new URLSearchParams(String(send.mock.calls[0]?.[1]?.body));
    const challenge = createHash('sha256').update(sent.get('code_verifier') ?? '');
    // The challenge is the verifier's SHA-256 in base64url, which has - and _ for + and / and no
    // padding, unlike the mocked digest's plain base64.
    expect([sent.get('code'), asked.get('code_challenge')]).toEqual(['4711', challenge.digest('base64url')]);
});
