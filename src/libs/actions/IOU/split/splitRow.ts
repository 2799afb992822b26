/*
 * Turns an expense into the rows that the split page edits. One builder makes a row from a
 * transaction's details, and its callers may override the amount, date, report and ID. An expense
 * without parts begins as two fresh halves of its shown amount, while one that was split is listed
 * as the original followed by its remaining parts. The functions read records and return new rows;
 * they store nothing.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {calculateAmount} from '@/libs/model/IOURequestUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {
    getAmountToSplit,
    getChildTransactions,
    getCurrency,
    getStoredMerchant,
    isSplitOriginal,
    isTransactionPendingDelete,
} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import type {Maybe, SplitExpense, Transaction} from '@/types';

// An expense as a row of the split page.

const NO_ID = String(CONST.DEFAULT_NUMBER_ID);

/**
 * Keeps as many leading characters as the date pattern has. This holds only while the pattern is
 * as long as the date it writes and the timestamp begins with that date.
 */
const getTodayInUTC = () => getDBTime().slice(0, CONST.DATE.FNS_FORMAT_STRING.length);

/** An original that its parts have replaced has no report to tell its sign by. */
export function getShownAmount(transaction: Maybe<Transaction>): number {
    return transaction && isSplitOriginal(transaction) ? getAmountToSplit(transaction) : (getTransactionDetails(transaction)?.amount ?? 0);
}

/**
 * Given values win through ??, so a given amount of 0 stays 0 and only null or undefined falls
 * back to the transaction.
 */
export function initSplitExpenseItemData(
    transaction: Maybe<Transaction>,
    given: Partial<Pick<SplitExpense, 'amount' | 'created' | 'reportID' | 'transactionID'>> = {},
): SplitExpense {
    const details = getTransactionDetails(transaction);
    return {
        transactionID: given.transactionID ?? transaction?.transactionID ?? NO_ID,
        amount: given.amount ?? getShownAmount(transaction),
        description: details?.comment,
        category: details?.category,
        tags: transaction?.tag ? [transaction.tag] : [],
        created: given.created ?? details?.created ?? getTodayInUTC(),
        merchant: getStoredMerchant(transaction),
        statusNum: getReport(transaction?.reportID)?.statusNum ?? 0,
        reportID: given.reportID ?? transaction?.reportID ?? NO_ID,
        reimbursable: details?.reimbursable,
    };
}

/** The amounts with which an expense that has no parts yet begins. */
export const getHalves = (total: number, currency: string) => [false, true].map((takesRemainder) => calculateAmount(1, total, currency, takesRemainder));

/**
 * Both rows copy one expense, so each gets a random ID of its own. With the original's ID they
 * could not be told apart.
 */
export function buildHalves(transaction: Transaction): SplitExpense[] {
    return getHalves(getShownAmount(transaction), getCurrency(transaction)).map((amount) =>
        initSplitExpenseItemData(transaction, {amount, transactionID: rand64()}),
    );
}

export const listSplitParts = (originalID: string) => getChildTransactions(originalID).filter((part) => !isTransactionPendingDelete(part));

/** What the rows come from: the original and, behind it, its parts. */
export function listSplitSources(original: Transaction): SplitExpense[] {
    return [original, ...listSplitParts(original.transactionID)].map((source) => initSplitExpenseItemData(source));
}
