import {lightTheme} from '@/styles/themes/light';
import type {Locale} from '@/types';
import {BOTTOM, INNER_WIDTH, MARGIN, Paper, type TextLook} from './Paper';

const {border: LINE, iconSuccessFill: ACCENT, textSupporting: SOFT} = lightTheme;
const COLUMN_GAP = 14;
const FACTS_IN_ROW = 3;
const NAME: TextLook = {size: 8.5, color: SOFT};
const NOTE: TextLook = {size: 8.5, color: SOFT};
const TITLE: TextLook = {size: 22, isBold: true};
const SUM_WIDTH = 240;
const ROW_LINE = 14;
const MOST_LINES_TOGETHER = 20;

/** `note` stands below the text, in small letters. */
export type Cell = {text: string; note?: string};

/** A paper about money: whose it is, what it is about, a table and its sums. */
export type Sheet = {
    locale: Locale;
    title: string;
    sender: Cell;
    facts: ReadonlyArray<Cell & {name: string}>;
    /** `share` of the width. Amounts stand on the right. */
    columns: ReadonlyArray<{name: string; share: number; isAmount?: boolean}>;
    rows: ReadonlyArray<readonly Cell[]>;
    sums: ReadonlyArray<{name: string; amount: string; isMain?: boolean}>;
};

/** The title on the left, the sender on the right. */
function writeHead(paper: Paper, {title, sender}: Sheet): number {
    const [wide, narrow] = [INNER_WIDTH * 0.6, INNER_WIDTH * 0.35];
    const right = MARGIN + INNER_WIDTH;
    paper.fill(MARGIN, MARGIN - 16, 36, 4, ACCENT);
    const left = paper.write(paper.wrap(title, wide, TITLE), MARGIN, MARGIN, TITLE);
    const senderLook: TextLook = {size: 12, isBold: true, isRight: true};
    const below = paper.write(paper.wrap(sender.text, narrow, senderLook), right, MARGIN + 5, senderLook);
    return Math.max(left, sender.note ? paper.write(paper.wrap(sender.note, narrow, NOTE), right, below, {...NOTE, isRight: true}) : below) + 22;
}

function writeFacts(paper: Paper, facts: Sheet['facts'], top: number): number {
    const width = (INNER_WIDTH - COLUMN_GAP * (FACTS_IN_ROW - 1)) / FACTS_IN_ROW;
    let y = top;
    for (let first = 0; first < facts.length; first += FACTS_IN_ROW) {
        const ends = facts.slice(first, first + FACTS_IN_ROW).map(({name, text, note}, index) => {
            const x = MARGIN + index * (width + COLUMN_GAP);
            const below = paper.write(paper.wrap(text, width), x, paper.write([name], x, y, NAME) + 1);
            return note ? paper.write(paper.wrap(note, width, NOTE), x, below, NOTE) : below;
        });
        y = Math.max(...ends) + 14;
    }
    return y + 8;
}

/** As a table, whose heads stand on each page. */
function writeTable(paper: Paper, {columns, rows}: Sheet, top: number): number {
    const shares = columns.reduce((sum, {share}) => sum + share, 0);
    const free = INNER_WIDTH - COLUMN_GAP * (columns.length - 1);
    let left = MARGIN;
    const places = columns.map(({name, share, isAmount}) => {
        const width = (free * share) / shares;
        const place = {name, width, isRight: isAmount, x: isAmount ? left + width : left};
        left += width + COLUMN_GAP;
        return place;
    });
    const writeHeads = (y: number) => {
        const below = Math.max(...places.map(({name, x, isRight, width}) => paper.write(paper.wrap(name, width, NAME), x, y, {...NAME, isRight})));
        paper.fill(MARGIN, below + 4, INNER_WIDTH, 1, SOFT);
        return below + 12;
    };
    let y = writeHeads(top);
    const turnPageBefore = (height: number) => {
        if (y + height > BOTTOM) {
            paper.turnPage();
            y = writeHeads(MARGIN);
        }
    };
    for (const row of rows) {
        const cells = places.map(({width}, index) => {
            const {text = '', note} = row[index] ?? {};
            const lines = paper.wrap(text, width).map((line) => ({line, look: {} as TextLook}));
            return note ? [...lines, ...paper.wrap(note, width, NOTE).map((line) => ({line, look: NOTE}))] : lines;
        });
        const count = Math.max(...cells.map((lines) => lines.length));
        // Only a row that no page could hold is torn apart.
        turnPageBefore(Math.min(count, MOST_LINES_TOGETHER) * ROW_LINE);
        for (let number = 0; number < count; number += 1) {
            turnPageBefore(ROW_LINE);
            for (const [index, {x, isRight}] of places.entries()) {
                const {line, look} = cells[index]?.[number] ?? {};
                if (line) {
                    paper.write([line], x, y, {...look, isRight});
                }
            }
            y += ROW_LINE;
        }
        paper.fill(MARGIN, y + 5, INNER_WIDTH, 0.5, LINE);
        y += 12;
    }
    return y + 4;
}

function writeSums(paper: Paper, sums: Sheet['sums'], top: number): void {
    const right = MARGIN + INNER_WIDTH;
    let y = top;
    if (y + sums.length * 22 > BOTTOM) {
        paper.turnPage();
        y = MARGIN;
    }
    for (const {name, amount, isMain} of sums) {
        const look: TextLook = isMain ? {size: 13, isBold: true} : {};
        paper.write([name], right - SUM_WIDTH, y, look);
        y = paper.write([amount], right, y, {...look, isRight: true}) + 5;
    }
}

export function writeSheet(sheet: Sheet): Uint8Array {
    const paper = new Paper(sheet.title, sheet.locale);
    paper.turnPage();
    writeSums(paper, sheet.sums, writeTable(paper, sheet, writeFacts(paper, sheet.facts, writeHead(paper, sheet))));
    return paper.finish();
}
