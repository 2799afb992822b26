/*
 * Shows forms in their states: fresh, with mistakes, refused by a server, busy, and with one field
 * rejected after a wait. Errors and loading flags aren't passed as props; the examples write them
 * through FormActions under a form ID, and FormProvider is given the same ID. Each form therefore
 * uses an ID of its own, or one example's state would show up in another.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, type FormRef, InputWrapper} from '@/components/kit/forms/Form';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setErrorFields, setErrors, setIsLoading} from '@/libs/actions/FormActions';
import type {Family} from '../types';

const nothing = () => {};
const box = {height: 340} as const;

/**
 * Serves two examples. The submitted one takes another form ID and an empty last name, so both
 * fields fail, while the plain one starts with "Lovelace" and would lack only the first name.
 */
function NameForm({isSubmitted = false}: {isSubmitted?: boolean}) {
    const form = useRef<FormRef<{firstName: string; lastName: string}>>(null);
    useEffect(() => {
        if (isSubmitted) {
            // The short wait gives the form time to mount and register its fields before it is
            // submitted. If the form has gone by then, the ref is null and the call is skipped.
            setTimeout(() => form.current?.submit(), 50);
        }
    }, [isSubmitted]);
    // In validate, a filled field gives false, or an empty string for no value, and spreading that
    // adds nothing. With both names filled the result is an empty object, which means no errors.
    return (
        <View style={box}>
            <FormProvider
                ref={form}
                formID={isSubmitted ? KORUNDKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM : KORUNDKEYS.FORMS.DISPLAY_NAME_FORM}
                submitButtonText="Save"
                validate={({firstName, lastName}) => ({
                    ...(!firstName && {firstName: 'Please enter your first name.'}),
                    ...(!lastName && {lastName: 'Please enter your last name.'}),
                })}
                onSubmit={nothing}
            >
                <Text style={{marginBottom: 16}}>This is how your colleagues see you.</Text>
                <View style={{gap: 16}}>
                    <InputWrapper InputComponent={TextInput} inputID="firstName" label="First name" />
                    <InputWrapper InputComponent={TextInput} inputID="lastName" label="Last name" defaultValue={isSubmitted ? '' : 'Lovelace'} />
                </View>
            </FormProvider>
        </View>
    );
}

function RefusedForm() {
    // Runs once after mounting and writes an error for the whole form rather than for one field.
    useEffect(() => setErrors(KORUNDKEYS.FORMS.NEW_CONTACT_METHOD_FORM, {'1': 'This address belongs to another account.'}), []);
    return (
        <View style={box}>
            <FormProvider formID={KORUNDKEYS.FORMS.NEW_CONTACT_METHOD_FORM} submitButtonText="Add" onSubmit={nothing}>
                <InputWrapper InputComponent={TextInput} inputID="phoneOrEmail" label="Phone number or email" defaultValue="ada@example.com" />
            </FormProvider>
        </View>
    );
}

function BusyForm() {
    // Nothing sets the flag back, so the form stays busy for as long as the example is shown.
    useEffect(() => setIsLoading(KORUNDKEYS.FORMS.LEGAL_NAME_FORM, true), []);
    return (
        <View style={box}>
            <FormProvider formID={KORUNDKEYS.FORMS.LEGAL_NAME_FORM} submitButtonText="Save" onSubmit={nothing}>
                <InputWrapper InputComponent={TextInput} inputID="legalFirstName" label="Legal first name" defaultValue="Augusta Ada" />
            </FormProvider>
        </View>
    );
}

const LIMIT_FORM = KORUNDKEYS.FORMS.RULES_MAX_EXPENSE_AMOUNT_FORM;

/** Stands in for a server that objects to one field. */
function LimitForm() {
    const [savedAmount, setSavedAmount] = useState('');
    // Imitates a request: the form is busy for 300 ms, then the answer is either an error or a
    // saved amount.
    const save = (amount: string) => {
        setIsLoading(LIMIT_FORM, true);
        setTimeout(() => {
            // Loading ends before the outcome is written, in both branches, so a refused form can
            // be submitted again.
            setIsLoading(LIMIT_FORM, false);
            // The amount arrives as text and is converted for the comparison. The limit itself
            // passes: "1000" is saved, "1000.01" is refused.
            if (Number(amount) > 1000) {
                // Keyed by the field's inputID, which is what ties the message to that input. The
                // amount saved earlier stays in the hint.
                setErrorFields(LIMIT_FORM, {maxExpenseAmount: {1: 'Your plan allows $1,000 at most.'}});
            } else {
                setSavedAmount(amount);
            }
        }, 300);
    };
    // Until something is saved the hint is an empty string; after "250" it reads "Saved: 250".
    return (
        <View style={box}>
            <FormProvider formID={LIMIT_FORM} submitButtonText="Set the limit" onSubmit={({maxExpenseAmount}) => save(maxExpenseAmount)}>
                <InputWrapper
                    InputComponent={AmountForm}
                    inputID="maxExpenseAmount"
                    label="Limit"
                    currency="USD"
                    hint={savedAmount && `Saved: ${savedAmount}`}
                />
            </FormProvider>
        </View>
    );
}

/**
 * RefusedForm, LimitForm and BusyForm are given as render functions themselves and call hooks, so
 * render has to be called while React is rendering.
 */
export const forms: Family = {
    name: 'Forms',
    examples: [
        {name: 'Form', render: () => <NameForm />},
        {name: 'Submitted with mistakes', render: () => <NameForm isSubmitted />},
        {name: 'Refused by the server', render: RefusedForm},
        {name: 'An amount that the server checks', render: LimitForm},
        {name: 'Being sent', render: BusyForm},
        {
            name: 'End of a form',
            render: () => (
                <FormAlertWithSubmitButton
                    buttonText="Close my account"
                    isSubmitActionDangerous
                    pressOnEnter={false}
                    message="You can’t undo this."
                    onSubmit={nothing}
                />
            ),
        },
        {
            name: 'Lines under a field',
            render: () => (
                <View>
                    <FormHelpMessage message="This field is required." />
                    <FormHelpMessage isError={false} message="At least eight characters." />
                </View>
            ),
        },
    ],
};
