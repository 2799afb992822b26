import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {hasReceipt, hasReceiptSource, isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils';
import {isReceiptError} from '@/libs/text/ErrorUtils';
import {isLocalFile, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Transaction} from '@/types';

const PREVIEW_ENDING = '.1024.jpg';

export type ThumbnailAndImageURI = {
    isEmptyReceipt?: boolean;
    /** A tile stands in place of a picture. */
    isThumbnail?: boolean;
    isLocalFile?: boolean;
    /** The server's small JPEG. */
    thumbnail?: string;
    /** The whole file, or the page of an electronic receipt. */
    image?: string | number;
    fileExtension?: string;
    filename?: string;
    /** Only with an electronic receipt. */
    transaction?: Transaction;
};

/** What to load for the receipt of an expense, or for a file that is about to become one. A file that didn't get through goes first. */
export function getThumbnailAndImageURIs(
    transaction: Maybe<Transaction>,
    receiptPath?: Maybe<string | number>,
    receiptFileName?: Maybe<string>,
): ThumbnailAndImageURI {
    if (!hasReceipt(transaction) && !receiptPath && !receiptFileName) {
        return {isEmptyReceipt: true};
    }
    if (isFetchingWaypointsFromServer(transaction)) {
        return {isThumbnail: true, isLocalFile: true};
    }
    const lastError: unknown = Object.values(transaction?.errors ?? {})
        .filter(Boolean)
        .at(-1);
    const failed = isReceiptError(lastError) ? lastError : undefined;
    const image = failed?.source ?? transaction?.receipt?.source ?? receiptPath ?? '';
    const filename = failed?.filename ?? transaction?.receipt?.filename ?? receiptFileName ?? '';
    if (transaction?.hasEReceipt && !hasReceiptSource(transaction)) {
        return {image: ROUTES.ERECEIPT.getRoute(transaction.transactionID), transaction, filename};
    }
    if (!Str.isImage(filename) && !Str.isPDF(filename)) {
        const {fileExtension} = splitExtensionFromFileName(filename);
        const known = Object.values(CONST.IOU.FILE_TYPES).find((type) => type === fileExtension);
        return {isThumbnail: true, fileExtension: known, image, isLocalFile: isLocalFile(image), filename};
    }
    if (typeof image === 'number' || isLocalFile(image)) {
        return {image, isLocalFile: true, filename};
    }
    const picture = Str.isPDF(filename) ? `${image.slice(0, -'.pdf'.length)}.jpg` : image;
    return {thumbnail: `${picture}${PREVIEW_ENDING}`, image, filename};
}

/** Whether a file from another app is a picture that has to be checked before it is used. */
export const shouldValidateFile = (file: Maybe<{mimeType?: string}>): boolean =>
    file?.mimeType === CONST.SHARE_FILE_MIMETYPE.HEIC || file?.mimeType === CONST.SHARE_FILE_MIMETYPE.IMG;
