/*
 * Splits a report's expenses into groups by category or by tag, each with a subtotal in the
 * report's currency. The two exported grouping functions differ only in how they read a key and
 * turn it into a name, and groupBy does the rest. Expenses without a value share the empty key,
 * and their group is put last. Without a report there are no groups.
 */
import {CONST} from '@/CONST';
import {getDecodedCategoryName, isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {getAmount, getCategory, getCurrency, getTag, negate} from '@/libs/model/TransactionUtils/facts/fields';
import {isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import type {Maybe, Report, Transaction} from '@/types';

export type GroupedTransactions = {
    groupName: string;
    /** Empty for the expenses that have no value. */
    groupKey: string;
    transactions: Transaction[];
    /** What was spent, in the report's currency. */
    subTotalAmount: number;
    isExpanded: boolean;
};

type Compare = (first: string, second: string) => number;
type GroupedReport = Maybe<Pick<Report, 'currency'>>;

/**
 * Besides an absent or empty tag, the marker that search uses for an empty tag counts as missing.
 */
export const isTagMissing = (tag: string | undefined): boolean => !tag || tag === CONST.SEARCH.TAG_EMPTY_VALUE;

/** What was spent, in the currency of the report. Nothing until the server has converted it. */
export const getConvertedAmount = (transaction: Transaction): number => negate(transaction.convertedAmount ?? 0);

/** As the report's own total: without what is being deleted, and without new expenses that were refused. */
function calculateGroupTotal(transactions: readonly Transaction[], currency: string): number {
    // An expense in the report's currency adds its own amount, another one its converted amount.
    // If getAmount gives 1000 for the first and the second has a convertedAmount of -500, the
    // total is 1000 + 500 = 1500. One not yet converted adds 0.
    return transactions
        .filter((transaction) => !isTransactionPendingDelete(transaction) && !wasNeverMade(transaction))
        .reduce((total, transaction) => total + (getCurrency(transaction) === currency ? getAmount(transaction, true) : getConvertedAmount(transaction)), 0);
}

function sortGroupedTransactions(groups: GroupedTransactions[], compare: Compare): GroupedTransactions[] {
    // For an empty key against a filled one the subtraction gives 1 - 0 = 1, which moves the empty
    // one back. Otherwise it gives 0 and compare decides. The sort works in place on the array
    // that groupBy has just built.
    return groups.sort((first, second) => Number(!first.groupKey) - Number(!second.groupKey) || compare(first.groupKey, second.groupKey));
}

function groupBy(
    transactions: readonly Transaction[],
    report: GroupedReport,
    compare: Compare,
    getKey: (transaction: Transaction) => string,
    getName: (key: string) => string,
) {
    if (!report) {
        return [];
    }
    // Members keep the order of the input within their group; only the groups themselves are
    // sorted later.
    const byKey = new Map<string, Transaction[]>();
    for (const transaction of transactions) {
        const key = getKey(transaction);
        const members = byKey.get(key) ?? [];
        members.push(transaction);
        byKey.set(key, members);
    }
    // The empty key is also the name, so getName is not called for it. Expenses that the subtotal
    // leaves out are still listed as members.
    const groups = [...byKey].map(([groupKey, members]) => ({
        groupKey,
        groupName: groupKey && getName(groupKey),
        transactions: members,
        subTotalAmount: calculateGroupTotal(members, report.currency ?? ''),
        isExpanded: true,
    }));
    return sortGroupedTransactions(groups, compare);
}

export function groupTransactionsByCategory(transactions: readonly Transaction[], report: GroupedReport, compare: Compare): GroupedTransactions[] {
    // Whatever counts as a missing category is mapped to the empty key, so these expenses form one
    // group instead of several.
    const getKey = (transaction: Transaction) => (isCategoryMissing(getCategory(transaction)) ? '' : getCategory(transaction));
    return groupBy(transactions, report, compare, getKey, getDecodedCategoryName);
}

export function groupTransactionsByTag(transactions: readonly Transaction[], report: GroupedReport, compare: Compare): GroupedTransactions[] {
    const getKey = (transaction: Transaction) => (isTagMissing(getTag(transaction)) ? '' : getTag(transaction));
    return groupBy(transactions, report, compare, getKey, (tag) => tag);
}
