import {useEffect} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {isAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** The pages of signed-in people take over with the same address on screen. Nobody has any business there once the sign-in is done. */
export function useLeaveOnceSignedIn(isDone = true): void {
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const shouldLeave = isDone && !!session?.authToken && !isAnonymousUser(session);

    useEffect(() => {
        if (shouldLeave) {
            Navigation.isNavigationReady().then(() => Navigation.goBack(ROUTES.HOME));
        }
    }, [shouldLeave]);
}
