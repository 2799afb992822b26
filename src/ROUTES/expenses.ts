/*
 * Builds the paths for creating, editing, splitting, merging and reviewing expenses. Small mapper
 * functions turn positional arguments into named values, and defineRoute sorts those into path
 * segments and query pairs by looking the names up in the pattern. Pages with the same arguments
 * share a mapper, while the others define theirs inline, often with a different argument order.
 * Some entries also pass warnings, which are checked on each getRoute call before the path is put
 * together. The amount step is the one entry whose builder is wrapped, because its path needs a
 * fixed ending.
 */
import {defineRoute, getUrlWithBackToParam, type PathValue} from './defineRoute';
import {byThreadWithBackTo} from './values';

/**
 * Makes a single warning that needs both IDs: if either is empty, or both are, the log gets one
 * message along with both values. With transactionID '7' and reportID undefined it receives
 * {transactionID: '7', reportID: undefined}, which shows the missing one. `as const` keeps the
 * names as literals; widened to string they would no longer match the value names that defineRoute
 * accepts in `needs`. The key is plain text for the message, so it has to be kept in step with the
 * entry's name by hand.
 */
const warnWithoutIDs = (key: string) =>
    [{needs: ['transactionID', 'reportID'], message: `Invalid transactionID or reportID is used to build the ${key} route`}] as const;

/**
 * Unlike warnWithoutIDs this makes one warning per ID, so the message names the one that is empty.
 * If both are empty, two messages are logged, reportID first, each with just its own value. With
 * reportID '' and transactionID '7' only the first is logged, with {reportID: ''}.
 */
const warnWithoutReceiptIDs = (key: string) =>
    [
        {needs: ['reportID'], message: `Invalid reportID is used to build the ${key} route`},
        {needs: ['transactionID'], message: `Invalid transactionID is used to build the ${key} route`},
    ] as const;

/**
 * Shared by the step pages, whose patterns contain the first four names; backTo is in none of them
 * and so goes to the query. For the scan step, ('create', 'submit', '1', '2', 'r/2') gives
 * 'create/submit/scan/1/2?backTo=r%2F2'. The property names must equal the names in the pattern,
 * since segments are looked up by name and not by position. The argument order matters to callers
 * alone, but there it matters a lot: the four IDs and words have the same type, so swapping two of
 * them still compiles.
 */
const toStepValues = (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue, backTo?: string) => ({
    action,
    iouType,
    transactionID,
    reportID,
    backTo,
});

/** Pages that a split bill also opens, for one of its actions. */
const toActionStepValues = (
    action: PathValue,
    iouType: PathValue,
    transactionID: PathValue,
    reportID: PathValue,
    backTo?: string,
    reportActionID?: string,
) => ({
    ...toStepValues(action, iouType, transactionID, reportID, backTo),
    reportActionID,
});

/**
 * Differs from toStepValues in its last argument only, which is written as backToReport instead of
 * backTo. Both are optional strings, so exchanging the two mappers compiles but puts the value
 * under a name that the screen does not read. For MONEY_REQUEST_CREATE, ('create', 'submit', '1',
 * '2', '9') gives 'create/submit/start/1/2?backToReport=9'; an undefined or empty last argument
 * leaves the query out.
 */
const toStartValues = (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue, backToReport?: string) => ({
    action,
    iouType,
    transactionID,
    reportID,
    backToReport,
});

/** An action ID is a number and the opener a word: that keeps a path with only one of them readable. */
const AMOUNT_STEP = defineRoute(
    ':action/:iouType/amount/:transactionID/:reportID/:reportActionID(\\d+)?/:openedFrom([a-z]+)?',
    (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue, reportActionID?: string, openedFrom?: string, backTo?: string) => ({
        action,
        iouType,
        transactionID,
        reportID,
        reportActionID,
        openedFrom,
        backTo,
    }),
    warnWithoutIDs('MONEY_REQUEST_STEP_AMOUNT'),
);

