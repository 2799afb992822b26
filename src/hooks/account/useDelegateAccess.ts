import {createContext, useContext} from 'react';

export type DelegateAccessContextValue = {
    /** The person acts for somebody else, so what only the owner of the account may do is closed to them. */
    isDelegateAccessRestricted: boolean;
    /** Opens the dialog that says so. */
    showDelegateNoAccessModal: () => void;
};

/** Provided by the root's `DelegateNoAccessModalProvider`. */
export const DelegateAccessContext = createContext<DelegateAccessContextValue>({
    isDelegateAccessRestricted: false,
    showDelegateNoAccessModal: () => {},
});

/** For what is drawn. Before an action, ask `useOwnerAccess()`. */
export function useDelegateAccess(): DelegateAccessContextValue {
    return useContext(DelegateAccessContext);
}
