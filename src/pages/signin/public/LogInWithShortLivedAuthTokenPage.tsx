import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    isAnonymousUser,
    setAccountError,
    signInWithShortLivedAuthToken,
    signInWithSupportAuthToken,
    signOutForHandOver,
    waitForHandOverSignOut,
} from '@/libs/actions/Session';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {getLastShortAuthToken} from '@/libs/network/NetworkStore';
import {ROUTES} from '@/ROUTES';
import {SessionExpiredPage} from './SessionExpiredPage';
import type {PublicPageProps} from './types';
import {useLeaveOnceSignedIn} from './useLeaveOnceSignedIn';

type Params = {
    shortLivedAuthToken?: string;
    /** The token by its older name. */
    shortLivedToken?: string;
    authTokenType?: string;
    /** Whom the link is for. */
    email?: string;
    exitTo?: string;
    error?: string;
};

const readToken = ({shortLivedAuthToken, shortLivedToken}: Params = {}) => shortLivedAuthToken || shortLivedToken || '';

async function goTo(route: string): Promise<void> {
    await Navigation.isNavigationReady();
    Navigation.goBack();
    Navigation.navigate(route);
}

/** Signs somebody in who comes from another app of ours, which has handed them a token. */
export function LogInWithShortLivedAuthTokenPage({route}: Partial<PublicPageProps<Params | undefined>>) {
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [hasFollowedLink, setHasFollowedLink] = useState(false);
    const isLoading = !!account?.isLoading;
    const isSignedIn = !!session?.authToken && !isAnonymousUser(session);
    const token = readToken(route?.params);
    const isTokenUsed = !!token && token === getLastShortAuthToken();
    // Among the pages of signed-out people it stays to the end: the session that follows needs its address.
    const [isAmongSignedInPages] = useState(!!session?.authToken);
    useLeaveOnceSignedIn(hasFollowedLink && isAmongSignedInPages);

    const followLink = useEffectEvent(async ({shortLivedAuthToken = '', authTokenType, email, exitTo, error}: Params) => {
        if (isTokenUsed) {
            return;
        }
        if (isSignedIn) {
            // A token is never used on top of a session: whose it is, only the server knows. After the sign-out this page is shown anew.
            if (token && email !== session.email) {
                await signOutForHandOver(authTokenType === CONST.AUTH_TOKEN_TYPES.SUPPORT);
            }
            return;
        }
        await waitForHandOverSignOut();
        if (!isLoading && authTokenType === CONST.AUTH_TOKEN_TYPES.SUPPORT) {
            signInWithSupportAuthToken(shortLivedAuthToken);
            goTo(ROUTES.HOME);
            return;
        }
        if (token && !isLoading) {
            Log.info('LogInWithShortLivedAuthTokenPage - Successfully received shortLivedAuthToken. Signing in...');
            signInWithShortLivedAuthToken(token);
            return;
        }
        if (error) {
            setAccountError(error);
        }
        if (exitTo) {
            goTo(exitTo);
        }
    });

    useEffect(() => {
        followLink(route?.params ?? {}).then(() => setHasFollowedLink(true));
    }, [route]);

    return isLoading || isSignedIn || !hasFollowedLink ? <FullScreenLoadingIndicator /> : <SessionExpiredPage />;
}
