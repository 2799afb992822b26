import type {LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useLayoutEffect} from 'react';

/**
 * The list hides its rows until it has seen them at their place in two frames running. At the end of a chat that place can be told at a
 * glance, so they are shown in the first frame in which they are there.
 */
export function useEarlyReveal(list: RefObject<LegendListRef | null>, isOpeningAtEnd: boolean): void {
    useLayoutEffect(() => {
        if (!isOpeningAtEnd) {
            return;
        }
        const look = () => {
            const scroller: unknown = list.current?.getScrollableNode();
            const isAtEnd = scroller instanceof HTMLElement && scroller.scrollHeight - scroller.scrollTop - scroller.clientHeight <= 1;
            const hidden = isAtEnd && scroller.querySelector('[role="article"]')?.closest<HTMLElement>('[style*="opacity: 0;"]');
            if (hidden) {
                hidden.style.opacity = '1';
            } else {
                frame = requestAnimationFrame(look);
            }
        };
        let frame = requestAnimationFrame(look);
        return () => cancelAnimationFrame(frame);
    }, [list, isOpeningAtEnd]);
}
