import {createContext, useContext} from 'react';

export type FullScreenLoaderContextValue = {
    isLoaderVisible: boolean;
    setIsLoaderVisible: (isVisible: boolean) => void;
};

export const FullScreenLoaderContext = createContext<FullScreenLoaderContextValue | null>(null);

/** A spinner over the whole app, for work that nothing else may interrupt. */
export function useFullScreenLoader(): FullScreenLoaderContextValue {
    const value = useContext(FullScreenLoaderContext);
    if (!value) {
        throw new Error('useFullScreenLoader must be used within a FullScreenLoaderContextProvider');
    }
    return value;
}
