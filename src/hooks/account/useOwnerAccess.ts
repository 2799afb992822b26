import {useDelegateAccess} from './useDelegateAccess';

/** Asked before something that only the owner of the account may do. Whoever acts for them is told so by a dialog: `if (!hasOwnerAccess()) { return; }` */
export function useOwnerAccess(): () => boolean {
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = useDelegateAccess();
    return () => {
        if (isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
        }
        return !isDelegateAccessRestricted;
    };
}
