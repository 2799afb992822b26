import type {CommonNavigationAction, ParamListBase, RouterConfigOptions, StackActionType, StackNavigationState, StackRouter} from '@react-navigation/core';
import type {CONST} from '@/CONST';
import type {NavigationPartialState} from '../types';

type ActionType = typeof CONST.NAVIGATION.ACTION_TYPE;

/** Opens or closes the help panel as a step of the history, so that the browser's back button closes it. */
export type ToggleSidePanelAction = {type: ActionType['TOGGLE_SIDE_PANEL_WITH_HISTORY']; payload: {isVisible: boolean}};
export type OpenWorkspaceSplitAction = {type: ActionType['OPEN_WORKSPACE_SPLIT']; payload: {policyID: string; screenName?: string}};
export type OpenDomainSplitAction = {type: ActionType['OPEN_DOMAIN_SPLIT']; payload: {domainAccountID: string | number; screenName?: string}};
export type DismissModalAction = {type: ActionType['DISMISS_MODAL']};

/** A replacement can bring the inner state of the navigator that it puts in place. */
export type ReplaceAction = {
    type: ActionType['REPLACE'];
    payload: {name: string; params?: object; state?: NavigationPartialState};
    source?: string;
    target?: string;
};

export type PushAction = Extract<StackActionType, {type: ActionType['PUSH']}>;

export type RootStackAction =
    | CommonNavigationAction
    | Exclude<StackActionType, {type: ActionType['REPLACE']}>
    | ReplaceAction
    | ToggleSidePanelAction
    | OpenWorkspaceSplitAction
    | OpenDomainSplitAction
    | DismissModalAction;

export type RootStackState = StackNavigationState<ParamListBase>;
export type PlainStackRouter = ReturnType<typeof StackRouter>;
export type ConfigOptions = RouterConfigOptions;

/** The next state of the root stack; nothing when the action cannot be carried out. */
export type NextState = ReturnType<PlainStackRouter['getStateForAction']>;
