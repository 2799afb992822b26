import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey, mergeUpdate} from '@/korund';
import {
    areTransactionsEligibleForMerge,
    getMergeableDataAndConflictFields,
    type MergeValues,
    selectTargetAndSourceTransactionsForMerge,
    shouldNavigateToReceiptReview,
} from '@/libs/model/MergeTransactionUtils';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isCurrentUserSubmitter, isMoneyRequestReportEligibleForMerge, isReportManager} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {read} from '@/libs/network/API';
import {getReportTransactions} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {Maybe, MergeTransaction, Policy, Report, Transaction} from '@/types';

export {areTransactionsEligibleForMerge};

const {MERGE_TRANSACTION, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** Begins a merge anew. */
export function setupMergeTransactionData(mergeID: string, values: MergeTransaction): void {
    Korund.set(memberKey(MERGE_TRANSACTION, mergeID), values);
}

/** Each value takes the place of the one before it whole, so that nothing of another receipt or way is left in it. */
export function setMergeTransactionKey(mergeID: string, values: MergeValues): void {
    const key = memberKey(MERGE_TRANSACTION, mergeID);
    const replaced = (['customUnit', 'receipt', 'routes', 'waypoints'] as const).filter((field) => values[field]);
    Korund.update([mergeUpdate(key, Object.fromEntries(replaced.map((field) => [field, null]))), mergeUpdate(key, values)]);
}

export function chooseReceipt(mergeID: string, {receipt, transactionID}: Transaction): void {
    setMergeTransactionKey(mergeID, {receipt, selectedTransactionByField: {receipt: transactionID}});
}

type CandidateSearch = {
    isOffline: boolean;
    targetTransaction: Transaction;
    /** All of the store unless given. */
    transactions?: Maybe<Collection<Transaction | undefined>>;
    policy: Maybe<Policy>;
    report: Maybe<Report>;
    currentUserLogin?: string;
};

/** Fills the merge's list of the expenses that the target could be one with. Whoever reviews somebody else's report stays on that report. */
export function getTransactionsForMerging({isOffline, targetTransaction, transactions, policy, report, currentUserLogin}: CandidateSearch): void {
    const {transactionID} = targetTransaction;
    const isAdmin = isPolicyAdmin(policy, currentUserLogin);
    const toOffer = (candidates: readonly Transaction[]) => ({
        eligibleTransactions: candidates.filter((one) => one.transactionID !== transactionID && areTransactionsEligibleForMerge(targetTransaction, one)),
    });
    if (isPaidGroupPolicy(policy) && (isAdmin || isReportManager(report)) && !isCurrentUserSubmitter(report)) {
        setMergeTransactionKey(transactionID, toOffer(getReportTransactions(report?.reportID)));
        return;
    }
    const mayChange = (one: Transaction) => !one.reportID || isExpenseUnreported(one) || isMoneyRequestReportEligibleForMerge(one.reportID, isAdmin);
    const stored = toOffer(Object.values(transactions ?? Korund.getAll(TRANSACTION)).flatMap((one) => (one && mayChange(one) ? one : [])));
    if (isOffline) {
        setMergeTransactionKey(transactionID, stored);
        return;
    }
    // Without an answer the list would wait for ever.
    read(READ_COMMANDS.GET_TRANSACTIONS_FOR_MERGING, {transactionID}, {failureData: [mergeUpdate(memberKey(MERGE_TRANSACTION, transactionID), stored)]});
}

/** Once the receipt is settled: the fields that differ, or the confirmation when none does. */
export function navigateAfterReceipt(
    mergeID: string,
    [target, source]: readonly [Transaction, Transaction],
    compare: (first: string, second: string) => number,
    reports?: readonly Report[],
    isOnSearch = false,
): void {
    const backTo = Navigation.getActiveRoute();
    const {conflictFields, mergeableData} = getMergeableDataAndConflictFields(target, source, compare, reports);
    if (conflictFields.length > 0) {
        Navigation.navigate(ROUTES.MERGE_TRANSACTION_DETAILS_PAGE.getRoute(mergeID, backTo, isOnSearch));
        return;
    }
    setMergeTransactionKey(mergeID, mergeableData);
    Navigation.navigate(ROUTES.MERGE_TRANSACTION_CONFIRMATION_PAGE.getRoute(mergeID, backTo, isOnSearch));
}

/** Opens the first page that has something to ask: the other expense, the receipt, the fields that differ, or only the confirmation. */
export function setupMergeTransactionDataAndNavigate(
    mergeID: string,
    selected: readonly Transaction[],
    compare: (first: string, second: string) => number,
    reports?: readonly Report[],
    shouldKeepState = false,
    isOnSearch = false,
): void {
    const [first, second] = selected;
    if (!first || selected.length > 2) {
        return;
    }
    const backTo = Navigation.getActiveRoute();
    if (!second) {
        setupMergeTransactionData(mergeID, {targetTransactionID: first.transactionID});
        Navigation.navigate(ROUTES.MERGE_TRANSACTION_LIST_PAGE.getRoute(first.transactionID, backTo, isOnSearch));
        return;
    }
    const {targetTransaction: target, sourceTransaction: source} = selectTargetAndSourceTransactionsForMerge(first, second);
    (shouldKeepState ? setMergeTransactionKey : setupMergeTransactionData)(mergeID, {
        targetTransactionID: target.transactionID,
        sourceTransactionID: source.transactionID,
    });
    if (shouldNavigateToReceiptReview([target, source])) {
        Navigation.navigate(ROUTES.MERGE_TRANSACTION_RECEIPT_PAGE.getRoute(mergeID, backTo, isOnSearch));
        return;
    }
    // One that is still being sent has no ID yet.
    const giver = target.receipt?.receiptID || !source.receipt ? target : source;
    if (giver.receipt) {
        chooseReceipt(mergeID, giver);
    }
    navigateAfterReceipt(mergeID, [target, source], compare, reports, isOnSearch);
}
