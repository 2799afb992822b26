/*
 * Decides whether text typed into a people search can become a row for somebody new, and what to
 * say when a search finds nothing. filterUserToInvite is the full path: it stops if inviting is
 * off or the search already has results, merges the exclusions, and leaves the checks of the login
 * and the building of the row to getUserToInviteOption. Logins are compared in one normal form, so
 * a phone number matches with or without its SMS domain. Nothing is stored here.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {generateAccountID} from '@/libs/model/UserUtils/facts/hashText';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {LoginList, Maybe} from '@/types';
import {isInvitableEmail} from './contactOption';
import {createOption} from './createOption';
import {parseTypedNumber} from './matching';
import {buildAvatarIcons} from './participantRows';
import type {InviteConfig, Option, OptionIdentity, Options} from './types';

/**
 * Both sides of a comparison must be in this form. The lowering comes last, so it covers an added
 * domain too.
 */
const toLogin = (typed: string) => addSMSDomainIfPhoneNumber(typed).toLowerCase();

/** By the account, or by any of the user's logins. */
export function isCurrentUser(person: Maybe<OptionIdentity>, loginList: Maybe<LoginList> = Korund.get(KORUNDKEYS.LOGIN_LIST)): boolean {
    if (person?.accountID && person.accountID === getCurrentUserAccountID()) {
        return true;
    }
    // Somebody without a login must match nobody, so an empty login is ruled out before the user's
    // own logins are looked through.
    const login = toLogin(person?.login ?? '');
    return !!login && [getCurrentUserEmail(), ...Object.keys(loginList ?? {})].some((own) => own.toLowerCase() === login);
}

type Matches = {
    recentReportOptions: readonly unknown[];
    personalDetailsOptions: readonly unknown[];
    currentUserOption?: Maybe<OptionIdentity>;
    searchValue: string;
};

/** Somebody new is offered only when the search has found nobody. */
export function canCreateOptimisticPersonalDetailOption({recentReportOptions, personalDetailsOptions, currentUserOption, searchValue}: Matches): boolean {
    if (recentReportOptions.length + personalDetailsOptions.length > 0) {
        return false;
    }
    // The user's own row counts as a result too. It is checked against the typed text with and
    // without the SMS domain, both in lower case.
    return !currentUserOption || ![toLogin(searchValue), searchValue.toLowerCase()].includes(currentUserOption.login ?? '');
}

type Invitation = Pick<InviteConfig, 'loginsToExclude' | 'selectedOptions' | 'shouldAcceptName'> & {
    searchValue: string;
    countryCode?: number;
    loginList?: Maybe<LoginList>;
};

/** The row of an address or a number that the app knows nobody by. Its account ID is made up. */
export function getUserToInviteOption({searchValue, loginsToExclude, selectedOptions, shouldAcceptName, countryCode, loginList}: Invitation): Option | null {
    // A missing country code makes parseTypedNumber use the stored one. Text that is neither an
    // email nor a number goes on only with shouldAcceptName.
    const isLogin = isInvitableEmail(searchValue) || Str.isValidE164Phone(parseTypedNumber(searchValue, countryCode) ?? '');
    if (!searchValue || (!isLogin && !shouldAcceptName)) {
        return null;
    }
    const login = toLogin(searchValue);
    // Exclusions are looked up by the normal form, so their keys must be lower case and phone
    // numbers must carry the SMS domain. Selected rows are converted here instead. A null
    // loginList becomes undefined, which lets isCurrentUser fall back to the stored list.
    if (
        isCurrentUser({login}, loginList ?? undefined) ||
        loginsToExclude?.[login] === true ||
        selectedOptions?.some((selected) => toLogin(selected.login ?? '') === login)
    ) {
        return null;
    }
    const accountID = generateAccountID(searchValue);
    // The details are passed along as a list of one, since the made-up ID belongs to no stored
    // person.
    const option = createOption([accountID], {[accountID]: {accountID, login: searchValue}}, undefined);
    // A row accepted just as a name gets an empty login, while the typed text still fills its
    // title and second line if createOption left them empty.
    return {
        ...option,
        isOptimisticAccount: true,
        login: isLogin ? searchValue : '',
        text: option.text || searchValue,
        alternateText: option.alternateText || searchValue,
        icons: buildAvatarIcons(undefined, searchValue, accountID),
    };
}

export function filterUserToInvite(
    {recentReports, personalDetails, currentUserOption}: Omit<Options, 'userToInvite'>,
    searchValue: string,
    loginList?: Maybe<LoginList>,
    countryCode?: number,
    {canInviteUser = true, excludeLogins, loginsToExclude, selectedOptions, shouldAcceptName}: InviteConfig = {},
): Option | null {
    const matches = {recentReportOptions: recentReports, personalDetailsOptions: personalDetails, currentUserOption, searchValue};
    if (!canInviteUser || !canCreateOptimisticPersonalDetailOption(matches)) {
        return null;
    }
    // Later entries win: a false in loginsToExclude lifts a true from excludeLogins, but the
    // notifications address stays excluded whatever the caller passes.
    const excluded = {...excludeLogins, ...loginsToExclude, [CONST.EMAIL.NOTIFICATIONS]: true};
    return getUserToInviteOption({searchValue, loginsToExclude: excluded, selectedOptions, shouldAcceptName, countryCode, loginList});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getHeaderMessageForNonUserList(hasSelectableOptions: boolean, searchValue: string): string {
    return searchValue && !hasSelectableOptions ? translateLocal('common.noResultsFound') : '';
}

/** Why a search for people has found nothing. */
export function getHeaderMessage(
    hasSelectableOptions: boolean,
    hasUserToInvite: boolean,
    searchValue: string,
    countryCode?: number,
    hasMatchedParticipant = false,
): string {
    if (!searchValue || hasSelectableOptions) {
        return '';
    }
    // The order of the checks matters. Digits that form no possible number give the phone error
    // even if there is somebody to invite, whereas the email error, as for "ann@", comes only when
    // there is nobody.
    const isNumber = !!parseTypedNumber(searchValue, countryCode);
    if (!isNumber && CONST.REGEX.DIGITS_AND_PLUS.test(searchValue)) {
        return translateLocal('messages.errorMessageInvalidPhone');
    }
    if (hasUserToInvite) {
        return '';
    }
    const isEmail = Str.isValidEmail(searchValue);
    if (!isEmail && searchValue.includes('@')) {
        return translateLocal('messages.errorMessageInvalidEmail');
    }
    return hasMatchedParticipant && (isEmail || isNumber) ? '' : translateLocal('common.noResultsFound');
}
