import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';

type Rules = {
    inputID: string;
    maxLength?: number;
    required?: boolean;
    customValidate?: (values: Record<string, string>) => Record<string, string>;
};

/** What is wrong with the text of a picker. The field's own check has the last word. */
export function validateText(values: Record<string, string>, {inputID, maxLength, required = false, customValidate}: Rules, translate: Translate) {
    const errors: FormInputErrors = required ? getFieldRequiredErrors(values, [inputID]) : {};
    const {length} = values[inputID] ?? '';
    if (maxLength !== undefined && length > maxLength) {
        errors[inputID] = translate('common.error.characterLimitExceedCounter', length, maxLength);
    }
    return {...errors, ...customValidate?.(values)};
}
