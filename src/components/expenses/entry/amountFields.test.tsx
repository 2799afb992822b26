import {act, fireEvent, screen} from '@testing-library/react';
import {type ReactElement, useState} from 'react';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {LANGUAGES} from '@/languages/languages';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import * as touchScreen from '@/platform/touchScreen';
import type {Locale} from '@/types';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {MoneyRequestAmountForm, type MoneyRequestAmountFormProps} from './MoneyRequestAmountForm';
import {MoneyRequestAmountInput} from './MoneyRequestAmountInput';

beforeEach(() => startTestApp());

const field = () => screen.getByRole<HTMLInputElement>('textbox');

function type(keys: string) {
    for (const key of keys) {
        fireEvent.change(field(), {target: {value: field().value + key}});
    }
}

/** As a bill's share is kept: each key goes into the draft, and comes back as the amount. */
function Share({currency}: {currency: string}) {
    const [amount, setAmount] = useState(0);
    return (
        <MoneyRequestAmountInput
            amount={amount}
            currency={currency}
            onAmountChange={(text) => setAmount(convertToBackendAmount(Number(text)))}
            shouldWrapInputInContainer={false}
            formatAmountOnBlur
        />
    );
}

async function setLanguage(language: Locale) {
    LANGUAGES.de = LANGUAGES.en;
    await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, language);
}

// What people write, and what the field makes of it: by keys, and pasted. Nothing is a text that is refused.
test.each<[Locale, string, string, string, string]>([
    ['en', 'USD', '1234.56', '1234.56', '1234.56'],
    ['en', 'USD', '1,234.56', '1,234.56', '1234.56'],
    ['en', 'USD', '1,234', '1,234', '1234'],
    ['en', 'USD', '1,234,567.8', '1,234,567.8', '1234567.8'],
    ['en', 'USD', '12,5', '12.5', '12.5'],
    ['en', 'USD', '.509', '0.50', ''],
    ['en', 'USD', '12..5', '12.5', ''],
    ['en', 'USD', '1.234,56', '1.23', '1234.56'],
    ['en', 'USD', '1.234', '1.23', ''],
    ['en', 'USD', '$ 12.50', '12.50', '12.50'],
    ['en', 'USD', 'US$1,234.50', '1,234.50', '1234.50'],
    ['en', 'USD', '12 345,60 EUR', '12345.60', '12345.60'],
    ['en', 'USD', 'CHF 1’234.-', '1234.', '1234'],
    ['en', 'USD', '1,23,456.78', '1,23,456.78', '123456.78'],
    ['en', 'USD', '123456789.50', '12345678', ''],
    ['en', 'USD', '12k', '12', ''],
    ['en', 'JPY', '1500.5', '1500', ''],
    ['en', 'JPY', '1500,50', '1500', ''],
    ['en', 'JPY', '1,500', '1,500', '1500'],
    ['en', 'JPY', '1.500', '1', '1500'],
    ['en', 'JPY', '¥1,500.00', '1,500', '1500'],
    ['en', 'JPY', '１，５００円', '1,500', '1500'],
    ['en', 'KWD', '1.500', '1.500', '1.500'],
    ['en', 'KWD', '1.234', '1.23', ''],
    ['en', 'KWD', '1,234.5', '1,234.5', '1234.5'],
    ['de', 'EUR', '1.234,56', '1.234,56', '1234,56'],
    ['de', 'EUR', '1.234', '1.234', '1234'],
    ['de', 'EUR', '12.5', '12,5', '12,5'],
    ['de', 'EUR', '1,234.56', '1,23', '1234,56'],
    ['de', 'EUR', '12,50 €', '12,50', '12,50'],
    ['de', 'JPY', '1500,50', '1500', ''],
    ['de', 'JPY', '1.500', '1.500', '1500'],
    ['de', 'KWD', '1,500', '1,500', '1,500'],
])('in %s and %s "%s" is taken as "%s" when typed, and as "%s" when pasted', async (language, currency, written, typed, pasted) => {
    await setLanguage(language);
    await renderInApp(<MoneyRequestAmountForm currency={currency} onSubmitButtonPress={() => {}} />);
    type(written);
    expect(field().value).toBe(typed);
    fireEvent.change(field(), {target: {value: ''}});
    fireEvent.change(field(), {target: {value: written}});
    expect(field().value).toBe(pasted);
});

