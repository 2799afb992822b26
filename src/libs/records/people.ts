import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, untracked} from '@/korund';
import type {PersonalDetails} from '@/types';

const byLogin = Korund.indexFields<PersonalDetails>(KORUNDKEYS.PERSONAL_DETAILS_LIST, ({login}) => {
    const lowerCase = login?.toLowerCase();
    // The engine makes a copy even when nothing has changed, and there may be thousands.
    return lowerCase === login ? login : lowerCase;
});

export function getPersonalDetail(accountID: number | string | null | undefined): PersonalDetails | undefined {
    return accountID ? (Korund.getField(KORUNDKEYS.PERSONAL_DETAILS_LIST, String(accountID)) ?? undefined) : undefined;
}

/** Whatever the case of the letters. The account that the server knows wins over one that the app has made up for the same login. */
export function getPersonalDetailByLogin(login: string | null | undefined): PersonalDetails | undefined {
    const people = byLogin.get(login?.toLowerCase());
    return people.find((person) => !person.isOptimisticPersonalDetail) ?? people[0];
}

/** As `getPersonalDetailByLogin`, for lists of thousands: a computation follows all people at once, which costs less than following each. */
export function createPersonFinder(): typeof getPersonalDetailByLogin {
    Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST);
    return (login) => untracked(() => getPersonalDetailByLogin(login));
}
