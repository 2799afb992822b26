import {SCREENS} from '@/SCREENS';
import {ACCOUNT_ROUTES} from './account';
import {ACCOUNTING_ROUTES} from './accounting';
import {DEBUG_ROUTES} from './debug';
import {DOMAINS_ROUTES} from './domains';
import {EXPENSES_ROUTES} from './expenses';
import {MODAL_ROUTES} from './modals';
import {PUBLIC_SCREENS_ROUTES} from './public';
import {REPORTS_ROUTES} from './reports';
import {SEARCH_ROUTES} from './search';
import {SETTINGS_ROUTES} from './settings';
import {TRAVEL_ROUTES} from './travel';
import {WORKSPACES_ROUTES} from './workspaces';

export type {RouteObject} from './defineRoute';
export {appendParam, replaceLoneSurrogates} from './defineRoute';
export {getAttachmentModalScreenRoute} from './reports';
export {setRouteWarningHandler} from './warnings';
export {PUBLIC_SCREENS_ROUTES};

/**
 * Every address of the app, without its leading "/". An entry is a path, or a pattern (`route`) with the function that builds a path of it (`getRoute`).
 */
export const ROUTES = {
    // Without a prototype so many names are added in a fraction of the time, and every start waits for them.
    __proto__: null as never,
    ...PUBLIC_SCREENS_ROUTES,
    ...REPORTS_ROUTES,
    ...EXPENSES_ROUTES,
    ...SEARCH_ROUTES,
    ...ACCOUNT_ROUTES,
    ...SETTINGS_ROUTES,
    ...WORKSPACES_ROUTES,
    ...ACCOUNTING_ROUTES,
    ...DOMAINS_ROUTES,
    ...TRAVEL_ROUTES,
    ...MODAL_ROUTES,
    ...DEBUG_ROUTES,
} as const;

/**
 * The last segment of the pages that confirm the user's login before they go on.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export const VERIFY_ACCOUNT = 'verify-account';

/** Parameters that a screen shares with the pages opened from it, beside those of its own path. */
export const SHARED_ROUTE_PARAMS: Partial<Record<string, readonly string[]>> = {
    [SCREENS.WORKSPACE.INITIAL]: ['backTo'],
};
