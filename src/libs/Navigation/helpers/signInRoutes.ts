import {maskPath} from '@/common/maskSecrets';
import {ROUTES} from '@/ROUTES';
import {SIGN_IN_SCREENS} from '../linkingConfig/screenTables';
import {parsePath} from './parsePath';
import {getFocusedRoute} from './state';

/** Whether a path opens one of the pages that sign somebody in or out as soon as they are shown. */
export function isSignInPath(path: string): boolean {
    const focusedRoute = getFocusedRoute(parsePath(path) ?? {routes: []});
    return !!focusedRoute && focusedRoute.name in SIGN_IN_SCREENS;
}

/** The start of the routes whose path holds something that signs in: a magic code, a hand-over token, the booking site's token. */
const SECRET_STARTS = [ROUTES.VALIDATE_LOGIN, ROUTES.UNLINK_LOGIN, ROUTES.TRANSITION_BETWEEN_APPS, ROUTES.VOYARO_LINK_WEB_VIEW.route].map((pattern) =>
    pattern.replace(/\/:.*$/, ''),
);
const SECRET_PATH = new RegExp(`^[^?#]*?(?:^|/)(?:${SECRET_STARTS.join('|')})(?=[/?#]|$)`);

/** Letters may stand in a path as escapes. */
function unescapeLetters(path: string): string {
    return path.replace(/%[2-7][0-9a-f]/gi, (letter) => decodeURIComponent(letter));
}

/** Whether a path, or a whole address, carries a secret, also in the page that it goes back to. Such a path is never logged, recorded or stored. */
export function doesPathCarrySecret(path: string): boolean {
    return SECRET_PATH.test(unescapeLetters(path)) || maskPath(path) !== path;
}

/** A path as it may stand in a log: whole, or only the start of one that carries a secret. */
export function getPathForLog(path: string): string {
    return SECRET_PATH.exec(unescapeLetters(path))?.[0] ?? maskPath(path);
}
