const LATIN_NAME = /^[\p{Script=Latin}\p{M}\s.'’\-,]+$/u;

/** A name as it stands in official papers, which know Latin letters only. */
export function isValidLegalName(name: string): boolean {
    return LATIN_NAME.test(name);
}

/** Nobody may pass for somebody else, however the word is written. */
export function doesContainReservedWord(value: string, reservedWords: readonly string[]): boolean {
    const lowerCaseValue = value.trim().toLowerCase();
    return reservedWords.some((word) => lowerCaseValue.includes(word.toLowerCase()));
}

/** What people are called in any script. Digits and other marks are slips of the finger. */
export function isValidPersonName(name: string): boolean {
    return /^[\p{L}\p{M}\s.'’\-,]+$/u.test(name) && /\p{L}/u.test(name);
}

/** Lists of people part their names by these marks. */
export function isValidDisplayName(name: string): boolean {
    return !/[,;]/.test(name);
}

/** Companies are called anything that has a letter or digit in it, but for markup. */
export function isValidCompanyName(name: string): boolean {
    return /[\p{L}\p{N}]/u.test(name) && !/[<>]/.test(name);
}
