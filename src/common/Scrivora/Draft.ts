import {skip} from '../urlScanner';

/** Signs in a draft's `text`. An escaped text holds none of the first three, so nobody can type them. */
export const OPENING_TAG = '<';
export const CLOSING_TAG = '>';
export const HIDDEN = '"';
export const BLOCK_EDGE = '\f';

const FINISHED_ELEMENTS: ReadonlySet<string> = new Set(['pre', 'code', 'a', 'video', 'mention-user', 'mention-here', 'mention-report', 'mention-short']);
const BLOCKS: ReadonlySet<string> = new Set(['pre', 'blockquote', 'h1']);
const TAG_NAME = /[a-z][a-z\d-]*/iy;
const LETTER_OR_DIGIT = /[\p{L}\p{N}]/u;

export const isLetterOrDigit = (character: string | undefined): boolean => !!character && LETTER_OR_DIGIT.test(character);

function hideMarkup(html: string, finishedElements: ReadonlySet<string>): string {
    let text = '';
    let copied = 0;
    for (let start = html.indexOf('<'); start >= 0; start = html.indexOf('<', Math.max(start + 1, copied))) {
        const isClosing = html[start + 1] === '/';
        const nameStart = start + (isClosing ? 2 : 1);
        const name = html.slice(nameStart, skip(TAG_NAME, html, nameStart));
        if (!name) {
            continue;
        }
        let end = html.indexOf('>', start) + 1 || html.length;
        let sign = isClosing ? CLOSING_TAG : OPENING_TAG;
        if (html[end - 2] === '/' || name === 'br') {
            sign = HIDDEN;
        } else if (!isClosing && finishedElements.has(name)) {
            const closingTag = html.indexOf(`</${name}>`, end);
            end = closingTag < 0 ? html.length : closingTag + name.length + '</>'.length;
            sign = HIDDEN;
        }
        text += html.slice(copied, start) + (BLOCKS.has(name) ? BLOCK_EDGE.repeat(end - start) : sign + HIDDEN.repeat(end - start - 1));
        copied = end;
    }
    return text + html.slice(copied);
}

/** HTML while one rule works on it, from left to right. */
export class Draft {
    /** What the rule searches: as long as the HTML, but with tags and finished elements blacked out, so that nothing is found in them. */
    readonly text: string;

    /** The end of the last replacement. */
    position = 0;

    private readonly html: string;

    private output = '';

    constructor(html: string, finishedElements = FINISHED_ELEMENTS) {
        this.html = html;
        this.text = hideMarkup(html, finishedElements);
    }

    slice(start: number, end: number): string {
        return this.html.slice(start, end);
    }

    replace(start: number, end: number, replacement: string): void {
        this.output += this.html.slice(this.position, start) + replacement;
        this.position = end;
    }

    wrap(start: number, end: number, tag: string): void {
        this.replace(start, end, `<${tag}>${this.slice(start, end)}</${tag}>`);
    }

    /** Visits each place of a mark that no replacement has taken. */
    forEach(mark: string, visit: (index: number) => void): this {
        for (let index = this.text.indexOf(mark); index >= 0; index = this.text.indexOf(mark, Math.max(index + 1, this.position))) {
            visit(index);
        }
        return this;
    }

    forEachLine(visit: (start: number, end: number) => void): this {
        for (let start = 0; start <= this.text.length; ) {
            const lineBreak = this.text.indexOf('\n', start);
            const end = lineBreak < 0 ? this.text.length : lineBreak;
            visit(start, end);
            start = end + 1;
        }
        return this;
    }

    finish(): string {
        return this.output + this.html.slice(this.position);
    }
}
