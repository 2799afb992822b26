/*
 * Passes the scroll view's vertical offset and its ref down to whatever is inside, through a
 * context. Each scroll event goes to the caller's handler first and then into state, and the
 * changed state makes a new context value for the readers.
 */
import {type RefObject, useMemo, useRef, useState} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import {ScrollView, type ScrollViewProps, type ScrollViewRef} from '@/components/kit/wrappers/ScrollView';
import {ScrollContext} from '@/hooks/layout/useScrollContext';

/** Once per frame. */
const SCROLL_EVENT_THROTTLE_MS = 16;

export type ScrollViewWithContextProps = Omit<ScrollViewProps, 'ref'> & {ref?: RefObject<ScrollViewRef | null>};

/** A scroll view that tells what is inside where it stands. */
export function ScrollViewWithContext({onScroll, scrollEventThrottle, children, ref, ...props}: ScrollViewWithContextProps) {
    const [contentOffsetY, setContentOffsetY] = useState(0);
    const ownRef = useRef<ScrollViewRef>(null);
    const scrollViewRef = ref ?? ownRef;

    const storeOffset = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
        onScroll?.(event);
        setContentOffsetY(event.nativeEvent.contentOffset.y);
    };
    // Without the memo, each render of the parent would give the context a new object and redraw
    // its readers even while the offset stands still.
    const context = useMemo(() => ({contentOffsetY, scrollViewRef}), [contentOffsetY, scrollViewRef]);

    // A throttle of 0 becomes 16 as well, because `||` replaces it like a missing one.
    return (
        <ScrollView {...props} ref={scrollViewRef} onScroll={storeOffset} scrollEventThrottle={scrollEventThrottle || SCROLL_EVENT_THROTTLE_MS}>
            <ScrollContext value={context}>{children}</ScrollContext>
        </ScrollView>
    );
}
