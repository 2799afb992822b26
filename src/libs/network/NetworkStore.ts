import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Credentials} from '@/types';

/** What the request path has to know at every step, without waiting for the store. `undefined` means not read yet, `null` that there is none. */
let authToken: string | null | undefined;
let credentials: Credentials | null | undefined;
let wasOffline = false;
let authenticating = false;
let lastShortAuthToken: string | undefined;
let reconnectionCallback: () => void = () => {};

let resolveReadiness: () => void = () => {};
let readiness = newReadiness();

function newReadiness(): Promise<void> {
    return new Promise((resolve) => {
        resolveReadiness = resolve;
    });
}

let isStarted = false;

/** Begins to follow the session and the connection. Only the first call does anything. */
export function startNetworkStore(): void {
    if (isStarted) {
        return;
    }
    isStarted = true;
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            authToken = session?.authToken ?? null;
            checkRequiredData();
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.CREDENTIALS,
        callback: (value) => {
            credentials = value ?? null;
            checkRequiredData();
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.NETWORK,
        callback: (network) => {
            if (!network) {
                return;
            }
            if (wasOffline && !network.isOffline) {
                reconnectionCallback();
            }
            wasOffline = !!network.shouldForceOffline || !!network.isOffline;
        },
    });
}

export function getAuthToken(): string | null | undefined {
    return authToken;
}

/** For code that has just got a token, so that the next request need not wait for the store to tell. */
export function setAuthToken(newToken: string | null): void {
    authToken = newToken;
}

/** True in the session of a support agent, who may look but not do everything. */
export function isSupportAuthToken(): boolean {
    return Korund.getField(KORUNDKEYS.SESSION, 'authTokenType') === CONST.AUTH_TOKEN_TYPES.SUPPORT;
}

export function getCredentials(): Credentials | null | undefined {
    return credentials;
}

export function getCurrentUserEmail(): string | null {
    return Korund.getField(KORUNDKEYS.SESSION, 'email') ?? null;
}

export function isOffline(): boolean {
    const network = Korund.get(KORUNDKEYS.NETWORK);
    return !!network?.shouldForceOffline || !!network?.isOffline;
}

export function isAuthenticating(): boolean {
    return authenticating;
}

export function setIsAuthenticating(isRunning: boolean): void {
    authenticating = isRunning;
}

/** The token of the last sign-in from a link. It lives in memory only, so that the same link does nothing twice. */
export function getLastShortAuthToken(): string | undefined {
    return lastShortAuthToken;
}

export function setLastShortAuthToken(token: string): void {
    lastShortAuthToken = token;
}

/** Runs when the device is back online. There is one such callback; a second one takes its place. */
export function onReconnection(callback: () => void): void {
    reconnectionCallback = callback;
}

/** Resolves when session and credentials have been read, also when there are none. */
export function hasReadRequiredDataFromStorage(): Promise<void> {
    startNetworkStore();
    return readiness;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function resetHasReadRequiredDataFromStorage(): void {
    readiness = newReadiness();
}

export function checkRequiredData(): void {
    if (authToken === undefined || credentials === undefined) {
        return;
    }
    resolveReadiness();
}
