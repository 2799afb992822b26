import {CONST} from '@/CONST';
import {getParticipantsOption, type Option} from '@/libs/model/OptionsListUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import type {Attendee} from '@/types';

const getLogin = ({email, login, displayName}: Attendee) => email || login || displayName || '';

export function toAttendeeOption(attendee: Attendee): Option {
    const login = getLogin(attendee);
    const accountID = getPersonalDetailByLogin(login)?.accountID;
    const option = getParticipantsOption({accountID, login, displayName: attendee.displayName, selected: true});
    return {...option, login, keyForList: login, alternateText: option.alternateText === option.text ? undefined : option.alternateText};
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

/** Those who were there before keep their records, so that choosing them again is no change. */
export function toAttendees(options: readonly Option[], before: readonly Attendee[], iouType: string): Attendee[] {
    const kept = before.filter((attendee) => options.some(({login}) => login === getLogin(attendee)));
    return [...kept, ...options.filter(({login}) => !kept.some((attendee) => getLogin(attendee) === login)).map((option) => toAttendee(option, iouType))];
}
