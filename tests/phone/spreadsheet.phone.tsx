/*
 * Feeds bytes of different formats and encodings to the spreadsheet reader by mocking the file's
 * contents, and compares the rows that come out.
 */
import {File} from 'expo-file-system';
import {type OldEncoding, readSpreadsheet} from '@/platform/spreadsheets';
import {buildOfficeWorkbook, CATEGORY_CELLS} from '../spreadsheets/files';

/** Many programs save a table as a page, and call that a workbook. */
const writePage = (charset: string, letters: readonly number[]) =>
    new Uint8Array([...Buffer.from(`<meta charset="${charset}"><table><tr><td>`), ...letters, ...Buffer.from('</td></tr></table>')]);

// Käse stands twice, with 0x8a and with 0xe4 as its second byte, so oldEncoding has to decide.
// Both pages pass windows-1252 but must be read by the charset that they name.
test.each<[what: string, content: Uint8Array<ArrayBuffer>, oldEncoding: OldEncoding, rows: string[][]]>([
    ['a workbook', new Uint8Array(buildOfficeWorkbook(CATEGORY_CELLS)), 'windows-1252', CATEGORY_CELLS],
    ['a text of an old Mac', Uint8Array.from([0x4b, 0x8a, 0x73, 0x65, 0x2c, 0x31, 0x0a]), 'macintosh', [['Käse', '1']]],
    ['a western text', Uint8Array.from([0x4b, 0xe4, 0x73, 0x65, 0x2c, 0x31, 0x0a]), 'windows-1252', [['Käse', '1']]],
    ['a Japanese text', Uint8Array.from([0x93, 0xfa, 0x96, 0x7b, 0x2c, 0x31, 0x0a]), 'shift_jis', [['日本', '1']]],
    ['a Polish text', Uint8Array.from([0xa3, 0xf3, 0x64, 0x9f, 0x2c, 0x31, 0x0a]), 'windows-1250', [['Łódź', '1']]],
    ['a Chinese page by the name that it gives', writePage('gb2312', [0xd6, 0xd0, 0xce, 0xc4]), 'windows-1252', [['中文']]],
    ['a Russian page', writePage('koi8-r', [0xce, 0xc5, 0xd4]), 'windows-1252', [['нет']]],
])('reads %s on a phone', async (_what, content, oldEncoding, rows) => {
    jest.spyOn(File.prototype, 'bytes').mockResolvedValue(content);
    // A row may lack its last cell or have cells too many, so it gets one empty cell and is cut to
    // the width of the first expected row.
    expect((await readSpreadsheet('file:///cache/list', oldEncoding)).rows.map((row) => [...row, ''].slice(0, rows[0]?.length))).toEqual(rows);
});
