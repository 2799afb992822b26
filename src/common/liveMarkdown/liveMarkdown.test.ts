/*
 * Covers the way from typed text to ranges and runs, and the bold and italic commands that build
 * on it. It also feeds broken HTML to the two parsing steps directly, since the converter is not
 * expected to produce any.
 */
import {MAX_PARSABLE_LENGTH, type MarkdownRange, parseScrivora, parseScrivoraWithShortMentions, splitIntoRuns, toggleSelectionFormat} from '.';
import {parseHTMLToTokens, parseTokensToTree} from './tree';

/**
 * Shows each range as its type and the letters it covers, so that a wrong offset is visible in the
 * failure.
 */
const show = (text: string, ranges: MarkdownRange[]) => ranges.map(({type, start, length}) => `${type} ${text.slice(start, start + length)}`);

test.each([
    ['plain <b> & more', []],
    ['a *b* c', ['syntax *', 'bold b', 'syntax *']],
    ['_a😀b_', ['syntax _', 'italic a', 'emoji 😀', 'italic b', 'syntax _']],
    ['# a\n>> b', ['syntax # ', 'h1 a', 'blockquote >> b', 'syntax >>']],
    ['```\na\nb\n```', ['syntax ```\n', 'pre a\nb', 'syntax \n```']],
    ['[a](b.com/?c&d) e.com', ['syntax [', 'syntax ](', 'link b.com/?c&d', 'syntax )', 'link e.com']],
    ['See https://a.com/?id=5. So', ['link https://a.com/?id=5']],
    ['!(a.com/b.png)', ['inline-image !(a.com/b.png)', 'syntax !(', 'link a.com/b.png', 'syntax )']],
    ['@+14155552671 #a', ['mention-user @+14155552671', 'mention-report #a']],
])('the ranges of %j', (text, ranges) => {
    expect(show(text, parseScrivora(text))).toEqual(ranges);
    // The runs are drawn in place of the text, so together they must give back every character.
    expect(splitIntoRuns(text, parseScrivora(text)).reduce((whole, run) => whole + run.text, '')).toBe(text);
});

test('a text that is too long has no ranges', () => {
    // The text has exactly the largest length that is parsed and shows three ranges: two marks and
    // the bold letter. One more character gives none.
    const text = '*a* '.padEnd(MAX_PARSABLE_LENGTH, 'b');
    expect(parseScrivora(text)).toHaveLength(3);
    expect(parseScrivora(`${text}b`)).toEqual([]);
});

test('short mentions count for known names, and the user stands out', () => {
    const text = "@Leo's @maya. @nobody `@leo` @maya@example.com";
    expect(
        show(text, parseScrivoraWithShortMentions(text, ['leo', 'maya'], ['maya', 'maya@example.com'])).filter((range) => range.startsWith('mention')),
    ).toEqual(['mention-user @Leo', 'mention-here @maya', 'mention-here @maya@example.com']);
});

test('broken HTML is refused', () => {
    expect(() => parseHTMLToTokens('a <b')).toThrow('no matching ">"');
    expect(() => parseTokensToTree(parseHTMLToTokens('<a><b>c'))).toThrow('not properly closed: <a>, <b>.');
});

test.each([
    ['a b', 2, 3, 'formatBold', 'a *b*', 2],
    ['*a* *b*', 5, 6, 'formatBold', '*a* b', -1],
    ['*a* *b*', 4, 7, 'formatBold', '*a* b', -2],
    ['*a*', 1, 2, 'formatItalic', '*_a_*', 2],
    ['_a😀_', 1, 4, 'formatItalic', 'a😀', -1],
    ['a*b*c', 2, 3, 'formatBold', 'a**b**c', 2],
    ['a ', 2, 2, 'formatBold', 'a **', 2],
    ['a', 0, 1, 'formatUnderline', 'a', 0],
    ['a', 0, undefined, 'formatBold', 'a', 0],
    ['', 0, 0, 'formatBold', '', 0],
])('%j from %i to %s with %s', (text, start, end, command, updatedText, cursorOffset) => {
    // The second and third rows remove the same marks, once with only the letter selected and once
    // with the marks as well, hence -1 and -2. An empty selection gets a pair of marks, while a
    // missing end, an unknown command or an empty text changes nothing.
    expect(toggleSelectionFormat(text, start, end, command)).toEqual({updatedText, cursorOffset});
});
