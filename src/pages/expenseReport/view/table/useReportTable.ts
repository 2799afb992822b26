import {useState} from 'react';
import {CONST} from '@/CONST';
import {getColumnSizes} from '@/components/expenses/table';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getReportLayoutGroupBy} from '@/libs/actions/ReportLayout';
import {
    getExpenseActions,
    groupTransactionsByCategory,
    groupTransactionsByTag,
    shouldShowTransactionYear,
    shouldWaitForTransactions,
    sortReportTransactions,
    type TableSorting,
} from '@/libs/model/MoneyRequestReportUtils';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {getColumnsToShow, isTransactionAmountTooLong} from '@/libs/model/SearchUIUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Report, Transaction} from '@/types';

const {TABLE_COLUMNS, SORT_ORDER} = CONST.SEARCH;
const OLDEST_FIRST: TableSorting = {sortBy: TABLE_COLUMNS.DATE, sortOrder: SORT_ORDER.ASC};

export const listSelectableIDs = (expenses: readonly Transaction[]): string[] =>
    expenses.flatMap((expense) => (isTransactionPendingDelete(expense) ? [] : expense.transactionID));

/** The expenses of a report in the order and the groups of its table. */
export function useReportTable({reportID, type, currency}: Report, isOpening: boolean) {
    const {localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    const [sorting, setSorting] = useState(OLDEST_FIRST);

    const expenses = useComputed(
        () => getReportTransactions(reportID).filter((expense) => isOffline || !isTransactionPendingDelete(expense)),
        [reportID, isOffline],
    );
    const actions = useComputed(() => Object.fromEntries(getExpenseActions(reportID)), [reportID]);
    const isWaiting = useComputed(() => {
        if (getReportTransactions(reportID).length > 0) {
            return false;
        }
        // Expenses may add up to nothing, so the total alone doesn't tell that some are to come.
        const report = getReport(reportID);
        return shouldWaitForTransactions(report, [], getReportMetadata(reportID)) || (isOpening && !!report?.transactionCount);
    }, [reportID, isOpening]);
    const isGroupedByTag = useComputed(
        () => getReportLayoutGroupBy(Korund.get(KORUNDKEYS.NVP_REPORT_LAYOUT_GROUP_BY)) === CONST.REPORT_LAYOUT.GROUP_BY.TAG,
        [],
    );

    const {sorted, groups} = useComputed(() => {
        const report = {reportID, type, currency};
        const inOrder = sortReportTransactions(expenses, sorting, report, localeCompare);
        const all = isExpenseReport(report) ? (isGroupedByTag ? groupTransactionsByTag : groupTransactionsByCategory)(inOrder, report, localeCompare) : [];
        // One head that says "none" above all rows would tell nothing.
        return {sorted: inOrder, groups: all.some(({groupKey}) => groupKey) ? all : undefined};
    }, [expenses, sorting, reportID, type, currency, isGroupedByTag, localeCompare]);

    const hasComments = Object.values(actions).some(({childVisibleActionCount}) => childVisibleActionCount);
    const layout = useComputed(
        () => ({
            columns: getColumnsToShow(undefined, expenses, {isExpenseReportView: true}).filter((column) => hasComments || column !== TABLE_COLUMNS.COMMENTS),
            sizes: getColumnSizes({shouldShowYear: expenses.some(shouldShowTransactionYear), isAmountColumnWide: expenses.some(isTransactionAmountTooLong)}),
        }),
        [expenses, hasComments],
    );
    const selectableIDs = useComputed(() => listSelectableIDs(expenses), [expenses]);

    return {expenses, sorted, groups, actions, layout, selectableIDs, isGroupedByTag, isWaiting, sorting, setSorting};
}

export type ReportTable = ReturnType<typeof useReportTable>;
export type TableLayout = ReportTable['layout'];
