/*
 * Picks the component for a search result by testing the item's type and passes the remaining
 * props on unchanged. `memo` compares the props with `isEqual`, so a rebuilt row with equal
 * content isn't rendered again.
 */
import {memo} from 'react';
import {isEqual} from '@/korund';
import {
    isReportActionListItemType,
    isTransactionGroupListItemType,
    isTransactionListItemType,
    isTransactionReportGroupListItemType,
} from '@/libs/model/SearchUIUtils';
import {ChatListItem} from './ChatListItem';
import {ExpenseReportListItem} from './ExpenseReportListItem';
import {TransactionGroupListItem} from './groups/TransactionGroupListItem';
import {TaskListItem} from './TaskListItem';
import {TransactionListItem} from './TransactionListItem';
import type {SearchRowProps} from './types';

/** The row of whatever has been found. Rows are built anew with every page, so they are compared by content. */
export const SearchRow = memo(function SearchRow({item, ...props}: SearchRowProps) {
    if (isTransactionListItemType(item)) {
        return <TransactionListItem {...props} item={item} />;
    }
    // Tested before the general group, so that a report gets its own row even if it would pass
    // both tests.
    if (isTransactionReportGroupListItemType(item)) {
        return <ExpenseReportListItem {...props} item={item} />;
    }
    if (isTransactionGroupListItemType(item)) {
        return <TransactionGroupListItem {...props} item={item} />;
    }
    // Tasks have no test of their own: whatever fails all the others is drawn as one.
    return isReportActionListItemType(item) ? <ChatListItem {...props} item={item} /> : <TaskListItem {...props} item={item} />;
}, isEqual);
