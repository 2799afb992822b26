/*
 * Takes one cookie through writing, reading, overwriting and removal. The steps share
 * document.cookie, so the last check also shows that the probe cookie of getHelpLink is gone.
 */
import {BrowserCookies} from '.';

test('a cookie is found by its whole name only, and can be removed', () => {
    BrowserCookies.set('myPage', '{"a": "b;c"}', null);
    expect(BrowserCookies.get('Page')).toBeNull();
    expect(BrowserCookies.getJSON('myPage')).toEqual({a: 'b;c'});
    BrowserCookies.set('myPage', 'no JSON', 1);
    expect(BrowserCookies.getJSON('myPage', 'fallback')).toBe('fallback');
    BrowserCookies.remove('myPage');
    expect(BrowserCookies.getHelpLink()).toBeNull();
    expect(document.cookie).toBe('');
});
