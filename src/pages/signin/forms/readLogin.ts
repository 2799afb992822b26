/*
 * Cleans the typed text, then tries it as a phone number and after that as an email, and returns
 * at the first match.
 */
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import type {PlainTranslationKey} from '@/languages';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {appendCountryCode, getPhoneNumberWithoutSpecialChars} from '@/libs/text/LoginUtils';
import {isNumericWithSpecialChars} from '@/libs/text/ValidationUtils';

/**
 * One of the two fields is set, so checking error is enough to narrow login to a string.
 */
export type LoginReading = {login: string; error?: undefined} | {login?: undefined; error: PlainTranslationKey};

/** What somebody typed as their login, in the form in which it is sent, or what is wrong with it. */
export function readLogin(text: string, countryCode: number): LoginReading {
    const login = StringUtils.removeInvisibleCharacters(text.trim());
    if (!login) {
        return {error: 'common.pleaseEnterEmailOrPhoneNumber'};
    }
    const phone = parsePhoneNumber(appendCountryCode(getPhoneNumberWithoutSpecialChars(login), countryCode));
    if (phone.possible && phone.number?.e164) {
        return {login: phone.number.e164};
    }
    if (Str.isValidEmail(login)) {
        return {login};
    }
    // '12-34' gets the phone error, 'ann at example' the general one.
    return {error: isNumericWithSpecialChars(login) ? 'common.error.phoneNumber' : 'loginForm.error.invalidFormatEmailLogin'};
}
