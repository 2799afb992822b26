/*
 * Drives the picker inside the running test app with DOM events and checks both the digits shown
 * and the text that reaches `onSubmit`. The mock is shared by the tests, so it is cleared before
 * each one, along with a fresh start of the app. The language tests switch the locale before they
 * render, because the picker settles on its clock when it mounts.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {LANGUAGES} from '@/languages/languages';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {TimeModalPicker, TimePicker} from '.';

const onSubmit = jest.fn();
const getHour = () => screen.getByTestId<HTMLInputElement>('time-picker-hour');

beforeEach(async () => {
    onSubmit.mockClear();
    await startTestApp();
});

test('Enter hands out the time once, and it is the one that is shown', async () => {
    await renderInApp(<TimePicker defaultValue="2026-03-17 21:30:00" onSubmit={onSubmit} shouldValidate={false} />);
    // An emptied hour becomes 00, which the short clock does not have. Submitting writes it as 12
    // and puts the same 12 into the field.
    fireEvent.change(getHour(), {target: {value: ''}});
    expect(getHour().value).toBe('00');
    fireEvent.keyDown(getHour(), {key: 'Enter'});
    await settle();
    expect(onSubmit.mock.calls).toEqual([['12:30 PM']]);
    expect(getHour().value).toBe('12');
});

test.each([
    ['1030', '10:30 PM'],
    ['0745', '07:45 PM'],
    ['1205', '12:05 PM'],
])('a pressed hour is typed anew: %s', async (keys, time) => {
    await renderInApp(<TimePicker defaultValue="2026-03-17 21:15:00" onSubmit={onSubmit} shouldValidate={false} />);
    const hour = getHour();
    // The caret is first put behind the first digit, so the click has something to undo. Without
    // its reset to position 0, a 1 typed into 09 would give 01 instead of 10.
    act(() => hour.focus());
    hour.setSelectionRange(1, 1);
    fireEvent.select(hour);
    fireEvent.click(hour);
    // The focused input is looked up again for every key, since the picker moves on to the minutes
    // after the second hour digit.
    for (const key of keys) {
        const field = document.activeElement as HTMLInputElement;
        const {selectionStart, selectionEnd, value} = field;
        fireEvent.change(field, {target: {value: value.slice(0, selectionStart ?? 0) + key + value.slice(selectionEnd ?? 0)}});
    }
    fireEvent.keyDown(hour, {key: 'Enter'});
    await settle();
    expect(onSubmit).toHaveBeenLastCalledWith(time);
});

test('a time that is over is refused with a message', async () => {
    await renderInApp(<TimePicker defaultValue="2001-03-17 09:30:00" onSubmit={onSubmit} />);
    fireEvent.click(screen.getByRole('button', {name: 'Save'}));
    await settle();
    expect(onSubmit).not.toHaveBeenCalled();
    expect(screen.getByRole('alert')).toBeTruthy();
});

test('the chosen time is written as in the language', async () => {
    LANGUAGES.de = LANGUAGES.en;
    await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'de');
    await renderInApp(<TimeModalPicker label="Ende" value="2026-03-17 21:30:00" />);
    expect(screen.getByText('21:30')).toBeTruthy();
});

test('a language without morning and afternoon has hours up to 23', async () => {
    LANGUAGES.de = LANGUAGES.en;
    await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'de');
    await IntlStore.load('de');
    await renderInApp(<TimePicker defaultValue="2026-03-17 21:30:00" onSubmit={onSubmit} shouldValidate={false} />);
    expect(getHour().value).toBe('21');
    expect(screen.queryByRole('radiogroup')).toBeNull();
    // The minutes stay at 30 throughout. Hour 00 is a real hour here and comes out as 12 AM.
    for (const [hour, time] of [
        ['00', '12:30 AM'],
        ['17', '05:30 PM'],
    ] as const) {
        fireEvent.change(getHour(), {target: {value: hour}});
        fireEvent.keyDown(getHour(), {key: 'Enter'});
        await settle();
        expect(onSubmit).toHaveBeenLastCalledWith(time);
    }
});
