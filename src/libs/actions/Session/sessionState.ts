import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Credentials, Session} from '@/types';

export {isSupportAuthToken} from '@/libs/network/NetworkStore';

export function getCurrentSession(): Session {
    return {creationDate: Date.now(), ...Korund.get(KORUNDKEYS.SESSION)};
}

export function getCurrentCredentials(): Credentials {
    return Korund.get(KORUNDKEYS.CREDENTIALS) ?? {};
}

/** What was held aside when another identity was taken on. Both are empty when nothing was. */
export function getStash(): {session: Session; credentials: Credentials} {
    return {session: Korund.get(KORUNDKEYS.STASHED_SESSION) ?? {}, credentials: Korund.get(KORUNDKEYS.STASHED_CREDENTIALS) ?? {}};
}

export function getActivePolicyID(): string | undefined {
    return Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
}

/** Hears of each new token of a signed-in person. */
export function onNewAuthToken(listener: (authToken: string) => void): void {
    let lastToken: string | undefined;
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            const isNew = session?.authToken !== lastToken;
            lastToken = session?.authToken;
            if (lastToken && isNew && !isAnonymousUser(session)) {
                listener(lastToken);
            }
        },
    });
}

/** Somebody who looks at a public room without an account. */
export function isAnonymousUser(candidate: Session | undefined = Korund.get(KORUNDKEYS.SESSION)): boolean {
    return candidate?.authTokenType === CONST.AUTH_TOKEN_TYPES.ANONYMOUS;
}

export function hasAuthToken(): boolean {
    return !!Korund.getField(KORUNDKEYS.SESSION, 'authToken');
}

/** Whether there is an identity to go back to. */
export function hasStashedSession(): boolean {
    const {session, credentials} = getStash();
    return !!session.authToken && Object.keys(credentials).length > 0;
}

/** Settles as soon as somebody is signed in. */
export function waitForUserSignIn(): Promise<boolean> {
    return new Promise((resolve) => {
        if (hasAuthToken()) {
            resolve(true);
            return;
        }
        const connection = Korund.connectWithoutView({
            key: KORUNDKEYS.SESSION,
            callback: (session) => {
                if (session?.authToken) {
                    Korund.disconnect(connection);
                    resolve(true);
                }
            },
        });
    });
}
