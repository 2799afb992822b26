import {KORUNDKEYS} from '@/KORUNDKEYS';
import {follow} from '@/korund';

const getPersonalDetails = follow(KORUNDKEYS.PERSONAL_DETAILS_LIST);

/** The logins of the accounts in the order of the IDs, empty where one isn't known. */
export function getLoginsByAccountIDs(accountIDs: readonly number[]): string[] {
    return accountIDs.map((accountID) => getPersonalDetails()?.[accountID]?.login ?? '');
}
