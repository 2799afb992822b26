import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';

/** Money moves for the owner of an account alone, and not while it is locked. Everybody else is told why nothing happens. */
export function useMoneyAccess(): () => boolean {
    const isUnlocked = useUnlockedAccess();
    const hasOwnerAccess = useOwnerAccess();
    return () => isUnlocked() && hasOwnerAccess();
}
