import type {FileObject} from '@/types';

/** One page of the viewer. */
export type Attachment = {
    attachmentID?: string;
    source: string;
    /** A smaller picture, which shows until the whole one is there. */
    previewSource?: string;
    file?: FileObject;
    isAuthTokenRequired?: boolean;
    attachmentLink?: string;
    /** Where its name needn't tell. */
    kind?: AttachmentKind;
    /** The message or the expense that it belongs to. */
    ownerID?: string;
    hasBeenFlagged?: boolean;
};

export type AttachmentKind = 'image' | 'pdf' | 'video' | 'file';
