import {act, fireEvent, screen} from '@testing-library/react';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {FocusTrapForScreen} from './FocusTrapForScreen';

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
    const press = (shiftKey = false) => {
        fireEvent.keyDown(document.activeElement ?? document.body, {key: 'Tab', shiftKey});
        return document.activeElement?.textContent;
    };
    const leave = (name: string) =>
        act(() => {
            screen.getByText(name).focus();
            screen.getByText(name).blur();
        });
    expect(press()).toBe('Back');
    leave('Merchant');
    expect(press()).toBe('Date');
    expect(press()).toBe('Back');
    leave('Merchant');
    expect(press(true)).toBe('Back');
});
