import {createContext, useContext} from 'react';

export type FullScreenBlockingViewContextValue = {
    /** Tells that the screen with this route key shows a view that covers all of it. */
    addRouteKey: (routeKey: string) => void;
    removeRouteKey: (routeKey: string) => void;
    isBlockingViewVisible: boolean;
};

export const FullScreenBlockingViewContext = createContext<FullScreenBlockingViewContextValue>({
    addRouteKey: () => {},
    removeRouteKey: () => {},
    isBlockingViewVisible: false,
});

export function useFullScreenBlockingView(): FullScreenBlockingViewContextValue {
    return useContext(FullScreenBlockingViewContext);
}
