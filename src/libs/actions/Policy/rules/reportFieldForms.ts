/*
 * Keeps the draft of a report field that is still being filled in, and checks the names of its
 * list values. The values and their disabled marks are two lists that belong together by index, so
 * adding and deleting must change both alike. The functions don't read the draft: they build new
 * lists from those the caller passes and write them over the stored ones, so the caller has to
 * pass the current lists.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {translateLocal} from '@/libs/text/Localize';
import {isRequiredFulfilled} from '@/libs/text/ValidationUtils';
import {ReportFieldFormInputIDs} from '@/types/form';

// A field that is being made. Its list values are collected in the form's draft, and nothing is sent before it is created.

const DRAFT = KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM_DRAFT;
const {DISABLED_LIST_VALUES, INITIAL_VALUE, LIST_VALUES} = ReportFieldFormInputIDs;
const MAX_LENGTH = CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH;

type Draft = {listValues: readonly string[]; disabledListValues: readonly boolean[]};

export function setInitialCreateReportFieldsForm(): void {
    // Uses `set` and not `merge`, so lists left by an earlier draft are gone when a new field is
    // begun.
    Korund.set(DRAFT, {[INITIAL_VALUE]: ''});
}

export function createReportFieldsListValue({valueName, listValues, disabledListValues}: Draft & {valueName: string}): void {
    // A new value goes last in both lists and starts enabled.
    Korund.merge(DRAFT, {[LIST_VALUES]: [...listValues, valueName], [DISABLED_LIST_VALUES]: [...disabledListValues, false]});
}

export function renameReportFieldsListValue(renaming: {valueIndex: number; newValueName: string; listValues: readonly string[]}): void {
    const {valueIndex, newValueName, listValues} = renaming;
    // Only the name changes. Its index stays, and with it the disabled mark: Oslo and Rome with
    // index 1 renamed to Bern give Oslo and Bern.
    Korund.merge(DRAFT, {[LIST_VALUES]: listValues.map((value, index) => (index === valueIndex ? newValueName : value))});
}

export function deleteReportFieldsListValue({valueIndexes, listValues, disabledListValues}: Draft & {valueIndexes: readonly number[]}): void {
    // Indexes refer to the lists before anything is removed, so several can go at once: 0 and 2
    // out of three leave the middle one. One test for both lists keeps them in step.
    const isLeft = (_item: unknown, index: number) => !valueIndexes.includes(index);
    Korund.merge(DRAFT, {[LIST_VALUES]: listValues.filter(isLeft), [DISABLED_LIST_VALUES]: disabledListValues.filter(isLeft)});
}

export function setReportFieldsListValueEnabled(change: {valueIndexes: readonly number[]; enabled: boolean; disabledListValues: readonly boolean[]}): void {
    const {valueIndexes, enabled, disabledListValues} = change;
    // What is stored is the opposite of `enabled`: enabling writes false. Values that aren't named
    // keep their mark.
    Korund.merge(DRAFT, {[DISABLED_LIST_VALUES]: disabledListValues.map((isOff, index) => (valueIndexes.includes(index) ? !enabled : isOff))});
}

/** What is wrong with a list value's name, by the field in which it was typed. @param ownName of the value that is being changed, which it may keep */
export function validateReportFieldListValueName<InputID extends string>(
    valueName: string,
    ownName: string | undefined,
    listValues: readonly string[],
    inputID: InputID,
): Partial<Record<InputID, string>> {
    // Stays empty when the name is fine. Otherwise it gets one message, and the first check that
    // fails decides: missing, then already taken, then too long. Names are compared exactly, so
    // 'Oslo' and 'oslo' may stand side by side, and a name of just `MAX_LENGTH` characters passes.
    const errors: Partial<Record<InputID, string>> = {};
    // Characters as people count them.
    const length = [...valueName].length;
    if (!isRequiredFulfilled(valueName)) {
        addErrorMessage(errors, inputID, translateLocal('workspace.reportFields.listValueRequiredError'));
    } else if (valueName !== ownName && listValues.includes(valueName)) {
        addErrorMessage(errors, inputID, translateLocal('workspace.reportFields.existingListValueError'));
    } else if (length > MAX_LENGTH) {
        addErrorMessage(errors, inputID, translateLocal('common.error.characterLimitExceedCounter', length, MAX_LENGTH));
    }
    return errors;
}
