/*
 * Picks the report fields to show, sorts them and gives each its value, its lock and its violation
 * text. The result is empty when the workspace has fields turned off or the report is of another
 * kind.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    getAvailableReportFields,
    getFieldViolation,
    getFieldViolationTranslation,
    getReportFieldKey,
    isInvoiceReport,
    isPaidGroupPolicyExpenseReport,
    isReportFieldDisabled,
    isReportFieldDisabledForUser,
    isReportFieldOfTypeTitle,
    shouldHideSingleReportField,
} from '@/libs/model/ReportUtils';
import {getMember} from '@/libs/records/getMember';
import type {Maybe, Policy, Report} from '@/types';

/** The rows in which a report is asked for more than its expenses. */
export function listReportFields(report: Report, policy: Maybe<Policy>, isCombinedReport: boolean) {
    if (!policy?.areReportFieldsEnabled || !(isPaidGroupPolicyExpenseReport(report) || isInvoiceReport(report))) {
        return [];
    }
    // `filter` has already made a new array, so sorting in place does not reorder the caller's.
    // Fields without a weight count as 0.
    const fields = getAvailableReportFields(report, Object.values(policy.fieldList ?? {}))
        .filter((field) => field.target === report.type && !shouldHideSingleReportField(field))
        .sort((first, second) => (first.orderWeight ?? 0) - (second.orderWeight ?? 0));
    // Used only to detect a lone title field, which a combined report leaves out; disabled fields
    // are still returned below.
    const enabled = fields.filter((field) => !isReportFieldDisabled(report, field, policy) || field.type === CONST.REPORT_FIELD_TYPES.FORMULA);
    if (isCombinedReport && enabled.length === 1 && isReportFieldOfTypeTitle(enabled[0])) {
        return [];
    }
    const violations = getMember(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, report.reportID);
    return fields.map((field) => {
        const isFieldDisabled = isReportFieldDisabledForUser(report, field, policy);
        // A field that this user cannot change gets no violation, as they could not resolve it.
        const violation = isFieldDisabled ? undefined : getFieldViolation(violations, field);
        return {
            ...field,
            fieldValue: field.value ?? field.defaultValue,
            isFieldDisabled,
            fieldKey: getReportFieldKey(field.fieldID),
            violationTranslation: getFieldViolationTranslation(field, violation),
        };
    });
}
