/*
 * Tells the tree below it whether the root status bar may paint, which it may at first.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {CustomStatusBarAndBackgroundContext} from '@/hooks/look/useCustomStatusBar';

export function CustomStatusBarAndBackgroundContextProvider({children}: {children: ReactNode}) {
    const [isRootStatusBarEnabled, setRootStatusBarEnabled] = useState(true);
    // The state setter keeps its identity, so only a flipped flag gives consumers a new value.
    const value = useMemo(() => ({isRootStatusBarEnabled, setRootStatusBarEnabled}), [isRootStatusBarEnabled]);
    return <CustomStatusBarAndBackgroundContext value={value}>{children}</CustomStatusBarAndBackgroundContext>;
}
