import {signOutAndRedirectToSignIn} from './signOut';

let runningSignOut: Promise<void> | undefined;

/** Makes room for the person whom a link hands over. The start of the session and the link's own page both ask, and share one sign-out. */
export function signOutForHandOver(isSupportLink: boolean): Promise<void> {
    runningSignOut ??= signOutAndRedirectToSignIn(false, isSupportLink).finally(() => {
        runningSignOut = undefined;
    });
    return runningSignOut;
}

/** The link's token works once, and a sign-out that ended later would take the new session with it. */
export async function waitForHandOverSignOut(): Promise<void> {
    await runningSignOut;
}
