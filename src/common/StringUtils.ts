/** Characters that take no room: marks of the writing direction, joiners, soft hyphens, control characters and Hangul fillers. */
const INVISIBLE = /[\p{Cc}\p{Cf}\u115F\u1160\u3164\uFFA0]/gu;
const ACCENTS = /[\u0300-\u036F]/g;
const NOT_READ_ALOUD = /[^\p{L}\p{M}\p{N}]/gu;
const PATTERN_SIGNS = /[.*+?^${}()|[\]\\]/g;
const LINE_BREAK = /\r\n|\r|\n/g;

/** Letters with a stroke, which Unicode doesn't take for letters with an accent. */
const STROKES: Readonly<Record<string, string>> = {ł: 'l', Ł: 'L', ø: 'o', Ø: 'O', đ: 'd', Đ: 'D', ı: 'i'};
/** What one types for a sign that isn't on every keyboard. */
const SPELLINGS: Readonly<Record<string, string>> = {ß: 'ss', æ: 'ae', œ: 'oe', '‘': "'", '’': "'", '‐': '-', '–': '-'};

/** "Curaçao" becomes "Curacao". */
const normalizeAccents = (text: string): string =>
    text
        .normalize('NFD')
        .replace(ACCENTS, '')
        .normalize('NFC')
        .replace(/[łŁøØđĐı]/g, (letter) => STROKES[letter] ?? letter);

export const StringUtils = {
    normalizeAccents,

    /** What a search compares, on both sides: letters and digits without accents, capitals, spaces and punctuation. */
    sanitizeString: (text: string): string => normalizeAccents(text).toLowerCase().replace(NOT_READ_ALOUD, ''),

    /** Pasted texts often bring some along. */
    removeInvisibleCharacters: (text: string): string => text.replace(INVISIBLE, '').trim(),

    /** What is compared when one text is searched for in another: without accents, capitals and the wide letters of Japanese keyboards. */
    normalize: (text: string): string =>
        normalizeAccents(text.normalize('NFKC'))
            .toLowerCase()
            .replace(/[ßæœ‘’‐–]/g, (sign) => SPELLINGS[sign] ?? sign),

    isEmptyString: (text: string): boolean => text.length === 0,

    /** All of a text that has no line break. */
    getFirstLine: (text: string): string => text.split(LINE_BREAK, 1)[0] ?? '',

    /** For a text that becomes part of a regular expression and stands for itself there. */
    escapeForPattern: (text: string): string => text.replace(PATTERN_SIGNS, '\\$&'),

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
