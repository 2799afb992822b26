/*
 * Checks the field in a rendered app, finding it by its label, and the mask as a plain function.
 * Most props go through show, while the clear button needs Search, whose state feeds the text back
 * into the field as a real page would.
 */
import {act, cleanup, fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {Log} from '@/libs/base/Log';
import {softKeyboard} from '@/platform/softKeyboard';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {TextInput, type TextInputProps} from '.';
import {applyMask} from './applyMask';

const onChangeText = jest.fn();
const onInputChange = jest.fn();
const show = (props: TextInputProps) => renderInApp(<TextInput label="Note" onChangeText={onChangeText} onInputChange={onInputChange} {...props} />);
const getField = () => screen.getByLabelText<HTMLInputElement>('Note');

function Search({onClearInput}: {onClearInput: () => void}) {
    const [text, setText] = useState('Taxi');
    return <TextInput label="Note" value={text} onChangeText={setText} onClearInput={onClearInput} />;
}

beforeEach(async () => {
    cleanup();
    // restoreAllMocks undoes the spies of single tests; the two shared mocks are reset on their
    // own, or calls of one row would count in the next.
    jest.restoreAllMocks();
    onChangeText.mockReset();
    onInputChange.mockReset();
    await startTestApp();
});

test.each<[string, TextInputProps, string]>([
    ['one line', {}, 'Taxi Hotel'],
    ['several lines', {multiline: true}, 'Taxi\nHotel'],
    ['growing lines', {autoGrowHeight: true}, 'Taxi\nHotel'],
])('a field of %s and a text with a line break', async (_name, props, expected) => {
    await show(props);
    // A browser would already clean a field of one line; a phone does not.
    const field = getField();
    // An own property hides the element's value accessor, which would strip the line break, so the
    // handler reads the raw text.
    Object.defineProperty(field, 'value', {value: 'Taxi\nHotel', writable: true});
    fireEvent.input(field);
    // Each callback must run once, with the expected text as its sole argument.
    expect([onInputChange.mock.calls, onChangeText.mock.calls]).toEqual([[[expected]], [[expected]]]);
});

test('the clear button empties the field and leaves the keyboard there', async () => {
    const onClearInput = jest.fn();
    await renderInApp(<Search onClearInput={onClearInput} />);
    fireEvent.click(screen.getByRole('button', {name: 'Clear'}));
    expect(onClearInput).toHaveBeenCalledTimes(1);
    expect(getField().value).toBe('');
    expect(document.activeElement).toBe(getField());
    expect(screen.queryByRole('button', {name: 'Clear'})).toBeNull();
});

test('a screen reader hears what is wrong with a field', async () => {
    await show({errorText: 'Too long', hint: 'A few words'});
    const message = document.getElementById(getField().getAttribute('aria-describedby') ?? '');
    expect(message?.textContent).toBe('Too long');
    expect(getField().getAttribute('aria-invalid')).toBe('true');
});

test.each([
    ['its screen is in front', {isFocused: () => true}, 1, 0],
    ['another screen is in front', {isFocused: () => false}, 0, 0],
    ['nobody knows', undefined, 1, 1],
])('a field without keyboard closes it when the app is left and %s', async (_name, navigation, dismissals, warnings) => {
    // Filled by the spy below, so the test can play the change to 'background' itself.
    let leaveApp: (state: AppStateStatus) => void = () => {};
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
        leaveApp = listener;
        return {remove: () => {}};
    });
    const dismiss = jest.spyOn(softKeyboard, 'dismiss').mockImplementation(() => {});
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    await show({disableKeyboard: true, navigation});
    // Without navigation the keyboard is closed all the same, but with a warning.
    act(() => leaveApp('background'));
    expect(dismiss).toHaveBeenCalledTimes(dismissals);
    expect(warn).toHaveBeenCalledTimes(warnings);
});

test.each([
    ['1225', '99/99', '12/25'],
    ['12', '99/99', '12'],
    ['12/2', '99/99', '12/2'],
    ['a1b2', 'A9-A9', 'a1-b2'],
    ['12x34567', '999 999', '123 456'],
])('%s in the mask %s is %s', (typed, mask, expected) => {
    // In '12x34567' the x fits no digit and is dropped, the mask adds the blank, and 7 finds no
    // place: '123 456'. A separator waits for the next character, so '12' stays '12'.
    expect(applyMask(typed, mask)).toBe(expected);
});
