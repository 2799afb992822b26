/*
 * Builds, for each tab, the action of a press and the preloading that may come before it. Both
 * depend on the selected tab, so that an open tab is not preloaded and, except for workspaces, not
 * opened again. Stored values such as the last search are read through hooks, while targets that
 * depend on navigation are worked out only when a handler runs.
 */
import {CONST} from '@/CONST';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getWorkspaceNavigationRouteState, navigateToWorkspacesPage} from '@/libs/actions/navigateToWorkspacesPage';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {getAccountTabScreenToOpen} from '@/libs/Navigation/helpers/getAccountTabScreenToOpen';
import {preloadArea} from '@/libs/Navigation/helpers/preloadArea';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {TelemetrySpans} from '@/libs/services/telemetry';
import {ROUTES} from '@/ROUTES';
import {NAVIGATION_TABS, type NavigationTab, SCREENS} from '@/SCREENS';
import {getReportsTabRoute, openReportsTab} from './openReportsTab';

const {SPAN_NAVIGATE_TO_INBOX_TAB} = CONST.TELEMETRY;

type TabPress = {
    press: () => void;
    /** Draws the tab's area ahead when a press seems to come. */
    prepare: () => void;
};

/** What a press on each tab does. */
export function useTabPresses(selectedTab: NavigationTab): Readonly<Record<NavigationTab, TabPress>> {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {login} = useCurrentUserPersonalDetails();
    const [policies] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.POLICY);
    const [domains] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.DOMAIN);
    const [lastSearch] = useKorundWithSnapshot(KORUNDKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY);

    const openInbox = () => {
        if (selectedTab === NAVIGATION_TABS.HOME) {
            return;
        }
        // The span starts before the navigation, so that it includes it.
        TelemetrySpans.startSpan(SPAN_NAVIGATE_TO_INBOX_TAB, {name: SPAN_NAVIGATE_TO_INBOX_TAB, op: SPAN_NAVIGATE_TO_INBOX_TAB});
        Navigation.navigate(ROUTES.HOME);
    };

    // Only a fallback: `getReportsTabRoute` prefers the query of the search page that was left, if
    // there is one that can be read.
    const lastQuery = lastSearch?.queryJSON?.inputQuery;
    const openSearch = () => {
        if (selectedTab !== NAVIGATION_TABS.SEARCH) {
            openReportsTab(lastQuery);
        }
    };

    // There is no check for the selected tab here, because a press within the tab has an effect as
    // well: from a page of a domain it leads back to the list.
    const openWorkspaces = () => {
        const {workspacesTabState, lastWorkspacesTabNavigatorRoute} = getWorkspaceNavigationRouteState();
        // The top page of the tab's own state comes first. Without such a state, the last route of
        // its navigator serves as the source of the params.
        const lastPage = workspacesTabState?.routes.at(-1) ?? lastWorkspacesTabNavigatorRoute;
        const policyID = getTextParam(lastPage, 'policyID');
        const domainAccountID = getTextParam(lastPage, 'domainAccountID');
        // Route params are text while the account ID of a domain is compared as a string made from
        // the record, so 143 matches '143'. Without the param no domain is found, since `String`
        // gives text even for undefined.
        navigateToWorkspacesPage({
            currentUserLogin: login,
            shouldUseNarrowLayout,
            policy: Object.values(policies ?? {}).find((policy) => policy?.id === policyID),
            domain: Object.values(domains ?? {}).find((domain) => String(domain?.accountID) === domainAccountID),
        });
    };

    // A function and not a value, because the screen to open can change between a render and the
    // press. Everything other than the settings root leads to the profile.
    const getAccountRoute = () => (getAccountTabScreenToOpen().screen === SCREENS.SETTINGS.ROOT ? ROUTES.SETTINGS : ROUTES.SETTINGS_PROFILE.getRoute());
    const openAccount = () => {
        if (selectedTab !== NAVIGATION_TABS.SETTINGS) {
            // The route is worked out inside the callback, so only when `interceptAnonymousUser`
            // lets the action run. The reports tab has the same guard within `openReportsTab`.
            interceptAnonymousUser(() => Navigation.navigate(getAccountRoute()));
        }
    };

    // Returns the handler for hover and touch. `getRoute` is called there and not during render,
    // which spares the search for the last page until somebody points at the tab.
    const prepareUnlessOpen = (tab: NavigationTab, getRoute: () => string) => () => {
        if (selectedTab !== tab) {
            preloadArea(getRoute());
        }
    };

    // Search and account prepare the same route that a press would open. Workspaces prepares the
    // list, even where the press then leads to a single workspace or domain.
    return {
        [NAVIGATION_TABS.HOME]: {press: openInbox, prepare: prepareUnlessOpen(NAVIGATION_TABS.HOME, () => ROUTES.HOME)},
        [NAVIGATION_TABS.SEARCH]: {press: openSearch, prepare: prepareUnlessOpen(NAVIGATION_TABS.SEARCH, () => getReportsTabRoute(lastQuery))},
        [NAVIGATION_TABS.WORKSPACES]: {press: openWorkspaces, prepare: prepareUnlessOpen(NAVIGATION_TABS.WORKSPACES, () => ROUTES.WORKSPACES_LIST.route)},
        [NAVIGATION_TABS.SETTINGS]: {press: openAccount, prepare: prepareUnlessOpen(NAVIGATION_TABS.SETTINGS, getAccountRoute)},
    };
}
