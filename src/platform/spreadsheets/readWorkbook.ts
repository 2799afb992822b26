import {SSF} from '@e965/xlsx';
import {unquoteFormula} from '@/common/textMark';
import type {NumberedRow} from './NumberedRow';
import {MOST_COLUMNS, MOST_ROWS, SpreadsheetError} from './SpreadsheetError';
import {showNumber} from './showNumber';
import {listEntries, unpackEntry, type ZipEntry} from './unzip';

type Pause = () => Promise<void>;

/** In letters. No program writes longer ones, and looking for the end of one again and again would take for ever. */
const LONGEST_ELEMENT = 8_000_000;

const ENTITIES: Readonly<Record<string, string>> = {amp: '&', lt: '<', gt: '>', quot: '"', apos: "'"};

function getText(xml: string): string {
    if (!xml.includes('&') && !xml.includes('_x') && !xml.includes('\r')) {
        return xml;
    }
    return xml
        .replace(/&(?:#x([\da-f]+)|#(\d+)|(\w+));/gi, (whole, hex?: string, decimal?: string, name = '') =>
            hex || decimal ? String.fromCodePoint(hex ? Number.parseInt(hex, 16) : Number(decimal)) : (ENTITIES[name] ?? whole),
        )
        .replace(/_x([\da-f]{4})_/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)))
        .replace(/\r\n?/g, '\n');
}

/** Calls back with what stands between the tags of each such element. Elements of one name don't hold each other here. */
function eachElement(xml: string, name: string, onElement: (body: string, attributes: string) => void): void {
    const [opening, closing] = [`<${name}`, `</${name}>`];
    let at = xml.indexOf(opening);
    while (at >= 0) {
        const attributes = at + opening.length;
        const tagEnd = xml.indexOf('>', attributes);
        let end = attributes;
        // Another element's name may begin with this one
        if (/[\s/>]/.test(xml.charAt(attributes))) {
            const isEmpty = xml.charAt(tagEnd - 1) === '/';
            end = isEmpty ? tagEnd : xml.indexOf(closing, tagEnd);
            if (tagEnd < 0 || end < 0) {
                return;
            }
            onElement(isEmpty ? '' : xml.slice(tagEnd + 1, end), xml.slice(attributes, tagEnd));
        }
        at = xml.indexOf(opening, end);
    }
}

/** Some programs write all names with a prefix. */
const findPrefix = (xml: string) => /<(\w+:)?(?:worksheet|sst)\b/.exec(xml)?.[1] ?? '';

/** A text may consist of differently formatted pieces, and of notes on how it is read aloud. */
function joinTexts(xml: string, prefix: string): string {
    let text = '';
    const spoken = `${prefix}rPh`;
    const plain = xml.includes(`<${spoken}`) ? xml.replace(new RegExp(`<${spoken}[\\s>][^]*?</${spoken}>`, 'g'), '') : xml;
    eachElement(plain, `${prefix}t`, (piece) => {
        text += piece;
    });
    return getText(text);
}

/** Decodes a text that comes in pieces. One may end within a letter. */
function createDecoder(): (piece: Uint8Array) => string {
    const decoder = new TextDecoder();
    let carried: readonly number[] = [];
    return (piece) => {
        let end = piece.length;
        while (end > 0 && end > piece.length - 4 && ((piece[end - 1] ?? 0) & 0xc0) === 0x80) {
            end -= 1;
        }
        if (end > 0 && (piece[end - 1] ?? 0) >= 0xc0) {
            end -= 1;
        }
        const ready = new Uint8Array(carried.length + end);
        ready.set(carried);
        ready.set(piece.subarray(0, end), carried.length);
        carried = [...piece.subarray(end)];
        return decoder.decode(ready);
    };
}

async function readWhole(bytes: Uint8Array, entry: ZipEntry | undefined, pause: Pause): Promise<string> {
    let xml = '';
    const decode = createDecoder();
    if (entry) {
        await unpackEntry(bytes, entry, (piece) => (xml += decode(piece)), pause);
    }
    return xml;
}

/** Goes through the elements of a large file while it is unpacked, so that the whole never lies in memory. */
async function readElements(
    bytes: Uint8Array,
    entry: ZipEntry,
    name: string,
    onElement: (body: string, prefix: string, attributes: string) => void,
    pause: Pause,
): Promise<void> {
    const decode = createDecoder();
    let prefix: string | undefined;
    let xml = '';
    let isOver = false;
    const take = (piece: Uint8Array) => {
        if (isOver) {
            return;
        }
        xml += decode(piece);
        prefix ??= findPrefix(xml);
        const closing = `</${prefix}${name}>`;
        const end = xml.lastIndexOf(closing);
        if (end >= 0) {
            const ready = end + closing.length;
            eachElement(xml.slice(0, ready), `${prefix}${name}`, (body, attributes) => onElement(body, prefix ?? '', attributes));
            xml = xml.slice(ready);
        }
        isOver = xml.includes(`</${prefix}sheetData>`);
        if (xml.length > LONGEST_ELEMENT) {
            throw new SpreadsheetError('tooLarge');
        }
    };
    await unpackEntry(bytes, entry, take, pause);
}

const getAttribute = (attributes: string, name: string) => new RegExp(`(?:^|\\s)(?:\\w+:)?${name}=["']([^"']*)`).exec(attributes)?.[1] ?? '';

/** "C7" is in the third column. */
function getColumn(address: string): number {
    let column = 0;
    for (let index = 0; address.charCodeAt(index) >= 65; index += 1) {
        column = column * 26 + address.charCodeAt(index) - 64;
    }
    return column - 1;
}

