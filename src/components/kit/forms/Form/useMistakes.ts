import {useCallback, useState} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {FormKey} from '@/KORUNDKEYS';
import {clearErrorFields, clearErrors} from '@/libs/actions/FormActions';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {prepareValues} from '@/libs/text/ValidationUtils';
import type {FormState, Maybe} from '@/types';
import {findForbiddenTags} from './htmlTags';
import type {InputRegistry} from './InputRegistry';
import type {FormInputErrors, InputValues, Validate} from './types';

const NO_ERRORS: FormInputErrors = {};

export type CheckOptions<Values> = {
    validate?: Validate<Values>;
    shouldTrimValues?: boolean;
    /** Lets markup through, for fields that are about markup. */
    allowHTML?: boolean;
    /** Takes everything between angle brackets for markup. */
    shouldUseStrictHtmlTagValidation?: boolean;
};

type Form<Values> = CheckOptions<Values> & {formID: FormKey<Values>; formState: Maybe<FormState>; inputs: InputRegistry};

function haveSameMessages(left: FormInputErrors, right: FormInputErrors): boolean {
    const inputIDs = Object.keys(left);
    return inputIDs.length === Object.keys(right).length && inputIDs.every((inputID) => left[inputID] === right[inputID]);
}

/** What is wrong with a form: with its values, in the inputs that somebody has been in, and what the server has against them. */
export function useMistakes<Values>({
    formID,
    formState,
    inputs,
    validate,
    shouldTrimValues = true,
    allowHTML = false,
    shouldUseStrictHtmlTagValidation = false,
}: Form<Values>) {
    const {translate} = useLocalize();
    const [mistakes, setMistakes] = useState(NO_ERRORS);
    const [hasTriedToSubmit, setHasTriedToSubmit] = useState(false);
    const errorFields = formState?.errorFields;
    const refusedCount = Object.keys(errorFields ?? {}).filter((inputID) => !mistakes[inputID]).length;

    /** Gives the mistakes that are shown now. What the server said of earlier values goes with them. */
    const check = (values: InputValues): FormInputErrors => {
        if (formState?.errors) {
            clearErrors(formID);
        }
        if (errorFields) {
            clearErrorFields(formID);
        }
        const checkedValues = shouldTrimValues ? prepareValues(values) : values;
        // The inputs inside are those of the form's own type.
        const pageErrors: unknown = validate?.(checkedValues as Values, translate) ?? {};
        if (typeof pageErrors !== 'object') {
            throw new Error('Validate callback must return an empty object or an object with shape {inputID: error}');
        }
        const markupErrors = allowHTML
            ? NO_ERRORS
            : findForbiddenTags(checkedValues, shouldUseStrictHtmlTagValidation, translate('common.error.invalidCharacter'));
        const allErrors: FormInputErrors = {...pageErrors, ...markupErrors};
        const shownErrors = Object.fromEntries(Object.entries(allErrors).filter(([inputID, message]) => !!message && inputs.isTouched(inputID)));
        setMistakes((previous) => (haveSameMessages(previous, shownErrors) ? previous : shownErrors));
        return shownErrors;
    };

    return {
        check,
        /** From now on the form counts its mistakes. */
        checkToSubmit: (values: InputValues) => {
            setHasTriedToSubmit(true);
            return check(values);
        },
        getMessage: (inputID: string) => mistakes[inputID] || getLatestErrorMessage({errors: errorFields?.[inputID]}),
        count: hasTriedToSubmit ? Object.keys(mistakes).length + refusedCount : 0,
        forget: useCallback((inputID: string) => setMistakes(({[inputID]: _, ...others}) => others), []),
        forgetAll: () => {
            inputs.untouchAll();
            setMistakes(NO_ERRORS);
            setHasTriedToSubmit(false);
        },
    };
}
