import {write} from '@e965/xlsx';
import {
    buildBomb,
    buildExportedWorkbook,
    buildOfficeWorkbook,
    buildRawWorkbook,
    buildText,
    CATEGORY_CELLS,
    toUTF16,
    toWindows1252,
} from '../../../tests/spreadsheets/files';
import {readTable} from './readTable';
import {MOST_ROWS} from './SpreadsheetError';

const read = (bytes: Uint8Array, locale = 'en') => readTable(bytes, {locale, pause: async () => {}});
const encode = (text: string) => new TextEncoder().encode(text);

/** As another library writes the same sheet. */
function buildByLibrary(bookType: 'biff8' | 'html' | 'xlml' | 'xlsx'): Uint8Array {
    const sheet = {
        '!ref': 'A1:C5',
        ...Object.fromEntries(CATEGORY_CELLS.flatMap((row, r) => row.map((v, c) => ['ABC'.charAt(c) + (r + 1), {t: 's' as const, v}]))),
    };
    return new Uint8Array(write({SheetNames: ['S'], Sheets: {S: sheet}}, {bookType, type: 'array', compression: true}));
}

test.each([
    ['an office program', buildOfficeWorkbook(CATEGORY_CELLS)],
    ['an accounting program', buildExportedWorkbook(CATEGORY_CELLS)],
    ['another library', buildByLibrary('xlsx')],
    ['a program of the 1990s', buildByLibrary('biff8')],
    ['a single page of XML', buildByLibrary('xlml')],
    ['commas', encode(buildText(CATEGORY_CELLS, ','))],
    ['the mark of UTF-8', encode(`\uFEFF${buildText(CATEGORY_CELLS, ',')}`)],
    ['semicolons, named in the first line', encode(`sep=;\r\n${buildText(CATEGORY_CELLS, ';')}`)],
    ['tabs', encode(buildText(CATEGORY_CELLS, '\t', '\n'))],
    ['Windows-1252', toWindows1252(buildText(CATEGORY_CELLS, ';'))],
    ['UTF-16', toUTF16(buildText(CATEGORY_CELLS, '\t'))],
    ['UTF-16 without a mark', toUTF16(buildText(CATEGORY_CELLS, '\t'), false)],
])('reads the cells of a file with the habits of %s', async (_, bytes) => {
    expect((await read(bytes)).map((row) => [...row, '', ''].slice(0, 3))).toEqual(CATEGORY_CELLS);
});

test('numbers, truths and errors become the texts that a sheet shows', async () => {
    const cells = Object.entries({n: '0.30000000000000004', 'n" s="2': '1E3', b: '1', e: '#N/A', str: 'a&#10;b'});
    expect(await read(buildRawWorkbook([cells.map(([type, value]) => `<x:c t="${type}"><x:v>${value}</x:v></x:c>`)]))).toEqual([
        ['0.30000000000000004', '1000', 'true', '#N/A', 'a\nb'],
    ]);
    const sheet = {'!ref': 'A1', A1: {t: 'e' as const, v: 42}};
    expect(await read(new Uint8Array(write({SheetNames: ['S'], Sheets: {S: sheet}}, {bookType: 'biff8', type: 'array'})))).toEqual([['#N/A']]);
});

test('finds the separator of a file with two lines', async () => {
    expect(await read(encode('Category;Amount\r\nMeals, drinks;12,50\r\n'))).toEqual([
        ['Category', 'Amount'],
        ['Meals, drinks', '12,50'],
    ]);
});

test.each([
    ['no workbook', 'unreadable', Uint8Array.from([0x50, 0x4b, 3, 4, 9, 9, 9, 9])],
    ['a damaged one', 'unreadable', buildOfficeWorkbook(CATEGORY_CELLS).slice(0, 900)],
    ['a picture', 'unreadable', Uint8Array.from([0x89, 0x50, 0x4e, 0x47, 13, 10, 26, 10, 0, 0, 0, 13])],
    ['an empty sheet', 'empty', buildOfficeWorkbook([['', '']])],
    ['a text of blank lines', 'empty', encode('\r\n,,\r\n')],
    ['too many rows', 'tooManyRows', encode('a\n'.repeat(MOST_ROWS + 2))],
    ['one that unpacks to far too much', 'tooLarge', buildBomb()],
    ['the same with a false size', 'tooLarge', buildBomb(100)],
])('refuses %s as %s', async (_, problem, bytes) => {
    await expect(read(bytes)).rejects.toMatchObject({problem});
});

test('a sheet of the most rows is read', async () => {
    expect(await read(encode(`Name\n${'a\n'.repeat(MOST_ROWS)}`))).toHaveLength(MOST_ROWS + 1);
});
