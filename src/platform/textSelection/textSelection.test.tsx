/*
 * Checks that getCurrentSelection gives nothing while nothing is marked, and otherwise the markup
 * without elements that are hidden from copying.
 */
import {CONST} from '@/CONST';
import {getCurrentSelection} from '.';

test('what is marked is copied without the line above the first unread message', () => {
    document.body.innerHTML = `<p>One</p><div data-${CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT}="true">New</div><p>Two</p>`;
    expect(getCurrentSelection()).toBe('');
    getSelection()?.selectAllChildren(document.body);
    expect(getCurrentSelection()).toBe('<p>One</p><p>Two</p>');
});
