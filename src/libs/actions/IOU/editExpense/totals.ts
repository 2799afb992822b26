import {isExpenseReport, isIOUReport} from '@/libs/model/ReportUtils';
import {
    getAmount,
    getCurrency,
    getReimbursable,
    getStoredAmount,
    isOnHold,
    isTransactionPendingDelete,
    negate,
    wasNeverMade,
} from '@/libs/model/TransactionUtils';
import type {Maybe, Report, Transaction} from '@/types';

const SUMS = ['total', 'unheldTotal', 'nonReimbursableTotal', 'unheldNonReimbursableTotal'] as const;

type Sum = (typeof SUMS)[number];

/** Between two people, the one who is owed an expense. */
export type FindSpender = (transaction: Transaction) => number;

export function countsOn({reportID}: Report, transaction: Transaction): boolean {
    return transaction.reportID === reportID && !isTransactionPendingDelete(transaction) && !wasNeverMade(transaction);
}

/** What an edit adds to what was spent on a report. Null when that takes an exchange rate. */
export function calculateDiffAmount(report: Maybe<Report>, updated: Maybe<Transaction>, transaction: Maybe<Transaction>): number | null {
    const difference = getAmount(updated, isExpenseReport(report)) - getAmount(transaction, isExpenseReport(report));
    if (!report || (difference === 0 && getCurrency(updated) === getCurrency(transaction))) {
        return 0;
    }
    return getCurrency(updated) === report.currency && getCurrency(transaction) === report.currency ? difference : null;
}

function isPartOf(sum: Sum, transaction: Transaction): boolean {
    const isUnheld = !isOnHold(transaction);
    const isNotPaidBack = !getReimbursable(transaction);
    return {total: true, unheldTotal: isUnheld, nonReimbursableTotal: isNotPaidBack, unheldNonReimbursableTotal: isUnheld && isNotPaidBack}[sum];
}

/** What the expenses that come add to a sum, less those that go. Not exact when an amount in another currency is left over. */
function findDifference(report: Report, sum: Sum, coming: Transaction[], going: Transaction[], findSpender: FindSpender) {
    const byCurrency = new Map<string | undefined, number>();
    const add = (transaction: Transaction, sign: number) => {
        const isOwedByOwner = isIOUReport(report) && findSpender(transaction) !== report.ownerAccountID;
        const share = isPartOf(sum, transaction) ? getStoredAmount(transaction) * (isOwedByOwner ? -sign : sign) : 0;
        byCurrency.set(getCurrency(transaction), (byCurrency.get(getCurrency(transaction)) ?? 0) + share);
    };
    for (const transaction of coming) {
        add(transaction, 1);
    }
    for (const transaction of going) {
        add(transaction, -1);
    }
    const isExact = [...byCurrency].every(([currency, amount]) => currency === report.currency || amount === 0);
    return {amount: byCurrency.get(report.currency) ?? 0, isExact};
}

export type Recount = {
    /** The changed expenses as they will count on the report, and as they have counted. */
    coming: Transaction[];
    going: Transaction[];
    /** All that the device has of what will count there. Asked only when the differences don't tell. */
    listAll: () => Transaction[];
    findSpender: FindSpender;
};

/**
 * The report after some of its expenses have changed. A sum that takes an exchange rate stays as it is until the server tells it.
 * A debt is never below zero: when it changes direction, the two people change places.
 */
export function recount(report: Report, {coming, going, listAll, findSpender}: Recount): {report: Report; isExact: boolean} {
    const transactionCount = report.transactionCount === undefined ? listAll().length : report.transactionCount + coming.length - going.length;
    const counted = {...report, transactionCount};
    let isExact = true;
    for (const sum of SUMS) {
        const difference = findDifference(report, sum, coming, going, findSpender);
        if (difference.isExact) {
            counted[sum] = (report[sum] ?? 0) + difference.amount;
            continue;
        }
        const all = listAll();
        const whole = findDifference(report, sum, all, [], findSpender);
        if (whole.isExact && all.length === transactionCount) {
            counted[sum] = whole.amount;
        } else {
            isExact = false;
        }
    }
    if (isIOUReport(report) && (counted.total ?? 0) < 0) {
        counted.ownerAccountID = report.managerID ?? undefined;
        counted.managerID = report.ownerAccountID;
        for (const sum of SUMS) {
            counted[sum] = negate(counted[sum] ?? 0);
        }
    }
    return {report: counted, isExact};
}
