import {File} from 'expo-file-system';
import {readSpreadsheet} from '@/platform/spreadsheets';
import {buildOfficeWorkbook, CATEGORY_CELLS} from '../spreadsheets/files';

test.each<[what: string, content: Uint8Array<ArrayBuffer>, locale: string, rows: string[][]]>([
    ['a workbook', new Uint8Array(buildOfficeWorkbook(CATEGORY_CELLS)), 'en', CATEGORY_CELLS],
    ['a Japanese text', Uint8Array.from([0x93, 0xfa, 0x96, 0x7b, 0x2c, 0x31, 0x0a]), 'ja', [['日本', '1']]],
])('reads %s on a phone', async (_what, content, locale, rows) => {
    jest.spyOn(File.prototype, 'bytes').mockResolvedValue(content);
    expect((await readSpreadsheet('file:///cache/list', locale)).map((row) => [...row, ''].slice(0, rows[0]?.length))).toEqual(rows);
});
