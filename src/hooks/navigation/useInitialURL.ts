/*
 * Shares the opening address and a startup sign-in flag, each with its setter, through one
 * context. Without a provider, readers get null and false, and both setters do nothing.
 */
import {createContext, useContext} from 'react';

export type InitialURLContextValue = {
    /** The address that opened the app. */
    initialURL: string | null;
    setInitialURL: (url: string | null) => void;
    isAuthenticatedAtStartup: boolean;
    setIsAuthenticatedAtStartup: (isAuthenticated: boolean) => void;
};

export const InitialURLContext = createContext<InitialURLContextValue>({
    initialURL: null,
    setInitialURL: () => {},
    isAuthenticatedAtStartup: false,
    setIsAuthenticatedAtStartup: () => {},
});

export function useInitialURL(): InitialURLContextValue {
    return useContext(InitialURLContext);
}
