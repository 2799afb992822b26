/*
 * Turns pictures, videos, labeled links and bare addresses into elements. The rules for brackets
 * start from the bracket before the target, look back for the label and forward for the end of the
 * target, and replace the whole only if a ")" stands there. Bare addresses are found by a scheme
 * or a dot, widened to both sides and then cut back. All of them write through a Draft, whose
 * position keeps a search from reaching back into what was replaced. Attributes cached from an
 * edited message come in through the extras.
 */
import {CONST} from '@/CONST';
import {unescapeText} from '../../htmlEntities';
import {Str} from '../../Str';
import {findURLEnd, SPECIAL_CHARS_TO_REMOVE, sanitizeURL, skip, trimEnd} from '../../urlScanner';
import {BLOCK_EDGE, Draft, HIDDEN, isLetterOrDigit} from '../Draft';
import type {Extras, Rule, RuleContext} from '../types';
import {emphasize} from './emphasis';
import {findEmailEnd} from './logins';

export const MAILTO = 'mailto:';
/**
 * The pattern that extractLinksInMarkdownComment searches with is built from this text, so signs
 * with a meaning in a regular expression would change what it finds.
 */
export const LINK_ATTRIBUTES = 'target="_blank" rel="noreferrer noopener"';

const hasLabel = (text: string) => text.includes('](');

/** For a value that is escaped as text already. */
const escapeAttributeContent = (text: string): string => text.replaceAll('"', '&quot;').replaceAll('\n', '&#10;');

/**
 * The one place where both directions get at the cache: the markdown writer fills it through the
 * function, and the rules here read it. The media cache goes before the video cache, and each part
 * may be absent.
 */
export const getAttributeCache = (extras: Extras) => ({
    attrCache: extras.mediaAttributeCache ?? extras.videoAttributeCache,
    attrCachingFn: extras.cacheVideoAttributes,
});

/** The "[" that belongs to a "]". A label may hold pairs of brackets, one level deep. */
function findLabelStart({text, position}: Draft, labelEnd: number): number {
    let isNested = false;
    // In "[a [b] c](" the walk back meets "]" and "[" as a nested pair and ends at the first "[".
    // A second "]" within a nested pair gives -1, and so does a block edge.
    for (let index = labelEnd - 1; index >= position; index--) {
        const character = text[index];
        if (character === BLOCK_EDGE || (character === ']' && isNested)) {
            return -1;
        }
        if (character === '[' && !isNested) {
            return index;
        }
        if (character === '[' || character === ']') {
            isNested = !isNested;
        }
    }
    return -1;
}

