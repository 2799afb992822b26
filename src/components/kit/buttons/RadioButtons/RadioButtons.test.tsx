/*
 * Checks the keyboard behaviour of the radio group in a DOM: a single Tab stop, and arrow keys
 * that move the focus and choose in one go.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {RadioButtons} from '.';

const COLOURS = ['Red', 'Green', 'Blue'].map((label) => ({value: label.toLowerCase(), label}));
const radio = (name: string) => screen.getByRole('radio', {name});

test('the Tab key stops once in a group, and the arrow keys choose', () => {
    const onPress = jest.fn();
    render(<RadioButtons items={COLOURS} defaultCheckedValue="green" onPress={onPress} />);
    expect(COLOURS.map(({label}) => radio(label).tabIndex)).toEqual([-1, 0, -1]);

    act(() => radio('Green').focus());
    // Starting at Green, the second step wraps from Blue to Red, and the third wraps back.
    for (const [key, name] of [
        ['ArrowDown', 'Blue'],
        ['ArrowRight', 'Red'],
        ['ArrowUp', 'Blue'],
        ['ArrowLeft', 'Green'],
    ] as const) {
        // The key goes to whatever has the focus, so each step builds on the one before.
        fireEvent.keyDown(document.activeElement ?? document.body, {key});
        expect(document.activeElement).toBe(radio(name));
        expect(radio(name).getAttribute('aria-checked')).toBe('true');
    }
    // One call for each move, with the value and not the label.
    expect(onPress.mock.calls.flat()).toEqual(['blue', 'red', 'blue', 'green']);
});
