import {createContext, useContext} from 'react';

export type LockedAccountContextValue = {
    isAccountLocked: boolean;
    /** Opens the dialog that says why nothing happens. */
    showLockedAccountModal: () => void;
};

/** Provided by the root's `LockedAccountModalProvider`. */
export const LockedAccountContext = createContext<LockedAccountContextValue>({isAccountLocked: false, showLockedAccountModal: () => {}});

/** For what is drawn. Before an action, ask `useUnlockedAccess()`. */
export function useLockedAccount(): LockedAccountContextValue {
    return useContext(LockedAccountContext);
}
