import {addLeadingZero, stripSpacesFromAmount, validateAmount} from '@/libs/text/MoneyRequestAmountUtils';

export type NumberRules = {
    decimals: number;
    /** Digits behind these cannot be kept, so they have to be zeros. */
    keptDecimals?: number;
    /** Digits before the decimal mark. */
    maxLength: number;
    /** The one of the user's language. The other of point and comma groups digits: "1,234". It may stand for the mark all the same: "12,5". */
    decimalMark: string;
    /** May stand beside a number that is pasted. */
    symbol?: string;
    /** Refuses a number that is too large, say. */
    isAllowed?: (number: string) => boolean;
};

type Reading = {
    /** With a point and without groups: "1234.5". */
    number: string;
    isGrouped: boolean;
};

/** Why a text is not taken. Nothing is said about a stray letter. */
export type Refusal = 'decimals' | 'digits' | 'invalid' | 'unreadable';

export type Change = {
    /** Nothing when the field keeps its old one. */
    text?: string;
    refusal?: Refusal;
    /** A minus was typed or pasted, which is kept beside the digits. */
    isNegative?: boolean;
    isPasted?: boolean;
    /** Where the change begins. */
    position: number;
};

const MARKS = /[.,]/g;
const GROUPED = /^[1-9]\d{0,2}([.,])(?:\d{2,3}\1)*\d{3}$/;
const BEGUN_GROUPS = /^[1-9]\d{0,2}([.,])(?:\d{2,3}\1)*\d{0,2}$/;
const ENDLESS = 100;

/** Reads a text of digits and marks as people of the user's language do, also half typed. */
export function readNumber(text: string, rules: NumberRules): Reading | undefined {
    const {decimals, keptDecimals = decimals, maxLength, decimalMark, isAllowed = () => true} = rules;
    const last = text.search(/[.,]\d*$/);
    const mark = text.charAt(last);
    const hasOnlyGroups = GROUPED.test(text) && (mark !== decimalMark || decimals === 0 || text.indexOf(mark) < last);
    const [whole, fraction] = last < 0 || hasOnlyGroups ? [text] : [text.slice(0, last), text.slice(last + 1)];
    const isGrouped = /[.,]/.test(whole);
    if (isGrouped && !(GROUPED.test(whole) && (fraction === undefined || !whole.includes(mark)))) {
        return undefined;
    }
    const number = addLeadingZero(whole.replace(MARKS, '') + (fraction === undefined ? '' : `.${fraction}`));
    const isKept = !/[1-9]/.test(fraction?.slice(keptDecimals) ?? '');
    return isKept && validateAmount(number, decimals, maxLength) && isAllowed(number) ? {number, isGrouped} : undefined;
}

/** Whether more digits could make it a number: "1,5" in a currency without decimals, but not where nothing above a hundred is taken. */
function isBegun(text: string, rules: NumberRules): boolean {
    const missing = 3 - (text.length - 1 - text.search(/[.,]\d*$/));
    return BEGUN_GROUPS.test(text) && !text.includes(rules.decimalMark) && !!readNumber(text + '0'.repeat(missing), rules);
}

/** What a field's text stands for. Nothing as long as its last group lacks digits. */
export function getNumber(text: string, rules: NumberRules): string {
    return (readNumber(text, rules) ?? readNumber(text.replace(/[.,]$/, ''), rules))?.number ?? '';
}

/** The number while somebody still types it. A group that lacks digits doesn't count yet, but no form may take the field for an empty one. */
export const getNumberSoFar = (text: string, rules: NumberRules): string => getNumber(text, rules) || getNumber(text.replace(/[.,]\d*$/, ''), rules);

/** Whether a text may stay in the field for a number: it is not one of a currency with more decimals. */
export const standsFor = (text: string, number: string, rules: NumberRules): boolean =>
    number === getNumberSoFar(text, rules) && (number === getNumber(text, rules) || isBegun(text, rules));

/** The text as the field shows it: a mark that stands for the decimal mark turns into it. */
export function getShownText(text: string, rules: NumberRules): string {
    const reading = readNumber(text, rules);
    return reading && !reading.isGrouped ? text.replace(MARKS, rules.decimalMark) : text;
}

function findRefusal(text: string, rules: NumberRules): Refusal | undefined {
    const {number} = readNumber(text, {...rules, decimals: ENDLESS, keptDecimals: ENDLESS, maxLength: ENDLESS, isAllowed: undefined}) ?? {};
    if (number === undefined) {
        return undefined;
    }
    if (number.split('.', 1).join().length > rules.maxLength) {
        return 'digits';
    }
    return readNumber(text, {...rules, isAllowed: undefined}) ? 'invalid' : 'decimals';
}

