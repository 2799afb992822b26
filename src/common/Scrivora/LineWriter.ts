type Line = {quoteDepth: number; text: string};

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
        return this.waitingMarks.at(-1) ?? this.line?.text.slice(-1) ?? '';
    }

    get isAtLineStart(): boolean {
        return !this.line?.text;
    }

    /** Adds to the current line, whatever the text holds. */
    write(text: string): void {
        const line = this.openLine();
        const words = text.trimStart();
        if (!words) {
            line.text += text;
            return;
        }
        line.text += text.slice(0, text.length - words.length) + this.waitingMarks.join('') + words;
        this.waitingMarks = [];
        this.lastLineWithWords = line;
    }

    /** Takes a text off the end of the line, if it stands there. */
    takeBack(text: string): boolean {
        const line = this.openLine();
        const isAtEnd = line.text.endsWith(text);
        if (isAtEnd) {
            line.text = line.text.slice(0, -text.length);
        }
        return isAtEnd;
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
        if (this.line && !this.line.text) {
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
            const words = line.text.trimEnd();
            line.text = words + mark + line.text.slice(words.length);
        }
    }

    finish(): string {
        return this.lines.map(({quoteDepth, text}) => (quoteDepth ? `${'>'.repeat(quoteDepth)} ${text}` : text)).join('\n');
    }

    private openLine(): Line {
        if (!this.line) {
            this.line = {quoteDepth: this.quoteDepth, text: ''};
            this.lines.push(this.line);
        }
        return this.line;
    }
}
