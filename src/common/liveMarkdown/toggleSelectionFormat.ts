/*
 * Toggles bold or italic for a selection. The parser's ranges decide whether the selection is
 * formatted already, so a star that is no mark in the message does not count as one here. The
 * offset tells how far the end of the selection moves.
 */
import {parseScrivora} from './parseScrivora';
import type {MarkdownType} from './ranges';

const FORMAT_RULES = new Map<string, {type: MarkdownType; marker: string}>([
    ['formatBold', {type: 'bold', marker: '*'}],
    ['formatItalic', {type: 'italic', marker: '_'}],
]);

export type FormatResult = {updatedText: string; cursorOffset: number};

/** Puts marks around the selection, or takes them away when it has them already. */
export function toggleSelectionFormat(text: string, selectionStart: number | undefined, selectionEnd: number | undefined, command: string): FormatResult {
    const rule = FORMAT_RULES.get(command);
    if (!text || !rule || selectionStart === undefined || selectionEnd === undefined) {
        return {updatedText: text, cursorOffset: 0};
    }
    const {type, marker} = rule;
    const ranges = parseScrivora(text);
    const isMark = (index: number) =>
        text[index] === marker && ranges.some((one) => one.type === 'syntax' && one.start <= index && index < one.start + one.length);
    const isFormatted = (start: number, end: number) => {
        // An emoji cuts italics into pieces.
        const pieces = ranges.filter((one) => (one.type === type || (type === 'italic' && one.type === 'emoji')) && one.start >= start && one.start < end);
        // The pieces must fill the selection completely. In `_a😀_` the letter gives 1 and the
        // emoji 2, which is the length from 1 to 4.
        return start < end && isMark(start - 1) && isMark(end) && pieces.reduce((sum, {length}) => sum + length, 0) === end - start;
    };
    // 0 stands for a selection between the marks, 1 for one that includes them. Since 0 is a valid
    // result, the check below compares with undefined.
    const inset = [0, 1].find((marks) => isFormatted(selectionStart + marks, selectionEnd - marks));
    if (inset === undefined) {
        return {
            updatedText: text.slice(0, selectionStart) + marker + text.slice(selectionStart, selectionEnd) + marker + text.slice(selectionEnd),
            cursorOffset: 2,
        };
    }
    const start = selectionStart + inset;
    const end = selectionEnd - inset;
    // In `*a* *b*` with 4 to 7 selected, the inset is 1 and the content runs from 5 to 6. One mark
    // on each side goes, and the end moves from 7 to 5.
    return {updatedText: text.slice(0, start - 1) + text.slice(start, end) + text.slice(end + 1), cursorOffset: -inset - 1};
}
