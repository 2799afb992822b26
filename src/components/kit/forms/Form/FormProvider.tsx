import {type ReactNode, type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react';
import type {BlurEvent} from 'react-native';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {TypedTextsContext, useTypedTexts} from '@/hooks/input/typedTexts';
import {useInputBlur} from '@/hooks/input/useInputBlur';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {draftKeyOf, type FormKey} from '@/KORUNDKEYS';
import type {KorundKey, MergeInput} from '@/korund';
import {setDraftValues} from '@/libs/actions/FormActions';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {keepSelection} from '@/libs/ui/keepSelection';
import {BrowserUtils} from '@/platform/browser';
import {softKeyboard} from '@/platform/softKeyboard';
import {Visibility} from '@/platform/visibility';
import type {FormState} from '@/types';
import {FormContext} from './FormContext';
import {FormValues, getShownValue} from './FormValues';
import {FormWrapper, type FormWrapperProps} from './FormWrapper';
import {InputRegistry} from './InputRegistry';
import type {FormContextValue, FormInputOptions, FormRef, InputValues} from './types';
import {useDelayedCalls} from './useDelayedCalls';
import {type CheckOptions, useMistakes} from './useMistakes';

/** Long enough for a press to reach its control before a message appears and moves it. */
const VALIDATION_DELAY_MS = 200;

/** Leaving an input for one of these means leaving the form. */
const WAYS_OUT: ReadonlySet<string | undefined> = new Set([
    CONST.OVERLAY.BOTTOM_BUTTON_NATIVE_ID,
    CONST.OVERLAY.TOP_BUTTON_NATIVE_ID,
    CONST.BACK_BUTTON_NATIVE_ID,
]);

const NO_VALUES: InputValues = {};

export type FormProviderProps<Values> = Omit<FormWrapperProps, 'children' | 'onSubmit' | 'serverError' | 'errorCount'> &
    CheckOptions<Values> & {
        formID: FormKey<Values>;
        onSubmit: (values: Values) => void;
        children: ReactNode | ((form: {inputValues: Partial<Values>}) => ReactNode);
        shouldValidateOnBlur?: boolean;
        shouldValidateOnChange?: boolean;
        ref?: Ref<FormRef<Values>>;
    };

/** The element that gets the focus; only a browser says which. A picker that was closed without a choice has no event to tell of. */
function getNextFocusID(event: BlurEvent | undefined): string | undefined {
    const nextElement: unknown = event && Reflect.get(event.nativeEvent, 'relatedTarget');
    return typeof document !== 'undefined' && nextElement instanceof Element ? nextElement.id : undefined;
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
    allowHTML,
    shouldUseStrictHtmlTagValidation,
    enabledWhenOffline = false,
    isLoading = false,
    ref,
    ...wrapperProps
}: FormProviderProps<Values>) {
    const {isOffline} = useNetwork();
    const {setIsBlurred} = useInputBlur();
    const stateKey: KorundKey<FormState> = formID;
    const draftKey: KorundKey<unknown> = draftKeyOf(formID);
    const [formState] = useKorundWithSnapshot(stateKey);
    const [draft, {status: draftStatus}] = useKorundWithSnapshot(draftKey);

    const [inputs] = useState(() => new InputRegistry());
    const [inputValues, drawValues] = useState(NO_VALUES);
    const [values] = useState(() => new FormValues(drawValues));
    const typedTexts = useTypedTexts();
    const checking = {formID, formState, inputs, validate, shouldTrimValues, allowHTML, shouldUseStrictHtmlTagValidation};
    const {check, checkToSubmit, getMessage, count, forget, forgetAll} = useMistakes(checking);
    const isAwaitingAnswer = useRef(false);
    const restoreSelection = useRef<() => void>(undefined);
    const isBusy = isLoading || !!formState?.isLoading;
    const later = useDelayedCalls(VALIDATION_DELAY_MS);

    const submit = () => {
        if (isBusy || wrapperProps.isSubmitDisabled) {
            return;
        }
        // Whoever submits is done with all fields, also with those that were passed over.
        inputs.touchAll();
        const fault = typedTexts.findFault();
        const mistakes = checkToSubmit(values.settle());
        if (Object.keys(mistakes).length > 0) {
            inputs.focusFirstOf(mistakes);
            return;
        }
        if (fault || (isOffline && !enabledWhenOffline)) {
            return;
        }
        isAwaitingAnswer.current = true;
        if (softKeyboard.isVisible()) {
            softKeyboard.dismiss();
        }
        // The inputs inside are those of the form's own type.
        onSubmit(values.handOver(shouldTrimValues) as Values);
    };

    const errorFields = formState?.errorFields;
    useEffect(() => {
        if (errorFields && Object.keys(errorFields).length > 0 && isAwaitingAnswer.current) {
            isAwaitingAnswer.current = false;
            inputs.focusFirstOf(errorFields);
        }
    }, [errorFields, inputs]);

    useImperativeHandle(ref, () => ({
        resetForm: (newValues) => {
            values.replace(newValues);
            forgetAll();
        },
        resetErrors: forgetAll,
        submit,
    }));

    const changeValue = (inputID: string, options: FormInputOptions, value: unknown, key = inputID) => {
        values.change(key, value);
        if (shouldValidateOnChange) {
            check(values.all);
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
                if (shouldValidateOnBlur && !values.isSubmitted) {
                    check(values.all);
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
            errorText: getMessage(inputID),
            value: getShownValue(inputValues[inputID], isRecord(draft) ? draft[inputID] : undefined, options),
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
            if (values.follow(inputID, value, storedValue)) {
                restoreSelection.current = keepSelection(inputs.getNode(inputID)) ?? restoreSelection.current;
            }
        },
        [inputs, values],
    );

    // biome-ignore lint/correctness/useExhaustiveDependencies: the new text has just come into its field
    useLayoutEffect(() => {
        restoreSelection.current?.();
        restoreSelection.current = undefined;
    }, [inputValues]);

    // Made once. A change of language makes other functions anew, and an input that joined again would lose what is wrong with it.
    const [addInput] = useState(() => (inputID: string) => {
        inputs.add(inputID);
        return () => {
            // Its value stays, for the case that it comes back; a mistake in it must not hold up the form.
            inputs.remove(inputID);
            forget(inputID);
        };
    });

    const form: FormContextValue = {registerInput, isReady: draftStatus === 'loaded', holdValue, addInput, keepNode: inputs.keepNode};

    return (
        <FormContext value={form}>
            <FormWrapper
                {...wrapperProps}
                onSubmit={submit}
                isLoading={isBusy}
                enabledWhenOffline={enabledWhenOffline}
                serverError={getLatestErrorMessage(formState)}
                errorCount={count}
            >
                <TypedTextsContext value={typedTexts}>
                    {typeof children === 'function' ? children({inputValues: inputValues as Partial<Values>}) : children}
                </TypedTextsContext>
            </FormWrapper>
        </FormContext>
    );
}
