import {Parser} from 'htmlparser2';
import {CONST} from '@/CONST';
import {splitTextWithEmojis} from '@/libs/text/EmojiUtils';
import type {HTMLNode, TagNode} from './types';

const setOf = (tags: string): ReadonlySet<string> => new Set(tags.split(' '));

/** Only their text counts, whatever tags they hold. */
const TEXT_ONLY = setOf('pre code emoji edited copy-text next-step-email video mention-user mention-report mention-here mention-short');
/** Tags that can be pressed as a part of a line, so they hold no blocks. */
const LINE_ONLY = setOf('dovetta-link account-manager-link user-details');
/** Blocks that can stand in a line too, where there is no room for blocks. */
const PARAGRAPHS = setOf('p div h1 centered-text rbr task-title');
const BOXES = setOf('blockquote pre ul ol li img video deleted-action');
const INLINE = setOf('comment email-comment muted-text muted-text-label muted-text-micro tooltip next-step a strong b em i u del s span br');
/** Tags whose content is not meant for people. */
const HIDDEN = setOf('script style head title template iframe object svg math noscript');
/** Not known here, but mails are made of them, and their texts must not run together. */
const OTHER_BLOCKS = setOf('h2 h3 h4 h5 h6 tr section article header footer dt dd');

/** Deeper tags are left out and their text stays: drawing goes down the tree by recursion, and anybody can send a message. */
const MAX_DEPTH = 24;

const BEYOND_ASCII = /[^ -~]/;
const BLANKS = /[ \t\r\n]+/g;

type Place = {node: TagNode; depth: number; isTextOnly: boolean; isLineOnly: boolean; isInLink: boolean; isInPre: boolean; isHidden: boolean};

export const isTag = (node: HTMLNode | undefined, tagName: string): boolean => typeof node === 'object' && node.tagName === tagName;

/** A link to a file that was sent with the message. */
export const isAttachmentLink = ({tagName, attributes}: Pick<TagNode, 'tagName' | 'attributes'>): boolean =>
    tagName === 'a' && !!attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];

function append(parent: TagNode, tagName: string, attributes: TagNode['attributes'] = {}, isBlock = false): TagNode {
    const node: TagNode = {tagName, attributes, children: [], parent, isBlock};
    parent.children.push(node);
    // A phone cannot draw a view inside a text, so whatever holds a block is one.
    for (let holder: TagNode | undefined = parent; isBlock && holder && !holder.isBlock; holder = holder.parent) {
        holder.isBlock = true;
    }
    return node;
}

function appendText({node, isTextOnly}: Place, text: string): void {
    const runs = !isTextOnly && BEYOND_ASCII.test(text) ? splitTextWithEmojis(text) : [];
    if (runs.length === 0) {
        node.children.push(text);
    }
    for (const run of runs) {
        (run.isEmoji ? append(node, 'emoji') : node).children.push(run.text);
    }
}

function appendLineBreak({node, isTextOnly}: Place): void {
    if (isTextOnly) {
        node.children.push('\n');
    } else if (!isTag(node.children.at(-1), 'br') || !isTag(node.children.at(-2), 'br')) {
        // One empty line is enough.
        append(node, 'br');
    }
}

/** Where the content of a tag goes: into a new node or, for a tag that is left out, where the tag itself stands. */
function enter(place: Place, name: string, attributes: TagNode['attributes']): Place {
    if (place.isHidden || HIDDEN.has(name)) {
        return {...place, isHidden: true};
    }
    if (name === 'br') {
        appendLineBreak(place);
        return place;
    }
    const tagName = OTHER_BLOCKS.has(name) ? 'div' : name;
    const isFile = isAttachmentLink({tagName, attributes});
    const isBox = isFile || BOXES.has(tagName);
    const isBlock = isBox || PARAGRAPHS.has(tagName);
    const isPressable = tagName === 'a' || LINE_ONLY.has(tagName);
    const isKnown = isBlock || INLINE.has(tagName) || TEXT_ONLY.has(tagName) || LINE_ONLY.has(tagName);
    if (place.isLineOnly && isBlock && tagName !== 'img' && place.node.children.length > 0) {
        appendLineBreak(place);
    }
    if (!isKnown || place.isTextOnly || place.depth >= MAX_DEPTH || (isBox && place.isLineOnly) || (isPressable && place.isInLink)) {
        return place;
    }
    return {
        node: append(place.node, tagName, attributes, isBlock && !place.isLineOnly),
        depth: place.depth + 1,
        isTextOnly: isFile || TEXT_ONLY.has(tagName),
        isLineOnly: place.isLineOnly || LINE_ONLY.has(tagName),
        isInLink: place.isInLink || isPressable,
        isInPre: place.isInPre || tagName === 'pre',
        isHidden: false,
    };
}

/**
 * Reads any text as chat HTML, and marks the emoji in it. The tree holds known tags only.
 *
 * @param isLineOnly it will stand inside a text, so there are no blocks, and line feeds are kept
 */
export function parseHTML(html: string, isLineOnly = false): TagNode {
    const root: TagNode = {tagName: '', attributes: {}, children: [], parent: undefined, isBlock: false};
    let place: Place = {node: root, depth: 0, isTextOnly: false, isLineOnly, isInLink: false, isInPre: false, isHidden: false};
    const outerPlaces: Place[] = [];
    // The parser hands a text over in pieces, one for each entity.
    let text = '';
    const endText = () => {
        if (text && !place.isHidden) {
            // Line feeds only lay out the source. Blanks stay as they were typed, as in a message without any formatting.
            const keepsLineFeeds = isLineOnly || place.isInPre || !text.includes('\n');
            appendText(place, keepsLineFeeds ? text : text.replace(BLANKS, (blanks) => (blanks.includes('\n') ? ' ' : blanks)));
        }
        text = '';
    };

    const parser = new Parser(
        {
            onopentag: (name, attributes) => {
                endText();
                outerPlaces.push(place);
                place = enter(place, name, attributes);
            },
            onclosetag: () => {
                endText();
                place = outerPlaces.pop() ?? place;
            },
            ontext: (piece) => {
                text += piece;
            },
        },
        {recognizeSelfClosing: true},
    );
    // Brackets are encoded twice on their way through the converter, so that they make no link.
    parser.end(html.replaceAll('&amp;#91;', '[').replaceAll('&amp;#93;', ']'));
    endText();
    return root;
}
