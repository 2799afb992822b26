/*
 * Holds the linking tables, the route builders and the path parsers to one another, so that a
 * route added in one place and forgotten in another fails here. The tables are flattened into
 * pairs of screen and route, which give the lookup from route to screen and the list of panel
 * pages. Builders are called with recording arguments, and the path they make is parsed back to
 * compare screen and values. Panel patterns are filled with sample values instead, and the state
 * made from them is checked for the page beneath and turned back into a path.
 */
import {getPathFromState as getPathWithAllScreens} from '@react-navigation/core';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {getAdaptedStateFromPath} from '../helpers/getAdaptedStateFromPath';
import {getPathFromState} from '../helpers/getPathFromState';
import {parsePath} from '../helpers/parsePath';
import {getFocusedRoute, type StateRoute} from '../helpers/state';
import {isFullScreenName, RHP_TO_DOMAIN, RHP_TO_SEARCH, RHP_TO_SETTINGS, RHP_TO_SIDEBAR, RHP_TO_WORKSPACE, RHP_TO_WORKSPACES_LIST} from '../relations';
import type {NavigationPartialState} from '../types';
import {config} from './config';
import {PANEL_STACKS} from './panelStacks';
import {normalizedConfigs} from './screenParams';
import * as screenTables from './screenTables';
import {TABS_BY_SCREEN} from './tabs';

type AnyRoute = string | {readonly route: string};

/** What a navigator is handed that isn't drawn yet. */
function toParams({state, params}: StateRoute): object | undefined {
    // The last route of each nested state becomes a screen with params, level by level: a route
    // whose state ends in B with {x: 1} gives {screen: 'B', params: {x: 1}}. Where there is a
    // nested route, the outer route's own params are left out.
    const inner = state?.routes.at(-1);
    return inner ? {screen: inner.name, params: toParams(inner)} : params;
}

/** Every table of screens and routes, flattened. */
function collectScreens(table: object, found: Array<[screen: string, route: AnyRoute]> = []): Array<[string, AnyRoute]> {
    for (const [name, value] of Object.entries(table)) {
        // An object with a route key is a leaf, like a string; any other object is a nested table
        // and is searched further, into the same array.
        if (typeof value === 'string' || 'route' in value) {
            found.push([name, value]);
        } else {
            collectScreens(value, found);
        }
    }
    return found;
}

/**
 * Route objects are found by identity and strings by their text. When two screens share a route,
 * the one collected last wins.
 */
const screensByRoute = new Map<AnyRoute, string>();
for (const [screen, route] of collectScreens({...screenTables, PANEL_STACKS, TABS_BY_SCREEN})) {
    screensByRoute.set(route, screen);
}

/**
 * Stands for any argument of a builder, a text as well as a record of texts, and notes the texts that the builder takes from it.
 */
function createArgument(text: string, taken: string[]): object {
    return new Proxy(
        {},
        {
            get: (_, property) => {
                if (typeof property === 'string') {
                    const value = `${text}.${property}`;
                    taken.push(value);
                    return value;
                }
                // Putting the argument itself into a text asks for this symbol, so it is noted as
                // it is written out. Reading policyID from it notes its text with .policyID
                // appended instead.
                return property === Symbol.toPrimitive
                    ? () => {
                          taken.push(text);
                          return text;
                      }
                    : undefined;
            },
        },
    );
}

/** Nothing in a value may change the path around it. */
const AWKWARD = 'a/b?c=d&e#f%20 "é😀';

function buildWithEveryArgument(getRoute: unknown): {path: string; values: string[]} {
    const taken: string[] = [];
    // The leading index keeps the arguments apart, and as each one is an object, a builder that
    // tests whether it was given finds it present.
    const args = Array.from({length: 8}, (_, index) => createArgument(`${index}${AWKWARD}`, taken));
    // The builders take different arguments; these stand for all of them.
    const path = (getRoute as (...values: object[]) => string)(...args);
    // A builder may read the same property twice, once to test it and once to write it, hence the
    // set. Sorting makes the order of reading irrelevant.
    return {path, values: [...new Set(taken)].sort()};
}

/**
 * The amount step tells two optional arguments apart by their form, which the recording arguments
 * don't have, so it has a test of its own below.
 */
