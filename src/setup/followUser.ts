/*
 * Watches the session in the store and passes a change of user on to crash reporting and session
 * recording.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {FS} from '@/libs/services/SessionRecording';
import {setCrashlyticsUserId} from '@/libs/services/telemetry';

/** Tells the services that look after the app who uses it, once for each sign-in. */
export function followUser(): void {
    let identifiedID: number | undefined;
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            const accountID = session?.authToken ? session.accountID : undefined;
            // Other changes of the session, such as a new token for the same account, end here. So
            // does a start without a sign-in, as both are undefined.
            if (accountID === identifiedID) {
                return;
            }
            identifiedID = accountID;
            if (accountID === undefined) {
                FS.anonymize();
                return;
            }
            setCrashlyticsUserId(accountID);
            FS.init({accountID, email: session?.email});
        },
    });
}
