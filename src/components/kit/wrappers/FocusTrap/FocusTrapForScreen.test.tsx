/*
 * Renders small pages inside the focus trap and sends Tab keys to see where the focus lands. The
 * cases cover wrapping at the ends, going on from a control that has lost the focus, and taking
 * the focus from a control behind the page.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {Text} from '@/components/kit/basics/Text';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {FocusTrapForScreen} from './FocusTrapForScreen';

// getTabStops drops elements without client rects, so without this stub it would find no stops at
// all.
beforeAll(() => {
    // Nothing is laid out here, and what has no place on the screen is passed over
    Object.assign(Element.prototype, {getClientRects: () => [{}]});
    return startTestApp();
});

test('Tab stays inside the page, and goes on from where it was after a page above it has gone', async () => {
    await renderInApp(
        <FocusTrapForScreen settings={{active: true}}>
            {['Back', 'Merchant', 'Date'].map((name) => (
                <button key={name} type="button">
                    {name}
                </button>
            ))}
        </FocusTrapForScreen>,
    );
    // A dispatched key event does not move the focus by itself, so any move seen here is the
    // trap's doing. The event bubbles up to the body, where listenToTabKey hears it.
    const press = (shiftKey = false) => {
        fireEvent.keyDown(document.activeElement ?? document.body, {key: 'Tab', shiftKey});
        return document.activeElement?.textContent;
    };
    // Puts the focus back on the body while the trap still remembers the control as the last one
    // focused.
    const leave = (name: string) =>
        act(() => {
            screen.getByText(name).focus();
            screen.getByText(name).blur();
        });
    expect(press()).toBe('Back');
    leave('Merchant');
    expect(press()).toBe('Date');
    // Date is the last stop, so Tab wraps round to the first.
    expect(press()).toBe('Back');
    leave('Merchant');
    expect(press(true)).toBe('Back');
});

test('Tab goes on after a button that its own press has disabled', async () => {
    const draw = (isLast: boolean) => (
        <FocusTrapForScreen settings={{active: true}}>
            {['Previous', 'Next', 'Card'].map((name) => (
                <button key={name} type="button" disabled={isLast && name === 'Next'}>
                    {name}
                </button>
            ))}
        </FocusTrapForScreen>
    );
    const {rerender} = await renderInApp(draw(false));
    // As a browser does it when the button is disabled
    act(() => {
        screen.getByText('Next').focus();
        screen.getByText('Next').blur();
    });
    // Next is no longer among the stops, but its place in the document still tells that Card
    // follows. Starting over would give Previous.
    rerender(draw(true));
    fireEvent.keyDown(document.body, {key: 'Tab'});
    expect(document.activeElement?.textContent).toBe('Card');
});

test('a page takes the focus off what it covers, so that it is read out and Enter presses nothing unseen', async () => {
    const drawButton = (name: string) => <button type="button">{name}</button>;
    const draw = (hasPage: boolean) => (
        <>
            {drawButton('Covered')}
            {hasPage && (
                <FocusTrapForScreen settings={{active: true}}>
                    {drawButton('Back')}
                    <Text role="heading" aria-level={1}>
                        Hold expense
                    </Text>
                </FocusTrapForScreen>
            )}
        </>
    );
    const {rerender} = await renderInApp(draw(false));
    screen.getByText('Covered').focus();
    rerender(draw(true));
    // The focus moves only after the promise of isReadyToFocus has settled, hence the wait.
    await waitFor(() => expect(document.activeElement?.textContent).toBe('Hold expense'));
    fireEvent.keyDown(document.body, {key: 'Tab'});
    // The heading counts as no control, so Tab begins at the first stop, although Back stands
    // before the heading.
    expect(document.activeElement?.textContent).toBe('Back');
});
