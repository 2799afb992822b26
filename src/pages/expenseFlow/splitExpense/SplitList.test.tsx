/*
 * Types a text into one list of a single part key by key, in amount and then in percentage mode,
 * and presses Save. A text with too many decimals has to keep onSave from being called and put the
 * reason on the page, and a corrected text has to clear both.
 */
import {fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {SplitAmountList, SplitPercentageList} from './SplitList';
import type {SplitRow} from './types';

const ROW: SplitRow = {
    transactionID: 'a',
    keyForList: 'a',
    reportID: '1',
    place: 1,
    created: '2026-03-01',
    headerText: 'Mar 1',
    detailsText: '',
    merchant: 'Hotel Tejo',
    currency: 'USD',
    originalAmount: 10_000,
    amount: 5000,
    percentage: 50,
    isSelected: false,
    isEditable: true,
};

function Part({List, onSave}: {List: typeof SplitAmountList; onSave: () => void}) {
    const [row, setRow] = useState(ROW);
    // Both values are set so that either list can show the change: "7" gives amount 700 and
    // percentage 7. Rounding is needed because 1.1 * 100 is 110.00000000000001.
    const change = (_: string, text: string) => setRow({...row, amount: Math.round(Number(text) * 100), percentage: Number(text)});
    return <List rows={[row]} onSelectRow={() => {}} onSplitExpenseValueChange={change} listFooterContent={null} onSave={onSave} />;
}

beforeEach(() => startTestApp());

test.each([
    ['amount', SplitAmountList, '12.345', 'Enter at most 2 decimals.'],
    ['percentage', SplitPercentageList, '33.33', 'Enter at most 1 decimals.'],
])('a part whose %s was not taken whole is not saved, and the page says why', async (_what, List, keys, message) => {
    const onSave = jest.fn();
    await renderInApp(<Part List={List} onSave={onSave} />);
    const field = screen.getByRole<HTMLInputElement>('textbox');
    // The field starts with the row's 50, to which the keys would otherwise be appended.
    fireEvent.change(field, {target: {value: ''}});
    for (const key of keys) {
        // Builds on what the field kept, so a key that it refused is missing from the next text.
        fireEvent.change(field, {target: {value: field.value + key}});
    }
    fireEvent.blur(field);
    fireEvent.click(screen.getByRole('button', {name: 'Save'}));
    expect([screen.queryByText(message)?.textContent, onSave.mock.calls]).toEqual([message, []]);
    fireEvent.change(field, {target: {value: '7'}});
    fireEvent.click(screen.getByRole('button', {name: 'Save'}));
    // [[]] is one call without arguments: the press event is not handed on.
    expect([screen.queryByText(message), onSave.mock.calls]).toEqual([null, [[]]]);
});
