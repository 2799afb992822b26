/*
 * Builds spreadsheet files in memory from rows of texts, so that a reader can be tried on the
 * different ways in which one table may be saved. The workbook builders zip a few XML parts, which
 * name each other through relationship ids. The exported form wraps each text in a cell element
 * and hands the rows to the raw builder, which writes them unescaped. Delimited text comes out as
 * a string, which the two encoders can turn into bytes.
 */
import {strToU8, zipSync} from 'fflate';

/** The same few categories as different programs save them. */
export const CATEGORY_CELLS = [
    ['Category', 'GL Code', 'Enabled'],
    ['Zürich: Reise', '4000', 'true'],
    ['50% a/b', '0042', 'false'],
    ['constructor', '', 'true'],
    ['Two\nlines', '7', 'true'],
];

type Cells = ReadonlyArray<readonly string[]>;

/**
 * The ampersand goes first: after the others, it would turn the `&lt;` made from `<` into
 * `&amp;lt;`.
 */
const escapeXML = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');
const HEAD = '<?xml version="1.0" encoding="UTF-8" standalone="yes"?>\r\n';
const MAIN = 'http://schemas.openxmlformats.org/spreadsheetml/2006/main';
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const PACKAGE = 'http://schemas.openxmlformats.org/package/2006/relationships';
/**
 * Column 0 is A and 25 is Z; beyond that the result is no longer a letter.
 */
const getLetter = (column: number) => String.fromCharCode(65 + column);

/** With a list of texts that cells point to, styles, phonetic notes, and a second sheet that comes first in the folder. */
export function buildOfficeWorkbook(cells: Cells): Uint8Array {
    // Each different text is listed once, and its index here is what a cell of type `s` holds, so
    // `items` must keep this order.
    const texts = [...new Set(cells.flat())];
    const places = new Map(texts.map((text, place) => [text, place]));
    const items = texts.map((text) => {
        const half = Math.ceil(text.length / 2);
        const runs = [text.slice(0, half), text.slice(half)].map((run) => `<r><rPr><b/></rPr><t xml:space="preserve">${escapeXML(run)}</t></r>`);
        // Texts over 8 characters are split into two bold runs that a reader must join:
        // "constructor" becomes "constr" and "uctor". The phonetic SPOKEN beside them is no part
        // of the cell's text.
        return text.length > 8 ? `<si>${runs.join('')}<rPh sb="0" eb="1"><t>SPOKEN</t></rPh></si>` : `<si><t>${escapeXML(text)}</t></si>`;
    });
    const rows = cells.map((row, rowIndex) => {
        const written = row.map((text, column) => {
            // Cells stand on odd rows with an empty row after each, so the third row of `cells`
            // begins at A5. Readers that count rows instead of reading addresses will differ.
            const address = `r="${getLetter(column)}${rowIndex * 2 + 1}" s="1"`;
            // Booleans become 1 or 0. Whole numbers without a leading zero, such as 4000, get a
            // formula whose stored value differs from its sum, so the reader must take `v`. "0042"
            // stays a shared text and keeps its zeros, and an empty text leaves a cell without a
            // value.
            return text === 'true' || text === 'false'
                ? `<c ${address} t="b"><v>${text === 'true' ? 1 : 0}</v></c>`
                : text && /^[1-9]\d*$/.test(text)
                  ? `<c ${address}><f>SUM(1,2)</f><v>${text}</v></c>`
                  : text
                    ? `<c ${address} t="s"><v>${places.get(text)}</v></c>`
                    : `<c ${address}/>`;
        });
        return `<row r="${rowIndex * 2 + 1}" spans="1:3">${written.join('')}</row><row r="${rowIndex * 2 + 2}"/>`;
    });
    // The workbook lists "A & B" first, but its rId2 leads to sheet2.xml, while sheet1.xml holds a
    // lone 1. Only following the relationships finds the right sheet.
    return zipSync({
        'xl/workbook.xml': strToU8(
            `${HEAD}<workbook xmlns="${MAIN}" xmlns:r="${OFFICE}"><sheets><sheet name="A &amp; B" sheetId="7" r:id="rId2"/><sheet name="Other" sheetId="1" r:id="rId1"/></sheets></workbook>`,
        ),
        'xl/_rels/workbook.xml.rels': strToU8(
            `${HEAD}<Relationships xmlns="${PACKAGE}"><Relationship Id="rId1" Type="${OFFICE}/worksheet" Target="worksheets/sheet1.xml"/><Relationship Id="rId2" Type="${OFFICE}/worksheet" Target="worksheets/sheet2.xml"/><Relationship Id="rId3" Type="${OFFICE}/sharedStrings" Target="sharedStrings.xml"/></Relationships>`,
        ),
        'xl/sharedStrings.xml': strToU8(`${HEAD}<sst xmlns="${MAIN}" count="${texts.length}">${items.join('')}</sst>`),
        'xl/worksheets/sheet1.xml': strToU8(`${HEAD}<worksheet xmlns="${MAIN}"><sheetData><row r="1"><c r="A1"><v>1</v></c></row></sheetData></worksheet>`),
        'xl/worksheets/sheet2.xml': strToU8(
            `${HEAD}<worksheet xmlns="${MAIN}"><cols><col min="1" max="3" width="20"/></cols><sheetData>${rows.join('')}</sheetData><pageMargins left="0.7"/></worksheet>`,
        ),
    });
}

