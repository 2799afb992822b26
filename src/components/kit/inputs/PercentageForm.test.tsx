/*
 * Types into a percentage field and checks which keys it takes. The wrapper holds the value as a
 * parent would, so a refused key leaves the shown text as it was.
 */
import {fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {PercentageForm, type PercentageFormProps} from './PercentageForm';

beforeAll(() => startTestApp());

function Field(rules: PercentageFormProps) {
    const [value, setValue] = useState('');
    return <PercentageForm {...rules} value={value} onInputChange={setValue} />;
}

test.each([
    ['12.55', {allowExceedingHundred: true, allowDecimal: true}, '12.5'],
    ['1 50', {allowExceedingHundred: true}, '150'],
    ['150', {}, '15'],
    ['12,5', {}, '12'],
])('typing %s with %j', async (keys, rules, shown) => {
    await renderInApp(<Field {...rules} />);
    const field = screen.getByRole<HTMLInputElement>('textbox');
    // Each key is added to what the field shows by then: "15" refuses the 0 that would make 150.
    for (const key of keys) {
        fireEvent.change(field, {target: {value: field.value + key}});
    }
    expect(field.value).toBe(shown);
});
