import {memo} from 'react';
import type {useSingleExecution} from '@/hooks/useSingleExecution';
import type {ListItem, ListItemComponent, ListItemProps} from './types';

type ListItemRendererProps<Item extends ListItem> = Omit<ListItemProps<Item>, 'onSelectRow' | 'onFocus'> & {
    ListItem: ListItemComponent<Item>;
    index: number;
    /** Place of the row in the whole list. */
    normalizedIndex: number;
    selectRow: (item: Item, normalizedIndex: number) => void;
    setFocusedIndex: (normalizedIndex: number) => void;
    /** What the list knows of the row. What the row itself says counts more. */
    isSelected?: boolean;
    isHighlighted?: boolean;
    shouldSingleExecuteRowSelect?: boolean;
    singleExecution: ReturnType<typeof useSingleExecution>['singleExecution'];
};

function PlainListItemRenderer<Item extends ListItem>({
    ListItem: Row,
    index: _index,
    item,
    isSelected = false,
    isHighlighted = false,
    normalizedIndex,
    selectRow,
    setFocusedIndex,
    shouldSingleExecuteRowSelect,
    singleExecution,
    ...rowProps
}: ListItemRendererProps<Item>) {
    const shownItem = isSelected || isHighlighted ? {shouldAnimateInHighlight: isHighlighted, isSelected, ...item} : item;
    const onSelectRow = (item: Item) => selectRow(item, normalizedIndex);
    return (
        <Row
            {...rowProps}
            item={shownItem}
            onSelectRow={shouldSingleExecuteRowSelect ? singleExecution(onSelectRow) : onSelectRow}
            onFocus={() => setFocusedIndex(normalizedIndex)}
        />
    );
}

/** Gives a row what it needs of its list. A list of thousands changes with every key, so rows that stay the same are left alone. */
export const ListItemRenderer = memo(PlainListItemRenderer) as typeof PlainListItemRenderer;
