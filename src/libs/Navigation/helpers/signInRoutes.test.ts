/*
 * Checks both sides of the detection: paths with a secret are recognised and shortened for the
 * log, others pass unchanged.
 */
import {ROUTES} from '@/ROUTES';
import {doesPathCarrySecret, getPathForLog} from './signInRoutes';

const SECRET = '424242';
const BOOKING_SITE = `/${ROUTES.VOYARO_LINK_WEB_VIEW.getRoute(SECRET)}`;

// %75 is an escaped "u".
test.each([`/v/1/${SECRET}`, `/%75/1/${SECRET}`, `/transition?shortLivedAuthToken=${SECRET}`, BOOKING_SITE, ROUTES.KEYBOARD_SHORTCUTS.getRoute(BOOKING_SITE)])(
    '%s is neither kept nor logged whole',
    (path) => {
        expect(doesPathCarrySecret(path)).toBe(true);
        expect(getPathForLog(path)).not.toContain(SECRET);
    },
);

// The pattern for secret routes doesn't look past "?", so %2Ftransition in a query is no match.
test.each(['/r/1', '/search?q=%2Ftransition', '/attachment?source=a&isAuthTokenRequired=true', '/settings/profile?backTo=%2Fr%2F1'])(
    '%s holds no secret',
    (path) => {
        expect(doesPathCarrySecret(path)).toBe(false);
        expect(getPathForLog(path)).toBe(path);
    },
);