const CACHED_TARGET = /[^\s()"<>]*/y;

function getCachedAttributes(url: string, extras: Extras): string | undefined {
    // The cache was filled with decoded addresses, while the text here is escaped, so "&amp;" has
    // to become "&" for the lookup. Only own keys count, since a typed word like "constructor"
    // would otherwise find something on the prototype.
    const {attrCache} = getAttributeCache(extras);
    return attrCache && Object.hasOwn(attrCache, unescapeText(url)) ? attrCache[unescapeText(url)] : undefined;
}

/** The address of an attachment may be a bare path, which nobody could type. It counts where the edited message had it. */
function findCachedTargetEnd(text: string, start: number, extras: Extras): number {
    // The result -1 needs no check of its own in the callers: there is no character at that index,
    // so their test for ")" fails.
    const end = getAttributeCache(extras).attrCache ? skip(CACHED_TARGET, text, start) : start;
    return end > start && getCachedAttributes(text.slice(start, end), extras) ? end : -1;
}

type Media = {source: string; label: string; attributes: string; isVideo: boolean};

/** "![label](address)" or "!(address)". */
function replaceMedia(html: string, {shouldKeepRawInput, extras}: RuleContext, toHTML: (media: Media) => string | undefined): string {
    const draft = new Draft(html);
    const {text} = draft;
    draft.forEach('(', (bracket) => {
        const isLabeled = text[bracket - 1] === ']';
        // The index where the "!" must be: before the "[" of a label, or before the "(" without
        // one. For "![a](" the bracket is at 4 and the label starts at 1, which gives 0. Without a
        // label start it is -2, where no character is found.
        const start = (isLabeled ? findLabelStart(draft, bracket - 1) : bracket) - 1;
        if (text[start] !== '!') {
            return;
        }
        const webAddressEnd = findURLEnd(text, bracket + 1, 'loose');
        const isWebAddress = text[webAddressEnd] === ')';
        const urlEnd = isWebAddress ? webAddressEnd : findCachedTargetEnd(text, bracket + 1, extras);
        // A label is plain text: code in it gets its marks back.
        const label = text[urlEnd] === ')' && isLabeled ? draft.slice(start + 2, bracket - 1).replace(/<\/?code>/g, shouldKeepRawInput ? '' : '`') : '';
        // The label may become the value of an attribute, so a label that still holds an element
        // leaves the text as it was.
        if (text[urlEnd] !== ')' || label.includes('<')) {
            return;
        }
        const url = text.slice(bracket + 1, urlEnd);
        const rawInput = shouldKeepRawInput ? ` data-raw-href="${url}" data-link-variant="${isLabeled ? 'labeled' : 'auto'}"` : '';
        const cached = getCachedAttributes(url, extras);
        const attributes = rawInput + (cached || shouldKeepRawInput ? ` ${cached ?? ''}` : '');
        // A cached path is used as it stands; only a web address is put into its full form.
        const source = isWebAddress ? sanitizeURL(url) : url;
        // A cached path may not show by itself that it is a video, so there the label is asked as
        // well.
        const isVideo = Str.isVideo(source) || (!isWebAddress && Str.isVideo(label));
        const element = toHTML({source, label: escapeAttributeContent(label), attributes, isVideo});
        // The video rule returns nothing for a picture. The text then stays as it is for the image
        // rule, which comes after it.
        if (element) {
            draft.replace(start, urlEnd + 1, element);
        }
    });
    return draft.finish();
}

const hasMedia = (text: string) => text.includes('![') || text.includes('!(');

export const video: Rule = {
    name: 'video',
    mayMatch: hasMedia,
    process: (html, context) =>
        replaceMedia(html, context, ({source, label, attributes, isVideo}) =>
            isVideo ? `<video data-ledgerra-source="${source}"${attributes}>${label}</video>` : undefined,
        ),
};

export const image: Rule = {
    name: 'image',
    mayMatch: hasMedia,
    process: (html, context) =>
        replaceMedia(html, context, ({source, label, attributes}) => {
            // Without a label there is no alt at all, and the way back to markdown gives
            // "!(address)" again.
            const alt = label ? ` alt="${label}"` : '';
            return `<img src="${source}"${alt}${attributes}${context.shouldKeepRawInput ? '' : ' '}/>`;
        }),
};

/** "[label](target)", for one kind of target. */
function createLabeledLinkRule(name: string, findTargetEnd: (text: string, start: number) => number, toAttributes: (target: string) => string): Rule {
    return {
        name,
        mayMatch: hasLabel,
        process(html, context) {
            const draft = new Draft(html);
            const {text} = draft;
            draft.forEach('](', (labelEnd) => {
                // The label is settled first, and the target is searched only if there is one. The
                // rules made here differ just in how they find the end of the target and what
                // attributes they write.
                const start = findLabelStart(draft, labelEnd);
                const targetEnd = start < 0 ? -1 : findTargetEnd(text, labelEnd + 2);
                const label = text[targetEnd] === ')' ? draft.slice(start + 1, labelEnd) : '';
                // A link can't hold another link or run over a line break, and a blank label would
                // leave nothing to click.
                if (!label.trim() || /\n|<a /.test(label)) {
                    return;
                }
                const target = text.slice(labelEnd + 2, targetEnd);
                // A label that is an address itself gets no emphasis, as "_" or "~" may belong to
                // it. Other labels get it now, because the emphasis rules don't look into the link
                // later.
                const isAddress = findURLEnd(label, 0, 'loose') === label.length || findEmailEnd(label, 0) === label.length;
                const shown = isAddress ? label : emphasize(label, context);
                const anchor = context.shouldKeepRawInput
                    ? `<a ${toAttributes(target)} data-raw-href="${target}" data-link-variant="labeled">[${shown}](${target})</a>`
                    : `<a ${toAttributes(target)}>${shown}</a>`;
                draft.replace(start, targetEnd + 1, anchor);
            });
            return draft.finish();
        },
    };
}

const toLinkAttributes = (url: string) => `href="${sanitizeURL(url)}" ${LINK_ATTRIBUTES}`;

/** A file that was sent with the edited message. */
export const attachmentLink: Rule = {
    name: 'attachmentLink',
    mayMatch: hasLabel,
    process(html, {extras}) {
        // Only an edited message brings a cache, so all others skip the search.
        if (!getAttributeCache(extras).attrCache) {
            return html;
        }
        const draft = new Draft(html);
        draft.forEach('](', (labelEnd) => {
            const start = findLabelStart(draft, labelEnd);
            const end = start < 0 ? -1 : findCachedTargetEnd(draft.text, labelEnd + 2, extras);
            const url = draft.text[end] === ')' ? draft.slice(labelEnd + 2, end) : '';
            const attributes = getCachedAttributes(url, extras);
            // The cache also holds the attributes of pictures and videos. Only an entry with the
            // attachment's source makes a file link; the rest is left to the link rule, which runs
            // later.
            if (attributes?.includes(CONST.ATTACHMENT_SOURCE_ATTRIBUTE) && !draft.slice(start, labelEnd).includes('\n')) {
                draft.replace(start, end + 1, `<a href="${url}" ${attributes}>${draft.slice(start + 1, labelEnd)}</a>`);
            }
        });
        return draft.finish();
    },
};

export const link = createLabeledLinkRule('link', (text, start) => findURLEnd(text, start, 'loose'), toLinkAttributes);

export const email = createLabeledLinkRule(
    'email',
    (text, start) => findEmailEnd(text, text.startsWith(MAILTO, start) ? start + MAILTO.length : start),
    (target) => `href="${target.startsWith(MAILTO) ? '' : MAILTO}${target}"`,
);

/**
 * Marks only where an address may be: at a scheme, or at a dot with two letters behind it. It
 * keeps its place between searches, which autolink sets by hand.
 */
const URL_SIGN = /https?:\/\/|\.[a-z]{2}/gi;
const HOST_CHARACTER = /[a-z\d.-]/i;
const HOST_REST = /[a-z\d.-]*/iy;
/**
 * The limit also keeps the look ahead short in a long run of such characters.
 */
const REST_OF_LOCAL_PART = /[\w.+%'-]{0,64}/y;

/** Back from a dot to the first letter of its domain name. "..." before a name is not part of it. */
function findHostStart({text, position}: Draft, dot: number): number {
    let start = dot;
    // Dots and hyphens left at the front are skipped afterwards. In "So...example.com" the start
    // is the "e" of "example".
    while (start > position && HOST_CHARACTER.test(text.charAt(start - 1)) && !text.startsWith('..', start - 1)) {
        start--;
    }
    return skip(/[.-]*/y, text, start);
}

const END_OF_SENTENCE = '.,;:!?';

/** Back over the given signs, but for the ";" of an escaped "&". */
function cutSigns(text: string, start: number, end: number, signs: string): number {
    const trimmedEnd = trimEnd(text, start, end, signs);
    // If the last sign taken off was the ";" of "&amp;", it is put back, as half an entity would
    // change the address.
    return text.startsWith('&amp;', trimmedEnd - '&amp'.length) ? trimmedEnd + 1 : trimmedEnd;
}

/** Leaves the punctuation after an address to the sentence. Other signs may mean something in a query or a fragment, and stay there. */
function cutPunctuation(text: string, start: number, end: number): number {
    // Without a query or a fragment the full set of signs is cut, and that is the result.
    const trimmedEnd = cutSigns(text, start, end, SPECIAL_CHARS_TO_REMOVE);
    if (!/[?#]/.test(text.slice(start, trimmedEnd))) {
        return trimmedEnd;
    }
    const openingMark = text.charAt(start - 1);
    // If a "*" stands right before the address and again among the signs just cut, the address
    // ends before that second one. The pair is then still there for the bold rule, which runs
    // later.
    const closingMark = /[*_~]/.test(openingMark) ? text.slice(trimmedEnd, end).indexOf(openingMark) : -1;
    return cutSigns(text, start, closingMark < 0 ? end : trimmedEnd + closingMark, END_OF_SENTENCE);
}

/** Whether what looks like a domain name is a piece of a longer word or of an e-mail address. */
function isPartOfWord(text: string, start: number, hostEnd: number): boolean {
    const before = text[start - 1];
    const isJoined = before === '@' || isLetterOrDigit(before) || (before === '_' && (text[start - 2] === HIDDEN || isLetterOrDigit(text[start - 2])));
    return isJoined || text[skip(REST_OF_LOCAL_PART, text, hostEnd)] === '@';
}

/** The address without a scheme that a dot belongs to, if any, and where the search goes on. */
function findAddressAround(draft: Draft, dot: number): {start: number; end: number; next: number} {
    const {text} = draft;
    const start = findHostStart(draft, dot);
    const hostEnd = skip(HOST_REST, text, dot);
    // The name may run into the scheme of the next address.
    const schemeLength = text.startsWith('://', hostEnd) ? (/https?$/i.exec(text.slice(dot, hostEnd))?.[0].length ?? 0) : 0;
    const next = hostEnd - schemeLength;
    // The host pattern has taken the plain letters and digits already, so a letter found here is
    // one that a host typed in this way can't hold, and the word is refused.
    const isRefused = isPartOfWord(text, start, hostEnd) || isLetterOrDigit(text[hostEnd]);
    return {start, end: isRefused ? -1 : findURLEnd(schemeLength ? text.slice(0, next) : text, start, 'strict'), next};
}

export const autolink: Rule = {
    name: 'autolink',
    mayMatch: (text) => /\.[a-z]{2}|:\/\//i.test(text),
    process(html) {
        const draft = new Draft(html);
        const {text} = draft;
        // The expression is shared by all calls, so each starts it from the front.
        URL_SIGN.lastIndex = 0;
        for (let sign = URL_SIGN.exec(text); sign; sign = URL_SIGN.exec(text)) {
            const {index} = sign;
            const {start, end, next} =
                text[index] === '.' ? findAddressAround(draft, index) : {start: index, end: findURLEnd(text, index, 'strict'), next: URL_SIGN.lastIndex};
            if (end > 0) {
                const url = text.slice(start, cutPunctuation(text, start, end));
                draft.replace(start, start + url.length, `<a ${toLinkAttributes(url)}>${url}</a>`);
            }
            // After a link the search goes on where the replaced text ends, so the punctuation
            // that was cut off is looked at again. Otherwise it goes on at next, which lies behind
            // the sign, and so the loop can't stand still.
            URL_SIGN.lastIndex = end > 0 ? draft.position : next;
        }
        return draft.finish();
    },
};
