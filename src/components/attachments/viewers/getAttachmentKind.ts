/*
 * Settles how an attachment is to be shown: a kind already set wins, then its name and source are
 * tried as PDF, video and image in that order, and what fits none is a plain file.
 */
import {Str} from '@/common/Str';
import type {Attachment, AttachmentKind} from './types';

export function getAttachmentKind({kind, source, file}: Attachment): AttachmentKind {
    if (kind) {
        return kind;
    }
    const names = [file?.name ?? '', source];
    if (names.some(Str.isPDF)) {
        return 'pdf';
    }
    if (names.some(Str.isVideo)) {
        return 'video';
    }
    return names.some(Str.isImage) || file?.type?.startsWith('image/') ? 'image' : 'file';
}
