/*
 * Checks in the rendered app that a change of year stays in the same month and that the calendar
 * swallows the shortcut for marking everything.
 */
import {fireEvent, screen} from '@testing-library/react';
import {renderInApp} from '../../../../../tests/setup/renderInApp';
import {CalendarPicker} from './CalendarPicker';

test('another year keeps the month, also from 29 February', async () => {
    await renderInApp(<CalendarPicker value="2028-02-29" />);
    fireEvent.click(screen.getByTestId('calendar-year-button'));
    fireEvent.click(await screen.findByText('2027'));
    expect(screen.getByTestId('calendar-title').textContent).toBe('February 2027');
});

test('Control and A leave the page behind the calendar unmarked', async () => {
    await renderInApp(<CalendarPicker value="2028-02-29" />);
    // fireEvent returns false when a handler has called preventDefault, which is what hearKey
    // does.
    expect(fireEvent.keyDown(screen.getByTestId('calendar-title'), {key: 'a', ctrlKey: true})).toBe(false);
});
