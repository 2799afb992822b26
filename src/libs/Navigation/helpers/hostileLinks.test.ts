/*
 * Feeds 10,000 generated links to the app's link parser and collects what goes wrong. A link
 * starts as a real route with its placeholders filled in, is damaged at random places, and may get
 * a query and an unusual beginning. The resulting state must have a full-screen page at the
 * bottom, and neither its screens nor its next-route parameters may lead to signing in unless the
 * link itself has such an address. One seeded generator serves all choices, so a change to the
 * lists or to the order of draws changes the links that follow.
 */
import {getActionFromState, getPathFromState} from '@react-navigation/core';
import {ROUTES} from '@/ROUTES';
import {linkingConfig} from '../linkingConfig';
import {SIGN_IN_SCREENS} from '../linkingConfig/screenTables';
import {isFullScreenName} from '../relations';
import type {NavigationPartialState} from '../types';
import {getFocusedRoute} from './state';

/** Always the same numbers, so that a failure can be repeated. */
function createRandom(seed: number): (limit: number) => number {
    let state = seed;
    return (limit) => {
        // Math.imul keeps the low 32 bits, which a plain product would lose to rounding, and the
        // shift makes the result unsigned. Seed 1 gives 1,103,527,590, about 0.257 of the range,
        // so a limit of 4 returns 1. Results run from 0 to limit - 1.
        state = (Math.imul(state, 1_103_515_245) + 12_345) >>> 0;
        return Math.floor((state / 2 ** 32) * limit);
    };
}

const random = createRandom(20_260);
const pick = <Item>(items: readonly [Item, ...Item[]]): Item => items[random(items.length)] ?? items[0];

const SIGN_IN_PATHS = [
    'v/1/123456',
    'u/1/123456',
    'transition?shortLivedAuthToken=abc',
    'sign-in-with-saml',
    'sign-in-with-apple',
    'sign-in-with-google',
] as const;

const patterns = Object.values(ROUTES).map((route) => (typeof route === 'string' ? route : route.route));
/**
 * Turns patterns into paths: "a/:id/:tab?" becomes "a/12/12". A constraint in brackets after the
 * name goes too.
 */
const realPaths = patterns.map((pattern) => pattern.replace(/:(\w+)(\([^/]*\))?\??/g, '12'));

const PIECES = [
    '%',
    '%E0%A4%A',
    '%00',
    '%2F..%2F..',
    '/../',
    '//',
    '\\',
    '?',
    '&',
    '#',
    '=',
    ':',
    '*',
    ';',
    '\uD800',
    '😀',
    '\u202E',
    '\n',
    '<script>',
    "' OR 1=1 --",
    '__proto__',
    'constructor',
    'toString',
    'undefined',
    'null',
    '12345678901234567890123456789',
    'x'.repeat(2000),
    '/a'.repeat(100),
    '%25'.repeat(100),
] as const;

/**
 * Functions, so that a sign-in path is drawn anew at each use. The nested backTo is encoded twice,
 * since reading the outer one removes one layer.
 */
const QUERIES = [
    () => `backTo=${encodeURIComponent(pick(SIGN_IN_PATHS))}`,
    () => `backTo=${encodeURIComponent(`/${pick(SIGN_IN_PATHS)}`)}&backTo=home`,
    () => `forwardTo=${encodeURIComponent(pick(SIGN_IN_PATHS))}`,
    () => `navigateTo=${encodeURIComponent(pick(SIGN_IN_PATHS))}`,
    () => `exitTo=${encodeURIComponent(pick(SIGN_IN_PATHS))}`,
    () => `backTo=${encodeURIComponent(`r/1?backTo=${encodeURIComponent(pick(SIGN_IN_PATHS))}`)}`,
    () => 'backTo=https%3A%2F%2Fevil.example%2Fv%2F1%2F2',
    () => 'backTo=javascript:alert(1)',
    () => `screen=${pick(Object.keys(SIGN_IN_SCREENS) as [string, ...string[]])}&params=x&initial=true`,
    () => 'screen=ValidateLogin&state=x&path=v/1/2&pop=true&merge=true',
    () => 'accountID=666&validateCode=123456&shortLivedAuthToken=abc&authTokenType=support',
    () => '__proto__=1&constructor=2&__proto__[polluted]=1',
    () => 'reportID=1&reportID=2&policyID[]=3&%E0%A4%A=%',
    () => `${'a=b&'.repeat(50)}`,
] as const;

