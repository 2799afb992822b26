import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';

/** A chat, or one message in it. */
const REPORT_PATH = /^r\/\d+(\/\d+)?$/;
const REPORT_ID = /^r\/\d+/;

const OPEN_ROUTES: ReadonlySet<string> = new Set([
    ROUTES.SIGN_IN_MODAL,
    ROUTES.REPORT_WITH_ID_DETAILS.route,
    ROUTES.REPORT_WITH_ID_DETAILS_SHARE_CODE.route,
    ROUTES.DOVETTA,
]);

/** Whether a visitor of public rooms may open a page. Every other page asks them to sign in first. */
export function canAnonymousUserAccessRoute(route: string): boolean {
    const path = route.split(/[?#]/, 1)[0]?.replace(/^\//, '') ?? '';
    return REPORT_PATH.test(path) || OPEN_ROUTES.has(path.replace(REPORT_ID, 'r/:reportID')) || CONST.REGEX.ROUTES.VALIDATE_LOGIN.test(`/${path}`);
}
