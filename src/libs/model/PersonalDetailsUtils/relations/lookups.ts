import {isEmptyObject} from '@/common/isEmptyObject';
import {Str} from '@/common/Str';
import {generateAccountID} from '@/libs/model/UserUtils/facts/hashText';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PersonalDetails, PersonalDetailsList} from '@/types';

/** Stands in where a list of logins is longer than that of their accounts. */
export const UNKNOWN_ACCOUNT_ID = -1;

export function getPersonalDetailByEmail(login: Maybe<string>): PersonalDetails | undefined {
    return getPersonalDetailByLogin(login);
}

/** One ID for each login. Somebody unknown gets one that is made from the login. */
export function getAccountIDsByLogins(logins: readonly string[]): number[] {
    return logins.map((login) => Number(getPersonalDetailByLogin(login)?.accountID ?? generateAccountID(login)));
}

export function getLoginByAccountID(accountID: Maybe<number>): string | undefined {
    return getPersonalDetail(accountID)?.login;
}

/** The logins of the accounts in the order of the IDs, empty where one isn't known. */
export function getLoginsByAccountIDs(accountIDs: readonly number[]): string[] {
    return accountIDs.map((accountID) => getLoginByAccountID(accountID) ?? '');
}

/** A person's name, or what there is in its place. */
export function getUserNameByEmail(email: string, field: 'firstName' | 'displayName'): string {
    const person = getPersonalDetailByLogin(email);
    return Str.removeSMSDomain(person?.[field] || person?.login || email);
}

type PeopleQuery = {
    accountIDs: readonly number[];
    currentUserAccountID?: number;
    /** The current user is called "You". */
    shouldChangeUserDisplayName?: boolean;
    personalDetailsParam?: Maybe<PersonalDetailsList>;
};

/** The details of the people who are known, in the given order. */
export function getPersonalDetailsByIDs({
    accountIDs,
    currentUserAccountID,
    shouldChangeUserDisplayName = false,
    personalDetailsParam,
}: PeopleQuery): PersonalDetails[] {
    return accountIDs.flatMap((accountID) => {
        const person = personalDetailsParam ? personalDetailsParam[accountID] : getPersonalDetail(accountID);
        if (!person) {
            return [];
        }
        return shouldChangeUserDisplayName && accountID === currentUserAccountID ? {...person, displayName: translateLocal('common.you')} : person;
    });
}

/** The accounts and logins of the people whom the app knows nothing of yet. */
export function getNewAccountIDsAndLogins(logins: readonly string[], accountIDs: readonly number[]): {newAccountIDs: number[]; newLogins: string[]} {
    const strangers = logins
        .map((login, index) => ({login, accountID: accountIDs[index] ?? UNKNOWN_ACCOUNT_ID}))
        .filter(({accountID}) => isEmptyObject(getPersonalDetail(accountID)));
    return {newAccountIDs: strangers.map(({accountID}) => accountID), newLogins: strangers.map(({login}) => login)};
}
