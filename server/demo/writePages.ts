/*
 * Lays out plain text on a `Paper`, a new page for each entry, with long lines wrapped to the
 * inner width.
 */
import {INNER_WIDTH, MARGIN, Paper} from '../files/paper/Paper';

const HEADING = {size: 24, isBold: true};
const TEXT = {size: 13};

/** A PDF of A4 pages, each a heading and its lines. */
export function writePages(pages: ReadonlyArray<readonly string[]>): Uint8Array {
    const paper = new Paper(pages[0]?.[0] ?? '', 'en');
    for (const [heading = '', ...lines] of pages) {
        paper.turnPage();
        // The lines start 30 below the height that `write` returns for the heading.
        const below = paper.write(paper.wrap(heading, INNER_WIDTH, HEADING), MARGIN, MARGIN, HEADING) + 30;
        paper.write(
            lines.flatMap((line) => paper.wrap(line, INNER_WIDTH, TEXT)),
            MARGIN,
            below,
            TEXT,
        );
    }
    return paper.finish();
}
