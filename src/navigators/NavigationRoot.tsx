import {DefaultTheme, NavigationContainer, type NavigationState} from '@react-navigation/native';
import {useMemo} from 'react';
import {useCurrentReportID} from '@/hooks/chat/useCurrentReportID';
import {useTheme} from '@/hooks/look/useTheme';
import {getLastVisitedPath} from '@/libs/actions/App';
import {linkingConfig, navigationRef} from '@/libs/Navigation';
import {getLaunchURL} from '@/platform/launchURL';
import {AppNavigator} from './AppNavigator';
import {parseAndLogRoute} from './parseAndLogRoute';
import {useIsSignedIn} from './session/useIsSignedIn';

/** A phone may have ended the app in the background. It then opens where the user was, unless a link says otherwise. A browser has its address for that. */
async function getInitialURL(): Promise<string | null> {
    const launchURL = await getLaunchURL();
    const lastVisitedPath = await getLastVisitedPath();
    return launchURL ?? (lastVisitedPath ? `${linkingConfig.prefixes[0]}${lastVisitedPath.replace(/^\//, '')}` : null);
}

const LINKING = {...linkingConfig, getInitialURL};

/** Hosts everything that one can navigate to. */
export function NavigationRoot() {
    const theme = useTheme();
    const isSignedIn = useIsSignedIn();
    const navigationTheme = useMemo(() => ({...DefaultTheme, colors: {...DefaultTheme.colors, background: theme.appBG, text: theme.text}}), [theme]);
    const updateCurrentReportID = useCurrentReportID()?.updateCurrentReportID;

    const followState = (state: NavigationState | undefined) => {
        if (state) {
            updateCurrentReportID?.(state);
        }
        parseAndLogRoute(state);
    };

    if (isSignedIn === undefined) {
        return null;
    }
    return (
        <NavigationContainer
            ref={navigationRef}
            linking={LINKING}
            theme={navigationTheme}
            documentTitle={{enabled: false}}
            onReady={() => followState(navigationRef.getRootState())}
            onStateChange={followState}
        >
            <AppNavigator authenticated={isSignedIn} />
        </NavigationContainer>
    );
}
