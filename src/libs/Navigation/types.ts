import type {NavigationState, PartialState} from '@react-navigation/core';
import type {RouteObject} from '@/ROUTES';
import type {PANEL_STACKS} from './linkingConfig/panelStacks';
import type {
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
} from './linkingConfig/screenTables';

export type RouteParamsRecord = Record<string, unknown>;

/** A route as a path or a caller describes it: keys and the state of its navigator come with the mounted screen. */
export type NavigationPartialRoute<Name extends string = string> = {
    name: Name;
    key?: string;
    params?: RouteParamsRecord;
    path?: string;
    state?: NavigationPartialState;
};

export type NavigationPartialState = {
    routes: NavigationPartialRoute[];
    index?: number;
    key?: string;
};

/** The whole navigation state, complete or as it was parsed from a path. */
export type RootState = NavigationState | PartialState<NavigationState>;

type UnionToIntersection<Union> = (Union extends unknown ? (value: Union) => void : never) extends (value: infer Intersection) => void ? Intersection : never;

type ValuesOf<Table> = Table[keyof Table];

type ScreenTables = typeof ROOT_SCREENS &
    UnionToIntersection<ValuesOf<typeof MODAL_NAVIGATOR_SCREENS>> &
    UnionToIntersection<ValuesOf<typeof PANEL_STACKS>> &
    typeof PANEL_SCREENS &
    typeof REPORTS_SPLIT_SCREENS &
    typeof SETTINGS_SPLIT_SCREENS &
    typeof WORKSPACE_SPLIT_SCREENS &
    typeof DOMAIN_SPLIT_SCREENS &
    typeof SEARCH_SCREENS &
    typeof SHARE_SCREENS &
    typeof TEST_TOOLS_SCREENS;

/** The parameters that a screen reads, taken from its route: `ScreenParams<typeof SCREENS.WORKSPACE.TAG_EDIT>`. */
export type ScreenParams<Name extends keyof ScreenTables> = ScreenTables[Name] extends RouteObject<string, never[], infer Params> ? Params : undefined;

/** The `route` that a page receives. */
export type ScreenRoute<Name extends keyof ScreenTables> = {
    readonly key: string;
    readonly name: Name;
    readonly params: ScreenParams<Name>;
    readonly path?: string;
};
