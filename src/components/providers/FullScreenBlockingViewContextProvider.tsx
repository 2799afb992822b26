/*
 * Keeps the set of route keys that have asked to block the screen and tells readers whether any is
 * left. One route removing its key doesn't end the blocking while another route's key remains.
 */
import {type ReactNode, useCallback, useMemo, useState} from 'react';
import {FullScreenBlockingViewContext} from '@/hooks/overlays/useFullScreenBlockingView';

export function FullScreenBlockingViewContextProvider({children}: {children: ReactNode}) {
    const [routeKeys, setRouteKeys] = useState<ReadonlySet<string>>(() => new Set());
    // Builds a new Set because React skips an update that returns the same object. A key added
    // twice is held once, so one removal clears it.
    const addRouteKey = useCallback((routeKey: string) => setRouteKeys((keys) => new Set([...keys, routeKey])), []);
    const removeRouteKey = useCallback((routeKey: string) => setRouteKeys((keys) => new Set([...keys].filter((key) => key !== routeKey))), []);

    const isBlockingViewVisible = routeKeys.size > 0;
    const value = useMemo(() => ({addRouteKey, removeRouteKey, isBlockingViewVisible}), [addRouteKey, removeRouteKey, isBlockingViewVisible]);
    return <FullScreenBlockingViewContext value={value}>{children}</FullScreenBlockingViewContext>;
}