/** Why a field's text is no number yet: the "15,00" on its way to "15,000" yen. */
export const findUnfinished = (text: string, rules: NumberRules): Refusal | undefined =>
    text === '' || getNumber(text, rules) !== '' ? undefined : (findRefusal(text, rules) ?? 'invalid');

/** "US$", but "$US" in French. Any three letters are a code; of other letters only these are no size, as the "k" of thousands is. */
const CURRENCY = String.raw`(?:[A-Za-z]{0,3}\p{Sc}[A-Z]{0,2}|[A-Z]{3}|[円元]|zł|Kč|kr\.?|Ft|lei|Cg\.|Cf|ZiG|F CFA|FCFP)?`;
// A price may end as "12.-"
const PASTED = new RegExp(String.raw`^(-?) ?${CURRENCY} ?(-?) ?([\d.,'’ ]*\d)(?:[.,]-*)? ?${CURRENCY}$`, 'u');

/** Reads a number as it stands in mails, tables and invoices: "$ 1,234.50", "1.234,50 €", "CHF 1’234.50". */
function readPasted(pasted: string, rules: NumberRules): Omit<Change, 'position'> {
    const text = pasted.replace(/[−–—]/g, '-').replace(/\s+/g, ' ').trim();
    const [, sign, innerSign, written] = PASTED.exec(text) ?? PASTED.exec(text.replace(rules.symbol ?? '', '').trim()) ?? [];
    const digits = written?.replace(/[ '’](?=\d{3}(?!\d))/g, '').replace(rules.decimals === 0 ? /[.,]0{1,2}$/ : '', '');
    if (digits === undefined || !/^[\d.,]+$/.test(digits)) {
        return {refusal: 'unreadable'};
    }
    const reading = readNumber(digits, rules);
    if (!reading) {
        return {refusal: findRefusal(digits, rules) ?? 'unreadable'};
    }
    return {text: reading.number.replace('.', rules.decimalMark), isNegative: !!(sign || innerSign)};
}

/** Leaves out the group marks, which would stand in wrong places now. */
function ungroup(text: string, before: string, rules: NumberRules): string {
    const decimalMark = readNumber(before, rules)?.number.includes('.') ? before.replace(/\d/g, '').slice(-1) : '';
    return text.replace(MARKS, (mark) => (mark === decimalMark ? mark : ''));
}

/** Where two texts differ: the part of the first one that was replaced, and by what. */
function findDifference(before: string, after: string): {start: number; end: number; inserted: string} {
    let start = 0;
    while (start < before.length && before[start] === after[start]) {
        start++;
    }
    let end = before.length;
    let endAfter = after.length;
    while (end > start && endAfter > start && before[end - 1] === after[endAfter - 1]) {
        end--;
        endAfter--;
    }
    return {start, end, inserted: after.slice(start, endAfter)};
}

/**
 * Takes what a field holds after a key or a paste. `text` is what it held before, as it was typed. No key may change the size of the number
 * unseen, so what cannot be meant is refused.
 */
export function changeNumber(text: string, enteredText: string, rules: NumberRules): Change {
    const entered = enteredText.replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0));
    const shown = getShownText(text, rules);
    const {start, end, inserted} = findDifference(shown, entered);
    if (inserted.length > 1) {
        return {...readPasted(entered, rules), isPasted: true, position: start};
    }
    if (inserted === '-' && start === 0) {
        return {text, isNegative: true, position: start};
    }
    const changed = stripSpacesFromAmount(text.slice(0, start) + inserted + text.slice(end)).replace(/^(?=[.,])/, '0');
    const isAtEnd = end === shown.length;
    const hadGroups = readNumber(text, rules)?.isGrouped ?? isBegun(text, rules);
    const reading = readNumber(changed, rules);
    const isReadable = !!reading && (isAtEnd || reading.isGrouped === hadGroups);
    if (isReadable || (inserted && isAtEnd && isBegun(changed, rules))) {
        return {text: changed, position: start};
    }
    const plain = hadGroups && !/[.,]/.test(inserted) ? ungroup(changed, text, rules) : changed;
    if (plain !== changed && readNumber(plain, rules)) {
        return {text: plain, position: start};
    }
    return {refusal: findRefusal(plain, rules), position: start};
}
