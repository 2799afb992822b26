/*
 * Shares one blur flag and its setter, with a new context value only when the flag changes.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {InputBlurContext} from '@/hooks/input/useInputBlur';

export function InputBlurContextProvider({children}: {children: ReactNode}) {
    const [isBlurred, setIsBlurred] = useState(false);
    const value = useMemo(() => ({isBlurred, setIsBlurred}), [isBlurred]);
    return <InputBlurContext value={value}>{children}</InputBlurContext>;
}
