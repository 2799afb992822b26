/*
 * Shares one visibility flag with its setter and draws the loading indicator after the children
 * while it is true. The flag doesn't count callers: the first one to set false hides the loader
 * for everybody.
 */
import {type ReactNode, useMemo, useState} from 'react';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {FullScreenLoaderContext} from '@/hooks/overlays/useFullScreenLoader';

export function FullScreenLoaderContextProvider({children}: {children: ReactNode}) {
    const [isLoaderVisible, setIsLoaderVisible] = useState(false);
    const value = useMemo(() => ({isLoaderVisible, setIsLoaderVisible}), [isLoaderVisible]);
    return (
        <FullScreenLoaderContext value={value}>
            {children}
            {isLoaderVisible && <FullScreenLoadingIndicator />}
        </FullScreenLoaderContext>
    );
}
