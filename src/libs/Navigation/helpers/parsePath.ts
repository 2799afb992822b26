import {getStateFromPath} from '@react-navigation/core';
import {config as appConfig, type LinkingConfig} from '../linkingConfig/config';
import type {NavigationPartialState} from '../types';

/** Reads a path into the screens that it names, and nothing more. */
export function parsePath(path: string, config: LinkingConfig = appConfig): NavigationPartialState | undefined {
    // The parser leaves the type of parameters open. Those of a path are texts, and the parameters of a `parse` function are what it returns.
    return getStateFromPath(path, config) as NavigationPartialState | undefined;
}
