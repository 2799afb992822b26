import {createContext, use} from 'react';
import type {FileObject} from '@/types';

/** What the opener of a viewer hands over that no address can carry. */
export type CurrentAttachment = {
    source?: string;
    originalFileName?: string;
    reportID?: string;
    file?: FileObject | FileObject[];
    dataTransferItems?: DataTransferItem[];
    headerTitle?: string;
    /** Gets the files that have passed the check. */
    onConfirm?: (files: FileObject[]) => void;
    onShow?: () => void;
    onClose?: () => void;
    shouldDisableSendButton?: boolean;
};

export type AttachmentModalContextValue = {
    /** By the ID of the message. Nothing while the reader has neither revealed nor hidden it. */
    isAttachmentHidden: (key: string) => boolean | undefined;
    updateHiddenAttachments: (key: string, isHidden: boolean) => void;
    setCurrentAttachment: (attachment: CurrentAttachment | undefined) => void;
    getCurrentAttachment: () => CurrentAttachment | undefined;
};

/** The context's value never changes, so nobody is drawn again because of it. */
export const AttachmentModalContext = createContext<AttachmentModalContextValue>({
    isAttachmentHidden: () => false,
    updateHiddenAttachments: () => {},
    setCurrentAttachment: () => {},
    getCurrentAttachment: () => undefined,
});

export const useAttachmentModalContext = (): AttachmentModalContextValue => use(AttachmentModalContext);
