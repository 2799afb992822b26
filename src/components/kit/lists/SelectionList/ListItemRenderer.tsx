import {memo} from 'react';
import type {ListItem, ListItemComponent, ListItemProps} from './types';

export type ListItemRendererProps<Item extends ListItem> = Omit<ListItemProps<Item>, 'onSelectRow' | 'onFocus'> & {
    ListItem: ListItemComponent<Item>;
    /** Place of the row in the whole list. */
    normalizedIndex: number;
    selectRow: (item: Item, normalizedIndex: number) => void;
    setFocusedIndex: (normalizedIndex: number) => void;
    /** What the list knows of the row. What the row itself says counts more. */
    isSelected?: boolean;
    isHighlighted?: boolean;
};

function PlainListItemRenderer<Item extends ListItem>({
    ListItem: Row,
    item,
    isSelected = false,
    isHighlighted = false,
    normalizedIndex,
    selectRow,
    setFocusedIndex,
    ...rowProps
}: ListItemRendererProps<Item>) {
    const shownItem = isSelected || isHighlighted ? {shouldAnimateInHighlight: isHighlighted, isSelected, ...item} : item;
    return (
        <Row
            {...rowProps}
            item={shownItem}
            onSelectRow={(chosenItem) => selectRow(chosenItem, normalizedIndex)}
            onFocus={() => setFocusedIndex(normalizedIndex)}
        />
    );
}

/** Gives a row what it needs of its list. A list of thousands changes with every key, so rows that stay the same are left alone. */
export const ListItemRenderer = memo(PlainListItemRenderer) as typeof PlainListItemRenderer;
