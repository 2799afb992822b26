/*
 * Reads the text of a query, or tells why it can't be read. The scanner cuts the text into
 * segments, each segment is checked against the rules, and the values of those that pass are
 * brought into their stored spelling. Parsing then lifts root keys and workspaces out as
 * properties and joins what remains into a tree. The raw list keeps the typed order instead. The
 * same check serves the function that reports a problem and those that throw, so they agree on
 * what can be read.
 */
import {CONST} from '@/CONST';
import type {SearchFilterNode, SearchOperator, SearchQueryJSON, SearchRawFilter} from '@/types';
import {findValueChoice, isAmountFilterKey, isDateFilterKey, isReportFieldKey, isRootKey} from './keys';
import {type ScannedSegment, scanQuery} from './scan';
import {joinThousands} from './thousands';

const {SYNTAX_OPERATORS: OPERATOR, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, DATA_TYPES, STATUS, TABLE_COLUMNS, SORT_ORDER, GROUP_BY} = CONST.SEARCH;

export type SearchQueryProblem = {
    reason: 'openQuote' | 'missingValue' | 'unknownValue' | 'onlyOneValue' | 'thousandsComma' | 'cannotCompare' | 'cannotExclude';
    key: string;
    /**
     * Set for two reasons only: the value as typed for `unknownValue`, the joined amount for
     * `thousandsComma`.
     */
    value?: string;
};

export type ParsedSearchQuery = Pick<SearchQueryJSON, 'type' | 'status' | 'sortBy' | 'sortOrder' | 'groupBy' | 'columns' | 'policyID' | 'filters'>;

/**
 * The property names are compared with typed keys in `getRawFilterListFromQuery`, so they must
 * match the stored root keys.
 */
const DEFAULTS = {type: DATA_TYPES.EXPENSE, status: STATUS.EXPENSE.ALL, sortBy: TABLE_COLUMNS.DATE, sortOrder: SORT_ORDER.DESC} as const;
const SINGLE_VALUE_KEYS: readonly string[] = [ROOT.TYPE, ROOT.SORT_BY, ROOT.SORT_ORDER, ROOT.GROUP_BY];
const CURRENCY_KEYS: readonly string[] = [FILTER.CURRENCY, FILTER.PURCHASE_CURRENCY, FILTER.GROUP_CURRENCY];

function findSegmentProblem({key, head, operator, isNegated, values}: ScannedSegment): SearchQueryProblem | undefined {
    const isComparison = operator !== OPERATOR.EQUAL_TO;
    // This comes first because an open quotation swallows the text behind it, which makes the
    // other checks pointless.
    if (values.some(({isQuoteOpen}) => isQuoteOpen)) {
        return {reason: 'openQuote', key};
    }
    // One filled value is enough, so `tag:a,` passes. A bare word has no head and is exempt.
    if (head && !values.some(({value}) => value)) {
        return {reason: 'missingValue', key};
    }
    // A negated comparison has to be refused: `readSegments` would replace its operator with "not
    // equal", and `-amount>5` would lose its `>`.
    if (isComparison && (isNegated || !(isDateFilterKey(key) || isAmountFilterKey(key) || isReportFieldKey(key)))) {
        return {reason: isNegated ? 'cannotExclude' : 'cannotCompare', key};
    }
    // An excluded workspace would vanish silently, since it is lifted out of the tree but `getAll`
    // collects equal ones only.
    if (isNegated && (key === FILTER.KEYWORD || key === FILTER.POLICY_ID || (isRootKey(key) && key !== ROOT.STATUS))) {
        return {reason: 'cannotExclude', key};
    }
    if (values.length > 1 && (isComparison || SINGLE_VALUE_KEYS.includes(key))) {
        // `amount>1,000` arrives as "1" and "000" and yields "1000"; "1" and "2" yield nothing.
        // `amount:1,000` never gets here, because a list is allowed there.
        const amount = isAmountFilterKey(key) ? joinThousands(values.map(({value}) => value)) : undefined;
        return amount ? {reason: 'thousandsComma', key, value: amount} : {reason: 'onlyOneValue', key};
    }
    const unknown = isRootKey(key) ? values.find(({value}) => !findValueChoice(key, value)) : undefined;
    return unknown && {reason: 'unknownValue', key, value: unknown.value};
}

/** Why a text can't be read; nothing when it can. */
export function findSearchQueryProblem(text: string): SearchQueryProblem | undefined {
    return scanQuery(text).map(findSegmentProblem).find(Boolean);
}

