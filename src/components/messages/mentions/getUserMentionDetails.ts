import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getDisplayNameOrDefault, getPersonalDetailByEmail, getShortMentionIfFound} from '@/libs/model/PersonalDetailsUtils';
import {generateAccountID} from '@/libs/model/UserUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {isEmailPublicDomain} from '@/libs/text/LoginUtils';
import type {Maybe, PersonalDetails} from '@/types';

export type UserMentionDetails = {
    accountID: number;
    /** Without the "@" in front. */
    displayName: string;
    /** Only of a mention that was written with it. */
    login?: string;
    isCurrentUser: boolean;
};

/** What follows the "@" of a mention. */
const getMentionedName = (text: string): string => text.replace(CONST.UNICODE.LTR, '').replace(/^@/, '');

/** A person by the name of today. */
function nameKnownPerson(accountID: number, person: Maybe<PersonalDetails>): UserMentionDetails {
    const displayName = getShortMentionIfFound(getDisplayNameOrDefault(person), String(accountID), {login: getCurrentUserEmail()}, person?.login);
    return {accountID, displayName, isCurrentUser: accountID === getCurrentUserAccountID()};
}

/**
 * Finds the person of a mention: by the account's ID or by the login that was written, in full or without the reader's own domain.
 * Whoever isn't known here is called what was written.
 */
export function getUserMentionDetails(accountIDAttribute: string | undefined, text: string): UserMentionDetails | undefined {
    const ownLogin = getCurrentUserEmail();
    const accountID = Number.parseInt(accountIDAttribute ?? '', 10) || undefined;
    const name = getMentionedName(text);
    if (accountID && (!name || getPersonalDetail(accountID))) {
        return nameKnownPerson(accountID, getPersonalDetail(accountID));
    }
    if (!name) {
        return undefined;
    }
    if (accountID && !name.includes('@')) {
        // A name beside an account's ID, such as "Hidden", is no login. Only without an ID is it the beginning of a colleague's.
        return {accountID, displayName: name, isCurrentUser: accountID === getCurrentUserAccountID()};
    }
    const login = name.includes('@') ? name : `${name}@${Str.extractEmailDomain(ownLogin)}`;
    const person = accountID ? undefined : getPersonalDetailByEmail(login);
    if (person) {
        return {...nameKnownPerson(person.accountID, person), login};
    }
    return {
        accountID: accountID ?? generateAccountID(login),
        displayName: login === name ? getShortMentionIfFound(formatPhoneNumber(login), '', {login: ownLogin}) : name,
        login,
        isCurrentUser: login.toLowerCase() === ownLogin.toLowerCase(),
    };
}

/** Asks for the one person, so that a mention is not drawn again whenever anybody's details change. */
export function whoIsMentionedInShort(text: string): 'currentUser' | 'colleague' | undefined {
    const mention = getUserMentionDetails(undefined, text);
    if (mention?.isCurrentUser) {
        return 'currentUser';
    }
    return getPersonalDetailByEmail(mention?.login) && !isEmailPublicDomain(getCurrentUserEmail()) ? 'colleague' : undefined;
}
