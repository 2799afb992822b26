/*
 * Lets a new expense appear in the open search before the server has answered.
 * `getSearchKorundUpdate` takes the current query, asks `shouldOptimisticallyUpdateSearch` whether
 * the row belongs there, and merges the row's records into the snapshot stored under that query's
 * hash. If the row doesn't belong or an account is unknown, it gives undefined and no update.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, memberKey} from '@/korund';
import {isExpenseReport, isOptimisticPersonalDetail} from '@/libs/model/ReportUtils';
import {getCurrentSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import {getSuggestedSearches, hasSearchStatus} from '@/libs/model/SearchUIUtils';
import {getCurrentUserAccountID, getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import type {Maybe, Policy, Report, ReportAction, SearchQueryJSON, Transaction, TransactionParticipant} from '@/types';

const {COLLECTION, PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const {DATA_TYPES, SEARCH_KEYS} = CONST.SEARCH;
const {DRAFTS, OUTSTANDING} = CONST.SEARCH.STATUS.EXPENSE;

/** Whether the search would list a new expense. Filters are the server's to apply, but for those of three suggested searches. */
export function shouldOptimisticallyUpdateSearch(
    query: SearchQueryJSON,
    report: Maybe<Report>,
    isInvoice: boolean | undefined,
    transaction?: Maybe<Transaction>,
): boolean {
    const {type, status, policyID = [], flatFilters, similarSearchHash} = query;
    // An invoice fits a search for invoices and other expenses one for expenses. A search for
    // expense reports goes by the report instead.
    const isOfType = type === (isInvoice ? DATA_TYPES.INVOICE : DATA_TYPES.EXPENSE) || (type === DATA_TYPES.EXPENSE_REPORT && isExpenseReport(report));
    // Only a known, different workspace rules the row out: with a filter on A, a report of B is
    // refused, but one without a `policyID` passes.
    const isElsewhere = policyID.length > 0 && !!report?.policyID && !policyID.includes(report.policyID);
    if (!isOfType || isElsewhere || !hasSearchStatus(report, status)) {
        return false;
    }
    const suggested = getSuggestedSearches(getCurrentUserAccountID());
    const is = (key: keyof typeof suggested) => suggested[key].similarSearchHash === similarSearchHash;
    // Without filters the checks above are enough. With filters, the query must be one of the
    // three suggested searches and the report must meet that search's own condition too; for
    // unapproved cash, a missing transaction means no.
    return (
        flatFilters.length === 0 ||
        (is(SEARCH_KEYS.SUBMIT) && hasSearchStatus(report, DRAFTS)) ||
        (is(SEARCH_KEYS.APPROVE) && hasSearchStatus(report, OUTSTANDING)) ||
        (is(SEARCH_KEYS.UNAPPROVED_CASH) && isExpenseReport(report) && hasSearchStatus(report, [DRAFTS, OUTSTANDING]) && !!transaction?.reimbursable)
    );
}

/** A change to the results of a search, by the keys that the records have in the store. */
export function mergeSnapshotUpdate(hash: number, data: Record<string, unknown>): KorundUpdate {
    // A merge leaves the rows that the snapshot already holds in place.
    return {korundMethod: METHOD.MERGE, key: memberKey(COLLECTION.SNAPSHOT, String(hash)), value: {data}};
}

export type SearchRow = {
    participant?: Maybe<TransactionParticipant>;
    transaction: Transaction;
    iouReport?: Maybe<Report>;
    iouAction?: Maybe<ReportAction>;
    policy?: Maybe<Policy>;
    transactionThreadReportID?: string;
    isFromOneTransactionReport?: boolean;
    isInvoice?: boolean;
};

/** Puts a new expense among the results of the open search, when that would list it. */
export function getSearchKorundUpdate(row: SearchRow): {optimisticData: KorundUpdate[]; successData: KorundUpdate[]} | undefined {
    const {participant, transaction, iouReport, iouAction, policy, transactionThreadReportID, isFromOneTransactionReport, isInvoice} = row;
    const query = getCurrentSearchQueryJSON();
    const accountID = getCurrentUserAccountID();
    // The participant is refused only when the ID is undefined, so an ID of 0 still passes, while
    // the current user's own ID must not be 0.
    if (!query || participant?.accountID === undefined || !accountID || !shouldOptimisticallyUpdateSearch(query, iouReport, isInvoice, transaction)) {
        return undefined;
    }
    const {avatar, displayName, login} = getCurrentUserPersonalDetails() ?? {};
    // Kept apart from `data` because the success update may need it alone.
    const other = {[participant.accountID]: {accountID: participant.accountID, displayName: participant.displayName, login: participant.login}};
    // Order matters in the spreads: the user's own details replace the participant's when both are
    // the same account, and the transaction's own fields win over the ones set before it. The
    // action is stored under its report's ID, so it is left out when there is no report.
    const data = {
        [PERSONAL_DETAILS_LIST]: {...other, [accountID]: {accountID, avatar, displayName, login}},
        [memberKey(COLLECTION.TRANSACTION, transaction.transactionID)]: {
            accountID,
            managerID: participant.accountID,
            ...(transactionThreadReportID && {transactionThreadReportID}),
            ...(isFromOneTransactionReport && {isFromOneTransactionReport}),
            ...transaction,
        },
        ...(policy && {[memberKey(COLLECTION.POLICY, policy.id)]: policy}),
        ...(iouReport && {[memberKey(COLLECTION.REPORT, iouReport.reportID)]: iouReport}),
        ...(iouReport && iouAction && {[memberKey(COLLECTION.REPORT_ACTIONS, iouReport.reportID)]: {[iouAction.reportActionID]: iouAction}}),
    };
    // Only a participant with optimistic details is merged a second time on success; otherwise
    // that list is empty.
    return {
        optimisticData: [mergeSnapshotUpdate(query.hash, data)],
        successData: isOptimisticPersonalDetail(participant.accountID) ? [mergeSnapshotUpdate(query.hash, {[PERSONAL_DETAILS_LIST]: other})] : [],
    };
}