const oneOrList = (values: string[]): string[] | string => (values.length === 1 ? (values[0] ?? '') : values);

function toStoredValue(key: string, value: string): string {
    return CURRENCY_KEYS.includes(key) ? value.toUpperCase() : (findValueChoice(key, value) ?? value);
}

/** The segments in typed order. Throws for a text that can't be read. */
function readSegments(text: string): SearchRawFilter[] {
    return scanQuery(text).flatMap((segment) => {
        const problem = findSegmentProblem(segment);
        if (problem) {
            throw new SyntaxError(`${problem.reason} at ${segment.start}`);
        }
        const {key, isNegated, operator} = segment;
        // Values are converted before duplicates go, so that `per-diem,perDiem` leaves one. A
        // segment with nothing but an empty quotation is dropped.
        const values = [...new Set(segment.values.map(({value}) => toStoredValue(key, value)).filter(Boolean))];
        return values.length > 0 ? {key, operator: isNegated ? OPERATOR.NOT_EQUAL_TO : operator, value: oneOrList(values)} : [];
    });
}

/** A status that is excluded is a filter like any other. */
const isLifted = (key: string, operator: SearchOperator) => key === FILTER.POLICY_ID || (isRootKey(key) && operator === OPERATOR.EQUAL_TO);

/** Throws for a text that can't be read. */
export function parseSearchQuery(text: string): ParsedSearchQuery {
    const segments = readSegments(text);
    // Workspaces typed in several places add up: `workspace:A policyID:B` gives A and B.
    const getAll = (wanted: string) => [
        ...new Set(segments.flatMap(({key, operator, value}) => (key === wanted && operator === OPERATOR.EQUAL_TO ? value : []))),
    ];
    // Of a root key that is typed twice the later one holds: people type on behind what the field shows
    const getLast = (wanted: string) => segments.findLast(({key, operator}) => key === wanted && operator === OPERATOR.EQUAL_TO)?.value;
    // Strict comparison is enough, as `readSegments` has already stored the exact spelling of the
    // choice.
    const choose = <Choice>(table: Record<string, Choice>, key: string) => Object.values(table).find((choice) => choice === getLast(key));

    // All keywords are one leaf, in the place of the first
    const firstKeyword = segments.find(({key}) => key === FILTER.KEYWORD);
    // `lunch tag:a taxi` gives the leaf lunch, taxi and then the tag.
    const leaves = segments
        .filter((segment) => (segment.key === FILTER.KEYWORD ? segment === firstKeyword : !isLifted(segment.key, segment.operator)))
        .map(({key, operator, value}): SearchFilterNode => ({operator, left: key, right: key === FILTER.KEYWORD ? oneOrList(getAll(key)) : value}));
    const groupBy = choose(GROUP_BY, ROOT.GROUP_BY);
    const columns = getLast(ROOT.COLUMNS);
    const policyID = getAll(FILTER.POLICY_ID);
    // Leaves a, b, c become ((a AND b) AND c), which `getFilters` walks back in this order. A
    // single leaf is the whole tree, without an AND.
    return {
        type: choose(DATA_TYPES, ROOT.TYPE) ?? DEFAULTS.type,
        status: getLast(ROOT.STATUS) ?? DEFAULTS.status,
        sortBy: choose(TABLE_COLUMNS, ROOT.SORT_BY) ?? DEFAULTS.sortBy,
        sortOrder: choose(SORT_ORDER, ROOT.SORT_ORDER) ?? DEFAULTS.sortOrder,
        ...(groupBy && {groupBy}),
        ...(columns && {columns}),
        ...(policyID.length > 0 && {policyID}),
        filters: leaves.length > 0 ? leaves.reduce((left, right) => ({operator: OPERATOR.AND, left, right})) : null,
    };
}

/** The segments in typed order, behind the defaults that the text leaves to the parser. Nothing for a text that can't be read. */
export function getRawFilterListFromQuery(rawQuery: string): SearchRawFilter[] | undefined {
    // Checked beforehand because `readSegments` throws.
    if (findSearchQueryProblem(rawQuery)) {
        return undefined;
    }
    const typed = readSegments(rawQuery);
    const defaults = Object.entries(DEFAULTS)
        .filter(([defaultKey]) => !typed.some(({key}) => key === defaultKey))
        .map(([key, value]) => ({key, operator: OPERATOR.EQUAL_TO, value, isDefault: true}));
    return [...defaults, ...typed];
}
