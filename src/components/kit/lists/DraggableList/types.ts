import type {ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {ScrollViewRef} from '@/components/kit/wrappers/ScrollView';

export type DraggableRowParams<Item> = {
    item: Item;
    getIndex: () => number;
    /** Takes the row up: call it while the row, or a handle in it, is pressed. */
    drag: () => void;
    /** Moves the row by this many places, for those who don't drag. */
    moveBy: (places: number) => void;
    /** The row is being dragged. */
    isActive: boolean;
};

export type DraggableListProps<Item> = {
    data: readonly Item[];
    keyExtractor: (item: Item, index: number) => string;
    renderItem: (row: DraggableRowParams<Item>) => ReactNode;
    onDragEnd: (change: {data: Item[]; from: number; to: number}) => void;
    /** Rows that stay where they are. Others cannot be put in their place. */
    isItemFixed?: (item: Item) => boolean;
    ListHeaderComponent?: ReactNode;
    ListFooterComponent?: ReactNode;
    ListFooterComponentStyle?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    contentContainerStyle?: StyleProp<ViewStyle>;
    testID?: string;
    ref?: Ref<ScrollViewRef>;
};
