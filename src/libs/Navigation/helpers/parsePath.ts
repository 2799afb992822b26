import {getStateFromPath} from '@react-navigation/core';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {config as appConfig, type LinkingConfig} from '../linkingConfig/config';
import type {NavigationPartialState} from '../types';
import {selectRoutes} from './selectRoutes';

/** The two addresses at which most starts begin. Without them every start would first prepare the patterns of several hundred routes. */
function parseStartPath(path: string): NavigationPartialState | undefined {
    if (path === '' || path === '/') {
        return {routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, path: ''}]};
    }
    if (path === '/r') {
        return {routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, state: {routes: [{name: SCREENS.REPORT, params: {}, path}]}}]};
    }
    return undefined;
}

/** What follows "#" names a place on the page. Links from mails and browsers have such ends. */
export function removePlaceOnPage(path: string): string {
    return path.replace(/#.*$/s, '');
}

/** Reads a path into the screens that it names, and nothing more. */
export function parsePath(givenPath: string, config: LinkingConfig = appConfig): NavigationPartialState | undefined {
    const path = removePlaceOnPage(givenPath);
    const startState = config === appConfig ? parseStartPath(path) : undefined;
    // The parser leaves the type of parameters open. Those of a path are texts, and the parameters of a `parse` function are what it returns.
    return startState ?? (getStateFromPath(path, selectRoutes(path, config)) as NavigationPartialState | undefined);
}
