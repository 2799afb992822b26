/*
 * Shows the Google button and, on a press, trades it for an identity token that starts the sign-in
 * in the preferred language. It follows the same path as the Apple button, but sorts failures into
 * three kinds for the log.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {beginGoogleSignIn} from '@/libs/actions/Session';
import {Log} from '@/libs/base/Log';
import {requestIdentityToken, SignInCancelledError} from '@/platform/identityServices';
import type {Locale} from '@/types';
import {IconButton} from './IconButton';
import type {ServiceSignInProps} from './types';

function logFailure(error: unknown): void {
    // Tested first, because a cancellation could also be an `Error` with a code and would then be
    // logged as an alert.
    if (error instanceof SignInCancelledError) {
        Log.info('[Google Sign In] Google Sign In cancelled');
    } else if (error instanceof Error && 'code' in error) {
        // An error with code 7 and message "No network" is logged as "Error Code: 7. No network"
        // after the prefix.
        Log.alert(`[Google Sign In] Error Code: ${error.code}. ${error.message}`, {}, false);
    } else {
        // Anything can be thrown in JavaScript, so a value that isn't an `Error` is written out as
        // JSON.
        Log.alert(`[Google Sign In] Google sign in failed: ${error instanceof Error ? error.message : JSON.stringify(error)}`);
    }
}

async function signInWithGoogle(preferredLocale: Locale | undefined): Promise<void> {
    try {
        beginGoogleSignIn(await requestIdentityToken('google'), preferredLocale);
    } catch (error) {
        logFailure(error);
    }
}

export function GoogleSignIn({onPress = () => {}, isDisabled}: ServiceSignInProps) {
    const [preferredLocale] = useKorund(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    return (
        <IconButton
            provider={CONST.SIGN_IN_METHOD.GOOGLE}
            isDisabled={isDisabled}
            onPress={() => {
                onPress();
                signInWithGoogle(preferredLocale);
            }}
        />
    );
}
