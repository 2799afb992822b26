import {CommonActions, StackActions} from '@react-navigation/core';
import {SCREENS} from '@/SCREENS';
import type {PlatformStackState} from '../platformStack';
import {getRenderedSplitState} from './getRenderedSplitState';
import {SplitRouter} from './SplitRouter';

let mockIsNarrow = false;
jest.mock('@/libs/ui/getIsNarrowLayout', () => ({getIsNarrowLayout: () => mockIsNarrow}));

const {INITIAL, PROFILE, MEMBERS, TAGS} = SCREENS.WORKSPACE;
const router = SplitRouter({sidebarScreen: INITIAL, defaultCentralScreen: PROFILE, persistentScreens: [INITIAL]});
const config = {routeNames: [INITIAL, PROFILE, MEMBERS, TAGS], routeParamList: {}, routeGetIdList: {}};

const open = (...names: string[]): PlatformStackState => router.getRehydratedState({routes: names.map((name) => ({name, params: {policyID: '7'}}))}, config);

const outline = (state: {routes: ReadonlyArray<{name: string}>} | null) => state?.routes.map(({name}) => name);

describe.each([
    ['wide', false],
    ['narrow', true],
] as const)('an area with a sidebar on the %s layout', (_, isNarrow) => {
    beforeEach(() => {
        mockIsNarrow = isNarrow;
    });

    test('opened at a page has its sidebar beneath, about the same workspace', () => {
        const state = open(MEMBERS);
        expect(outline(state)).toEqual([INITIAL, MEMBERS]);
        expect(state.routes[0]?.params).toEqual({policyID: '7'});
        expect(state.index).toBe(1);
    });

    test('opened at its sidebar shows a page beside it where there is room', () => {
        const state = open(INITIAL);
        expect(outline(state)).toEqual(isNarrow ? [INITIAL] : [INITIAL, PROFILE]);
        expect(state.routes.at(-1)?.params).toEqual({policyID: '7'});
    });

    test('going back leads through the pages, and out of the area with the last thing that it shows', () => {
        const state = open(MEMBERS, TAGS);
        const back = router.getStateForAction(state, CommonActions.goBack(), config) as PlatformStackState;
        expect(outline(back)).toEqual([INITIAL, MEMBERS]);
        expect(outline(router.getStateForAction(back, CommonActions.goBack(), config))).toEqual(isNarrow ? [INITIAL] : undefined);
    });

    test('a page that replaces the sidebar leaves it beneath', () => {
        const state = open(INITIAL);
        const next = router.getStateForAction({...state, routes: state.routes.slice(0, 1), index: 0}, StackActions.replace(TAGS, {policyID: '7'}), config);
        expect(outline(next)).toEqual([INITIAL, TAGS]);
    });

    test('asked for its sidebar shows that, and never the page that was to be left', () => {
        const state = open(MEMBERS);
        const pushed = router.getStateForAction(state, StackActions.push(INITIAL, {policyID: '7'}), config);
        expect(outline(pushed)).toEqual([INITIAL, MEMBERS, isNarrow ? INITIAL : PROFILE]);
        const popped = router.getStateForAction(state, {...StackActions.pop(1), target: state.key}, config);
        expect(outline(popped)).toEqual(isNarrow ? [INITIAL] : [INITIAL, PROFILE]);
    });

    test('follows the layout when it is reset to its own state', () => {
        mockIsNarrow = !isNarrow;
        const state = open(INITIAL);
        mockIsNarrow = isNarrow;
        expect(outline(router.getStateForAction(state, CommonActions.reset(state), config))).toEqual([INITIAL, PROFILE]);
    });
});

test.each([
    [['sidebar'], ['sidebar'], ['sidebar']],
    [
        ['sidebar', 'A'],
        ['sidebar', 'A'],
        ['sidebar', 'A'],
    ],
    [
        ['sidebar', 'A', 'B'],
        ['A', 'B'],
        ['sidebar', 'A', 'B'],
    ],
    [
        ['sidebar', 'A', 'B', 'C'],
        ['B', 'C'],
        ['sidebar', 'B', 'C'],
    ],
])('of %j the narrow layout draws %j and the wide one %j', (routes, narrow, wide) => {
    const state = {routes, index: routes.length - 1};
    expect(getRenderedSplitState(state, true)).toEqual({routes: narrow, index: narrow.length - 1});
    expect(getRenderedSplitState(state, false)).toEqual({routes: wide, index: wide.length - 1});
});
