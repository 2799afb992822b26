/** Digits among the characters that people write into phone numbers. */
const PHONE_CHARACTERS = /^\+?[\d\s().\-/\u2010-\u2015\u00A0]*\d[\d\s().\-/\u2010-\u2015\u00A0]*$/;

export function isNumericWithSpecialChars(text: string): boolean {
    return PHONE_CHARACTERS.test(text);
}
