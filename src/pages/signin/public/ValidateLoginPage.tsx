import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {handleExitToNavigation, isAnonymousUser, signInWithValidateCodeAndNavigate} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import type {PublicPageProps} from './types';
import {useLeaveOnceSignedIn} from './useLeaveOnceSignedIn';

type Params = {
    accountID: string;
    validateCode: string;
    /** The page to go on to. */
    exitTo?: string;
};

async function leave(): Promise<void> {
    await Navigation.isNavigationReady();
    Navigation.goBack();
}

/** Signs somebody in who has opened the link of a sign-in mail. */
export function ValidateLoginPage({route}: PublicPageProps<Params>) {
    const {accountID, validateCode, exitTo} = route.params;
    const [session, {status}] = useKorund(KORUNDKEYS.SESSION);
    const [preferredLocale] = useKorund(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    const isSessionKnown = status === 'loaded';
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const hasFailed = session?.autoAuthState === CONST.AUTO_AUTH_STATE.FAILED;
    // The link was right, but the sign-in page has to ask for the second code.
    const isSecondCodeMissing =
        session?.autoAuthState === CONST.AUTO_AUTH_STATE.JUST_SIGNED_IN && !session.authToken && !!account?.requiresTwoFactorAuth && !account.isLoading;

    const [isVisitorSigningIn, setIsVisitorSigningIn] = useState(false);

    const followLink = useEffectEvent(async () => {
        const isSignedIn = !!session?.authToken && !isAnonymousUser(session);
        await Navigation.isNavigationReady();
        if (!isSignedIn) {
            setIsVisitorSigningIn(!exitTo && isAnonymousUser(session));
            signInWithValidateCodeAndNavigate(Number(accountID), validateCode, preferredLocale, '', exitTo);
        } else if (exitTo) {
            handleExitToNavigation(exitTo);
        } else {
            Navigation.goBack();
        }
    });

    // A visitor's pages stay in place through the sign-in, and this one with them.
    useLeaveOnceSignedIn(isVisitorSigningIn);

    useEffect(() => {
        if (isSessionKnown) {
            followLink();
        }
    }, [isSessionKnown]);

    useEffect(() => {
        if (hasFailed || isSecondCodeMissing) {
            leave();
        }
    }, [hasFailed, isSecondCodeMissing]);

    return <FullScreenLoadingIndicator />;
}
