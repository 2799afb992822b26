import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PolicyRole} from '@/types';
import {getWords} from '../../words';
import {tellAsDovetta} from '../chats/assistant';
import {getMessage, listRecentActions} from '../chats/chats';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';

// Signing up takes no code. What waits for one is asked for here.

const {USER} = CONST.POLICY.ROLE;
const PAGE = `${CONST.NEW_LEDGERRA_URL}/settings/profile/contact-methods/verify-account`;

export const getRequestToConfirm = (store: RecordStore, accountID: number): string => getWords(store, accountID).confirmAddress(PAGE);

/** To be called for whoever was given a role. It waits until their address is confirmed, for which somebody who has never signed in needs a code anyway. */
export function askToConfirm(records: Records, {accountID, role = USER}: {accountID: number; role?: PolicyRole}, now: string): void {
    const {store} = records;
    const {isJoined, isValidated} = store.accounts.get(accountID);
    if (role === USER || !isJoined || isValidated) {
        return;
    }
    const request = getRequestToConfirm(store, accountID);
    const chatID = store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    // Several roles may come on one day.
    const isAsked = listRecentActions(records, chatID).some(
        (action) => getMessage(action).html === request && action.created.slice(0, 10) === now.slice(0, 10),
    );
    if (!isAsked) {
        tellAsDovetta(records.as(CONST.ACCOUNT_ID.DOVETTA), accountID, request, now);
    }
}
