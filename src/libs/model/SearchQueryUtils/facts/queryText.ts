import {CONST} from '@/CONST';
import type {SearchFilterNode, SearchQueryFilter, SearchQueryJSON} from '@/types';
import {isFilterKey, TYPED_REPORT_FIELD_PREFIX} from './keys';
import {OPERATOR_TEXTS, sanitizeSearchValue} from './scan';
import {parseSearchQuery} from './searchParser';

const {SYNTAX_OPERATORS: OPERATOR, SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, REPORT_FIELD} = CONST.SEARCH;

export const isFilterNode = (side: SearchFilterNode['right']): side is SearchFilterNode => typeof side === 'object' && !Array.isArray(side);

/** The leaves of the tree, from left to right. */
export function getFilters({filters}: Pick<SearchQueryJSON, 'filters'>): SearchQueryFilter[] {
    const leaves: SearchQueryFilter[] = [];
    // Without recursion: a pasted text may have any number of filters
    const waiting = filters ? [filters] : [];
    for (let node = waiting.pop(); node; node = waiting.pop()) {
        const {operator, left, right} = node;
        waiting.push(...[right, left].filter(isFilterNode));
        if (typeof left === 'string' && !isFilterNode(right) && isFilterKey(left)) {
            leaves.push({key: left, filters: [right].flat().map((value) => ({operator, value}))});
        }
    }
    return leaves;
}

/** The name of a report field may hold characters of the syntax too. */
function writeKey(key: string): string {
    const prefix = [REPORT_FIELD.DEFAULT_PREFIX, TYPED_REPORT_FIELD_PREFIX].find((known) => key.startsWith(known));
    return prefix ? prefix + sanitizeSearchValue(key.slice(prefix.length)) : key;
}

/** The text of one filter, whose values all have the same operator. It begins with a blank. */
export function buildFilterValuesString(key: string, filters: SearchQueryFilter['filters']): string {
    const pieces = filters.map(({operator, value}, index) => {
        const written = sanitizeSearchValue(String(value));
        const isNegated = operator === OPERATOR.NOT_EQUAL_TO;
        if (key === FILTER.KEYWORD) {
            return ` ${written}`;
        }
        if (index > 0 && (isNegated || operator === OPERATOR.EQUAL_TO)) {
            return `,${written}`;
        }
        const [, operatorText = ':'] = OPERATOR_TEXTS.find(([known]) => known === operator) ?? [];
        return ` ${isNegated ? '-' : ''}${writeKey(key)}${operatorText}${written}`;
    });
    return pieces.join('');
}

/** One operator with its values, without the blank before them. Empty without values. */
export function buildSegment(
    key: string,
    value: readonly string[] | string | null | undefined,
    operator: SearchFilterNode['operator'] = OPERATOR.EQUAL_TO,
): string {
    const filters = [value ?? []].flat().flatMap((one) => (one ? {operator, value: one} : []));
    return buildFilterValuesString(key, filters).slice(1);
}

export const joinSegments = (segments: readonly string[]): string => segments.filter(Boolean).join(' ');

/** The text that goes into addresses: every root key, the workspaces, then the filters. */
export function buildSearchQueryString(queryJSON?: Partial<SearchQueryJSON>): string {
    const defaults = parseSearchQuery('');
    return joinSegments([
        ...Object.values(ROOT).map((key) => buildSegment(key, queryJSON?.[key] ?? defaults[key])),
        buildSegment(FILTER.POLICY_ID, queryJSON?.policyID),
        ...(queryJSON?.flatFilters ?? []).map(({key, filters}) => buildFilterValuesString(key, filters).slice(1)),
    ]);
}
