import {ROUTES} from '@/ROUTES';
import {SIGN_IN_SCREENS} from '../linkingConfig/screenTables';
import {parsePath} from './parsePath';
import {getFocusedRoute} from './state';

/** Whether a path opens one of the pages that sign somebody in or out as soon as they are shown. */
export function isSignInPath(path: string): boolean {
    const focusedRoute = getFocusedRoute(parsePath(path) ?? {routes: []});
    return !!focusedRoute && focusedRoute.name in SIGN_IN_SCREENS;
}

/** The first segments of the routes whose path holds something that signs in: a magic code, a hand-over token, the booking site's token. */
const SECRET_PATH_START = new RegExp(
    `^/?(?:${[ROUTES.VALIDATE_LOGIN, ROUTES.UNLINK_LOGIN, ROUTES.TRANSITION_BETWEEN_APPS, ROUTES.VOYARO_LINK_WEB_VIEW.route]
        .map((pattern) => pattern.replace(/\/:.*$/, ''))
        .join('|')})(?=[/?#]|$)`,
);

/** Whether a path carries a secret. Such a path is never logged, recorded or stored. */
export function doesPathCarrySecret(path: string): boolean {
    return SECRET_PATH_START.test(path);
}

/** A path as it may stand in a log: whole, or only the start of one that carries a secret. */
export function getPathForLog(path: string): string {
    return SECRET_PATH_START.exec(path)?.[0] ?? path;
}
