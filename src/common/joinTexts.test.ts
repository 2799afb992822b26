/*
 * Checks spacing, full stops and separators for Latin, Japanese and Chinese texts, also where
 * scripts meet.
 */
import {endSentence, joinByCommas, joinClauses, joinTexts} from './joinTexts';

test.each([
    [['From', '#design', 'in', 'Larkspur'], 'From #design in Larkspur'],
    [['フライト：', 'Lisbon'], 'フライト：Lisbon'],
    [['Ann', 'が', '招待しました：', 'Bo'], 'Ann が招待しました：Bo'],
    [['スレッド', '・', '#design'], 'スレッド・#design'],
    [['金額がありません。', '日付がありません。'], '金額がありません。日付がありません。'],
    [['请', '输入密码', '', undefined, '以查看。'], '请输入密码以查看。'],
])('%j in a row', (texts, expected) => {
    // "Ann" and "が" get a blank because only one of them is wide, but the wide colon before "Bo"
    // allows none.
    expect(joinTexts(...texts)).toBe(expected);
});

test('sentences end and commas look as in their language', () => {
    expect(['Missing category', 'Again?', 'カテゴリがありません', '次へ。', 'Wird geladen …', ''].map(endSentence)).toEqual([
        'Missing category.',
        'Again?',
        'カテゴリがありません。',
        '次へ。',
        'Wird geladen …',
        '',
    ]);
    expect([joinByCommas(['create', 'split', 'or pay']), joinByCommas(['作成', '分割']), joinByCommas([])]).toEqual([
        'create, split, or pay',
        '作成、分割',
        '',
    ]);
    // The Chinese clauses end in a Latin quotation mark, so only their first character can choose
    // the wide semicolon.
    expect([joinClauses(['changed a', '', 'set b']), joinClauses(['已更改商家："Cafe"', '已设置类别："Taxi"'])]).toEqual([
        'changed a; set b',
        '已更改商家："Cafe"；已设置类别："Taxi"',
    ]);
});
