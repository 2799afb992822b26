import {WRITE_COMMANDS} from '@/COMMANDS';
import {makeRequestWithSideEffects} from '@/libs/network/API';

/**
 * Asks for a report without being signed in. For a public room the answer brings a visitor's session with it; for any other it is a refusal
 * that changes nothing. This doesn't go through the queue of writes, which belongs to somebody who is signed in.
 */
export async function openPublicRoom(reportID: string): Promise<void> {
    try {
        await makeRequestWithSideEffects(WRITE_COMMANDS.OPEN_REPORT, {reportID, skipReauthentication: true});
    } catch {
        // Without an answer the way to the report leads through the sign-in.
    }
}
