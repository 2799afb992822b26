/*
 * Puts a scroll view together from a header, a sticky header, the entries of the current window
 * and a footer. useListWindow decides which entries these are: scroll and layout events go to it,
 * and it answers with a new range and new offsets. The boxes before and after the entries take up
 * the height of those left out, so the scrollable length stays about the same while the window
 * moves.
 */
import type {MouseEvent} from 'react';
import {View} from 'react-native';
import {ScrollView, type ScrollViewProps} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {WindowedListProps} from './types';
import {useListWindow} from './useListWindow';

/**
 * With a single kind, the first measured height is expected of all entries not yet measured. It
 * stands outside the component because a new function on each render would make the offsets be
 * worked out again.
 */
const ONE_KIND = () => '';

/** A page that changes under a resting pointer makes events too, but the pointer has not moved. */
const hasMoved = ({movementX, movementY}: MouseEvent) => movementX !== 0 || movementY !== 0;

/**
 * Draws only the entries in and around the part of a long list that is seen. They stand in the normal flow between two empty boxes, so
 * their heights may differ and change.
 */
export function WindowedList<Item>({
    data,
    getKey,
    getKind = ONE_KIND,
    getExpectedLength,
    renderItem,
    header,
    stickyHeader,
    footer,
    footerStyle,
    initialIndex = -1,
    shouldDrawAll = false,
    shouldKeepPlace = false,
    onOffsetChange,
    onEndReached,
    onPointerOver,
    renderScrollComponent,
    style,
    role,
    accessibilityLabel,
    isMultiselectable,
    ref,
    ...scrollViewProps
}: WindowedListProps<Item>) {
    const {translate} = useLocalize();
    // The caller's ref goes into the hook, which puts scrollToIndex and scrollToOffset on it. The
    // scrollView that comes back is the ref for the real scroll view.
    const {first, last, offsets, totalLength, initialOffset, scrollView, onScroll, measure, measureHeader, measureViewport} = useListWindow({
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
    });

    // Without onPointerOver this is undefined, and spreading that adds no handlers.
    const getPointerHandlers = (index: number) =>
        onPointerOver && {
            onMouseMove: (event: MouseEvent) => hasMoved(event) && onPointerOver(index),
            onMouseLeave: (event: {stopPropagation: () => void}) => {
                event.stopPropagation();
                // Tells the caller that the pointer is over no entry now.
                onPointerOver(undefined);
            },
        };
    const entries = [];
    // Both ends are drawn. An empty list has first 0 and last -1, so nothing is.
    for (let index = first; index <= last; index += 1) {
        const item = data[index];
        // A hole in the data gets no view, though its expected height still counts in the offsets.
        if (item !== undefined) {
            entries.push(
                <View key={getKey(item, index)} role="none" onLayout={(event) => measure(index, event)} {...getPointerHandlers(index)}>
                    {renderItem(item, index)}
                </View>,
            );
        }
    }

    // The toolkit's types don't know these, its web build does.
    const roleProps: object = {role, 'aria-multiselectable': role === 'listbox' ? isMultiselectable : undefined};
    // The header's box is there even when it is empty, which keeps the sticky header at child 1,
    // as stickyHeaderIndices says. The two spacers fill up the total: with 100 entries of 10 each
    // and a window of 20 to 40, the upper one is 200 high, the 21 entries take 210, and the lower
    // one is 1000 - 410 = 590.
    const props: ScrollViewProps = {
        ...scrollViewProps,
        style,
        onScroll,
        scrollEventThrottle: 1,
        onLayout: measureViewport,
        contentOffset: initialOffset > 0 ? {x: 0, y: initialOffset} : undefined,
        stickyHeaderIndices: stickyHeader ? [1] : undefined,
        children: [
            <View key="header" onLayout={(event) => measureHeader('scrolling', event)}>
                {header}
            </View>,
            <View key="sticky header" onLayout={(event) => measureHeader('sticky', event)}>
                {stickyHeader}
            </View>,
            <View key="entries" aria-label={accessibilityLabel || (role === 'listbox' ? translate('common.select') : undefined)} {...roleProps}>
                <View role="none" style={{height: offsets[first] ?? 0}} />
                {entries}
                <View role="none" style={{height: totalLength - (offsets[last + 1] ?? totalLength)}} />
            </View>,
            footer ? (
                <View key="footer" style={footerStyle}>
                    {footer}
                </View>
            ) : null,
        ],
    };
    // A scroll component of the caller has to pass the ref on. Without it the hook has nothing to
    // scroll, and its jumps to an entry or offset do not move the list.
    return renderScrollComponent ? renderScrollComponent({...props, ref: scrollView}) : <ScrollView {...props} ref={scrollView} />;
}
