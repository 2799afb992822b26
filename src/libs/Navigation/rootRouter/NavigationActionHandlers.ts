import {StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {getPlatform} from '@/platform/appInfo';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {getTextParam} from '../helpers/state';
import {isFullScreenName, isSidebarScreenName} from '../relations';
import {screensWithEnteringAnimation, workspaceOrDomainSplitsWithoutEnteringAnimation} from './routeKeys';
import type {
    ConfigOptions,
    NextState,
    OpenDomainSplitAction,
    OpenWorkspaceSplitAction,
    PlainStackRouter,
    PushAction,
    ReplaceAction,
    RootStackState,
    ToggleSidePanelAction,
} from './types';

/** Stands in the history while the help panel is open. */
const SIDE_PANEL_ENTRY = 'SIDE_PANEL';

export function isSidePanelInHistory({history}: Pick<RootStackState, 'history'>): boolean {
    return !!history?.includes(SIDE_PANEL_ENTRY);
}

/** The browser counts the entries of the history: with one more, its back button closes the panel before it leaves the page. */
export function handleToggleSidePanelWithHistoryAction(state: RootStackState, action: ToggleSidePanelAction): RootStackState {
    if (!action.payload.isVisible) {
        const {history: _, ...stateWithoutHistory} = state;
        return stateWithoutHistory;
    }
    return {...state, history: [...state.routes.map(({key}) => key), SIDE_PANEL_ENTRY]};
}

function getTopKey(state: NextState): string | undefined {
    return state?.routes.at(-1)?.key;
}

function openSplitFromTab(
    state: RootStackState,
    {name, screenName, params}: {name: string; screenName: string; params: Record<string, string>},
    configOptions: ConfigOptions,
    stackRouter: PlainStackRouter,
): NextState {
    const nextState = stackRouter.getStateForAction(state, StackActions.push(name, {screen: screenName, params}), configOptions);
    const key = getTopKey(nextState);
    if (key) {
        workspaceOrDomainSplitsWithoutEnteringAnimation.add(key);
    }
    return nextState;
}

export function handleOpenWorkspaceSplitAction(
    state: RootStackState,
    {payload: {policyID, screenName = SCREENS.WORKSPACE.INITIAL}}: OpenWorkspaceSplitAction,
    configOptions: ConfigOptions,
    stackRouter: PlainStackRouter,
): NextState {
    return openSplitFromTab(state, {name: NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, screenName, params: {policyID}}, configOptions, stackRouter);
}

export function handleOpenDomainSplitAction(
    state: RootStackState,
    {payload: {domainAccountID, screenName = SCREENS.DOMAIN.INITIAL}}: OpenDomainSplitAction,
    configOptions: ConfigOptions,
    stackRouter: PlainStackRouter,
): NextState {
    const params = {domainAccountID: String(domainAccountID)};
    return openSplitFromTab(state, {name: NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR, screenName, params}, configOptions, stackRouter);
}

/** Closes what lies on top of the full-screen areas. A modal that stands alone makes room for the chats. */
export function handleDismissModalAction(state: RootStackState, configOptions: ConfigOptions, stackRouter: PlainStackRouter): NextState {
    if (isFullScreenName(state.routes.at(-1)?.name)) {
        return state;
    }
    const action = state.routes.length > 1 ? StackActions.pop() : StackActions.replace(NAVIGATORS.REPORTS_SPLIT_NAVIGATOR);
    return stackRouter.getStateForAction(state, action, configOptions);
}

/** The plain stack knows nothing of the inner state that a replacement brings. */
export function handleReplaceReportsSplitNavigatorAction(
    state: RootStackState,
    action: ReplaceAction,
    configOptions: ConfigOptions,
    stackRouter: PlainStackRouter,
): NextState {
    const {state: innerState, ...payload} = action.payload;
    const nextState = stackRouter.getStateForAction(state, {...action, payload}, configOptions);
    if (!nextState || !innerState) {
        return nextState;
    }
    const replacedIndex = nextState.routes.findIndex((route, index) => route.key !== state.routes[index]?.key);
    const routes = nextState.routes.map((route, index) => (index === replacedIndex ? {...route, state: innerState} : route));
    // The inner state has no keys yet. The navigator completes it when it is mounted, as it does with the state of a link.
    return {...nextState, routes} as NextState;
}

/** Every press on a tab adds an area. Nobody goes back through more of them. */
const MAX_AREAS = 12;

function forgetOldestAreas(state: NextState): NextState {
    // A browser's history gets an entry only when the stack grows. With a full stack its back button would skip every page opened since.
    if (getPlatform() === CONST.PLATFORM.WEB) {
        return state;
    }
    const areaKeys = state?.routes.filter(({name}) => isFullScreenName(name)).map(({key}) => key) ?? [];
    if (!state || areaKeys.length <= MAX_AREAS) {
        return state;
    }
    const firstKept = state.routes.findIndex(({key}) => key === areaKeys.at(-MAX_AREAS));
    const routes = state.routes.slice(firstKept);
    return {...state, routes, index: routes.length - 1} as NextState;
}

export function handlePushFullscreenAction(state: RootStackState, action: PushAction, configOptions: ConfigOptions, stackRouter: PlainStackRouter): NextState {
    const nextState = forgetOldestAreas(stackRouter.getStateForAction(state, action, configOptions));
    const key = getTopKey(nextState);
    const screenName = getTextParam({name: action.payload.name, params: action.payload.params}, 'screen');
    if (key && screenName && screenName !== SCREENS.SEARCH.ROOT && !isSidebarScreenName(screenName)) {
        screensWithEnteringAnimation.add(key);
    }
    return nextState;
}

/**
 * A page opened from a panel page joins the panel that is open. Its own panel on top would close one layer at a time, with the old page flashing up between.
 */
export function handleNavigatingToModalFromModal(
    state: RootStackState,
    action: PushAction,
    configOptions: ConfigOptions,
    stackRouter: PlainStackRouter,
): NextState {
    const panel = state.routes.at(-1);
    const params = action.payload.params;
    const screen = getTextParam({name: action.payload.name, params}, 'screen');
    if (!panel?.state || !screen) {
        return stackRouter.getStateForAction(state, StackActions.replace(action.payload.name, params), configOptions);
    }
    const innerParams = params && 'params' in params ? params.params : undefined;
    const routes = [...panel.state.routes, {name: screen, params: innerParams}];
    const nextPanel = {...panel, params, state: {routes, index: routes.length - 1}};
    // The added page has no key yet. The panel's navigator completes its state, as it does with the state of a link.
    return {...state, routes: [...state.routes.slice(0, -1), nextPanel]} as NextState;
}
