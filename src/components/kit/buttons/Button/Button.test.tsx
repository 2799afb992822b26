/*
 * Checks when a press or the Enter key reaches the handler of a button: while it is disabled or
 * busy, while something else has the focus, and while a dialog is open. The tests share one mock
 * handler, and a fresh test app starts before each of them.
 */
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react';
import {Modal} from '@/components/kit/overlays/Modal';
import {ActiveElementRoleProvider} from '@/components/providers/ActiveElementRoleProvider';
import {isReadyToFocus} from '@/libs/ui/modalLayers';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {Button, type ButtonProps} from '.';

const onPress = jest.fn();
/**
 * The props of a test come last and so override the defaults. The other button and the field are
 * there to receive the Enter key.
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
    // The reset also drops the implementation, or the pending promise of one test would leak into
    // the next.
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
    // The key and the click count alike: a ready button has 1 press after the key and 2 after the
    // click, a blocked one stays at 0.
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
    // The promise of the first click is still open, so this click must not count.
    fireEvent.click(button);
    expect(onPress).toHaveBeenCalledTimes(1);
    await act(async () => finish());
    fireEvent.click(button);
    expect(onPress).toHaveBeenCalledTimes(2);
});

test('a key that is held presses once', async () => {
    await show({});
    pressEnter();
    fireEvent.keyDown(document.body, {key: 'Enter', repeat: true});
    expect(onPress).toHaveBeenCalledTimes(1);
});

test.each(['dialog', 'alertdialog'] as const)('the Enter key does not reach the page behind a %s', async (role) => {
    const onPressInside = jest.fn();
    const page = (isVisible: boolean, hasOwnButton = false) => (
        <ActiveElementRoleProvider>
            <Modal isVisible={isVisible} role={role} disableAnimation>
                {hasOwnButton && <Button text="Apply" onPress={onPressInside} pressOnEnter enterKeyEventListenerPriority={1} />}
            </Modal>
            <Button text="Save" onPress={onPress} pressOnEnter />
        </ActiveElementRoleProvider>
    );
    // The open dialog has no button yet, and Enter must still not reach the page.
    const {rerender} = await renderInApp(page(true));
    pressEnter();
    rerender(page(true, true));
    pressEnter();
    // The dialog is closing now: neither its own button nor the page may hear this Enter, which
    // leaves the counts at 0 and 1.
    rerender(page(false, true));
    pressEnter();
    expect([onPress.mock.calls.length, onPressInside.mock.calls.length]).toEqual([0, 1]);

    // Asked for before the dialog has gone. The callback looks for the dialog at the moment the
    // promise resolves, so null proves that it did not resolve too early.
    const ready = isReadyToFocus().then(() => screen.queryByRole(role, {hidden: true}));
    await waitFor(() => expect(screen.queryByRole(role, {hidden: true})).toBeNull());
    expect(await ready).toBeNull();
    pressEnter();
    expect(onPress).toHaveBeenCalledTimes(1);
});
