/*
 * Turns a query into the named sections of rows under a search field. Rows known on the device are
 * worked out while rendering, and an effect asks the server once the typing pauses. A blank text
 * brings the contextual row and the recent searches, any other text the row that searches for it.
 * Chats are looked up only for text without filters, while suggestions are asked for in either
 * case. Sections without rows are dropped at the end, so their titles don't show.
 */
import {useDeferredValue, useEffect} from 'react';
import {CONST} from '@/CONST';
import {useOptionsList} from '@/hooks/chat/useOptionsList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {searchInServer} from '@/libs/actions/Report';
import type {Option, OptionList} from '@/libs/model/OptionsListUtils';
import {
    findChatsAndPeople,
    getAutocompleteSuggestions,
    getContextualSearchItem,
    getRecentSearchItems,
    type SearchRouterRow,
} from '@/libs/model/SearchAutocompleteUtils';
import {parseForAutocomplete, type ReadableQuery} from '@/libs/model/SearchQueryUtils';
import {Performance, Timing} from '@/libs/services/telemetry';
import {traceSearchStep} from './traceSearchStep';

const {SEARCH_FILTER_OPTIONS, DEBOUNCE_HANDLE_SEARCH, SEARCH_OPTION_LIST_DEBOUNCE_TIME} = CONST.TIMING;

/**
 * `name` is the React key of a section, so it must differ within a list. Without a `title` the
 * rows stand without a heading.
 */
export type AutocompleteSection = {name: string; title?: string; rows: readonly SearchRouterRow[]};

/**
 * Shared with `useSearchField`, which marks this row as soon as the text isn't blank, so that
 * Enter searches for what was typed.
 */
export const FIND_ITEM_KEY = 'findItem';

function filterOptions(options: OptionList, text: string): Option[] {
    const queryTrimmed = text.trim();
    Timing.start(SEARCH_FILTER_OPTIONS);
    Performance.markStart(SEARCH_FILTER_OPTIONS);
    try {
        // Failures are logged and thrown again in there, so the `finally` is what ends both
        // timings in that case too.
        return traceSearchStep(
            'filter_options_',
            'Filter options',
            {queryLength: text.length, queryTrimmed, recentReportsCount: options.reports.length},
            (report) => {
                // The search gets the text as typed. The trimmed one serves only the log.
                const rows = findChatsAndPeople(options, text);
                report({rowCount: rows.length}, `Filter options completed (${queryTrimmed ? 'search path' : 'empty query path'})`);
                return rows;
            },
        );
    } finally {
        Timing.end(SEARCH_FILTER_OPTIONS);
        Performance.markEnd(SEARCH_FILTER_OPTIONS);
    }
}

/**
 * Nothing waits here, so the marks measure the call and not the time until an answer.
 */
function askServer(text: string): void {
    Performance.markStart(DEBOUNCE_HANDLE_SEARCH);
    traceSearchStep('debounce_search_', 'Debounced search', {queryLength: text.length}, () => searchInServer(text));
    Performance.markEnd(DEBOUNCE_HANDLE_SEARCH);
}

/** The rows under a search field. Those of the device come with each key; the server is asked for more chats and people when the typing pauses. */
export function useAutocompleteSections({text, substitutions}: ReadableQuery, isOpen: boolean, contextualReportID: string | undefined) {
    const {translate} = useLocalize();
    const {options, areOptionsInitialized} = useOptionsList({shouldInitialize: isOpen});
    const isEmpty = !text.trim();
    const {ranges, autocomplete} = parseForAutocomplete(text);
    // No chat is called "from:me"
    const isPlainText = ranges.length === 0 && !autocomplete;

    // Depends on whether the text is blank, not on the text, so further letters don't fetch this
    // or the recent searches again.
    const contextual = useComputed(() => (isOpen && isEmpty ? getContextualSearchItem(contextualReportID) : undefined), [isOpen, isEmpty, contextualReportID]);
    const recents = useComputed(() => (isOpen && isEmpty ? getRecentSearchItems() : []), [isOpen, isEmpty]);
    const suggestions = useComputed(() => (isOpen ? getAutocompleteSuggestions(text, substitutions, options) : []), [isOpen, text, substitutions, options]);
    const foundChats = useComputed(() => (isOpen && isPlainText ? filterOptions(options, text) : []), [isOpen, isPlainText, options, text]);
    // Their pictures take a while to draw, and the typed letter must not wait for them
    const chats = useDeferredValue<readonly Option[]>(foundChats, CONST.EMPTY_ARRAY);

    // Trimmed, so that a space at the end doesn't restart the timer: "ann" and "ann " are the same
    // to the effect, while "anna" clears the pending request and waits anew.
    const serverText = isOpen && isPlainText ? text.trim() : '';
    useEffect(() => {
        const timer = serverText ? setTimeout(() => askServer(serverText), SEARCH_OPTION_LIST_DEBOUNCE_TIME) : undefined;
        return () => clearTimeout(timer);
    }, [serverText]);

    // Carries no substitutions of its own; when it is chosen, `useSearchField` falls back to those
    // of the typed query.
    const find = {
        keyForList: FIND_ITEM_KEY,
        searchItemType: CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE.SEARCH,
        singleIcon: 'MagnifyingGlass',
        text,
        searchQuery: text,
    } as const;
    // This order is the one on screen and also the one in which the arrows walk the rows.
    const sections: AutocompleteSection[] = [
        {name: 'find', rows: isEmpty ? [] : [find]},
        {name: 'contextual', rows: contextual ? [contextual] : []},
        {name: 'recents', title: translate('search.recentSearches'), rows: recents},
        {name: 'suggestions', title: translate('search.suggestions'), rows: suggestions},
        {name: 'chats', title: translate(isEmpty ? 'search.recentChats' : 'search.chatsAndPeople'), rows: chats},
    ];
    // Only a blank text reports loading. With anything typed there is at least the row that
    // searches for it.
    return {sections: sections.filter(({rows}) => rows.length > 0), isLoading: isEmpty && !areOptionsInitialized};
}
