import {useLayoutEffect, useRef} from 'react';
import {noteSceneChange} from '@/libs/ui/strayPresses';

/**
 * For whatever shows one thing after another at the same place: tells when that becomes another one, so that a double press on the first doesn't reach it.
 *
 * @param isKnown as for `noteSceneChange`
 */
export function useSceneChange(shown: unknown, isKnown = false): void {
    const last = useRef<unknown>(undefined);
    useLayoutEffect(() => {
        // A closed dialog that comes with a late part of the page is nothing to see: whoever presses then means what they see.
        const hasComeClosed = last.current === undefined && shown === false;
        if (last.current !== shown) {
            last.current = shown;
            if (!hasComeClosed) {
                noteSceneChange(isKnown);
            }
        }
    }, [shown, isKnown]);
}
