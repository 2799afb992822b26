import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getDisplayNameOrDefault, getPersonalDetailByEmail, getShortMentionIfFound} from '@/libs/model/PersonalDetailsUtils';
import {generateAccountID} from '@/libs/model/UserUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {isEmailPublicDomain} from '@/libs/text/LoginUtils';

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

/** Finds the person of a mention: by the account's ID or by the login that was written, in full or without the reader's own domain. */
export function getUserMentionDetails(accountIDAttribute: string | undefined, text: string): UserMentionDetails | undefined {
    const ownLogin = getCurrentUserEmail();
    const accountID = Number.parseInt(accountIDAttribute ?? '', 10);
    if (accountID) {
        const person = getPersonalDetail(accountID);
        const displayName = getShortMentionIfFound(getDisplayNameOrDefault(person), String(accountID), {login: ownLogin}, person?.login);
        return {accountID, displayName, isCurrentUser: accountID === getCurrentUserAccountID()};
    }
    const name = getMentionedName(text);
    if (!name) {
        return undefined;
    }
    const login = name.includes('@') ? name : `${name}@${Str.extractEmailDomain(ownLogin)}`;
    return {
        accountID: getPersonalDetailByEmail(login)?.accountID ?? generateAccountID(login),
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
