/*
 * Renders the given rows in a scroll view and connects them to useRowDrag, which holds the state
 * of a drag. Rows report their height and key moves to the hook, and get back a shift and the drag
 * distance to draw themselves with. The order of the rows is that of the data prop, so a new order
 * shows once the owner passes it in.
 */
import {View} from 'react-native';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {DraggableRow} from './DraggableRow';
import type {DraggableListProps} from './types';
import {useRowDrag} from './useRowDrag';

/** A list whose rows can be put in another order: by dragging, or with Alt and the arrow keys. */
export function DraggableList<Item>({
    data,
    keyExtractor,
    renderItem,
    onDragEnd,
    isItemFixed,
    ListHeaderComponent,
    ListFooterComponent,
    ListFooterComponentStyle,
    containerStyle,
    contentContainerStyle,
    testID,
    ref,
}: DraggableListProps<Item>) {
    const styles = useThemeStyles();
    const {draggedIndex, dragDistance, listRef, frameProps, scrollProps, startDrag, moveBy, getShift, noteHeight} = useRowDrag({
        data,
        keyExtractor,
        isItemFixed,
        onDragEnd,
    });
    // The hook and the caller both need the scroll view, and it takes only one ref.
    const joinedRef = useMergedRefs(listRef, ref);
    return (
        <View testID={testID} style={[styles.flex1, containerStyle]} {...frameProps}>
            <ScrollView ref={joinedRef} contentContainerStyle={[styles.flexGrow1, contentContainerStyle]} {...scrollProps}>
                {ListHeaderComponent}
                {data.map((item, index) => {
                    // Heights are noted under this key while moves go by index, so the key should
                    // belong to the item and not to its place.
                    const key = keyExtractor(item, index);
                    // Index 0 is a valid dragged row, so isDragging below compares with undefined
                    // instead of testing for truth.
                    const isActive = draggedIndex === index;
                    return (
                        <DraggableRow
                            key={key}
                            isActive={isActive}
                            isDragging={draggedIndex !== undefined}
                            dragDistance={dragDistance}
                            shift={getShift(index)}
                            onLayout={(event) => noteHeight(key, event)}
                            onKeyMove={(places) => moveBy(index, places)}
                        >
                            {renderItem({
                                item,
                                // Gives the place as of this render, as do drag and moveBy; a row
                                // that keeps an old function would act on its former place.
                                getIndex: () => index,
                                drag: () => startDrag(index),
                                moveBy: (places) => moveBy(index, places),
                                isActive,
                            })}
                        </DraggableRow>
                    );
                })}
                <View style={[styles.flex1, ListFooterComponentStyle]}>{ListFooterComponent}</View>
            </ScrollView>
        </View>
    );
}
