import {PDFDocument} from '@napi-rs/canvas';
import {lightTheme} from '@/styles/themes/light';
import type {Locale} from '@/types';
import {findTypefaces} from './typefaces';

const PAGE = {width: 595, height: 842};
/** Of a line, in sizes of its letters. */
const LINE_HEIGHT = 1.45;

export const MARGIN = 56;
export const INNER_WIDTH = PAGE.width - 2 * MARGIN;
export const BOTTOM = PAGE.height - MARGIN - 20;

type Pen = ReturnType<PDFDocument['beginPage']>;

export type TextLook = {size?: number; isBold?: boolean; color?: string; isRight?: boolean};

/** Between these a line may end. "2026-12-28" is one. */
function listWords(text: string, locale: Locale): string[] {
    const words: string[] = [];
    for (const {segment} of new Intl.Segmenter(locale, {granularity: 'word'}).segment(text)) {
        const last = words.at(-1) ?? '';
        if (/\d[-/]\d/.test(last.slice(-2) + segment[0]) || (/\d$/.test(last) && /^[-/]$/.test(segment))) {
            words[words.length - 1] = last + segment;
        } else {
            words.push(segment);
        }
    }
    return words;
}

/** Pages of A4 that are written on from top to bottom, in points. */
export class Paper {
    private readonly document: PDFDocument;
    private page: Pen | undefined;
    private pageNumber = 0;

    constructor(
        private readonly title: string,
        private readonly locale: Locale,
    ) {
        this.document = new PDFDocument({title, creator: 'Ledgerra'});
    }

    turnPage(): void {
        this.endPage();
        this.page = this.document.beginPage(PAGE.width, PAGE.height);
        this.pageNumber += 1;
    }

    /** The lines that a text takes when it may be so wide. */
    wrap(text: string, width: number, look: TextLook = {}): string[] {
        const pen = this.takePen(text, look);
        const lines: string[] = [];
        let line = '';
        const add = (piece: string) => {
            if (line && pen.measureText((line + piece).trimEnd()).width > width) {
                lines.push(line.trimEnd());
                line = '';
            }
            line += line ? piece : piece.trimStart();
        };
        for (const word of listWords(text.replace(/\s+/g, ' ').trim(), this.locale)) {
            if (pen.measureText(word).width > width) {
                [...word].forEach(add);
            } else {
                add(word);
            }
        }
        return [...lines, line.trimEnd()];
    }

    /** One line below another, the first with its top at `y`. @returns where the next text goes */
    write(lines: readonly string[], x: number, y: number, look: TextLook = {}): number {
        const {size = 10, color = lightTheme.text, isRight} = look;
        for (const [index, line] of lines.entries()) {
            const pen = this.takePen(line, look);
            pen.fillStyle = color;
            pen.textAlign = isRight ? 'right' : 'left';
            pen.fillText(line, x, y + (index * LINE_HEIGHT + 1) * size);
        }
        return y + lines.length * LINE_HEIGHT * size;
    }

    fill(x: number, y: number, width: number, height: number, color: string): void {
        const pen = this.takePen('');
        pen.fillStyle = color;
        pen.fillRect(x, y, width, height);
    }

    finish(): Uint8Array {
        this.endPage();
        return this.document.close();
    }

    private endPage(): void {
        if (!this.page) {
            return;
        }
        if (this.pageNumber > 1) {
            const [y, look] = [PAGE.height - MARGIN, {size: 8.5, color: lightTheme.textSupporting}];
            this.write(this.wrap(this.title, INNER_WIDTH - 40, look).slice(0, 1), MARGIN, y, look);
            this.write([String(this.pageNumber)], MARGIN + INNER_WIDTH, y, {...look, isRight: true});
        }
        this.document.endPage();
    }

    private takePen(text: string, {size = 10, isBold}: TextLook = {}): Pen {
        if (!this.page) {
            throw new Error('There is no page to write on.');
        }
        this.page.font = `${isBold ? 700 : 400} ${size}px ${findTypefaces(text, this.locale)}`;
        // Otherwise letters are set for a screen, on whole points.
        this.page.textRendering = 'geometricPrecision';
        // Any spacing keeps letters such as "ffi" from being joined to one, which nobody could search for or copy.
        this.page.letterSpacing = '0.01px';
        return this.page;
    }
}
