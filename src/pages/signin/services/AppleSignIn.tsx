/*
 * Shows the Apple button and, on a press, asks the platform for an identity token, which goes to
 * the session action together with the preferred language.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {beginAppleSignIn} from '@/libs/actions/Session';
import {Log} from '@/libs/base/Log';
import {requestIdentityToken, SignInCancelledError} from '@/platform/identityServices';
import type {Locale} from '@/types';
import {IconButton} from './IconButton';
import type {ServiceSignInProps} from './types';

async function signInWithApple(preferredLocale: Locale | undefined): Promise<void> {
    try {
        // The await stands inside the `try`, so a failed token request ends in the `catch` and no
        // sign-in begins.
        beginAppleSignIn(await requestIdentityToken('apple'), preferredLocale);
    } catch (error) {
        // Closing Apple's dialog is the person's own choice, so it leaves no alert in the log.
        if (!(error instanceof SignInCancelledError)) {
            Log.alert('[Apple Sign In] Apple authentication failed', {error});
        }
    }
}

export function AppleSignIn({onPress = () => {}, isDisabled}: ServiceSignInProps) {
    const [preferredLocale] = useKorund(KORUNDKEYS.NVP_PREFERRED_LOCALE);
    return (
        <IconButton
            provider={CONST.SIGN_IN_METHOD.APPLE}
            isDisabled={isDisabled}
            onPress={() => {
                onPress();
                // Not awaited: the function deals with a failed token request itself, and the
                // button has nothing to wait for.
                signInWithApple(preferredLocale);
            }}
        />
    );
}
