import {CONST} from '@/CONST';
import {isFilterKey} from '@/libs/model/SearchQueryUtils/facts/keys';
import type {SearchDataType, SearchGroupBy, SearchOperator, SearchSortOrder} from '@/types';
import {flag, json, number, oneOf, optional, type Parameter, record, text, textList} from '../commands/parameters';
import {Refusal} from '../commands/Refusal';

const {DATA_TYPES, GROUP_BY, SORT_ORDER, STATUS, SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS, TABLE_COLUMNS} = CONST.SEARCH;
const {AND, OR, ...COMPARISONS} = SYNTAX_OPERATORS;

export const RESULTS_PER_PAGE = 50;

/** Far more than anybody types. Each is tried on every record. */
const MOST_NODES = 200;
const MOST_VALUES = 2000;

export type Comparison = {operator: Exclude<SearchOperator, typeof AND | typeof OR>; key: string; values: string[]};
export type Filter = Comparison | {operator: typeof AND | typeof OR; left: Filter; right: Filter};

export type Query = {
    type: SearchDataType;
    /** As it was sent: the app knows its results by it. */
    status: string[] | string;
    statuses: string[];
    policyIDs: string[];
    filter?: Filter;
    groupBy?: SearchGroupBy;
    sortBy: string;
    sortOrder: SearchSortOrder;
    offset: number;
    /** What the last answer has said of the results before this page. */
    mark?: string;
    /** How many results are wanted. None by whoever only asks whether the others still hold. */
    limit: number;
    shouldCalculateTotals: boolean;
};

const fields = record({
    type: optional(oneOf(...Object.values(DATA_TYPES))),
    status: optional(text),
    policyID: optional(textList),
    filters: optional(json),
    groupBy: optional(oneOf(...Object.values(GROUP_BY))),
    sortBy: optional(text),
    sortOrder: optional(oneOf(...Object.values(SORT_ORDER))),
    offset: optional(number),
    mark: optional(text),
    limit: optional(number),
    shouldCalculateTotals: optional(flag),
});

function readFilter(node: unknown, left: {nodes: number; values: number}): Filter {
    if (typeof node !== 'object' || node === null || !('operator' in node && 'left' in node && 'right' in node)) {
        throw new Refusal('A filter needs "operator", "left" and "right".');
    }
    left.nodes -= 1;
    left.values -= Array.isArray(node.right) ? node.right.length : 0;
    if (left.nodes < 0 || left.values < 0) {
        throw new Refusal('The search has too many filters.');
    }
    if (node.operator === AND || node.operator === OR) {
        return {operator: node.operator, left: readFilter(node.left, left), right: readFilter(node.right, left)};
    }
    const operator = Object.values(COMPARISONS).find((known) => known === node.operator);
    const values = [node.right].flat();
    if (!operator || typeof node.left !== 'string' || !isFilterKey(node.left) || !values.every((value) => ['string', 'number'].includes(typeof value))) {
        throw new Refusal('A filter compares a known key with texts.');
    }
    return {operator, key: node.left, values: values.map(String)};
}

const listConditions = (filter: Filter): Filter[] =>
    !('key' in filter) && filter.operator === AND ? [...listConditions(filter.left), ...listConditions(filter.right)] : [filter];

const joinWith = (operator: typeof AND | typeof OR, filters: readonly Filter[]): Filter[] =>
    filters.length > 0 ? [filters.reduce((left, right) => ({operator, left, right}))] : [];

/** Whole feeds and single cards are chosen together, as one set of cards: an expense has to be on one of either. */
function joinCards(filter: Filter): Filter {
    const conditions = listConditions(filter);
    const [feeds = [], cards = []] = [SYNTAX_FILTER_KEYS.FEED, SYNTAX_FILTER_KEYS.CARD_ID].map((wanted) =>
        conditions.filter((one) => 'key' in one && one.key === wanted && one.operator === SYNTAX_OPERATORS.EQUAL_TO),
    );
    const others = conditions.filter((one) => !feeds.includes(one) && !cards.includes(one));
    return joinWith(AND, [...others, ...joinWith(OR, [...joinWith(AND, feeds), ...joinWith(AND, cards)])])[0] ?? filter;
}

/** The query as the app's parser has read it. Its text and its hashes are the app's business. */
export const searchQuery: Parameter<Query> = {
    example: {hash: 1, inputQuery: ''},
    read: (sent) => {
        const {type = DATA_TYPES.EXPENSE, status = STATUS.EXPENSE.ALL, policyID = [], filters, groupBy, offset = 0, ...rest} = fields.read(sent);
        if (!Number.isInteger(offset) || offset < 0) {
            throw new Refusal('A page begins after a whole number of results.');
        }
        const statuses = textList.read(status);
        return {
            type,
            statuses,
            groupBy,
            offset,
            status: status.startsWith('[') ? statuses : status,
            policyIDs: policyID,
            filter: filters === undefined ? undefined : joinCards(readFilter(filters, {nodes: MOST_NODES, values: MOST_VALUES})),
            sortBy: rest.sortBy ?? TABLE_COLUMNS.DATE,
            sortOrder: rest.sortOrder ?? SORT_ORDER.DESC,
            mark: rest.mark,
            limit: Math.max(0, Math.min(rest.limit ?? RESULTS_PER_PAGE, RESULTS_PER_PAGE)),
            shouldCalculateTotals: !!rest.shouldCalculateTotals,
        };
    },
};

/** The comparisons of a filter, from left to right. */
export function listComparisons(filter: Filter | undefined): Comparison[] {
    if (!filter) {
        return [];
    }
    return 'key' in filter ? [filter] : [...listComparisons(filter.left), ...listComparisons(filter.right)];
}
