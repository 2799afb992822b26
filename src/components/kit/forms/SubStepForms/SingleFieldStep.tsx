/*
 * Renders a step with a single text input, for flows that need no layout of their own. The title,
 * disclaimer and remaining step props go to StepForm, and the rest describes the input.
 * RegistrationNumberStep builds on it by fixing the texts and the validation.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {type FormProviderProps, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput, type TextInputProps, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {useDelayedAutoFocus} from '@/hooks/input/useDelayedAutoFocus';
import {type ReusableStepProps, StepForm, type StepLinks, type StepValues} from './StepForm';

export type SingleFieldStepProps<Values> = ReusableStepProps<Values> &
    Pick<StepLinks, 'shouldShowHelpLinks'> & {
        formTitle: string;
        formDisclaimer?: string;
        /**
         * Not named in the component below: it travels to StepForm within stepProps.
         */
        validate: FormProviderProps<Values>['validate'];
        inputId: keyof Values & string;
        /**
         * Serves both as the visible label and as the accessibility label.
         */
        inputLabel: string;
        inputMode?: TextInputProps['inputMode'];
        defaultValue: string;
        placeholder?: string;
        /** The default value stands, whatever was typed before. */
        shouldUseDefaultValue?: boolean;
        disabled?: boolean;
        /**
         * False unless given. It goes to the hook as an argument, as hooks can't be called
         * conditionally.
         */
        shouldDelayAutoFocus?: boolean;
        maxLength?: number;
        forwardedFSClass?: string;
    };

export function SingleFieldStep<Values extends StepValues>({
    formTitle,
    formDisclaimer,
    inputId,
    inputLabel,
    inputMode = CONST.INPUT_MODE.TEXT,
    defaultValue,
    placeholder,
    shouldUseDefaultValue = false,
    disabled = false,
    shouldDelayAutoFocus = false,
    maxLength,
    forwardedFSClass,
    ...stepProps
}: SingleFieldStepProps<Values>) {
    // Shared by the input, which fills it, and the focus hook, which reads it; without the ref on
    // the input there would be nothing to focus.
    const inputRef = useRef<TextInputRef>(null);
    useDelayedAutoFocus(inputRef, shouldDelayAutoFocus);

    // A draft is asked for when the step is neither being edited nor bound to its default value.
    // With isEditing false and shouldUseDefaultValue true, for instance, no draft is asked for,
    // since the default stands whatever was typed.
    return (
        <StepForm {...stepProps} title={formTitle} disclaimer={formDisclaimer}>
            <View {...{fsClass: forwardedFSClass}}>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={inputId}
                    ref={inputRef}
                    label={inputLabel}
                    accessibilityLabel={inputLabel}
                    inputMode={inputMode}
                    defaultValue={defaultValue}
                    placeholder={placeholder}
                    shouldUseDefaultValue={shouldUseDefaultValue}
                    disabled={disabled}
                    maxLength={maxLength}
                    shouldSaveDraft={!stepProps.isEditing && !shouldUseDefaultValue}
                />
            </View>
        </StepForm>
    );
}
