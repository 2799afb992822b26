import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {TextSelection} from '@/components/kit/inputs/RNMarkdownTextInput';

/** The beginning of a mention or of an emoji's code, which ends at the caret. */
export type TypedWord = {
    prefixType: '@' | '#' | ':';
    /** Where that sign stands in the text. */
    index: number;
    /** What follows the sign. */
    prefix: string;
};

/** No name is longer, and a pasted page need not be searched at each key. */
const LONGEST_WORD = 300;

function getLineBefore(text: string, caret: number): string {
    const before = text.slice(Math.max(0, caret - LONGEST_WORD), caret);
    return before.slice(before.lastIndexOf('\n') + 1);
}

const getEmojiWord = (text: string, caret: number) => getLineBefore(text, caret).split(CONST.REGEX.SPECIAL_CHAR_OR_EMOJI).at(-1) ?? '';

/** A colon and at least two more characters. */
export function isEmojiCode(text: string, caret: number): boolean {
    const word = getEmojiWord(text, caret);
    return word.length > 2 && CONST.REGEX.HAS_COLON_ONLY_AT_THE_BEGINNING.test(word);
}

export function findTypedWord(text: string, {start, end: caret}: TextSelection): TypedWord | undefined {
    if (start !== caret || caret > text.length) {
        return undefined;
    }
    const endingIn = (prefixType: TypedWord['prefixType'], word: string) => ({prefixType, index: caret - word.length, prefix: word.slice(1)});
    if (isEmojiCode(text, caret)) {
        return endingIn(':', getEmojiWord(text, caret));
    }
    const [word = '', separator, previousWord = ''] = getLineBefore(text, caret).split(CONST.REGEX.SPACE_OR_EMOJI).reverse();
    const sign = word[0];
    if (sign === '@' || sign === '#') {
        return endingIn(sign, word);
    }
    // A first name and the beginning of a last name.
    return separator === ' ' && previousWord.length > 1 && previousWord.startsWith('@') ? endingIn('@', `${previousWord} ${word}`) : undefined;
}

/** An emoji's name is shown with blanks, and typed with underscores. */
const toComparableText = (text: string) => StringUtils.normalize(text).replaceAll('_', ' ');

const REST_OF_WORD = /^[\p{L}\p{N}_+@-]+(?:\.[\p{L}\p{N}]+)*:?/u;

/**
 * Where the word ends that a suggestion takes the place of. Whoever mends a name has its last letters behind the caret.
 * Letters that don't belong to what was picked are another word, which has no space before it yet.
 */
export function findWordEnd(text: string, caret: number, {prefix}: TypedWord, pickedLabel: string): number {
    const [rest = ''] = REST_OF_WORD.exec(text.slice(caret, caret + LONGEST_WORD)) ?? [];
    const isSameWord = toComparableText(pickedLabel).includes(toComparableText(prefix + rest.replace(/:$/, '')));
    return isSameWord ? caret + rest.length : caret;
}
