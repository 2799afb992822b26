import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Transaction} from '@/types';

/** The expenses with these IDs in the same places. Where there is none, its place is empty. */
export function useTransactionsByID(transactionIDs: readonly string[] | undefined): readonly [readonly (Transaction | undefined)[]] {
    const hash = useSnapshotHash();
    return useComputed(
        () => [(transactionIDs ?? []).map((transactionID) => getShownRecord(hash, memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID)))] as const,
        [transactionIDs, hash],
    );
}
