/*
 * Sorts route names into groups, such as full-screen areas, sidebars and onboarding pages. The
 * sets are built once, when the module loads, and the predicates then only look a name up or
 * compare it. A missing or empty name belongs to no group, so callers can ask about a route that
 * may not be there.
 */
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {SIDEBAR_TO_SPLIT, SPLIT_TO_SIDEBAR} from './relations';

const SPLIT_NAVIGATORS: ReadonlySet<string> = new Set(Object.values(SIDEBAR_TO_SPLIT));
/**
 * Includes every split navigator, so a split added to SIDEBAR_TO_SPLIT counts as a full-screen
 * area too.
 */
const FULL_SCREENS: ReadonlySet<string> = new Set([...SPLIT_NAVIGATORS, NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.WORKSPACES_LIST]);
const SIDEBAR_SCREENS: ReadonlySet<string | undefined> = new Set(Object.values(SPLIT_TO_SIDEBAR));
const ONBOARDING_SCREENS: ReadonlySet<string> = new Set(Object.values(SCREENS.ONBOARDING));
const WORKSPACES_TAB_SCREENS: ReadonlySet<string> = new Set([NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, SCREENS.WORKSPACES_LIST, NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR]);

/** The areas that fill the window: the split navigators, search and the workspaces list. Modal navigators lie above them. */
export function isFullScreenName(name: string | undefined): boolean {
    return !!name && FULL_SCREENS.has(name);
}

export type SplitNavigatorName = (typeof SIDEBAR_TO_SPLIT)[keyof typeof SIDEBAR_TO_SPLIT];

export function isSplitNavigatorName(name: string | undefined): name is SplitNavigatorName {
    return !!name && SPLIT_NAVIGATORS.has(name);
}

export type SidebarScreenName = keyof typeof SIDEBAR_TO_SPLIT;

export function isSidebarScreenName(name: string | undefined): name is SidebarScreenName {
    return !!name && SIDEBAR_SCREENS.has(name);
}

export function isOnboardingFlowName(name: string | undefined): boolean {
    return !!name && ONBOARDING_SCREENS.has(name);
}

export function isWorkspacesTabScreenName(name: string | undefined): boolean {
    return !!name && WORKSPACES_TAB_SCREENS.has(name);
}

/**
 * The onboarding modal does not count, so a push from it is not merged into a panel.
 */
export function isSideModalNavigator(name: string | undefined): boolean {
    return name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR;
}
