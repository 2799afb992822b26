/*
 * Builds the addresses of the search page and of what opens from it: reports, filters, columns,
 * saved searches and actions on expenses. Most builders here take one object instead of positional
 * arguments, but the filter page and the `byReport` routes take a plain value.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {byReport} from './values';

/**
 * `search/r` and `search/report` have no segment for a message, so they omit `reportActionID` from
 * this type.
 */
type SearchReport = {reportID: PathValue; reportActionID?: string; backTo?: string};

/**
 * The search text travels as `q`, whether the caller names it `query` or `jsonQuery`. In
 * SEARCH_REPORT the last segment is optional: report 1 gives `search/view/1`, and with action 2
 * `search/view/1/2`. `search/view/1/verify-account` fits that pattern as well, so the fixed word
 * must not be taken for an action.
 */
export const SEARCH_ROUTES = {
    SEARCH_ROOT: defineRoute('search', ({query, rawQuery, name}: {query: string; rawQuery?: string; name?: string}) => ({q: query, rawQuery, name})),
    SEARCH_MONEY_REQUEST_REPORT: defineRoute('search/r/:reportID', ({reportID, backTo}: Omit<SearchReport, 'reportActionID'>) => ({reportID, backTo})),
    SEARCH_REPORT: defineRoute('search/view/:reportID/:reportActionID?', ({reportID, reportActionID, backTo}: SearchReport) => ({
        reportID,
        reportActionID,
        backTo,
    })),
    SEARCH_MONEY_REQUEST_REPORT_RHP: defineRoute('search/report/:reportID', ({reportID, backTo}: Omit<SearchReport, 'reportActionID'>) => ({reportID, backTo})),
    /** Without a key it is the list of filters, with one the page of that filter. */
    SEARCH_ADVANCED_FILTERS: defineRoute('search/filters/:filterKey?', (filterKey?: string) => ({filterKey})),
    SEARCH_ROOT_VERIFY_ACCOUNT: 'search/verify-account',
    SEARCH_REPORT_VERIFY_ACCOUNT: defineRoute('search/view/:reportID/verify-account', byReport),
    SEARCH_MONEY_REQUEST_REPORT_VERIFY_ACCOUNT: defineRoute('search/r/:reportID/verify-account', byReport),
    SEARCH_MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS: defineRoute('search/r/:reportID/hold', ({reportID, backTo}: {reportID: PathValue; backTo?: string}) => ({
        reportID,
        backTo,
    })),
    SEARCH_MONEY_REQUEST_REPORT_REJECT_TRANSACTIONS: defineRoute('search/r/:reportID/reject', ({reportID, backTo}: {reportID: PathValue; backTo?: string}) => ({
        reportID,
        backTo,
    })),
    TRANSACTION_HOLD_REASON_RHP: 'search/hold',
    SEARCH_REJECT_REASON_RHP: 'search/reject',
    MOVE_TRANSACTIONS_SEARCH_RHP: 'search/move-transactions',
    SEARCH_COLUMNS: 'search/columns',
    SEARCH_SAVED_SEARCH_RENAME: defineRoute('search/saved-search/rename', ({name, jsonQuery}: {name: string; jsonQuery: string}) => ({name, q: jsonQuery})),
} as const;
