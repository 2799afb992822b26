import {useId, useState} from 'react';
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {navigateToAndOpenReport} from '@/libs/actions/Report';
import type {Option} from '@/libs/model/OptionsListUtils';
import {
    completeQuery,
    getAutocompleteQueryWithComma,
    getContextualSearchAutocompleteKey,
    getContextualSearchQuery,
    isSearchQueryItem,
    type SearchRouterRow,
} from '@/libs/model/SearchAutocompleteUtils';
import {explainSearchQuery, getUpdatedSubstitutionsMap, type ReadableQuery} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {SearchQueryItem} from '@/types';
import {traceSearchStep} from './traceSearchStep';
import {FIND_ITEM_KEY, useAutocompleteSections} from './useAutocompleteSections';

const {AUTOCOMPLETE_SUGGESTION, CONTEXTUAL_SUGGESTION} = CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE;

type SearchFieldOptions = {
    initialQuery: ReadableQuery;
    /** False while the list is hidden: no rows are worked out then. */
    isListOpen?: boolean;
    /** The field stands on the page of results, and is told apart in the log. */
    isOnPage?: boolean;
    /** The chat that the list offers to search in. */
    contextualReportID?: string;
    /** Only called with a text that can be read. */
    onSubmit: (query: ReadableQuery) => void;
    onSelectChat: (option: Option) => void;
};

type FieldState = {
    /** What the rows are for. */
    typed: ReadableQuery;
    /** By key, so that rows which arrive from the server don't move the mark. */
    markedKey?: string;
    problem?: string;
};

const isSuggestion = (row: SearchRouterRow | undefined): row is SearchQueryItem =>
    !!row && isSearchQueryItem(row) && row.searchItemType === AUTOCOMPLETE_SUGGESTION;

const startWith = (typed: ReadableQuery): FieldState => ({typed, markedKey: typed.text.trim() ? FIND_ITEM_KEY : undefined});

/** Opens a chat, or the one with a person, which may have to be made first. */
export function openChatOfOption({reportID, login}: Option): void {
    if (reportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    } else if (login) {
        navigateToAndOpenReport([login], false);
    }
}

const describeRow = (row: SearchRouterRow): Record<string, boolean | string> =>
    isSearchQueryItem(row)
        ? {itemType: 'SearchQueryItem', searchItemType: row.searchItemType ?? '', hasSearchQuery: !!row.searchQuery}
        : {itemType: 'OptionData', hasReportID: !!row.reportID, hasLogin: !!row.login};

function describePress(row: SearchRouterRow): string {
    if (!isSearchQueryItem(row)) {
        return row.reportID ? 'Page report navigation handled' : 'Page user navigation handled';
    }
    return isSuggestion(row) ? 'Page autocomplete suggestion handled' : 'Page search submitted';
}

/** All that a search field and the list under it do. Spread `inputProps` on `SearchAutocompleteInput` and `listProps` on `SearchAutocompleteList`. */
export function useSearchField({initialQuery, isListOpen = true, isOnPage = false, contextualReportID, onSubmit, onSelectChat}: SearchFieldOptions) {
    const listID = useId();
    const [{typed, markedKey, problem}, setState] = useState(() => startWith(initialQuery));
    const {sections, isLoading} = useAutocompleteSections(typed, isListOpen, contextualReportID);
    const rows = sections.flatMap((section) => section.rows);
    const markedIndex = rows.findIndex(({keyForList}) => keyForList === markedKey);
    const marked = rows[markedIndex];
    // A marked suggestion stands in the field already, while the list stays as it is
    const shown = isSuggestion(marked) ? completeQuery(typed.text, typed.substitutions, marked) : typed;

    const setQuery = (query: ReadableQuery) => setState(startWith(query));

    const changeText = (newText: string) => {
        const [idPrefix, step] = isOnPage ? ['page_search_query_', 'Page search query change'] : ['search_query_', 'Search query change'];
        traceSearchStep(idPrefix, step, {inputLength: newText.length, previousInputLength: shown.text.length}, (report) => {
            const text = getAutocompleteQueryWithComma(shown.text, StringUtils.lineBreaksToSpaces(newText));
            const substitutions = getUpdatedSubstitutionsMap(text, shown.substitutions);
            setQuery({text, substitutions});
            report({finalInputLength: text.length, hasMapChanged: substitutions !== shown.substitutions});
        });
    };

    const submit = (query: ReadableQuery) => {
        const explanation = explainSearchQuery(query.text);
        if (explanation) {
            setState({...startWith(query), problem: explanation});
        } else {
            onSubmit(query);
        }
    };

    const selectRow = (row: SearchRouterRow) => {
        if (!isSearchQueryItem(row)) {
            onSelectChat(row);
        } else if (row.searchItemType === AUTOCOMPLETE_SUGGESTION) {
            setQuery(completeQuery(typed.text, typed.substitutions, row));
        } else if (row.searchItemType === CONTEXTUAL_SUGGESTION) {
            submit({
                text: getContextualSearchQuery(row),
                substitutions: row.autocompleteID ? {[getContextualSearchAutocompleteKey(row)]: row.autocompleteID} : {},
            });
        } else {
            submit({text: row.searchQuery, substitutions: row.substitutions ?? typed.substitutions});
        }
    };

    const pressRow = (row: SearchRouterRow) =>
        isOnPage
            ? traceSearchStep('page_list_item_press_', 'Page list item press', describeRow(row), (report) => {
                  selectRow(row);
                  report({}, describePress(row));
              })
            : selectRow(row);

    const moveMark = (step: 1 | -1) => {
        const from = markedIndex < 0 && step < 0 ? 0 : markedIndex;
        setState({typed, problem, markedKey: rows.at((from + step) % rows.length)?.keyForList});
    };

    const markedRowID = marked && `${listID}-${markedIndex}`;
    return {
        /** Puts another query into the field. */
        setQuery,
        inputProps: {
            value: shown.text,
            substitutionMap: shown.substitutions,
            errorText: problem,
            listID: isListOpen && rows.length > 0 ? listID : undefined,
            markedRowID,
            onSearchQueryChange: changeText,
            onMoveMark: moveMark,
            onSubmit: () => (marked ? pressRow(marked) : submit(typed)),
        },
        listProps: {listID, sections, markedIndex, isLoading, onSelectRow: pressRow},
    };
}
