import {useCallback, useEffect, useRef, useState} from 'react';

const CHECKED_DURATION_MS = 1800;

/** `[isNormal, check]`: after `check` the first is false for a while, in which the control shows that it has done its work. */
export function useThrottledButtonState(): [boolean, () => void] {
    const [isNormal, setIsNormal] = useState(true);
    const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

    useEffect(() => () => clearTimeout(timer.current), []);

    const check = useCallback(() => {
        setIsNormal(false);
        clearTimeout(timer.current);
        timer.current = setTimeout(() => setIsNormal(true), CHECKED_DURATION_MS);
    }, []);

    return [isNormal, check];
}
