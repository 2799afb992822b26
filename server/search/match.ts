import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {isAmountFilterKey, isDateFilterKey, isPeopleFilterKey, isReportFieldKey, isSearchDatePreset} from '@/libs/model/SearchQueryUtils/facts/keys';
import {normalizeLogin} from '../accounts/logins';
import type {Call} from '../commands/command';
import {remember} from '../remember';
import type {Comparison, Filter} from './query';
import type {Reader} from './Reader';

const {DATE_PRESETS, ME, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_OPERATORS: OPERATOR} = CONST.SEARCH;

export type Value = string | number | null | undefined;

/** What a record has for a filter: one value, several, or none. What is costly to find out and not wanted may be left out. */
export type Read<Item> = (item: Item, wanted?: readonly string[]) => Value | readonly Value[];

/** Nothing for a filter that doesn't apply to such records: none of them has a value for it. */
export type FindReader<Item> = (key: string) => Read<Item> | undefined;

type Test = (value: string | number) => boolean;

/** Found in a part of the text. All other texts have to be the whole. */
const FREE_TEXT_KEYS: readonly string[] = [FILTER.DESCRIPTION, FILTER.KEYWORD, FILTER.MERCHANT, FILTER.TITLE];
const ID_LIST_KEYS: readonly string[] = [FILTER.REPORT_ID, FILTER.WITHDRAWAL_ID];
/** A day, or all of a month or a year. */
const PERIOD = /^\d{4}(-\d\d){0,2}$/;
const DAY_LENGTH = 'yyyy-MM-dd'.length;

/** Texts are compared as in all searches of the app, with one kind of blank. */
const fold = (text: string) => StringUtils.normalize(text).replace(/\s+/g, ' ');

function isInOrder<Kind extends string | number>(operator: Comparison['operator'], value: Kind, wanted: Kind): boolean {
    switch (operator) {
        case OPERATOR.GREATER_THAN:
            return value > wanted;
        case OPERATOR.GREATER_THAN_OR_EQUAL_TO:
            return value >= wanted;
        case OPERATOR.LOWER_THAN:
            return value < wanted;
        case OPERATOR.LOWER_THAN_OR_EQUAL_TO:
            return value <= wanted;
        default:
            return value === wanted;
    }
}

/** A feed's statement lists what was booked. For all other days the last one is that of the month. */
function toPeriod(reader: Reader, wanted: string): string | undefined {
    if (wanted === DATE_PRESETS.LAST_MONTH || wanted === DATE_PRESETS.LAST_STATEMENT) {
        const [year, month] = reader.getDay().split('-').map(Number) as [number, number];
        return new Date(Date.UTC(year, month - 2)).toISOString().slice(0, 7);
    }
    return wanted === DATE_PRESETS.THIS_MONTH ? reader.getDay().slice(0, 7) : PERIOD.exec(wanted)?.[0];
}

/** Attendees may be known by their login alone. That of a stranger is not looked up: trying IDs would tell whose it is. */
function toPerson({accountID, account, accounts, store}: Call, wanted: string): (string | number)[] {
    if (wanted.toLowerCase() === ME) {
        return [accountID, account.login];
    }
    const personID = /^\d+$/.test(wanted) ? Number(wanted) : accounts.findByLogin(normalizeLogin(wanted))?.accountID;
    return personID ? [personID, wanted, ...(store.isAcquaintance(accountID, personID) ? [store.getDetails(personID).login ?? ''] : [])] : [wanted];
}

function buildTest(reader: Reader, {key, operator}: Comparison, wanted: string, folded: (text: string) => string): Test {
    if (key === FILTER.POSTED && wanted === DATE_PRESETS.LAST_STATEMENT) {
        // Feeds close on days of their own, so each expense tells where it lies.
        return (value) => typeof value === 'number' && isInOrder(operator, value, 0);
    }
    const period = isDateFilterKey(key) || isReportFieldKey(key) ? toPeriod(reader, wanted) : undefined;
    if (period) {
        // A day is asked for as the list shows it, and times stand there in UTC. "This month" is the reader's own.
        const read = isSearchDatePreset(wanted) ? (text: string) => (text.length > DAY_LENGTH ? reader.getDay(text) : text) : (text: string) => text;
        return (value) => isInOrder(operator, read(String(value)).slice(0, period.length), period);
    }
    if (isAmountFilterKey(key)) {
        return (value) => wanted.trim() !== '' && isInOrder(operator, Number(value), Number(wanted));
    }
    if (isDateFilterKey(key) || (operator !== OPERATOR.EQUAL_TO && operator !== OPERATOR.NOT_EQUAL_TO)) {
        return () => false;
    }
    if (FREE_TEXT_KEYS.includes(key)) {
        const part = fold(wanted);
        return (value) => folded(String(value)).includes(part);
    }
    const names = isPeopleFilterKey(key) ? toPerson(reader.call, wanted) : ID_LIST_KEYS.includes(key) ? wanted.split(',') : [wanted];
    const wholes = new Set(names.map((name) => fold(String(name).trim())));
    return (value) => wholes.has(folded(String(value)));
}

const isThere = (value: Value): value is string | number => value !== undefined && value !== null && value !== '';

function compileComparison<Item>(reader: Reader, comparison: Comparison, findReader: FindReader<Item>): (item: Item) => boolean {
    const {key, operator, values} = comparison;
    // It says how the results are added up.
    if (key === FILTER.GROUP_CURRENCY) {
        return () => true;
    }
    const read = findReader(key);
    const folded = remember(fold);
    const tests = values.map((wanted): ((has: (string | number)[]) => boolean) => {
        if (isDateFilterKey(key) && wanted === DATE_PRESETS.NEVER) {
            return (has) => has.length === 0 && (operator === OPERATOR.EQUAL_TO || operator === OPERATOR.NOT_EQUAL_TO);
        }
        const test = buildTest(reader, comparison, wanted, folded);
        return (has) => has.some(test);
    });
    const isNegated = operator === OPERATOR.NOT_EQUAL_TO;
    const needsAll = key === FILTER.KEYWORD && !isNegated;
    return (item) => {
        const found = read?.(item, values);
        const has = typeof found === 'object' && found !== null ? found.filter(isThere) : isThere(found) ? [found] : [];
        return needsAll ? tests.every((test) => test(has)) : tests.some((test) => test(has)) !== isNegated;
    };
}

/** A list of values asks for any of them and its negation for none. Only keywords must all be there. */
export function compileFilter<Item>(reader: Reader, filter: Filter, findReader: FindReader<Item>): (item: Item) => boolean {
    if ('key' in filter) {
        return compileComparison(reader, filter, findReader);
    }
    const [left, right] = [compileFilter(reader, filter.left, findReader), compileFilter(reader, filter.right, findReader)];
    return filter.operator === OPERATOR.AND ? (item) => left(item) && right(item) : (item) => left(item) || right(item);
}
