import {CONFIG} from '@/CONFIG';
import {startInterval} from '@/common/timers';
import {buildServiceURL, isServiceAvailable, readIdentityToken} from './addresses';
import {type IdentityServiceName, SignInCancelledError} from './types';

export {type IdentityServiceName, SignInCancelledError} from './types';

const WINDOW_FEATURES = 'popup,width=480,height=680';
const CHECK_INTERVAL_MS = 500;

export function canUseIdentityService(service: IdentityServiceName): boolean {
    return isServiceAvailable(service);
}

function readToken(message: unknown): string | undefined {
    const token = typeof message === 'object' && message !== null && 'id_token' in message ? message.id_token : undefined;
    return typeof token === 'string' ? token : undefined;
}

/** Runs in that window when the service leads back to the app: hands the token to the window that waits for it. */
export function returnIdentityToken(): void {
    const token = readIdentityToken(window.location.href);
    const opener: Window | null = window.opener;
    if (token && opener) {
        opener.postMessage({id_token: token}, window.location.origin);
        window.close();
    }
}

/** Has the person sign in in a window of the service. It hands over the token with which the service vouches for them. */
export function requestIdentityToken(service: IdentityServiceName): Promise<string | undefined> {
    const {LEDGERRA} = CONFIG;
    // The browser allows the window only as part of the press itself.
    const popup = window.open(buildServiceURL(service, `${LEDGERRA.NEW_LEDGERRA_URL}sign-in-with-${service}`), '_blank', WINDOW_FEATURES);
    if (!popup) {
        return Promise.reject(new Error('The browser has blocked the sign-in window.'));
    }
    const ownOrigins = new Set([window.location.origin, new URL(LEDGERRA.LEDGERRA_URL).origin]);
    return new Promise((resolve, reject) => {
        const finish = (settle: () => void) => {
            stopWatching();
            window.removeEventListener('message', onMessage);
            settle();
        };
        const onMessage = ({origin, source, data}: MessageEvent<unknown>) => {
            const token = readToken(data);
            if (token && source === popup && ownOrigins.has(origin)) {
                finish(() => resolve(token));
            }
        };
        // The window counts as closed before its last message has arrived, so that gets one more round.
        let wasClosed = false;
        const stopWatching = startInterval(() => {
            if (wasClosed) {
                finish(() => reject(new SignInCancelledError()));
            }
            wasClosed = popup.closed;
        }, CHECK_INTERVAL_MS);
        window.addEventListener('message', onMessage);
    });
}
