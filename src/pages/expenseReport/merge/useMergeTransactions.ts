import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getTransactionFromMergeTransaction, getTransactionsAndReportsFromSearch} from '@/libs/model/MergeTransactionUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {SCREENS} from '@/SCREENS';
import type {Maybe, MergeTransaction} from '@/types';

export type MergeRoute = {route: ScreenRoute<typeof SCREENS.MERGE_TRANSACTION.LIST_PAGE>};

/** An expense and its report: as it is stored, else as the merge or the open search has found it. */
export function useMergedExpense(mergeTransaction: Maybe<MergeTransaction>, transactionID: string | undefined) {
    const hash = useSearchState((state) => state.currentSearchHash) ?? CONST.DEFAULT_NUMBER_ID;
    const [snapshot] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash));
    const found = useMemo(() => snapshot && getTransactionsAndReportsFromSearch(snapshot, [transactionID ?? '']), [snapshot, transactionID]);
    const candidate = getTransactionFromMergeTransaction(mergeTransaction, transactionID);
    const transaction = useComputed(() => getTransaction(transactionID) ?? candidate ?? found?.transactions[0], [candidate, found, transactionID]);
    const report = useComputed(() => getReport(transaction?.reportID) ?? found?.reports[0], [transaction, found]);
    return [transaction, report] as const;
}

export function useMergeTransactions({mergeTransaction}: {mergeTransaction: Maybe<MergeTransaction>}) {
    const [targetTransaction, targetTransactionReport] = useMergedExpense(mergeTransaction, mergeTransaction?.targetTransactionID);
    const [sourceTransaction, sourceTransactionReport] = useMergedExpense(mergeTransaction, mergeTransaction?.sourceTransactionID);
    return {targetTransaction, sourceTransaction, targetTransactionReport, sourceTransactionReport};
}

/** What every page of a merge needs. */
export function useMergePage({params}: MergeRoute['route']) {
    const [mergeTransaction, {status}] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.MERGE_TRANSACTION, params.transactionID));
    const {targetTransaction: target, sourceTransaction: source, targetTransactionReport, sourceTransactionReport} = useMergeTransactions({mergeTransaction});
    const reports = useMemo(
        () => [targetTransactionReport, sourceTransactionReport].flatMap((report) => report ?? []),
        [targetTransactionReport, sourceTransactionReport],
    );
    return {
        mergeID: params.transactionID,
        isOnSearch: !!params.isOnSearch,
        mergeTransaction,
        target,
        source,
        reports,
        frame: {isLoading: status === 'loading', isNotFound: !target || !source, onBackButtonPress: () => Navigation.goBack(params.backTo)},
    };
}
