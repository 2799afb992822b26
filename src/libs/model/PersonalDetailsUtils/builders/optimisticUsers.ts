/*
 * Turns logins and account IDs, paired by their index, into two merges on the same list of people:
 * one adds a provisional person for each login, the other takes the same keys out. Nothing is
 * stored here; the caller has to apply both, the removal last.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import type {PersonalDetailsList} from '@/types';
import type {FormatPhoneNumber} from '../facts/names';
import {UNKNOWN_ACCOUNT_ID} from '../relations/lookups';

/** Stand-ins for people who were invited by login. They go again when the server has answered with the real ones. */
export function getPersonalDetailsKorundDataForOptimisticUsers(
    logins: readonly string[],
    accountIDs: readonly number[],
    formatPhoneNumber: FormatPhoneNumber,
): {optimisticData: KorundUpdate[]; finallyData: KorundUpdate[]} {
    const added: PersonalDetailsList = {};
    const removed: PersonalDetailsList = {};
    for (const [index, login] of logins.entries()) {
        // A login beyond the end of the ID list is filed under -1.
        const accountID = accountIDs[index] ?? UNKNOWN_ACCOUNT_ID;
        added[accountID] = {
            login,
            accountID,
            avatar: getDefaultAvatarURL({accountID, accountEmail: login}),
            displayName: formatPhoneNumber(login),
            isOptimisticPersonalDetail: true,
        };
        // Null makes the merge delete the entry.
        removed[accountID] = null;
    }
    return {optimisticData: [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, added)], finallyData: [mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, removed)]};
}
