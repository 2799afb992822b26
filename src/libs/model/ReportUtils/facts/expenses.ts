import {CONST} from '@/CONST';
import type {Maybe, Report, Transaction} from '@/types';
import {isExpenseReport} from './kinds';

export type SpendBreakdown = {
    nonReimbursableSpend: number;
    reimbursableSpend: number;
    totalDisplaySpend: number;
};

export const NO_SPEND: Readonly<SpendBreakdown> = Object.freeze({nonReimbursableSpend: 0, reimbursableSpend: 0, totalDisplaySpend: 0});

/** The totals of this very report, as money spent. Only an expense report can come out below zero, after a refund. */
export function getSpendOfReport(report: Report): SpendBreakdown {
    const {total = 0, nonReimbursableTotal = 0} = report;
    if (total === 0 && nonReimbursableTotal === 0) {
        return NO_SPEND;
    }
    // A minus sign would make -0 of 0.
    const toSpend = isExpenseReport(report) ? (amount: number) => 0 - amount : Math.abs;
    const totalDisplaySpend = toSpend(total);
    const nonReimbursableSpend = toSpend(nonReimbursableTotal);
    return {nonReimbursableSpend, reimbursableSpend: totalDisplaySpend - nonReimbursableSpend, totalDisplaySpend};
}

/** What a limit has to cover: the total, and what is paid back. A credit that is not paid back makes only the first small. */
export function getAmountToApprove({total = 0, nonReimbursableTotal = 0}: Pick<Report, 'nonReimbursableTotal' | 'total'>): number {
    return Math.max(Math.abs(total), Math.abs(total - nonReimbursableTotal));
}

export function canDeleteCardTransactionByLiabilityType(transaction: Maybe<Transaction>): boolean {
    return transaction?.comment?.liabilityType !== CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT;
}

/** Holds only a booking that is paid at the hotel or the counter, so there is nothing to approve or pay yet. */
export function isPayAtEndExpenseReport(report: Maybe<Report>, transactions: Maybe<readonly Transaction[]>): boolean {
    return isExpenseReport(report) && transactions?.length === 1 && !!transactions[0]?.receipt?.reservationList?.some(({isPaidAtEnd}) => isPaidAtEnd);
}

/** The report of the expense that somebody sends on a test drive. */
export function isTestTransactionReport(report: Maybe<Report>): boolean {
    return report?.managerID === CONST.ACCOUNT_ID.PROBEWICK;
}
