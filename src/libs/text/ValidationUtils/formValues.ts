/** The values of a form as they are checked and sent: texts without the blanks around them. */
export function prepareValues(values: Readonly<Record<string, unknown>>): Record<string, unknown> {
    return Object.fromEntries(Object.entries(values).map(([inputID, value]) => [inputID, typeof value === 'string' ? value.trim() : value]));
}

/** The first code points that take two, three and four bytes in UTF-8. */
const LONGER_FROM = [0x80, 0x8_00, 0x1_00_00];

const countBytes = (character: string) => 1 + LONGER_FROM.filter((first) => (character.codePointAt(0) ?? 0) >= first).length;

/** For limits that count bytes, of which a character may take four. */
export function isValidInputLength(value: string, maxBytes: number): {isValid: boolean; byteLength: number} {
    const byteLength = [...value].reduce((sum, character) => sum + countBytes(character), 0);
    return {isValid: byteLength <= maxBytes, byteLength};
}
