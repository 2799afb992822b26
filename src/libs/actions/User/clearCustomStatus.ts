import {WRITE_COMMANDS} from '@/COMMANDS';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';
import {inPersonalDetails} from '../settings/accountPlaces';
import {buildFieldUpdates} from '../settings/buildFieldUpdates';

/** Takes down the emoji and text with which the user tells others what they are doing. */
export function clearCustomStatus(): void {
    const accountID = getSession()?.accountID;
    if (accountID) {
        write(WRITE_COMMANDS.CLEAR_STATUS, null, buildFieldUpdates(inPersonalDetails(accountID), {status: null}));
    }
}
