import {use} from 'react';
import {CONST} from '@/CONST';
import {isDeletedNode, type TagNode} from '@/components/kit/basics/RenderHTML';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {ShowContextMenuContext} from '@/hooks/chat/ShowContextMenuContext';
import {Navigation} from '@/libs/Navigation';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {getFileName, isLocalFile} from '@/libs/ui/fileAddresses';
import {ROUTES} from '@/ROUTES';

/** A path stays one where the app reaches its server through a proxy. */
const ON_A_SERVER = /^(?:https?:\/\/|\/)/i;

/** Where a file is fetched from. Nothing for an address that is not that of a file. */
export function resolveFileAddress(address: string | undefined): string | undefined {
    const url = tryResolveUrlFromApiRoot(address?.trim() ?? '');
    return ON_A_SERVER.test(url) || isLocalFile(url) ? url : undefined;
}

/** What the element of a picture, a video or a file says, and the way to its full view. */
export function useAttachment(node: TagNode) {
    const {type, reportID, accountID, hashKey} = use(AttachmentContext);
    const {report} = use(ShowContextMenuContext);
    const {attributes} = node;

    const uploadedSource = attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];
    const source = resolveFileAddress(uploadedSource || attributes.src || attributes.href);
    // Whether the address really gets the token is decided where it is added.
    const isAuthTokenRequired = !!uploadedSource && !isLocalFile(source);
    const originalFileName = attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE];

    const open = () =>
        Navigation.navigate(
            ROUTES.REPORT_ATTACHMENTS.getRoute({
                attachmentID: attributes[CONST.ATTACHMENT_ID_ATTRIBUTE],
                reportID: report?.reportID ?? reportID,
                type,
                source,
                accountID,
                isAuthTokenRequired,
                originalFileName,
                hashKey,
            }),
        );

    return {
        source,
        isAuthTokenRequired,
        fileName: originalFileName || getFileName(source ?? ''),
        dimensions: {
            width: Number.parseFloat(attributes[CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE] ?? ''),
            height: Number.parseFloat(attributes[CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE] ?? ''),
        },
        isDeleted: isDeletedNode(node),
        /** Absent where it cannot be opened. */
        open: source && type ? open : undefined,
    };
}
