/** Pieces of a text that is changed only near its end. Looking at the end of one long string would put it together anew each time. */
class GrowingText {
    /** None of them is empty. */
    private readonly pieces: string[] = [];

    get isEmpty(): boolean {
        return this.pieces.length === 0;
    }

    get lastCharacter(): string {
        return this.pieces.at(-1)?.slice(-1) ?? '';
    }

    add(...pieces: string[]): void {
        this.pieces.push(...pieces.filter(Boolean));
    }

    /** Takes a text off the end, if it stands there. */
    takeBack(text: string): boolean {
        let rest = text;
        let index = this.pieces.length;
        while (rest && index > 0) {
            const piece = this.pieces[--index] ?? '';
            const shared = Math.min(piece.length, rest.length);
            if (piece.slice(-shared) !== rest.slice(-shared)) {
                return false;
            }
            rest = rest.slice(0, -shared);
            if (!rest) {
                this.pieces.length = index;
                this.add(piece.slice(0, -shared));
            }
        }
        return !rest;
    }

    /** Adds a mark behind the last word, before the blanks that follow it. */
    addToWords(mark: string): void {
        const index = this.pieces.findLastIndex((piece) => piece.trimEnd());
        const piece = this.pieces[index] ?? '';
        const words = piece.trimEnd();
        const blanks = [piece.slice(words.length), ...this.pieces.slice(index + 1)];
        this.pieces.length = Math.max(0, index);
        this.add(words, mark, ...blanks);
    }

    toString(): string {
        return this.pieces.join('');
    }
}

type Line = {quoteDepth: number; text: GrowingText};

/** Gathers text in lines, as the blocks and line breaks of HTML divide it. */
export class LineWriter {
    quoteDepth = 0;

    private readonly lines: Line[] = [];

    /** Absent after the end of a block: a new line begins only if something follows. */
    private line: Line | undefined;

    /** Opening marks that wait for their first word. */
    private waitingMarks: string[] = [];

    private lastLineWithWords: Line | undefined;

    get lastCharacter(): string {
        return this.waitingMarks.at(-1) ?? this.line?.text.lastCharacter ?? '';
    }

    get isAtLineStart(): boolean {
        return this.line?.text.isEmpty ?? true;
    }

    /** Adds to the current line, whatever the text holds. */
    write(text: string): void {
        const line = this.openLine();
        const words = text.trimStart();
        if (!words) {
            line.text.add(text);
            return;
        }
        line.text.add(text.slice(0, text.length - words.length), ...this.waitingMarks, words);
        this.waitingMarks = [];
        this.lastLineWithWords = line;
    }

    /** Takes a text off the end of the line, if it stands there. */
    takeBack(text: string): boolean {
        return this.openLine().text.takeBack(text);
    }

    writeLines(text: string): void {
        for (const [index, line] of text.split(/\r?\n/).entries()) {
            if (index > 0) {
                this.breakLine();
            }
            this.write(line);
        }
    }

    breakLine(): void {
        this.openLine();
        this.line = undefined;
        this.openLine();
    }

    /** At both ends of a block. An empty line that a line break has begun is left to what follows. */
    endLine(): void {
        if (this.line?.text.isEmpty) {
            this.lines.pop();
        }
        this.line = undefined;
    }

    startQuote(): void {
        this.endLine();
        this.quoteDepth++;
        this.openLine();
    }

    /** An empty last line belongs to the quote. */
    endQuote(): void {
        this.line = undefined;
        this.quoteDepth--;
    }

    /** Marks hug their words: blanks stay outside, and without words there are no marks. */
    openMark(mark: string): void {
        this.waitingMarks.push(mark);
    }

    closeMark(mark: string): void {
        const line = this.lastLineWithWords;
        if (this.waitingMarks.pop() === undefined && line) {
            line.text.addToWords(mark);
        }
    }

    finish(): string {
        return this.lines.map(({quoteDepth, text}) => (quoteDepth ? `${'>'.repeat(quoteDepth)} ${text}` : `${text}`)).join('\n');
    }

    private openLine(): Line {
        if (!this.line) {
            this.line = {quoteDepth: this.quoteDepth, text: new GrowingText()};
            this.lines.push(this.line);
        }
        return this.line;
    }
}
