/*
 * Draws one expense through ExpenseRow, which gets the same action element twice: inside the head
 * line and as the actionCell.
 */
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {TransactionListItemType} from '@/types';
import {ActionCell} from './ActionCell';
import {UserInfoAndActionButtonRow} from './cells';
import {ExpenseRow} from './ExpenseRow';
import type {SearchRowProps} from './types';

/** One expense of a search without groups. */
export function TransactionListItem(props: SearchRowProps<TransactionListItemType>) {
    const {item, isSelectionModeEnabled, onSelectRow} = props;
    const styles = useThemeStyles();
    // Selection mode turns the button off along with a pending deletion, since a tap is then meant
    // to tick the row.
    const isDisabled = isTransactionPendingDelete(item) || isSelectionModeEnabled;
    const action = <ActionCell {...props} isDisabled={isDisabled} goToItem={() => onSelectRow(item)} />;
    return <ExpenseRow {...props} head={<UserInfoAndActionButtonRow {...item} action={action} />} actionCell={action} style={[styles.ph5, styles.pb2]} />;
}
