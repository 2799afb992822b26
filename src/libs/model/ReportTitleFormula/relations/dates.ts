import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Policy, Report, Transaction} from '@/types';
import {getDatesOfExpenses, getReportingPeriod, type ReportingPeriod} from '../facts/dates';

/**
 * A report's expenses.
 *
 * @param changed an expense as it is about to be
 */
export function getExpensesOf(reportID: string, changed?: Transaction): readonly Transaction[] {
    const others = getReportTransactions(reportID).filter(({transactionID}) => transactionID !== changed?.transactionID);
    return changed?.transactionID && changed.reportID === reportID ? [...others, changed] : others;
}

/** The period of a workspace's scheduled submission that a moment falls in, by the device's clock. */
export function getAutoReportingDates(policy: Maybe<Policy>, report: Maybe<Report>, date = new Date()): ReportingPeriod {
    return getReportingPeriod(policy, date, () => (report?.reportID ? getDatesOfExpenses(getExpensesOf(report.reportID), date)[0] : undefined));
}
