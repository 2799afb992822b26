/*
 * Chooses the starting text of a report field by the field's type.
 */
import {CONST} from '@/CONST';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PolicyReportField} from '@/types';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

/** What a report begins with in this field. */
export function getReportFieldInitialValue(field: Maybe<PolicyReportField>): string {
    if (field?.type === DATE) {
        return translateLocal('common.currentDate');
    }
    // A list's own value is skipped in favour of its default; for other types an empty value is
    // kept.
    return (field?.type === LIST ? undefined : field?.value) ?? field?.defaultValue ?? '';
}
