import {useEffect, useLayoutEffect, useState} from 'react';
import {noteSceneChange} from '@/libs/ui/strayPresses';

/** As long as systems wait for the second click of a pair. */
const DOUBLE_PRESS_TIME = 500;

/** True for a moment after a button has come to stand for something else. A press that was meant for the old action must not reach the new one. */
export function useIsSettling(action: string): boolean {
    const [settled, setSettled] = useState(action);
    const isSettling = !!settled && settled !== action;
    useEffect(() => {
        const timer = setTimeout(() => setSettled(action), DOUBLE_PRESS_TIME);
        return () => clearTimeout(timer);
    }, [action]);
    // Whoever goes on and on pressing still means the first one, however long it takes.
    // biome-ignore lint/correctness/useExhaustiveDependencies: each new action is a change
    useLayoutEffect(() => {
        if (isSettling) {
            noteSceneChange();
        }
    }, [isSettling, action]);
    return isSettling;
}
