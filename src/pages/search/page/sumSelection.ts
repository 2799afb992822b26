import {findSearchedReport} from '@/libs/actions/Search';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import type {SelectedTransactions} from '@/types';

type Sum = {count: number; total: number; currency: string | undefined};

/** As the row shows it: expense reports, and expenses on none, store what was spent below zero. */
function toSpent(amount: number, reportID: string | undefined): number {
    return isExpenseUnreported({reportID}) || isExpenseReport(findSearchedReport(reportID)) ? -amount : Math.abs(amount);
}

/** No total when the ticked expenses have no currency in common. */
export function sumSelection(selection: SelectedTransactions): Partial<Sum> {
    const entries = Object.entries(selection).filter(([key, {reportID}]) => key !== reportID);
    const currencies = new Set(entries.map(([, entry]) => entry.groupCurrency ?? entry.currency));
    const total = entries.reduce((sum, [, {groupAmount, amount, reportID}]) => sum + toSpent(groupAmount ?? amount, reportID), 0);
    return {count: entries.length, ...(currencies.size === 1 && {total, currency: [...currencies][0]})};
}
