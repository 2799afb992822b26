/*
 * Puts words between marks into elements for bold, struck and italic text, and wraps each emoji in
 * an element. The three emphasis rules share one scanner, which goes over the text once and
 * remembers the last mark that could open a pair. They run over the whole message one after
 * another, and emphasize runs the same three over the label of a link.
 */
import {CONST} from '@/CONST';
import {BLOCK_EDGE, CLOSING_TAG, Draft, isLetterOrDigit, OPENING_TAG} from '../Draft';
import type {Rule, RuleContext} from '../types';

const isContent = (character: string | undefined, mark: string) => !!character && character !== mark && character.trim() !== '';

/** A pair of marks hugs its words, stands outside of any word, and lies within one element and one block. */
function createEmphasisRule(name: string, mark: string, tag: string): Rule {
    // Stops at the mark, at either end of an element, and at a run of block edges, which counts as
    // one stop.
    const stops = new RegExp(`[${mark}${OPENING_TAG}${CLOSING_TAG}]|${BLOCK_EDGE}+`, 'g');
    return {
        name,
        // Holds only if the mark occurs at least twice; without any, both searches give -1.
        mayMatch: (text) => text.indexOf(mark) !== text.lastIndexOf(mark),
        process(html, {shouldKeepRawInput}) {
            const draft = new Draft(html);
            const {text} = draft;
            const keptMark = shouldKeepRawInput ? mark : '';
            const outerOpenings: number[] = [];
            let opening = -1;
            // The expression outlives the call and keeps its place, so a run that threw halfway
            // would otherwise make the next one start in the middle.
            stops.lastIndex = 0;
            while (stops.test(text)) {
                const index = stops.lastIndex - 1;
                const sign = text[index];
                if (sign === OPENING_TAG) {
                    // A pair may reach around an element but not across its edge. The mark that is
                    // open outside waits on the stack until the element ends.
                    outerOpenings.push(opening);
                    opening = -1;
                } else if (sign !== mark) {
                    opening = sign === CLOSING_TAG ? (outerOpenings.pop() ?? -1) : -1;
                } else if (opening >= draft.position && isContent(text[index - 1], mark) && !isLetterOrDigit(text[index + 1])) {
                    draft.replace(opening, index + 1, `${keptMark}<${tag}>${draft.slice(opening + 1, index)}</${tag}>${keptMark}`);
                } else if (isContent(text[index + 1], mark) && !isLetterOrDigit(text[index - 1])) {
                    // A later opening takes the place of an earlier one: in "*a *b*" only "b"
                    // becomes bold.
                    opening = index;
                }
            }
            return draft.finish();
        },
    };
}

export const EMPHASIS_RULES: readonly Rule[] = [
    createEmphasisRule('bold', '*', 'strong'),
    createEmphasisRule('strikethrough', '~', 'del'),
    createEmphasisRule('italic', '_', 'em'),
];

/** For the text of a link, which later rules don't look into. */
export const emphasize = (html: string, context: RuleContext): string =>
    EMPHASIS_RULES.reduce((result, rule) => (rule.mayMatch(result) ? rule.process(result, context) : result), html);

const ELEMENTS_WITHOUT_EMOJI: ReadonlySet<string> = new Set(['pre', 'code', 'video', 'emoji']);

/**
 * The test sees single UTF-16 units. An emoji made of a surrogate pair passes, as both halves lie
 * between D800 and DFFF.
 */
export const emoji: Rule = {
    name: 'emoji',
    // Every emoji has a character beyond the letters and the punctuation.
    mayMatch: (text) => /[\u2100-\uFFFF]/.test(text),
    process(html) {
        const draft = new Draft(html, ELEMENTS_WITHOUT_EMOJI);
        for (const match of draft.text.matchAll(CONST.REGEX.EMOJIS)) {
            draft.wrap(match.index, match.index + match[0].length, 'emoji');
        }
        return draft.finish();
    },
};
