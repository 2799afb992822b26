import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {formatDate, getDatesOfExpenses, parseFormulaDate} from '@/libs/model/ReportTitleFormula/facts/dates';
import {FORMULA_PART_TYPES, type FormulaPart} from '@/libs/model/ReportTitleFormula/facts/syntax';
import {fillFormula, getPersonValue, WITHOUT_SYMBOL} from '@/libs/model/ReportTitleFormula/facts/titles';
import {getReportFieldKey, getTitleReportField, isReportFieldOfTypeTitle, listMissingFields} from '@/libs/model/ReportUtils/facts/reportFields';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Policy, PolicyReportField, Report, Transaction} from '@/types';
import type {Records} from '../Records';
import {canConvert, convert} from './exchangeRates';
import {formatMoney, formatNumber, isWorkspaceReport} from './moneyReports';

// What a workspace asks of its reports besides expenses, and what it calls them.

const {REPORT, REPORT_NAME_VALUE_PAIRS, REPORT_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {DATE, FORMULA} = CONST.REPORT_FIELD_TYPES;
const {FIELD_REQUIRED} = CONST.REPORT_VIOLATIONS;
const {TYPE} = CONST.REPORT;

/** Titles that nobody has given by hand: the usual one, and those in which a formula was left as it stands. */
const MADE_BY_ITSELF = /^(Expense Report|Invoice) \d{4}-\d\d-\d\d$|\{report:/i;

type Subject = {records: Records; report: Report; policy: Policy; expenses: readonly Transaction[]; now: string};

/** Unlike devices, the server knows what an amount comes to in another currency. */
function formatAmount(amount: number | undefined, currency: string = CONST.CURRENCY.USD, displayCurrency = ''): string {
    const wanted = displayCurrency.trim().toUpperCase();
    const value = Math.abs(amount ?? 0);
    if (wanted === WITHOUT_SYMBOL) {
        return formatNumber(value, currency);
    }
    return !wanted || canConvert(currency, wanted) ? formatMoney(convert(value, currency, wanted || currency), wanted || currency) : '';
}

/** What other fields of the report say, and who has made it. */
function readOther({records, report, policy}: Subject, {type, fieldPath}: FormulaPart): string {
    if (type === FORMULA_PART_TYPES.USER) {
        return getPersonValue(records.store.getDetails(report.ownerAccountID ?? 0), fieldPath[0]?.toLowerCase() ?? '', policy) ?? '';
    }
    const named = Object.values(report.fieldList ?? {}).find(({name}) => name.toLowerCase() === fieldPath.join(':').trim().toLowerCase());
    return named && named.type !== FORMULA ? (named.value ?? named.defaultValue ?? '') : '';
}

/** A time as the clock of the report's owner shows it. Formulas write times by the clock of whoever fills them in, and here that is this server's. */
function toOwnersTime({records, report}: Subject, time: string): string {
    const timeZone = records.store.getDetails(report.ownerAccountID ?? 0).timezone?.selected;
    // Swedes write "2026-01-31 09:05:07".
    return new Date(parseStoredTime(time).toLocaleString('sv', {timeZone}).replace(' ', 'T')).toISOString();
}

/** What tells a report's period: its beginning, or a trip's last expense. It is often submitted, and mostly approved, in the next one. */
function getTimeOfPeriod({expenses, policy}: Subject, created: string): Date {
    const begun = parseFormulaDate(created);
    const isTrip = policy.autoReportingFrequency === CONST.POLICY.AUTO_REPORTING_FREQUENCIES.TRIP;
    const lastDay = isTrip ? getDatesOfExpenses(expenses, begun).at(-1) : undefined;
    return lastDay ? parseFormulaDate(lastDay) : begun;
}

function computeFormula(subject: Subject, formula: string | undefined): string {
    const {expenses, now, policy, records, report} = subject;
    const created = toOwnersTime(subject, report.created ?? now);
    const find = (accountID: number | null | undefined) => (accountID ? records.store.getDetails(accountID) : undefined);
    return fillFormula(formula, {
        policy,
        formatAmount,
        report: {...report, created},
        submitter: find(report.ownerAccountID),
        manager: find(report.managerID),
        now: getTimeOfPeriod(subject, created),
        getExpenses: () => expenses,
        countExpenses: () => expenses.length,
        getBeginning: () => created,
        readOther: (part) => readOther(subject, part),
    }).trim();
}

/** What stands in a field until somebody changes it. What a formula says changes with the report. */
function getFieldValue(subject: Subject, field: PolicyReportField): string {
    if (field.type === FORMULA) {
        return computeFormula(subject, field.defaultValue);
    }
    const own = subject.report.fieldList?.[getReportFieldKey(field.fieldID)];
    return own?.value ?? (field.type === DATE ? formatDate(toOwnersTime(subject, subject.report.created ?? subject.now)) : (field.defaultValue ?? ''));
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
    const missing = listMissingFields(records.store.getReport(report.reportID) ?? report, policy);
    const violationsKey = memberKey(REPORT_VIOLATIONS, report.reportID);
    const before = Object.keys(records.store.get(violationsKey)?.[FIELD_REQUIRED] ?? {});
    const gone = before.filter((fieldID) => !missing.some((field) => field.fieldID === fieldID));
    if (gone.length > 0 || missing.length > before.length) {
        const marks = [...missing.map((field) => [field.fieldID, true]), ...gone.map((fieldID) => [fieldID, null])];
        records.merge(violationsKey, {[FIELD_REQUIRED]: Object.fromEntries(marks)});
    }
}

/** A report keeps its own copy of the workspace's title field, until somebody gives it a title by hand. */
function refreshTitle(subject: Subject): void {
    const {policy, records, report} = subject;
    const field = getTitleReportField(policy.fieldList);
    const pairsKey = memberKey(REPORT_NAME_VALUE_PAIRS, report.reportID);
    const pairs = records.store.get(pairsKey);
    const followed = pairs?.ledgerra_text_title;
    if (!field?.defaultValue || !(followed || (!pairs && MADE_BY_ITSELF.test(report.reportName ?? '')))) {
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
export function refreshReportFields(records: Records, report: Report, policy: Policy | undefined, expenses: readonly Transaction[], now: string): void {
    if (!policy || isPaid(report)) {
        return;
    }
    if (report.type === TYPE.EXPENSE) {
        refreshFields({records, report, policy, expenses, now});
    }
    if (isWorkspaceReport(report)) {
        refreshTitle({records, report: records.store.getReport(report.reportID) ?? report, policy, expenses, now});
    }
}

/** The title that somebody has given a report by hand. Nothing where it follows the formula. */
export function findTitleByHand({store}: Records, {reportID, reportName}: Report): string | undefined {
    return store.get(memberKey(REPORT_NAME_VALUE_PAIRS, reportID))?.ledgerra_text_title ? undefined : reportName;
}

/** A title by hand stays, whatever the workspace says later. */
export function nameByHand(records: Records, reportID: string, reportName: string): void {
    records.merge(memberKey(REPORT_NAME_VALUE_PAIRS, reportID), {ledgerra_text_title: null});
    records.merge(memberKey(REPORT, reportID), {reportName});
}
