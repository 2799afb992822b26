import {type ReactNode, type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {BlurEvent} from 'react-native';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {TypedTextsContext, useTypedTexts} from '@/hooks/input/typedTexts';
import {useInputBlur} from '@/hooks/input/useInputBlur';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {draftKeyOf, type FormKey} from '@/KORUNDKEYS';
import {isEqual, type KorundKey, type MergeInput} from '@/korund';
import {clearErrorFields, clearErrors, setDraftValues} from '@/libs/actions/FormActions';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {prepareValues} from '@/libs/text/ValidationUtils';
import {keepSelection} from '@/libs/ui/keepSelection';
import {BrowserUtils} from '@/platform/browser';
import {softKeyboard} from '@/platform/softKeyboard';
import {Visibility} from '@/platform/visibility';
import type {FormState} from '@/types';
import {FormContext} from './FormContext';
import {FormWrapper, type FormWrapperProps} from './FormWrapper';
import {getInitialValueByType} from './getInitialValueByType';
import {findForbiddenTags} from './htmlTags';
import {InputRegistry} from './InputRegistry';
import {StoredValues} from './StoredValues';
import type {FormContextValue, FormInputErrors, FormInputOptions, FormRef, InputValues, Validate} from './types';
import {useDelayedCalls} from './useDelayedCalls';

/** Long enough for a press to reach its control before a message appears and moves it. */
const VALIDATION_DELAY_MS = 200;

/** Leaving an input for one of these means leaving the form. */
const WAYS_OUT: ReadonlySet<string | undefined> = new Set([
    CONST.OVERLAY.BOTTOM_BUTTON_NATIVE_ID,
    CONST.OVERLAY.TOP_BUTTON_NATIVE_ID,
    CONST.BACK_BUTTON_NATIVE_ID,
]);

const NO_VALUES: InputValues = {};
const NO_ERRORS: FormInputErrors = {};

export type FormProviderProps<Values> = Omit<FormWrapperProps, 'children' | 'onSubmit' | 'serverError' | 'errorCount'> & {
    formID: FormKey<Values>;
    validate?: Validate<Values>;
    onSubmit: (values: Values) => void;
    children: ReactNode | ((form: {inputValues: Partial<Values>}) => ReactNode);
    shouldValidateOnBlur?: boolean;
    shouldValidateOnChange?: boolean;
    shouldTrimValues?: boolean;
    /** Lets markup through, for fields that are about markup. */
    allowHTML?: boolean;
    /** Takes everything between angle brackets for markup. */
    shouldUseStrictHtmlTagValidation?: boolean;
    ref?: Ref<FormRef<Values>>;
};

/** The element that gets the focus; only a browser says which. A picker that was closed without a choice has no event to tell of. */
function getNextFocusID(event: BlurEvent | undefined): string | undefined {
    const nextElement: unknown = event && Reflect.get(event.nativeEvent, 'relatedTarget');
    return typeof document !== 'undefined' && nextElement instanceof Element ? nextElement.id : undefined;
}

function haveSameMessages(left: FormInputErrors, right: FormInputErrors): boolean {
    const inputIDs = Object.keys(left);
    return inputIDs.length === Object.keys(right).length && inputIDs.every((inputID) => left[inputID] === right[inputID]);
}

/**
 * Owns the values of the inputs within, checks them, and hands them over when they are right. An input that nobody has changed follows its
 * default value and is handed over with it, so a page that compares with what the store has now sees only what was typed.
 */
export function FormProvider<Values>({
    formID,
    validate,
    onSubmit,
    children,
    shouldValidateOnBlur = true,
    shouldValidateOnChange = true,
    shouldTrimValues = true,
    allowHTML = false,
    shouldUseStrictHtmlTagValidation = false,
    enabledWhenOffline = false,
    isLoading = false,
    ref,
    ...wrapperProps
}: FormProviderProps<Values>) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {setIsBlurred} = useInputBlur();
    const stateKey: KorundKey<FormState> = formID;
    const draftKey: KorundKey<unknown> = draftKeyOf(formID);
    const [formState] = useKorundWithSnapshot(stateKey);
    const [draft, {status: draftStatus}] = useKorundWithSnapshot(draftKey);

    const [inputValues, setInputValues] = useState(NO_VALUES);
    const [errors, setErrors] = useState(NO_ERRORS);
    const [hasTriedToSubmit, setHasTriedToSubmit] = useState(false);

    // Several inputs can change before the form is drawn again, and Enter can follow at once.
    const latestValues = useRef(NO_VALUES);
    /** The same values have been submitted already: leaving a field adds nothing, and would wipe away what the server said. */
    const isSubmittedAsItIs = useRef(false);
    const isAwaitingAnswer = useRef(false);

    const [inputs] = useState(() => new InputRegistry());
    const [stored] = useState(() => new StoredValues());
    const typedTexts = useTypedTexts();
    const restoreSelection = useRef<() => void>(undefined);
    const isBusy = isLoading || !!formState?.isLoading;
    const later = useDelayedCalls(VALIDATION_DELAY_MS);

    const setValues = useCallback((values: InputValues) => {
        latestValues.current = values;
        setInputValues(values);
    }, []);

    // The inputs inside are those of the form's own type.
    const toFormValues = (values: InputValues) => values as Values;

    const validateValues = (values: InputValues): FormInputErrors => {
        const checkedValues = shouldTrimValues ? prepareValues(values) : values;
        if (formState?.errors) {
            clearErrors(formID);
        }
        if (formState?.errorFields) {
            clearErrorFields(formID);
        }

        const pageErrors: unknown = validate?.(toFormValues(checkedValues), translate) ?? {};
        if (typeof pageErrors !== 'object') {
            throw new Error('Validate callback must return an empty object or an object with shape {inputID: error}');
        }
        const markupErrors = allowHTML
            ? NO_ERRORS
            : findForbiddenTags(checkedValues, shouldUseStrictHtmlTagValidation, translate('common.error.invalidCharacter'));
        const allErrors: FormInputErrors = {...pageErrors, ...markupErrors};
        const shownErrors = Object.fromEntries(Object.entries(allErrors).filter(([inputID, message]) => !!message && inputs.isTouched(inputID)));
        setErrors((previous) => (haveSameMessages(previous, shownErrors) ? previous : shownErrors));
        return shownErrors;
    };

    const submit = () => {
        if (isBusy || wrapperProps.isSubmitDisabled) {
            return;
        }
        // Whoever submits is done with all fields, also with those that were passed over.
        inputs.touchAll();
        const fault = typedTexts.findFault();
        const values = stored.settle(latestValues.current);
        setValues(values);
        const mistakes = validateValues(values);
        setHasTriedToSubmit(true);
        if (Object.keys(mistakes).length > 0) {
            inputs.focusFirstOf(mistakes);
            return;
        }
        if (fault || (isOffline && !enabledWhenOffline)) {
            return;
        }
        isSubmittedAsItIs.current = true;
        isAwaitingAnswer.current = true;
        if (softKeyboard.isVisible()) {
            softKeyboard.dismiss();
        }
        onSubmit(toFormValues(shouldTrimValues ? stored.trim(values) : values));
    };

    const errorFields = formState?.errorFields;
    useEffect(() => {
        if (errorFields && Object.keys(errorFields).length > 0 && isAwaitingAnswer.current) {
            isAwaitingAnswer.current = false;
            inputs.focusFirstOf(errorFields);
        }
    }, [errorFields, inputs]);

    const resetErrors = () => {
        inputs.untouchAll();
        setErrors(NO_ERRORS);
        setHasTriedToSubmit(false);
    };

    useImperativeHandle(ref, () => ({
        resetForm: (values) => {
            const newValues: InputValues = {...values};
            for (const inputID of Object.keys({...latestValues.current, ...newValues})) {
                if (!(inputID in newValues)) {
                    stored.forgetChange(inputID);
                } else if (!isEqual(newValues[inputID], latestValues.current[inputID])) {
                    stored.noteChange(inputID, latestValues.current[inputID]);
                }
            }
            setValues(newValues);
            resetErrors();
        },
        resetErrors,
        submit,
    }));

    const getValue = (inputID: string, {value, shouldSaveDraft, defaultValue, valueType}: FormInputOptions): unknown => {
        const draftValue = shouldSaveDraft && isRecord(draft) ? draft[inputID] : undefined;
        // An input that was emptied to null does not go back to its default.
        const heldValue = value ?? inputValues[inputID];
        if (heldValue !== undefined) {
            return heldValue;
        }
        return draftValue ?? defaultValue ?? getInitialValueByType(valueType);
    };

    const changeValue = (inputID: string, options: FormInputOptions, value: unknown, key = inputID) => {
        stored.noteChange(key, latestValues.current[key]);
        const values = {...latestValues.current, [key]: value};
        isSubmittedAsItIs.current = false;
        setValues(values);
        if (shouldValidateOnChange) {
            validateValues(values);
        }
        if (options.shouldSaveDraft && !formID.includes('Draft')) {
            setDraftValues(formID, {[key]: value} as MergeInput<Partial<Values>>);
        }
        options.onValueChange?.(value, key);
    };

    const leaveInput = (inputID: string, options: FormInputOptions, event: BlurEvent) => {
        // Somebody who looks at another window will be back.
        if (Visibility.isVisible() && Visibility.hasFocus()) {
            const nextFocusID = getNextFocusID(event);
            later(() => {
                if (WAYS_OUT.has(nextFocusID)) {
                    return;
                }
                inputs.touch(inputID);
                if (shouldValidateOnBlur && !isSubmittedAsItIs.current) {
                    validateValues(latestValues.current);
                }
            });
        }
        options.onBlur?.(event);
        if (BrowserUtils.isSafari()) {
            runAfterInteractions(() => setIsBlurred(true));
        }
    };

    const registerInput: FormContextValue['registerInput'] = (inputID, shouldSubmitForm, options) => {
        const {shouldSetTouchedOnBlurOnly = false, uncontrolled = false} = options;
        const touchLater = () => {
            if (!shouldSetTouchedOnBlurOnly) {
                later(() => inputs.touch(inputID));
            }
        };
        return {
            ...options,
            ...(shouldSubmitForm && {
                returnKeyType: 'go',
                onSubmitEditing: (event) => {
                    submit();
                    options.onSubmitEditing?.(event);
                },
            }),
            inputID,
            errorText: errors[inputID] || getLatestErrorMessage({errors: errorFields?.[inputID]}),
            value: getValue(inputID, options),
            defaultValue: uncontrolled ? options.defaultValue : undefined,
            onTouched: () => {
                if (!shouldSetTouchedOnBlurOnly) {
                    inputs.touch(inputID);
                }
                options.onTouched?.();
            },
            onPress: (event) => {
                touchLater();
                options.onPress?.(event);
            },
            onPressOut: (event) => {
                touchLater();
                options.onPressOut?.(event);
            },
            onBlur: (event) => leaveInput(inputID, options, event),
            onInputChange: (value, key) => changeValue(inputID, options, value, key),
        };
    };

    const holdValue = useCallback(
        (inputID: string, value: unknown, storedValue: unknown) => {
            if (stored.take(inputID, value, storedValue)) {
                restoreSelection.current = keepSelection(inputs.getNode(inputID)) ?? restoreSelection.current;
                setValues({...latestValues.current, [inputID]: storedValue});
            } else if (latestValues.current[inputID] !== value) {
                setValues({...latestValues.current, [inputID]: value});
            }
        },
        [inputs, setValues, stored],
    );

    // biome-ignore lint/correctness/useExhaustiveDependencies: the new text has just come into its field
    useLayoutEffect(() => {
        restoreSelection.current?.();
        restoreSelection.current = undefined;
    }, [inputValues]);

    const addInput = useCallback(
        (inputID: string) => {
            inputs.add(inputID);
            return () => {
                // Its value stays, for the case that it comes back; a mistake in it must not hold up the form.
                inputs.remove(inputID);
                setErrors(({[inputID]: _, ...others}) => others);
            };
        },
        [inputs],
    );

    const form: FormContextValue = {registerInput, isReady: draftStatus === 'loaded', holdValue, addInput, keepNode: inputs.keepNode};
    const refusedCount = Object.keys(errorFields ?? {}).filter((inputID) => !errors[inputID]).length;

    return (
        <FormContext value={form}>
            <FormWrapper
                {...wrapperProps}
                onSubmit={submit}
                isLoading={isBusy}
                enabledWhenOffline={enabledWhenOffline}
                serverError={getLatestErrorMessage(formState)}
                errorCount={hasTriedToSubmit ? Object.keys(errors).length + refusedCount : 0}
            >
                <TypedTextsContext value={typedTexts}>
                    {typeof children === 'function' ? children({inputValues: inputValues as Partial<Values>}) : children}
                </TypedTextsContext>
            </FormWrapper>
        </FormContext>
    );
}
