/*
 * Builds markdown while the HTML is read once from front to back. readHTML asks handle about the
 * elements it doesn't settle itself, and the answer either takes the content in one piece or lets
 * it be written and adds what is needed at the end. The marks that are open sit in a set, which
 * tells nested elements what not to write again. Attributes that markdown can't show go to the
 * caching function in the extras, keyed by address, for the rules that make HTML of the text
 * again.
 */
import {CONST} from '@/CONST';
import {escapeText} from '../htmlEntities';
import {sanitizeURL} from '../urlScanner';
import {LineWriter} from './LineWriter';
import {type Attributes, type Handling, isBlock, readHTML} from './readHTML';
import {FENCE} from './rules/code';
import {HEADING_MARK, MAX_QUOTE_DEPTH} from './rules/lines';
import {getAttributeCache, MAILTO} from './rules/links';
import type {ConverterLog, Extras} from './types';

/**
 * Bold is left out, since a style can overrule the element's name there; isBold decides it.
 */
const MARKS = new Map([
    ['em', '_'],
    ['i', '_'],
    ['del', '~'],
    ['s', '~'],
    ['strike', '~'],
]);

/** A style holds over the element's name: some editors put a `b` of normal weight around all that is copied from them. */
function isBold(tag: string, {style = ''}: Attributes): boolean {
    // With a weight in the style the name no longer counts: a "b" with "font-weight: normal;" gets
    // no mark, and a "span" with "font-weight: 700;" gets one.
    if (/\bfont-weight:\s*(?:\d|bold|normal)/.test(style)) {
        return /font-weight:(?:bold|700);/.test(style.replace(/\s/g, ''));
    }
    return tag === 'b' || tag === 'strong';
}

class MarkdownWriter extends LineWriter {
    /** Markdown has no bold within bold, and no link within a link. */
    private readonly openMarks = new Set<string>();

    private readonly extras: Extras;

    constructor(extras: Extras) {
        super();
        this.extras = extras;
    }

    /**
     * Returning undefined lets readHTML go on with the content, and end the lines around it if the
     * element is a block. Any other answer takes over that duty, so the methods for blocks end
     * their lines themselves.
     */
    handle(tag: string, attributes: Attributes): Handling {
        switch (tag) {
            case 'a':
                // The attributes of an attachment are cached under its address, because
                // attachmentLink recognises the file by them when the markdown is converted again.
                if (attributes.href && attributes[CONST.ATTACHMENT_SOURCE_ATTRIBUTE]) {
                    this.cacheAttributes(attributes.href, attributes, 'href');
                }
                return attributes.href ? this.link(attributes.href) : undefined;
            case 'img':
                this.media(attributes.alt ?? '', attributes, 'src');
                return undefined;
            case 'video':
                return {onText: (label) => this.media(label, attributes, attributes['data-ledgerra-source'] ? 'data-ledgerra-source' : 'src')};
            case 'code':
                // Blank code gets no backticks, as inlineCodeBlock would leave them standing as
                // text.
                return {onText: (code) => this.writeLines(code.trim() ? `\`${code}\`` : code)};
            case 'pre':
                return {onText: (code) => this.codeBlock(code)};
            case 'h1':
                return this.heading();
            case 'blockquote':
                return this.quote();
            default:
                return this.emphasis(tag, attributes);
        }
    }

    private emphasis(tag: string, attributes: Attributes): Handling {
        const isInline = !isBlock(tag, attributes);
        // One element may need two marks: an "em" with a bold style gives "*" and "_", written as
        // "*_word_*". A mark that is open already is left out here, so this element doesn't close
        // it either.
        const marks = [isBold(tag, attributes) ? '*' : '', MARKS.get(tag) ?? ''].filter((mark) => mark && !this.openMarks.has(mark));
        if (!marks.length) {
            return undefined;
        }
        const endBlock = () => isInline || this.endLine();
        endBlock();
        for (const mark of marks) {
            this.openMarks.add(mark);
            this.openMark(mark);
        }
        const onEnd = () => {
            // Closed in reverse, so that the inner pair lies within the outer one.
            for (const mark of marks.toReversed()) {
                this.openMarks.delete(mark);
                this.closeMark(mark);
            }
            endBlock();
        };
        return {onEnd};
    }

    /** Also an address that was linked by itself gets brackets: taking them away is how one takes the link away. */
    private link(href: string): Handling {
        if (this.openMarks.has('[')) {
            return undefined;
        }
        // With brackets it would be read as a picture.
        if (this.lastCharacter === '!' && !href.startsWith(MAILTO)) {
            return {onText: (label) => this.write(sanitizeURL(label) === href ? label : ` [${label}](${href})`)};
        }
        // The rules match the marks in a label apart from those around the link. So the outer
        // marks are put aside, which lets a bold word in a label have its own "*" within bold
        // text, and they come back at the end. The "[" in the set refuses a nested link meanwhile.
        const outerMarks = [...this.openMarks];
        this.openMarks.clear();
        this.openMarks.add('[');
        this.write('[');
        const onEnd = () => {
            this.openMarks.clear();
            for (const mark of outerMarks) {
                this.openMarks.add(mark);
            }
            const address = href.startsWith(MAILTO) ? href.slice(MAILTO.length) : undefined;
            if (address && this.takeBack(`[${address}`)) {
                this.write(address);
            } else {
                this.write(`](${href})`);
            }
        };
        return {onEnd};
    }

    private media(label: string, attributes: Attributes, sourceName: string): void {
        const source = attributes[sourceName];
        if (!source) {
            this.write(label);
            return;
        }
        this.cacheAttributes(source, attributes, sourceName);
        this.write(label ? `![${label}](${source})` : `!(${source})`);
    }

    private cacheAttributes(source: string, attributes: Attributes, sourceName: string): void {
        // The source and the label stand in the markdown itself. The name is checked because the
        // pairs are later put into a tag just as they are joined here; for the same reason the
        // values, which the parser has decoded, are escaped again.
        const others = Object.entries(attributes).filter(([name]) => name !== sourceName && name !== 'alt' && /^[\w-]+$/.test(name));
        if (others.length) {
            getAttributeCache(this.extras).attrCachingFn?.(source, others.map(([name, value = '']) => `${name}="${escapeText(value)}"`).join(' '));
        }
    }

    private codeBlock(code: string): void {
        // codeFence accepts a fence only when it fills its line, so nothing may stand before the
        // first or after the last.
        this.endLine();
        this.writeLines(`${FENCE}\n${code}\n${FENCE}`);
        this.endLine();
    }

    private heading(): Handling {
        this.endLine();
        this.write(HEADING_MARK);
        return {onEnd: () => this.endLine()};
    }

    private quote(): Handling {
        // A quote beyond the limit adds no level. Its text goes on at the deepest one, on lines of
        // its own.
        if (this.quoteDepth === MAX_QUOTE_DEPTH) {
            return undefined;
        }
        this.startQuote();
        return {onEnd: () => this.endQuote()};
    }
}

export function htmlToMarkdown(html: string, extras: Extras, log: ConverterLog): string {
    // The writer collects the output and the open marks, so each conversion needs a new one.
    const writer = new MarkdownWriter(extras);
    return readHTML(html, writer, extras, log, (tag, attributes) => writer.handle(tag, attributes));
}