/** The last segment of this path is always there, empty when nothing is known about the opener. */
const getAmountStepRoute: typeof AMOUNT_STEP.getRoute = (action, iouType, transactionID, reportID, reportActionID, openedFrom, backTo) => {
    // The seventh argument, backTo, is left out on purpose. The other six all have a segment in
    // the pattern, so the result has no query and the next line can still add to the path. With
    // backTo passed here, the closing slash would land behind the query and become part of the
    // backTo value. The check for empty IDs runs inside this call, so the wrapper keeps the
    // warnings.
    const path = AMOUNT_STEP.getRoute(action, iouType, transactionID, reportID, reportActionID, openedFrom);
    // Without an opener the optional segment is skipped, and the slash puts an empty one in its
    // place. ('edit', 'submit', '1', '2') gives 'edit/submit/amount/1/2/', a reportActionID of '5'
    // makes it 'edit/submit/amount/1/2/5/', and adding the opener 'search' gives
    // 'edit/submit/amount/1/2/5/search' with no slash at the end. An empty string counts as no
    // opener both here and in defineRoute. backTo comes last: 'r/2' turns the first path into
    // 'edit/submit/amount/1/2/?backTo=r%2F2'.
    return getUrlWithBackToParam(openedFrom ? path : `${path}/`, backTo);
};

/**
 * `|| undefined` drops the flag when it is false. The query leaves out only undefined and empty
 * strings, so a plain false would be written as 'isOnSearch=false', and the screen reads
 * parameters as text, where 'false' is truthy. The other optional flags here are treated the same
 * way. Callers give backTo before isOnSearch, yet the path has it last: ('7', 'home', true) gives
 * 'merge/7/receipt?isOnSearch=true&backTo=home'.
 */
const toMergeValues = (transactionID: PathValue, backTo?: string, isOnSearch?: boolean) => ({transactionID, isOnSearch: isOnSearch || undefined, backTo});

/** The pages that ask for a reason take the way back as it is, or encoded already. Encoded twice it would lead nowhere. */
const toPlainPath = (path?: string) => (path && /^%2F/.test(path) ? decodeURIComponent(path) : path);

/**
 * Arguments of the upgrade route, taken as one object so that callers name each value instead of
 * counting positions.
 */
type UpgradeStep = {
    /**
     * This key and the next three must be present, but their values may be undefined. That leaves
     * an empty segment, such as 'create//upgrade/1/2' for a missing iouType, and this route logs
     * nothing about it.
     */
    action: PathValue;
    iouType: PathValue;
    transactionID: PathValue;
    reportID: PathValue;
    backTo?: string;
    /**
     * Ends up in the query only when true; false and undefined build the same path.
     */
    shouldSubmitExpense?: boolean;
    /**
     * Fills the optional last segment, and without it the path ends at the reportID. It is encoded
     * as one value, so a slash inside becomes '%2F' and does not start a new segment.
     */
    upgradePath?: string;
};

/**
 * Check the argument order of an entry before calling it: MONEY_REQUEST_RECEIPT_PREVIEW takes
 * reportID first and action third, while MONEY_REQUEST_STEP_PARTICIPANTS starts with iouType and
 * takes action last, using 'create' when it is undefined. The company info and send-from steps
 * always use 'create'. Both receipt routes with a `readonly` value write it even when false, so
 * 'readonly=false' appears in their query. In MONEY_REQUEST_STEP_AMOUNT the spread has to come
 * before getRoute, or the plain builder would replace the wrapped one. For the two reason pages, a
 * backTo of '%2Fr%2F5' is decoded to '/r/5' and then encoded once.
 */
