import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {Parser} from '@/libs/text/Parser';

/** Puts the content of each link to one of these addresses in its place. Links that end a piece of code stay. */
export function removeLinksFromHtml(html: string, links: readonly string[]): string {
    return links.reduce((rest, link) => {
        const href = [...new Set([link, Str.htmlEncode(link)])].map(Str.escapeForRegExp).join('|');
        const anchor = new RegExp(`<a\\s(?:[^>]*\\s)?href\\s*=\\s*(["'])(?:${href})\\1[^>]*>((?:(?!</a>)[\\s\\S])*)</a>(?![^<]*</(?:pre|code)>)`, 'gi');
        return rest.replace(anchor, '$2');
    }, html);
}

/** The HTML of an edited text. An address whose link the user has taken away is not made a link again. */
export function handleUserDeletedLinksInHtml(newMarkdown: string, previousMarkdown: string, videoAttributeCache?: Record<string, string>): string {
    const html = getParsedComment(newMarkdown, {canMentionRooms: true}, videoAttributeCache);
    return newMarkdown.length > CONST.MAX_MARKUP_LENGTH ? html : removeLinksFromHtml(html, Parser.getRemovedMarkdownLinks(previousMarkdown, newMarkdown));
}
