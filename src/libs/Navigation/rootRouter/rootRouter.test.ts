/*
 * Checks the root router, the cut to the drawn routes and the tab bar's selectors as plain
 * functions on states, with no navigator mounted. States are built from bare route names, sent
 * through one shared router and mostly compared by their names again. The sets of route keys and
 * the registered services belong to their modules, so they outlast a single test.
 */
import {CommonActions, StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {NAVIGATION_TABS, NAVIGATORS, SCREENS} from '@/SCREENS';
import {registerNavigationServices} from '../services';
import {RootStackRouter} from './RootStackRouter';
import {getIsScreenBlurred, getRenderedRootState} from './renderedState';
import {workspaceOrDomainSplitsWithoutEnteringAnimation} from './routeKeys';
import {getIsNavigationTabBarVisibleDirectly, getIsScreenWithNavigationTabBarFocused, getSelectedTab} from './tabBar';
import type {RootStackAction, RootStackState} from './types';

// Old areas are dropped from the stack on platforms other than the web, and the last test relies
// on that.
jest.mock('@/platform/appInfo', () => ({getPlatform: () => 'android'}));

const {
    REPORTS_SPLIT_NAVIGATOR: REPORTS,
    SETTINGS_SPLIT_NAVIGATOR: SETTINGS,
    WORKSPACE_SPLIT_NAVIGATOR: WORKSPACE,
    SEARCH_FULLSCREEN_NAVIGATOR: SEARCH,
    RIGHT_MODAL_NAVIGATOR: PANEL,
    ONBOARDING_MODAL_NAVIGATOR: ONBOARDING,
} = NAVIGATORS;
const {ACTION_TYPE} = CONST.NAVIGATION;

const router = RootStackRouter({});
/**
 * Rehydrating drops routes whose names are not listed here, so a name used in a test must be among
 * them.
 */
const config = {routeNames: [...Object.values(NAVIGATORS), SCREENS.WORKSPACES_LIST], routeParamList: {}, routeGetIdList: {}};

/**
 * Rehydrating adds what bare names lack: a unique key for each route, an index at the last one and
 * an empty list of preloaded routes, which the router reads.
 */
const open = (...names: string[]): RootStackState => router.getRehydratedState({routes: names.map((name) => ({name}))}, config);
const act = (state: RootStackState, action: RootStackAction) => router.getStateForAction(state, action, config);
const outline = (state: {routes: ReadonlyArray<{name: string}>} | null) => state?.routes.map(({name}) => name);

// In the fourth case the last area is at index 2 and a modal lies at 1, so drawing starts at 1. In
// the fifth the last area is at 1 with another area below it, so drawing starts at 1 as well and
// REPORTS is left out.
test.each([
    [[REPORTS], [REPORTS]],
    [
        [REPORTS, PANEL],
        [REPORTS, PANEL],
    ],
    [[REPORTS, SEARCH], [SEARCH]],
    [
        [REPORTS, PANEL, SEARCH],
        [PANEL, SEARCH],
    ],
    [
        [REPORTS, SETTINGS, PANEL, ONBOARDING],
        [SETTINGS, PANEL, ONBOARDING],
    ],
    [[PANEL], [PANEL]],
    [
        [ONBOARDING, REPORTS],
        [ONBOARDING, REPORTS],
    ],
])('of %j it draws %j', (names, drawn) => {
    const state = getRenderedRootState(open(...names));
    expect(outline(state)).toEqual(drawn);
    // The index has to move with the cut: for REPORTS and SEARCH it goes from 1 to 0.
    expect(state.index).toBe(drawn.length - 1);
});

test('an area is at rest once two others lie over it', () => {
    const {routes} = open(REPORTS, SETTINGS, PANEL, SEARCH);
    // The last two areas are SETTINGS and SEARCH. PANEL is not an area, so its key is never among
    // them and it yields true.
    expect(routes.map(({key}) => getIsScreenBlurred({routes}, key))).toEqual([true, false, true, false]);
});

test('the tab bar follows the area on top', () => {
    expect(getSelectedTab(undefined)).toBe(NAVIGATION_TABS.HOME);
    expect(getSelectedTab(open(REPORTS, SEARCH, PANEL))).toBe(NAVIGATION_TABS.SEARCH);
    expect(getIsNavigationTabBarVisibleDirectly(open(REPORTS, SCREENS.WORKSPACES_LIST))).toBe(true);
    // Only the top route counts here, whereas the selected tab is searched for beneath a panel.
    expect(getIsNavigationTabBarVisibleDirectly(open(REPORTS, PANEL))).toBe(false);
    // A page that is not mounted yet stands in the parameters
    expect(getIsScreenWithNavigationTabBarFocused({routes: [{name: SETTINGS, params: {screen: SCREENS.SETTINGS.ROOT}}]})).toBe(true);
    expect(getIsScreenWithNavigationTabBarFocused({routes: [{name: SETTINGS, params: {screen: SCREENS.SETTINGS.SECURITY}}]})).toBe(false);
});

describe('the router of the root stack', () => {
    test('does not preload what is on top', () => {
        const state = open(REPORTS);
        // Compares by identity: the very same state must come back, not an equal copy.
        expect(act(state, CommonActions.preload(REPORTS))).toBe(state);
    });

    test.each([
        ['the page that it was drawn for', SCREENS.SETTINGS.ROOT, true],
        ['another page', SCREENS.SETTINGS.ABOUT, false],
    ])('takes an area that was drawn ahead for %s: %s, %s', (_title, screen, isTaken) => {
        const state = act(open(REPORTS), CommonActions.preload(SETTINGS, {screen: SCREENS.SETTINGS.ROOT, params: {}})) as RootStackState;
        const [prepared] = state.preloadedRoutes;
        // The parameters are a new object, so the prepared area has to be matched by content.
        const next = act(state, StackActions.push(SETTINGS, {screen, params: {}})) as RootStackState;
        expect(next.routes.at(-1)?.key === prepared?.key).toBe(isTaken);
        expect(next.routes.at(-1)?.params).toEqual({screen, params: {}});
        // Holds in both cases: a fitting area moves onto the stack, and one drawn for another page
        // is discarded before the push.
        expect(next.preloadedRoutes).toEqual([]);
    });

    test('opens a workspace from its tab without a slide', () => {
        const state = act(open(SETTINGS), {type: ACTION_TYPE.OPEN_WORKSPACE_SPLIT, payload: {policyID: '7'}});
        const top = state?.routes.at(-1);
        expect(top).toMatchObject({name: WORKSPACE, params: {screen: SCREENS.WORKSPACE.INITIAL, params: {policyID: '7'}}});
        // Read before any further action, since a later change of state forgets keys that have
        // left the stack.
        expect(workspaceOrDomainSplitsWithoutEnteringAnimation.has(top?.key ?? '')).toBe(true);
    });

    test('lets nobody out of onboarding by a reset', () => {
        const explainOnboardingHold = jest.fn();
        registerNavigationServices({explainOnboardingHold});
        // The guard looks at the focused page, so the modal needs an inner state that names an
        // onboarding screen.
        const onboarding = {
            ...open(REPORTS),
            routes: [{key: 'o', name: ONBOARDING, state: {routes: [{name: SCREENS.ONBOARDING.PURPOSE}]}}],
        } as RootStackState;
        // Equal but not identical: the refusal returns a copy so that the container takes notice
        // of it.
        expect(act(onboarding, CommonActions.reset(open(REPORTS)))).toEqual(onboarding);
        expect(explainOnboardingHold).toHaveBeenCalledTimes(1);

        const home = open(REPORTS);
        expect(outline(act(home, CommonActions.reset(open(SETTINGS))))).toEqual([SETTINGS]);
    });

    test('does not grow without end on a phone as tabs are pressed', () => {
        let state = open(REPORTS);
        // Press 39 is the last and is odd, so REPORTS ends up on top.
        for (let press = 0; press < 40; press += 1) {
            state = act(state, StackActions.push(press % 2 ? REPORTS : SETTINGS)) as RootStackState;
        }
        // Untrimmed, the stack would hold 41 routes. The router keeps 12 areas, and the looser
        // bound leaves room to change that number.
        expect(state.routes.length).toBeLessThan(20);
        expect(state.index).toBe(state.routes.length - 1);
        expect(state.routes.at(-1)?.name).toBe(REPORTS);
    });
});
