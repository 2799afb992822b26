import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isDelegateOnlySubmitterSelector} from '@/libs/model/selectors';
import {useDelegateAccess} from './useDelegateAccess';

/**
 * Asked before a step of an approver. It is closed to somebody who may only submit in another's name, and a dialog tells them so:
 * `if (!mayDecide()) { return; }`
 */
export function useDecisionAccess(): () => boolean {
    const {showDelegateNoAccessModal} = useDelegateAccess();
    return () => {
        const isClosed = isDelegateOnlySubmitterSelector(Korund.get(KORUNDKEYS.ACCOUNT));
        if (isClosed) {
            showDelegateNoAccessModal();
        }
        return !isClosed;
    };
}
