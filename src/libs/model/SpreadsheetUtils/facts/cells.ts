import {StringUtils} from '@/common/StringUtils';

// What people and their spreadsheet programs write for yes and no, in every language of the app. Without capitals and accents.
const YES = ['true', '1', 'yes', 'ja', 'si', 'oui', 'sim', 'tak', 'はい', '是', 'wahr', 'vrai', 'verdadero', 'vero', 'waar', 'prawda', 'verdadeiro'];
const NO = ['', 'false', '0', 'no', 'nein', 'nee', 'non', 'nao', 'nie', 'いいえ', '否', 'falsch', 'faux', 'falso', 'onwaar', 'falsz'];

/** Nothing for a text that says neither. An empty cell says no. */
export function readTruth(cell: string): boolean | undefined {
    const word = StringUtils.normalize(cell.trim());
    return YES.includes(word) || (NO.includes(word) ? false : undefined);
}

const NUMBER = /^([-+]?(\d+\.?\d*|\.\d+)(e[-+]?\d+)?)?$/i;
/** With three digits behind it, a comma may as well part the thousands. */
const DECIMAL_COMMA = /^[-+]?(\d{1,3}(\.\d{3})+|\d*),\d{1,2}$/;
const POINT_GROUPS = /^[-+]?[1-9]\d{0,2}(\.\d{3}){2,}$/;
const COMMA_GROUPS = /^[-+]?[1-9]\d{0,2}((,\d{3})+\.\d*|(,\d{3}){2,})$/;
/** A thousand and more, or three decimals. */
const POINT_OR_GROUP = /^[-+]?[1-9]\d{0,2}\.\d{3}$/;
const COMMA_OR_GROUP = /^[-+]?[1-9]\d{0,2},\d{3}$/;
const SIGN_BEFORE_THOUSANDS = /(\d)[\s'’](?=\d{3}(?!\d))/g;

/**
 * The amounts of a column as plain numbers, "1.012,50" as "1012.50". Nothing for what is no number, or may be two: "1.234" is a thousand in half of
 * the world, and only the other cells can tell. Empty cells stay empty.
 */
export function readAmounts(cells: readonly string[]): Array<string | undefined> {
    const texts = cells.map((cell) => cell.trim().replace(SIGN_BEFORE_THOUSANDS, '$1'));
    const isWithGroups = (text: string) => DECIMAL_COMMA.test(text) || POINT_GROUPS.test(text);
    const isWithPoint = (text: string) => text.includes('.') && NUMBER.test(text) && !POINT_OR_GROUP.test(text);
    const hasCommaGroups = texts.some((text) => COMMA_GROUPS.test(text));
    const hasPointGroups = texts.some(isWithGroups);
    const hasDecimalPoint = hasCommaGroups || texts.some(isWithPoint);
    return texts.map((text) => {
        if (isWithGroups(text) || (POINT_OR_GROUP.test(text) && hasPointGroups && !hasDecimalPoint)) {
            return text.replaceAll('.', '').replace(',', '.');
        }
        if (COMMA_GROUPS.test(text) || (COMMA_OR_GROUP.test(text) && hasCommaGroups && !hasPointGroups)) {
            return text.replaceAll(',', '');
        }
        return NUMBER.test(text) && (!POINT_OR_GROUP.test(text) || (hasDecimalPoint && !hasPointGroups)) ? text : undefined;
    });
}
