import {splitGraphemes} from 'unicode-segmenter/grapheme';

/** What a reader takes for the last character of a text: an emoji of several parts, a flag, a letter with its marks. */
export const getLastGrapheme = (text: string): string => [...splitGraphemes(text)].at(-1) ?? '';
