import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setAccountError, signInWithShortLivedAuthToken, signInWithSupportAuthToken} from '@/libs/actions/Session';
import {Log} from '@/libs/Log';
import {Navigation} from '@/libs/Navigation';
import {getLastShortAuthToken} from '@/libs/network/NetworkStore';
import {ROUTES} from '@/ROUTES';
import {SessionExpiredPage} from './SessionExpiredPage';
import type {PublicPageProps} from './types';
import {useLeaveOnceSignedIn} from './useLeaveOnceSignedIn';

type Params = {
    shortLivedAuthToken?: string;
    /** The same token by its older name. */
    shortLivedToken?: string;
    authTokenType?: string;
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
    const isLoading = !!account?.isLoading;
    const token = readToken(route?.params);
    useLeaveOnceSignedIn(!!token && token === getLastShortAuthToken());

    const followLink = useEffectEvent((params: Params) => {
        const {shortLivedAuthToken = '', authTokenType, exitTo, error} = params;
        if (token && token === getLastShortAuthToken()) {
            return;
        }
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

    useEffect(() => followLink(route?.params ?? {}), [route]);

    return isLoading ? <FullScreenLoadingIndicator /> : <SessionExpiredPage />;
}
