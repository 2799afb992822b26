import {getCurrentUrl} from '@/platform/launchURL';
import {PUBLIC_SCREENS_ROUTES} from '@/ROUTES';

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const PUBLIC_PATTERNS = Object.values(PUBLIC_SCREENS_ROUTES).map(
    (route) =>
        new RegExp(
            `^${route
                .split('/')
                .map((segment) => (segment.startsWith(':') ? '\\w+' : escapeForPattern(segment)))
                .join('/')}$`,
        ),
);

/** Whether a path, without its leading "/", can be opened without signing in. */
export function isPublicScreenRoute(path: string): boolean {
    return PUBLIC_PATTERNS.some((pattern) => pattern.test(path));
}

/** The address of the page can ask for the room of a workspace's administrators. */
export function shouldOpenOnAdminRoom(): boolean {
    const url = getCurrentUrl();
    return !!url && new URL(url).searchParams.get('openOnAdminRoom') === 'true';
}

const REPORT_PATH = /^\/?r\/(\d+)/;

/** The report to which a link from the classic app leads on. The link may be a whole address or only its query. */
export function getReportIDFromUrl(link: string): string {
    const query = link.includes('?') ? link.slice(link.indexOf('?')) : link;
    return REPORT_PATH.exec(new URLSearchParams(query).get('exitTo') ?? '')?.[1] ?? '';
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function processReportIDDeeplink(link: string): string {
    return getReportIDFromUrl(link);
}
