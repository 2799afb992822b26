import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';

export function getPhoneNumberWithoutSpecialChars(phone: string): string {
    return phone.replace(CONST.REGEX.SPECIAL_CHARS_WITHOUT_NEWLINE, '');
}

/**
 * Completes a number that was typed as one dials it at home. With a "+" it has a country code already. Many leave that sign out: of two readings the
 * valid one counts, and a valid number that begins with the own country's code is none with the code twice.
 */
export function appendCountryCode(phone: string, countryCode: number): string {
    if (phone.startsWith('+')) {
        return phone;
    }
    const [whole, atHome] = [`+${phone}`, `+${countryCode}${phone}`];
    const isWhole = parsePhoneNumber(whole).valid;
    if (isWhole && phone.startsWith(String(countryCode))) {
        return whole;
    }
    const {possible, valid} = parsePhoneNumber(atHome);
    return possible && (valid || !isWhole) ? atHome : whole;
}

export function formatE164PhoneNumber(phone: string, countryCode: number): string | undefined {
    return parsePhoneNumber(appendCountryCode(phone, countryCode)).number?.e164;
}

/** A typed phone number with its country code, as `validateNumber` takes it. */
export function getPhoneLogin(input: string, countryCode: number): string {
    return input ? appendCountryCode(getPhoneNumberWithoutSpecialChars(input), countryCode) : '';
}

/** The login that belongs to a phone number; the empty text when it is none. */
export function validateNumber(login: string): string {
    const {possible, number} = parsePhoneNumber(login);
    return possible && number && Str.isValidE164Phone(number.e164) ? `${number.e164}${CONST.SMS.DOMAIN}` : '';
}
