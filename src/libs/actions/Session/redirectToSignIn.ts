import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund} from '@/korund';
import {resetSync} from '@/libs/network';
import {getMicroSecondKorundErrorWithMessage} from '@/libs/text/ErrorUtils';
import {HybridAppModule} from '@/platform/hybridShell';
import {resetSignInFlow} from '../HybridApp/hybridState';

/** What belongs to the device rather than to the person. That it has no connection is worth knowing after the sign-out too, unless it only plays offline. */
export function getKeysToKeepAtSignOut(): string[] {
    const {isOffline, shouldForceOffline} = Korund.get(KORUNDKEYS.NETWORK) ?? {};
    return [...getKeysWithRule('keptAtSignOut'), ...(isOffline && !shouldForceOffline ? getKeysWithRule('keptAtSignOutWhileOffline') : [])];
}

/**
 * Forgets everything about the person who used the app. The sign-in page shows because nobody has a token any more.
 *
 * @param errorMessage why this happened, in words or as a translation key. The sign-in page shows it.
 */
export async function redirectToSignIn(errorMessage?: string): Promise<void> {
    await isSaved(Korund.clear(getKeysToKeepAtSignOut()));
    // Only now: what was on its way for the last person must find that they are gone.
    resetSync();
    if (HybridAppModule.isHybridApp()) {
        resetSignInFlow();
        HybridAppModule.signOutFromVetus();
    }
    if (errorMessage) {
        Korund.merge(KORUNDKEYS.SESSION, {errors: getMicroSecondKorundErrorWithMessage(errorMessage)});
    }
}
