/*
 * Gathers what the preview of an attachment needs from its element: a readable address, the token
 * flag, the name, the size and a function that opens the full view. The file's own facts come from
 * the node, while the chat's come from two contexts. Nothing navigates until the returned function
 * is called.
 */
import {use} from 'react';
import {CONST} from '@/CONST';
import {readAttachment} from '@/components/attachments/readAttachment';
import {useReadableAddress} from '@/components/attachments/useReadableAddress';
import {isDeletedNode, type TagNode} from '@/components/kit/basics/RenderHTML';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {ShowContextMenuContext} from '@/hooks/chat/ShowContextMenuContext';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** What the element of a picture, a video or a file says, and the way to its full view. */
export function useAttachment(node: TagNode) {
    const {type, reportID, accountID, hashKey} = use(AttachmentContext);
    const {report} = use(ShowContextMenuContext);
    const {attributes} = node;

    const {attachmentID, source, isAuthTokenRequired, fileName} = readAttachment(node);
    const readableSource = useReadableAddress(source);
    const originalFileName = attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE];

    // The route carries the address as the element gave it, not the readable one that the preview
    // shows. The report of the menu's context goes before the ID of the attachment's context.
    const open = () =>
        Navigation.navigate(
            ROUTES.REPORT_ATTACHMENTS.getRoute({
                attachmentID,
                reportID: report?.reportID ?? reportID,
                type,
                source,
                accountID,
                isAuthTokenRequired,
                originalFileName,
                hashKey,
            }),
        );

    // A missing width or height becomes NaN, not 0 or undefined, so whoever uses the dimensions
    // has to test for it.
    return {
        source: readableSource,
        isAuthTokenRequired,
        fileName,
        dimensions: {
            width: Number.parseFloat(attributes[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE] ?? ''),
            height: Number.parseFloat(attributes[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE] ?? ''),
        },
        isDeleted: isDeletedNode(node),
        /** Absent where it cannot be opened. */
        open: source && type ? open : undefined,
    };
}
