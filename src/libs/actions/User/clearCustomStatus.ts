import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

let accountID: number | undefined;
Korund.connectWithoutView({
    key: KORUNDKEYS.SESSION,
    callback: (session) => {
        accountID = session?.accountID;
    },
});

/** Takes down the emoji and text with which the user tells others what they are doing. */
export function clearCustomStatus(): void {
    if (accountID) {
        write(WRITE_COMMANDS.CLEAR_STATUS, undefined, {optimisticData: [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {status: null}})]});
    }
}
