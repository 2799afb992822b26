/*
 * Checks whether a transition link carries another email than the one given, whether somebody has
 * signed in since the watching began, and which routes an anonymous visitor may open. The two
 * tables pass plain strings, while the test between them drives the shared store through a
 * sign-in, a clear and another sign-in.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {canAnonymousUserAccessRoute} from '@/libs/actions/Session/anonymousRoutes';
import {didUserLogInDuringSession, isLoggingInAsNewUser, watchLogIns} from '.';

// An email that can't be decoded, such as `%E0%A4%A`, which ends within an escape, counts as
// somebody else's, and so does a missing one.
test.each([
    ['https://new.example/transition?email=ann@example.com&exitTo=x', false],
    ['https://new.example/transition?email=ann%40example.com', false],
    ['https://new.example/transition?exitTo=x&email=ann%40example.com#top', false],
    ['https://new.example/transition?email=ben%40example.com', true],
    ['https://new.example/transition?email=%E0%A4%A', true],
    ['https://new.example/transition', true],
])('%s is for somebody else: %s', (link, isForSomebodyElse) => {
    expect(isLoggingInAsNewUser(link, 'ann@example.com')).toBe(isForSomebodyElse);
});

test('data are loaded anew from the moment on at which nobody had a token', async () => {
    Korund.init({keys: KORUNDKEYS, log: () => {}});
    watchLogIns();
    await Korund.set(KORUNDKEYS.SESSION, {authToken: 'token', accountID: 1});
    const signedInAllAlong = didUserLogInDuringSession();
    // Without this the second `set` would follow a session that still has a token.
    await Korund.clear();
    await Korund.set(KORUNDKEYS.SESSION, {authToken: 'token', accountID: 2});
    expect([signedInAllAlong, didUserLogInDuringSession()]).toEqual([false, true]);
});

test.each([
    ['r/123', true],
    ['/r/123/456', true],
    ['r/123?referrer=notification', true],
    ['r/123/details', true],
    ['r/123/details/share-code', true],
    ['r/123/members', false],
    ['sign-in-modal', true],
    ['dovetta', true],
    ['v/1/123456', true],
    ['settings/security', false],
    ['', false],
])('a visitor may open "%s": %s', (route, isOpen) => {
    expect(canAnonymousUserAccessRoute(route)).toBe(isOpen);
});
