import {CONST} from '@/CONST';
import {getParticipantsOption, type Option} from '@/libs/model/OptionsListUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import type {Attendee} from '@/types';

export const getLogin = ({email, login, displayName}: Attendee) => email || login || displayName || '';

/** Somebody who is only a name doesn't have it twice. */
export const tidyRow = (row: Option): Option => ({
    ...row,
    keyForList: row.login ?? row.keyForList,
    alternateText: row.alternateText === row.text ? undefined : row.alternateText,
});

export function toAttendeeOption(attendee: Attendee): Option {
    const login = getLogin(attendee);
    const accountID = getPersonalDetailByLogin(login)?.accountID;
    const option = getParticipantsOption({accountID, login, displayName: attendee.displayName, selected: true});
    return tidyRow({...option, login});
}

function toAttendee({accountID, displayName, icons, login, searchText, text}: Option, iouType: string): Attendee {
    const source = icons?.[0]?.source;
    return {
        accountID: accountID ?? CONST.DEFAULT_NUMBER_ID,
        login: login ?? undefined,
        email: login ?? '',
        displayName: displayName || text || login || '',
        avatarUrl: typeof source === 'string' ? source : '',
        selected: true,
        searchText,
        iouType,
    };
}

/** Attendees who are known keep their records, so that choosing them again is no change, and a mere name does not become an address. */
export function toAttendees(options: readonly Option[], known: readonly Attendee[], iouType: string): Attendee[] {
    const once = known.filter((attendee, place) => known.findIndex((other) => getLogin(other) === getLogin(attendee)) === place);
    const kept = once.filter((attendee) => options.some(({login}) => login === getLogin(attendee)));
    return [...kept, ...options.filter(({login}) => !kept.some((attendee) => getLogin(attendee) === login)).map((option) => toAttendee(option, iouType))];
}

/** Who came and went on the page comes and goes in the list as it is now. Whom somebody else has added meanwhile stays. */
export function applyChoice(present: readonly Attendee[], before: readonly Attendee[], chosen: readonly Attendee[]): Attendee[] {
    const isIn = (attendees: readonly Attendee[], attendee: Attendee) => attendees.some((other) => getLogin(other) === getLogin(attendee));
    const kept = present.filter((attendee) => isIn(chosen, attendee) || !isIn(before, attendee));
    return [...kept, ...chosen.filter((attendee) => !isIn(before, attendee) && !isIn(present, attendee))];
}
