import {abandonReviewDuplicateTransactions, setReviewDuplicatesKey} from '@/libs/actions/Transaction/review';
import {compareDuplicateTransactionFields} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Transaction} from '@/types';

/** In the order in which the fields are reviewed. */
const REVIEW_PAGES = [
    ['merchant', ROUTES.TRANSACTION_DUPLICATE_REVIEW_MERCHANT_PAGE],
    ['category', ROUTES.TRANSACTION_DUPLICATE_REVIEW_CATEGORY_PAGE],
    ['tag', ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAG_PAGE],
    ['description', ROUTES.TRANSACTION_DUPLICATE_REVIEW_DESCRIPTION_PAGE],
    ['taxCode', ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAX_CODE_PAGE],
    ['billable', ROUTES.TRANSACTION_DUPLICATE_REVIEW_BILLABLE_PAGE],
    ['reimbursable', ROUTES.TRANSACTION_DUPLICATE_REVIEW_REIMBURSABLE_PAGE],
] as const;

/** Begins the review of an expense and its duplicates, and gives the page of the first field in which they differ. */
export function getReviewNavigationRoute(backTo: string, threadReportID: string, transaction: Transaction, duplicates: ReadonlyArray<Maybe<Transaction>>) {
    const {transactionID, reportID} = transaction;
    abandonReviewDuplicateTransactions();
    const {keep, change} = compareDuplicateTransactionFields(transaction, duplicates, getReport(reportID), transactionID);
    setReviewDuplicatesKey({...keep, duplicates: duplicates.flatMap((duplicate) => duplicate?.transactionID ?? []), transactionID, reportID});
    const page = REVIEW_PAGES.find(([field]) => change[field])?.[1] ?? ROUTES.TRANSACTION_DUPLICATE_CONFIRMATION_PAGE;
    return page.getRoute(threadReportID, backTo);
}
