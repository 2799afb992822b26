import type {CONST} from '@/CONST';
import type {Errors, PendingAction} from './errors';
import type {ValueOf} from './utils';

export type SearchDataType = ValueOf<typeof CONST.SEARCH.DATA_TYPES>;
export type SearchSortOrder = ValueOf<typeof CONST.SEARCH.SORT_ORDER>;
export type SearchGroupBy = ValueOf<typeof CONST.SEARCH.GROUP_BY>;
export type SearchOperator = ValueOf<typeof CONST.SEARCH.SYNTAX_OPERATORS>;

/** Inner nodes join two others, leaves compare a filter with one value or several. */
export type SearchFilterNode = {
    operator: SearchOperator;
    left: SearchFilterNode | string;
    right: SearchFilterNode | string[] | string;
};

export type SearchQueryFilter = {
    key: string;
    filters: {operator: SearchOperator; value: number | string}[];
};

export type SearchRawFilter = {
    key: string;
    operator: SearchOperator;
    value: string[] | string;
    /** Set by the parser, not typed. */
    isDefault?: boolean;
};

/** From a filter's key, ":" and a name that the search field shows, to the ID that the name stands for. */
export type SubstitutionMap = Readonly<Record<string, string>>;

/** A row under a search field that is no chat and no person. */
export type SearchQueryItem = {
    keyForList: string;
    searchItemType: ValueOf<typeof CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE>;
    text: string;
    alternateText?: string;
    singleIcon?: 'MagnifyingGlass' | 'History';
    /** The query that the row runs, or the value that it completes. */
    searchQuery: string;
    /** The ID behind a name, and where the substitution map keeps it. */
    autocompleteID?: string;
    mapKey?: string;
    /** Of a recent search: the IDs behind the names of its query. */
    substitutions?: SubstitutionMap;
    /** Of "search in this chat". */
    roomType?: SearchDataType;
    policyID?: string;
};

/** A query as the parser reads it. */
export type SearchQueryJSON = {
    inputQuery: string;
    type: SearchDataType;
    status: string[] | string;
    sortBy: string;
    sortOrder: SearchSortOrder;
    groupBy?: SearchGroupBy;
    columns?: string[] | string;
    policyID?: string[];
    filters?: SearchFilterNode | null;
    flatFilters: SearchQueryFilter[];
    /** Names the results and saved searches of the query. */
    hash: number;
    recentSearchHash: number;
    similarSearchHash: number;
    rawFilterList?: SearchRawFilter[];
};

/** By query hash. */
export type SavedSearch = {
    name: string;
    query: string;
    pendingAction?: PendingAction | null;
};

export type RecentSearch = {
    query: string;
    timestamp: string;
};

export type LastSearchParams = {
    queryJSON?: SearchQueryJSON;
    offset?: number;
    hasMoreResults?: boolean;
    previousLengthOfResults?: number;
    allowPostSearchRecount?: boolean;
};

/** What a search has found. `data` is a small store of its own, by the same keys. */
export type SearchResultsSnapshot = {
    search: {
        hash?: number;
        type?: SearchDataType;
        status?: string[] | string;
        offset?: number;
        /** How many results have come, and what they were. The next page is asked for with it, and brings them anew when they have changed. */
        mark?: string;
        isLoading?: boolean;
        hasMoreResults?: boolean;
        hasResults?: boolean;
        count?: number;
        total?: number;
        currency?: string;
    };
    data: Record<string, unknown>;
    errors?: Errors | null;
};