export const EXPENSES_ROUTES = {
    MONEY_REQUEST_STEP_CATEGORY: defineRoute(
        ':action/:iouType/category/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_CATEGORY'),
    ),
    MONEY_REQUEST_STEP_DATE: defineRoute(
        ':action/:iouType/date/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_DATE'),
    ),
    MONEY_REQUEST_STEP_DESCRIPTION: defineRoute(
        ':action/:iouType/description/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_DESCRIPTION'),
    ),
    MONEY_REQUEST_STEP_DISTANCE: defineRoute(
        ':action/:iouType/distance/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_DISTANCE'),
    ),
    MONEY_REQUEST_STEP_DISTANCE_MANUAL: defineRoute(
        ':action/:iouType/distance-manual/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_DISTANCE_MANUAL'),
    ),
    MONEY_REQUEST_STEP_DISTANCE_RATE: defineRoute(
        ':action/:iouType/distanceRate/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_DISTANCE_RATE'),
    ),
    MONEY_REQUEST_STEP_MERCHANT: defineRoute(
        ':action/:iouType/merchant/:transactionID/:reportID/:reportActionID?',
        toActionStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_MERCHANT'),
    ),
    MONEY_REQUEST_STEP_TAX_RATE: defineRoute(':action/:iouType/taxRate/:transactionID/:reportID', toStepValues, warnWithoutIDs('MONEY_REQUEST_STEP_TAX_RATE')),
    MONEY_REQUEST_STEP_TAX_AMOUNT: defineRoute(
        ':action/:iouType/taxAmount/:transactionID/:reportID',
        toStepValues,
        warnWithoutIDs('MONEY_REQUEST_STEP_TAX_AMOUNT'),
    ),
    MONEY_REQUEST_ATTENDEE: defineRoute(':action/:iouType/attendees/:transactionID/:reportID', toStepValues, warnWithoutIDs('MONEY_REQUEST_ATTENDEE')),
    MONEY_REQUEST_ACCOUNTANT: defineRoute(':action/:iouType/accountant/:transactionID/:reportID', toStepValues, warnWithoutIDs('MONEY_REQUEST_ACCOUNTANT')),
    MONEY_REQUEST_STEP_SCAN: defineRoute(':action/:iouType/scan/:transactionID/:reportID', toStepValues, warnWithoutIDs('MONEY_REQUEST_STEP_SCAN')),
    MONEY_REQUEST_STEP_AMOUNT: {...AMOUNT_STEP, getRoute: getAmountStepRoute},
    MONEY_REQUEST_UPGRADE: defineRoute(
        ':action/:iouType/upgrade/:transactionID/:reportID/:upgradePath?',
        ({action, iouType, transactionID, reportID, backTo, shouldSubmitExpense, upgradePath}: UpgradeStep) => ({
            action,
            iouType,
            transactionID,
            reportID,
            upgradePath,
            shouldSubmitExpense: shouldSubmitExpense || undefined,
            backTo,
        }),
    ),
    MONEY_REQUEST_EDIT_REPORT: defineRoute(
        ':action/:iouType/report/:reportID/edit',
        (action: PathValue, iouType: PathValue, reportID: PathValue, shouldTurnOffSelectionMode?: boolean, backTo?: string) => ({
            action,
            iouType,
            reportID,
            shouldTurnOffSelectionMode: shouldTurnOffSelectionMode || undefined,
            backTo,
        }),
        [{needs: ['reportID'], message: 'Invalid reportID while building route MONEY_REQUEST_EDIT_REPORT'}],
    ),
    EDIT_REPORT_FIELD_REQUEST: defineRoute(
        'r/:reportID/edit/policyField/:policyID/:fieldID',
        (reportID: PathValue, policyID: PathValue, fieldID: PathValue, backTo?: string) => ({reportID, policyID, fieldID, backTo}),
        [{needs: ['policyID', 'reportID'], message: 'Invalid policyID or reportID is used to build the EDIT_REPORT_FIELD_REQUEST route'}],
    ),
    TRANSACTION_RECEIPT: defineRoute(
        'r/:reportID/transaction/:transactionID/receipt',
        (reportID: PathValue, transactionID: PathValue, shouldBeReadonly: boolean = false, mergeTransactionID?: string) => ({
            reportID,
            transactionID,
            readonly: shouldBeReadonly,
            mergeTransactionID,
        }),
        warnWithoutReceiptIDs('TRANSACTION_RECEIPT'),
    ),
    MONEY_REQUEST_RECEIPT_PREVIEW: defineRoute(
        ':action/:iouType/receipt/:transactionID/:reportID',
        (reportID: PathValue, transactionID: PathValue, action: PathValue, iouType: PathValue) => ({action, iouType, transactionID, reportID, readonly: false}),
        warnWithoutReceiptIDs('MONEY_REQUEST_RECEIPT_PREVIEW'),
    ),
    ERECEIPT: defineRoute('e-receipt/:transactionID', (transactionID: PathValue) => ({transactionID})),
    MONEY_REQUEST_CREATE_TAB_MANUAL: defineRoute(':action/:iouType/start/:transactionID/:reportID/manual', toStartValues),
    MONEY_REQUEST_CREATE_TAB_SCAN: defineRoute(':action/:iouType/start/:transactionID/:reportID/scan', toStartValues),
    MONEY_REQUEST_CREATE_TAB_DISTANCE: defineRoute(':action/:iouType/start/:transactionID/:reportID/distance', toStartValues),
    MONEY_REQUEST_CREATE_TAB_PER_DIEM: defineRoute(':action/:iouType/start/:transactionID/:reportID/per-diem', toStartValues),
    DISTANCE_REQUEST_CREATE_TAB_MAP: defineRoute(':action/:iouType/distance-new/:transactionID/:reportID/map', toStartValues),
    DISTANCE_REQUEST_CREATE_TAB_MANUAL: defineRoute(':action/:iouType/distance-new/:transactionID/:reportID/manual', toStartValues),
    DISTANCE_REQUEST_CREATE_TAB_GPS: defineRoute(':action/:iouType/distance-new/:transactionID/:reportID/gps', toStartValues),
    EXPENSE_REPORT_RHP: defineRoute('e/:reportID', ({reportID, backTo}: {reportID: PathValue; backTo?: string}) => ({reportID, backTo})),
    MONEY_REQUEST_START: defineRoute('start/:iouType/:iouRequestType', (iouType: PathValue, iouRequestType: PathValue) => ({iouType, iouRequestType})),
    MONEY_REQUEST_CREATE: defineRoute(':action/:iouType/start/:transactionID/:reportID', toStartValues),
    DISTANCE_REQUEST_CREATE: defineRoute(':action/:iouType/distance-new/:transactionID/:reportID', toStartValues),
    MONEY_REQUEST_STEP_CONFIRMATION: defineRoute(
        ':action/:iouType/confirmation/:transactionID/:reportID',
        (
            action: PathValue,
            iouType: PathValue,
            transactionID: PathValue,
            reportID: PathValue,
            backToReport?: string,
            participantsAutoAssigned?: boolean,
            backTo?: string,
        ) => ({action, iouType, transactionID, reportID, backToReport, participantsAutoAssigned: participantsAutoAssigned || undefined, backTo}),
    ),
    MONEY_REQUEST_STEP_CONFIRMATION_VERIFY_ACCOUNT: defineRoute(
        ':action/:iouType/confirmation/:transactionID/:reportID/verify-account',
        (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue) => ({action, iouType, transactionID, reportID}),
    ),
    MONEY_REQUEST_STEP_PARTICIPANTS: defineRoute(
        ':action/:iouType/participants/:transactionID/:reportID',
        (iouType: PathValue, transactionID: PathValue, reportID: PathValue, backTo?: string, action: PathValue = 'create') => ({
            action,
            iouType,
            transactionID,
            reportID,
            backTo,
        }),
    ),
    MONEY_REQUEST_STEP_TAG: defineRoute(
        ':action/:iouType/tag/:orderWeight/:transactionID/:reportID/:reportActionID?',
        (
            action: PathValue,
            iouType: PathValue,
            orderWeight: PathValue,
            transactionID: PathValue,
            reportID: PathValue,
            backTo?: string,
            reportActionID?: string,
        ) => ({action, iouType, orderWeight, transactionID, reportID, reportActionID, backTo}),
    ),
    MONEY_REQUEST_STEP_WAYPOINT: defineRoute(
        ':action/:iouType/waypoint/:transactionID/:reportID/:pageIndex',
        (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue, pageIndex: PathValue, backTo?: string) => ({
            action,
            iouType,
            transactionID,
            reportID,
            pageIndex,
            backTo,
        }),
    ),
    MONEY_REQUEST_STEP_REPORT: defineRoute(':action/:iouType/report/:transactionID/:reportID', toStepValues),
    MONEY_REQUEST_STEP_COMPANY_INFO: defineRoute(
        ':action/:iouType/company-info/:transactionID/:reportID',
        (iouType: PathValue, transactionID: PathValue, reportID: PathValue, backTo?: string) => ({action: 'create', iouType, transactionID, reportID, backTo}),
    ),
    MONEY_REQUEST_STEP_SEND_FROM: defineRoute(
        ':action/:iouType/from/:transactionID/:reportID',
        (iouType: PathValue, transactionID: PathValue, reportID: PathValue, backTo?: string) => ({action: 'create', iouType, transactionID, reportID, backTo}),
    ),
    MONEY_REQUEST_STEP_PER_DIEM_WORKSPACE: defineRoute(':action/:iouType/per-diem-workspace/:transactionID/:reportID', toStepValues),
    MONEY_REQUEST_STEP_DESTINATION: defineRoute(':action/:iouType/destination/:transactionID/:reportID', toStepValues),
    MONEY_REQUEST_STEP_DESTINATION_EDIT: defineRoute(':action/:iouType/destination/:transactionID/:reportID/edit', toStepValues),
    MONEY_REQUEST_STEP_TIME: defineRoute(':action/:iouType/time/:transactionID/:reportID', toStepValues),
    MONEY_REQUEST_STEP_TIME_EDIT: defineRoute(':action/:iouType/time/:transactionID/:reportID/edit', toStepValues),
    MONEY_REQUEST_STEP_SUBRATE: defineRoute(':action/:iouType/subrate/:transactionID/:reportID', toStepValues),
    MONEY_REQUEST_STEP_SUBRATE_EDIT: defineRoute(
        ':action/:iouType/subrate/:transactionID/:reportID/edit/:pageIndex',
        (action: PathValue, iouType: PathValue, transactionID: PathValue, reportID: PathValue, pageIndex: PathValue, backTo?: string) => ({
            action,
            iouType,
            transactionID,
            reportID,
            pageIndex,
            backTo,
        }),
    ),
    MONEY_REQUEST_HOLD_REASON: defineRoute(
        'hold/:type/:transactionID/:reportID?',
        (type: PathValue, transactionID: PathValue, reportID: PathValue, backTo?: string) => ({type, transactionID, reportID, backTo: toPlainPath(backTo)}),
    ),
    REJECT_MONEY_REQUEST_REASON: defineRoute('reject/:transactionID/:reportID', (transactionID: PathValue, reportID: PathValue, backTo?: string) => ({
        transactionID,
        reportID,
        backTo: toPlainPath(backTo),
    })),
    MONEY_REQUEST_RECEIPT_VIEW: defineRoute('receipt/:transactionID/view', (transactionID: PathValue, backTo?: string) => ({transactionID, backTo})),
    SET_DEFAULT_WORKSPACE: defineRoute('set-default-workspace', (navigateTo?: string) => ({navigateTo})),
    SPLIT_EXPENSE: defineRoute(
        'create/split-expense/overview/:reportID/:transactionID/:splitExpenseTransactionID?',
        (reportID: PathValue, transactionID: PathValue, splitExpenseTransactionID?: string, backTo?: string) => ({
            reportID,
            transactionID,
            splitExpenseTransactionID,
            backTo,
        }),
    ),
    SPLIT_EXPENSE_SEARCH: defineRoute(
        'create/split-expense/search/:reportID/:transactionID/:splitExpenseTransactionID?',
        (reportID: PathValue, transactionID: PathValue, splitExpenseTransactionID?: string, backTo?: string) => ({
            reportID,
            transactionID,
            splitExpenseTransactionID,
            backTo,
        }),
    ),
    SPLIT_EXPENSE_EDIT: defineRoute(
        'edit/split-expense/overview/:reportID/:transactionID/:splitExpenseTransactionID?',
        (reportID: PathValue, transactionID: PathValue, splitExpenseTransactionID?: string, backTo?: string) => ({
            reportID,
            transactionID,
            splitExpenseTransactionID,
            backTo,
        }),
    ),
    NEW_REPORT_WORKSPACE_SELECTION: defineRoute('new-report-workspace-selection', (isMovingExpenses?: boolean, backTo?: string) => ({
        isMovingExpenses: isMovingExpenses || undefined,
        backTo,
    })),
    ADD_UNREPORTED_EXPENSE: defineRoute('r/:reportID/add-unreported-expense', (reportID: PathValue, backToReport?: string) => ({reportID, backToReport})),
    SPLIT_BILL_DETAILS: defineRoute('r/:reportID/split/:reportActionID', (reportID: PathValue, reportActionID: PathValue, backTo?: string) => ({
        reportID,
        reportActionID,
        backTo,
    })),
    TRANSACTION_DUPLICATE_REVIEW_PAGE: defineRoute('r/:threadReportID/duplicates/review', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_MERCHANT_PAGE: defineRoute('r/:threadReportID/duplicates/review/merchant', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_CATEGORY_PAGE: defineRoute('r/:threadReportID/duplicates/review/category', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_TAG_PAGE: defineRoute('r/:threadReportID/duplicates/review/tag', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_DESCRIPTION_PAGE: defineRoute('r/:threadReportID/duplicates/review/description', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_TAX_CODE_PAGE: defineRoute('r/:threadReportID/duplicates/review/tax-code', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_BILLABLE_PAGE: defineRoute('r/:threadReportID/duplicates/review/billable', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_REVIEW_REIMBURSABLE_PAGE: defineRoute('r/:threadReportID/duplicates/review/reimbursable', byThreadWithBackTo),
    TRANSACTION_DUPLICATE_CONFIRMATION_PAGE: defineRoute('r/:threadReportID/duplicates/confirm', byThreadWithBackTo),
    MERGE_TRANSACTION_LIST_PAGE: defineRoute('merge/:transactionID', toMergeValues),
    MERGE_TRANSACTION_RECEIPT_PAGE: defineRoute('merge/:transactionID/receipt', toMergeValues),
    MERGE_TRANSACTION_DETAILS_PAGE: defineRoute('merge/:transactionID/details', toMergeValues),
    MERGE_TRANSACTION_CONFIRMATION_PAGE: defineRoute('merge/:transactionID/confirmation', toMergeValues),
} as const;
