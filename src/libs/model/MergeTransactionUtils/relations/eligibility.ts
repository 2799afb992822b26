/*
 * Decides whether two expenses may be merged, and finds the report and the transaction thread that
 * belong to an expense. The thread lookup goes through the report lookup, so an expense without a
 * report is searched for in the self-DM.
 */
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils/relations/lookups';
import {isIOUReport} from '@/libs/model/ReportUtils/facts/kinds';
import {findSelfDMReportID, getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils/facts/states';
import type {Maybe, Transaction} from '@/types';
import {areMergeableKinds} from '../facts/pairs';

export function areTransactionsEligibleForMerge(first: Maybe<Transaction>, second: Maybe<Transaction>): boolean {
    // The presence checks come first, so a missing expense gives false before its reportID is
    // read. One expense on an IOU report is enough to refuse the pair.
    return !!first && !!second && areMergeableKinds(first, second) && ![first, second].some(({reportID}) => isIOUReport(getReportOrDraftReport(reportID)));
}

/** Where an expense stands: on its report, or in the chat with oneself. */
export function getReportIDForExpense(transaction: Maybe<Transaction>): string | undefined {
    return transaction && (!transaction.reportID || isExpenseUnreported(transaction)) ? findSelfDMReportID() : transaction?.reportID;
}

export function getTransactionThreadReportID(transaction: Maybe<Transaction>): string | undefined {
    return getIOUActionForReportID(getReportIDForExpense(transaction), transaction?.transactionID)?.childReportID;
}
