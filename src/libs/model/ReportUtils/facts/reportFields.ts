import {CONST} from '@/CONST';
import type {Maybe, Policy, PolicyReportField, Report, ReportViolations} from '@/types';
import {isInvoiceReport} from './kinds';
import {isClosedReport, isPaid, isReportApproved} from './states';

const {FIELD_REQUIRED} = CONST.REPORT_VIOLATIONS;

/** The key of a report field. One serves the list of a workspace and those of its reports. */
export function getReportFieldKey(fieldID: string | undefined): string {
    return fieldID ?? '';
}

export function isReportFieldOfTypeTitle(field: Maybe<Pick<PolicyReportField, 'fieldID'>>): boolean {
    return field?.fieldID === CONST.POLICY.FIELDS.FIELD_LIST_TITLE;
}

/** The field whose default value is the formula for the titles of reports. */
export function getTitleReportField(fieldList: Maybe<Record<string, PolicyReportField>>): PolicyReportField | undefined {
    return Object.values(fieldList ?? {}).find(isReportFieldOfTypeTitle);
}

/** The title has its place above the fields, and a list without a value or anything to choose would be a dead end. */
export function shouldHideSingleReportField(field: PolicyReportField): boolean {
    const hasChoices = !!field.values?.some((_value, index) => !field.disabledOptions?.[index]);
    return isReportFieldOfTypeTitle(field) || (field.type === CONST.REPORT_FIELD_TYPES.LIST && !hasChoices && !field.value);
}

/** What somebody still has to fill in. A date begins with the report's own, and a formula fills itself in. */
export function listMissingFields(report: Pick<Report, 'fieldList'>, policy: Maybe<Policy>): PolicyReportField[] {
    const {DATE, FORMULA} = CONST.REPORT_FIELD_TYPES;
    const isMissing = (field: PolicyReportField) => {
        const value = report.fieldList?.[getReportFieldKey(field.fieldID)]?.value ?? field.defaultValue;
        return !value && !field.deletable && field.type !== DATE && field.type !== FORMULA && !shouldHideSingleReportField(field);
    };
    const asked = policy?.areReportFieldsEnabled ? Object.values(policy.fieldList ?? {}) : [];
    return asked.filter((field) => field.target === CONST.REPORT.TYPE.EXPENSE && isMissing(field));
}

/** A paid report keeps the fields that it had. Any other follows its workspace, with its own values. */
export function getAvailableReportFields(report: Maybe<Report>, policyFields: readonly PolicyReportField[]): PolicyReportField[] {
    const ownFields = Object.values(report?.fieldList ?? {});
    if (isPaid(report)) {
        return ownFields;
    }
    const ofPolicy = policyFields.map((field) => {
        const own = report?.fieldList?.[getReportFieldKey(field.fieldID)];
        return own ? {...own, disabledOptions: field.disabledOptions, values: field.values} : field;
    });
    return [...ofPolicy, ...ownFields.filter((own) => !policyFields.some(({fieldID}) => fieldID === own.fieldID))];
}

export function isReportFieldDisabled(report: Maybe<Report>, field: Maybe<PolicyReportField>, policy: Maybe<Policy>): boolean {
    const isAdmin = policy?.role === CONST.POLICY.ROLE.ADMIN && policy.id === report?.policyID;
    if (isInvoiceReport(report) || (!isAdmin && (isPaid(report) || isClosedReport(report) || isReportApproved({report})))) {
        return true;
    }
    return isReportFieldOfTypeTitle(field) ? !field?.deletable : field?.type === CONST.REPORT_FIELD_TYPES.FORMULA;
}

/** Until the server has judged the report, a default value counts as a value. */
export function getFieldViolation(violations: Maybe<ReportViolations>, field: Maybe<PolicyReportField>): typeof FIELD_REQUIRED | undefined {
    if (!field) {
        return undefined;
    }
    const isMissing = violations ? violations[FIELD_REQUIRED]?.[field.fieldID] || !field.value : !field.value && !field.defaultValue;
    return isMissing ? FIELD_REQUIRED : undefined;
}
