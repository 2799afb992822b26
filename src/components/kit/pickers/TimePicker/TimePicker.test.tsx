import {fireEvent, screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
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
    fireEvent.change(getHour(), {target: {value: ''}});
    expect(getHour().value).toBe('00');
    fireEvent.keyDown(getHour(), {key: 'Enter'});
    await settle();
    expect(onSubmit.mock.calls).toEqual([['12:30 PM']]);
    expect(getHour().value).toBe('12');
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
