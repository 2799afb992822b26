import {createContext, useContext} from 'react';

export const PageRefreshContext = createContext<() => void>(() => {});

/** Draws again what the nearest error boundary holds, after it has failed. */
export function usePageRefresh(): () => void {
    return useContext(PageRefreshContext);
}