const routeObjects = Object.entries(ROUTES).filter(([key, route]) => typeof route !== 'string' && key !== 'MONEY_REQUEST_STEP_AMOUNT');

describe('every route', () => {
    test('of one fixed path opens its own screen', () => {
        const wrong = Object.entries(ROUTES)
            .filter(([key, route]) => typeof route === 'string' && !route.includes(':') && !['ROOT', 'REPORT', 'WORKSPACE_NEW'].includes(key))
            .filter(([, route]) => {
                const screen = typeof route === 'string' ? getFocusedRoute(parsePath(`/${route}`) ?? {routes: []})?.name : undefined;
                return !screen || screen !== screensByRoute.get(route);
            });
        expect(wrong).toEqual([]);
    });

    test.each(routeObjects)('%s: what the builder makes leads back to its screen with every value', (key, route) => {
        if (typeof route === 'string') {
            throw new Error('Not a route object');
        }
        const {path, values} = buildWithEveryArgument(route.getRoute);
        if (key === 'SEARCH_ADVANCED_FILTERS') {
            expect(path).toBe(`search/filters/${encodeURIComponent(`0${AWKWARD}`)}`);
            return;
        }
        const state = parsePath(`/${path}`);
        const focusedRoute = state && getFocusedRoute(state);
        // Values may sit on an outer navigator or on a page that holds tabs, so the parameters of
        // all levels are gathered, not just those of the focused screen.
        const holderParams = Object.values(state ? collectParams(state) : {});

        expect(focusedRoute?.name).toBe(
            screensByRoute.get(route) ?? {WORKSPACE_ACCOUNTING: SCREENS.WORKSPACE.ACCOUNTING.ROOT, ONBOARDING_ROOT: NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR}[key],
        );
        // Every value taken from an argument holds the awkward text, so a bare "false" or "create"
        // can't be one and is dropped before comparing.
        expect(holderParams.filter((value) => value !== 'false' && value !== 'create').sort()).toEqual(values);
        if (path.includes('backTo=')) {
            expect(path).toMatch(/[?&]backTo=[^&]*$/);
        }
    });

    test.each([
        [ROUTES.WORKSPACE_UPGRADE.getRoute(undefined, undefined, 'settings/subscription'), SCREENS.WORKSPACE.UPGRADE],
        [ROUTES.WORKSPACE_DOWNGRADE.getRoute(undefined), SCREENS.WORKSPACE.DOWNGRADE],
        [ROUTES.MONEY_REQUEST_HOLD_REASON.getRoute('team', '1', undefined), screensByRoute.get(ROUTES.MONEY_REQUEST_HOLD_REASON)],
        [ROUTES.REPORT_WITH_ID.getRoute(undefined), SCREENS.REPORT],
    ])('%s opens its screen without the ID that its callers may lack', (path, screen) => {
        expect(getFocusedRoute(parsePath(`/${path}`) ?? {routes: []})?.name).toBe(screen);
    });

    test('the amount step reads a number as the action and a word as the opener', () => {
        const read = (path: string) => getFocusedRoute(parsePath(`/${path}`) ?? {routes: []})?.params;
        const getRoute = (actionID?: string, openedFrom?: string) =>
            ROUTES.MONEY_REQUEST_STEP_AMOUNT.getRoute('edit', 'split', '1', '2', actionID, openedFrom, 'r/2');

        expect(getRoute()).toBe('edit/split/amount/1/2/?backTo=r%2F2');
        expect(read(getRoute())).toMatchObject({transactionID: '1', reportID: '2', backTo: 'r/2'});
        expect(read(getRoute('77'))).toMatchObject({reportActionID: '77'});
        expect(read(getRoute(undefined, 'confirm'))).toMatchObject({openedFrom: 'confirm'});
        expect(read(getRoute('77', 'confirm'))).toMatchObject({reportActionID: '77', openedFrom: 'confirm'});
    });
});

/**
 * Deeper levels are spread last, so a parameter of an inner route replaces one of the same name
 * further out.
 */
function collectParams(state: NavigationPartialState): Record<string, unknown> {
    return Object.assign({}, ...state.routes.map((route) => ({...route.params, ...(route.state && collectParams(route.state))})));
}

