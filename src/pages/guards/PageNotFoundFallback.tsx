/*
 * Renders the not-found page in place of a guarded one and decides where its back button leads. A
 * feature that is off or a workspace out of reach also makes it take the full screen.
 */
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {Navigation} from '@/libs/Navigation';
import {NotFoundPage, type NotFoundPageProps} from '@/pages/NotFoundPage';
import {ROUTES} from '@/ROUTES';
import {goBackFromWorkspaceSettingPages} from './goBackFromWorkspaceSettingPages';

type PageNotFoundFallbackProps = {
    policyID?: string;
    fullPageNotFoundViewProps?: NotFoundPageProps;
    isFeatureEnabled: boolean;
    isPolicyNotAccessible: boolean;
    isMoneyRequest: boolean;
};

/** What a guarded page shows in its place, with the way back that fits the reason. */
export function PageNotFoundFallback({
    policyID,
    fullPageNotFoundViewProps,
    isFeatureEnabled,
    isPolicyNotAccessible,
    isMoneyRequest,
}: PageNotFoundFallbackProps) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const shouldForceFullScreen = !isFeatureEnabled || isPolicyNotAccessible;
    const goBack = () => {
        if (isPolicyNotAccessible) {
            goBackFromWorkspaceSettingPages();
            return;
        }
        // With policyID '7' outside an expense, the route to the overview of workspace 7 is passed
        // on; a money request or a missing ID passes undefined.
        Navigation.goBack(policyID && !isMoneyRequest ? ROUTES.WORKSPACE_OVERVIEW.getRoute(policyID) : undefined);
    };
    // The caller's props come after the defaults and can replace them, even `onBackButtonPress`.
    // `shouldShowBackButton` follows the spread, so its fallback survives a caller that leaves it
    // undefined.
    return (
        <NotFoundPage
            shouldForceFullScreen={shouldForceFullScreen}
            shouldShowOfflineIndicator={false}
            onBackButtonPress={goBack}
            {...fullPageNotFoundViewProps}
            shouldShowBackButton={fullPageNotFoundViewProps?.shouldShowBackButton ?? (shouldForceFullScreen ? undefined : shouldUseNarrowLayout)}
        />
    );
}
