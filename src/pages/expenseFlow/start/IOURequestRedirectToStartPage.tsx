/*
 * Sends a short link on to the matching tab of a new expense, or shows the not-found page when its
 * type or tab is unknown. One value, worked out from the route, decides both what the effect does
 * and what is drawn.
 */
import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {clearMoneyRequest, getStartTab} from '@/libs/actions/IOU';
import {isValidMoneyRequestType} from '@/libs/model/IOURequestUtils';
import {generateReportID} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import type {SCREENS} from '@/SCREENS';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, REQUEST_TYPE} = CONST.IOU;

/** A short link, such as "start/submit/scan", leads to its tab of a new expense. */
export function IOURequestRedirectToStartPage({route}: {route: ScreenRoute<typeof SCREENS.MONEY_REQUEST.START>}) {
    const {iouType, iouRequestType} = route.params;
    // Both parts of the link must be known. An unknown one gives undefined, which leads to the
    // not-found page.
    const kind = isValidMoneyRequestType(iouType) ? Object.values(REQUEST_TYPE).find((known) => known === iouRequestType) : undefined;

    const redirect = useEffectEvent(() => {
        if (kind) {
            // Cleared before navigating, because the new expense uses the same fixed ID as the
            // draft before it.
            clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID);
            Navigation.navigate(getStartTab(kind).getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, generateReportID()), {forceReplace: true});
        }
    });
    // Runs on mount alone, so a later render does not clear the draft or navigate again.
    useEffect(() => redirect(), []);

    return kind ? null : (
        <ScreenWrapper testID="IOURequestRedirectToStartPage">
            <FullPageNotFoundView shouldShow />
        </ScreenWrapper>
    );
}
