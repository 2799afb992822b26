/*
 * Provides the three editors for a report field: free text, a date, and a choice from a list. They
 * share one set of props and hand their result to onSubmit as an object keyed by fieldKey. Text
 * and date go through the same form ID and the same validator before they are submitted. The list
 * has no form: choosing a row submits at once.
 */
import {CONST} from '@/CONST';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {RadioListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useDebouncedState} from '@/hooks/react/useDebouncedState';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate} from '@/languages';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {EditForm} from '@/pages/frames/EditForm';
import type {ReportFieldsEditForm} from '@/types/form';
import {getLengthError} from '../settings/roomRules';
import {getReportFieldOptionsSection} from './getReportFieldOptionsSection';

const {REPORT_FIELDS_EDIT_FORM} = KORUNDKEYS.FORMS;

export type FieldEditorProps = {
    fieldName: string;
    /**
     * Serves as the input's ID, as the key of the submitted value and of its error, and as the key
     * of the recently used options, so the caller has to read the result under this same key.
     */
    fieldKey: string;
    fieldValue: string;
    /**
     * Makes the forms refuse a blank value, and keeps the list from clearing its chosen row.
     */
    isRequired: boolean;
    onSubmit: (values: ReportFieldsEditForm) => void;
};

/**
 * Builds the validator from the props of the current render. A missing required value is reported
 * ahead of the length, so one message at most is chosen. Three spaces trim to nothing: they fail
 * when the field is required, and otherwise count as length 0. The trimmed text serves the check
 * alone and is not written back to the values.
 */
function validateField({fieldKey, isRequired}: FieldEditorProps) {
    return (values: ReportFieldsEditForm, translate: Translate) => {
        const value = (values[fieldKey] ?? '').trim();
        const errors: FormInputErrors<ReportFieldsEditForm> = {};
        addErrorMessage(
            errors,
            fieldKey,
            isRequired && !value ? translate('common.error.fieldRequired') : getLengthError(value.length, CONST.REPORT_NAME_LIMIT, translate),
        );
        return errors;
    };
}

export function EditReportFieldTextPage(props: FieldEditorProps) {
    const {fieldKey, fieldName, fieldValue, onSubmit} = props;
    const {inputCallbackRef} = useAutoFocusInput();
    return (
        <EditForm formID={REPORT_FIELDS_EDIT_FORM} validate={validateField(props)} onSubmit={onSubmit}>
            <InputWrapper InputComponent={TextInput} inputID={fieldKey} label={fieldName} defaultValue={fieldValue} ref={inputCallbackRef} />
        </EditForm>
    );
}

/**
 * The calendar's bounds limit which dates can be picked, while the shared validator still handles
 * a required date that was left empty.
 */
export function EditReportFieldDatePage(props: FieldEditorProps) {
    const {fieldKey, fieldName, fieldValue, onSubmit} = props;
    return (
        <EditForm formID={REPORT_FIELDS_EDIT_FORM} validate={validateField(props)} onSubmit={onSubmit}>
            <InputWrapper
                InputComponent={DatePicker}
                inputID={fieldKey}
                label={fieldName}
                defaultValue={fieldValue}
                minDate={CONST.CALENDAR_PICKER.MIN_DATE}
                maxDate={CONST.CALENDAR_PICKER.MAX_DATE}
                autoFocus
            />
        </EditForm>
    );
}

export function EditReportFieldDropdownPage({fieldKey, fieldValue, isRequired, onSubmit, options}: FieldEditorProps & {options: readonly string[]}) {
    const {translate} = useLocalize();
    const [recentlyUsed] = useKorund(KORUNDKEYS.RECENTLY_USED_REPORT_FIELDS);
    // The input shows searchText, which follows the typing, while the sections are filtered by
    // searchValue, which lags behind it; the list is thus not searched again for each keystroke.
    const [searchText, searchValue, setSearchText] = useDebouncedState('');
    // An empty fieldValue can be passed as it is, since the section builder drops blank
    // selections. The section's title goes into the row key because texts repeat: "Recent:West
    // Sales" and "All:West Sales" stay distinct. Selection is matched by text, so the chosen value
    // is also marked among search results.
    const sections = getReportFieldOptionsSection({
        options,
        recentlyUsedOptions: recentlyUsed?.[fieldKey] ?? [],
        selectedOptions: [{text: fieldValue}],
        searchValue,
        translate,
    }).map((section) => ({
        ...section,
        // A recent value stands in two sections.
        data: section.data.map((row) => ({...row, keyForList: `${section.title}:${row.text}`, isSelected: row.text === fieldValue})),
    }));
    // Rows are counted rather than sections, because a section may be present with no rows. With
    // "Print" chosen, choosing it again submits an empty string if the field is optional, and
    // "Print" once more if it is required.
    return (
        <SelectionListWithSections
            sections={sections}
            ListItem={RadioListItem}
            textInputLabel={translate('common.search')}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={sections.some(({data}) => data.length > 0) ? undefined : translate('common.noResultsFound')}
            shouldSingleExecuteRowSelect
            // Choosing the value again takes it away.
            onSelectRow={({text, isSelected}) => onSubmit({[fieldKey]: isSelected && !isRequired ? '' : text})}
        />
    );
}
