import {CONST} from '@/CONST';
import type {Address, Maybe, PrivatePersonalDetails} from '@/types';

/** A street is stored as one text with a line break between its two lines. */
export function getFormattedStreet(street1 = '', street2 = ''): string {
    return street2 ? `${street1}\n${street2}` : street1;
}

export function getStreetLines(street = ''): [string, string] {
    const [street1 = '', street2 = ''] = street.split('\n');
    return [street1, street2];
}

export function getCurrentAddress(details: Maybe<PrivatePersonalDetails>): Address | undefined {
    return details?.addresses?.find((address) => address.current);
}

/** Whether something is missing that a card can't be issued without. */
export function arePersonalDetailsMissing(details: Maybe<PrivatePersonalDetails>): boolean {
    return !details?.legalFirstName || !details.legalLastName || !details.dob || !details.phoneNumber || !getCurrentAddress(details)?.street;
}

const COUNTRIES: Readonly<Record<string, string>> = CONST.ALL_COUNTRIES;

/** The address with its country as a code. Older ones name it in words. */
export function normalizeCountryCode(address: Address | undefined): Address | undefined {
    const country = address?.country?.trim();
    if (!country || Object.hasOwn(COUNTRIES, country)) {
        return address;
    }
    const code = Object.keys(COUNTRIES).find((known) => [known, COUNTRIES[known]].some((name) => name?.toLowerCase() === country.toLowerCase()));
    return {...address, country: code ?? ''};
}
