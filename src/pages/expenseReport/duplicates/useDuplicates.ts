import {useEffect, useMemo} from 'react';
import {useTransactionsByID} from '@/hooks/expenses/useTransactionsByID';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openReport} from '@/libs/actions/Report';
import {toMemberID} from '@/libs/base/toMemberID';
import {
    compareDuplicateTransactionFields,
    DUPLICATE_REVIEW_FIELDS,
    getTransactionID,
    isDuplicate,
    isTransactionPendingDelete,
    removeSettledAndApprovedTransactions,
} from '@/libs/model/TransactionUtils';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getStoredViolations, getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

export type ReviewRoute = {route: {params: {threadReportID: string; backTo?: string}}};

/** Asks the server for a report that a page needs and lacks. Says whether it is still on its way. */
export function useFetchedReport(reportID: string | undefined, isMissing: boolean): boolean {
    const {isOffline} = useNetwork();
    const [metadata] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, toMemberID(reportID)));
    useEffect(() => {
        if (reportID && isMissing && !isOffline) {
            openReport(reportID);
        }
    }, [reportID, isMissing, isOffline]);
    return isMissing && !isOffline && metadata?.isLoadingInitialReportActions !== false;
}

/** Those that look like it, unless the user has said that they are different. */
function listOpenDuplicates(transaction: Transaction | undefined): string[] {
    const report = getReport(transaction?.reportID);
    const viewer = [getCurrentUserEmail(), getCurrentUserAccountID(), report, getPolicy(report?.policyID)] as const;
    return isDuplicate(transaction, ...viewer) ? listDuplicateIDs(getStoredViolations(transaction?.transactionID) ?? []) : [];
}

/** The expense of a thread, and those that it may be the same as. */
export function useDuplicates(threadReportID: string) {
    const transaction = useComputed(() => getTransaction(getTransactionID(getReport(threadReportID))), [threadReportID]);
    const duplicateIDs = useComputed(() => listOpenDuplicates(transaction), [transaction]);
    const [stored] = useTransactionsByID(duplicateIDs);
    const duplicates = useMemo(() => stored.flatMap((one) => (one && !isTransactionPendingDelete(one) ? one : [])), [stored]);
    const isLoading = useFetchedReport(threadReportID, !transaction);
    return {transaction, duplicates, isDuplicate: duplicateIDs.length > 0, isLoading};
}

/** The review that has been begun for this expense. Without one, as after a link, there is nothing to go on with. */
export function useReview(threadReportID: string) {
    const {transaction, duplicates: all, isLoading} = useDuplicates(threadReportID);
    const [stored, {status}] = useKorundWithSnapshot(KORUNDKEYS.REVIEW_DUPLICATES);
    // One that has turned up since was not compared, and must not go unseen.
    const duplicates = useComputed(
        () => removeSettledAndApprovedTransactions(all).filter(({transactionID}) => stored?.duplicates?.includes(transactionID)),
        [all, stored],
    );
    const {keep, change: choices} = useComputed(
        () => compareDuplicateTransactionFields(transaction, duplicates, getReport(transaction?.reportID), transaction?.transactionID),
        [transaction, duplicates],
    );
    // The expenses may have changed since it was begun. What they agree on is as it is now.
    const review = useMemo(() => {
        const {agreed, ...answers} = stored ?? {};
        return transaction && answers.transactionID === transaction.transactionID && duplicates.length > 0 ? {...agreed, ...answers, ...keep} : undefined;
    }, [transaction, stored, duplicates, keep]);
    const openFields = useMemo(
        () => DUPLICATE_REVIEW_FIELDS.filter((field) => choices[field] && !choices[field].some((value = '') => value === stored?.[field])),
        [choices, stored],
    );
    return {review, transaction, duplicates, choices, openFields, isLoading: isLoading || status === 'loading'};
}
