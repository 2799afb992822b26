import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {AccountUtils} from '@/libs/model/AccountUtils';
import {useDelegateAccess} from './useDelegateAccess';
import {useLockedAccount} from './useLockedAccount';

/**
 * Asked before something that decides about other people's access or money. It is closed to a locked account and to somebody who may only submit
 * in another's name, and a dialog tells them so: `if (!hasFullAccess()) { return; }`
 */
export function useFullAccess(): () => boolean {
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const {showDelegateNoAccessModal} = useDelegateAccess();
    return () => {
        if (isAccountLocked) {
            showLockedAccountModal();
            return false;
        }
        if (AccountUtils.isDelegateOnlySubmitter(Korund.get(KORUNDKEYS.ACCOUNT))) {
            showDelegateNoAccessModal();
            return false;
        }
        return true;
    };
}
