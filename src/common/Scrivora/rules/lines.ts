/*
 * Handles what depends on whole lines: headings, quotes and the line breaks that are left. A quote
 * is first made for each line by itself, with a heading in it if there is one, and the quotes of
 * neighbouring lines are then joined. Line breaks have to last until these rules are done, since
 * lines are found by them.
 */
import {Draft} from '../Draft';
import type {Rule} from '../types';

/**
 * Limits both directions: how many marks are read from a line, and how many levels the markdown
 * writer opens.
 */
export const MAX_QUOTE_DEPTH = 3;
export const HEADING_MARK = '# ';

const QUOTE_START = '<blockquote>';
const QUOTE_END = '</blockquote>';

/**
 * Serves plain lines and the text within a quote. A mark with only blanks behind it is no heading,
 * and the line comes back unchanged.
 */
function replaceHeading(line: string, shouldKeepRawInput: boolean): string {
    const title = line.startsWith(HEADING_MARK) ? line.slice(HEADING_MARK.length) : '';
    return title.trim() ? `${shouldKeepRawInput ? HEADING_MARK : ''}<h1>${title}</h1>` : line;
}

export const heading1: Rule = {
    name: 'heading1',
    mayMatch: (text) => text.includes(HEADING_MARK),
    process(html, {shouldKeepRawInput}) {
        const draft = new Draft(html);
        return draft.forEachLine((start, end) => draft.replace(start, end, replaceHeading(draft.slice(start, end), shouldKeepRawInput))).finish();
    },
};

/** The marks at the front of a line. They make a quote only with a space behind them. */
function readQuoteMarks(line: string): string[] {
    // Takes marks in escaped and unescaped text alike. ">> a" gives two marks and ">a" none, while
    // ">>>> a" gives the first three.
    const marks: string[] = [];
    let position = 0;
    while (line[position] === '>' || line.startsWith('&gt;', position)) {
        const mark = line[position] === '>' ? '>' : '&gt;';
        marks.push(mark);
        position += mark.length;
    }
    return line[position] === ' ' ? marks.slice(0, MAX_QUOTE_DEPTH) : [];
}

/** Marks beyond the deepest level stay text. */
function replaceQuoteText(line: string, marks: readonly string[], shouldKeepRawInput: boolean): {replacedText: string; shouldAddSpace: boolean} {
    // For ">>>> a" the rest is "> a", which doesn't start with a space and is kept whole as the
    // text of the third level.
    const rest = line.slice(marks.join('').length);
    const shouldAddSpace = rest.startsWith(' ');
    return {replacedText: replaceHeading(shouldAddSpace ? rest.slice(1) : rest, shouldKeepRawInput), shouldAddSpace};
}

/** Makes one element of the lines of a quote, the deepest first. */
function joinQuoteLines(html: string): string {
    let joined = html;
    // Going from one level up would take the innermost pair out from between two deep quotes and
    // leave the rest of their tags. A line at level two followed by one at level one share only
    // the outer quote, so they are joined at depth 1.
    for (let depth = MAX_QUOTE_DEPTH; depth > 0; depth--) {
        joined = joined.replaceAll(`${QUOTE_END.repeat(depth)}\n${QUOTE_START.repeat(depth)}`, '\n');
    }
    // A quote ends its line by itself, and the break behind it would show as an empty line.
    return joined.replaceAll(`${QUOTE_END}\n`, QUOTE_END);
}

export const quote: Rule = {
    name: 'quote',
    mayMatch: (text) => text.includes('> ') || text.includes('&gt; '),
    process(html, {shouldKeepRawInput}) {
        const draft = new Draft(html);
        draft.forEachLine((start, end) => {
            const line = draft.slice(start, end);
            const marks = readQuoteMarks(line);
            if (!marks.length) {
                return;
            }
            const {replacedText, shouldAddSpace} = replaceQuoteText(line, marks, shouldKeepRawInput);
            // In raw input each mark stands inside the quote it opens, and the lines aren't
            // joined, so every typed character keeps its place.
            const opening = shouldKeepRawInput
                ? marks.map((mark) => QUOTE_START + mark).join('') + (shouldAddSpace ? ' ' : '')
                : QUOTE_START.repeat(marks.length);
            draft.replace(start, end, opening + replacedText + QUOTE_END.repeat(marks.length));
        });
        return shouldKeepRawInput ? draft.finish() : joinQuoteLines(draft.finish());
    },
};

/**
 * Has to come last, because the other rules find no lines once the breaks are elements.
 */
export const newline: Rule = {
    name: 'newline',
    mayMatch: (text) => text.includes('\n'),
    // A heading and a block of code end their line by themselves.
    process: (html) => html.replaceAll('</h1>\n', '</h1>').replaceAll('</pre>\n', '</pre>').replace(/\r?\n/g, '<br />'),
};
