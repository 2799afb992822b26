import {CONST} from '@/CONST';
import {resolveFileAddress} from '@/components/attachments/readAttachment';
import {VideoPlayerPreview} from '@/components/attachments/video/VideoPlayerPreview';
import {findAncestor, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useAttachment} from './useAttachment';

export function VideoRenderer({node}: RendererProps) {
    const showMenu = useMessageMenu();
    const {source, fileName, isAuthTokenRequired, dimensions, isDeleted, open} = useAttachment(node);
    // Inside a link a press follows the link.
    const isInLink = !!findAncestor(node, 'a');
    return (
        <VideoPlayerPreview
            videoUrl={isInLink ? undefined : source}
            fileName={fileName}
            thumbnailUrl={resolveFileAddress(node.attributes[CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE])}
            isAuthTokenRequired={isAuthTokenRequired}
            videoDimensions={dimensions}
            videoDuration={Number.parseFloat(node.attributes[CONST.ATTACHMENT_DURATION_ATTRIBUTE] ?? '')}
            isDeleted={isDeleted}
            onShowModalPress={open}
            onLongPress={showMenu}
        />
    );
}
