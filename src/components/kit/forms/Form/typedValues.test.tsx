/*
 * Types text into amount, percentage and date fields inside a real form, one character at a time,
 * and compares what reaches the form's submit handler with what the locale should accept. Each
 * case begins with startIn, then renders, types and saves, and getSaved reads the last call of the
 * shared onSubmit mock. A refused text is recognised by the absence of a call, so a call left over
 * from an earlier case would spoil the result.
 */
import {cleanup, fireEvent, screen} from '@testing-library/react';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {PercentageForm} from '@/components/kit/inputs/PercentageForm';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import type {Locale} from '@/types';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {FormProvider, InputWrapper} from '.';

/**
 * Equals what getSaved gives when onSubmit has no calls, so one toBe(saved) covers both accepted
 * and refused texts.
 */
const REFUSED = undefined;
const onSubmit = jest.fn();

/**
 * Has to run before rendering: it unmounts the previous form, empties the mock that all cases
 * share and starts the app again before the language is chosen.
 */
async function startIn(locale: Locale) {
    cleanup();
    onSubmit.mockClear();
    await startTestApp();
    // The texts of the language are loaded before the preference switches to it, so the form is
    // rendered with both in place.
    await IntlStore.load(locale);
    await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, locale);
}

/**
 * Imitates a press on the button. A bare click event moves no focus, so the blur is sent first,
 * with the button as the element that receives the focus; without it the field's handling of being
 * left would not run.
 */
const save = () => {
    const button = screen.getByRole('button', {name: 'Save'});
    fireEvent.blur(screen.getByLabelText('Field'), {relatedTarget: button});
    fireEvent.click(button);
};
/**
 * With no calls, at(-1) is undefined and the optional chain skips the rest, including .field, so
 * the result is undefined instead of an exception.
 */
const getSaved = () => onSubmit.mock.calls.at(-1)?.[0].field;

/**
 * Each character is added to what the field holds after the previous one, not to the text typed so
 * far. A field that rewrites its text therefore affects the next step, as it would for a person:
 * in English, "12,3456" in USD ends up saved as 123456.
 */
function type(keys: string) {
    const input = screen.getByLabelText<HTMLInputElement>('Field');
    for (const key of keys) {
        fireEvent.change(input, {target: {value: input.value + key}});
    }
}

// What somebody types for an amount, and what is saved. Nothing is saved of a text that the field has not taken whole.
test.each<[Locale, currency: string, typed: string, saved: string | undefined]>([
    ['en', 'USD', '1,234.56', '1234.56'],
    ['en', 'USD', '12,5', '12.5'],
    ['en', 'USD', '1.234,56', REFUSED],
    ['en', 'USD', '1.234', REFUSED],
    ['en', 'USD', '123456789', REFUSED],
    ['en', 'USD', '12,3456', '123456'],
    ['en', 'JPY', '15,000', '15000'],
    ['en', 'JPY', '15,00', REFUSED],
    ['en', 'JPY', '1500.5', REFUSED],
    ['de', 'EUR', '1.234,56', '1234.56'],
    ['de', 'EUR', '12.5', '12.5'],
    ['de', 'EUR', '1,234.56', REFUSED],
    ['de', 'JPY', '15.00', REFUSED],
    ['ja', 'JPY', '15,000', '15000'],
    ['ja', 'JPY', '１５，００', REFUSED],
    ['ja', 'USD', '12.50', '12.50'],
    ['fr', 'EUR', '1 234,5', '1234.5'],
])('in %s an amount in %s, typed as "%s", is saved as %s', async (locale, currency, typed, saved) => {
    await startIn(locale);
    await renderInApp(
        <FormProvider formID={KORUNDKEYS.FORMS.DISPLAY_NAME_FORM} onSubmit={onSubmit} submitButtonText="Save">
            <InputWrapper InputComponent={AmountForm} inputID="field" label="Field" currency={currency} />
        </FormProvider>,
    );
    type(typed);
    save();
    expect(getSaved()).toBe(saved);
    if (saved === REFUSED) {
        expect(screen.getByRole('alert').textContent).not.toBe('');
        // A second press must not let through what the first one refused.
        save();
        expect(onSubmit).not.toHaveBeenCalled();
        // The type helper only appends, so the refused text is emptied with a change event of its
        // own first.
        fireEvent.change(screen.getByLabelText('Field'), {target: {value: ''}});
        type('7');
        save();
        // After a refusal the form has to recover: a valid 7 is saved and the alert is gone.
        expect([getSaved(), screen.queryByRole('alert')]).toEqual(['7', null]);
    }
});

