import {isAttachmentLink, isTag} from './parseHTML';
import type {HTMLNode, TagNode} from './types';

/** A block, or the lines between two blocks. */
export type Part = TagNode | HTMLNode[];

const isBlank = (node: HTMLNode | undefined) => typeof node === 'string' && /^[ \t]*$/.test(node);

/** Such things are written into a line of the source, and a line break follows them. */
const isMedia = (part: Part | undefined) => !!part && !Array.isArray(part) && (isTag(part, 'img') || isTag(part, 'video') || isAttachmentLink(part));

/** A block begins and ends a line by itself, so blanks and one line break beside it show nothing. */
function trimLines(nodes: HTMLNode[], previous: Part | undefined): HTMLNode[] {
    let start = 0;
    let end = nodes.length;
    while (start < end && isBlank(nodes[end - 1])) {
        end -= 1;
    }
    if (isTag(nodes[end - 1], 'br')) {
        end -= 1;
    }
    if (isMedia(previous) && isTag(nodes[start], 'br')) {
        start += 1;
    }
    return nodes.slice(start, end).map((node, index) => (index === 0 && previous && typeof node === 'string' ? node.replace(/^ /, '') : node));
}

/** What a block draws, one below the other. */
export function splitIntoParts({children}: TagNode): Part[] {
    const parts: Part[] = [];
    let lines: HTMLNode[] = [];
    const endLines = () => {
        const shown = trimLines(lines, parts.at(-1));
        if (shown.length > 0) {
            parts.push(shown);
        }
        lines = [];
    };
    for (const child of children) {
        if (typeof child !== 'string' && child.isBlock) {
            endLines();
            parts.push(child);
        } else {
            lines.push(child);
        }
    }
    endLines();
    return parts;
}
