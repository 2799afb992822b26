/*
 * Builds the press handlers of the tab bar, keyed by tab. The hook reads the stored policies,
 * domains and searches while rendering, and the handlers close over them, so a press works with
 * the data of the latest render. Route state is different: it is read at the moment of the press.
 * The inbox, search and account handlers do nothing when their tab is already selected, while the
 * workspaces handler has no such check and hands the decision to navigateToWorkspacesPage.
 */
import {CONST} from '@/CONST';
import {useCurrentUserPersonalDetails} from '@/hooks/useCurrentUserPersonalDetails';
import {useKorundWithSnapshot} from '@/hooks/useKorundWithSnapshot';
import {useResponsiveLayout} from '@/hooks/useResponsiveLayout';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {getAccountTabScreenToOpen} from '@/libs/Navigation/helpers/getAccountTabScreenToOpen';
import {getWorkspaceNavigationRouteState, navigateToWorkspacesPage} from '@/libs/Navigation/helpers/navigateToWorkspacesPage';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {TelemetrySpans} from '@/libs/telemetry';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, type NavigationTab, SCREENS} from '@/SCREENS';
import {openReportsTab} from './openReportsTab';

/**
 * Kept outside the hook so that the same object is passed on each render.
 */
const READ_OPTIONS = {canBeMissing: true};
const {SPAN_NAVIGATE_TO_INBOX_TAB} = CONST.TELEMETRY;

/** What a press on each tab does. */
export function useTabPresses(selectedTab: NavigationTab): Readonly<Record<NavigationTab, () => void>> {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {login} = useCurrentUserPersonalDetails();
    const [policies] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.POLICY, READ_OPTIONS);
    const [domains] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.DOMAIN, READ_OPTIONS);
    const [savedSearches] = useKorundWithSnapshot(KORUNDKEYS.SAVED_SEARCHES, READ_OPTIONS);
    const [lastSearch] = useKorundWithSnapshot(KORUNDKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY, READ_OPTIONS);

    const openInbox = () => {
        // Returns before the span starts, so a press that navigates nowhere leaves no span behind.
        if (selectedTab === NAVIGATION_TABS.HOME) {
            return;
        }
        // Started before navigate, so that the work of navigating falls inside the measured time.
        TelemetrySpans.startSpan(SPAN_NAVIGATE_TO_INBOX_TAB, {name: SPAN_NAVIGATE_TO_INBOX_TAB, op: SPAN_NAVIGATE_TO_INBOX_TAB});
        Navigation.navigate(ROUTES.HOME);
    };

    const openSearch = () => {
        if (selectedTab !== NAVIGATION_TABS.SEARCH) {
            // lastQuery is undefined until a search has been stored, and openReportsTab has to
            // cope with that.
            openReportsTab({lastQuery: lastSearch?.queryJSON?.inputQuery, savedSearches});
        }
    };

    const openWorkspaces = () => {
        const {workspacesTabState, lastWorkspacesTabNavigatorRoute} = getWorkspaceNavigationRouteState();
        // Prefers the last route of the current tab state. With no state, or an empty route list,
        // at(-1) gives undefined and the remembered route is used.
        const lastPage = workspacesTabState?.routes.at(-1) ?? lastWorkspacesTabNavigatorRoute;
        const policyID = getTextParam(lastPage, 'policyID');
        const domainAccountID = getTextParam(lastPage, 'domainAccountID');
        // The page's parameters are turned back into stored objects. A last page with policyID
        // 'A1' and no domainAccountID yields the policy whose id is 'A1' and no domain, because
        // String() returns a string and so cannot equal undefined. The account ID is converted
        // since the route parameter is text.
        navigateToWorkspacesPage({
            currentUserLogin: login,
            shouldUseNarrowLayout,
            policy: Object.values(policies ?? {}).find((policy) => policy?.id === policyID),
            domain: Object.values(domains ?? {}).find((domain) => String(domain?.accountID) === domainAccountID),
        });
    };

    const openAccount = () => {
        if (selectedTab !== NAVIGATION_TABS.SETTINGS) {
            const {screen} = getAccountTabScreenToOpen();
            // The navigation is passed as a callback, so interceptAnonymousUser decides whether it
            // runs. Any screen other than the settings root leads to the profile page.
            interceptAnonymousUser(() => Navigation.navigate(screen === SCREENS.SETTINGS.ROOT ? ROUTES.SETTINGS : ROUTES.SETTINGS_PROFILE.getRoute()));
        }
    };

    return {
        [NAVIGATION_TABS.HOME]: openInbox,
        [NAVIGATION_TABS.SEARCH]: openSearch,
        [NAVIGATION_TABS.WORKSPACES]: openWorkspaces,
        [NAVIGATION_TABS.SETTINGS]: openAccount,
    };
}
