/*
 * Turns a press on a row, the pointer's way and the list's scrolling into a new place for that
 * row. A drag runs from `startDrag` through `follow`, which works out the target, to `drop`, which
 * reports the change with `onDragEnd`; rearranging `data` is left to the caller. The two indexes
 * of the drag are React state, because they redraw the rows, while pointer, scroll offset and
 * heights sit in refs that change without a render. `moveBy` ends in the same report without a
 * drag.
 */
import {useEffect, useRef, useState} from 'react';
import type {GestureResponderEvent, LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ViewInstance} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {clamp} from '@/common/NumberUtils';
import type {ScrollViewRef} from '@/components/kit/wrappers/ScrollView';
import {Haptics} from '@/platform/haptics';
import {getTargetIndex, moveItem} from './order';
import type {DraggableListProps} from './types';

/** Near its edges the list scrolls while a row is dragged. */
const EDGE_HEIGHT = 48;
const SCROLL_STEP = 8;
const SCROLL_INTERVAL_MS = 16;

type Drag = {from: number; to: number};

type Rows<Item> = Pick<DraggableListProps<Item>, 'data' | 'keyExtractor' | 'isItemFixed' | 'onDragEnd'>;

/** Follows the pointer and the keys that move a row. `frameProps` go to the view around the list, `scrollProps` to the list. */
export function useRowDrag<Item>({data, keyExtractor, isItemFixed, onDragEnd}: Rows<Item>) {
    const [drag, setDrag] = useState<Drag>();
    const dragDistance = useSharedValue(0);
    const rowHeights = useRef(new Map<string, number>());
    const listRef = useRef<ScrollViewRef>(null);
    const frameRef = useRef<ViewInstance>(null);
    const frame = useRef({top: 0, height: 0, offset: 0, contentHeight: 0});
    const pointer = useRef({startY: 0, y: 0, startOffset: 0});
    const scrollTimer = useRef<ReturnType<typeof setInterval>>(undefined);
    const movedElement = useRef<HTMLElement | null>(null);

    useEffect(() => () => clearInterval(scrollTimer.current), []);

    // A browser takes the keyboard from an element that changes its place in the page.
    useEffect(() => {
        // The element that `moveBy` noted has its new place only once the new `data` is drawn.
        // Clearing the ref keeps a later change of `data` from taking the focus again.
        if (data.length > 0) {
            movedElement.current?.focus();
            movedElement.current = null;
        }
    }, [data]);

    const isFixed = (index: number) => {
        const item = data[index];
        return item !== undefined && !!isItemFixed?.(item);
    };
    // In the order of `data`; a row without a measured height counts as 0.
    const getHeights = () => data.map((item, index) => rowHeights.current.get(keyExtractor(item, index)) ?? 0);

    const reorder = (from: number, to: number) => {
        if (from !== to) {
            onDragEnd({data: moveItem(data, from, to), from, to});
        }
    };

    /** Takes a row up. */
    const startDrag = (from: number) => {
        if (isFixed(from)) {
            return;
        }
        Haptics.longPress();
        // The measures arrive in a callback, so `frame` may still hold older ones while the lines
        // below run. They are first needed when the pointer moves.
        frameRef.current?.measureInWindow((_x, top, _width, height) => {
            frame.current.top = top;
            frame.current.height = height;
        });
        dragDistance.set(0);
        pointer.current.startOffset = frame.current.offset;
        pointer.current.startY = pointer.current.y;
        setDrag({from, to: from});
    };

    const follow = () => {
        if (!drag) {
            return;
        }
        // A pointer that went from 300 to 340 while the list scrolled from 100 to 116 gives 40 +
        // 16 = 56.
        const distance = pointer.current.y - pointer.current.startY + frame.current.offset - pointer.current.startOffset;
        dragDistance.set(distance);
        const to = getTargetIndex(getHeights(), drag.from, distance, isFixed);
        // Giving back the same object for an unchanged target lets React skip the redraw; then
        // only `dragDistance` moves the row.
        setDrag((current) => (current && current.to !== to ? {...current, to} : current));
    };

    const scrollAtEdges = () => {
        const {top, height} = frame.current;
        const place = pointer.current.y - top;
        // With `top` 100 and `height` 600, a pointer at 130 lies 30 into the frame and gives -8,
        // while one at 660 lies at 560, past 552, and gives 8.
        const step = place < EDGE_HEIGHT ? -SCROLL_STEP : place > height - EDGE_HEIGHT ? SCROLL_STEP : 0;
        // Clearing first keeps two timers from running at once, and ends the scrolling when the
        // pointer has left the edge.
        clearInterval(scrollTimer.current);
        if (step !== 0) {
            scrollTimer.current = setInterval(() => {
                const {offset, contentHeight} = frame.current;
                const nextOffset = clamp(offset + step, 0, contentHeight - height);
                // Noted here without waiting for `onScroll`, so that `follow` counts this step and
                // the row stays under a pointer that holds still.
                frame.current.offset = nextOffset;
                listRef.current?.scrollTo({y: nextOffset, animated: false});
                follow();
            }, SCROLL_INTERVAL_MS);
        }
    };

    // `onTouchEnd` and `onMouseUp` lead here too: if a row is taken up and let go without a move,
    // the frame hasn't become the responder and gets no release.
    const drop = () => {
        clearInterval(scrollTimer.current);
        if (drag) {
            setDrag(undefined);
            reorder(drag.from, drag.to);
        }
    };

    /** For those who don't drag. */
    const moveBy = (from: number, places: number) => {
        const to = from + places;
        if (to < 0 || to >= data.length || isFixed(from) || isFixed(to)) {
            return;
        }
        if (typeof document !== 'undefined' && document.activeElement instanceof HTMLElement) {
            movedElement.current = document.activeElement;
        }
        reorder(from, to);
    };

    /** The rows between the old and the new place make room. */
    const getShift = (index: number): number => {
        if (!drag || index === drag.from) {
            return 0;
        }
        // Row 0 dragged to 2 at a height of 40 moves rows 1 and 2 by -40; row 3 dragged to 1 moves
        // rows 1 and 2 by 40.
        const height = getHeights()[drag.from] ?? 0;
        if (index > drag.from && index <= drag.to) {
            return -height;
        }
        return index < drag.from && index >= drag.to ? height : 0;
    };

    const frameProps = {
        ref: frameRef,
        // Where the pointer goes down counts from the first moment; the list only takes over once a row has been taken up.
        onStartShouldSetResponderCapture: ({nativeEvent}: GestureResponderEvent) => {
            // `startDrag` gets no event and reads its starting point from here. Returning false
            // leaves the press to the row or the handle in it.
            pointer.current.y = nativeEvent.pageY;
            return false;
        },
        onMoveShouldSetResponderCapture: () => !!drag,
        onResponderMove: ({nativeEvent}: GestureResponderEvent) => {
            pointer.current.y = nativeEvent.pageY;
            follow();
            scrollAtEdges();
        },
        onResponderRelease: drop,
        onResponderTerminate: drop,
        onResponderTerminationRequest: () => false,
        onTouchEnd: drop,
        onMouseUp: drop,
    };
    const scrollProps = {
        scrollEnabled: !drag,
        scrollEventThrottle: 16,
        onScroll: ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
            frame.current.offset = nativeEvent.contentOffset.y;
        },
        onContentSizeChange: (_width: number, height: number) => {
            frame.current.contentHeight = height;
        },
    };
    // Kept by key and not by index, so that a height stays with its row after a reorder.
    const noteHeight = (key: string, {nativeEvent}: LayoutChangeEvent) => void rowHeights.current.set(key, nativeEvent.layout.height);

    return {draggedIndex: drag?.from, dragDistance, listRef, frameProps, scrollProps, startDrag, moveBy, getShift, noteHeight};
}
