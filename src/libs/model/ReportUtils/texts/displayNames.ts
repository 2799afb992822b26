/*
 * Turns account IDs and personal details into the names shown to the user: one person, a sorted
 * list with tooltips, a whisper's readers, or a message about room members.
 * `getDisplayNameForParticipant` is the core: it finds the person, formats their login, then
 * chooses between login, full name and first name. The list, whisper and tooltip helpers build on
 * it, while the membership message asks for effective names directly. Formatted logins sit in a
 * module-level map that calls share and that is emptied when the values it depends on change.
 * Somebody who isn't found yields an empty string, so several callers add a fallback.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getEffectiveDisplayName} from '@/libs/model/PersonalDetailsUtils/facts/names';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {isPolicyChangeLogAction, isRoomChangeLogAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {formatPhoneNumber as formatForUser} from '@/libs/text/LocalePhoneNumber';
import {isPlainTranslationKey, translateLocal} from '@/libs/text/Localize';
import {havePhoneNumbersComeLate} from '@/platform/phoneNumbers';
import type {AvatarSource, Maybe, PersonalDetailsList, Report, ReportAction} from '@/types';
import {isChangeLogObject} from '../facts/identity';
import {findPerson} from '../relations/participants';
import {getOtherParticipantAccountIDs, isCurrentUserTheOnlyParticipant} from '../relations/people';

/**
 * Receives whatever login a person has, also an email address or an empty string, so it has to
 * cope with text that isn't a phone number.
 */
export type PhoneNumberFormatter = (login: string) => string;

/**
 * The `avatar` key is absent, not undefined, when the person passed in had no such key.
 */
export type DisplayNameWithTooltip = {displayName: string; avatar?: AvatarSource; login: string; accountID: number; pronouns?: string};

/**
 * `accountID` may be a string and is converted with `Number`, so "12" becomes 12 and a missing ID
 * becomes NaN.
 */
type NamedPerson = {accountID?: number | string; login?: string | null; avatar?: AvatarSource; pronouns?: string};

type DisplayNameOptions = {
    accountID: Maybe<number>;
    /** The first name, where there is one. */
    shouldUseShortForm?: boolean;
    /**
     * Goes on to `getDisplayNameOrDefault`, and also decides whether a hidden name blocks the
     * short form.
     */
    shouldFallbackToHidden?: boolean;
    /**
     * Takes effect only for the signed-in user's own account. A first name returned for the short
     * form goes without the postfix.
     */
    shouldAddCurrentUserPostfix?: boolean;
    /** Somebody who is known only by their address is named by what stands before its "@". */
    shouldRemoveDomain?: boolean;
    personalDetailsData?: Maybe<PersonalDetailsList>;
    formatPhoneNumber?: PhoneNumberFormatter;
};

// Formatting a phone number is slow on phones, and every row asks. The form depends on the user's country.
const formattedLogins = new Map<string, string>();
/**
 * The basis on which the entries of `formattedLogins` were made. It must change together with
 * emptying the map, or forms made for the former country would still be served.
 */
let basisOfFormattedLogins = '';

function formatLogin(login: string, format: PhoneNumberFormatter): string {
    // If the country code is 1 and the flag turns from false to true, the basis goes from "1
    // false" to "1 true" and the map is emptied before it is read.
    const basis = `${Korund.get(KORUNDKEYS.COUNTRY_CODE)} ${havePhoneNumbersComeLate()}`;
    if (basis !== basisOfFormattedLogins) {
        formattedLogins.clear();
        basisOfFormattedLogins = basis;
    }
    // `||` treats an empty stored form as no hit, so such a login is simply formatted again.
    const formatted = formattedLogins.get(login) || format(login);
    formattedLogins.set(login, formatted);
    return formatted;
}

/** What a person is called in headers, lists and messages. Empty for somebody of whom nothing is known. */
export function getDisplayNameForParticipant({
    accountID,
    shouldUseShortForm = false,
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
    shouldRemoveDomain = false,
    personalDetailsData,
    formatPhoneNumber = formatForUser,
}: DisplayNameOptions): string {
    const person = findPerson(accountID, personalDetailsData);
    // Leaves before any hidden text is considered: `shouldFallbackToHidden` has no effect on
    // somebody who isn't found.
    if (!person) {
        return '';
    }
    const login = formatLogin(person.login ?? '', formatPhoneNumber);
    // An optimistic record is named by its login alone; first name, postfix and domain removal are
    // not applied.
    if (person.isOptimisticPersonalDetail) {
        return login;
    }
    // The server names somebody who has only given a phone number by its bare digits.
    const isUnnamed = !!person.login && person.displayName === Str.removeSMSDomain(person.login);
    // A copy carries the formatted login as its name, so the record that was found stays
    // unchanged.
    const named = isUnnamed ? {...person, displayName: login} : person;
    const name = getDisplayNameOrDefault(named, login, shouldFallbackToHidden, shouldAddCurrentUserPostfix && accountID === getCurrentUserAccountID());
    const longName = shouldRemoveDomain && name === login ? (name.split('@')[0] ?? name) : name;
    // When the full name came out as the hidden text, the first name must not be returned, as it
    // would undo the hiding. The comparison is with the translated text, so both must come from
    // the same language.
    if (!shouldUseShortForm || !person.firstName || (shouldFallbackToHidden && longName === translateLocal('common.hidden'))) {
        return longName;
    }
    return person.firstName;
}

