import type {RendererMap} from '@/components/kit/basics/RenderHTML';
import {AnchorRenderer} from './links/AnchorRenderer';
import {AccountManagerLinkRenderer, DovettaLinkRenderer} from './links/chatLinkRenderers';
import {ImageRenderer} from './media/ImageRenderer';
import {VideoRenderer} from './media/VideoRenderer';
import {MentionReportRenderer} from './mentions/MentionReportRenderer';
import {MentionHereRenderer, MentionUserRenderer, ShortMentionRenderer, UserDetailsRenderer} from './mentions/userRenderers';
import {CopyTextRenderer} from './text/CopyTextRenderer';
import {CodeRenderer, PreRenderer} from './text/codeRenderers';
import {DeletedActionRenderer} from './text/DeletedActionRenderer';
import {EmojiRenderer} from './text/EmojiRenderer';
import {EditedRenderer, NextStepEmailRenderer, RBRRenderer, TaskTitleRenderer} from './text/textRenderers';

/** The engine draws all other tags itself. A new tag must also be made known to its `parseHTML`. */
export const htmlRendererMap: RendererMap = {
    a: AnchorRenderer,
    code: CodeRenderer,
    img: ImageRenderer,
    video: VideoRenderer,
    edited: EditedRenderer,
    pre: PreRenderer,
    'task-title': TaskTitleRenderer,
    rbr: RBRRenderer,
    'mention-user': MentionUserRenderer,
    'mention-report': MentionReportRenderer,
    'mention-here': MentionHereRenderer,
    'mention-short': ShortMentionRenderer,
    'user-details': UserDetailsRenderer,
    'copy-text': CopyTextRenderer,
    emoji: EmojiRenderer,
    'next-step-email': NextStepEmailRenderer,
    'deleted-action': DeletedActionRenderer,
    'dovetta-link': DovettaLinkRenderer,
    'account-manager-link': AccountManagerLinkRenderer,
};
