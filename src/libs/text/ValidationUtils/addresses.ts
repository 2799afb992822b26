import {CONST} from '@/CONST';

const POST_OFFICE_BOX = /\b(?:p\.?\s*o\.?|post\s+office)\s*box\b/i;
const HAS_LETTER_OR_DIGIT = /[\p{L}\p{N}]/u;

/** The address of a house: banks send no papers to a post office box. */
export function isValidAddress(street: string): boolean {
    return HAS_LETTER_OR_DIGIT.test(street) && !POST_OFFICE_BOX.test(street);
}

/** A US zip code, with or without its last four digits. */
export function isValidZipCode(zipCode: string): boolean {
    return !!CONST.COUNTRY_ZIP_REGEX_DATA.US?.regex.test(zipCode.trim());
}

/** A postal code that some country may have. */
export function isValidZipCodeInternational(zipCode: string): boolean {
    return CONST.GENERIC_ZIP_CODE_REGEX.test(zipCode.trim().toUpperCase());
}

/** The postal code that the bank of a payment card knows. Cards come from all countries. */
export function isValidPaymentZipCode(zipCode: string): boolean {
    return zipCode.trim() !== '' && isValidZipCodeInternational(zipCode);
}
