import {useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {activate} from '@/libs/actions/Session/attachmentReauthentication';
import {getSession} from '@/libs/records/SessionUtils';

const FRESH_SESSION_MS = 10 * 60_000;

/** Whether a file has failed to load. It gets another chance when the connection is back, or the sign-in has been renewed. */
export function useFileLoading(url: string | undefined, isAuthTokenRequired = false) {
    const signedInAt = useComputed(() => Korund.getField(KORUNDKEYS.SESSION, 'creationDate'), []);
    const attempt = `${signedInAt} ${url}`;
    const [failedAttempt, setFailedAttempt] = useState<string>();
    const retry = () => setFailedAttempt(undefined);
    const {isOffline} = useNetwork({onReconnect: retry});

    const fail = () => {
        setFailedAttempt(attempt);
        // With a fresh session the fault is the file's, and renewing would go on for ever.
        if (isAuthTokenRequired && signedInAt && Date.now() - signedInAt >= FRESH_SESSION_MS) {
            activate(getSession());
        }
    };
    return {hasFailed: failedAttempt === attempt, isOffline, fail, retry};
}
