/*
 * Checks rewriteChange, findDifference and getRangeOfBackspace with the emoji data of one locale
 * loaded beforehand. The tables write text and caret as one marked string, which read takes apart
 * into what the functions expect. The first table puts the caret back into the result, so that one
 * comparison covers both the text and the place where the writing goes on.
 */
import {buildEmojisTrie, importEmojiLocale} from '@/libs/text/EmojiUtils';
import {findDifference, getRangeOfBackspace, insertText, rewriteChange} from './textChange';

beforeAll(async () => {
    await importEmojiLocale('en');
    buildEmojisTrie('en');
});

/** "|" is the caret, and two of them enclose a selection. */
function read(marked: string) {
    const start = marked.indexOf('|');
    // With one mark both searches find the same place, and Math.max keeps the end from falling
    // before the start. With two, the first mark is taken off the position of the second: `|😀|`
    // has them at 0 and 3 and gives 0 to 2, the two code units of the emoji.
    return {text: marked.replaceAll('|', ''), selection: {start, end: Math.max(start, marked.lastIndexOf('|') - 1)}};
}

test.each([
    ['a letter', 'he|o', 'l', 'hel|o'],
    ['an emoji gets a blank', 'a|b', '😀', 'a😀 |b'],
    ['an emoji that brings its blank', 'a|', '😀 ', 'a😀 |'],
    ['an emoji before its twin', '|😀', '😀', '😀 |😀'],
    ['a code', 'hi :wave|', ':', 'hi 👋 |'],
    ['a code in the middle', ':wave| there', ':', '👋 |there'],
    ['a pasted text with a code', '|!', ':wave: you', '👋 you|!'],
    ['an unknown code', ':nothing_like_it|', ':', ':nothing_like_it:|'],
    ['a digit and a code', '1:wave|', ':', '1\u200C👋 |'],
    ['a digit before an emoji', '|👋', '1', '1|\u200C👋'],
    ['an address over a word', 'our |menu| today', '<https://example.com/a>', 'our [menu](https://example.com/a)| today'],
    ['an address over its own beginning', '|https|', 'https://example.com', '[https](https://example.com)|'],
    ['an address over lines and brackets', '|a [b]\n\n c|', 'example.com', '[a &#91;b&#93; c](example.com)|'],
    ['an encoded address', '|a|', 'https://example.com/a%20b?c=5%', '[a](https://example.com/a%20b?c=5%25)|'],
    ['an address at the caret', 'a |', 'https://example.com', 'a https://example.com|'],
    ['an address with more words', '|a|', 'example.com now', 'example.com now|'],
    ['an address beyond ASCII', '|a|', 'https://example.com/ü', 'https://example.com/ü|'],
])('%s', (_name, marked, inserted, expected) => {
    const {text: before, selection} = read(marked);
    // mayBePaste is left at its default of true, so every row may turn an address into a link. For
    // an emoji put into `a|b` the insertion ends at 3, the added blank makes the text one longer,
    // and the caret lands at 4.
    const {text, caret} = rewriteChange({before, after: insertText(before, selection, inserted), selection});
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected);
});

test('a difference never splits an emoji', () => {
    // Both emoji begin with the same surrogate, so the common start of 2 has to step back to 1.
    expect(findDifference('a😀b', 'a😁b')).toEqual({range: {start: 1, end: 3}, inserted: '😁'});
    // Here the second surrogates are equal, and the common tail has to give one back.
    expect(findDifference('\u{1F600}', '\u{1FA00}')).toEqual({range: {start: 0, end: 2}, inserted: '\u{1FA00}'});
});

// Lengths are in UTF-16 code units. Four flags take 16, so a window of 14 begins inside the first
// one, pairs the halves wrongly and ends with a lone half; no range is given then.
test.each([
    ['a family', 'hi 👨‍👩‍👧‍👦|', 11],
    ['a letter with a mark', 'e\u0301|x', 2],
    ['a flag', '🇩🇪🇫🇷|', 4],
    ['a letter', 'ab|', undefined],
    ['a selection', '|😀|', undefined],
    ['a row of flags that is longer than the window', '🇩🇪🇫🇷🇮🇹🇪🇸|', undefined],
    ['an emoji that is longer than the window', '👩🏽‍❤️‍💋‍👨🏿|', undefined],
])('Backspace behind %s', (_name, marked, length) => {
    const {text, selection} = read(marked);
    const range = getRangeOfBackspace(text, selection);
    expect(range && range.end - range.start).toBe(length);
});
