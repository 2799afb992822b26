/*
 * Turns the items into rows for a radio list, marks the selected one and passes the pressed row on
 * to `onItemSelected`.
 */
import {useMemo} from 'react';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import type {ValueSelectionListProps} from './types';

export function ValueSelectionList({items = [], selectedItem, onItemSelected, shouldShowTooltips = true}: ValueSelectionListProps) {
    // The value doubles as the row's key, which lets the list find the initially focused row, so
    // values should be unique. A missing value gets an empty key.
    const rows = useMemo(
        () =>
            items.map((item) => ({
                value: item.value,
                text: item.label ?? '',
                alternateText: item.description,
                keyForList: item.value ?? '',
                isSelected: item === selectedItem,
            })),
        [items, selectedItem],
    );
    return (
        <SelectionList
            data={rows}
            ListItem={RadioListItem}
            onSelectRow={(row) => onItemSelected?.(row)}
            initiallyFocusedItemKey={selectedItem?.value}
            shouldStopPropagation
            shouldUpdateFocusedIndex
            shouldShowTooltips={shouldShowTooltips}
            addBottomSafeAreaPadding
        />
    );
}
