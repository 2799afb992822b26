import {Platform} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {getRandomBytes} from '../randomBytes';
import type {IdentityServiceName} from './types';

const {APPLE_SIGN_IN, GOOGLE_SIGN_IN, IS_HYBRID_APP, LEDGERRA, ENVIRONMENT} = CONFIG;

/** Which app asks, as the service knows it. Without one the service can't be used. */
export function getClientID(service: IdentityServiceName, isAndroid: boolean): string {
    if (service === 'apple') {
        return APPLE_SIGN_IN.SERVICE_ID;
    }
    if (!IS_HYBRID_APP) {
        return GOOGLE_SIGN_IN.WEB_CLIENT_ID;
    }
    const {WEB_CLIENT_ID} = GOOGLE_SIGN_IN.HYBRID_APP;
    return isAndroid ? WEB_CLIENT_ID.ANDROID : WEB_CLIENT_ID.IOS;
}

const isWeb = Platform.OS === 'web';

/** The local server has a stand-in for each service, for builds without keys. */
export const hasStandIn = ENVIRONMENT === CONST.ENVIRONMENT.DEV;

export function isServiceAvailable(service: IdentityServiceName, isAndroid = false): boolean {
    return hasStandIn || !!getClientID(service, isAndroid);
}

const NONCE_BYTES = 16;

export const createNonce = () => Array.from(getRandomBytes(NONCE_BYTES), (byte) => byte.toString(16).padStart(2, '0')).join('');

/** The page on which the person signs in. It leads to `returnTo` with the identity token. The stand-in needs none in a browser: it tells the window that opened it. */
export function buildServiceURL(service: IdentityServiceName, returnTo: string, isAndroid = false): string {
    // On a phone Google has a way of its own.
    const clientID = service === 'google' && !isWeb ? '' : getClientID(service, isAndroid);
    if (!clientID) {
        return `${LEDGERRA.LEDGERRA_URL}dev/identity/${service}${isWeb ? '' : `?returnTo=${encodeURIComponent(returnTo)}`}`;
    }
    const isApple = service === 'apple';
    const parameters = new URLSearchParams({
        client_id: clientID,
        redirect_uri: isApple ? APPLE_SIGN_IN.REDIRECT_URI : returnTo,
        response_type: isApple ? 'code id_token' : 'id_token',
        scope: isApple ? 'name email' : 'openid email profile',
        nonce: createNonce(),
        ...(isApple && {response_mode: 'form_post'}),
    });
    return `${isApple ? 'https://appleid.apple.com/auth/authorize' : 'https://accounts.google.com/o/oauth2/v2/auth'}?${parameters}`;
}

/** Services put the token behind the address in one of two ways. */
export function readIdentityToken(url: string): string | undefined {
    const {searchParams, hash} = new URL(url);
    return searchParams.get('id_token') ?? new URLSearchParams(hash.slice(1)).get('id_token') ?? undefined;
}
