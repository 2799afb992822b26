import {use} from 'react';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {PersonalDetailsContext} from '@/hooks/account/usePersonalDetails';
import {getEmailDomain, isDomainPublic} from '@/libs/text/LoginUtils';
import type {PersonalDetailsList} from '@/types';

const getLocalPart = (login: string) => login.split('@', 1)[0] ?? '';

/** Each mention in a chat asks for the names, and there may be thousands of people. */
const namesByList = new WeakMap<PersonalDetailsList, {domain: string; names: string[]}>();

function getColleagueNames(people: PersonalDetailsList | null | undefined, domain: string): string[] {
    if (!people || isDomainPublic(domain)) {
        return [];
    }
    const known = namesByList.get(people);
    if (known?.domain === domain) {
        return known.names;
    }
    const names = Object.values(people).flatMap((person) => (person?.login && getEmailDomain(person.login) === domain ? getLocalPart(person.login) : []));
    namesByList.set(people, {domain, names});
    return names;
}

/** The names by which the user's colleagues, and the user, can be mentioned without their domain. */
export function useShortMentionsList(): {availableLoginsList: string[]; currentUserMentions: string[]} {
    const people = use(PersonalDetailsContext);
    const {login = ''} = useCurrentUserPersonalDetails();
    return {
        availableLoginsList: getColleagueNames(people, getEmailDomain(login)),
        currentUserMentions: login ? [getLocalPart(login), login] : [],
    };
}
