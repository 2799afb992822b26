import {Str} from '@/common/Str';
import type {Maybe, PersonalDetails} from '@/types';

type Names = Pick<PersonalDetails, 'login' | 'displayName' | 'firstName' | 'lastName'>;

export type FormatPhoneNumber = (login: string) => string;

/** Without stored names they are taken from the ends of the display name, unless that is only the login. */
export function extractFirstAndLastNameFromAvailableDetails({login, displayName, firstName, lastName}: Names): {firstName: string; lastName: string} {
    if (firstName || lastName) {
        return {firstName: firstName ?? '', lastName: lastName ?? ''};
    }
    if (!displayName || (login && Str.removeSMSDomain(login) === displayName)) {
        return {firstName: '', lastName: ''};
    }
    const [first = '', ...rest] = displayName.split(' ');
    return {firstName: first.trim(), lastName: rest.at(-1)?.trim() ?? ''};
}

/** The display name that the server will give somebody with these names. */
export function createDisplayName(login: string, names: Maybe<Pick<Names, 'firstName' | 'lastName'>>, formatPhoneNumber: FormatPhoneNumber): string {
    return `${names?.firstName ?? ''} ${names?.lastName ?? ''}`.trim() || formatPhoneNumber(login);
}

/** The person's name, or the login of somebody who has given none. */
export function getEffectiveDisplayName(formatPhoneNumber: FormatPhoneNumber, details: Maybe<Names>): string | undefined {
    const {login, displayName} = details ?? {};
    return (displayName !== login && displayName) || (login && formatPhoneNumber(login)) || undefined;
}
