/*
 * Checks which addresses count as the app's own, how stored addresses are moved to the server in
 * use, and how a command's address is built.
 */
import {CONFIG} from '@/CONFIG';
import {getApiRoot, getCommandURL, isOwnHost, tryResolveUrlFromApiRoot} from './ApiUtils';

/**
 * The root ends with "/". Cases that cut it off with `slice(0, -1)` let the following text run on
 * into the host part, so a comparison by prefix alone would take them for the app's own.
 */
const root = CONFIG.LEDGERRA.DEFAULT_API_ROOT;

test.each([
    [`${root}receipts/1.jpg`, true],
    ['/receipts/1.jpg', true],
    ['receipts/1.jpg', true],
    ['//elsewhere.example/1.jpg', false],
    ['/\\elsewhere.example/1.jpg', false],
    ['https://elsewhere.example/?next=http://localhost:8080/', false],
    [`${root.slice(0, -1)}.elsewhere.example/`, false],
    [`${root.slice(0, -1)}@elsewhere.example/`, false],
    ['file:///data/1.jpg', false],
    ['data:text/plain,1', false],
    ['http://', false],
])('a token may go to %s: %s', (url, expected) => {
    expect(isOwnHost(url)).toBe(expected);
});

test('stored addresses move to the server in use, others stay', () => {
    // The pattern takes both leading slashes and the root brings its own, so exactly one is left
    // before "receipts".
    expect(tryResolveUrlFromApiRoot('//receipts/1.jpg')).toBe(`${getApiRoot()}receipts/1.jpg`);
    expect(tryResolveUrlFromApiRoot(`${CONFIG.LEDGERRA.LEDGERRA_URL}receipts/1.jpg`)).toBe(`${getApiRoot()}receipts/1.jpg`);
    expect(tryResolveUrlFromApiRoot('https://elsewhere.example/1.jpg')).toBe('https://elsewhere.example/1.jpg');
    expect(tryResolveUrlFromApiRoot(undefined)).toBeUndefined();
    expect(tryResolveUrlFromApiRoot(7)).toBe(7);
});

test('a command has one question mark in its address', () => {
    // Nothing here calls `startChoosingServer`, so the environment stays unknown and the default
    // root is expected.
    expect(getCommandURL({command: 'OpenApp'})).toBe(`${root}api/OpenApp?`);
    expect(getCommandURL({command: 'Download?type=csv'})).toBe(`${root}api/Download?type=csv`);
});
