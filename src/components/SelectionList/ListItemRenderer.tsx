import {type MouseEvent, memo} from 'react';
import {View} from 'react-native';
import type {useSingleExecution} from '@/hooks/useSingleExecution';
import type {ListItem, ListItemComponent, ListItemProps} from './types';

type ListItemRendererProps<Item extends ListItem> = Omit<ListItemProps<Item>, 'onSelectRow' | 'onFocus'> & {
    ListItem: ListItemComponent<Item>;
    index: number;
    /** Place of the row in the whole list. */
    normalizedIndex: number;
    selectRow: (item: Item, normalizedIndex: number) => void;
    setFocusedIndex: (normalizedIndex: number) => void;
    onPointerOver: (normalizedIndex: number | undefined) => void;
    /** What the list knows of the row. What the row itself says counts more. */
    isSelected?: boolean;
    isHighlighted?: boolean;
    shouldSingleExecuteRowSelect?: boolean;
    singleExecution: ReturnType<typeof useSingleExecution>['singleExecution'];
};

/** A page that changes under a resting pointer makes events too, but the pointer has not moved. */
const hasMoved = ({movementX, movementY}: MouseEvent) => movementX !== 0 || movementY !== 0;

function PlainListItemRenderer<Item extends ListItem>({
    ListItem: Row,
    index: _index,
    item,
    isSelected = false,
    isHighlighted = false,
    normalizedIndex,
    selectRow,
    setFocusedIndex,
    onPointerOver,
    shouldSingleExecuteRowSelect,
    singleExecution,
    ...rowProps
}: ListItemRendererProps<Item>) {
    const shownItem = isSelected || isHighlighted ? {shouldAnimateInHighlight: isHighlighted, isSelected, ...item} : item;
    const onSelectRow = (item: Item) => selectRow(item, normalizedIndex);
    return (
        <View
            role="none"
            {...{onMouseMove: (event: MouseEvent) => hasMoved(event) && onPointerOver(normalizedIndex)}}
            onMouseLeave={(event) => {
                event.stopPropagation();
                onPointerOver(undefined);
            }}
        >
            <Row
                {...rowProps}
                item={shownItem}
                onSelectRow={shouldSingleExecuteRowSelect ? singleExecution(onSelectRow) : onSelectRow}
                onFocus={() => setFocusedIndex(normalizedIndex)}
            />
        </View>
    );
}

/** Gives a row what it needs of its list. A list of thousands changes with every key, so rows that stay the same are left alone. */
export const ListItemRenderer = memo(PlainListItemRenderer) as typeof PlainListItemRenderer;
