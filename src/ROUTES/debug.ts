/*
 * Pairs the URL patterns of the debug pages with functions that build their paths, covering
 * reports, report actions, transactions, violations and two picker pages. Every entry goes through
 * defineRoute, which fills the `:name` segments from the values its mapper returns and writes the
 * remaining ones as a query. No entry passes warnings, so an empty ID is not logged and leaves an
 * empty segment, as in 'debug/transaction//json'.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {byReport} from './values';

/**
 * The constant picker called with 'a', 'b' and 'c' gives
 * 'debug/details/constant/a/b?fieldValue=c', as fieldValue is not in its pattern. The word
 * 'create' stands where sibling entries have `:reportActionID` or `:index`, so passing 'create'
 * for either builds the path of the creation page. An index of 0 counts as a value and is written
 * '0'.
 */
export const DEBUG_ROUTES = {
    DETAILS_CONSTANT_PICKER_PAGE: defineRoute(
        'debug/details/constant/:formType/:fieldName',
        (formType: PathValue, fieldName: PathValue, fieldValue?: PathValue, policyID?: PathValue, backTo?: string) => ({
            formType,
            fieldName,
            fieldValue,
            policyID,
            backTo,
        }),
    ),
    DETAILS_DATE_TIME_PICKER_PAGE: defineRoute('debug/details/datetime/:fieldName', (fieldName: PathValue, fieldValue?: PathValue, backTo?: string) => ({
        fieldName,
        fieldValue,
        backTo,
    })),
    DEBUG_REPORT_TAB_DETAILS: defineRoute('debug/report/:reportID/details', byReport),
    DEBUG_REPORT_TAB_JSON: defineRoute('debug/report/:reportID/json', byReport),
    DEBUG_REPORT_TAB_ACTIONS: defineRoute('debug/report/:reportID/actions', byReport),
    DEBUG_TRANSACTION_TAB_DETAILS: defineRoute('debug/transaction/:transactionID/details', (transactionID: PathValue) => ({transactionID})),
    DEBUG_TRANSACTION_TAB_JSON: defineRoute('debug/transaction/:transactionID/json', (transactionID: PathValue) => ({transactionID})),
    DEBUG_TRANSACTION_TAB_VIOLATIONS: defineRoute('debug/transaction/:transactionID/violations', (transactionID: PathValue) => ({transactionID})),
    DEBUG_REPORT: defineRoute('debug/report/:reportID', byReport),
    DEBUG_REPORT_ACTION: defineRoute('debug/report/:reportID/actions/:reportActionID', (reportID: PathValue, reportActionID: PathValue) => ({
        reportID,
        reportActionID,
    })),
    DEBUG_REPORT_ACTION_CREATE: defineRoute('debug/report/:reportID/actions/create', byReport),
    DEBUG_TRANSACTION: defineRoute('debug/transaction/:transactionID', (transactionID: PathValue) => ({transactionID})),
    DEBUG_TRANSACTION_VIOLATION_CREATE: defineRoute('debug/transaction/:transactionID/violations/create', (transactionID: PathValue) => ({transactionID})),
    DEBUG_TRANSACTION_VIOLATION: defineRoute('debug/transaction/:transactionID/violations/:index', (transactionID: PathValue, index: PathValue) => ({
        transactionID,
        index,
    })),
} as const;
