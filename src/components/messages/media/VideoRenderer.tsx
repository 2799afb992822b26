/*
 * Draws a video's preview in a message. `useAttachment` supplies the address, the size and the
 * `open` action, while the size last accepted is kept in state, so the preview doesn't lose it
 * when a later one is missing.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {resolveFileAddress} from '@/components/attachments/readAttachment';
import {isLength} from '@/components/attachments/thumbnails/useThumbnailDimensions';
import {VideoPlayerPreview} from '@/components/attachments/video/VideoPlayerPreview';
import {findAncestor, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useAttachment} from './useAttachment';

export function VideoRenderer({node}: RendererProps) {
    const showMenu = useMessageMenu();
    const {source, fileName, isAuthTokenRequired, dimensions, isDeleted, open} = useAttachment(node);
    // Of some formats only the sender's device knew the size. The row doesn't change its height for that.
    const [box, setBox] = useState(dimensions);
    // Setting state while rendering makes React render again at once with the new size, and the
    // comparison stops that when both are equal. After 400 by 300, a width that `isLength` refuses
    // leaves the box at 400 by 300.
    if (isLength(dimensions.width) && (dimensions.width !== box.width || dimensions.height !== box.height)) {
        setBox(dimensions);
    }
    // Inside a link a press follows the link.
    const isInLink = !!findAncestor(node, 'a');
    // A duration such as "12.5" arrives as 12.5, and a text without a number as NaN.
    return (
        <VideoPlayerPreview
            videoUrl={isInLink ? undefined : source}
            fileName={fileName}
            thumbnailUrl={resolveFileAddress(node.attributes[CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE])}
            isAuthTokenRequired={isAuthTokenRequired}
            videoDimensions={box}
            videoDuration={Number.parseFloat(node.attributes[CONST.ATTACHMENT_DURATION_ATTRIBUTE] ?? '')}
            isDeleted={isDeleted}
            onShowModalPress={open}
            onLongPress={showMenu}
        />
    );
}
