/*
 * Shows attachments in a family marked as offline, using the frames and defaults of the
 * Attachments family. Some examples lack a source, so there is nothing to show but a placeholder,
 * and others are marked as deleted.
 */
import {ReceiptImage} from '@/components/attachments/receipts/ReceiptImage';
import {ThumbnailImage} from '@/components/attachments/thumbnails/ThumbnailImage';
import {AttachmentOfflineIndicator} from '@/components/attachments/video/VideoIndicators';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {PICTURE} from '../picture';
import type {Family} from '../types';
import {fileTile, inBox, plain, poster} from './Attachments';

/**
 * The deleted thumbnail has a source while the one before it has none, which keeps the two states
 * apart: deletion is told by isDeleted, not by a missing picture.
 */
export const attachmentsOffline: Family = {
    name: 'AttachmentsOffline',
    isOffline: true,
    examples: [
        inBox('Video', <AttachmentOfflineIndicator />, 260),
        inBox('Video in a message', <AttachmentOfflineIndicator isPreview />),
        plain('Thumbnail', <ThumbnailImage previewSourceURL={undefined} altText="Hills" imageWidth={600} imageHeight={300} />),
        poster('Video, deleted', {isDeleted: true}),
        plain('Thumbnail, deleted', <ThumbnailImage previewSourceURL={PICTURE} altText="Hills" imageWidth={600} imageHeight={300} isDeleted />),
        inBox('Receipt', <ReceiptImage />),
        {name: 'File in a message', render: () => <RenderHTML html={fileTile('Budget.xlsx')} />},
    ],
};