/** What the cells of a sheet refer to. */
type Book = {
    texts: readonly string[];
    /** By the style of a cell. */
    formats: readonly string[];
    /** Its days count from then. */
    isFrom1904: boolean;
    /** A script has written it, and a formula's zero is no result but waits for the first program that counts. */
    isUncounted: boolean;
};

function readRow(xml: string, prefix: string, book: Book): string[] {
    const row: string[] = [];
    let column = -1;
    eachElement(xml, `${prefix}c`, (body, attributes) => {
        const address = / r=["']([A-Z]+)/.exec(attributes)?.[1];
        column = address ? getColumn(address) : column + 1;
        if (column >= MOST_COLUMNS || !body) {
            return;
        }
        const type = / t=["'](\w+)/.exec(attributes)?.[1] ?? 'n';
        let value = type === 'inlineStr' ? joinTexts(body, prefix) : '';
        eachElement(body, `${prefix}v`, (stored) => {
            value = stored;
        });
        while (row.length < column) {
            row.push('');
        }
        const isOpen = type === 'n' && (value === '' || (book.isUncounted && Number(value) === 0));
        const formula = isOpen ? readFormula(body, prefix) : undefined;
        row[column] = unquoteFormula(formula ?? readValue(value, type, Number(/ s=["'](\d+)/.exec(attributes)?.[1] ?? 0), book));
    });
    return row;
}

/** Stands for the result that nobody has worked out. */
function readFormula(body: string, prefix: string): string | undefined {
    let formula: string | undefined;
    eachElement(body, `${prefix}f`, (text) => {
        formula = `=${getText(text)}`;
    });
    return formula;
}

function readValue(value: string, type: string, style: number, {texts, formats, isFrom1904}: Book): string {
    switch (type) {
        case 's':
            return texts[Number(value)] ?? '';
        case 'b':
            return String(value === '1' || value === 'true');
        case 'n':
            return value && showNumber(Number(value), formats[style], isFrom1904);
        case 'inlineStr':
            return value;
        default:
            return getText(value);
    }
}

/** Where the first sheet lies and, if there are any, the list of its texts and its styles. */
async function findSheet(bytes: Uint8Array, entries: ReadonlyMap<string, ZipEntry>, pause: Pause) {
    const path = [...entries.keys()].find((name) => /(^|\/)workbook\.xml$/.test(name)) ?? '';
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const [workbook, relations] = [await readWhole(bytes, entries.get(path), pause), entries.get(`${folder}_rels/workbook.xml.rels`)];
    const [, sheet = ''] = /<(?:\w+:)?sheet\s([^>]*)>/.exec(workbook) ?? [];
    const sheetID = /\s\w+:id=["']([^"']*)/.exec(` ${sheet}`)?.[1];
    let [sheetPath, textsPath, stylesPath] = ['', '', ''];
    eachElement(await readWhole(bytes, relations, pause), 'Relationship', (_, attributes) => {
        const target = getAttribute(attributes, 'Target').toLowerCase();
        const full = target.startsWith('/') ? target.slice(1) : folder + target.replace(/^\.\//, '');
        if (getAttribute(attributes, 'Id') === sheetID) {
            sheetPath = full;
        } else if (getAttribute(attributes, 'Type').endsWith('/sharedStrings')) {
            textsPath = full;
        } else if (getAttribute(attributes, 'Type').endsWith('/styles')) {
            stylesPath = full;
        }
    });
    return {
        sheet: entries.get(sheetPath),
        texts: entries.get(textsPath),
        styles: entries.get(stylesPath),
        isFrom1904: /\sdate1904=["'](1|true)/.test(workbook),
        isUncounted: /\sfullCalcOnLoad=["'](1|true)/.test(workbook),
    };
}

/** The formats of numbers, in the order in which cells refer to them. */
function readFormats(styles: string): string[] {
    const [prefix = ''] = /<(\w+:)?styleSheet\b/.exec(styles)?.slice(1) ?? [];
    const known = new Map(Object.entries<string>(SSF.get_table()));
    eachElement(styles, `${prefix}numFmt`, (_, attributes) => known.set(getAttribute(attributes, 'numFmtId'), getText(getAttribute(attributes, 'formatCode'))));
    const formats: string[] = [];
    eachElement(styles, `${prefix}cellXfs`, (cells) =>
        eachElement(cells, `${prefix}xf`, (_, attributes) => formats.push(known.get(getAttribute(attributes, 'numFmtId')) ?? '')),
    );
    return formats;
}

/**
 * The first sheet of a workbook, without its empty rows. Written for this app because it lets others in between: the common readers hold a
 * phone up for seconds.
 */
export async function readWorkbook(bytes: Uint8Array, pause: Pause): Promise<NumberedRow[]> {
    const {sheet, texts: listOfTexts, styles, ...counting} = await findSheet(bytes, listEntries(bytes), pause);
    if (!sheet) {
        throw new SpreadsheetError('unreadable');
    }
    const texts: string[] = [];
    if (listOfTexts) {
        await readElements(bytes, listOfTexts, 'si', (body, prefix) => texts.push(joinTexts(body, prefix)), pause);
    }
    const book: Book = {texts, formats: readFormats(await readWhole(bytes, styles, pause)), ...counting};
    const rows: NumberedRow[] = [];
    let number = 0;
    const takeRow = (body: string, prefix: string, attributes: string) => {
        number = Number(getAttribute(attributes, 'r')) || number + 1;
        const cells = readRow(body, prefix, book);
        if (cells.some(Boolean) && rows.push({number, cells}) > MOST_ROWS + 1) {
            throw new SpreadsheetError('tooManyRows');
        }
    };
    await readElements(bytes, sheet, 'row', takeRow, pause);
    return rows;
}
