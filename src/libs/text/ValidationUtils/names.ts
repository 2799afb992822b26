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
