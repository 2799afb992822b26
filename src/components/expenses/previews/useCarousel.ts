import {useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ITEM_WIDTH = CONST.REPORT.TRANSACTION_PREVIEW.CAROUSEL.MIN_WIDE_WIDTH;
/** How much of the next card looks in, so that one sees that there are more. */
const PEEK = 24;

/** The last card that may lead the row. With fewer cards than fit, that is the first. */
export const getLastLeadingIndex = (count: number, visibleCount: number): number => Math.max(0, count - visibleCount);

/** The measures of a row of cards, and the paging through it. */
export function useCarousel(count: number) {
    const {gap, paddingHorizontal: padding} = useThemeStyles().reportCardCarouselContent;
    const scrollerRef = useRef<ScrollViewInstance>(null);
    const [width, setWidth] = useState(0);
    const [scrolledIndex, setScrolledIndex] = useState(0);
    /** Where a press on an arrow is taking the row, so that the next press goes on from there. */
    const [target, setTarget] = useState<number>();

    const room = width - 2 * padding;
    const itemWidth = width ? (count > 1 ? Math.min(ITEM_WIDTH, room - PEEK) : room) : ITEM_WIDTH;
    const step = itemWidth + gap;
    const lastIndex = getLastLeadingIndex(count, Math.max(1, Math.floor((room + gap) / step)));
    const endOffset = Math.max(0, count * step - gap - room);
    const findIndex = (x: number) => (x > 0 && x >= endOffset - 1 ? lastIndex : Math.min(lastIndex, Math.round(x / step)));
    const index = Math.min(lastIndex, target ?? scrolledIndex);

    const handleChange = (wanted: number) => {
        const next = Math.max(0, Math.min(lastIndex, wanted));
        setTarget(next);
        scrollerRef.current?.scrollTo({x: next * step, animated: true});
    };
    const onScroll = ({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) => {
        const reached = findIndex(contentOffset.x);
        setScrolledIndex(reached);
        if (reached === target) {
            setTarget(undefined);
        }
    };
    const onLayout = ({nativeEvent: {layout}}: LayoutChangeEvent) => setWidth(layout.width);

    return {scrollerRef, itemWidth, step, index, lastIndex, handleChange, onScroll, onLayout};
}
