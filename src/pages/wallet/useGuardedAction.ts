import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useLockedAccount} from '@/hooks/account/useLockedAccount';

/** Money moves for the owner of an account alone, and not while it is locked. Everybody else is told why nothing happens. */
export function useGuardedAction() {
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const {isDelegateAccessRestricted, isActingAsDelegate, showDelegateNoAccessModal} = useDelegateAccess();
    return <Parameters extends unknown[]>(action: (...parameters: Parameters) => unknown) =>
        (...parameters: Parameters): void => {
            if (isAccountLocked) {
                showLockedAccountModal();
            } else if (isDelegateAccessRestricted || isActingAsDelegate) {
                showDelegateNoAccessModal();
            } else {
                action(...parameters);
            }
        };
}
