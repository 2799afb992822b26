import type {ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {ScrollViewProps} from '@/components/kit/wrappers/ScrollView';

export type WindowedListHandle = {
    /** Brings an entry into view; one that is in view stays where it is, unless it is wanted at the top. */
    scrollToIndex: (index: number, options?: {animated?: boolean; isAtTop?: boolean}) => void;
    scrollToOffset: (offset: number) => void;
};

export type WindowedListProps<Item> = Pick<
    ScrollViewProps,
    | 'onScrollBeginDrag'
    | 'keyboardShouldPersistTaps'
    | 'showsVerticalScrollIndicator'
    | 'addBottomSafeAreaPadding'
    | 'contentContainerStyle'
    | 'tabIndex'
    | 'testID'
> & {
    data: readonly Item[];
    getKey: (item: Item, index: number) => string;
    /** Entries of one kind are expected to be as high as the first one that was drawn. */
    getKind?: (item: Item) => string;
    getExpectedLength: (item: Item) => number;
    renderItem: (item: Item, index: number) => ReactNode;
    /** Above the entries, scrolling with them. */
    header?: ReactNode;
    /** Below the header. It stays at the top when its place has been scrolled away. */
    stickyHeader?: ReactNode;
    footer?: ReactNode;
    footerStyle?: StyleProp<ViewStyle>;
    /** Stands in the middle of the screen when the list opens. It may be named later, when the entries arrive. */
    initialIndex?: number;
    /** No entry is left out, so none loses its state when it is scrolled away. */
    shouldDrawAll?: boolean;
    /** What is in sight stays there when entries come or go above it, unless the list stands at its top. */
    shouldKeepPlace?: boolean;
    onOffsetChange?: (offset: number) => void;
    onEndReached?: () => void;
    /** Gets the place of the entry under the pointer, and nothing when it has gone on. */
    onPointerOver?: (index: number | undefined) => void;
    renderScrollComponent?: (props: ScrollViewProps) => ReactElement;
    style?: StyleProp<ViewStyle>;
    role?: 'listbox' | 'list' | 'group';
    accessibilityLabel?: string;
    isMultiselectable?: boolean;
    ref?: Ref<WindowedListHandle>;
};
