import {useEffect} from 'react';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/**
 * The pages of signed-in people take over with the same address on screen. Nobody has any business there once the sign-in is done.
 *
 * @param isOverPanel a visitor's sign-in panel lies beneath, which closes by itself
 */
export function useLeaveOnceSignedIn(isDone = true, isOverPanel = false): void {
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const isFocused = useIsScreenFocused();
    const shouldLeave = isDone && isFocused && !!session?.authToken && !isAnonymousUser(session);

    useEffect(() => {
        if (!shouldLeave) {
            return undefined;
        }
        // The session starts after the first picture, and reads from the address where the link leads on to.
        return runAfterPaint(async () => {
            await Navigation.isNavigationReady();
            Navigation.goBack(isOverPanel ? undefined : ROUTES.HOME);
        });
    }, [shouldLeave, isOverPanel]);
}
