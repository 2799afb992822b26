/*
 * Reads the converter's HTML in two steps: the first cuts it into tags and the text between them,
 * the second nests these by means of a stack. Tags are kept exactly as written, since later steps
 * look formats up by the whole tag. Either step throws when the markup is incomplete.
 */
import {unescapeText} from '../htmlEntities';

export type Token = readonly [kind: 'TEXT' | 'HTML', text: string];

/** `tag` is the whole opening tag, as it was written. */
export type TreeNode = {tag: string; children: Array<TreeNode | string>};

export function parseHTMLToTokens(html: string): Token[] {
    const tokens: Token[] = [];
    let position = 0;
    for (let start = html.indexOf('<'); start >= 0; start = html.indexOf('<', position)) {
        if (start > position) {
            tokens.push(['TEXT', html.slice(position, start)]);
        }
        // A missing ">" gives -1, which the addition turns into 0, a position that no real tag can
        // end at.
        position = html.indexOf('>', start) + 1;
        if (!position) {
            throw new Error('[quillane] Error in function parseHTMLToTokens: Invalid HTML: no matching ">"');
        }
        tokens.push(['HTML', html.slice(start, position)]);
    }
    if (position < html.length) {
        tokens.push(['TEXT', html.slice(position)]);
    }
    return tokens;
}

export function parseTokensToTree(tokens: readonly Token[]): TreeNode {
    // The root's tag matches no format, so it adds no range of its own.
    const root: TreeNode = {tag: '<>', children: []};
    const open: TreeNode[] = [];
    for (const [kind, text] of tokens) {
        // New nodes go into the innermost open element, or into the root when none is open.
        const {children} = open[open.length - 1] ?? root;
        if (kind === 'TEXT') {
            // Only text is decoded here. Attributes stay encoded within `tag` until they are read.
            children.push(unescapeText(text));
        } else if (kind !== 'HTML') {
            throw new Error(
                `[quillane] Error in function parseTokensToTree: Unknown token type: ${kind}. Expected 'TEXT' or 'HTML'. Please ensure tokens only contain these types.`,
            );
        } else if (text.startsWith('</')) {
            open.pop();
        } else {
            const node = {tag: text, children: []};
            children.push(node);
            // An element that closes itself has no closing tag, so pushing it would leave it open
            // for good.
            if (!text.endsWith('/>')) {
                open.push(node);
            }
        }
    }
    if (open.length) {
        const tags = open.map(({tag}) => tag).join(', ');
        throw new Error(
            `[quillane] Invalid HTML structure: the following tags are not properly closed: ${tags}. Ensure each opening tag has a corresponding closing tag.`,
        );
    }
    return root;
}
