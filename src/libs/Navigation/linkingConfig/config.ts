/*
 * Builds the tree that React Navigation uses to turn addresses into states and back. The flat
 * screen tables become path nodes, these are hung under the navigators that hold them, and a few
 * entries are then written by hand where a table entry isn't enough. All of it happens once, when
 * the module loads.
 */
import type {LinkingOptions} from '@react-navigation/native';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {PANEL_STACKS} from './panelStacks';
import {
    DOMAIN_SPLIT_SCREENS,
    MODAL_NAVIGATOR_SCREENS,
    PANEL_SCREENS,
    REPORTS_SPLIT_SCREENS,
    ROOT_SCREENS,
    SEARCH_SCREENS,
    SETTINGS_SPLIT_SCREENS,
    SHARE_SCREENS,
    TEST_TOOLS_SCREENS,
    WORKSPACE_SPLIT_SCREENS,
} from './screenTables';
import {FILTER_KEYS_BY_SCREEN} from './searchFilters';
import {getPattern, type RouteEntry, TABS_BY_SCREEN} from './tabs';

export type LinkingConfig = NonNullable<LinkingOptions<Record<string, object | undefined>>['config']>;
/**
 * A node without a path adds nothing to the address. Values go through parse when an address is
 * read and through stringify when one is written.
 */
type PathNode = {
    path?: string;
    alias?: string[];
    exact?: boolean;
    initialRouteName?: string;
    screens?: Record<string, PathNode>;
    parse?: Record<string, (value: string) => unknown>;
    stringify?: Record<string, (value: unknown) => string>;
};

/**
 * Exact keeps the parser from putting the path of a parent in front, which matters below a
 * navigator that has a path itself.
 */
function toNode(screen: string, entry: RouteEntry): PathNode {
    const path = getPattern(entry);
    const tabs = TABS_BY_SCREEN[screen];
    if (!tabs) {
        return {path, exact: true};
    }
    // Tabs are not exact, so the parser joins them to the path of their screen, and that part has
    // to be cut off here: with the screen at "a/b", a tab at "a/b/c" becomes "c". The pattern of a
    // tab must therefore begin with that of its screen.
    return {
        path,
        exact: true,
        screens: Object.fromEntries(Object.entries(tabs).map(([tab, tabEntry]) => [tab, {path: getPattern(tabEntry).slice(path.length + 1)}])),
    };
}

/** Every path in the route table is written out whole, so each one stands by itself whatever navigator its screen is in. */
function toScreens(table: Readonly<Record<string, RouteEntry>>): Record<string, PathNode> {
    return Object.fromEntries(Object.entries(table).map(([screen, entry]) => [screen, toNode(screen, entry)]));
}

function getFilterScreens(): Record<string, PathNode> {
    // One screen can serve several filter keys. The first key gives the path that is written into
    // addresses, the others are only read, as aliases.
    const filterScreens = Object.entries(FILTER_KEYS_BY_SCREEN).map(([screen, [key, ...otherKeys]]): [string, PathNode] => {
        const path = ROUTES.SEARCH_ADVANCED_FILTERS.getRoute(key);
        // Keys that lead to the same address as the first are dropped, and without any left the
        // node gets no alias.
        const alias = otherKeys.map((otherKey) => ROUTES.SEARCH_ADVANCED_FILTERS.getRoute(otherKey)).filter((otherPath) => otherPath !== path);
        return [screen, {path, exact: true, ...(alias.length > 0 && {alias})}];
    });
    return {[SCREENS.SEARCH.ADVANCED_FILTERS_RHP]: {path: ROUTES.SEARCH_ADVANCED_FILTERS.getRoute(), exact: true}, ...Object.fromEntries(filterScreens)};
}

function toNavigators(tables: Readonly<Record<string, Readonly<Record<string, RouteEntry>>>>): Record<string, PathNode> {
    return Object.fromEntries(Object.entries(tables).map(([navigator, table]) => [navigator, {screens: toScreens(table)}]));
}

/** A report without an ID is the chat page that has not chosen its chat yet. */
const toText = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/**
 * Kept apart because the onboarding navigator below takes its screens from here and adds a path.
 */
const modalNavigators = toNavigators(MODAL_NAVIGATOR_SCREENS);

/**
 * The order counts, since a later entry replaces an earlier one of the same name. Were the
 * onboarding entry above the spread of modalNavigators, it would lose its path.
 */
const screens: Record<string, PathNode> = {
    ...toScreens(ROOT_SCREENS),
    [SCREENS.NOT_FOUND]: {path: '*'},
    ...modalNavigators,
    // The page inside the console's stack has no path of its own here. Unlisted, its name would be added to the address.
    [NAVIGATORS.PUBLIC_RIGHT_MODAL_NAVIGATOR]: {
        screens: {[SCREENS.PUBLIC_CONSOLE_DEBUG]: {path: ROUTES.PUBLIC_CONSOLE_DEBUG.route, exact: true, screens: {[SCREENS.SETTINGS.CONSOLE]: {}}}},
    },
    [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR]: {...modalNavigators[NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR], path: ROUTES.ONBOARDING_ROOT.route},
    [NAVIGATORS.RIGHT_MODAL_NAVIGATOR]: {
        screens: {
            ...toScreens(PANEL_SCREENS),
            ...toNavigators(PANEL_STACKS),
            [SCREENS.RIGHT_MODAL.SEARCH_ADVANCED_FILTERS]: {screens: getFilterScreens()},
        },
    },
    [NAVIGATORS.REPORTS_SPLIT_NAVIGATOR]: {
        path: ROUTES.ROOT,
        screens: {
            ...toScreens(REPORTS_SPLIT_SCREENS),
            [SCREENS.REPORT]: {path: ROUTES.REPORT_WITH_ID.route, exact: true, parse: {reportID: toText}, stringify: {reportID: toText}},
        },
    },
    [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR]: {screens: toScreens(SETTINGS_SPLIT_SCREENS)},
    [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR]: {screens: toScreens(WORKSPACE_SPLIT_SCREENS)},
    [NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR]: {screens: toScreens(DOMAIN_SPLIT_SCREENS)},
    [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR]: {screens: toScreens(SEARCH_SCREENS)},
    [NAVIGATORS.SHARE_MODAL_NAVIGATOR]: {initialRouteName: SCREENS.SHARE.ROOT, screens: toScreens(SHARE_SCREENS)},
    [NAVIGATORS.TEST_TOOLS_MODAL_NAVIGATOR]: {screens: toScreens(TEST_TOOLS_SCREENS)},
};

/** The path of every screen, in the tree of the navigators that hold them. */
export const config: LinkingConfig = {screens};
