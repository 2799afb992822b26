/*
 * Turns HTML into plain text by walking the parsed tree from the leaves up.
 */
import {parseDocument} from 'htmlparser2';

type MarkupNode = ReturnType<typeof parseDocument>['childNodes'][number];

const LINE_ENDS: ReadonlySet<string> = new Set(['br', 'p', 'div', 'h1', 'li', 'blockquote']);

function readNode(node: MarkupNode): string {
    if (node.type === 'text') {
        return node.data;
    }
    // Comments, scripts and styles have node types of their own, so their content is dropped.
    if (node.type !== 'tag') {
        return '';
    }
    const text = node.childNodes.map(readNode).join('');
    // The break follows the content, so `a<br>b` becomes two lines.
    return LINE_ENDS.has(node.name) ? `${text}\n` : text;
}

/** The words of a piece of HTML, with its line breaks. */
export const htmlToPlainText = (html: string): string => parseDocument(html).childNodes.map(readNode).join('').trim();
