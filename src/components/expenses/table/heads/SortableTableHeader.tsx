/*
 * Draws a row of column heads and turns a press on one into a request for a sort order. The
 * table's sorting state lives with the caller: `sortBy` and `sortOrder` come in, `onSortPress`
 * goes out, and nothing changes here until new props arrive. `SortableTableHeader` works out for
 * each column whether it can be sorted and is the sorted one, and `SortableHeaderText` draws the
 * text or button from that. Boxes get their widths from `getColumnStyle`, as the cells below are
 * meant to, which keeps both in line.
 */
import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {SearchColumnConfig} from '@/libs/model/SearchUIUtils';
import type {VectorAsset} from '@/styles';
import type {SearchColumnType, SearchSortOrder, TableColumnSizes} from '@/types';
import {ARROW_WIDTH, getColumnStyle, TABLE_LINE} from '../columnStyles';

const {ASC, DESC} = CONST.SEARCH.SORT_ORDER;
export type TableSortingProps = {
    /**
     * Off by default, which turns all heads into plain text even if `onSortPress` is given.
     */
    shouldShowSorting?: boolean;
    sortBy?: string;
    sortOrder?: SearchSortOrder;
    /** Gets the order that the press asks for. */
    onSortPress?: (column: SearchColumnType, order: SearchSortOrder) => void;
};

type SortableHeaderTextProps = {
    text: string;
    /** Only of the column by which the table is sorted. */
    sortOrder?: SearchSortOrder;
    /**
     * Its absence is what makes a head plain text instead of a button.
     */
    onPress?: (order: SearchSortOrder) => void;
    autoFocus?: boolean;
};

/**
 * A press on an ascending head asks for descending. A descending head, or one that is not sorted,
 * asks for ascending, so a newly chosen column starts in ascending order.
 */
export function SortableHeaderText({text, sortOrder, onPress, autoFocus = false}: SortableHeaderTextProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const button = useRef<PressableInstance>(null);
    // A layout effect moves the focus before the browser paints. It runs on mounting and when
    // `autoFocus` changes, so later renders do not pull the keyboard back. A head drawn as plain
    // text has no button, and the optional call then does nothing.
    useLayoutEffect(() => {
        if (autoFocus) {
            button.current?.focus();
        }
    }, [autoFocus]);
    // Shared by both forms. The bold style marks the sorted column.
    const title = (
        <Text numberOfLines={1} style={[sortOrder ? styles.textMicroBold : styles.textMicroSupporting, styles.flexShrink1]}>
            {text}
        </Text>
    );
    // Must come after the hooks above, whose order React needs to be the same on each render.
    if (!onPress) {
        return title;
    }
    // Holds the descending key for an unsorted head too, but the label below uses it only when
    // `sortOrder` is set and otherwise offers to sort by the column.
    const sortedKey = sortOrder === ASC ? 'expenseTable.sortedAscending' : 'expenseTable.sortedDescending';
    return (
        <PressableWithFeedback
            ref={button}
            role="button"
            accessibilityLabel={translate(sortOrder ? sortedKey : 'expenseTable.sortBy', {column: text})}
            onPress={() => onPress(sortOrder === ASC ? DESC : ASC)}
            style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, styles.pv2]}
        >
            {title}
            {!!sortOrder && <Icon src={sortOrder === ASC ? 'ArrowUpLong' : 'ArrowDownLong'} extraSmall />}
        </PressableWithFeedback>
    );
}

/**
 * The column sizes are accepted as single props and gathered into `sizes` by the rest pattern
 * below. A new prop that is not taken out by name there would end up among them.
 */
type SortableTableHeaderProps = TableSortingProps &
    TableColumnSizes & {
        columns: readonly SearchColumnConfig<VectorAsset>[];
        /**
         * Left out, it hides nothing.
         */
        shouldShowColumn?: (column: SearchColumnType) => boolean;
        /** The head of this column takes the keyboard when it is first drawn. */
        focusedColumn?: SearchColumnType;
        /** Before the first head, above the rows' boxes: `TableCheckbox`. */
        checkbox?: ReactNode;
        /** The rows end with an arrow, whose room is left free. */
        hasArrowColumn?: boolean;
        containerStyles?: StyleProp<ViewStyle>;
    };

/** The heads of a table. Give it the side padding of the rows, and they line up. */
export function SortableTableHeader({
    columns,
    shouldShowColumn,
    shouldShowSorting = false,
    sortBy,
    sortOrder,
    onSortPress,
    focusedColumn,
    checkbox,
    hasArrowColumn = false,
    containerStyles,
    ...sizes
}: SortableTableHeaderProps) {
    // Filtering happens before the heads are drawn, so a hidden column takes no room. Columns are
    // keyed by name, which therefore may not occur twice.
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[TABLE_LINE, containerStyles]}>
            {checkbox}
            {columns
                .filter(({columnName}) => shouldShowColumn?.(columnName) ?? true)
                .map(({columnName, translationKey, icon, isColumnSortable = true}) => {
                    // Both the table and the column must allow sorting; a column that does not say
                    // counts as sortable. If either refuses, the head gets neither an order nor a
                    // press handler, and so shows no arrow even when `sortBy` names it.
                    const isSortable = shouldShowSorting && isColumnSortable;
                    return (
                        <View key={columnName} style={getColumnStyle(columnName, sizes)}>
                            {!!icon && <Icon src={icon} small additionalStyles={styles.alignSelfCenter} />}
                            {!!translationKey && (
                                <SortableHeaderText
                                    text={translate(translationKey)}
                                    sortOrder={isSortable && sortBy === columnName ? sortOrder : undefined}
                                    onPress={isSortable ? (order) => onSortPress?.(columnName, order) : undefined}
                                    autoFocus={columnName === focusedColumn}
                                />
                            )}
                        </View>
                    );
                })}
            {hasArrowColumn && <View style={{width: ARROW_WIDTH}} />}
        </View>
    );
}
