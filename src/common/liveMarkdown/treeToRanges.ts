/*
 * Walks the tree depth first and appends its text to one string, whose length serves as the
 * current position. Each element turns into ranges once its children have been added, as only then
 * its end is known. Marks are mostly part of the text already, except for pictures and videos,
 * whose source is put together again from their attributes. The ranges come out in the order of
 * the walk, not sorted.
 */
import {unescapeText} from '../htmlEntities';
import {FENCE} from '../Scrivora/rules/code';
import {HEADING_MARK} from '../Scrivora/rules/lines';
import type {MarkdownRange, MarkdownType} from './ranges';
import type {TreeNode} from './tree';

/** `before` and `after` are the lengths of the marks, which stand outside the element. */
type Format = {type: MarkdownType; before?: number; after?: number};

/**
 * The keys are whole opening tags, so an element with attributes never matches. The marks of
 * `<pre>` are longer by one for the line break next to the fence, and a heading has no closing
 * mark.
 */
const FORMATS: Readonly<Record<string, Format>> = {
    '<strong>': {type: 'bold', before: 1, after: 1},
    '<em>': {type: 'italic', before: 1, after: 1},
    '<del>': {type: 'strikethrough', before: 1, after: 1},
    '<code>': {type: 'code', before: 1, after: 1},
    '<pre>': {type: 'pre', before: FENCE.length + 1, after: FENCE.length + 1},
    '<h1>': {type: 'h1', before: HEADING_MARK.length},
    '<blockquote>': {type: 'blockquote'},
    '<emoji>': {type: 'emoji'},
    '<mention-user>': {type: 'mention-user'},
    '<mention-here>': {type: 'mention-here'},
    '<mention-report>': {type: 'mention-report'},
};

function readAttribute(tag: string, name: string): string {
    // The blank before the name keeps `href` from being found within `data-raw-href`.
    const opening = ` ${name}="`;
    const start = tag.indexOf(opening) + opening.length;
    // When the attribute is missing, `indexOf` gives -1 and `start` ends up one below the length
    // of `opening`.
    return start < opening.length ? '' : unescapeText(tag.slice(start, tag.indexOf('"', start)));
}

/** Rebuilds the typed text from the converter's raw output, and notes where each format lies in it. */
export function parseTreeToTextAndRanges(root: TreeNode): {text: string; ranges: MarkdownRange[]} {
    const ranges: MarkdownRange[] = [];
    let text = '';

    function add(type: MarkdownType, start: number, length = 0) {
        // Drops empty ranges, so that callers can pass an absent `before` or `after` without a
        // check.
        if (length > 0) {
            ranges.push({type, start, length});
        }
    }

    /** For a link or a picture that has just ended with "(address)". */
    function addTarget(start: number, openingLength: number, url: string, isLabeled: boolean) {
        // For `[a](b.com)` the text has 10 characters and the address 5, so it starts at 10 - 5 -
        // 1 = 4. The two characters before it, "](", are marks. Without a label only the "(" is.
        const urlStart = text.length - url.length - 1;
        add('syntax', start, openingLength);
        add('syntax', urlStart - (isLabeled ? 2 : 1), isLabeled ? 2 : 1);
        add('link', urlStart, url.length);
        add('syntax', text.length - 1, 1);
    }

    function visitMedia({tag, children}: TreeNode) {
        const start = text.length;
        const url = readAttribute(tag, 'data-raw-href');
        const isLabeled = readAttribute(tag, 'data-link-variant') === 'labeled';
        // The label is the first child if that is text, and otherwise the `alt` attribute.
        const label = typeof children[0] === 'string' ? children[0] : readAttribute(tag, 'alt');
        text += isLabeled ? `![${label}](${url})` : `!(${url})`;
        add('inline-image', start, text.length - start);
        addTarget(start, isLabeled ? 2 : 1, url, isLabeled);
    }

    function visit(node: TreeNode | string) {
        if (typeof node === 'string') {
            text += node;
            return;
        }
        if (node.tag.startsWith('<img ') || node.tag.startsWith('<video ')) {
            visitMedia(node);
            return;
        }
        const start = text.length;
        // Must come before the ranges are added, because the children move the end of the text.
        node.children.forEach(visit);
        const format = FORMATS[node.tag];
        if (format) {
            add('syntax', start - (format.before ?? 0), format.before);
            add(format.type, start, text.length - start);
            // The closing mark is not in the text yet. It follows as the next text node, so this
            // range points just past the current end.
            add('syntax', text.length, format.after);
            // The ">" of a quote lies within its element, unlike other marks, so the first
            // character is marked.
            add('syntax', start, format.type === 'blockquote' ? 1 : 0);
        } else if (node.tag.includes(' data-raw-href=')) {
            // The element holds the brackets and the address too, so `start` is the position of
            // the "[".
            addTarget(start, 1, readAttribute(node.tag, 'data-raw-href'), true);
        } else if (node.tag.startsWith('<a ')) {
            // A link without a raw address is one that was typed bare, and its whole text is the
            // link.
            add('link', start, text.length - start);
        }
    }

    visit(root);
    return {text, ranges};
}
