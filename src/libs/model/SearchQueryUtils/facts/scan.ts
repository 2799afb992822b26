// Splits a line into segments and says where each value stands. It takes any text, also one that is half typed: judging is left to the parsers.
import {CONST} from '@/CONST';
import type {SearchOperator} from '@/types';
import {getReportFieldFilterKey, getStoredKey, TYPED_REPORT_FIELD_PREFIX} from './keys';

const {SYNTAX_OPERATORS: OPERATOR, SYNTAX_FILTER_KEYS: FILTER, REPORT_FIELD} = CONST.SEARCH;

export type ScannedValue = {
    /** Without its quotes. */
    value: string;
    /** Start and length cover the quotes too. */
    start: number;
    length: number;
    isQuoteOpen: boolean;
};

export type ScannedSegment = {
    /** The stored spelling. */
    key: string;
    /** Everything before the first value, as typed. Empty for a bare word. */
    head: string;
    start: number;
    /** Never "not equal": that is told by `isNegated`. */
    operator: SearchOperator;
    isNegated: boolean;
    values: ScannedValue[];
    /** Where a value would have to begin, when the segment ends with its operator or a comma. */
    awaitsValueAt?: number;
};

/** Longer ones first. */
export const OPERATOR_TEXTS: readonly (readonly [SearchOperator, string])[] = [
    [OPERATOR.GREATER_THAN_OR_EQUAL_TO, '>='],
    [OPERATOR.LOWER_THAN_OR_EQUAL_TO, '<='],
    [OPERATOR.GREATER_THAN, '>'],
    [OPERATOR.LOWER_THAN, '<'],
    [OPERATOR.EQUAL_TO, ':'],
];

// The keyboards of phones write curly quotes
const QUOTE = /["“”]/;
const ESCAPED = /["“”\\]/;
const BLANK = /\s/;
const END_OF_LISTED_VALUE = /[\s,]/;
const END_OF_KEY = /[\s:<>]/;

function skip(text: string, from: number, isSkipped: (character: string) => boolean): number {
    let at = from;
    while (at < text.length && isSkipped(text.charAt(at))) {
        at++;
    }
    return at;
}

const skipBlanks = (text: string, from: number) => skip(text, from, (character) => BLANK.test(character));

/** Only a quote at the beginning opens a quotation, so that 27" needs none. */
function readValue(text: string, start: number, ending: RegExp): ScannedValue {
    let isQuoteOpen = QUOTE.test(text.charAt(start));
    let at = isQuoteOpen ? start + 1 : start;
    let value = '';
    for (; isQuoteOpen && at < text.length; at++) {
        const character = text.charAt(at);
        if (QUOTE.test(character)) {
            isQuoteOpen = false;
        } else {
            value += character === '\\' && ESCAPED.test(text.charAt(at + 1)) ? text.charAt(++at) : character;
        }
    }
    const end = skip(text, at, (character) => !ending.test(character));
    return {value: value + text.slice(at, end), start, length: end - start, isQuoteOpen};
}

function readKey(text: string, start: number): {key: string | undefined; end: number} {
    const prefix = [REPORT_FIELD.DEFAULT_PREFIX, TYPED_REPORT_FIELD_PREFIX].find(
        (known) => text.slice(start, start + known.length).toLowerCase() === known.toLowerCase(),
    );
    if (prefix) {
        const name = readValue(text, start + prefix.length, END_OF_KEY);
        return {key: name.value ? getReportFieldFilterKey(name.value) : undefined, end: name.start + name.length};
    }
    const end = skip(text, start, (character) => !END_OF_KEY.test(character));
    return {key: getStoredKey(text.slice(start, end)), end};
}

/** Nothing when no known key stands here: "12:30" is a word like any other. */
function readHead(text: string, start: number): Omit<ScannedSegment, 'values'> | undefined {
    const isNegated = text.charAt(start) === '-';
    const {key, end} = readKey(text, isNegated ? start + 1 : start);
    const found = OPERATOR_TEXTS.find(([, operatorText]) => text.startsWith(operatorText, end));
    return key && found ? {key, head: text.slice(start, end + found[1].length), start, operator: found[0], isNegated} : undefined;
}

/** Blanks may follow the operator and a comma, unless the next filter begins behind them. */
function readValues(text: string, from: number): Pick<ScannedSegment, 'values' | 'awaitsValueAt'> & {end: number} {
    const values: ScannedValue[] = [];
    let at = from;
    do {
        const start = skip(text, at, (character) => END_OF_LISTED_VALUE.test(character));
        if (start === text.length || (BLANK.test(text.charAt(start - 1)) && readHead(text, start))) {
            return {values, awaitsValueAt: start, end: start};
        }
        const value = readValue(text, start, END_OF_LISTED_VALUE);
        values.push(value);
        at = start + value.length;
    } while (text.charAt(at) === ',');
    return {values, end: at};
}

/** @param hasKeys false for a text that holds keywords only, whatever they look like */
export function scanQuery(text: string, hasKeys = true): ScannedSegment[] {
    const segments: ScannedSegment[] = [];
    let start = skipBlanks(text, 0);
    while (start < text.length) {
        const head = hasKeys ? readHead(text, start) : undefined;
        if (head) {
            const {end, ...values} = readValues(text, start + head.head.length);
            segments.push({...head, ...values});
            start = skipBlanks(text, end);
        } else {
            const word = readValue(text, start, BLANK);
            segments.push({key: FILTER.KEYWORD, head: '', start, operator: OPERATOR.EQUAL_TO, isNegated: false, values: [word]});
            start = skipBlanks(text, start + word.length);
        }
    }
    return segments;
}

/** A value as it has to be written to be read back whole. The hashes are made of this text, so it must never change. */
export function sanitizeSearchValue(value: string): string {
    return value && !/[\s,:<>"“”]/.test(value) ? value : `"${value.replace(/["“”\\]/g, '\\$&')}"`;
}
