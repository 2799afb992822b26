import {isAnonymousUser} from './sessionState';
import {signOutAndRedirectToSignIn} from './signOut';

/** Runs something that needs an account. A visitor is asked to sign in instead. */
export function interceptAnonymousUser(callback: () => void): void {
    if (isAnonymousUser()) {
        signOutAndRedirectToSignIn();
    } else {
        callback();
    }
}

/**
 * The same for a handler, such as that of a button: it takes what the callback takes.
 *
 * @param isAnonymousAction visitors may do this too
 */
export function callFunctionIfActionIsAllowed<Parameters extends unknown[]>(
    callback: (...parameters: Parameters) => unknown,
    isAnonymousAction = false,
): (...parameters: Parameters) => void {
    if (isAnonymousAction) {
        return callback;
    }
    return (...parameters) => interceptAnonymousUser(() => callback(...parameters));
}
