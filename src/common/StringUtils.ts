/** Characters that take no room: marks of the writing direction, joiners, soft hyphens, control characters and Hangul fillers. */
const INVISIBLE = /[\p{Cc}\p{Cf}\u115F\u1160\u3164\uFFA0]/gu;
const LINE_BREAK = /\r\n|\r|\n/g;

export const StringUtils = {
    /** Pasted texts often bring some along. */
    removeInvisibleCharacters: (text: string): string => text.replace(INVISIBLE, '').trim(),

    lineBreaksToSpaces: (text: string): string => text.replace(LINE_BREAK, ' '),

    /** A whole number from 0 up to, but without, the range. The same text always has the same one. */
    hash: (text: string, range: number): number => {
        let sum = 0;
        for (const character of text) {
            sum = (sum * 31 + (character.codePointAt(0) ?? 0)) % 4_294_967_291;
        }
        return sum % range;
    },
};
