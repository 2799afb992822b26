import {useCallback, useLayoutEffect, useRef} from 'react';
import {isUnseenPress, whenDrawn} from '@/libs/ui/strayPresses';

/**
 * For a button that names what others may change at any time, such as the amount that it pays. Its handler asks whether the press was meant
 * for what stood there before.
 */
export function useUnseenPress(shown: string | undefined): () => boolean {
    const last = useRef(shown);
    const drawnAt = useRef(Number.NEGATIVE_INFINITY);
    useLayoutEffect(() => {
        if (last.current === shown) {
            return;
        }
        last.current = shown;
        drawnAt.current = Number.POSITIVE_INFINITY;
        whenDrawn(() => {
            drawnAt.current = performance.now();
        });
    }, [shown]);
    return useCallback(() => isUnseenPress(drawnAt.current), []);
}
