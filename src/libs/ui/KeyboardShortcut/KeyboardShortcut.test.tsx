/*
 * Presses one combination on the page body and in an input, and reads from the order of the calls
 * which handlers got it.
 */
import {fireEvent} from '@testing-library/react';
import {KeyboardShortcut} from '.';

test('a key goes to the newest handler that takes it where it was pressed, and on only when that one lets it', () => {
    const calls: string[] = [];
    const listen = (name: string, captureOnInputs: boolean, shouldBubble: boolean) =>
        KeyboardShortcut.subscribe('k', () => calls.push(name), null, ['CTRL'], captureOnInputs, shouldBubble);
    // Each one goes in at the front, so the key is offered to hint, list, page.
    const removals = [listen('page', true, false), listen('list', false, false), listen('hint', true, true)];
    const field = document.body.appendChild(document.createElement('input'));

    fireEvent.keyDown(document.body, {key: 'K', ctrlKey: true});
    fireEvent.keyDown(field, {key: 'k', ctrlKey: true});
    // As a browser sends it when it fills in a saved login
    field.dispatchEvent(new Event('keydown', {bubbles: true}));
    for (const remove of removals) {
        remove();
    }
    fireEvent.keyDown(field, {key: 'k', ctrlKey: true});

    // On the body the list keeps the key; in the field it is passed over, so the page gets it.
    expect(calls).toEqual(['hint', 'list', 'hint', 'page']);
});
