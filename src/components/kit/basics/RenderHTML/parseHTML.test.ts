/*
 * Parses chat HTML and compares the tree, written as a short string, with the expected one. Blocks
 * are outlined through `splitIntoParts`, so the cases also cover how lines and blocks are grouped
 * for drawing.
 */
import {parseHTML} from './parseHTML';
import {splitIntoParts} from './splitIntoParts';
import type {HTMLNode} from './types';

/** A block in braces, a part of a line in brackets. */
function outline(node: HTMLNode): string {
    if (typeof node === 'string') {
        return node;
    }
    if (node.tagName === 'br') {
        return '/';
    }
    // `[part].flat()` treats a single block and an array of line nodes alike, and `|` marks the
    // border between parts.
    return node.isBlock
        ? `${node.tagName}{${splitIntoParts(node)
              .map((part) => [part].flat().map(outline).join(''))
              .join('|')}}`
        : `${node.tagName}(${node.children.map(outline).join('')})`;
}

test.each([
    ['entities and brackets', 'a &amp;lt; &amp;#91;b&amp;#93;', '(a &lt; [b])'],
    ['what holds a block is one', 'a<del>b<img src="x">c</del>', '{a|del{b|img{}|c}}'],
    ['a tag that closes itself', '<mention-user accountID="5"/> hi', '(mention-user() hi)'],
    ['emoji, but not in code and not twice', 'a😀😀<emoji><emoji>🍋</emoji></emoji><code>😀</code>', '(aemoji(😀😀)emoji(🍋)code(😀))'],
    ['at most one empty line', 'a<br /><br /><br /><br />b', '(a//b)'],
    ['all lines of a code block', '<pre>a<br /><br /><br />\n b</pre>', '{pre{a\n\n\n\n b}}'],
    ['no empty lines beside blocks', 'a<br /><img src="x"><br />b\n  <p>c</p>\n<p>d</p>', '{a|img{}|b |p{c}|p{d}}'],
    ['unknown tags leave their text, scripts nothing', '<constructor>a</constructor><script>b</script><svg><a>c</a></svg><style>d</style>', '(a)'],
    [
        'no link in a link, and no block where a line is pressed',
        '<a><dovetta-link>a</dovetta-link></a><user-details><img>b</user-details>',
        '(a(a)user-details(b))',
    ],
])('%s', (_title, html, expected) => {
    expect(outline(parseHTML(html))).toBe(expected);
});

test('inside a text there are no blocks', () => {
    // `ul`, `li` and `rbr` each put a line break before their content, hence two before `b` and
    // one after it. `p` comes first and needs none, and `img` is dropped without one.
    expect(outline(parseHTML('<p>a</p><img src="x"><ul><li>b</li></ul><rbr>c\nd</rbr>', true))).toBe('(p(a)//b/rbr(c\nd))');
});

test.each(['b', 'blockquote', 'ul', 'code', 'x'])('4,000 nested <%s> make a low tree that keeps the text', (tag) => {
    const tree = outline(parseHTML(`${`<${tag}>`.repeat(4000)}deep${`</${tag}>`.repeat(4000)}after`));
    // Nesting stops at 24 levels, so few closing marks can stand between the two words. A tree
    // that kept all 4,000 levels would exceed the 30 characters allowed here.
    expect(tree).toMatch(/deep[^a]{0,30}after/);
});
