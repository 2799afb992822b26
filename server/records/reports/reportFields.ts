import {format, parseISO} from 'date-fns';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {applyFunction, FORMULA_PART_TYPES, type FormulaPart, parse} from '@/libs/model/ReportTitleFormula/facts/syntax';
import {getBase62ReportID} from '@/libs/model/ReportUtils/facts/base62';
import {getReportFieldKey, getTitleReportField, isReportFieldOfTypeTitle, shouldHideSingleReportField} from '@/libs/model/ReportUtils/facts/reportFields';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import {getCreatedDay} from '@/libs/model/TransactionUtils/facts/fields';
import type {Policy, PolicyReportField, Report, Transaction} from '@/types';
import type {Records} from '../Records';
import {formatMoney, getAmountDue, toStoredAmount} from './moneyReports';

// What a workspace asks of its reports besides expenses, and what it calls them.

const {REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {DATE, FORMULA} = CONST.REPORT_FIELD_TYPES;
const {FIELD_REQUIRED} = CONST.REPORT_VIOLATIONS;
const {STATUS_NUM, TYPE} = CONST.REPORT;

/** What a report is called as long as nobody has said how. */
const USUAL_NAME = /^Expense Report \d{4}-\d\d-\d\d$/;

type Subject = {records: Records; report: Report; policy: Policy; expenses: readonly Transaction[]};

/** People write "YYYY-MM-DD" and mean the year and the day of the month. */
function formatDay(day: string | undefined, pattern: string): string {
    try {
        return day ? format(parseISO(day.slice(0, 10)), pattern.replace(/[YD]/g, (letter) => letter.toLowerCase()) || CONST.DATE.FNS_FORMAT_STRING) : '';
    } catch {
        return '';
    }
}

function describePerson({records, policy}: Subject, accountID: number | null | undefined, word: string): string {
    const {displayName = '', firstName = '', lastName = '', login = ''} = accountID ? records.store.getDetails(accountID) : {};
    const {employeeUserID = '', employeePayrollID = ''} = policy.employeeList?.[login] ?? {};
    const values: Record<string, string> = {
        ...{firstname: firstName || login, lastname: lastName || login, fullname: displayName || login, email: login},
        ...{userid: employeeUserID, customfield1: employeeUserID, payrollid: employeePayrollID, customfield2: employeePayrollID},
    };
    return Object.hasOwn(values, word) ? (values[word] ?? '') : '';
}

function getStatusName({statusNum}: Report): string {
    const name = Object.entries(STATUS_NUM).find(([, value]) => value === statusNum)?.[0] ?? '';
    return name.slice(0, 1) + name.slice(1).toLowerCase();
}

function getReportValue(subject: Subject, [head = '', ...rest]: readonly string[]): string {
    const {expenses, policy, report} = subject;
    const {currency = policy.outputCurrency, created = '', total = 0} = report;
    const pattern = rest.join(':');
    const days = expenses.map((expense) => getCreatedDay(expense)).toSorted();
    switch (head.toLowerCase()) {
        case 'id':
            return getBase62ReportID(Number(report.reportID));
        case 'type':
            return 'Expense Report';
        case 'status':
            return getStatusName(report);
        case 'expensescount':
            return String(expenses.length);
        case 'startdate':
            return formatDay(days[0] ?? created, pattern);
        case 'enddate':
            return formatDay(days.at(-1) ?? created, pattern);
        case 'created':
            return formatDay(created, pattern);
        case 'total':
            return formatMoney(Math.abs(toStoredAmount(report, total)), currency);
        case 'reimbursable':
            return formatMoney(Math.abs(getAmountDue(report)), currency);
        case 'currency':
            return currency;
        case 'policyname':
        case 'workspacename':
            return policy.name;
        case 'submit':
            return describePerson(subject, rest[0]?.toLowerCase() === 'to' ? report.managerID : report.ownerAccountID, rest[1]?.toLowerCase() ?? '');
        default:
            return '';
    }
}

function getValue(subject: Subject, {definition, fieldPath, type}: FormulaPart): string {
    if (type === FORMULA_PART_TYPES.REPORT) {
        return getReportValue(subject, fieldPath);
    }
    if (type === FORMULA_PART_TYPES.FIELD) {
        const named = Object.values(subject.report.fieldList ?? {}).find(({name}) => name.toLowerCase() === fieldPath.join(':').trim().toLowerCase());
        return named && named.type !== FORMULA ? (named.value ?? named.defaultValue ?? '') : '';
    }
    return type === FORMULA_PART_TYPES.USER ? describePerson(subject, subject.report.ownerAccountID, fieldPath[0]?.toLowerCase() ?? '') : definition;
}

function computeFormula(subject: Subject, formula: string | undefined): string {
    return parse(formula)
        .map((part) => part.functions.reduce(applyFunction, getValue(subject, part)))
        .join('')
        .trim();
}

/** What stands in a field until somebody changes it. What a formula says changes with the report. */
function getFieldValue(subject: Subject, field: PolicyReportField): string {
    if (field.type === FORMULA) {
        return computeFormula(subject, field.defaultValue);
    }
    const own = subject.report.fieldList?.[getReportFieldKey(field.fieldID)];
    return own?.value ?? (field.type === DATE ? (subject.report.created ?? '').slice(0, 10) : (field.defaultValue ?? ''));
}

function refreshFields(subject: Subject): void {
    const {policy, records, report} = subject;
    const asked = Object.values(policy.areReportFieldsEnabled ? (policy.fieldList ?? {}) : {}).filter(
        (field) => !isReportFieldOfTypeTitle(field) && field.target === TYPE.EXPENSE,
    );
    const values = asked.map((field) => ({field, key: getReportFieldKey(field.fieldID), value: getFieldValue(subject, field)}));
    const changed = values.filter(({key, value}) => value && value !== report.fieldList?.[key]?.value);
    if (changed.length > 0) {
        const fieldList = Object.fromEntries(changed.map(({field, key, value}) => [key, {...field, value}]));
        records.merge(memberKey(REPORT, report.reportID), {fieldList});
    }
    const missing = values.filter(({field, value}) => !value && !field.deletable && field.type !== FORMULA && !shouldHideSingleReportField(field));
    const violationsKey = memberKey(REPORT_VIOLATIONS, report.reportID);
    const before = Object.keys(records.store.get(violationsKey)?.[FIELD_REQUIRED] ?? {});
    const gone = before.filter((fieldID) => !missing.some(({field}) => field.fieldID === fieldID));
    if (gone.length > 0 || missing.length > before.length) {
        const marks = [...missing.map(({field}) => [field.fieldID, true]), ...gone.map((fieldID) => [fieldID, null])];
        records.merge(violationsKey, {[FIELD_REQUIRED]: Object.fromEntries(marks)});
    }
}

/** A report keeps its own copy of the workspace's title field, until somebody gives it a title by hand. */
function refreshTitle(subject: Subject): void {
    const {policy, records, report} = subject;
    const field = getTitleReportField(policy.fieldList);
    const pairsKey = memberKey(REPORT_NAME_VALUE_PAIRS, report.reportID);
    const followed = records.store.get(pairsKey)?.ledgerra_text_title;
    const isUsual = !field?.defaultValue || field.defaultValue === CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN;
    if (!field || !(followed || (!isUsual && USUAL_NAME.test(report.reportName ?? '')))) {
        return;
    }
    if (followed?.defaultValue !== field.defaultValue) {
        records.merge(pairsKey, {ledgerra_text_title: field});
    }
    const reportName = computeFormula(subject, field.defaultValue).slice(0, CONST.REPORT_NAME_LIMIT);
    if (reportName && reportName !== report.reportName) {
        records.merge(memberKey(REPORT, report.reportID), {reportName});
    }
}

/** Works out anew what a report's fields say, which of them are missing, and what it is called. Paid ones stay as they are. */
export function refreshReportFields(records: Records, report: Report, policy: Policy | undefined, expenses: readonly Transaction[]): void {
    if (policy && report.type === TYPE.EXPENSE && !isPaid(report)) {
        refreshFields({records, report, policy, expenses});
        refreshTitle({records, report: records.store.getReport(report.reportID) ?? report, policy, expenses});
    }
}

/** A title by hand stays, whatever the workspace says later. */
export function nameByHand(records: Records, reportID: string, reportName: string): void {
    const pairsKey = memberKey(REPORT_NAME_VALUE_PAIRS, reportID);
    if (records.store.get(pairsKey)?.ledgerra_text_title) {
        records.merge(pairsKey, {ledgerra_text_title: null});
    }
    records.merge(memberKey(REPORT, reportID), {reportName});
}
