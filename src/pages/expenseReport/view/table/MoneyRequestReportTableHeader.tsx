import {View} from 'react-native';
import {SortableTableHeader, TABLE_LINE, TableCheckbox, type TableSortingProps} from '@/components/expenses/table';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {buildColumnHeaders, REPORT_TABLE_COLUMNS} from '@/libs/model/SearchUIUtils';
import type {SearchColumnType, TableColumnSizes} from '@/types';
import {useTicks} from '../selection/useSelection';

type SelectAllProps = {selectableIDs: readonly string[]; onToggleSelection: (transactionIDs: readonly string[]) => void};

function SelectAllBox({selectableIDs, onToggleSelection}: SelectAllProps) {
    const {translate} = useLocalize();
    const ticks = useTicks(selectableIDs);
    return (
        <TableCheckbox
            isChecked={ticks === 'all'}
            isIndeterminate={ticks === 'some'}
            disabled={selectableIDs.length === 0}
            onPress={() => onToggleSelection(selectableIDs)}
            accessibilityLabel={translate('expenseTable.selectAll')}
        />
    );
}

/** Above cards, which have no heads. */
export function SelectAllRow(props: SelectAllProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[TABLE_LINE, styles.justifyContentStart, styles.ph8, styles.pv3]}>
            <SelectAllBox {...props} />
            <Text aria-hidden style={styles.textLabelSupporting}>
                {translate('expenseTable.selectAll')}
            </Text>
        </View>
    );
}

type MoneyRequestReportTableHeaderProps = SelectAllProps & TableSortingProps & TableColumnSizes & {columns: readonly SearchColumnType[]};

export function MoneyRequestReportTableHeader({columns, selectableIDs, onToggleSelection, ...props}: MoneyRequestReportTableHeaderProps) {
    const styles = useThemeStyles();
    return (
        <SortableTableHeader
            {...props}
            columns={buildColumnHeaders(REPORT_TABLE_COLUMNS)}
            shouldShowColumn={(column) => columns.includes(column)}
            checkbox={<SelectAllBox selectableIDs={selectableIDs} onToggleSelection={onToggleSelection} />}
            containerStyles={[styles.ph8, styles.pv2]}
        />
    );
}
