import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getEmptyArray} from '@/libs/base/getEmptyArray';
import type {Transaction} from '@/types';

/** The expenses with these IDs in the same places. Where there is none, its place is empty. Create the list of IDs once. */
export function useTransactionsByID(transactionIDs: readonly string[] | undefined): readonly [readonly (Transaction | undefined)[]] {
    const options = useMemo(
        () => ({
            canBeMissing: true,
            selector: (transactions: Collection<Transaction> | undefined) =>
                transactionIDs?.map((transactionID) => transactions?.[memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID)]) ??
                getEmptyArray<Transaction | undefined>(),
        }),
        [transactionIDs],
    );
    const [transactions = getEmptyArray<Transaction | undefined>()] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.TRANSACTION, options, [options.selector]);
    return useMemo(() => [transactions], [transactions]);
}
