import {getLastGrapheme} from '@/common/graphemes';
import type {TextSelection} from '@/components/kit/inputs/RNMarkdownTextInput';
import {containsOnlyEmojis, getZWNJCursorOffset, insertZWNJBetweenDigitAndEmoji, replaceEmojis} from '@/libs/text/EmojiUtils';
import type {Locale} from '@/types';
import {detectAndRewritePaste} from './pasteAsLink';

/** `inserted` took the place of `range` in the older text. */
export type Difference = {range: TextSelection; inserted: string};

export const insertText = (text: string, {start, end}: TextSelection, inserted: string): string => text.slice(0, start) + inserted + text.slice(end);

export const insertWhiteSpaceAtIndex = (text: string, index: number): string => insertText(text, {start: index, end: index}, ' ');

const isSecondHalf = (text: string, index: number) => /[\uDC00-\uDFFF]/.test(text.charAt(index));

/** What has changed between two texts. The selection of before settles what the texts leave open, such as which of two equal letters is new. */
export function findDifference(before: string, after: string, selection?: TextSelection): Difference {
    if (selection && selection.end <= before.length) {
        const inserted = after.slice(selection.start, Math.max(0, after.length - (before.length - selection.end)));
        if (insertText(before, selection, inserted) === after) {
            return {range: selection, inserted};
        }
    }
    const shorter = Math.min(before.length, after.length);
    let start = 0;
    while (start < shorter && before[start] === after[start]) {
        start += 1;
    }
    start -= start > 0 && isSecondHalf(after, start) ? 1 : 0;
    let tail = 0;
    while (tail < shorter - start && before[before.length - tail - 1] === after[after.length - tail - 1]) {
        tail += 1;
    }
    tail -= tail > 0 && isSecondHalf(after, after.length - tail) ? 1 : 0;
    return {range: {start, end: before.length - tail}, inserted: after.slice(start, after.length - tail)};
}

type Change = {
    before: string;
    after: string;
    /** As it was before the change. */
    selection: TextSelection;
    /** Phones don't tell a paste from typing. */
    mayBePaste?: boolean;
    skinTone?: number;
    locale?: Locale;
};

/** What the composer makes of a change: a link of a pasted address, a blank behind an emoji, emoji of their codes. */
export function rewriteChange({before, after, selection, mayBePaste = true, skinTone, locale}: Change): {text: string; caret: number} {
    const {range, inserted} = findDifference(before, after, selection);
    const insertionEnd = range.start + inserted.length;
    const link = mayBePaste && range === selection ? detectAndRewritePaste(before, range.start, range.end, inserted).text : undefined;
    const isBareEmoji = !!inserted && inserted.trim() === inserted && containsOnlyEmojis(inserted);
    const working = link ?? (isBareEmoji ? insertWhiteSpaceAtIndex(after, insertionEnd) : after);

    const replaced = replaceEmojis(working, skinTone, locale);
    const caret = Math.max(insertionEnd + replaced.text.length - after.length, replaced.cursorPosition ?? 0);
    return {text: insertZWNJBetweenDigitAndEmoji(replaced.text), caret: caret + getZWNJCursorOffset(replaced.text, caret)};
}

/** Enough for nearly every emoji, and as cheap in a long text as in a short one. */
const GRAPHEME_WINDOW = 14;
const JOINER = '\u200D';
const HALF_A_FLAG = /^[\u{1F1E6}-\u{1F1FF}]$/u;

/** What Backspace takes away when that is more than one code unit. Otherwise, and when the window may have cut a character, the field decides. */
export function getRangeOfBackspace(text: string, {start, end}: TextSelection): TextSelection | undefined {
    const last = start === end ? getLastGrapheme(text.slice(Math.max(0, start - GRAPHEME_WINDOW), start)) : '';
    const mayBeCut = start > GRAPHEME_WINDOW && (last.length >= GRAPHEME_WINDOW - 1 || HALF_A_FLAG.test(last) || text[start - last.length - 1] === JOINER);
    return last.length > 1 && !mayBeCut ? {start: start - last.length, end} : undefined;
}
