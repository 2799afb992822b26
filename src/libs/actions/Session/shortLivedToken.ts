import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';
import {setLastShortAuthToken} from '@/libs/network/NetworkStore';
import {HybridAppModule} from '@/platform/hybridShell';
import type {KorundData} from '@/types';

/** What the store shows while somebody signs in with a token from elsewhere. */
export function getShortLivedLoginParams(
    isSupportAuthTokenUsed = false,
    isSAML = false,
): Required<Pick<KorundData, 'optimisticData' | 'failureData' | 'finallyData'>> {
    const markSAML = (signingInWithSAML: true | null) =>
        isSAML && HybridAppModule.isHybridApp() ? [mergeUpdate(KORUNDKEYS.HYBRID_APP, {signingInWithSAML})] : [];
    return {
        optimisticData: [
            mergeUpdate(KORUNDKEYS.ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true}),
            mergeUpdate(KORUNDKEYS.SESSION, {signedInWithShortLivedAuthToken: true, isAuthenticatingWithShortLivedToken: true, isSupportAuthTokenUsed}),
            ...markSAML(true),
        ],
        failureData: markSAML(null),
        finallyData: [
            mergeUpdate(KORUNDKEYS.ACCOUNT, {isLoading: false}),
            mergeUpdate(KORUNDKEYS.SESSION, {
                signedInWithShortLivedAuthToken: null,
                isSupportAuthTokenUsed: null,
                isAuthenticatingWithShortLivedToken: false,
            }),
        ],
    };
}

/** Signs in with a token that another app of ours, or single sign-on, has handed over. It lasts minutes and works once. */
export function signInWithShortLivedAuthToken(authToken: string, isSAML = false): void {
    read(READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN, {authToken, skipReauthentication: true}, getShortLivedLoginParams(false, isSAML));
    setLastShortAuthToken(authToken);
}

/** Signs a support agent in as the customer. */
export function signInWithSupportAuthToken(authToken: string): void {
    read(READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN, {authToken, skipReauthentication: true}, getShortLivedLoginParams(true));
    setLastShortAuthToken(authToken);
}

/**
 * Makes a support agent's token the one in use.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export async function setSupportAuthToken(authToken: string, email: string, accountID: number): Promise<void> {
    Korund.set(KORUNDKEYS.LAST_VISITED_PATH, '');
    await isSaved(
        Korund.merge(KORUNDKEYS.SESSION, {
            authTokenType: CONST.AUTH_TOKEN_TYPES.SUPPORT,
            authToken,
            email,
            accountID,
            creationDate: Date.now(),
        }),
    );
    Log.info('[Tendara] Auth token set');
}