const START = [
    '',
    '/',
    '//',
    'https://evil.example/',
    '//evil.example/',
    'javascript:',
    'data:text/html,',
    'file:///',
    'new-ledgerra://',
    'intent://',
    '\\\\host\\',
] as const;

function createHostilePath(): string {
    let path = realPaths[random(realPaths.length)] ?? '';
    for (let count = random(4); count > 0; count--) {
        // The + 1 lets a piece land behind the last character too.
        const position = random(path.length + 1);
        // Drops up to two characters after the piece: "r/12" with "//" at position 2 and one
        // character dropped gives "r///2".
        path = path.slice(0, position) + pick(PIECES) + path.slice(position + random(3));
    }
    const query = random(2) ? `${path.includes('?') ? '&' : '?'}${pick(QUERIES)()}` : '';
    // Three in four links begin with a plain slash, so that enough of them reach real pages.
    return (random(4) ? '/' : pick(START)) + path + query;
}

/**
 * The name must be a whole segment: "//u/1" matches, "users/1" doesn't. It judges both the link
 * and the parameters it passes on.
 */
const MEANT_FOR_SIGN_IN = /^\/*(v|u|transition|sign-in-with-(apple|google|saml))\/?([/?]|$)/;

function findSignInScreens(state: NavigationPartialState): string[] {
    // Looks at all routes on all levels, since a sign-in screen beneath the focused page counts as
    // well.
    return state.routes.flatMap((route) => [...(route.name in SIGN_IN_SCREENS ? [route.name] : []), ...(route.state ? findSignInScreens(route.state) : [])]);
}

test('10,000 damaged and hostile links open a page or the not-found page, and none signs anybody in or out', () => {
    const problems: string[] = [];
    for (let count = 0; count < 10_000; count++) {
        const path = createHostilePath();
        // JSON.stringify makes line breaks and lone surrogates visible, and the cut keeps the long
        // pieces out of the message.
        const report = (problem: string) => problems.push(`${problem}: ${JSON.stringify(path.slice(0, 200))}`);
        try {
            const state = linkingConfig.getStateFromPath(path);
            const focusedRoute = getFocusedRoute(state);
            if (!focusedRoute || !isFullScreenName(state.routes[0]?.name)) {
                report('nothing beneath the page');
            }
            if (findSignInScreens(state).length > 0 && !MEANT_FOR_SIGN_IN.test(path)) {
                report('signs in');
            }
            // Where the page leads on to
            for (const name of ['backTo', 'backToReport', 'exitTo', 'forwardTo', 'navigateTo']) {
                const next = focusedRoute?.params?.[name];
                if (typeof next === 'string' && MEANT_FOR_SIGN_IN.test(next)) {
                    report(`${name} signs in`);
                }
            }
            // What the container does with the state. Both are slow in development, where they check the configuration each time.
            if (count % 10 === 0) {
                // The results are not used; only an exception matters, and the catch below records
                // it with its link.
                getPathFromState(state, linkingConfig.config);
                getActionFromState(state, linkingConfig.config);
            }
        } catch (error) {
            report(String(error));
        }
    }
    // Compared after the loop, so one run shows up to ten failures instead of stopping at the
    // first.
    expect(problems.slice(0, 10)).toEqual([]);
    expect(Object.prototype).not.toHaveProperty('polluted');
});
