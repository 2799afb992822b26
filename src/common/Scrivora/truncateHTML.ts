import {skip} from '../urlScanner';

export type TruncateOptions = {
    /** Empty for none. What is added is always "...". */
    ellipsis?: string;
    /** Off, the cut moves to the nearest end of a word. */
    truncateLastWord?: boolean;
    /** How far it may move. */
    slop?: number;
    removeImageTag?: boolean;
};

type Tag = {start: number; end: number; name: string; isClosing: boolean; isSelfClosing: boolean};

const DEFAULT_SLOP = 10;
const LINK = /(?:ftp|https?):\/\/[\w@:%+.~#?,&/=-]+|(?:mailto:)?[\w.-]{1,64}@\w[\w.-]*/g;

function findTags(html: string): Tag[] {
    const tags: Tag[] = [];
    for (const {0: opening, 1: name = '', index: start} of html.matchAll(/<\/?([a-z][a-z\d-]*)/gi)) {
        const last = skip(/[^<>]*/y, html, start + 1);
        if (html[last] === '>') {
            tags.push({start, end: last + 1, name, isClosing: opening[1] === '/', isSelfClosing: html[last - 1] === '/'});
        }
    }
    return tags;
}

/** Whether a tag other than `br` lacks its partner. One that closes itself has none. */
export function containsNonPairTag(html: string): boolean {
    const open: string[] = [];
    for (const {name, isClosing} of findTags(html.toLowerCase())) {
        if (isClosing && open.pop() !== name) {
            return true;
        }
        if (!isClosing && name !== 'br') {
            open.push(name);
        }
    }
    return open.length > 0;
}

export function getEndPosition(text: string, nextTag: number | undefined, limit: number, count: number, options: TruncateOptions): number {
    const {slop = Math.min(DEFAULT_SLOP, limit), truncateLastWord = true} = options;
    const hardEnd = limit - count;
    if (!slop || truncateLastWord) {
        return hardEnd;
    }
    const windowStart = Math.max(hardEnd - slop, 0);
    const window = text.slice(windowStart, nextTag ?? hardEnd + slop);
    if (nextTag && window.length <= nextTag) {
        return window.length;
    }
    const breakPoint = hardEnd < slop ? hardEnd : slop - 1;
    let end = hardEnd;
    for (const {index} of window.matchAll(/\W+/g)) {
        end = hardEnd + index - breakPoint;
        if (index >= breakPoint || (index === 0 && hardEnd <= 1)) {
            break;
        }
    }
    return /\s/.test(text.charAt(end - 1)) ? end - 1 : end;
}

/** In the text after the last tag, a link that begins before the limit stays whole. */
function findLastTextEnd(text: string, limit: number, count: number, options: TruncateOptions): number {
    const end = getEndPosition(text, undefined, limit, count, options);
    const cutLink = [...text.matchAll(LINK)].find((link) => link.index < end && link.index + link[0].length > end);
    return cutLink ? cutLink.index + cutLink[0].length : end;
}

/** Cuts HTML after a number of characters of text, and closes what is open there. */
export function truncateHTML(html: string, limit: number, options: TruncateOptions = {}): string {
    const open: string[] = [];
    let position = 0;
    let count = 0;
    let end: number | undefined;
    // The chat's own tags, whose names have a hyphen, count as text.
    const tags = findTags(html).filter(({name}) => !name.includes('-'));
    for (const tag of tags) {
        const length = tag.start - position;
        if (count + length > limit) {
            end = position + getEndPosition(html.slice(position), length, limit, count, options);
            break;
        }
        count += length;
        position = tag.end;
        if (tag.isClosing) {
            open.pop();
        } else if (!tag.isSelfClosing) {
            open.push(tag.name);
        }
    }
    const rest = html.slice(position);
    const cut = end ?? (count + rest.length <= limit ? html.length : position + findLastTextEnd(rest, limit, count, options));
    const image = options.removeImageTag ? tags.find((tag) => tag.name === 'img' && tag.isSelfClosing && tag.end <= cut) : undefined;
    const kept = image ? html.slice(0, image.start) + html.slice(image.end, cut) : html.slice(0, cut);
    const ellipsis = cut < html.length && options.ellipsis !== '' ? '...' : '';
    return kept + ellipsis + open.reduceRight((closingTags, name) => `${closingTags}</${name}>`, '');
}