test('a percentage above a hundred is refused as a whole, and Enter saves one that is right', async () => {
    await startIn('en');
    await renderInApp(
        <FormProvider formID={KORUNDKEYS.FORMS.DISPLAY_NAME_FORM} onSubmit={onSubmit} submitButtonText="Save">
            <InputWrapper InputComponent={PercentageForm} inputID="field" label="Field" />
        </FormProvider>,
    );
    type('150');
    save();
    expect([screen.getByRole('alert').textContent, getSaved()]).toEqual(['Please enter a valid amount.', REFUSED]);
    fireEvent.change(screen.getByLabelText('Field'), {target: {value: ''}});
    type('25');
    // Enter is sent without a blur or a click, so the key alone has to submit. The 150 never
    // reached the mock, which makes 25 its first call.
    fireEvent.keyDown(screen.getByLabelText('Field'), {key: 'Enter'});
    expect(getSaved()).toBe('25');
});

// Days between 1950 and the end of 2026
test.each<[Locale, typed: string, saved: string | undefined]>([
    ['en', '12/23/2026', '2026-12-23'],
    ['en', '12/23/26', '2026-12-23'],
    ['en', '2/3/92', '1992-02-03'],
    ['en', '23.12.26', '2026-12-23'],
    ['en', '2026-12-23', '2026-12-23'],
    ['en', '02/31/1992', REFUSED],
    ['en', '05/12', REFUSED],
    ['en', '01/01/2027', REFUSED],
    ['de', '23.12.26', '2026-12-23'],
    ['de', '23. 12. 2026', '2026-12-23'],
    ['de', '3.2.27', REFUSED],
    ['de', '12.23.2026', REFUSED],
    ['nl', '23-12-26', '2026-12-23'],
    ['ja', '2026/12/23', '2026-12-23'],
    ['ja', '26/12/23', '2026-12-23'],
    ['ja', '92/2/3', '1992-02-03'],
    ['zh-hans', '26-12-23', '2026-12-23'],
])('in %s a day that is typed as "%s" is saved as %s', async (locale, typed, saved) => {
    await startIn(locale);
    // Months count from zero in Date, so the range runs from 1 January 1950 to 31 December 2026.
    // That is why 01/01/2027 is refused by a single day, and why the year 92 can only be 1992.
    await renderInApp(
        <FormProvider formID={KORUNDKEYS.FORMS.DISPLAY_NAME_FORM} onSubmit={onSubmit} submitButtonText="Save">
            <InputWrapper
                InputComponent={DatePicker}
                inputID="field"
                label="Field"
                defaultValue="1999-05-05"
                minDate={new Date(1950, 0, 1)}
                maxDate={new Date(2026, 11, 31)}
            />
        </FormProvider>,
    );
    const input = screen.getByLabelText<HTMLInputElement>('Field');
    for (const key of typed) {
        // Here the keys arrive as keydown events and the test never sets the value itself, so the
        // text in the input is the field's own work.
        fireEvent.keyDown(input, {key});
    }
    save();
    // Saving twice shows that a refused day stays refused, and that a right one is still the same
    // in the last call.
    save();
    await settle();
    expect(getSaved()).toBe(saved);
    if (saved === REFUSED) {
        // The refused text stays in the field as it was typed, instead of giving way to the
        // default day, 1999-05-05.
        expect([input.value, !!screen.getByRole('alert').textContent]).toEqual([typed, true]);
    }
});
