import {useDecisionAccess} from './useDecisionAccess';
import {useLockedAccount} from './useLockedAccount';

/**
 * Asked before something that decides about other people's access or money. It is closed to a locked account and to somebody who may only submit
 * in another's name, and a dialog tells them so: `if (!hasFullAccess()) { return; }`
 */
export function useFullAccess(): () => boolean {
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const mayDecide = useDecisionAccess();
    return () => {
        if (isAccountLocked) {
            showLockedAccountModal();
            return false;
        }
        return mayDecide();
    };
}
