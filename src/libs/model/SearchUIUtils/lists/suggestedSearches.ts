import {CONST} from '@/CONST';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import {buildSegment} from '@/libs/model/SearchQueryUtils/facts/queryText';
import {getSuggestedQueries} from '@/libs/model/SuggestedSearchUtils/facts/queries';
import type {SearchKey, SearchQueryJSON} from '@/types';

const {SEARCH_KEYS: KEY, SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

const LOOKS = {
    [KEY.EXPENSES]: {translationPath: 'common.expenses', icon: 'Receipt'},
    [KEY.REPORTS]: {translationPath: 'common.reports', icon: 'Document'},
    [KEY.CHATS]: {translationPath: 'search.suggested.chats', icon: 'ChatBubbles'},
    [KEY.SUBMIT]: {translationPath: 'common.submit', icon: 'Send'},
    [KEY.APPROVE]: {translationPath: 'search.suggested.approve', icon: 'ThumbsUp'},
    [KEY.PAY]: {translationPath: 'search.suggested.pay', icon: 'MoneyCircle'},
    [KEY.EXPORT]: {translationPath: 'search.suggested.export', icon: 'Sync'},
    [KEY.STATEMENTS]: {translationPath: 'search.suggested.statements', icon: 'CreditCard'},
    [KEY.UNAPPROVED_CASH]: {translationPath: 'search.suggested.unapprovedCash', icon: 'Cash'},
    [KEY.UNAPPROVED_CARD]: {translationPath: 'search.suggested.unapprovedCard', icon: 'CreditCardHourglass'},
    [KEY.RECONCILIATION]: {translationPath: 'search.suggested.reconciliation', icon: 'Bank'},
} as const;

/** For `useMemoizedLazyLedgerraIcons`. */
export const SUGGESTED_SEARCH_ICONS = Object.values(LOOKS).map(({icon}) => icon);

export type SuggestedSearch = (typeof LOOKS)[SearchKey] &
    Pick<SearchQueryJSON, 'hash' | 'similarSearchHash'> & {key: SearchKey; searchQuery: string; searchQueryJSON: SearchQueryJSON};

export type SuggestedSearches = Record<SearchKey, SuggestedSearch>;

/** The searches that the menu of the search page offers. Each is recognised by its `similarSearchHash`, so no two may share one. */
export function getSuggestedSearches(accountID: number, defaultFeedID?: string): SuggestedSearches {
    const queries = getSuggestedQueries(accountID, buildSegment(FILTER.FEED, defaultFeedID) || undefined);
    const suggest = (key: SearchKey): SuggestedSearch => {
        const searchQueryJSON = readSearchQuery(queries[key]);
        return {
            ...LOOKS[key],
            key,
            searchQuery: queries[key],
            searchQueryJSON,
            hash: searchQueryJSON.hash,
            similarSearchHash: searchQueryJSON.similarSearchHash,
        };
    };
    // One entry for each key
    return Object.fromEntries(Object.values(KEY).map((key) => [key, suggest(key)])) as SuggestedSearches;
}
