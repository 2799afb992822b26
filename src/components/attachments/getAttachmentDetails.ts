/*
 * Finds the attachments in a message's HTML and sums up the first uploaded one. A cheap text test
 * comes first, then parsing and a walk through the tree.
 */
import {CONST} from '@/CONST';
import {getNodeText, type HTMLNode, isAttachmentLink, parseHTML, type TagNode} from '@/components/kit/basics/RenderHTML';
import {readAttachment} from './readAttachment';

/**
 * The walk stops at a match, so a picture inside an attachment link is not listed a second time.
 */
function collect(node: HTMLNode): TagNode[] {
    if (typeof node === 'string') {
        return [];
    }
    return node.tagName === 'img' || node.tagName === 'video' || isAttachmentLink(node) ? [node] : node.children.flatMap(collect);
}

/**
 * Without the global flag, `test` keeps no position between calls, so the shared expression is
 * reusable.
 */
const MAY_HOLD_FILES = new RegExp(`<img|<video|${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}`, 'i');

/** The pictures, videos and files of a message, in their order. */
export const findAttachmentNodes = (html: string | undefined): TagNode[] => (html && MAY_HOLD_FILES.test(html) ? collect(parseHTML(html)) : []);

type AttachmentDetails = {previewSourceURL: string | null; sourceURL: string | null; originalFileName: string | null};

/** Of the first uploaded file of a message. */
export function getAttachmentDetails(html: string | undefined): AttachmentDetails {
    const node = findAttachmentNodes(html).find(({attributes}) => attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE]);
    if (!node) {
        // Null stands for no message at all, an empty string for a message without an upload.
        return {previewSourceURL: html ? '' : null, sourceURL: html ? '' : null, originalFileName: null};
    }
    const {source = '', previewSource = ''} = readAttachment(node);
    // Only pictures have a separate preview; other files repeat their source.
    const isImage = node.tagName === 'img';
    const name = isImage ? node.attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] : getNodeText(node);
    return {previewSourceURL: isImage ? previewSource : source, sourceURL: source, originalFileName: name || null};
}
