import {type ComponentType, type Ref, useCallback, useEffect, useLayoutEffect, useState} from 'react';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {NumberWithSymbolForm} from '@/components/kit/inputs/NumberWithSymbolForm';
import {PercentageForm} from '@/components/kit/inputs/PercentageForm';
import {RoomNameInput} from '@/components/kit/inputs/RoomNameInput';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {useFormContext} from './FormContext';
import {getInitialValueByType} from './getInitialValueByType';
import type {FormInputComponent, FormInputNode, FormInputOptions, InputWrapperProps} from './types';

/** What the wrapper knows of the props of whatever input it is given. */
type KnownProps = FormInputOptions & {
    InputComponent: ComponentType<object>;
    inputID: string;
    shouldSubmitForm?: boolean;
    multiline?: boolean;
    autoGrowHeight?: boolean;
    ref?: Ref<FormInputNode>;
};

/** Text fields are filled in by typing, all others by pressing; and Enter means something else in each kind. */
function computeComponentSpecificRegistrationParams({
    InputComponent,
    shouldSubmitForm = false,
    multiline = false,
    autoGrowHeight = false,
    submitBehavior,
}: KnownProps) {
    const textFields: ReadonlySet<unknown> = new Set([TextInput, RoomNameInput, AmountForm, PercentageForm, NumberWithSymbolForm]);
    if (!textFields.has(InputComponent)) {
        return {shouldSetTouchedOnBlurOnly: false, shouldSubmitForm, submitBehavior};
    }
    if (!multiline && !autoGrowHeight) {
        return {shouldSetTouchedOnBlurOnly: true, shouldSubmitForm: true, submitBehavior};
    }
    // On a touch screen Enter is the only way to begin a new line.
    const isSubmitting = shouldSubmitForm && !canUseTouchScreen();
    return {shouldSetTouchedOnBlurOnly: true, shouldSubmitForm: isSubmitting, submitBehavior: isSubmitting ? ('blurAndSubmit' as const) : submitBehavior};
}

/** Places an input in the form around it: `<InputWrapper InputComponent={TextInput} inputID="firstName" label="..." />`. */
export function InputWrapper<Input extends FormInputComponent>(props: InputWrapperProps<Input>) {
    // The compiler checks the input's own props for the caller. In here only those count that all inputs have.
    const knownProps = props as unknown as KnownProps;
    const {InputComponent, inputID, valueType = 'string', ref, shouldSubmitForm: _, ...inputProps} = knownProps;
    const {registerInput, isReady, holdValue, addInput, keepNode} = useFormContext();
    const {shouldSubmitForm, ...registrationParams} = computeComponentSpecificRegistrationParams(knownProps);
    const registeredProps = registerInput(inputID, shouldSubmitForm, {...inputProps, ...registrationParams, valueType});
    const {value} = registeredProps;
    const [initialValue] = useState(() => getInitialValueByType(valueType));
    const storedValue = inputProps.defaultValue ?? initialValue;

    useLayoutEffect(() => {
        if (isReady) {
            holdValue(inputID, value, storedValue);
        }
    }, [isReady, holdValue, inputID, value, storedValue]);

    useEffect(() => addInput(inputID), [addInput, inputID]);

    const keepInput = useCallback((node: FormInputNode | null) => keepNode(inputID, node), [keepNode, inputID]);
    const joinedRef = useMergedRefs(keepInput, ref);

    return <InputComponent key={inputID} {...registeredProps} {...{ref: joinedRef}} />;
}
