/*
 * Chooses how a link tag is drawn: as an attachment, as ordinary content if `useLink` gives no
 * link, or as a pressable link around its children.
 */
import {DefaultRenderer, isAttachmentLink, NodeChildren, type RendererProps, useLink} from '@/components/kit/basics/RenderHTML';
import {AnchorForAttachmentsOnly} from '../media/AnchorForAttachmentsOnly';
import {AnchorForCommentsOnly} from './AnchorForCommentsOnly';

export function AnchorRenderer({node, style}: RendererProps) {
    // Must stay above the returns, since React needs the same hooks on each render.
    const link = useLink(node, style);
    if (isAttachmentLink(node)) {
        return <AnchorForAttachmentsOnly node={node} />;
    }
    if (!link) {
        return <DefaultRenderer node={node} style={style} />;
    }
    return (
        <AnchorForCommentsOnly {...link} linkHasImage={node.isBlock}>
            <NodeChildren node={node} style={link.style} />
        </AnchorForCommentsOnly>
    );
}
