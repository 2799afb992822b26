/*
 * Compares each window size with the last one seen, reports true from the first difference and
 * goes back to false after 200 ms without another.
 */
import {useEffect, useRef, useState} from 'react';
import {useWindowDimensions} from './useWindowDimensions';

const SETTLED_AFTER_MS = 200;

/** Whether the window is changing its size right now, when nothing in it is worth measuring. */
export function useIsResizing(): boolean {
    const {windowWidth, windowHeight} = useWindowDimensions();
    const [isResizing, setIsResizing] = useState(false);
    // Starts with the first size, so that mounting doesn't count as a change.
    const lastSize = useRef({windowWidth, windowHeight});

    useEffect(() => {
        const {windowWidth: lastWidth, windowHeight: lastHeight} = lastSize.current;
        if (lastWidth === windowWidth && lastHeight === windowHeight) {
            return;
        }
        lastSize.current = {windowWidth, windowHeight};
        setIsResizing(true);
        const timer = setTimeout(() => setIsResizing(false), SETTLED_AFTER_MS);
        // Runs before the effect handles the next size, so a steady drag keeps postponing the end.
        return () => clearTimeout(timer);
    }, [windowWidth, windowHeight]);

    return isResizing;
}
