/*
 * Gives a list field's values, their switched-off flags and the three ways to change them in one
 * shape, whether the field is stored in the workspace or still being made. With a reportFieldID
 * everything comes from the policy's field list, and changes go to the actions for stored fields.
 * Without one, the form's draft is the source, and the draft's own actions change it. Callers can
 * use the result without knowing which of the two they have.
 */
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    addReportFieldListValue,
    createReportFieldsListValue,
    deleteReportFieldsListValue,
    removeReportFieldListValue,
    setReportFieldsListValueEnabled,
    updateReportFieldListValueEnabled,
} from '@/libs/actions/Policy/rules';
import {isImportedField} from '@/libs/model/PolicyUtils';
import {getReportFieldKey} from '@/libs/model/ReportUtils';
import type {Policy} from '@/types';

/**
 * Values and flags are paired by index, and a missing flag counts as enabled: ['Oslo', 'Rome']
 * with [true] gives ['Rome'].
 */
export const getEnabledValues = (values: readonly string[], disabled: readonly boolean[]) => values.filter((_value, index) => !disabled[index]);

/**
 * The values of a list field. Those of a field that is still being made are in the form's draft, and nothing is sent before it is created.
 *
 * @param reportFieldID of a field that exists
 */
export function useListValues(policy: Policy, reportFieldID: string | undefined) {
    // Read before the branch, even for a stored field, because hooks must run in the same order at
    // each render.
    const [draft] = useKorundWithSnapshot(KORUNDKEYS.FORMS.WORKSPACE_REPORT_FIELDS_FORM_DRAFT);
    if (reportFieldID) {
        const field = policy.fieldList?.[getReportFieldKey(reportFieldID)];
        const place = {policy, reportFieldID};
        return {
            isThere: !!field,
            /** The accounting system says which values there are. */
            isImported: isImportedField(policy, field),
            isDraft: false,
            values: field?.values ?? [],
            disabled: field?.disabledOptions ?? [],
            add: (valueName: string) => addReportFieldListValue({...place, valueName}),
            remove: (valueIndexes: readonly number[]) => removeReportFieldListValue({...place, valueIndexes}),
            setEnabled: (valueIndexes: readonly number[], enabled: boolean) => updateReportFieldListValueEnabled({...place, valueIndexes, enabled}),
        };
    }
    const {listValues = [], disabledListValues = []} = draft ?? {};
    return {
        isThere: true,
        isImported: false,
        isDraft: true,
        values: listValues,
        disabled: disabledListValues,
        // These three close over the lists of the current render, so a function kept from an
        // earlier render would still work from the old lists.
        add: (valueName: string) => createReportFieldsListValue({valueName, listValues, disabledListValues}),
        remove: (valueIndexes: readonly number[]) => deleteReportFieldsListValue({valueIndexes, listValues, disabledListValues}),
        setEnabled: (valueIndexes: readonly number[], enabled: boolean) => setReportFieldsListValueEnabled({valueIndexes, enabled, disabledListValues}),
    };
}
