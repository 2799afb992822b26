import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONFIG} from '@/CONFIG';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {HttpsError} from '@/libs/network/sending/HttpsError';
import {ROUTES} from '@/ROUTES';
import type {Locale} from '@/types';
import {clearSignInData, setAccountError, signInAttemptState} from './signInAttempt';

const LOGIN_FAILURE = 'An error occurred while logging in. Please try again';

/** Signs in with the identity that Apple vouches for. */
export function beginAppleSignIn(idToken: string | null | undefined, preferredLocale: Locale | undefined): void {
    write(WRITE_COMMANDS.SIGN_IN_WITH_APPLE, {idToken, preferredLocale: preferredLocale ?? null}, signInAttemptState());
}

/** Signs in with Google. */
export function beginGoogleSignIn(idToken: string | null | undefined, preferredLocale: Locale | undefined): void {
    write(WRITE_COMMANDS.SIGN_IN_WITH_GOOGLE, {idToken, preferredLocale: preferredLocale ?? null}, signInAttemptState());
}

/** Asks where the person's company signs its people in. */
export async function postSAMLLogin(body: FormData): Promise<unknown> {
    const response = await fetch(CONFIG.LEDGERRA.SAML_URL, {method: 'POST', body, credentials: 'omit'});
    if (!response.ok) {
        throw new HttpsError({message: LOGIN_FAILURE, status: String(response.status)});
    }
    return response.json();
}

/** Back to the sign-in page, which tells what went wrong. */
export function handleSAMLLoginError(errorMessage: string, shouldClearSignInData: boolean): void {
    if (shouldClearSignInData) {
        clearSignInData();
    }
    setAccountError(errorMessage);
    // The page beneath still knows what it has tried, and a visitor's lies in a panel. A new one would drop the login and the message with it.
    Navigation.goBack(navigationRef.isReady() && navigationRef.canGoBack() ? undefined : ROUTES.HOME);
}
