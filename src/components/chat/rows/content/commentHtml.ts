import {containsCustomEmoji} from '@/libs/text/EmojiUtils';
import {Parser} from '@/libs/text/Parser';

/** Most messages have no formatting, and plain text is far cheaper to draw. */
export function shouldRenderAsText(html: string, text: string): boolean {
    return html.replaceAll('<br />', '\n').replace(/<\/?emoji>/g, '') === text && !containsCustomEmoji(text);
}

type Look = {hasEmojis: boolean; isOnlyEmojis: boolean; isEdited: boolean; styleAsDeleted: boolean; styleAsMuted: boolean};

function sizeEmojis(html: string, {hasEmojis, isOnlyEmojis}: Look): string {
    if (!hasEmojis) {
        return html;
    }
    const marked = html.includes('<emoji>') ? html : Parser.replace(html, {filterRules: ['emoji'], shouldEscapeText: false});
    return marked.replaceAll('<emoji>', isOnlyEmojis ? '<emoji islarge>' : '<emoji ismedium>');
}

/** Writes into the markup of a comment how it is to look. */
export function prepareCommentHtml(html: string, look: Look): string {
    const indented = html.replace(/(^|<br \/>)( +)/gm, (_match, start: string, blanks: string) => start + '&nbsp;'.repeat(blanks.length));
    const sized = sizeEmojis(look.styleAsDeleted ? `<del>${indented}</del>` : indented, look);
    const marked = look.isEdited ? `${sized}<edited${look.styleAsDeleted ? ' deleted' : ''}></edited>` : sized;
    return look.styleAsMuted ? `<muted-text>${marked}</muted-text>` : marked;
}

/** A mail keeps the look of its own paragraphs. */
export function wrapComment(html: string, source: string, isOnlyEmojis: boolean): string {
    const tag = source === 'email' ? 'email-comment' : 'comment';
    return `<${tag}${isOnlyEmojis ? ' islarge' : ''}>${html}</${tag}>`;
}
