import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, memberKey} from '@/korund';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

/**
 * The given expenses and all that look like them, with their violations, each by its key in the store.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useDuplicateTransactionsAndViolations(transactionIDs: readonly string[] | undefined) {
    const hash = useSnapshotHash();
    return useComputed(() => {
        const ids = (transactionIDs ?? []).flatMap((id) => [id, ...listDuplicateIDs(getShownRecord(hash, memberKey(TRANSACTION_VIOLATIONS, id)) ?? [])]);
        const pick = <Value>(collection: CollectionKey<Value>) =>
            Object.fromEntries(
                ids.flatMap((id) => {
                    const record = id ? getShownRecord(hash, memberKey(collection, id)) : undefined;
                    return record ? [[memberKey(collection, id), record] as const] : [];
                }),
            );
        return {duplicateTransactions: pick(TRANSACTION), duplicateTransactionViolations: pick(TRANSACTION_VIOLATIONS)};
    }, [transactionIDs, hash]);
}
