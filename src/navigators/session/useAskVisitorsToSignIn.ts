import {useEffect} from 'react';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {canAnonymousUserAccessRoute} from '@/libs/actions/Session/anonymousRoutes';
import {Navigation, navigationRef} from '@/libs/Navigation';

/** Pages about the people of a room, or about one of them. */
const PAGE_OF_PEOPLE = /^\/?[ar]\//;

/** A visitor of a public room comes to a page that isn't for them only by its address: whatever leads there asks before. */
export function useAskVisitorsToSignIn(isVisitor: boolean): void {
    useEffect(() => {
        if (!isVisitor) {
            return undefined;
        }
        const check = () => {
            const path = Navigation.getActiveRoute();
            if (PAGE_OF_PEOPLE.test(path) && !canAnonymousUserAccessRoute(path)) {
                signOutAndRedirectToSignIn(true);
            }
        };
        check();
        return navigationRef.addListener('state', check);
    }, [isVisitor]);
}
