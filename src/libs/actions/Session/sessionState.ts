import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Credentials, Session} from '@/types';

// What the session actions have to know at once, without waiting for the store.

let session: Session = {};
let credentials: Credentials = {};
let stashedSession: Session = {};
let stashedCredentials: Credentials = {};
let activePolicyID: string | undefined;
let onSignIn: Array<() => void> = [];

const tokenListeners: Array<(authToken: string) => void> = [];

Korund.connectWithoutView({
    key: KORUNDKEYS.SESSION,
    callback: (value) => {
        const lastToken = session.authToken;
        session = {creationDate: Date.now(), ...value};
        const {authToken} = session;
        if (!authToken) {
            return;
        }
        const waiting = onSignIn;
        onSignIn = [];
        for (const resolve of waiting) {
            resolve();
        }
        if (authToken !== lastToken && !isAnonymousUser()) {
            for (const listener of tokenListeners) {
                listener(authToken);
            }
        }
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.CREDENTIALS,
    callback: (value) => {
        credentials = value ?? {};
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.STASHED_SESSION,
    callback: (value) => {
        stashedSession = value ?? {};
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.STASHED_CREDENTIALS,
    callback: (value) => {
        stashedCredentials = value ?? {};
    },
});

Korund.connectWithoutView({
    key: KORUNDKEYS.NVP_ACTIVE_POLICY_ID,
    callback: (value) => {
        activePolicyID = value;
    },
});

export function getCurrentSession(): Session {
    return session;
}

export function getCurrentCredentials(): Credentials {
    return credentials;
}

/** What was held aside when another identity was taken on. Both are empty when nothing was. */
export function getStash(): {session: Session; credentials: Credentials} {
    return {session: stashedSession, credentials: stashedCredentials};
}

export function getActivePolicyID(): string | undefined {
    return activePolicyID;
}

/** Hears of each new token of a signed-in person. */
export function onNewAuthToken(listener: (authToken: string) => void): void {
    tokenListeners.push(listener);
}

/** Somebody who looks at a public room without an account. */
export function isAnonymousUser(candidate: Session | undefined = session): boolean {
    return candidate?.authTokenType === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
}

export function hasAuthToken(): boolean {
    return !!session.authToken;
}

/** One of our support agents, signed in as the customer. */
export function isSupportAuthToken(): boolean {
    return session.authTokenType === CONST.AUTH_TOKEN_TYPES.SUPPORT;
}

/** Whether there is an identity to go back to. */
export function hasStashedSession(): boolean {
    return !!stashedSession.authToken && Object.keys(stashedCredentials).length > 0;
}

/** Settles as soon as somebody is signed in. */
export function waitForUserSignIn(): Promise<boolean> {
    return new Promise((resolve) => {
        if (hasAuthToken()) {
            resolve(true);
            return;
        }
        onSignIn.push(() => resolve(true));
    });
}
