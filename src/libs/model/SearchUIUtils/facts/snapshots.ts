import {CONST} from '@/CONST';
import type {Maybe, SearchQueryJSON, SearchResultsSnapshot, SearchTransaction, TransactionListItemType} from '@/types';
import {listEntries} from './entries';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const searchResultsSelector = (snapshot: Maybe<SearchResultsSnapshot>) => snapshot?.search;
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const searchResultsErrorSelector = (snapshot: Maybe<SearchResultsSnapshot>) => snapshot?.errors;

function toStatusText(status: Maybe<string[] | string>): string {
    return (typeof status === 'string' ? status.split(',') : [...(status ?? [])]).sort().join(',');
}

/** Whether these are results for the query, or its failure. */
export function isSearchDataLoaded(snapshot: Maybe<SearchResultsSnapshot>, query: Maybe<SearchQueryJSON>): boolean {
    return !!snapshot?.data && !!query && snapshot.search?.type === query.type && toStatusText(snapshot.search.status) === toStatusText(query.status);
}

/** For searches of expenses. Reports, messages and tasks are counted by their rows. */
export function isSearchResultsEmpty(snapshot: Maybe<SearchResultsSnapshot>, isGrouped = false): boolean {
    const {groups, transactions} = listEntries(snapshot?.data);
    return isGrouped ? groups.length === 0 : transactions.every(({pendingAction}) => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
}

/** The expense without what its row has added, so that it can go into the store. */
export function getTransactionFromTransactionListItem(item: TransactionListItemType): SearchTransaction {
    const {keyForList, action, allActions, report, policy, reportAction, holdReportAction, violations, ...withTexts} = item;
    const {from, to, formattedFrom, formattedTo, formattedTotal, formattedMerchant, date, submitted, approved, exported, ...withFlags} = withTexts;
    const {shouldShowYear, shouldShowYearSubmitted, shouldShowYearApproved, shouldShowYearPosted, shouldShowYearExported, ...withWidths} = withFlags;
    const {shouldShowMerchant, isAmountColumnWide, isTaxAmountColumnWide, hash, canDelete, accountID, policyID, posted, ...transaction} = withWidths;
    return {...transaction, ...(posted && {posted: posted.replaceAll('-', '')})};
}
