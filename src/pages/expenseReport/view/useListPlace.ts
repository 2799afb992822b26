import {type RefObject, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ViewInstance} from 'react-native';
import {useHighlight} from '@/components/chat/list/useHighlight';
import type {WindowedListHandle} from '@/components/kit/lists/WindowedList';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {Entry} from './entries';

/** A far row's place is a guess until it has been drawn and measured, so the list goes there again. */
const CORRECTIONS_MS = [60, 200];

type Target = {key: string; shouldHighlight?: boolean; isAtTop?: boolean};

/** Brings an entry into sight, as soon as it is in the list and the screen is in front. */
export function useReveal(list: RefObject<WindowedListHandle | null>, entries: readonly Entry[]) {
    const isFocused = useIsScreenFocused();
    const [target, reveal] = useState<Target>();
    const [highlightedKey, highlight] = useHighlight(undefined);
    const isDue = isFocused && !!target && entries.some(({key}) => key === target.key);

    const scrollThere = useEffectEvent(() => {
        const index = entries.findIndex(({key}) => key === target?.key);
        list.current?.scrollToIndex(index, {isAtTop: target?.isAtTop});
    });
    useEffect(() => {
        if (!isDue || !target) {
            return;
        }
        scrollThere();
        if (target.shouldHighlight) {
            highlight(target.key);
        }
        const timers = [...CORRECTIONS_MS.map((delay) => setTimeout(scrollThere, delay)), setTimeout(() => reveal(undefined), CORRECTIONS_MS.at(-1))];
        return () => timers.forEach(clearTimeout);
    }, [isDue, target, highlight]);

    return {reveal, highlightedKey};
}

/**
 * Whether the mark at the end of the list is to be seen in its frame. `check` is for the list's scrolling. The device may have had only the last
 * of the news: what was measured before the server's answer says nothing about the list after it.
 */
export function useIsEndInSight(entries: readonly Entry[], isOpening: boolean) {
    const {windowHeight} = useWindowDimensions();
    const isFocused = useIsScreenFocused();
    const frame = useRef<ViewInstance>(null);
    const endMark = useRef<ViewInstance>(null);
    const [inSightWhile, setInSightWhile] = useState<'opening' | 'open'>();
    const stage = isOpening ? 'opening' : 'open';
    const check = useStableCallback(() =>
        frame.current?.measureInWindow((_left, frameTop, _width, frameHeight) =>
            // What is scrolled to the lower edge may stand a little below it.
            endMark.current?.measureInWindow((_markLeft, top, _markWidth, height) =>
                setInSightWhile(top > 0 && top - height <= frameTop + frameHeight ? stage : undefined),
            ),
        ),
    );
    // biome-ignore lint/correctness/useExhaustiveDependencies: the end moves without any scrolling too
    useEffect(() => {
        const request = requestAnimationFrame(check);
        return () => cancelAnimationFrame(request);
    }, [check, entries, stage, windowHeight, isFocused]);
    return {frame, endMark, isEndInSight: inSightWhile === stage, check};
}
