import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils/facts/states';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, PersonalDetails, Policy, Report, Transaction} from '@/types';
import type {FormulaPart} from '../facts/syntax';
import {FORMULA_PART_TYPES} from '../facts/syntax';
import {fillFormula, readPath} from '../facts/titles';
import {getExpensesOf} from '../relations/dates';
import {formatAmount} from './formats';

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

/** The title that a formula gives a report. */
export function compute(formula: Maybe<string>, context: FormulaContext | undefined): string {
    if (!context) {
        return '';
    }
    const {report, policy, transaction, isTotalUnknown, submitterPersonalDetails, managerPersonalDetails} = context;
    return fillFormula(formula, {
        report,
        policy,
        isTotalUnknown,
        formatAmount,
        submitter: submitterPersonalDetails,
        manager: managerPersonalDetails,
        now: new Date(),
        getExpenses: () => getExpensesOf(report.reportID, transaction),
        countExpenses: () => countExpenses(context),
        getBeginning: () => getOldestActionTime(report.reportID),
    });
}

/** Whether the formula asks for an amount in another currency. */
export function requiresBackendComputation(parts: readonly FormulaPart[], context?: FormulaContext): boolean {
    return parts.some(({type, fieldPath}) => {
        const {word, format} = readPath(fieldPath);
        const isAmount = type === FORMULA_PART_TYPES.REPORT && (word === 'total' || word === 'reimbursable');
        return !!context && isAmount && formatAmount(context.report.total, context.report.currency, format) === undefined;
    });
}
