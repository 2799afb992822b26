import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {AccountUtils} from '@/libs/model/AccountUtils';
import {useDelegateAccess} from './useDelegateAccess';

/**
 * Asked before a step of an approver. It is closed to somebody who may only submit in another's name, and a dialog tells them so:
 * `if (!mayDecide()) { return; }`
 */
export function useDecisionAccess(): () => boolean {
    const {showDelegateNoAccessModal} = useDelegateAccess();
    return () => {
        const isClosed = AccountUtils.isDelegateOnlySubmitter(Korund.get(KORUNDKEYS.ACCOUNT));
        if (isClosed) {
            showDelegateNoAccessModal();
        }
        return !isClosed;
    };
}
