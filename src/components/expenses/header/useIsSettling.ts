import {useEffect, useState} from 'react';

/** As long as systems wait for the second click of a pair. */
const DOUBLE_PRESS_TIME = 500;

/** True for a moment after a button has come to stand for something else. A press that was meant for the old action must not reach the new one. */
export function useIsSettling(action: string): boolean {
    const [settled, setSettled] = useState(action);
    useEffect(() => {
        const timer = setTimeout(() => setSettled(action), DOUBLE_PRESS_TIME);
        return () => clearTimeout(timer);
    }, [action]);
    return !!settled && settled !== action;
}