/**
 * Text without the prefix is returned as it is, as is undefined; only prefixed values are looked
 * up as translation keys.
 */
function translatePronouns(pronouns: string | undefined): string | undefined {
    if (!pronouns?.startsWith(CONST.PRONOUNS.PREFIX)) {
        return pronouns;
    }
    // A newer app may know pronouns that this one has no text for.
    const key = `pronouns.${pronouns.slice(CONST.PRONOUNS.PREFIX.length)}`;
    return isPlainTranslationKey(key) ? translateLocal(key) : undefined;
}

/** Sorted by name. */
export function getDisplayNamesWithTooltips(
    people: readonly NamedPerson[] | Readonly<Record<string, NamedPerson | null>>,
    shouldUseShortForm: boolean,
    localeCompare: (left: string, right: string) => number,
    shouldFallbackToHidden = true,
    shouldAddCurrentUserPostfix = false,
): DisplayNameWithTooltip[] {
    // `Object.values` handles an array and a record alike, and null entries are dropped before
    // they are read. Equal names are ordered by account ID, so two people called Ben with IDs 9
    // and 4 come out as 4, 9.
    return Object.values<NamedPerson | null>(people)
        .filter((person) => !!person)
        .map((person) => {
            const accountID = Number(person.accountID);
            const login = person.login ?? '';
            // The unformatted login stands in when no display name is found.
            return {
                displayName: getDisplayNameForParticipant({accountID, shouldUseShortForm, shouldFallbackToHidden, shouldAddCurrentUserPostfix}) || login,
                ...('avatar' in person && {avatar: person.avatar}),
                login,
                accountID,
                pronouns: translatePronouns(person.pronouns),
            };
        })
        .sort((left, right) => localeCompare(left.displayName, right.displayName) || left.accountID - right.accountID);
}

/** Who sees a whisper. */
export function getWhisperDisplayNames(formatPhoneNumber: PhoneNumberFormatter, accountIDs?: number[]): string | undefined {
    if (isCurrentUserTheOnlyParticipant(accountIDs)) {
        return translateLocal('common.youAfterPreposition');
    }
    // No list gives undefined, whereas an empty list gives an empty string.
    return accountIDs?.map((accountID) => getDisplayNameForParticipant({accountID, shouldUseShortForm: true, formatPhoneNumber})).join(', ');
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getPayeeName(report: Maybe<Report>): string | undefined {
    // Only the first of the other participants counts.
    const [accountID] = getOtherParticipantAccountIDs(report);
    return accountID === undefined ? undefined : getDisplayNameForParticipant({accountID, shouldUseShortForm: true});
}

export function getUserDetailTooltipText(accountID: number, fallbackName = ''): string {
    const name = getDisplayNameForParticipant({accountID}) || fallbackName;
    const login = formatLogin(getPersonalDetail(accountID)?.login ?? '', formatForUser);
    return login && login !== name ? `${name} (${login})` : name;
}

/** "invited Ann and Bob to #design": a change to a room's members, as the first message of its thread. */
export function getAdminRoomInvitedParticipants(action: Maybe<ReportAction>, fallback?: string): string | undefined {
    if (!action?.originalMessage || !(isPolicyChangeLogAction(action) || isRoomChangeLogAction(action))) {
        return fallback || translateLocal('parentReportAction.deletedMessage');
    }
    const {targetAccountIDs = [], roomName} = isChangeLogObject(action.originalMessage) ?? {};
    // IDs without personal details are dropped, but a known person without a name is still listed,
    // as hidden.
    const names = targetAccountIDs
        .map(getPersonalDetail)
        .filter((person) => !!person)
        .map((person) => getEffectiveDisplayName(formatForUser, person) || translateLocal('common.hidden'));
    // `reduce` below has no starting value and would throw on an empty list. Unlike the first
    // exit, this one may return undefined.
    if (names.length === 0) {
        return fallback;
    }
    const {POLICY_CHANGE_LOG, ROOM_CHANGE_LOG} = CONST.REPORT.ACTIONS.TYPE;
    // Each of the two logs has its own invitation action; other change log actions that get here
    // are worded as a removal.
    const isInvitation = action.actionName === ROOM_CHANGE_LOG.INVITE_TO_ROOM || action.actionName === POLICY_CHANGE_LOG.INVITE_TO_ROOM;
    // Every further name is joined with the same word: Ann, Bob and Cy become "Ann and Bob and
    // Cy".
    const people = names.reduce((joined, name) => joinTexts(joined, translateLocal('common.and'), name));
    const event = joinTexts(translateLocal(isInvitation ? 'workspace.invite.invited' : 'workspace.invite.removed'), people);
    return roomName ? joinTexts(event, translateLocal(isInvitation ? 'workspace.invite.to' : 'workspace.invite.from'), roomName) : event;
}
