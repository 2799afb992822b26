import {createContext, useContext} from 'react';

export type LockedAccountContextValue = {
    isAccountLocked: boolean;
    /** Opens the dialog that says why nothing happens. */
    showLockedAccountModal: () => void;
};

/** Provided by the root's `LockedAccountModalProvider`. */
export const LockedAccountContext = createContext<LockedAccountContextValue>({isAccountLocked: false, showLockedAccountModal: () => {}});

/** A locked account may not do everything: `if (isAccountLocked) { showLockedAccountModal(); return; }` */
export function useLockedAccount(): LockedAccountContextValue {
    return useContext(LockedAccountContext);
}
