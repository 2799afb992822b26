import {useEffect, useRef} from 'react';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {canAnonymousUserAccessRoute} from '@/libs/actions/Session/anonymousRoutes';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {isPublicScreenRoute} from '@/libs/Navigation/helpers/deepLinks';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';

/** The inbox, also before it has found a chat, files in a room, and pages that tell nothing of anybody. */
const OPEN_PAGE = /^(r$|home|attachment|keyboard-shortcuts|test-tools|debug)(\/|$)/;

function isOpenToVisitors(path: string): boolean {
    const pathname = path.replace(/^\/|[?#].*$/g, '');
    return (
        OPEN_PAGE.test(pathname) ||
        isPublicScreenRoute(pathname) ||
        canAnonymousUserAccessRoute(path) ||
        navigationRef.getCurrentRoute()?.name === SCREENS.NOT_FOUND
    );
}

/**
 * A visitor of a public room comes to a page that isn't for them only by its address: whatever leads there asks before.
 * Once they have signed in, that page opens.
 */
export function useAskVisitorsToSignIn(isVisitor: boolean): void {
    const wanted = useRef({path: '', isAsking: false});
    useEffect(() => {
        if (!isVisitor && !wanted.current.path) {
            return undefined;
        }
        const check = () => {
            const path = Navigation.getActiveRoute();
            const {path: wantedPath, isAsking} = wanted.current;
            if (Navigation.isActiveRoute(ROUTES.SIGN_IN_MODAL)) {
                wanted.current.isAsking = true;
            } else if (isVisitor && !isOpenToVisitors(path)) {
                wanted.current = {path, isAsking: false};
                signOutAndRedirectToSignIn(true);
            } else if (isAsking) {
                wanted.current = {path: '', isAsking: false};
                if (!isVisitor && wantedPath) {
                    Navigation.navigate(wantedPath);
                }
            }
        };
        check();
        return navigationRef.addListener('state', check);
    }, [isVisitor]);
}
