import {CONST} from '@/CONST';
import type {TagNode} from '@/components/kit/basics/RenderHTML';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {getFileName, isLocalFile} from '@/libs/ui/fileAddresses';

/** A path stays one where the app reaches its server through a proxy. */
const ON_A_SERVER = /^(?:https?:\/\/|\/)/i;

/** Where a file is fetched from. Nothing for an address that is not that of a file. */
export function resolveFileAddress(address: string | undefined): string | undefined {
    const url = tryResolveUrlFromApiRoot(address?.trim() ?? '');
    return ON_A_SERVER.test(url) || isLocalFile(url) ? url : undefined;
}

/** What the element of a picture, a video or a file says. The chat and the viewer must read it alike to find each other's files. */
export function readAttachment({attributes}: TagNode) {
    const uploadedSource = attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE];
    const source = resolveFileAddress(uploadedSource || attributes.src || attributes.href);
    return {
        attachmentID: attributes[CONST.ATTACHMENT_ID_ATTRIBUTE],
        source,
        previewSource: resolveFileAddress(attributes[CONST.ATTACHMENT_PREVIEW_ATTRIBUTE]),
        // Whether the address really gets the token is decided where it is added.
        isAuthTokenRequired: !!uploadedSource && !isLocalFile(source),
        fileName: attributes[CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE] || getFileName(source ?? ''),
    };
}
