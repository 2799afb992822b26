import {CONST} from '@/CONST';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {isTransactionGroupListItemType, isTransactionListItemType, isTransactionReportGroupListItemType} from '@/libs/model/SearchUIUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {SearchListItem, SelectedTransactions} from '@/types';

export type Ticks = 'none' | 'some' | 'all';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The keys under which a row stands in the selection. A report without expenses stands there itself. */
export function getSelectionKeys(item: SearchListItem): string[] {
    if (isTransactionListItemType(item)) {
        return isTransactionPendingDelete(item) ? [] : [item.keyForList];
    }
    if (isTransactionReportGroupListItemType(item) && item.transactions.length === 0) {
        return item.pendingAction === DELETE ? [] : [item.reportID];
    }
    return isTransactionGroupListItemType(item) ? item.transactions.flatMap(getSelectionKeys) : [];
}

export function getTicks(selection: SelectedTransactions, items: readonly SearchListItem[]): Ticks {
    const keys = items.flatMap(getSelectionKeys);
    const ticked = keys.filter((key) => selection[key]?.isSelected).length;
    if (ticked === 0) {
        return 'none';
    }
    // A group is not ticked as a whole while some of its expenses are still on the server.
    const isPartlyLoaded = items.some((item) => 'count' in item && item.transactions.length < item.count);
    return ticked === keys.length && !isPartlyLoaded ? 'all' : 'some';
}

export function useRowTicks(item: SearchListItem): Ticks {
    return useSearchState(({selectedTransactions}) => getTicks(selectedTransactions, [item]));
}