describe('every screen', () => {
    const leaves = (table: object): string[] => Object.values(table).flatMap((value) => (typeof value === 'string' ? [value] : leaves(value)));

    test('has a name of its own and a path', () => {
        const names = leaves(SCREENS);
        expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);

        const stacks = new Set<string>(Object.keys(PANEL_STACKS));
        // A stack of the panel needs no path of its own, because a link names a page inside it.
        expect(names.filter((name) => !normalizedConfigs[name] && !stacks.has(name) && name !== SCREENS.RIGHT_MODAL.SEARCH_ADVANCED_FILTERS)).toEqual([]);
    });

    test('outside the settings has no name that holds "Settings_"', () => {
        const {SETTINGS: _, ...otherScreens} = SCREENS;
        expect(leaves(otherScreens).filter((name) => name.includes('Settings_'))).toEqual([]);
    });
});

describe('a panel page opened by a link', () => {
    const panelRoutes = [...collectScreens(PANEL_STACKS), ...collectScreens(screenTables.PANEL_SCREENS)];

    test.each(panelRoutes)('%s has the right page beneath it', (screen, route) => {
        // Fills a pattern with sample values: r/:reportID/:reportActionID(\d+)? becomes
        // r/xreportid/123. The action ID gets digits to satisfy such an expression.
        const path = (typeof route === 'string' ? route : route.route).replace(/:(\w+)(\([^/]*\))?\??/g, (_, name) =>
            name === 'reportActionID' ? '123' : `x${name}`.toLowerCase(),
        );
        const state = getAdaptedStateFromPath(path, config);
        const beneath = state.routes.at(-2);
        const pageBeneath = beneath && getFocusedRoute({routes: [beneath]});

        expect(state.routes.at(-1)?.name).toBe(NAVIGATORS.RIGHT_MODAL_NAVIGATOR);
        expect(getFocusedRoute(state)?.name).toBe(screen);
        expect(isFullScreenName(beneath?.name)).toBe(true);

        // The first relation with a row for the screen decides, so the order matters for a screen
        // listed in several. Without a row the chats are expected.
        const expected =
            RHP_TO_SEARCH[screen] ??
            RHP_TO_SIDEBAR[screen] ??
            RHP_TO_WORKSPACES_LIST[screen] ??
            RHP_TO_WORKSPACE[screen] ??
            RHP_TO_SETTINGS[screen] ??
            RHP_TO_DOMAIN[screen] ??
            NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;
        expect(pageBeneath?.name).toBe(expected);
        if (RHP_TO_WORKSPACE[screen]) {
            expect(pageBeneath?.params).toMatchObject({policyID: 'xpolicyid'});
            expect(state.routes[0]?.name).toBe(SCREENS.WORKSPACES_LIST);
        }
        // The address bar shows the same page again
        expect(getFocusedRoute(parsePath(getPathFromState(state)) ?? {routes: []})?.name).toBe(screen);
        // The panel is tried in two shapes: with its nested state, and with nothing but screen and
        // params, as before it is drawn. For both, the app's own function must give the same path
        // as the library's with the whole config.
        const [panel] = state.routes.slice(-1);
        const undrawnPanel = {routes: [{name: NAVIGATORS.RIGHT_MODAL_NAVIGATOR, params: panel && toParams(panel)}]};
        for (const shown of [state, undrawnPanel]) {
            expect(getPathFromState(shown)).toBe(getPathWithAllScreens(shown, config));
        }
    });

    test('of the settings, of a workspace or of a domain always has a row in its relation', () => {
        const isInArea = (screen: string) => /^(Settings_|Workspace|Domain(?!Card))/.test(screen) && !screen.startsWith('WorkspaceConfirmation');
        const hasRow = (screen: string) =>
            [RHP_TO_SETTINGS, RHP_TO_SIDEBAR, RHP_TO_WORKSPACE, RHP_TO_WORKSPACES_LIST, RHP_TO_DOMAIN].some((relation) => screen in relation);
        // A row in the search relation doesn't count here. The one screen expected below has no
        // row; giving it one means emptying that list too.
        const missing = panelRoutes.map(([screen]) => screen).filter((screen) => isInArea(screen) && !hasRow(screen));
        expect(missing).toEqual([SCREENS.WORKSPACE.PAY_AND_DOWNGRADE]);
    });
});
