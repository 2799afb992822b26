import {memo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AmountText, TABLE_LINE, TableCheckbox} from '@/components/expenses/table';
import {Text} from '@/components/kit/basics/Text';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {GroupedTransactions} from '@/libs/model/MoneyRequestReportUtils';
import {getSumText} from '@/libs/model/ReportUtils';
import {getTagForDisplay} from '@/libs/model/TransactionUtils';
import {useTicks} from '../selection/useSelection';
import {listSelectableIDs} from './useReportTable';

const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const HEIGHT = {minHeight: 28};

type MoneyRequestReportGroupHeaderProps = {
    group: GroupedTransactions;
    currency: string;
    isGroupedByTag: boolean;
    isSelectionModeEnabled: boolean;
    onToggleSelection: (transactionIDs: readonly string[]) => void;
};

export const MoneyRequestReportGroupHeader = memo(function MoneyRequestReportGroupHeader({
    group: {groupName, transactions, subTotalAmount},
    currency,
    isGroupedByTag,
    isSelectionModeEnabled,
    onToggleSelection,
}: MoneyRequestReportGroupHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const selectableIDs = listSelectableIDs(transactions);
    const ticks = useTicks(selectableIDs);
    const subTotal = useComputed(() => getSumText(subTotalAmount, currency, transactions), [subTotalAmount, currency, transactions]);
    const ownName = groupName && isGroupedByTag ? getTagForDisplay(transactions[0]) : groupName;
    const name = ownName || translate(isGroupedByTag ? 'reportLayout.noTag' : 'reportLayout.uncategorized');
    return (
        <OfflineWithFeedback pendingAction={transactions.some(({pendingAction}) => pendingAction) ? UPDATE : undefined} style={[styles.ph8, styles.pv1]}>
            <View style={[TABLE_LINE, HEIGHT]} testID="ReportGroupHeader">
                {isSelectionModeEnabled && (
                    <TableCheckbox
                        isChecked={ticks === 'all'}
                        isIndeterminate={ticks === 'some'}
                        disabled={selectableIDs.length === 0}
                        onPress={() => onToggleSelection(selectableIDs)}
                        accessibilityLabel={translate('reportLayout.selectGroup', {groupName: name})}
                    />
                )}
                <Text role={CONST.ROLE.HEADER} aria-level={2} numberOfLines={1} style={[styles.labelStrong, styles.flex1]}>
                    {name}
                </Text>
                <AmountText text={subTotal} style={styles.labelStrong} />
            </View>
        </OfflineWithFeedback>
    );
});
