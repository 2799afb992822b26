/*
 * Mounts the public Modal in a DOM and checks the result of its parts working together: the insets
 * that content finds inside a panel, the button that Enter presses, and where Tab puts the focus.
 * Nothing inside the modal is mocked, so a change to getPresentation, BaseModal or DialogElement
 * can show up here.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import {TextInput} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ActiveElementRoleProvider} from '@/components/providers/ActiveElementRoleProvider';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {Modal, type ModalProps} from '.';

/**
 * Top and bottom differ and neither is zero, so an edge that was kept or cleared by mistake
 * changes the text.
 */
const INSETS = {top: 47, bottom: 34, left: 0, right: 0};

/**
 * Stands in for modal content: it prints the insets still left over at its own place in the tree,
 * as "top bottom".
 */
function Remaining() {
    const {top, bottom} = useSafeAreaInsets();
    return <Text testID="remaining">{`${top} ${bottom}`}</Text>;
}

const {RIGHT_DOCKED, BOTTOM_DOCKED, CONFIRM} = CONST.MODAL.MODAL_TYPE;

// The top is 0 in each row because BaseModal clears it for the content. A right-docked panel
// touches both edges, so its 34 stays with the content unless the flag makes the panel pad itself.
// The sheet touches only the bottom and takes the 34 as its own padding.
test.each<[string, Partial<ModalProps>, string]>([
    ['a panel leaves its end to the content', {type: RIGHT_DOCKED}, '0 34'],
    ['a panel can keep its end clear itself', {type: RIGHT_DOCKED, enableEdgeToEdgeBottomSafeAreaPadding: true}, '0 0'],
    ['a sheet stands above the bar', {type: BOTTOM_DOCKED}, '0 0'],
    ['a dialog touches no bar', {type: CONFIRM}, '0 0'],
])('room for the bars of the device counts once: %s', (_name, props, remaining) => {
    render(
        <SafeAreaInsetsContext value={INSETS}>
            <Modal isVisible {...props}>
                <Remaining />
            </Modal>
        </SafeAreaInsetsContext>,
    );
    expect(screen.getByTestId('remaining').textContent).toBe(remaining);
});

test('the Enter key presses the main button of a dialog, unless another control has the keyboard', () => {
    const download = jest.fn();
    render(
        <ActiveElementRoleProvider>
            <Modal isVisible type={CONFIRM}>
                <Button text="Close" />
                <Button large success text="Download" onPress={download} />
            </Modal>
        </ActiveElementRoleProvider>,
    );
    // Sent to whatever holds the focus, as a real key press would be.
    const pressEnter = () => fireEvent.keyDown(document.activeElement ?? document.body, {key: 'Enter'});
    pressEnter();
    expect(download).toHaveBeenCalledTimes(1);
    // With the focus on Close the count has to stay at 1: Enter now belongs to that button.
    act(() => screen.getByText('Close').closest('button')?.focus());
    pressEnter();
    expect(download).toHaveBeenCalledTimes(1);
});

test('the keyboard stays in a dialog, also at the edge of a text field and when what was pressed has gone', async () => {
    // Nothing is laid out here, and what has no place on the screen is passed over
    Object.assign(Element.prototype, {getClientRects: () => [{}]});
    // The entry is also the key, so another entry removes the old button and mounts a new one
    // where the same key would only change its text.
    const draw = (entry: string) => (
        <>
            <Button text="Behind" />
            <Modal isVisible type={CONFIRM}>
                <TextInput aria-label="Search" />
                <Button key={entry} text={entry} />
            </Modal>
        </>
    );
    const {rerender} = render(draw('Export'));
    const getButton = (name: string) => screen.getByText(name).closest('button');
    act(() => screen.getByRole('textbox').focus());
    // The text field is the first stop, so going backwards from it wraps round to the last one.
    fireEvent.keyDown(screen.getByRole('textbox'), {key: 'Tab', shiftKey: true});
    expect(document.activeElement).toBe(getButton('Export'));

    // This removes the focused button. The observer in DialogElement answers after the DOM change,
    // hence the wait.
    rerender(draw('Basic export'));
    await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('dialog')));
    fireEvent.keyDown(screen.getByRole('dialog'), {key: 'Tab', shiftKey: true});
    expect(document.activeElement).toBe(getButton('Basic export'));
});