test.each<[string, (currency: string) => ReactElement]>([
    ['a share', (currency) => <Share currency={currency} />],
    ["a form's field", (currency) => <AmountForm currency={currency} />],
])('%s takes the same', async (_name, draw) => {
    await renderInApp(draw('JPY'));
    type('1500.5');
    expect(field().value).toBe('1500');
    fireEvent.change(field(), {target: {value: ''}});
    fireEvent.change(field(), {target: {value: '¥1,500'}});
    expect(field().value).toBe('1500');
});

test('digits go on where the caret was set in an amount, and where some have been deleted', async () => {
    await renderInApp(<AmountForm value="1234.56" />);
    const select = (start: number, end: number) => {
        field().setSelectionRange(start, end);
        fireEvent.keyUp(field());
    };
    const replaceSelected = (text: string) => {
        const {value, selectionStart, selectionEnd} = field();
        fireEvent.change(field(), {target: {value: value.slice(0, selectionStart ?? 0) + text + value.slice(selectionEnd ?? 0)}});
    };
    act(() => field().focus());
    select(1, 1);
    replaceSelected('9');
    replaceSelected('8');
    expect(field().value).toBe('198234.56');
    select(1, 4);
    fireEvent.keyDown(field(), {key: 'Delete'});
    replaceSelected('');
    replaceSelected('7');
    expect(field().value).toBe('1734.56');
    // Also where the marks of its groups go on the way.
    select(0, 7);
    replaceSelected('');
    type('12,345.67');
    select(1, 1);
    for (const digit of '987') {
        replaceSelected(digit);
    }
    expect(field().value).toBe('19872345.67');
});

// What is handed on, always with a point and without groups.
test.each([
    ['USD', '1,234.56', ['1', '1.', '1.2', '1.23', '1234', '1234.', '1234.5', '1234.56']],
    ['JPY', '1,500', ['1', '1', '1', '1', '1500']],
])('each key of %s %s counts for what the field shows', async (currency, keys, numbers) => {
    const onInputChange = jest.fn();
    await renderInApp(<AmountForm currency={currency} onInputChange={onInputChange} />);
    type(keys);
    expect(onInputChange.mock.calls.flat()).toEqual(numbers);
});

// "<" takes the last character, and "^" is a digit put before all others.
test.each([
    ['USD', '12,505<', '12.50'],
    ['USD', '12,345,678<', '1234567'],
    ['USD', '12,3456', '123456'],
    ['USD', '1,234^', '91,234'],
    ['USD', '123,456^', '9123456'],
    ['USD', '1.234<5', '1.25'],
    ['JPY', '1,500<', '150'],
    ['JPY', '1500.5<5', '1505'],
])('in %s "%s" ends as %s', async (currency, keys, text) => {
    await renderInApp(<AmountForm currency={currency} />);
    for (const key of keys) {
        const {value} = field();
        fireEvent.change(field(), {target: {value: {'<': value.slice(0, -1), '^': `9${value}`}[key] ?? value + key}});
    }
    expect(field().value).toBe(text);
});

test('the field says why it does not take something', async () => {
    await renderInApp(<MoneyRequestAmountForm currency="JPY" onSubmitButtonPress={() => {}} />);
    type('1500.5');
    expect(screen.getByRole('alert').textContent).toBe('Enter a whole number, without decimals.');
    fireEvent.change(field(), {target: {value: 'lunch'}});
    expect(screen.getByRole('alert').textContent).toBe('Only a number can be pasted here.');
    type('0');
    expect([field().value, screen.queryByRole('alert')]).toEqual(['15000', null]);
});

test('a comma that turns out to group digits is told, since "12,50" was no thousands', async () => {
    await renderInApp(<MoneyRequestAmountForm onSubmitButtonPress={() => {}} />);
    type('12,50');
    expect(screen.queryByText(/^Read as/)).toBeNull();
    type('7');
    expect(screen.getByText('Read as 12,507.00')).toBeTruthy();
});

