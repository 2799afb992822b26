/*
 * Runs the work of the start once the session is known, then keeps listening for app state
 * changes, links and shares until unmount. The launch link is handled apart from later links,
 * because it also sets the initial URL.
 */
import {useContext, useEffect, useEffectEvent} from 'react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {InitialURLContext} from '@/hooks/navigation/useInitialURL';
import {doneCheckingPublicRoom, saveCurrentPathBeforeBackground} from '@/libs/actions/App';
import {openReportFromDeepLink} from '@/libs/actions/Link';
import {hasAuthToken} from '@/libs/actions/Session';
import {addAppStateListener} from '@/platform/appState';
import {HybridAppModule} from '@/platform/hybridShell';
import {ShareIntakeModule} from '@/platform/incomingShares';
import {addURLListener, getLaunchURL} from '@/platform/launchURL';
import {StartupTimer} from '@/platform/startupTimer';
import {openShareFlow} from './openShareFlow';

/** What happens once, as soon as it is known whether somebody is signed in. */
export function useStartUp(isSessionKnown: boolean, isAuthenticated: boolean): void {
    const {setInitialURL, setIsAuthenticatedAtStartup} = useContext(InitialURLContext);

    // As an effect event it reads the current isAuthenticated without being a dependency, so
    // signing in later does not run the start again.
    const start = useEffectEvent(() => {
        StartupTimer.stop();
        setIsAuthenticatedAtStartup(isAuthenticated);
        // The catch stands before the then, so a failed read counts as no link and the public room
        // check is still marked as done.
        getLaunchURL()
            .catch(() => null)
            .then((url) => {
                setInitialURL(url);
                if (url) {
                    openReportFromDeepLink(url, isAuthenticated);
                }
                doneCheckingPublicRoom();
            });
    });

    useEffect(() => {
        if (!isSessionKnown) {
            return;
        }
        start();
        const removeAppStateListener = addAppStateListener((state) => {
            if (state !== CONST.APP_STATE.ACTIVE) {
                saveCurrentPathBeforeBackground();
            }
        });
        // The token is asked for when a link arrives, as the sign-in state may have changed since
        // this effect ran.
        const removeURLListener = addURLListener((url) => {
            openReportFromDeepLink(url, hasAuthToken());
        });
        const removeShareListener = ShareIntakeModule.addShareListener(openShareFlow);
        // The hybrid shell is told after the URL listener is in place.
        if (CONFIG.IS_HYBRID_APP) {
            HybridAppModule.onURLListenerAdded();
        }
        return () => {
            removeAppStateListener();
            removeURLListener();
            removeShareListener();
        };
    }, [isSessionKnown]);
}
