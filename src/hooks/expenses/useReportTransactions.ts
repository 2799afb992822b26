import {useComputed} from '@/hooks/store/useComputed';
import {getShownCollection, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

/**
 * The expenses of a report, also those that wait to be deleted.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useReportTransactions(reportID: string | undefined): readonly Transaction[] {
    const hash = useSnapshotHash();
    return useComputed(() => {
        const found = reportID ? getShownCollection(hash, KORUNDKEYS.COLLECTION.TRANSACTION) : undefined;
        return found ? Object.values(found).filter((transaction) => transaction?.reportID === reportID) : getReportTransactions(reportID);
    }, [reportID, hash]);
}
