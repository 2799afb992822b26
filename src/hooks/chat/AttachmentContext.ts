import {createContext} from 'react';
import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type AttachmentContextValue = {
    /** Without it an attachment is shown but cannot be opened. */
    type?: ValueOf<typeof CONST.ATTACHMENT_TYPE>;
    reportID?: string;
    accountID?: number;
    hashKey?: number;
};

/** Where the attachments below it stand: in a chat, in a note, in search results. */
export const AttachmentContext = createContext<AttachmentContextValue>({});
