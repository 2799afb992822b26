import {useCallback, useEffect, useRef, useState} from 'react';

type Action<Parameters extends unknown[]> = (...parameters: Parameters) => unknown;

const isPromise = (value: unknown): value is Promise<unknown> => value instanceof Promise;

/**
 * Lets one action run at a time: further presses do nothing until an action that gives a promise has settled.
 * `isExecuting` is for looks; the guard itself needs no new render.
 */
export function useSingleExecution() {
    const isRunning = useRef(false);
    const isMounted = useRef(true);
    const [isExecuting, setIsExecuting] = useState(false);

    useEffect(() => {
        isMounted.current = true;
        return () => {
            isMounted.current = false;
        };
    }, []);

    const singleExecution = useCallback(
        <Parameters extends unknown[]>(action?: Action<Parameters>) =>
            (...parameters: Parameters): void => {
                if (isRunning.current) {
                    return;
                }
                const result = action?.(...parameters);
                if (!isPromise(result)) {
                    return;
                }
                isRunning.current = true;
                setIsExecuting(true);
                const finish = () => {
                    isRunning.current = false;
                    if (isMounted.current) {
                        setIsExecuting(false);
                    }
                };
                // A failure stays the action's own: it is not swallowed here, only the guard is lifted.
                result.then(finish, finish);
            },
        [],
    );

    return {isExecuting, singleExecution};
}
