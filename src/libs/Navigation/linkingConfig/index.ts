import type {LinkingOptions} from '@react-navigation/native';
import {Log} from '@/libs/base/Log';
import {isPageLink} from '@/platform/launchURL/isPageLink';
import {SCREENS} from '@/SCREENS';
import {getAdaptedStateFromPath} from '../helpers/getAdaptedStateFromPath';
import {getPathFromState} from '../helpers/getPathFromState';
import {getPathForLog} from '../helpers/signInRoutes';
import type {NavigationPartialState} from '../types';
import {config} from './config';
import {prefixes} from './prefixes';

export {PANEL_STACKS} from './panelStacks';
export {getParamsFromRoute} from './screenParams';
export * from './screenTables';
export {FILTER_SCREENS} from './searchFilters';
export {config};

/** Links come from outside. One that cannot be read opens the not-found page and leaves the app running. */
function getStateFromLink(path: string): NavigationPartialState {
    try {
        return getAdaptedStateFromPath(path, config);
    } catch {
        Log.hmmm('[Navigation] A link could not be read', {path: getPathForLog(path)});
        return getAdaptedStateFromPath(`/${SCREENS.NOT_FOUND}`, config);
    }
}

/** How addresses and navigation states map onto each other. The navigation container takes it as it is. */
export const linkingConfig = {
    getStateFromPath: getStateFromLink,
    getPathFromState,
    prefixes,
    filter: isPageLink,
    config,
} satisfies LinkingOptions<Record<string, object | undefined>>;
