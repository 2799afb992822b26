import {CONST} from '@/CONST';
import {getBase62ReportID} from '@/libs/model/ReportUtils/facts/base62';
import {getMoneyRequestSpendBreakdown} from '@/libs/model/ReportUtils/relations/totals';
import {getHumanReadableStatus} from '@/libs/model/ReportUtils/texts/status';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, PersonalDetails, Policy, Report, Transaction} from '@/types';
import type {FormulaPart} from '../facts/syntax';
import {applyFunction, FORMULA_PART_TYPES, parse} from '../facts/syntax';
import {getAutoReportingDates, getExpenseDates} from '../relations/dates';
import {formatAmount, formatDate} from './formats';

export type FormulaContext = {
    report: Report;
    policy?: Maybe<Policy>;
    /** An expense as it is about to be. */
    transaction?: Transaction;
    /** The report's expenses. Without them, the number that the report itself states is taken. */
    reportTransactions?: readonly Transaction[];
    /** Nobody knows the report's total yet, which is not the same as 0. */
    isTotalUnknown?: boolean;
    submitterPersonalDetails?: Maybe<PersonalDetails>;
    managerPersonalDetails?: Maybe<PersonalDetails>;
};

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
function readPath([first = '', ...rest]: readonly string[]) {
    return {word: first.toLowerCase(), rest, format: rest.join(':')};
}

function getPersonValue(person: Maybe<PersonalDetails>, word: string, policy: Maybe<Policy>): string | undefined {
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

function getSubmissionValue(path: readonly string[], context: FormulaContext): string | undefined {
    const {word, rest, format} = readPath(path);
    switch (word) {
        case 'from':
            return getPersonValue(context.submitterPersonalDetails, readPath(rest).word, context.policy);
        case 'to':
            return getPersonValue(context.managerPersonalDetails, readPath(rest).word, context.policy);
        case 'date':
            return formatDate(context.report.created, format);
        default:
            return undefined;
    }
}

function getAutoReportingValue(path: readonly string[], {policy, report}: FormulaContext): string | undefined {
    const {word, format} = readPath(path);
    if (word !== 'start' && word !== 'end') {
        return undefined;
    }
    const {startDate, endDate} = getAutoReportingDates(policy, report);
    const date = word === 'start' ? startDate : endDate;
    return date && !Number.isNaN(date.getTime()) ? formatDate(date.toISOString(), format) : undefined;
}

function countExpenses({report, reportTransactions}: FormulaContext): number {
    if (!report.reportID) {
        return 0;
    }
    return reportTransactions?.filter((expense) => !isTransactionPendingDelete(expense)).length ?? report.transactionCount ?? 0;
}

function getOldestActionTime(reportID: string): string | undefined {
    return Object.values(getAllReportActions(reportID))
        .map((action) => action?.created)
        .filter(Boolean)
        .sort()[0];
}

function getReportValue(path: readonly string[], context: FormulaContext): string | undefined {
    const {report, policy, transaction} = context;
    const {word, rest, format} = readPath(path);
    switch (word) {
        case 'id':
            return getBase62ReportID(Number(report.reportID));
        case 'status':
            return report.statusNum === undefined ? undefined : getHumanReadableStatus(report.statusNum);
        case 'expensescount':
            return String(countExpenses(context));
        case 'type':
            return report.type && (TYPE_LABELS.get(report.type.toLowerCase()) ?? report.type);
        case 'startdate':
            return formatDate(getExpenseDates(report.reportID, transaction)[0], format);
        case 'enddate':
            return formatDate(getExpenseDates(report.reportID, transaction).pop(), format);
        case 'total':
            return context.isTotalUnknown ? UNKNOWN_TOTAL : formatAmount(report.total, report.currency, format);
        case 'reimbursable':
            return context.isTotalUnknown ? UNKNOWN_TOTAL : formatAmount(getMoneyRequestSpendBreakdown(report).reimbursableSpend, report.currency, format);
        case 'currency':
            return report.currency;
        case 'policyname':
        case 'workspacename':
            return policy?.name;
        case 'created':
            return formatDate(getOldestActionTime(report.reportID), format);
        case 'submit':
            return getSubmissionValue(rest, context);
        case 'autoreporting':
            return getAutoReportingValue(rest, context);
        default:
            return undefined;
    }
}

/** What can't be filled in stays as it was written; only what is told of a submission is empty before there is one. */
function getValue({type, definition, fieldPath}: FormulaPart, context: FormulaContext): string {
    if (type !== FORMULA_PART_TYPES.REPORT) {
        return definition;
    }
    return getReportValue(fieldPath, context) || (readPath(fieldPath).word === 'submit' ? '' : definition);
}

/** The title that a formula gives a report. */
export function compute(formula: Maybe<string>, context: FormulaContext | undefined): string {
    if (!context) {
        return '';
    }
    return parse(formula)
        .map((part) => part.functions.reduce(applyFunction, getValue(part, context)))
        .join('');
}

/** Whether the formula asks for an amount in another currency. */
export function requiresBackendComputation(parts: readonly FormulaPart[], context?: FormulaContext): boolean {
    return parts.some(({type, fieldPath}) => {
        const {word, format} = readPath(fieldPath);
        const isAmount = type === FORMULA_PART_TYPES.REPORT && (word === 'total' || word === 'reimbursable');
        return !!context && isAmount && formatAmount(context.report.total, context.report.currency, format) === undefined;
    });
}
