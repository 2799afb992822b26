/*
 * Shows the input for magic codes in several states, a form built around it, a picker in two sizes
 * and a QR code. The code input and the picker are controlled, so small components hold their
 * values and make them respond to typing and choosing.
 */
import {useState} from 'react';
import {ValidateCodeForm} from '@/components/account/ValidateCodeForm';
import {DARK_ON_WHITE, QRCode} from '@/components/kit/basics/QRCode';
import {MagicCodeInput, type MagicCodeInputProps} from '@/components/kit/inputs/MagicCodeInput';
import {Picker} from '@/components/kit/pickers/Picker';
import type {Family} from '../types';

/**
 * The initialValue is taken out of the props so that it is not passed on to the input. The value
 * and its handler come after the spread, so a caller cannot replace them and break the link to the
 * state.
 */
function Code({initialValue = '', ...props}: Partial<MagicCodeInputProps> & {initialValue?: string}) {
    // Read on the first render only; a later change of initialValue has no effect on what was
    // typed.
    const [value, setValue] = useState(initialValue);
    return <MagicCodeInput {...props} value={value} onChangeText={setValue} />;
}

/**
 * The small picker gets no visible label, so the accessibilityLabel is given in both sizes to keep
 * it named for screen readers.
 */
function Languages({size}: {size?: 'normal' | 'small'}) {
    const [value, setValue] = useState('en');
    return (
        <Picker
            label={size === 'small' ? undefined : 'Language'}
            accessibilityLabel="Language"
            size={size}
            value={value}
            onInputChange={setValue}
            items={[
                {value: 'en', label: 'English'},
                {value: 'de', label: 'Deutsch'},
            ]}
        />
    );
}

const nothing = () => {};

/**
 * The wrong code is filled in from the start, so submitting on completion is turned off for it and
 * the error stays the point of the example.
 */
export const codes: Family = {
    name: 'Codes',
    examples: [
        {name: 'Empty', render: () => <Code />},
        {name: 'Half typed', render: () => <Code initialValue="402" />},
        {name: 'Four digits', render: () => <Code maxLength={4} initialValue="73" />},
        {name: 'Wrong', render: () => <Code initialValue="402917" shouldSubmitOnComplete={false} errorText="Incorrect magic code. Please try again." />},
        {name: 'Disabled', render: () => <Code initialValue="402917" isDisabled />},
        {
            name: 'With a form around it',
            // Submitting, clearing the error and asking for a new code all go to the empty
            // handler, so no code is sent from here.
            render: () => (
                <ValidateCodeForm
                    handleSubmitForm={nothing}
                    clearError={nothing}
                    sendValidateCode={nothing}
                    validateCodeActionErrorField="example"
                    isInPageModal
                />
            ),
        },
        {name: 'One value of a few', render: () => <Languages />},
        {name: 'The same, small', render: () => <Languages size="small" />},
        {
            name: 'A code for cameras',
            // The spread supplies the colours, dark on white in either theme, since cameras read a
            // code best with strong contrast.
            render: () => <QRCode {...DARK_ON_WHITE} size={180} url="https://new.ledgerra.com/r/1" accessibilityLabel="Link to a chat" />,
        },
    ],
};
