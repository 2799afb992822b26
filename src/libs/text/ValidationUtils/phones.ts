import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {parsePhoneNumber} from '../LocalePhoneNumber';

/** Digits among the characters that people write into phone numbers. */
const PHONE_CHARACTERS = /^\+?[\d\s().\-/\u2010-\u2015\u00A0]*\d[\d\s().\-/\u2010-\u2015\u00A0]*$/;

export function isNumericWithSpecialChars(text: string): boolean {
    return PHONE_CHARACTERS.test(text);
}

const AREA_CODE_AND_NUMBER = 10;

/** @param isRegionAssumed a number without a country code is taken for an American one */
export function isValidUSPhone(phoneNumber = '', isRegionAssumed = false): boolean {
    if (isRegionAssumed && !Str.isValidPhoneFormat(phoneNumber)) {
        return false;
    }
    const {possible, regionCode, number} = parsePhoneNumber(phoneNumber, isRegionAssumed ? {regionCode: CONST.COUNTRY.US} : undefined);
    // Without its area code a number is possible too, but nobody from elsewhere can call it.
    return possible && regionCode === CONST.COUNTRY.US && number?.significant.length === AREA_CODE_AND_NUMBER;
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function isValidPhoneNumber(phoneNumber: string): boolean {
    return Str.isValidPhoneFormat(phoneNumber);
}

/** A number that can be called from everywhere: with the code of its country. */
export function isValidPhoneInternational(phoneNumber: string): boolean {
    return phoneNumber.trim().startsWith('+') && parsePhoneNumber(phoneNumber).possible;
}
