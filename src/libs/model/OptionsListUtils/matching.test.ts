/*
 * Takes each typed spelling from getSearchValueForPhoneOrEmail through splitSearchValue to
 * filterReports, and checks which names of the table it finds.
 */
import {filterReports, getSearchValueForPhoneOrEmail, splitSearchValue} from './lists/matching';

/** Each way in which people type a name, also on a keyboard that lacks some of its letters. */
const NAMES: ReadonlyArray<readonly [name: string, ...typed: string[]]> = [
    ['Łukasz Żółć', 'lukasz', 'ŁUKASZ', 'zolc', 'żółć luk'],
    ['Jürgen Weiß', 'jurgen', 'weiss', 'WEISS', 'Weiß  Jürgen'],
    ['Søren Næss', 'soren', 'søren', 'naess'],
    ["Siobhán O'Brien", "o'brien", 'o’brien', 'obrien', 'SIOBHAN'],
    ['Anne‑Marie D’Arcy', 'anne-marie', 'annemarie', "d'arcy", 'darcy', 'marie anne'],
    ['Françoise Lecœur', 'francoise', 'lecoeur'],
    ['İpek Yıldız', 'ipek', 'yildiz'],
    ['山田 太郎', '山田', '山田　太郎', '太郎 山田'],
    ['ガブリエル', 'ガブリ', 'ｶﾞﾌﾞ'],
    ['Maya Lindqvist', 'ｍａｙａ', 'maya lind', ' lind '],
];

// All the names are searched each time, so 'lukasz' must bring up its own name and no other. The
// typed text stands beside each result, so that a failure shows which spelling went wrong.
test.each(NAMES)('%s is found by what people type', (name, ...typed) => {
    const rows = NAMES.map(([text]) => ({text}));
    const find = (text: string) => filterReports(rows, splitSearchValue(getSearchValueForPhoneOrEmail(text))).map((row) => row.text);
    expect(typed.map((text) => [text, find(text)])).toEqual(typed.map((text) => [text, [name]]));
});
