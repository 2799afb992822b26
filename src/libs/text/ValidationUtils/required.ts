import {translateLocal} from '@/libs/text/Localize';

/** Whether a value says anything: a text with more than blanks, a date, a list with entries, a record with fields. */
export function isRequiredFulfilled(value: unknown): boolean {
    if (typeof value === 'string') {
        return value.trim() !== '';
    }
    if (value instanceof Date) {
        return !Number.isNaN(value.getTime());
    }
    if (Array.isArray(value)) {
        return value.length > 0;
    }
    return typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : !!value;
}

/** An error for each of these inputs that has not been filled in. */
export function getFieldRequiredErrors<InputID extends string>(
    values: Readonly<Partial<Record<InputID, unknown>>>,
    requiredInputIDs: readonly InputID[],
): Partial<Record<InputID, string>> {
    const errors: Partial<Record<InputID, string>> = {};
    for (const inputID of requiredInputIDs) {
        if (!isRequiredFulfilled(values[inputID])) {
            errors[inputID] = translateLocal('common.error.fieldRequired');
        }
    }
    return errors;
}
