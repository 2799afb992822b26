/*
 * Keeps a value beside a delayed copy of it, with a single timer that each call of the setter
 * restarts.
 */
import {useCallback, useEffect, useRef, useState} from 'react';

const DEBOUNCE_DELAY_MS = 300;

/** `[value, debouncedValue, setValue]`: the second follows the first once it has rested for the delay. */
export function useDebouncedState<Value>(initialValue: Value, delayMs = DEBOUNCE_DELAY_MS): [Value, Value, (value: Value) => void] {
    const [value, setValue] = useState(initialValue);
    const [debouncedValue, setDebouncedValue] = useState(initialValue);
    const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

    useEffect(() => () => clearTimeout(timer.current), []);

    const set = useCallback(
        (nextValue: Value) => {
            // Wrapped in a function, because React would call a bare function value as an updater
            // instead of storing it.
            setValue(() => nextValue);
            clearTimeout(timer.current);
            // A changed `delayMs` applies from the next call; a timer already running keeps its
            // old delay.
            timer.current = setTimeout(() => setDebouncedValue(() => nextValue), delayMs);
        },
        [delayMs],
    );

    return [value, debouncedValue, set];
}
