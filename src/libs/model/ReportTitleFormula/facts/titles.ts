import {CONST} from '@/CONST';
import {getBase62ReportID} from '@/libs/model/ReportUtils/facts/base62';
import {getSpendOfReport} from '@/libs/model/ReportUtils/facts/expenses';
import {getHumanReadableStatus} from '@/libs/model/ReportUtils/facts/states';
import type {Maybe, PersonalDetails, Policy, Report, Transaction} from '@/types';
import {formatDate, getDatesOfExpenses, getReportingPeriod} from './dates';
import {applyFunction, FORMULA_PART_TYPES, type FormulaPart, parse} from './syntax';

/** What a title is made of. The app and the server each fill this from their own records. */
export type TitleSources = {
    report: Report;
    policy?: Maybe<Policy>;
    submitter?: Maybe<PersonalDetails>;
    manager?: Maybe<PersonalDetails>;
    now: Date;
    getExpenses: () => readonly Transaction[];
    countExpenses: () => number;
    /** When the report's first entry was made. */
    getBeginning: () => string | undefined;
    /** An amount without its sign, in the wanted currency if one is named. Nothing where it can't be converted. */
    formatAmount: (amount: number | undefined, currency: string | undefined, displayCurrency?: string) => string | undefined;
    /** Nobody knows the report's total yet, which is not the same as 0. */
    isTotalUnknown?: boolean;
    /** What fields and the user's parts stand for. Without it they stay as they were written. */
    readOther?: (part: FormulaPart) => string | undefined;
};

/** Written in place of a currency: the bare number. */
export const WITHOUT_SYMBOL = 'NOSYMBOL';

const {TYPE, UNSUPPORTED_TYPE} = CONST.REPORT;

/** Everybody sees the same title, so these are English. */
const TYPE_LABELS = new Map<string, string>([
    [TYPE.EXPENSE, 'Expense Report'],
    [TYPE.INVOICE, 'Invoice'],
    [TYPE.CHAT, 'Chat'],
    [UNSUPPORTED_TYPE.BILL, 'Bill'],
    [UNSUPPORTED_TYPE.PAYCHECK, 'Paycheck'],
    [TYPE.IOU, 'IOU'],
    [TYPE.TASK, 'Task'],
    ['trip', 'Trip'],
]);

const UNKNOWN_TOTAL = 'Pending...';

/** A path's first word, and the rest. A format may hold ":" itself, so it is the rest put together again. */
export function readPath([first = '', ...rest]: readonly string[]) {
    return {word: first.toLowerCase(), rest, format: rest.join(':')};
}

export function getPersonValue(person: Maybe<PersonalDetails>, word: string, policy: Maybe<Policy>): string | undefined {
    const employee = person?.login ? policy?.employeeList?.[person.login] : undefined;
    switch (word) {
        case 'firstname':
            return person?.firstName || person?.login;
        case 'lastname':
            return person?.lastName || person?.login;
        case 'fullname':
            return person?.displayName || person?.login;
        case 'email':
            return person?.login;
        case 'userid':
        case 'customfield1':
            return employee?.employeeUserID;
        case 'payrollid':
        case 'customfield2':
            return employee?.employeePayrollID;
        default:
            return undefined;
    }
}

function getSubmissionValue(path: readonly string[], {manager, policy, report, submitter}: TitleSources): string | undefined {
    const {word, rest, format} = readPath(path);
    switch (word) {
        case 'from':
            return getPersonValue(submitter, readPath(rest).word, policy);
        case 'to':
            return getPersonValue(manager, readPath(rest).word, policy);
        case 'date':
            return formatDate(report.created, format);
        default:
            return undefined;
    }
}

function getAutoReportingValue(path: readonly string[], {getExpenses, now, policy}: TitleSources): string | undefined {
    const {word, format} = readPath(path);
    if (word !== 'start' && word !== 'end') {
        return undefined;
    }
    const {startDate, endDate} = getReportingPeriod(policy, now, () => getDatesOfExpenses(getExpenses(), now)[0]);
    const date = word === 'start' ? startDate : endDate;
    return date && !Number.isNaN(date.getTime()) ? formatDate(date.toISOString(), format) : undefined;
}

function getReportValue(path: readonly string[], sources: TitleSources): string | undefined {
    const {report, policy, now, formatAmount, getExpenses, isTotalUnknown} = sources;
    const {word, rest, format} = readPath(path);
    switch (word) {
        case 'id':
            return getBase62ReportID(report.reportID);
        case 'status':
            return report.statusNum === undefined ? undefined : getHumanReadableStatus(report.statusNum);
        case 'expensescount':
            return String(sources.countExpenses());
        case 'type':
            return report.type && (TYPE_LABELS.get(report.type.toLowerCase()) ?? report.type);
        case 'startdate':
            return formatDate(getDatesOfExpenses(getExpenses(), now)[0], format);
        case 'enddate':
            return formatDate(getDatesOfExpenses(getExpenses(), now).at(-1), format);
        case 'total':
            return isTotalUnknown ? UNKNOWN_TOTAL : formatAmount(report.total, report.currency, format);
        case 'reimbursable':
            return isTotalUnknown ? UNKNOWN_TOTAL : formatAmount(getSpendOfReport(report).reimbursableSpend, report.currency, format);
        case 'currency':
            return report.currency;
        case 'policyname':
        case 'workspacename':
            return policy?.name;
        case 'created':
            return formatDate(sources.getBeginning(), format);
        case 'submit':
            return getSubmissionValue(rest, sources);
        case 'autoreporting':
            return getAutoReportingValue(rest, sources);
        default:
            return undefined;
    }
}

/** What can't be filled in stays as it was written; only what is told of a submission is empty before there is one. */
function getValue(part: FormulaPart, sources: TitleSources): string {
    const {type, definition, fieldPath} = part;
    if (type !== FORMULA_PART_TYPES.REPORT) {
        return type === FORMULA_PART_TYPES.FREETEXT ? definition : (sources.readOther?.(part) ?? definition);
    }
    return getReportValue(fieldPath, sources) || (readPath(fieldPath).word === 'submit' ? '' : definition);
}

/** The title that a formula gives a report. */
export function fillFormula(formula: Maybe<string>, sources: TitleSources): string {
    return parse(formula)
        .map((part) => part.functions.reduce(applyFunction, getValue(part, sources)))
        .join('');
}
