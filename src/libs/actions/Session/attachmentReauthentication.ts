import {Log} from '@/libs/base/Log';
import {isOffline} from '@/libs/network/NetworkStore';
import {getSession} from '@/libs/records/SessionUtils';
import type {Maybe, Session} from '@/types';
import {reauthenticate} from './reauthenticate';

/** A request of the web API may renew the session in the meantime. */
const DELAY_MS = 3500;

type Tokens = Pick<Session, 'authToken' | 'encryptedAuthToken'>;

const isSameSession = (one: Maybe<Tokens>, other: Maybe<Tokens>) =>
    one?.authToken === other?.authToken && one?.encryptedAuthToken === other?.encryptedAuthToken;

let activeSession: Tokens = {};

/** A file could not be loaded with this session: it is renewed, once. */
export function activate(session: Maybe<Tokens>): void {
    if (!session || isSameSession(session, activeSession) || isOffline()) {
        return;
    }
    activeSession = session;
    setTimeout(() => {
        if (!isOffline() && isSameSession(session, getSession())) {
            reauthenticate().catch((error: unknown) => Log.hmmm('Could not reauthenticate attachment image or receipt', {error}));
        }
    }, DELAY_MS);
}
