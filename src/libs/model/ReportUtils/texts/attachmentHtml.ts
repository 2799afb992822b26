/*
 * Writes the tag for a local file, choosing an image, a video or a link by how the file's type
 * begins. All three carry the same details, and writeAttributes escapes their values.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {FileObject, Maybe} from '@/types';

function writeAttributes(attributes: Record<string, string | number | undefined>): string {
    // Only undefined drops an attribute. A width of 0 or an empty name is still written, as in
    // alt="".
    return Object.entries(attributes)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => `${name}="${Str.htmlEncode(String(value))}"`)
        .join(' ');
}

/** Stands in a message for a file that is still on its way, and points at it on the device. */
export function getUploadingAttachmentHtml(file?: Maybe<FileObject>): string {
    if (typeof file?.uri !== 'string') {
        return '';
    }
    const {uri, name = '', type = ''} = file;
    const details = {
        [CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE]: uri,
        [CONST.ATTACHMENT_SOURCE_ATTRIBUTE]: uri,
        [CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE]: name,
        [CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE]: file.width,
        [CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE]: file.height,
    };
    if (type.startsWith('image')) {
        return `<img ${writeAttributes({src: uri, alt: name, ...details})} />`;
    }
    if (type.startsWith('video')) {
        return `<video ${writeAttributes({src: uri, ...details})}>${Str.htmlEncode(name)}</video>`;
    }
    // Any other type becomes a link, as does a file without one, since type then defaults to ''.
    return `<a ${writeAttributes({href: uri, ...details})}>${Str.htmlEncode(name)}</a>`;
}
