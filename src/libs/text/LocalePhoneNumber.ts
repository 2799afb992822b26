import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type ParsedPhoneNumber, parsePhoneNumber as parseWithLibrary} from '@/platform/phoneNumbers';

const NO_BREAK_SPACE = '\u00A0';

/** A North American number with the country code typed twice. The library takes it for a possible one. */
const DOUBLED_COUNTRY_CODE = /^\+11\d{10}$/;

function refuse(
    parsed: ParsedPhoneNumber,
    forms: {e164: string; international: string; national: string; rfc3966: string; significant: string},
): ParsedPhoneNumber {
    return {...parsed, valid: false, possible: false, possibility: 'invalid', number: {input: '', ...parsed.number, ...forms}};
}

/**
 * What is known about a text as a phone number. Numbers that the app does not accept are neither valid nor possible.
 *
 * @param options.regionCode the country of a number that is written without "+"
 */
export function parsePhoneNumber(phoneNumber: string, options?: {regionCode?: string}): ParsedPhoneNumber {
    const parsed = parseWithLibrary(phoneNumber, options);
    if (!parsed.possible) {
        return parsed;
    }

    const stripped = phoneNumber.replace(CONST.REGEX.SPECIAL_CHARS_WITHOUT_NEWLINE, '');
    if (!CONST.REGEX.PHONE_NUMBER.test(stripped)) {
        return refuse(parsed, {e164: stripped, international: stripped, national: stripped, rfc3966: `tel:${stripped}`, significant: stripped});
    }
    if (DOUBLED_COUNTRY_CODE.test(stripped)) {
        const national = stripped.slice(2);
        return refuse(parsed, {e164: stripped, international: `+1 ${national}`, national, rfc3966: `tel:+1-${national}`, significant: national});
    }
    return parsed;
}

/** The form in which people read a login: phone numbers without the SMS domain, those of the given country in its own form. */
export function formatPhoneNumberWithCountryCode(login: string | undefined, countryCode: number | undefined): string {
    if (!login) {
        return '';
    }
    const text = login.replaceAll(' ', NO_BREAK_SPACE);
    if (!text.includes(CONST.SMS.DOMAIN) && !CONST.REGEX.DIGITS_AND_PLUS.test(text)) {
        return text;
    }
    const phoneNumber = Str.removeSMSDomain(text);
    const parsed = parsePhoneNumber(phoneNumber);
    if (parsed.valid) {
        return parsed.countryCode === countryCode ? parsed.number.national : parsed.number.international;
    }
    return parsed.number?.international || phoneNumber;
}

/** The form in which people read a login. Numbers of the user's own country are written without its code. */
export function formatPhoneNumber(login: string | undefined): string {
    return formatPhoneNumberWithCountryCode(login, Korund.getSetting(KORUNDKEYS.COUNTRY_CODE) ?? CONST.DEFAULT_COUNTRY_CODE);
}

/** A phone number becomes a login: "+15005550006" and the SMS domain. Everything else stays as it is. */
export function addSMSDomainIfPhoneNumber(login = ''): string {
    const parsed = parsePhoneNumber(login);
    return parsed.possible && parsed.number && !Str.isValidEmail(login) ? `${parsed.number.e164}${CONST.SMS.DOMAIN}` : login;
}
