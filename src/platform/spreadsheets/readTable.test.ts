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

const OPTIONS = {oldEncoding: 'windows-1252', pause: async () => {}} as const;
const read = async (bytes: Uint8Array) => (await readTable(bytes, OPTIONS)).rows;
const encode = (text: string) => new TextEncoder().encode(text);

/** As another library writes the same sheet. */
function buildByLibrary(bookType: 'biff8' | 'html' | 'xlml' | 'xlsx'): Uint8Array {
    const sheet = {
        '!ref': 'A1:C5',
        ...Object.fromEntries(CATEGORY_CELLS.flatMap((row, r) => row.map((v, c) => ['ABC'.charAt(c) + (r + 1), {t: 's' as const, v}]))),
    };
    return new Uint8Array(write({SheetNames: ['S'], Sheets: {S: sheet}}, {bookType, type: 'array', compression: true}));
}

/** The second of its two rows is the fourth of the sheet. */
function buildGaps(bookType: 'biff8' | 'xlml' | 'xlsx'): Uint8Array {
    const cells = Object.entries({A1: 'Category', B1: 'Code', A4: 'Two\nlines', B4: '7'}).map(([place, v]) => [place, {t: 's', v}]);
    return new Uint8Array(write({SheetNames: ['S'], Sheets: {S: {'!ref': 'A1:B4', ...Object.fromEntries(cells)}}}, {bookType, type: 'array'}));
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

/** A workbook with one cell for each format. */
function buildFormatted(cells: ReadonlyArray<readonly [number: number, format: string]>, bookType: 'biff8' | 'xlsx' | 'xlml'): Uint8Array {
    const sheet = {'!ref': `A1:A${cells.length}`, ...Object.fromEntries(cells.map(([v, z], row) => [`A${row + 1}`, {t: 'n' as const, v, z}]))};
    return new Uint8Array(write({SheetNames: ['S'], Sheets: {S: sheet}}, {bookType, type: 'array', cellStyles: true}));
}

test.each(['xlsx', 'biff8', 'xlml'] as const)('a number in %s is what its format makes of it', async (bookType) => {
    const cells = [
        [70, '0000', '0070'],
        [70, '[$-407]0000', '0070'],
        [123_456_789, '00000-0000', '12345-6789'],
        [46_379, 'm/d/yy', '2026-12-23'],
        [46_379.4375, 'yyyy-mm-dd hh:mm', '2026-12-23 10:30'],
        [0.19, '0%', '19%'],
        [0.075, '0.0%', '7.5%'],
        [1234.5, '#,##0.00', '1234.5'],
        [1200, '#,##0 "Day"', '1200'],
        [28, 'General', '28'],
    ] as const;
    const rows = await read(
        buildFormatted(
            cells.map(([number, format]) => [number, format]),
            bookType,
        ),
    );
    expect(rows.flat()).toEqual(cells.map(([, , shown]) => shown));
});

test.each([
    ['in UTF-8', encode('<html><table><tr><td>Łódź</td><td>1.234,56</td><td>0070</td><td>&Oacute;&#322; &amp; A</td></tr></table></html>')],
    [
        'in the encoding that it names',
        Uint8Array.from(
            '<html><meta charset="windows-1250"><table><tr><td>\xa3\xf3d\x9f</td><td>1.234,56</td><td>0070</td><td>&Oacute;&#322; &amp; A</td></tr></table>',
            (letter) => letter.charCodeAt(0),
        ),
    ],
])('a page of HTML %s keeps its texts', async (_, bytes) => {
    expect(await read(bytes)).toEqual([['Łódź', '1.234,56', '0070', 'Ół & A']]);
});

test('a formula without a result is told from an empty cell, also where a script has written a zero', async () => {
    const cells = [
        '<x:c><x:f>A1*2</x:f></x:c>',
        '<x:c><x:f>A1*2</x:f><x:v>0</x:v></x:c>',
        '<x:c t="str"><x:f>""</x:f><x:v></x:v></x:c>',
        '<x:c><x:v>1</x:v></x:c>',
    ];
    expect(await read(buildRawWorkbook([cells]))).toEqual([['=A1*2', '0', '', '1']]);
    expect(await read(buildRawWorkbook([cells], '<x:calcPr fullCalcOnLoad="1"/>'))).toEqual([['=A1*2', '=A1*2', '', '1']]);
});

test.each([
    ['a text', encode('sep=;\r\nCategory;Code\n\r\n;;\r\n"Two\nlines";7\r\n')],
    ['a workbook', buildGaps('xlsx')],
    ['an old one', buildGaps('biff8')],
    ['a page of XML', buildGaps('xlml')],
])('rows of %s keep the numbers that people see', async (_, bytes) => {
    expect(await readTable(bytes, OPTIONS)).toMatchObject({
        rows: [
            ['Category', 'Code'],
            ['Two\nlines', '7'],
        ],
        rowNumbers: [1, 4],
    });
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
