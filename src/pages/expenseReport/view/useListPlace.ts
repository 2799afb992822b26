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

/** Whether the mark at the end of the list is on the screen. `check` is for the list's scrolling. */
export function useIsEndInSight(entries: readonly Entry[]) {
    const {windowHeight} = useWindowDimensions();
    const isFocused = useIsScreenFocused();
    const endMark = useRef<ViewInstance>(null);
    const [isEndInSight, setIsEndInSight] = useState(false);
    const check = useStableCallback(() => endMark.current?.measureInWindow((_left, top) => setIsEndInSight(top > 0 && top <= windowHeight)));
    // biome-ignore lint/correctness/useExhaustiveDependencies: the end moves without any scrolling too
    useEffect(() => {
        const frame = requestAnimationFrame(check);
        return () => cancelAnimationFrame(frame);
    }, [check, entries, windowHeight, isFocused]);
    return {endMark, isEndInSight, check};
}
