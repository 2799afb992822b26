/*
 * Drives one button by click and by the Enter key and counts how often its handler runs. Every
 * test renders through `show`, which puts a second button and a text field beside it, so the focus
 * can lie elsewhere. The tests share one mock handler, and its reset before each of them lets
 * every count start at zero.
 */
import {act, cleanup, fireEvent, screen} from '@testing-library/react';
import {ActiveElementRoleProvider} from '@/components/ActiveElementRoleProvider';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {Button, type ButtonProps} from '.';

const onPress = jest.fn();
/**
 * The given props come last and so win over the defaults: `{shouldPressOnEnterInTextFields:
 * false}` adds to them, while another `text` would replace "Save".
 */
const show = (props: ButtonProps) =>
    renderInApp(
        <ActiveElementRoleProvider>
            <Button text="Save" onPress={onPress} pressOnEnter {...props} />
            <button type="button" aria-label="Other" />
            <input aria-label="Name" />
        </ActiveElementRoleProvider>,
    );
const pressEnter = (target: Element = document.body) => fireEvent.keyDown(target, {key: 'Enter'});

beforeEach(async () => {
    cleanup();
    onPress.mockReset();
    await startTestApp();
});

test.each<[string, ButtonProps, number]>([
    ['ready', {}, 1],
    ['disabled', {isDisabled: true}, 0],
    ['loading', {isLoading: true}, 0],
])('a button that is %s', async (_name, props, presses) => {
    await show(props);
    pressEnter();
    expect(onPress).toHaveBeenCalledTimes(presses);
    fireEvent.click(screen.getByRole('button', {name: 'Save'}));
    // The count runs on from the key press: 1 + 1 = 2 when ready, 0 + 0 = 0 when disabled or
    // loading.
    expect(onPress).toHaveBeenCalledTimes(2 * presses);
});

test('the Enter key belongs to another button that has the keyboard', async () => {
    await show({});
    const other = screen.getByRole('button', {name: 'Other'});
    act(() => other.focus());
    pressEnter(other);
    expect(onPress).not.toHaveBeenCalled();
});

test('a text field can keep the Enter key', async () => {
    await show({shouldPressOnEnterInTextFields: false});
    pressEnter(screen.getByLabelText('Name'));
    expect(onPress).not.toHaveBeenCalled();
    // Without a target the key goes to the body, outside the text field.
    pressEnter();
    expect(onPress).toHaveBeenCalledTimes(1);
});

test('a press counts once until its work is done', async () => {
    let finish = () => {};
    onPress.mockImplementation(
        () =>
            new Promise<void>((resolve) => {
                finish = resolve;
            }),
    );
    await show({});
    const button = screen.getByRole('button', {name: 'Save'});
    fireEvent.click(button);
    fireEvent.click(button);
    expect(onPress).toHaveBeenCalledTimes(1);
    // `act` awaits the settled promise and the updates that follow, so the third click meets a
    // button that is free again.
    await act(async () => finish());
    fireEvent.click(button);
    expect(onPress).toHaveBeenCalledTimes(2);
});