/** As accounting programs write them: prefixed names, texts in their cells, no addresses, absolute paths, nothing packed. */
export function buildExportedWorkbook(cells: Cells): Uint8Array {
    // A line break is written as `_x000D_` and a newline, the format's escape for a carriage
    // return, so "Two\nlines" reads back with both characters until the reader evens them out.
    return buildRawWorkbook(
        cells.map((row) => row.map((text) => `<x:c t="inlineStr"><x:is><x:t>${escapeXML(text).replaceAll('\n', '_x000D_\n')}</x:t></x:is></x:c>`)),
    );
}

/** @param cells the elements themselves */
export function buildRawWorkbook(cells: Cells, settings = ''): Uint8Array {
    // Cells go in as they stand, so callers must escape texts themselves and use the `x:` prefix
    // declared on the worksheet.
    const rows = cells.map((row) => `<x:row>${row.join('')}</x:row>`);
    return zipSync(
        {
            'xl/workbook.xml': strToU8(
                `<x:workbook xmlns:x="${MAIN}"><x:sheets><x:sheet xmlns:d="${OFFICE}" d:id="R1" sheetId="1" name="S" /></x:sheets>${settings}</x:workbook>`,
            ),
            'xl/_rels/workbook.xml.rels': strToU8(
                `<Relationships xmlns="${PACKAGE}"><Relationship Type="${OFFICE}/worksheet" Target="/xl/Sheets/Data.xml" Id="R1" /></Relationships>`,
            ),
            'xl/Sheets/Data.xml': strToU8(`<x:worksheet xmlns:x="${MAIN}"><x:sheetData>${rows.join('')}</x:sheetData></x:worksheet>`),
        },
        {level: 0},
    );
}

export function buildText(cells: Cells, separator: string, lineEnd = '\r\n'): string {
    // Quotes are put only around cells holding the separator, a quote or a newline, and inner
    // quotes are doubled: `a"b` becomes `"a""b"`. The same cell may thus be quoted with one
    // separator and bare with another.
    const write = (cell: string) => (cell.includes(separator) || /["\n]/.test(cell) ? `"${cell.replaceAll('"', '""')}"` : cell);
    return cells.map((row) => row.map(write).join(separator) + lineEnd).join('');
}

/** Western letters only. */
export const toWindows1252 = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

export function toUTF16(text: string, hasMark = true): Uint8Array {
    // Units are laid out in the machine's own byte order, usually low byte first, where the mark
    // becomes FF FE. Without the mark, the reader has to find out the encoding by itself.
    const units = Uint16Array.from(`${hasMark ? '\uFEFF' : ''}${text}`, (letter) => letter.charCodeAt(0));
    return new Uint8Array(units.buffer);
}

/** A small workbook whose sheet unpacks to more than may be, all blanks. */
export function buildBomb(claimedSize?: number): Uint8Array {
    const bomb = zipSync({
        'xl/workbook.xml': strToU8(`<workbook xmlns:r="${OFFICE}"><sheets><sheet r:id="a"/></sheets></workbook>`),
        'xl/_rels/workbook.xml.rels': strToU8('<Relationships><Relationship Id="a" Type="x/worksheet" Target="sheet.xml"/></Relationships>'),
        'xl/sheet.xml': new Uint8Array(120_000_000).fill(0x20),
    });
    // The last entry of the archive's list tells the size.
    const view = new DataView(bomb.buffer, bomb.byteOffset, bomb.byteLength);
    // The closing record takes 22 bytes when the archive has no comment, and the list's offset
    // stands at its byte 16, hence 6 from the end.
    const listStart = view.getUint32(bomb.length - 6, true);
    // Without a claimed size the loop never runs and the true size stays; 0 counts as a claim. The
    // sheet must remain the third file above, since entry 2 is the one changed.
    for (let at = listStart, entry = 0; claimedSize !== undefined && entry < 3; entry += 1) {
        if (entry === 2) {
            view.setUint32(at + 24, claimedSize, true);
        }
        // An entry is 46 fixed bytes followed by its name, extra field and comment, whose lengths
        // stand at 28, 30 and 32.
        at += 46 + view.getUint16(at + 28, true) + view.getUint16(at + 30, true) + view.getUint16(at + 32, true);
    }
    return bomb;
}
