import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {Translate} from '@/languages';
import {
    DebugError,
    describeError,
    NumberError,
    validateArray,
    validateBoolean,
    validateConstantEnum,
    validateDate,
    validateNumber,
    validateObject,
} from './checks';
import {type FieldRule, type FormType, RECORD_FIELDS} from './fields';
import {isEmptyValue, korundDataToString, parseJSON} from './values';

const {REPORT_ACTION, TRANSACTION_VIOLATION} = CONST.DEBUG.FORMS;

const OTHER_FIELDS: Readonly<Partial<Record<FormType, Readonly<Record<string, FieldRule>>>>> = {
    // No row of its own, but a record may have it.
    [TRANSACTION_VIOLATION]: {showInReview: {type: 'boolean'}},
};

const getRule = (formType: FormType, field: string): FieldRule | undefined => {
    const rules = {...RECORD_FIELDS[formType], ...OTHER_FIELDS[formType]};
    return Object.hasOwn(rules, field) ? rules[field] : undefined;
};

function validateAnyObject(value: string): void {
    const parsed = isEmptyValue(value) ? {} : parseJSON(value);
    if (typeof parsed !== 'object' || parsed === null) {
        throw new DebugError('debug.invalidValue', {expectedValues: 'object | undefined'});
    }
}

/** Throws when a field of a record can't have this value. The value is what stands in the form. */
export function validateDraftProperty(formType: FormType, field: string, value: string): void {
    const rule = getRule(formType, field);
    if (rule?.isRequired && isEmptyValue(value)) {
        throw new DebugError('debug.missingValue');
    }
    if (!rule) {
        return;
    }
    const {type, options, properties, keyType, items} = rule;
    if (options) {
        validateConstantEnum(value, options);
    } else if (properties) {
        validateObject(value, properties, keyType);
    } else if (items) {
        validateArray(value, items);
    } else if (type === 'object') {
        validateAnyObject(value);
    } else if (type === 'date') {
        validateDate(value);
    } else if (type === 'number') {
        validateNumber(value);
    } else if (type === 'boolean') {
        validateBoolean(value);
    }
}

/** What is wrong with the values of a form, by field. Fields that can't change are as the server sent them, which may be without a value. */
export function findDraftErrors(formType: FormType, values: object, translate: Translate): Record<string, string> {
    const errors: Record<string, string> = {};
    for (const [field, value] of Object.entries(values)) {
        try {
            if (!getRule(formType, field)?.isFixed) {
                validateDraftProperty(formType, field, korundDataToString(value));
            }
        } catch (error) {
            errors[field] = describeError(error, translate);
        }
    }
    return errors;
}

/** Throws with the first property that is missing or can't have its value. */
function validateRecord(formType: FormType, text: string): void {
    const record = parseJSON(text);
    if (!isRecord(record)) {
        throw new DebugError('debug.invalidValue', {expectedValues: 'object'});
    }
    const required = Object.entries(RECORD_FIELDS[formType]).filter(([, {isRequired}]) => isRequired);
    for (const [propertyName] of required) {
        if (record[propertyName] === undefined) {
            throw new DebugError('debug.missingProperty', {propertyName});
        }
    }
    for (const [propertyName, value] of Object.entries(record)) {
        try {
            if (getRule(formType, propertyName)?.type === 'number' && !isEmptyValue(value) && typeof value !== 'number') {
                throw NumberError();
            }
            validateDraftProperty(formType, propertyName, korundDataToString(value));
        } catch (error) {
            const cause = error instanceof DebugError ? error.cause : undefined;
            // A required property that is there but empty is as good as missing.
            throw cause
                ? new DebugError('debug.invalidProperty', {propertyName, expectedType: cause.expectedValues})
                : new DebugError('debug.missingProperty', {propertyName});
        }
    }
}

export const validateReportActionJSON = (text: string): void => validateRecord(REPORT_ACTION, text);
export const validateTransactionViolationJSON = (text: string): void => validateRecord(TRANSACTION_VIOLATION, text);
