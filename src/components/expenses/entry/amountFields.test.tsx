import {fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {CONST} from '@/CONST';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {MoneyRequestAmountForm, type MoneyRequestAmountFormProps} from './MoneyRequestAmountForm';
import {MoneyRequestAmountInput} from './MoneyRequestAmountInput';

beforeAll(() => startTestApp());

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
            {...{amount, currency}}
            onAmountChange={(text) => setAmount(convertToBackendAmount(Number(text)))}
            shouldWrapInputInContainer={false}
            formatAmountOnBlur
        />
    );
}

describe.each([
    ['the large field', (currency: string) => <MoneyRequestAmountForm currency={currency} onSubmitButtonPress={() => {}} />],
    ['a share', (currency: string) => <Share currency={currency} />],
])('%s', (_name, draw) => {
    test.each([
        ['12,5', 'USD', '12.5'],
        ['.509', 'USD', '0.50'],
        ['1x.2.3', 'USD', '1.23'],
        ['12.,', 'JPY', '12'],
        ['9'.repeat(20), 'USD', '9'.repeat(CONST.IOU.AMOUNT_MAX_LENGTH)],
    ])('takes "%s" in %s as %s', async (keys, currency, text) => {
        await renderInApp(draw(currency));
        type(keys);
        expect(field().value).toBe(text);
    });
});

test.each([
    ['AUD', 'A$'],
    ['CHF', 'CHF'],
])('the button for the currency names %s as %s', async (currency, symbol) => {
    await renderInApp(<MoneyRequestAmountForm currency={currency} onCurrencyButtonPress={() => {}} onSubmitButtonPress={() => {}} />);
    expect(screen.getByLabelText(`Select a symbol or currency, ${symbol}`).textContent).toBe(symbol);
});

test('a digit too many is not taken, which the large field says until something else is typed or it is left', async () => {
    await renderInApp(<MoneyRequestAmountForm onSubmitButtonPress={() => {}} />);
    type('123456789');
    expect(field().value).toBe('12345678');
    expect(screen.getByRole('alert').textContent).toBe('Enter at most 8 digits before the decimals.');
    type('.5');
    expect(field().value).toBe('12345678.5');
    expect(screen.queryByRole('alert')).toBeNull();
    fireEvent.change(field(), {target: {value: '912345678.5'}});
    expect(screen.getByRole('alert')).toBeTruthy();
    fireEvent.blur(field());
    expect(screen.queryByRole('alert')).toBeNull();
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
])('"%s" with %j is refused, and stays in the field', async (keys, props, message) => {
    const submit = jest.fn();
    await renderInApp(<MoneyRequestAmountForm {...props} onSubmitButtonPress={submit} />);
    type(keys);
    fireEvent.click(screen.getByText('Next'));
    expect(screen.getByText(message)).toBeTruthy();
    expect([field().value, submit.mock.calls]).toEqual([keys, []]);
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
