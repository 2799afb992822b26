/*
 * Leads the user through the fields in which suspected duplicates differ.
 * `getReviewNavigationRoute` drops the previous review, compares the expenses, stores what they
 * agree on together with their IDs, and then has `getReviewStepRoute` turn the first differing
 * field into a page.
 */
import {abandonReviewDuplicateTransactions, setReviewDuplicatesKey} from '@/libs/actions/Transaction/review';
import {compareDuplicateTransactionFields, DUPLICATE_REVIEW_FIELDS, type ReviewField} from '@/libs/model/TransactionUtils';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Transaction} from '@/types';

const REVIEW_PAGES = {
    merchant: ROUTES.TRANSACTION_DUPLICATE_REVIEW_MERCHANT_PAGE,
    category: ROUTES.TRANSACTION_DUPLICATE_REVIEW_CATEGORY_PAGE,
    tag: ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAG_PAGE,
    description: ROUTES.TRANSACTION_DUPLICATE_REVIEW_DESCRIPTION_PAGE,
    taxCode: ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAX_CODE_PAGE,
    billable: ROUTES.TRANSACTION_DUPLICATE_REVIEW_BILLABLE_PAGE,
    reimbursable: ROUTES.TRANSACTION_DUPLICATE_REVIEW_REIMBURSABLE_PAGE,
} as const;

/** The page that asks about a field. Without a field, the confirmation. */
export function getReviewStepRoute(field: ReviewField | undefined, threadReportID: string, backTo?: string) {
    return (field ? REVIEW_PAGES[field] : ROUTES.TRANSACTION_DUPLICATE_CONFIRMATION_PAGE).getRoute(threadReportID, backTo);
}

/** Begins the review of an expense and its duplicates, and gives the page of the first field in which they differ. */
export function getReviewNavigationRoute(backTo: string, threadReportID: string, transaction: Transaction, duplicates: ReadonlyArray<Maybe<Transaction>>) {
    const {transactionID, reportID} = transaction;
    abandonReviewDuplicateTransactions();
    const {keep: agreed, change} = compareDuplicateTransactionFields(transaction, duplicates, getReport(reportID), transactionID);
    // Duplicates that are missing or have no ID drop out through the empty array: an expense A, an
    // undefined and an expense B leave two IDs.
    setReviewDuplicatesKey({agreed, duplicates: duplicates.flatMap((duplicate) => duplicate?.transactionID ?? []), transactionID, reportID});
    // The order of `DUPLICATE_REVIEW_FIELDS` decides, not that of `REVIEW_PAGES`. If nothing
    // differs, this is undefined and the route is the confirmation.
    const firstField = DUPLICATE_REVIEW_FIELDS.find((field) => change[field]);
    return getReviewStepRoute(firstField, threadReportID, backTo);
}
