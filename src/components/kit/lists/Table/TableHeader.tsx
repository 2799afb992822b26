/*
 * Draws the titles of a table as pressable columns in a grid and lets them drive the sorting. The
 * sorting itself lives in the table's context, and each column only compares its key with the
 * active one to choose its text style and arrow. How often a column was pressed is kept in that
 * column, which decides whether a press turns the order round or ends the sorting.
 */
import {useState} from 'react';
import {View, type ViewProps} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {type TableColumn, useTableContext} from '@/hooks/lists/useTableContext';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {webStyle} from '@/styles';
import {NOT_SORTED} from './middlewares/useSorting';

/** Down, up, and then as it was. */
const PRESSES_OF_A_ROUND = 2;

/**
 * Columns of equal shares: a count of 3 gives `repeat(3, 1fr)`.
 */
export const getGridStyle = (columnCount: number) => webStyle({display: 'grid', gridTemplateColumns: `repeat(${columnCount}, 1fr)`});

export function TableHeaderColumn({column}: {column: TableColumn}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {activeSorting, tableMethods} = useTableContext();
    // Local to this title and not part of the table's sorting, so it is lost when the column is
    // unmounted.
    const [pressCount, setPressCount] = useState(0);
    const isSorted = activeSorting.columnKey === column.key;
    // Also true while nothing is sorted, because NOT_SORTED has the order 'asc'. The arrow is
    // therefore drawn only under isSorted.
    const isAscending = activeSorting.order === 'asc';

    const sort = () => {
        // On an untouched table the first press finds a count of 0 and turns 'asc' into 'desc',
        // the second finds 1 and turns it back to 'asc', and the third finds 2 and clears the
        // sorting.
        if (pressCount >= PRESSES_OF_A_ROUND) {
            setPressCount(0);
            // This puts the order back to 'asc' as well as dropping the column, so the next press
            // begins with 'desc' again.
            tableMethods.updateSorting?.(NOT_SORTED);
            return;
        }
        setPressCount(pressCount + 1);
        tableMethods.toggleColumnSorting?.(column.key);
    };

    return (
        <PressableWithFeedback
            accessible
            accessibilityLabel={column.label}
            role="button"
            onPress={sort}
            style={[styles.flexRow, styles.alignItemsCenter, {flex: column.styling?.flex ?? 1}, column.styling?.containerStyles]}
            testID={`table-header-${column.key}`}
        >
            <Text
                numberOfLines={1}
                color={theme.textSupporting}
                style={[styles.lh16, isSorted ? styles.textMicroBoldSupporting : [styles.textMicroSupporting, styles.pr1]]}
            >
                {column.label}
            </Text>
            {isSorted ? (
                <View style={styles.ml1}>
                    <Icon src={isAscending ? 'ArrowUpLong' : 'ArrowDownLong'} fill={theme.icon} extraSmall />
                </View>
            ) : (
                <View style={styles.tableHeaderIconSpacing} />
            )}
        </PressableWithFeedback>
    );
}

/** The titles of the columns. A press on one sorts the table by it. */
export function TableHeader({style, ...props}: ViewProps) {
    const styles = useThemeStyles();
    // The grid gets as many tracks as there are columns here.
    const {columns} = useTableContext();
    return (
        <View
            {...props}
            style={[styles.appBG, styles.tableTitles, styles.flexRow, styles.justifyContentBetween, styles.gap3, getGridStyle(columns.length), style]}
        >
            {columns.map((column) => (
                <TableHeaderColumn key={column.key} column={column} />
            ))}
        </View>
    );
}
