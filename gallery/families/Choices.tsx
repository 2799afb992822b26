/*
 * Shows ways to choose a value: radio buttons, a short selector, form fields that open a modal,
 * and an amount. The pickers inside the form leave their values to FormProvider, whereas Reasons
 * and AmountField hold theirs in local state and pass them back down. Handlers that have no state
 * to change are empty, so nothing is submitted.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {RadioButtons} from '@/components/kit/buttons/RadioButtons';
import {SingleOptionSelector} from '@/components/kit/buttons/SingleOptionSelector';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {AmountSelectorModal} from '@/components/kit/pickers/AmountSelectorModal';
import {PushRowWithModal} from '@/components/kit/pickers/PushRowWithModal';
import {TextPicker} from '@/components/kit/pickers/TextPicker';
import {ValuePicker} from '@/components/kit/pickers/ValuePicker';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Family} from '../types';

const doNothing = () => {};
/** Rows run from edge to edge, and the cards of the gallery have a padding. */
const edges = {marginHorizontal: -20, marginVertical: -12} as const;

/**
 * The second label is long on purpose, to show how a row wraps.
 */
const ANSWERS = [
    {value: 'green', label: 'Green'},
    {value: 'blue', label: 'Blue, or something between blue and green that nobody agrees on'},
    {value: 'none', label: 'None of these'},
];
/**
 * The keys are what a picker stores and the names are what it lists, so a value such as "PT" or
 * "DK" has to be a key here to be shown as Portugal or Denmark.
 */
const COUNTRIES = {DK: 'Denmark', GH: 'Ghana', JP: 'Japan', NZ: 'New Zealand', PT: 'Portugal', UY: 'Uruguay'};
const ROOM_KINDS = [
    {value: 'restricted', label: 'Workspace members', description: 'People in your workspace can find this room'},
    {value: 'private', label: 'Private', description: 'Only people who are invited can find this room'},
];
/**
 * The labels are translation keys and not text, unlike those of ANSWERS. As const keeps them as
 * literal types instead of widening them to string.
 */
const REASONS = [
    {key: 'damaged', label: 'reportCardLostOrDamaged.cardDamaged'},
    {key: 'lost', label: 'reportCardLostOrDamaged.cardLostOrStolen'},
] as const;

function Reasons() {
    // The start value must equal the key of one of the REASONS; otherwise no option would be
    // selected at first. A choice hands over the whole option, of which just the key is kept.
    const [reason, setReason] = useState('lost');
    return <SingleOptionSelector options={REASONS} selectedOptionKey={reason} onSelectOption={({key}) => setReason(key)} />;
}

/**
 * The first three fields sit in a form through InputWrapper, each with an inputID that must be
 * unique within the form, because its value is kept under that name. They get a defaultValue at
 * most and no handler of their own. The last two stand outside the form and show fixed states: a
 * country that may not be changed and an empty category with an error. The submit button is hidden
 * and scrolling is left to the gallery.
 */
function Pickers() {
    return (
        <View style={edges}>
            <FormProvider formID={KORUNDKEYS.FORMS.NEW_ROOM_FORM} onSubmit={doNothing} isSubmitButtonVisible={false} shouldUseScrollView={false}>
                <InputWrapper
                    InputComponent={PushRowWithModal}
                    inputID="country"
                    optionsList={COUNTRIES}
                    description="Country"
                    modalHeaderTitle="Country"
                    searchInputTitle="Search for a country"
                    defaultValue="PT"
                />
                <InputWrapper InputComponent={ValuePicker} inputID="visibility" label="Visibility" items={ROOM_KINDS} defaultValue="private" />
                <InputWrapper
                    InputComponent={TextPicker}
                    inputID="roomName"
                    description="Name"
                    label="Name"
                    subtitle="People see this name in their list of chats."
                    rightLabel="Required"
                    maxLength={20}
                    required
                />
            </FormProvider>
            <PushRowWithModal value="DK" optionsList={COUNTRIES} description="Country of the account" modalHeaderTitle="" shouldAllowChange={false} />
            <ValuePicker label="Category" placeholder="Choose one" errorText="This field is required." />
        </View>
    );
}

/**
 * The row and the modal share one amount: the row shows it and opens the modal, and the modal
 * starts from it and reports a new one. Closing without a choice leaves the amount as it was.
 */
function AmountField() {
    // Kept as a string, and the row puts it after the dollar sign without formatting, so the start
    // reads $1250.5 and not $1,250.50.
    const [amount, setAmount] = useState('1250.5');
    const [isOpen, setIsOpen] = useState(false);
    return (
        <View style={edges}>
            <MenuItemWithTopDescription description="Limit" title={`$${amount}`} shouldShowRightIcon onPress={() => setIsOpen(true)} />
            <AmountSelectorModal
                isVisible={isOpen}
                description="Limit"
                symbol="$"
                isSymbolPressable={false}
                value={amount}
                onClose={() => setIsOpen(false)}
                onValueSelected={(value) => {
                    // Stored first for the row, which takes its title from this state.
                    setAmount(value);
                    // Visibility is held here, so a choice has to reset it just as onClose does.
                    setIsOpen(false);
                }}
            />
        </View>
    );
}

export const choices: Family = {
    name: 'Choices',
    examples: [
        {name: 'Radio buttons', render: () => <RadioButtons items={ANSWERS} defaultCheckedValue="green" onPress={doNothing} accessibilityLabel="Colour" />},
        {name: 'Radio buttons with an error', render: () => <RadioButtons items={ANSWERS} errorText="Please choose an answer." onPress={doNothing} />},
        {name: 'One of a few', render: () => <Reasons />},
        {name: 'Fields that open a modal', render: () => <Pickers />},
        {name: 'An amount in a modal', render: () => <AmountField />},
    ],
};
