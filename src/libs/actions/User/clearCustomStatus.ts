import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getSession} from '@/libs/records/SessionUtils';

/** Takes down the emoji and text with which the user tells others what they are doing. */
export function clearCustomStatus(): void {
    const accountID = getSession()?.accountID;
    if (accountID) {
        write(WRITE_COMMANDS.CLEAR_STATUS, null, {optimisticData: [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {status: null}})]});
    }
}
