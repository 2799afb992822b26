import {useLockedAccount} from './useLockedAccount';

/** Asked before something that a locked account may not do. A dialog says why nothing happens: `if (!isUnlocked()) { return; }` */
export function useUnlockedAccess(): () => boolean {
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    return () => {
        if (isAccountLocked) {
            showLockedAccountModal();
        }
        return !isAccountLocked;
    };
}
