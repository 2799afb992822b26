/*
 * Shows the inputs and rows used for coding expenses as one family of two examples. Percentage and
 * LimitType keep the current value in React state, because the pickers they wrap are given their
 * value from outside; the other rows get fixed props and a handler that does nothing.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {AmountPicker, type AmountPickerProps} from '@/components/kit/pickers/AmountPicker';
import {ExpenseLimitTypeSelector} from '@/pages/workspace/categories/ExpenseLimitTypeSelector';
import type {ExpenseLimitType} from '@/pages/workspace/categories/expenseLimit';
import {SpendCategorySelectorListItem} from '@/pages/workspace/categories/SpendCategorySelectorListItem';
import {DeleteEntryRow} from '@/pages/workspace/coding/DeleteEntryRow';
import type {Family} from '../../types';

const doNothing = () => {};

function Percentage(props: Pick<AmountPickerProps, 'errorText' | 'value'>) {
    // The prop seeds the state at the first render and is not copied into it again; without one
    // the state starts as undefined.
    const [value, setValue] = useState(props.value);
    // The spread comes first so that the value from state wins over the one in props. In the
    // opposite order, a field opened with 7.5 would be handed 7.5 again after each edit. errorText
    // is passed on unchanged, so the message given with 101 is still passed after 50 has been
    // typed.
    return (
        <AmountPicker
            {...props}
            value={value}
            description="Value"
            rightLabel="Required"
            symbol="%"
            symbolPosition="suffix"
            isSymbolPressable={false}
            onInputChange={setValue}
        />
    );
}

function LimitType() {
    // The choice is fed back as defaultValue, so the selector is given the new type after each
    // change.
    const [type, setType] = useState<ExpenseLimitType>('expense');
    return <ExpenseLimitTypeSelector label="Kind of limit" defaultValue={type} setNewExpenseLimitType={setType} />;
}

export const codingRows: Family = {
    name: 'CodingRows',
    examples: [
        {
            name: 'An amount in a form: none yet, typed, wrong',
            render: () => (
                <View>
                    <Percentage />
                    <Percentage value="7.5" />
                    <Percentage value="101" errorText="Please enter a valid percentage between 0 and 100" />
                    <LimitType />
                </View>
            ),
        },
        {
            name: 'Spend categories, and the end of an entry’s page',
            render: () => (
                <View>
                    <SpendCategorySelectorListItem group={{groupID: 'airlines', category: 'Travel'}} onSelectRow={doNothing} />
                    <SpendCategorySelectorListItem group={{groupID: 'meals', category: 'Food &amp; drink'}} onSelectRow={doNothing} />
                    <SpendCategorySelectorListItem group={{groupID: 'mail', category: ''}} onSelectRow={doNothing} />
                    <DeleteEntryRow title="Delete category" prompt="Are you sure you want to delete this category?" onDelete={doNothing} backTo="" />
                </View>
            ),
        },
    ],
};
