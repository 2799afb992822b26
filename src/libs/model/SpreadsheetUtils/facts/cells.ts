import {StringUtils} from '@/common/StringUtils';

// What people and their spreadsheet programs write for yes and no, in every language of the app. Without capitals and accents.
const YES = ['true', '1', 'yes', 'ja', 'si', 'oui', 'sim', 'tak', 'はい', '是', 'wahr', 'vrai', 'verdadero', 'vero', 'waar', 'prawda', 'verdadeiro'];
const NO = ['', 'false', '0', 'no', 'nein', 'nee', 'non', 'nao', 'nie', 'いいえ', '否', 'falsch', 'faux', 'falso', 'onwaar', 'fałsz'];

/** Nothing for a text that says neither. An empty cell says no. */
export function readTruth(cell: string): boolean | undefined {
    const word = StringUtils.normalize(cell.trim());
    return YES.includes(word) || (NO.includes(word) ? false : undefined);
}

const NUMBER = /^([-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?)?$/i;
/** With three digits behind it, a comma may as well part the thousands. */
const DECIMAL_COMMA = /^[-+]?(\d{1,3}(\.\d{3})+|\d*),\d{1,2}$/;
const DECIMAL_POINT_AND_COMMAS = /^[-+]?\d{1,3}(,\d{3})+\.\d*$/;
const ONLY_THOUSANDS = /^[-+]?\d{1,3}(\.\d{3})+$/;
const BLANK_BEFORE_THOUSANDS = /(\d)\s(?=\d{3}(?!\d))/g;

/** The amounts of a column as plain numbers, "1.012,50" as "1012.50". Nothing for what is no number, or may be two. Empty cells stay empty. */
export function readAmounts(cells: readonly string[]): Array<string | undefined> {
    const texts = cells.map((cell) => cell.trim().replace(BLANK_BEFORE_THOUSANDS, '$1'));
    const hasDecimalComma = texts.some((text) => DECIMAL_COMMA.test(text));
    return texts.map((text) => {
        if (DECIMAL_COMMA.test(text) || (hasDecimalComma && ONLY_THOUSANDS.test(text))) {
            return text.replaceAll('.', '').replace(',', '.');
        }
        const number = DECIMAL_POINT_AND_COMMAS.test(text) ? text.replaceAll(',', '') : text;
        return NUMBER.test(number) ? number : undefined;
    });
}
