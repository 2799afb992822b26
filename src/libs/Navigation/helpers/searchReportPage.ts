import {Log} from '@/libs/base/Log';
import {SCREENS} from '@/SCREENS';
import {navigationRef} from '../navigationRef';

/**
 * Whether the page that search shows for an expense report is the one in front.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function isOnSearchMoneyRequestReportPage(): boolean {
    if (!navigationRef.isReady()) {
        Log.warn('[src/libs/Navigation/helpers/isOnSearchMoneyRequestReportPage] NavigationRef is not ready. Returning false.');
        return false;
    }
    return navigationRef.getRootState()?.routes.at(-1)?.state?.routes.at(-1)?.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT;
}

/** Whether the right-hand panel was opened over that page. */
export function isRHPOnSearchMoneyRequestReportPage(): boolean {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return rootState?.routes.at(-2)?.state?.routes.at(-1)?.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT;
}
