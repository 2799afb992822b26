import {CONST} from '@/CONST';
import type {Upload} from '../commands/parameters';
import {escapeHTML} from '../records/builders';
import {measureVideo} from './measureVideo';
import {getContentType} from './names';
import {isWorthAPreview, measurePicture, PREVIEW_ENDING} from './previews';

/** With its size a picture has its box in the chat before it has loaded. */
function describePicture(source: string, content: Uint8Array): string {
    const size = measurePicture(content);
    if (!size) {
        return '';
    }
    const preview = isWorthAPreview(getContentType(source), size) ? ` ${CONST.ATTACHMENT_PREVIEW_ATTRIBUTE}="${source}${PREVIEW_ENDING}"` : '';
    return ` ${CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE}="${size.width}" ${CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE}="${size.height}"${preview}`;
}

function describeVideo(content: Uint8Array): string {
    const {duration, width, height} = measureVideo(content);
    const size = width ? ` ${CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE}="${width}" ${CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE}="${height}"` : '';
    return duration ? `${size} ${CONST.ATTACHMENT_DURATION_ATTRIBUTE}="${duration}"` : size;
}

/** The element that shows a file in a message. Its address points to this server, where the client's own had pointed to the device. */
export function buildAttachmentHTML(path: string, {name, type, content}: Upload): string {
    const source = `/${path}`;
    const attributes = `${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="${source}" ${CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE}="${escapeHTML(name)}"`;
    if (type.startsWith('image/')) {
        return `<img src="${source}" alt="${escapeHTML(name)}" ${attributes}${describePicture(source, content)} />`;
    }
    return type.startsWith('video/')
        ? `<video src="${source}" ${attributes}${describeVideo(content)}>${escapeHTML(name)}</video>`
        : `<a href="${source}" ${attributes}>${escapeHTML(name)}</a>`;
}
