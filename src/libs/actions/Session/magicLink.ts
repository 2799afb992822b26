import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import type {AutoAuthState, Locale} from '@/types';
import {waitForUserSignIn} from './sessionState';
import {signInWithValidateCode} from './signIn';

/**
 * Forgets the last sign-in by a link, unless it has only just happened.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function initAutoAuthState(cachedAutoAuthState: AutoAuthState | undefined): void {
    const {SIGNING_IN, JUST_SIGNED_IN, NOT_STARTED} = CONST.AUTO_AUTH_STATE;
    const isFresh = cachedAutoAuthState === SIGNING_IN || cachedAutoAuthState === JUST_SIGNED_IN;
    Korund.merge(KORUNDKEYS.SESSION, {autoAuthState: isFresh ? JUST_SIGNED_IN : NOT_STARTED});
}

/** Opens the page that a link asked for, once somebody is signed in and the page is there. */
export function handleExitToNavigation(exitTo: string): void {
    runAfterInteractions(async () => {
        await waitForUserSignIn();
        await Navigation.waitForProtectedRoutes();
        Navigation.goBack();
        Navigation.navigate(exitTo);
    });
}

/** Signs in with the link of a mail and goes on to where it leads. */
export function signInWithValidateCodeAndNavigate(
    accountID: number,
    validateCode: string,
    preferredLocale: Locale | undefined,
    twoFactorAuthCode = '',
    exitTo?: string,
): void {
    signInWithValidateCode(accountID, validateCode, preferredLocale, twoFactorAuthCode);
    if (exitTo) {
        handleExitToNavigation(exitTo);
    }
}
