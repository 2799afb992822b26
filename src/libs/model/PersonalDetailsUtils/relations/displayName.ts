import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {translateLocal} from '@/libs/text/Localize';
import {areEmailsFromSamePrivateDomain} from '@/libs/text/LoginUtils';
import type {Maybe, PersonalDetails} from '@/types';

/** The display name, else the default text, else the login, else the word for somebody hidden. */
export function getDisplayNameOrDefault(
    details: Maybe<Partial<PersonalDetails>>,
    defaultText = '',
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
    postfixWord?: string,
): string {
    if (details?.accountID === CONST.ACCOUNT_ID.DOVETTA) {
        return CONST.DOVETTA_DISPLAY_NAME;
    }
    const storedLogin = details?.login ?? '';
    const login = Str.isSMSLogin(storedLogin) ? Str.removeSMSDomain(storedLogin) : storedLogin;
    const storedName = (details?.displayName ?? '').replace(CONST.REGEX.MERGED_ACCOUNT_PREFIX, '');
    const name = storedName === storedLogin ? login : storedName;
    if (name && shouldAddCurrentUserPostfix) {
        return `${name} (${postfixWord ?? translateLocal('common.you').toLowerCase()})`;
    }
    return name || defaultText || login || (shouldFallbackToHidden ? translateLocal('common.hidden') : '');
}

/** Colleagues are mentioned without the domain that they share with the user. Any other text stays as it is. */
export function getShortMentionIfFound(displayText: string, accountID: string, currentUser: Maybe<Pick<PersonalDetails, 'login'>>, login = ''): string {
    // Somebody who has only given a login is mentioned by it. A name that is not the login is never cut.
    if (accountID && login !== displayText) {
        return displayText;
    }
    const ownLogin = currentUser?.login ?? '';
    const isColleague = displayText.includes('@') && areEmailsFromSamePrivateDomain(displayText, ownLogin);
    return isColleague ? displayText.slice(0, displayText.lastIndexOf('@')) : displayText;
}

const MENTION = /@([\w.+'-]+@[\w-]+(?:\.[\w-]+)+)/g;

/** A plain text, with colleagues named as its message does. */
export const shortenMentions = (text: string): string =>
    text.replace(MENTION, (_mention, login: string) => `@${getShortMentionIfFound(login, '', {login: getCurrentUserEmail()})}`);
