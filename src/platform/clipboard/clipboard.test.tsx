import {fireEvent} from '@testing-library/react';
import {Clipboard} from '.';
import {SECRET_KEPT_MS} from './secrets';

/** As Firefox has it: only somebody who has just pressed copies, and nobody reads. */
let copied = '';
let hasPressed = true;
const writeText = async (text: string) => {
    if (!hasPressed) {
        throw new Error('NotAllowedError');
    }
    copied = text;
};

async function letTimePass(ms: number): Promise<void> {
    hasPressed = false;
    await jest.advanceTimersByTimeAsync(ms);
}

async function press(copy = () => {}): Promise<void> {
    hasPressed = true;
    fireEvent.pointerUp(document.body);
    await jest.advanceTimersByTimeAsync(0);
    copy();
}

beforeEach(() => {
    jest.useFakeTimers();
    Object.defineProperty(navigator, 'clipboard', {configurable: true, value: {writeText}});
});

test('a copied secret goes with the first press after its time', async () => {
    await press(() => Clipboard.setSecret('4111'));
    await letTimePass(SECRET_KEPT_MS - 1);
    await press();
    expect(copied).toBe('4111');
    await letTimePass(1);
    await press();
    expect(copied).toBe('');
});

test.each([
    ['by the app', () => Clipboard.setString('an address')],
    [
        "by the browser's menu, which tells nobody",
        () => {
            fireEvent.contextMenu(document.body);
            copied = 'an address';
        },
    ],
])('what was copied after a secret stays: %s', async (_how, copy) => {
    await press(() => Clipboard.setSecret('4111'));
    await press(copy);
    await letTimePass(SECRET_KEPT_MS);
    await press();
    expect(copied).toBe('an address');
});
