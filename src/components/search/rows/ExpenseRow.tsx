/*
 * Draws one expense of a search inside the shared row frame, leaving the cells to
 * `TransactionItemRow`. The caller can add a head for narrow windows and an action cell. Ticks,
 * label, errors and the disabled state are worked out here and shared between the frame and the
 * cells, so that both show the same state.
 */
import type {ReactElement} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {getAmountText, getColumnSizes, getMerchantName, TransactionItemRow, useRowLabel} from '@/components/expenses/table';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import type {TransactionListItemType} from '@/types';
import {joinLabel, RowFrame} from './RowFrame';
import type {SearchRowProps} from './types';
import {useRowErrors, withoutErrors} from './useRowErrors';
import {useRowTicks} from './useRowTicks';

type ExpenseRowProps = SearchRowProps<TransactionListItemType> & {
    /** Stands above the expense in a narrow window. */
    head?: ReactElement;
    /** Without one an arrow leads to the expense. */
    actionCell?: ReactElement;
    hasBorder?: boolean;
    style?: StyleProp<ViewStyle>;
    errorRowStyles?: StyleProp<ViewStyle>;
};

/** A browser's rows have no label of the table's making, and a row that is no button gets no name from its texts. */
function useExpenseLabel(item: TransactionListItemType): string {
    const {translate} = useLocalize();
    // The table's label wins when there is one. `??` falls back just on null or undefined, and
    // then merchant, amount and sender are joined, leaving out the empty ones.
    const phoneLabel = useRowLabel(item, item.violations);
    return useComputed(
        () => phoneLabel ?? joinLabel(getMerchantName(item, translate), getAmountText(item, translate), item.formattedFrom),
        [phoneLabel, item, translate],
    );
}

/** An expense that a search has found, by itself or in a group. */
export function ExpenseRow({head, actionCell, hasBorder, style, errorRowStyles, ...props}: ExpenseRowProps) {
    // `props` no longer holds the head, the action cell, the border flag or the styles, which were
    // taken out in the signature. Spreading it on the frame therefore passes just the common row
    // props.
    const {item, queryJSONHash, columns, canSelectMultiple, newTransactionID, onSelectRow, onCheckboxPress} = props;
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const ticks = useRowTicks(item);
    const label = useExpenseLabel(item);
    // The expense's report is asked for errors along with the expense. They are shown by the
    // wrapper around the row, which is why the item reaches `TransactionItemRow` through
    // `withoutErrors`.
    const errors = useRowErrors(queryJSONHash, item.report, item);
    const isDisabled = isTransactionPendingDelete(item);
    const open = () => onSelectRow(item);
    // The two ends exclude each other: with an action cell no arrow is passed, and without one the
    // arrow opens the expense just as a press on the row does.
    const end = actionCell ? {actionCell} : {onArrowRightPress: open, shouldShowArrowRightOnNarrowLayout: true};

    // The head and the bottom border appear in the narrow layout only, where the vertical padding
    // of the wide layout is left out.
    return (
        <OfflineWithFeedback pendingAction={item.pendingAction} {...errors} style={style} errorRowStyles={errorRowStyles}>
            <RowFrame
                {...props}
                testID="SearchExpenseRow"
                label={label}
                ticks={ticks}
                isDisabled={isDisabled}
                isHighlighted={!!newTransactionID}
                onPress={open}
            >
                {!isLargeScreenWidth && head}
                <TransactionItemRow
                    {...getColumnSizes(item)}
                    {...end}
                    transactionItem={withoutErrors(item)}
                    violations={item.violations}
                    columns={columns}
                    shouldUseNarrowLayout={!isLargeScreenWidth}
                    shouldShowCheckbox={canSelectMultiple}
                    isSelected={ticks === 'all'}
                    isDisabled={isDisabled}
                    onCheckboxPress={() => onCheckboxPress(item)}
                    shouldShowBottomBorder={!isLargeScreenWidth && hasBorder}
                    style={isLargeScreenWidth && styles.pv2}
                />
            </RowFrame>
        </OfflineWithFeedback>
    );
}
