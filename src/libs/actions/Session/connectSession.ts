import {registerNetworkHandlers} from '@/libs/network';
import {watchLogIns} from '@/libs/records/SessionUtils';
import {HybridAppModule} from '@/platform/hybridShell';
import {hasFinishedHandOver} from './hybridHandOver';
import {authenticatePusher} from './pusherAuthorizer';
import {reauthenticate} from './reauthenticate';
import {redirectToSignIn} from './redirectToSignIn';
import {onNewAuthToken} from './sessionState';
import {signOutAndRedirectToSignIn} from './signOut';

/** Tells the layers below how people are signed in and out. */
export function connectSession(): void {
    registerNetworkHandlers({reauthenticateAttempt: reauthenticate, redirectToSignIn, signOutAndRedirectToSignIn, authenticatePusher});
    watchLogIns();
    onNewAuthToken((authToken) => {
        if (HybridAppModule.isHybridApp() && hasFinishedHandOver()) {
            HybridAppModule.sendAuthToken({authToken});
        }
    });
}
