/*
 * Checks a report field's name and initial value and returns translated messages, or undefined
 * where nothing is wrong. Each of the two has a check of its own, and validateNewField joins them
 * into the errors of the creation form. Only the first problem of an input is reported, so the
 * order of the checks decides which message people see.
 */
import {CONST} from '@/CONST';
import type {FormInputErrors} from '@/components/kit/forms/Form';
import type {Translate} from '@/languages';
import {isReportFieldNameExisting} from '@/libs/model/PolicyUtils';
import {hasCircularReferences} from '@/libs/model/ReportTitleFormula';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import type {Policy, PolicyReportField} from '@/types';
import {ReportFieldFormInputIDs, type WorkspaceReportFieldsForm} from '@/types/form';
import {getEnabledValues} from './listValues';

/**
 * The errors are keyed by these input IDs, so that each message belongs to its input in the form.
 */
const {INITIAL_VALUE, NAME, TYPE} = ReportFieldFormInputIDs;
const {FORMULA, LIST, TEXT} = CONST.REPORT_FIELD_TYPES;
const LIMIT = CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH;

/**
 * What the check needs besides the field and its value. enabledValues matters for lists alone,
 * fieldList for texts and formulas.
 */
type Rules = {
    fieldList: Policy['fieldList'];
    /** Of a list field. */
    enabledValues: readonly string[];
    /** Long formulas can be stored, but not changed to. */
    isLengthOfTextsOnly: boolean;
};

/** What is wrong with the value that a report begins with. */
export function getInitialValueError(
    {name, type}: Pick<PolicyReportField, 'name' | 'type'>,
    value: string,
    {fieldList, enabledValues, isLengthOfTextsOnly}: Rules,
    translate: Translate,
): string | undefined {
    // Comes before the length check, so a long formula that refers to itself is reported as
    // circular.
    if ((type === TEXT || type === FORMULA) && hasCircularReferences(value, name, fieldList)) {
        return translate('workspace.reportFields.circularReferenceError');
    }
    // A value that has been switched off or removed since can't be chosen any more.
    if (type === LIST && enabledValues.length > 0 && !enabledValues.includes(value)) {
        // Skipped when no value is enabled, as no choice could then satisfy it.
        return translate('workspace.reportFields.reportFieldInitialValueRequiredError');
    }
    // With isLengthOfTextsOnly a formula of any length passes; without it the limit holds for each
    // type. A value of exactly LIMIT passes.
    return value.length > LIMIT && (type === TEXT || !isLengthOfTextsOnly)
        ? translate('common.error.characterLimitExceedCounter', value.length, LIMIT)
        : undefined;
}

export function getFieldNameError(name: string, fieldList: Policy['fieldList'], translate: Translate): string | undefined {
    if (!isRequiredFulfilled(name)) {
        return translate('workspace.reportFields.reportFieldNameRequiredError');
    }
    // Runs only for a name that is filled in.
    if (isReportFieldNameExisting(fieldList, name)) {
        return translate('workspace.reportFields.existingReportFieldNameError');
    }
    // Characters as people count them
    const {length} = [...name];
    // Spreading goes by code point, so an emoji made of two UTF-16 units counts once.
    return length > LIMIT ? translate('common.error.characterLimitExceedCounter', length, LIMIT) : undefined;
}

type Draft = Pick<WorkspaceReportFieldsForm, 'disabledListValues' | 'listValues'>;

/** What is wrong with a field that is being made. */
export function validateNewField(
    {name = '', type, initialValue = ''}: Partial<WorkspaceReportFieldsForm>,
    {listValues, disabledListValues}: Draft,
    fieldList: Policy['fieldList'],
    translate: Translate,
): FormInputErrors<WorkspaceReportFieldsForm> {
    const errors: FormInputErrors<WorkspaceReportFieldsForm> = {};
    addErrorMessage(errors, NAME, getFieldNameError(name, fieldList, translate));
    // The rules for the initial value depend on the type, so without one the check ends here,
    // keeping any error of the name.
    if (!type) {
        return {...errors, [TYPE]: translate('workspace.reportFields.reportFieldTypeRequiredError')};
    }
    const rules = {fieldList, enabledValues: getEnabledValues(listValues, disabledListValues), isLengthOfTextsOnly: true};
    addErrorMessage(errors, INITIAL_VALUE, getInitialValueError({name, type}, initialValue, rules, translate));
    return errors;
}
