import {createContext, useContext} from 'react';

export type DelegateAccessContextValue = {
    /** The person acts for somebody else. */
    isActingAsDelegate: boolean;
    /** What only the owner of the account may do is closed to them. */
    isDelegateAccessRestricted: boolean;
    /** Opens the dialog that says so. */
    showDelegateNoAccessModal: () => void;
};

/** Provided by the root's `DelegateNoAccessModalProvider`. */
export const DelegateAccessContext = createContext<DelegateAccessContextValue>({
    isActingAsDelegate: false,
    isDelegateAccessRestricted: false,
    showDelegateNoAccessModal: () => {},
});

/** Asked before something that only the owner of the account may do. */
export function useDelegateAccess(): DelegateAccessContextValue {
    return useContext(DelegateAccessContext);
}
