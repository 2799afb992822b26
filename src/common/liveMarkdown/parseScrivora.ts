/*
 * Finds the formats of a typed text by converting it to HTML in raw mode, which keeps the marks,
 * and reading the result back. The HTML becomes tokens, the tokens a tree, and the tree a text
 * with ranges. The ranges count only if that text equals the input, and are then sorted, cut
 * around emojis and joined. Short mentions take the same path with one more replacement in the
 * HTML.
 */
import {CONST} from '@/CONST';
import {Scrivora} from '../Scrivora';
import {replaceShortMentions} from '../Scrivora/rules/logins';
import {excludeRangeTypesFromFormatting, getRangesToExcludeFormatting, groupRanges, type MarkdownRange, sortRanges} from './ranges';
import {parseHTMLToTokens, parseTokensToTree} from './tree';
import {parseTreeToTextAndRanges} from './treeToRanges';

/** A longer message is sent without formatting, so the field shows none. */
export const MAX_PARSABLE_LENGTH = CONST.MAX_MARKUP_LENGTH;

const parseMarkdownToHTML = (markdown: string): string => new Scrivora().replace(markdown, {shouldKeepRawInput: true});

function parse(markdown: string, toHTML: (markdown: string) => string): MarkdownRange[] {
    if (markdown.length > MAX_PARSABLE_LENGTH) {
        return [];
    }
    const {text, ranges} = parseTreeToTextAndRanges(parseTokensToTree(parseHTMLToTokens(toHTML(markdown))));
    // The ranges are positions in the rebuilt text. If it differs from the input by even one
    // character, they could mark the wrong letters, so none are given.
    if (text !== markdown) {
        console.error(
            '[quillane] Parsing error: the processed text does not match the original Markdown input. This may be caused by incorrect parsing functions or invalid input Markdown.' +
                `\nProcessed input: '${JSON.stringify(text)}'\nOriginal input: '${JSON.stringify(markdown)}'`,
        );
        return [];
    }
    // The cutting below walks through ranges and emojis side by side, which needs both in order.
    const sorted = sortRanges(ranges);
    const excluded = getRangesToExcludeFormatting(sorted);
    if (!excluded.length) {
        return groupRanges(sorted);
    }
    // In `_a😀b_` the italic range from 1 with length 4 becomes two of length 1, at 1 and at 4.
    // Joining cannot close the gap again, as the pieces do not touch.
    return groupRanges(excludeRangeTypesFromFormatting(excludeRangeTypesFromFormatting(sorted, 'italic', excluded), 'strikethrough', excluded));
}

/** Where the formats of a text lie. The converter finds them, so the field shows what the message will. */
export const parseScrivora = (markdown: string): MarkdownRange[] => parse(markdown, parseMarkdownToHTML);

/** Also marks "@name" for the given names. Mentions of the user look like "@here", as they do in messages. */
export function parseScrivoraWithShortMentions(
    markdown: string,
    availableMentions: readonly string[],
    currentUserMentions: readonly string[],
): MarkdownRange[] {
    if (!markdown.includes('@')) {
        return parseScrivora(markdown);
    }
    const names = new Set(availableMentions.map((name) => name.toLowerCase()));
    const ownMentions = new Set(currentUserMentions.map((name) => `@${name.toLowerCase()}`));
    // The name keeps the case in which it was typed, or the rebuilt text would no longer equal the
    // input.
    const markName = (name: string) => (names.has(name.toLowerCase()) ? `<mention-user>@${name}</mention-user>` : undefined);
    return parse(markdown, (text) => replaceShortMentions(parseMarkdownToHTML(text), markName)).map((range) => {
        // The range includes the "@", as do the entries of `ownMentions`.
        const isOwn = range.type === 'mention-user' && ownMentions.has(markdown.slice(range.start, range.start + range.length).toLowerCase());
        return isOwn ? {...range, type: 'mention-here'} : range;
    });
}
