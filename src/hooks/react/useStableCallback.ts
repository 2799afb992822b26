import {useCallback, useInsertionEffect, useRef} from 'react';

/**
 * The same function for the component's whole life, which runs what was passed last. For handlers that are given to many rows, or that are
 * subscribed somewhere. Not to be called while rendering.
 */
export function useStableCallback<Parameters extends unknown[], Result>(
    callback: (...parameters: Parameters) => Result,
): (...parameters: Parameters) => Result {
    const latest = useRef(callback);
    useInsertionEffect(() => {
        latest.current = callback;
    });
    return useCallback((...parameters: Parameters) => latest.current(...parameters), []);
}
