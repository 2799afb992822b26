import type {ComponentType} from 'react';
import {FILTER_SCREENS, PANEL_STACKS} from '@/libs/Navigation/linkingConfig';
import {SCREENS} from '@/SCREENS';
import {getPage} from '../pages';
import {createModalStackNavigator} from './createModalStackNavigator';

function createStack(screenNames: readonly string[]): ComponentType {
    return createModalStackNavigator(Object.fromEntries(screenNames.map((name) => [name, () => getPage(name)])));
}

/** The stack that each screen of the right-hand panel shows. */
const stacks = new Map<string, ComponentType>(Object.entries(PANEL_STACKS).map(([panelScreen, table]) => [panelScreen, createStack(Object.keys(table))]));
stacks.set(SCREENS.RIGHT_MODAL.SEARCH_ADVANCED_FILTERS, createStack(FILTER_SCREENS));

export const MODAL_STACK_NAVIGATORS: ReadonlyMap<string, ComponentType> = stacks;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const WorkspaceSettingsModalStackNavigator = stacks.get(SCREENS.RIGHT_MODAL.WORKSPACE_SETTINGS);
export const ConsoleModalStackNavigator = createStack([SCREENS.SETTINGS.CONSOLE]);
