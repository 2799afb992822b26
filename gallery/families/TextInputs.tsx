/*
 * Shows the text input in its many states, most of them open to typing. LiveInput holds the text
 * in state and passes everything else through to TextInput, so an example only names the props it
 * is about. The date, search and room name examples have functions of their own, which the family
 * uses directly as render.
 */
import {useState} from 'react';
import {RoomNameInput} from '@/components/kit/inputs/RoomNameInput';
import {TextInput, type TextInputProps} from '@/components/kit/inputs/TextInput';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import type {Family} from '../types';

/**
 * The value is taken out of the props and renamed because it is only the starting text. Without
 * one the input starts with an empty string and is controlled from the first render.
 */
function LiveInput({value: firstValue = '', ...props}: TextInputProps) {
    const [value, setValue] = useState(firstValue);
    // The state and its setter follow the spread, so typed text always reaches the state, even if
    // the props hold another onChangeText.
    return <TextInput {...props} value={value} onChangeText={setValue} />;
}

/**
 * RoomNameInput is a component of its own with its own value and setter, so it can't go through
 * LiveInput. The starting name includes the leading #.
 */
function LiveRoomName() {
    const [name, setName] = useState('#travel-costs');
    return <RoomNameInput value={name} onChangeText={setName} />;
}

/**
 * The icon is looked up by name through a hook, so the lookup sits in a named function instead of
 * an inline arrow. The hook must be called on every render, before the return.
 */
function DateField() {
    const {Calendar} = useMemoizedLazyLedgerraIcons(['Calendar']);
    return <LiveInput label="Date" value="2026-03-14" icon={Calendar} />;
}

/**
 * There is no visible label here, so accessibilityLabel names the field. It starts with text so
 * that there is something to clear.
 */
function SearchField() {
    const {MagnifyingGlass} = useMemoizedLazyLedgerraIcons(['MagnifyingGlass']);
    return <LiveInput accessibilityLabel="Search" placeholder="Search expenses" iconLeft={MagnifyingGlass} value="Taxi" shouldShowClearButton />;
}

/**
 * The line break in the middle gives the examples with several lines a second paragraph, besides
 * any wrapping.
 */
const LONG_TEXT = 'Two nights in Lisbon for the spring meeting.\nBreakfast was part of the room, the taxi from the airport was not.';

/**
 * The disabled and the read only example use TextInput directly with a fixed value, since neither
 * has typed text to keep. The others go through LiveInput or hold their own state.
 */
export const textInputs: Family = {
    name: 'TextInputs',
    examples: [
        {name: 'Empty', render: () => <LiveInput label="First name" />},
        {name: 'Filled', render: () => <LiveInput label="First name" value="Ada" />},
        {name: 'With the keyboard', render: () => <LiveInput label="Last name" placeholder="As in your passport" autoFocus />},
        {name: 'Help', render: () => <LiveInput label="Phone number" hint="With the country code, such as +1 415 555 0123" />},
        {name: 'Mistake', render: () => <LiveInput label="Email" value="ada@" errorText="Please enter an address such as ada@example.com." />},
        {name: 'Disabled', render: () => <TextInput label="Company" value="Northwind Traders" disabled />},
        {name: 'Read only', render: () => <TextInput label="Account ID" value="18029" readOnly />},
        {name: 'Prefix', render: () => <LiveInput label="Amount" value="1,250.00" prefixCharacter="$" inputMode="decimal" />},
        {name: 'Suffix', render: () => <LiveInput label="Tax rate" value="19" suffixCharacter="%" inputMode="decimal" />},
        {name: 'Password', render: () => <LiveInput label="Password" value="correct horse" secureTextEntry />},
        {name: 'Icon', render: DateField},
        {name: 'Search, can be cleared', render: SearchField},
        {name: 'Loading', render: () => <LiveInput label="Address" value="Rua do Ouro" isLoading />},
        {name: 'Room name', render: LiveRoomName},
        {name: 'Mask', render: () => <LiveInput type="mask" mask="99/99" label="Valid until" placeholder="MM/YY" value="08/29" forceActiveLabel />},
        {name: 'Several lines', render: () => <LiveInput label="Description" multiline value={LONG_TEXT} />},
        {name: 'Grows with its text', render: () => <LiveInput label="Description" autoGrowHeight maxAutoGrowHeight={160} value={LONG_TEXT} />},
        {name: 'As wide as its text', render: () => <LiveInput accessibilityLabel="Share" autoGrow value="33.34" suffixCharacter="%" />},
        {
            name: 'A label that is too long',
            // No value is given, so the label is the only text in the field.
            render: () => <LiveInput label="What the company that you work for is called in its country's register" />,
        },
    ],
};