test('a pasted minus is the sign of a refund, whatever the sign was', async () => {
    const submit = jest.fn();
    await renderInApp(<MoneyRequestAmountForm amount={-100} allowFlippingAmount onSubmitButtonPress={submit} />);
    fireEvent.change(field(), {target: {value: '-$12.50'}});
    fireEvent.click(screen.getByText('Next'));
    expect(submit.mock.calls).toEqual([[{amount: '-12.50', currency: 'USD'}]]);
});

test('a currency without decimals has no key for them', async () => {
    jest.spyOn(touchScreen, 'canUseTouchScreen').mockReturnValue(true);
    await renderInApp(<MoneyRequestAmountForm currency="JPY" onSubmitButtonPress={() => {}} />);
    expect(screen.getByRole('button', {name: '0'})).toBeTruthy();
    expect(screen.queryByRole('button', {name: '.'})).toBeNull();
});

test.each([
    ['AUD', 'A$'],
    ['CHF', 'CHF'],
])('the button for the currency names %s as %s', async (currency, symbol) => {
    await renderInApp(<MoneyRequestAmountForm currency={currency} onCurrencyButtonPress={() => {}} onSubmitButtonPress={() => {}} />);
    expect(screen.getByLabelText(`Select a symbol or currency, ${symbol}`).textContent).toBe(symbol);
});

test('a digit too many is not taken, and what is left of the amount goes nowhere before it has changed', async () => {
    const submit = jest.fn();
    await renderInApp(<MoneyRequestAmountForm onSubmitButtonPress={submit} />);
    type('123456789');
    expect(field().value).toBe('12345678');
    expect(screen.getByRole('alert').textContent).toBe('Enter at most 8 digits before the decimals.');
    fireEvent.blur(field());
    fireEvent.click(screen.getByText('Next'));
    expect([submit.mock.calls, document.activeElement, !!screen.queryByRole('alert')]).toEqual([[], field(), true]);
    fireEvent.change(field(), {target: {value: '1234567'}});
    fireEvent.click(screen.getByText('Next'));
    expect([submit.mock.calls, screen.queryByRole('alert')]).toEqual([[[{amount: '1234567', currency: 'USD'}]], null]);
});

test('a share is written out when it is left, and not before', async () => {
    await renderInApp(<Share currency="USD" />);
    type('7.5');
    expect(field().value).toBe('7.5');
    fireEvent.blur(field());
    expect(field().value).toBe('7.50');
});

test.each<[string, Partial<MoneyRequestAmountFormProps>, string]>([
    ['', {}, 'Please enter a valid amount before continuing.'],
    ['0.00', {}, 'Please enter a valid amount before continuing.'],
    ['', {isTaxAmountForm: true}, 'Please enter a valid amount before continuing.'],
    ['10.01', {isTaxAmountForm: true, taxAmount: -1000}, 'The maximum tax amount is $10.00.'],
])('"%s" with %j is refused, and stays in the field, which is typed in next', async (keys, props, message) => {
    const submit = jest.fn();
    await renderInApp(<MoneyRequestAmountForm {...props} onSubmitButtonPress={submit} />);
    type(keys);
    act(() => field().blur());
    fireEvent.click(screen.getByText('Next'));
    expect(screen.getByText(message)).toBeTruthy();
    expect([field().value, submit.mock.calls]).toEqual([keys, []]);
    expect(document.activeElement).toBe(field());
});

test.each<[string, Partial<MoneyRequestAmountFormProps>, string]>([
    ['-5', {allowFlippingAmount: true}, '-5'],
    ['-5', {}, '5'],
    ['', {allowFlippingAmount: true, amount: -250}, '-2.50'],
    ['0', {isTaxAmountForm: true}, '0'],
])('"%s" with %j is handed on as %s', async (keys, props, amount) => {
    const submit = jest.fn();
    await renderInApp(<MoneyRequestAmountForm {...props} onSubmitButtonPress={submit} />);
    type(keys);
    fireEvent.click(screen.getByText('Next'));
    expect(submit.mock.calls).toEqual([[{amount, currency: 'USD'}]]);
});
