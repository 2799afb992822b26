import {getAmountText, getColumnSizes, getMerchantName, TransactionItemRow, useRowLabel} from '@/components/expenses/table';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {TransactionListItemType} from '@/types';
import {ActionCell} from './ActionCell';
import {UserInfoAndActionButtonRow} from './cells';
import {joinLabel, RowFrame} from './RowFrame';
import type {SearchRowProps} from './types';
import {useRowErrors, withoutErrors} from './useRowErrors';
import {useRowTicks} from './useRowTicks';

/** A browser's rows have no label of the table's making, and a row that is no button gets no name from its texts. */
export function useExpenseLabel(item: TransactionListItemType): string {
    const {translate} = useLocalize();
    const phoneLabel = useRowLabel(item, item.violations);
    return useComputed(
        () => phoneLabel ?? joinLabel(getMerchantName(item, translate), getAmountText(item, translate), item.formattedFrom),
        [phoneLabel, item, translate],
    );
}

/** One expense of a search without groups. */
export function TransactionListItem(props: SearchRowProps<TransactionListItemType>) {
    const {item, queryJSONHash, columns, canSelectMultiple, isSelectionModeEnabled, newTransactionID, onSelectRow, onCheckboxPress} = props;
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const ticks = useRowTicks(item);
    const label = useExpenseLabel(item);
    const errors = useRowErrors(queryJSONHash, item.report, item);
    const isDisabled = isTransactionPendingDelete(item);
    const open = () => onSelectRow(item);
    const action = <ActionCell {...props} isDisabled={isDisabled || isSelectionModeEnabled} goToItem={open} />;

    return (
        <OfflineWithFeedback pendingAction={item.pendingAction} {...errors} style={[styles.ph5, styles.pb2]}>
            <RowFrame
                {...props}
                testID="SearchExpenseRow"
                label={label}
                ticks={ticks}
                isDisabled={isDisabled}
                isHighlighted={!!newTransactionID}
                onPress={open}
            >
                {!isLargeScreenWidth && <UserInfoAndActionButtonRow {...item} action={action} />}
                <TransactionItemRow
                    {...getColumnSizes(item)}
                    transactionItem={withoutErrors(item)}
                    violations={item.violations}
                    columns={columns}
                    shouldUseNarrowLayout={!isLargeScreenWidth}
                    shouldShowCheckbox={canSelectMultiple}
                    isSelected={ticks === 'all'}
                    isDisabled={isDisabled}
                    onCheckboxPress={() => onCheckboxPress(item)}
                    actionCell={action}
                    style={isLargeScreenWidth && styles.pv2}
                />
            </RowFrame>
        </OfflineWithFeedback>
    );
}
