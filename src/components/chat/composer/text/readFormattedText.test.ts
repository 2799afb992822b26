/*
 * Pins down when the HTML of a clipboard becomes Markdown and when the result is undefined, which
 * here means that formatting adds nothing or could not be kept faithfully. The first table covers
 * the sources of a paste, and the tests after it cover code and the text around the caret.
 */
import {readFormattedText} from './readFormattedText';

const read = (html: string, text: string) => readFormattedText({getData: (type) => (type === 'text/html' ? html : text)});
/**
 * The style sheet, the comments and the line breaks around the body must leave no trace in the
 * result.
 */
const inDocument = (body: string) =>
    `<html xmlns:o="urn:office"><head><style>p.MsoNormal {margin:0}</style></head><body lang=DE>\r\n<!--StartFragment-->\r\n${body}\r\n<!--EndFragment-->\r\n</body></html>`;

// Weight is read from styles as well as tags: the outer b with a normal weight makes nothing bold,
// while a span of 700 does. A bold link has its stars outside the brackets. A link whose words are
// its own address is no gain, and "*second*" would turn bold if the text were read as Markdown.
test.each<[what: string, html: string, text: string, pasted: string | undefined]>([
    [
        'a paragraph of a word processor',
        inDocument('<p class=MsoNormal>Bitte bis <b>Freitag</b> auf <a href="https://example.com/form">der Seite</a>\r\nausfüllen.<o:p></o:p></p>'),
        'Bitte bis Freitag auf der Seite ausfüllen.\r\n',
        'Bitte bis *Freitag* auf [der Seite](https://example.com/form) ausfüllen.',
    ],
    [
        'two paragraphs of an online document',
        '<meta charset="utf-8"><b style="font-weight:normal;"><p><span style="font-weight:700;">Montag</span></p><p><span style="font-weight:400;">frei</span></p></b>',
        'Montag\nfrei',
        '*Montag*\nfrei',
    ],
    [
        'a message of the app',
        '<span style="font-weight: 400;">See </span><span style="font-weight: 700; display: inline;">all</span><span> of </span><div style="font-weight: 700; display: contents;"><a href="https://example.com/plan">the plan</a></div><span>, </span><div style="display: contents;"><a href="https://ledgerra.example/a/5">@Maya Lindqvist</a></div>',
        'See all of the plan, @Maya Lindqvist',
        'See *all* of *[the plan](https://example.com/plan)*, @Maya Lindqvist',
    ],
    ['plain words', '<meta charset="utf-8"><span style="color:#333">a * b</span>', 'a * b', undefined],
    ['an address', '<a href="https://example.com/">https://example.com/</a>', 'https://example.com/', undefined],
    ['an address among words', '<p>See <a href="https://example.com/">https://example.com</a></p>', 'See https://example.com', undefined],
    ['a table', '<table><tr><td><b>Sum</b></td><td>3</td></tr></table>', 'Sum\t3', undefined],
    ['a picture within a text', '<p>One <img src="https://example.com/a.png" alt="x"> <b>two</b></p>', 'One two', undefined],
    ['a link to a script', '<p><a href="javascript:alert(1)">Press</a></p>', 'Press', undefined],
    ['signs that would format other words', '<p>The *second* <b>price</b></p>', 'The *second* price', undefined],
    ['code of an editor that marks its words', '<div style="white-space: pre;"><div><b>if</b> a:</div><div>    b()</div></div>', 'if a:\n    b()', undefined],
])('%s', (_what, html, text, pasted) => {
    expect(read(html, text)).toBe(pasted);
});

// Fences need a line of their own, so words before or after on the same line rule them out. One
// open fence before the caret means that the paste is inside code already; two are a closed block,
// and new fences are right again.
test.each<[what: string, before: string, after: string, pasted: string | undefined]>([
    ['on a line of its own', 'Try this:\n', '\nThanks', '```\nif a:\n    b()\n```'],
    ['in the middle of a line', 'Try this: ', '', undefined],
    ['before other words', '', ' works', undefined],
    ['between fences that were typed', '```\n', '\n```', undefined],
    ['after a block of code', '```\na\n```\n', '', '```\nif a:\n    b()\n```'],
])('code keeps its blanks, and its fences only where they count: %s', (_what, before, after, pasted) => {
    const code = 'if a:\n    b()';
    // The b around "if" must not put stars into the code.
    expect(readFormattedText({getData: (type) => (type === 'text/html' ? `<pre><b>if</b>${code.slice(2)}</pre>` : code)}, before, after)).toBe(pasted);
});

// One backtick before the caret is open, and stars would show as they are. In the second call the
// pair is closed, so the bold word gets its stars.
test('words that are pasted between the marks of code get no marks of their own', () => {
    const getData = (type: string) => (type === 'text/html' ? '<p>npm <b>install</b></p>' : 'npm install');
    expect(readFormattedText({getData}, 'Run `', '`')).toBeUndefined();
    expect(readFormattedText({getData}, 'Run `it`: ')).toBe('npm *install*');
});
