/** An IBAN carries two check digits, which give away a mistyped or swapped character. Gaps are fine. */
export function isValidIBAN(text: string): boolean {
    const iban = text.replace(/\s/g, '').toUpperCase();
    if (!/^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban)) {
        return false;
    }
    // The country and the check digits go to the end, and letters count from 10. The whole number is too long for a number.
    const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((character) => Number.parseInt(character, 36)).join('');
    return [...digits].reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0) === 1;
}
