/*
 * Builds, once at load, the table that gives each page with tabs the path patterns of those tabs,
 * keyed first by the page's screen and then by the tab's name. An entry is either a pattern
 * written out as a string or a route object that carries one, and getPattern brings both to a
 * string. Some patterns are made here by adding a segment to the page's own. The set of tab
 * holders comes from the table's keys, so a page added to the table joins it by itself.
 */
import {CONST} from '@/CONST';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';

export type RouteEntry = string | {readonly route: string};

/**
 * Takes either form of entry; the pattern comes back as written, with its parameters still
 * unfilled.
 */
export function getPattern(entry: RouteEntry): string {
    return typeof entry === 'string' ? entry : entry.route;
}

/**
 * The tabs of a page are screens inside it. Their paths follow that of the page, so that the page keeps its own parameters whichever tab a link names.
 */
export const TABS_BY_SCREEN: Readonly<Record<string, Readonly<Record<string, RouteEntry>>>> = {
    [SCREENS.NEW_CHAT.ROOT]: {
        [CONST.TAB.NEW_CHAT]: ROUTES.NEW_CHAT,
        [CONST.TAB.NEW_ROOM]: ROUTES.NEW_ROOM,
    },
    [SCREENS.MONEY_REQUEST.CREATE]: {
        [CONST.TAB_REQUEST.MANUAL]: ROUTES.MONEY_REQUEST_CREATE_TAB_MANUAL,
        [CONST.TAB_REQUEST.SCAN]: ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN,
        [CONST.TAB_REQUEST.DISTANCE]: ROUTES.MONEY_REQUEST_CREATE_TAB_DISTANCE,
        [CONST.TAB_REQUEST.PER_DIEM]: ROUTES.MONEY_REQUEST_CREATE_TAB_PER_DIEM,
    },
    [SCREENS.MONEY_REQUEST.DISTANCE_CREATE]: {
        [CONST.TAB_REQUEST.DISTANCE_MAP]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MAP,
        [CONST.TAB_REQUEST.DISTANCE_MANUAL]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MANUAL,
        [CONST.TAB_REQUEST.DISTANCE_GPS]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_GPS,
    },
    [SCREENS.MONEY_REQUEST.SPLIT_EXPENSE]: getSplitTabs(ROUTES.SPLIT_EXPENSE.route),
    [SCREENS.MONEY_REQUEST.SPLIT_EXPENSE_SEARCH]: getSplitTabs(ROUTES.SPLIT_EXPENSE_SEARCH.route),
    [SCREENS.SHARE.ROOT]: {
        [CONST.TAB.SHARE.SHARE]: ROUTES.SHARE_ROOT_SHARE,
        [CONST.TAB.SHARE.SUBMIT]: ROUTES.SHARE_ROOT_SUBMIT,
    },
    [SCREENS.DEBUG.REPORT]: {
        [CONST.DEBUG.DETAILS]: ROUTES.DEBUG_REPORT_TAB_DETAILS,
        [CONST.DEBUG.JSON]: ROUTES.DEBUG_REPORT_TAB_JSON,
        [CONST.DEBUG.REPORT_ACTIONS]: ROUTES.DEBUG_REPORT_TAB_ACTIONS,
    },
    [SCREENS.DEBUG.REPORT_ACTION]: {
        [CONST.DEBUG.DETAILS]: `${ROUTES.DEBUG_REPORT_ACTION.route}/details`,
        [CONST.DEBUG.JSON]: `${ROUTES.DEBUG_REPORT_ACTION.route}/json`,
        [CONST.DEBUG.REPORT_ACTION_PREVIEW]: `${ROUTES.DEBUG_REPORT_ACTION.route}/preview`,
    },
    [SCREENS.DEBUG.TRANSACTION]: {
        [CONST.DEBUG.DETAILS]: ROUTES.DEBUG_TRANSACTION_TAB_DETAILS,
        [CONST.DEBUG.JSON]: ROUTES.DEBUG_TRANSACTION_TAB_JSON,
        [CONST.DEBUG.TRANSACTION_VIOLATIONS]: ROUTES.DEBUG_TRANSACTION_TAB_VIOLATIONS,
    },
    [SCREENS.DEBUG.TRANSACTION_VIOLATION]: {
        [CONST.DEBUG.DETAILS]: `${ROUTES.DEBUG_TRANSACTION_VIOLATION.route}/details`,
        [CONST.DEBUG.JSON]: `${ROUTES.DEBUG_TRANSACTION_VIOLATION.route}/json`,
    },
};

/**
 * Has to stay a function declaration, since the table above calls it while being built; a const
 * arrow function would not be set yet and loading would throw. A page pattern of split/:id would
 * give the amount tab split/:id/amount.
 */
function getSplitTabs(pagePattern: string): Record<string, RouteEntry> {
    return {
        [CONST.TAB.SPLIT.AMOUNT]: `${pagePattern}/amount`,
        [CONST.TAB.SPLIT.PERCENTAGE]: `${pagePattern}/percentage`,
        [CONST.TAB.SPLIT.DATE]: `${pagePattern}/date`,
    };
}

/** The pages that have tabs. */
export const TAB_HOLDERS: ReadonlySet<string> = new Set(Object.keys(TABS_BY_SCREEN));
