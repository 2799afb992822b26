/*
 * Sorts a report's expenses for a table by the chosen column, and tells whether an expense's date
 * needs its year. Each value is read once before sorting and carried along with the expense, then
 * dropped again. The sort runs on this mapped array, so the caller's list keeps its order.
 */
import {CONST} from '@/CONST';
import {isExpenseReport} from '@/libs/model/ReportUtils/facts/kinds';
import {compareValues} from '@/libs/model/SearchUIUtils/facts/compareValues';
import {getAmount, getCategory, getCreated, getDescription, getTag} from '@/libs/model/TransactionUtils/facts/fields';
import {getMerchant} from '@/libs/model/TransactionUtils/relations/merchant';
import {doesDateBelongToAPastYear} from '@/libs/text/DateUtils';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Report, SearchColumnType, SearchSortOrder, Transaction} from '@/types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

export type TableSorting = {sortBy: SearchColumnType; sortOrder: SearchSortOrder};

/** By what an expense is sorted in a column. */
export function getTransactionValue(transaction: Transaction, column: SearchColumnType, report: Maybe<Report>): unknown {
    switch (column) {
        case COLUMN.DATE:
            return getCreated(transaction);
        case COLUMN.MERCHANT:
            return getMerchant(transaction);
        case COLUMN.CATEGORY:
            return getCategory(transaction);
        case COLUMN.TAG:
            return getTag(transaction);
        case COLUMN.TOTAL_AMOUNT:
            return getAmount(transaction, isExpenseReport(report), transaction.reportID === CONST.REPORT.UNREPORTED_REPORT_ID);
        case COLUMN.DESCRIPTION:
            // The markup is removed first, so that tags don't influence the order.
            return Parser.htmlToText(getDescription(transaction));
        default:
            // Other columns are read as a property with the column's own name, which gives
            // undefined if the expense has none.
            return Reflect.get(transaction, column);
    }
}

/** A refund is less than any expense. Equal ones stay in the order in which they were made. */
export function sortReportTransactions(
    transactions: readonly Transaction[],
    {sortBy, sortOrder}: TableSorting,
    report: Maybe<Report>,
    localeCompare: (first: string, second: string) => number,
): Transaction[] {
    // Ties are broken by the time of insertion and then by the ID, compared as plain strings. An
    // expense without that time gets "~", which sorts after digits and letters, so it comes last
    // among its equals. This tie-break ignores sortOrder and stays the same in both directions.
    return transactions
        .map((transaction) => ({
            transaction,
            value: getTransactionValue(transaction, sortBy, report),
            made: `${transaction.inserted ?? '~'} ${transaction.transactionID}`,
        }))
        .sort((first, second) => compareValues(first.value, second.value, sortOrder, sortBy, localeCompare, true) || (first.made < second.made ? -1 : 1))
        .map(({transaction}) => transaction);
}

export function shouldShowTransactionYear(transaction: Transaction): boolean {
    return doesDateBelongToAPastYear(getCreated(transaction));
}
