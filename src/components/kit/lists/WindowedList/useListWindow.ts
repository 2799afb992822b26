import {startTransition, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import type {ScrollViewRef} from '@/components/kit/wrappers/ScrollView';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {StyleVariables} from '@/styles';
import {getShiftAt} from './keepPlace';
import {addMeasured, findIndexAt, getOffsets, type Measured, NO_LENGTHS} from './lengths';
import {renderNow, SCREENS_AHEAD} from './renderNow';
import type {WindowedListProps} from './types';

const LOW_ROW = 64;

type WindowOptions<Item> = Pick<WindowedListProps<Item>, 'data' | 'getKey' | 'getExpectedLength' | 'onOffsetChange' | 'onEndReached' | 'ref'> &
    Required<Pick<WindowedListProps<Item>, 'getKind' | 'initialIndex' | 'shouldDrawAll' | 'shouldKeepPlace'>>;

/** Knows how high the entries are and where the list stands, and from that which of them have to be drawn: `first` to `last`. */
export function useListWindow<Item>({
    data,
    getKey,
    getKind,
    getExpectedLength,
    initialIndex,
    shouldDrawAll,
    shouldKeepPlace,
    onOffsetChange,
    onEndReached,
    ref,
}: WindowOptions<Item>) {
    const {windowHeight} = useWindowDimensions();
    // Until the list has been measured: a page has its header above.
    const [viewportLength, setViewportLength] = useState((windowHeight || 800) - StyleVariables.contentHeaderHeight);
    const [lengths, setLengths] = useState(NO_LENGTHS);
    const offsets = useMemo(
        () =>
            getOffsets(
                data,
                (item, index) =>
                    (lengths.byKey.size > 0 ? lengths.byKey.get(getKey(item, index)) : undefined) ??
                    lengths.byKind.get(getKind(item)) ??
                    getExpectedLength(item),
            ),
        [data, lengths, getKey, getKind, getExpectedLength],
    );
    const totalLength = offsets[data.length] ?? 0;

    /** The first entry to be seen stands in the middle, and no low row is cut through at the top. */
    const getOpeningOffset = (headerLength: number) => {
        const middle = headerLength + ((offsets[initialIndex] ?? 0) + (offsets[initialIndex + 1] ?? 0)) / 2;
        const end = headerLength + totalLength - viewportLength;
        const offset = Math.min(middle - viewportLength / 2, end);
        if (initialIndex <= 0 || offset <= 0) {
            return 0;
        }
        const hiddenPart = offset - headerLength - (offsets[findIndexAt(offsets, offset - headerLength)] ?? 0);
        return offset < end && hiddenPart > 0 && hiddenPart < LOW_ROW ? offset - hiddenPart : offset;
    };
    const [initialOffset] = useState(() => getOpeningOffset(0));
    const [drawnAround, setDrawnAround] = useState(initialOffset);
    const offset = Math.min(drawnAround, Math.max(0, totalLength - viewportLength));
    // The list opens with what is seen. The rest follows when that has been painted, which the next frame but one says for sure.
    const [hasOpened, setHasOpened] = useState(false);
    useEffect(() => {
        let frame = requestAnimationFrame(() => {
            frame = requestAnimationFrame(() => startTransition(() => setHasOpened(true)));
        });
        return () => cancelAnimationFrame(frame);
    }, []);
    const screensAhead = hasOpened ? SCREENS_AHEAD : 0;
    const margin = shouldDrawAll ? totalLength : viewportLength * screensAhead;
    const first = data.length > 0 ? findIndexAt(offsets, offset - margin) : 0;
    const last = data.length > 0 ? findIndexAt(offsets, offset + viewportLength + margin) : -1;

    const scrollView = useRef<ScrollViewRef>(null);
    const scrolledTo = useRef(initialOffset);
    const headerLengths = useRef({scrolling: 0, sticky: 0});
    const measured = useRef<Measured[]>([]);
    const endReachedAt = useRef(0);

    const getHeaderLength = () => headerLengths.current.scrolling + headerLengths.current.sticky;

    const drawAround = (nextOffset: number) => {
        const isSeenDrawn = nextOffset >= (offsets[first] ?? 0) && nextOffset + viewportLength <= (offsets[last + 1] ?? 0);
        if (!isSeenDrawn) {
            renderNow(() => setDrawnAround(nextOffset));
        } else if (Math.abs(nextOffset - offset) > (viewportLength * SCREENS_AHEAD) / 3) {
            setDrawnAround(nextOffset);
        }
    };

    /** Once for each length of the list, when less than a screen is left of it. */
    const reportEnd = useStableCallback(() => {
        const isNearEnd = scrolledTo.current + 2 * viewportLength > totalLength;
        if (onEndReached && isNearEnd && endReachedAt.current !== data.length) {
            endReachedAt.current = data.length;
            onEndReached();
        }
    });
    // A list that does not fill its place is never scrolled.
    // biome-ignore lint/correctness/useExhaustiveDependencies: asked again whenever the list has grown
    useEffect(() => reportEnd(), [reportEnd, data.length]);

    const onScroll = useStableCallback((event: NativeSyntheticEvent<NativeScrollEvent>) => {
        // In a browser the end of a scroll is told a moment late. A list that is hidden by then says that it stands at its top.
        if (event.nativeEvent.layoutMeasurement.height === 0) {
            return;
        }
        scrolledTo.current = event.nativeEvent.contentOffset.y;
        drawAround(Math.max(0, scrolledTo.current - getHeaderLength()));
        reportEnd();
        onOffsetChange?.(scrolledTo.current);
    });

    const scrollToOffset = useStableCallback((target: number) => {
        if (target !== scrolledTo.current) {
            scrollView.current?.scrollTo({y: target, animated: false});
            scrolledTo.current = target;
            setDrawnAround(Math.max(0, target - getHeaderLength()));
        }
    });

    const drawnLayout = useRef({data, offsets});
    useLayoutEffect(() => {
        const before = drawnLayout.current;
        drawnLayout.current = {data, offsets};
        const position = scrolledTo.current - getHeaderLength();
        if (shouldKeepPlace && before.data !== data && position > 0) {
            scrollToOffset(Math.max(0, scrolledTo.current + getShiftAt(position, before, {data, offsets}, getKey)));
        }
    });

    const scrollToIndex = useStableCallback((index: number, {animated = false, isAtTop = false}: {animated?: boolean; isAtTop?: boolean} = {}) => {
        if (index < 0) {
            return;
        }
        const top = getHeaderLength() + (offsets[index] ?? 0);
        const bottom = getHeaderLength() + (offsets[index + 1] ?? totalLength);
        const coveredLength = headerLengths.current.sticky;
        let target = scrolledTo.current;
        if (isAtTop || top - coveredLength < target) {
            // The first entry brings what stands above it back into view.
            target = index === 0 ? 0 : top - coveredLength;
        } else if (bottom > target + viewportLength) {
            target = bottom - viewportLength;
        }
        if (!animated) {
            scrollToOffset(target);
        } else if (target !== scrolledTo.current) {
            scrollView.current?.scrollTo({y: target, animated});
        }
    });
    useImperativeHandle(ref, () => ({scrollToIndex, scrollToOffset}), [scrollToIndex, scrollToOffset]);

    const openAtInitialIndex = useStableCallback(() => {
        const target = getOpeningOffset(getHeaderLength());
        if (initialIndex >= 0 && (target > 0 || scrolledTo.current > 0)) {
            scrollView.current?.scrollTo({y: target, animated: false});
            scrolledTo.current = target;
            setDrawnAround(Math.max(0, target - getHeaderLength()));
        }
    });
    const isMeasured = lengths !== NO_LENGTHS;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the first place rests on guessed heights, so it is found again with the real ones
    useLayoutEffect(() => openAtInitialIndex(), [openAtInitialIndex, initialIndex, isMeasured]);

    const measure = useStableCallback((index: number, {nativeEvent}: LayoutChangeEvent) => {
        const item = data[index];
        // On a page that is covered everything has no height.
        if (!item || nativeEvent.layout.height === 0) {
            return;
        }
        if (measured.current.length === 0) {
            requestAnimationFrame(() => {
                const batch = measured.current;
                measured.current = [];
                setLengths((current) => addMeasured(current, batch));
            });
        }
        measured.current.push({key: getKey(item, index), kind: getKind(item), length: nativeEvent.layout.height});
    });

    const measureViewport = ({nativeEvent: {layout}}: LayoutChangeEvent) => {
        if (layout.height === 0) {
            return;
        }
        setViewportLength(layout.height);
        // A list that was drawn ahead, out of sight, could not be scrolled then.
        if (shouldKeepPlace && scrolledTo.current > 0) {
            scrollView.current?.scrollTo({y: scrolledTo.current, animated: false});
        }
    };

    const measureHeader = (part: 'scrolling' | 'sticky', {nativeEvent}: LayoutChangeEvent) => {
        headerLengths.current[part] = nativeEvent.layout.height;
    };

    return {first, last, offsets, totalLength, initialOffset, scrollView, onScroll, measure, measureHeader, measureViewport};
}
