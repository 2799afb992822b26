import {useDecisionAccess} from './useDecisionAccess';
import {useUnlockedAccess} from './useUnlockedAccess';

/**
 * Asked before something that decides about other people's access or money. It is closed to a locked account and to somebody who may only submit
 * in another's name, and a dialog tells them so: `if (!hasFullAccess()) { return; }`
 */
export function useFullAccess(): () => boolean {
    const isUnlocked = useUnlockedAccess();
    const mayDecide = useDecisionAccess();
    return () => isUnlocked() && mayDecide();
}
