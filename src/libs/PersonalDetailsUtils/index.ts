import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PersonalDetailsList} from '@/types';

let personalDetails: PersonalDetailsList = {};

Korund.connectWithoutView({
    key: KORUNDKEYS.PERSONAL_DETAILS_LIST,
    callback: (list) => {
        personalDetails = list ?? {};
    },
});

/** The logins of the accounts in the order of the IDs, empty where one isn't known. */
export function getLoginsByAccountIDs(accountIDs: readonly number[]): string[] {
    return accountIDs.map((accountID) => personalDetails[accountID]?.login ?? '');
}
