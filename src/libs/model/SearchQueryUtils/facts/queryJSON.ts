import {CONST} from '@/CONST';
import {hashText} from '@/libs/model/UserUtils/facts/hashText';
import type {SearchDataType, SearchGroupBy, SearchQueryJSON} from '@/types';
import {buildFilterValuesString, buildSearchQueryString, buildSegment, getFilters, joinSegments} from './queryText';
import {getRawFilterListFromQuery, type ParsedSearchQuery, parseSearchQuery} from './searchParser';

const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT, DATA_TYPES, TRANSACTION_TYPE} = CONST.SEARCH;
const HASH_RANGE = 2 ** 32;

type QueryHashes = Pick<SearchQueryJSON, 'hash' | 'recentSearchHash' | 'similarSearchHash'>;

/** By code units and without case. A collator of the device would order by its language, and saved searches would be lost between devices. */
function compareForHash(first: string, second: string): number {
    const [a, b] = [first.toLowerCase(), second.toLowerCase()];
    return Number(a > b) - Number(a < b);
}

/** Results and saved searches are stored under these, on the server too: how they are made must never change. */
export function getQueryHashes(query: ParsedSearchQuery & Pick<SearchQueryJSON, 'flatFilters'>): QueryHashes {
    const root = `${ROOT.TYPE}:${query.type} ${ROOT.STATUS}:${query.status} ${ROOT.GROUP_BY}:${query.groupBy}`;
    const entries = query.flatFilters
        .map(({key, filters}) => {
            const sorted = [...filters].sort((a, b) => compareForHash(String(a.value), String(b.value)));
            return {key, text: buildFilterValuesString(key, sorted)};
        })
        .sort((a, b) => compareForHash(a.text, b.text));
    const recent = root + entries.map(({text}) => ` ${text}`).join('');
    const workspaces = query.policyID ? ` ${FILTER.POLICY_ID}:${query.policyID} ` : '';
    const primary = `${recent} ${ROOT.SORT_BY}:${query.sortBy} ${ROOT.SORT_ORDER}:${query.sortOrder} ${ROOT.COLUMNS}:${query.columns}${workspaces}`;
    const similar = new Set([
        ...root,
        ...entries.flatMap(({key, text}) => (key === FILTER.GROUP_CURRENCY ? [] : key === FILTER.ACTION ? [key, text.trim()] : key)),
    ]);
    return {
        hash: hashText(primary, HASH_RANGE),
        recentSearchHash: hashText(recent, HASH_RANGE),
        similarSearchHash: hashText([...similar].join(''), HASH_RANGE),
    };
}

/** For texts that the app has written itself. Throws for one that can't be read. */
export function readSearchQuery(query: string): SearchQueryJSON {
    const parsed = parseSearchQuery(query);
    const read = {...parsed, inputQuery: query, flatFilters: getFilters(parsed)};
    return {...read, ...getQueryHashes(read)};
}

/**
 * Nothing for a text that can't be read; `findSearchQueryProblem` tells why.
 *
 * @param rawQuery the same query in the order in which it was typed
 */
export function buildSearchQueryJSON(query: string, rawQuery?: string): SearchQueryJSON | undefined {
    try {
        const rawFilterList = rawQuery ? getRawFilterListFromQuery(rawQuery) : undefined;
        return {...readSearchQuery(query), ...(rawFilterList && {rawFilterList})};
    } catch (error) {
        console.warn(`Error when parsing SearchQuery: "${query}"`, error);
        return undefined;
    }
}

type CannedSearch = {type?: SearchDataType; status?: readonly string[] | string; policyID?: string; cardID?: string; groupBy?: SearchGroupBy};

/** For menus and links. Without arguments: all expenses. */
export function buildCannedSearchQuery({type = DATA_TYPES.EXPENSE, status, policyID, cardID, groupBy}: CannedSearch = {}): string {
    const text = joinSegments([
        buildSegment(ROOT.TYPE, type),
        buildSegment(ROOT.STATUS, status),
        buildSegment(ROOT.GROUP_BY, groupBy),
        buildSegment(FILTER.POLICY_ID, policyID),
        buildSegment(FILTER.EXPENSE_TYPE, cardID && TRANSACTION_TYPE.CARD),
        buildSegment(FILTER.CARD_ID, cardID),
    ]);
    return buildSearchQueryString(buildSearchQueryJSON(text));
}

/** Whether somebody has asked for this search, so that the page must not jump to a suggested one. */
export function shouldSkipSuggestedSearchNavigation(query?: SearchQueryJSON): boolean {
    if (!query) {
        return false;
    }
    const isAskedFor = (wanted: string) => query.flatFilters.some(({key}) => key === wanted) || query.inputQuery.toLowerCase().includes(`${wanted}:`);
    return !!query.rawFilterList || query.type === DATA_TYPES.CHAT || isAskedFor(FILTER.KEYWORD) || isAskedFor(FILTER.IN);
}
