/*
 * Decides where presses in a report's header lead. For the avatars it only picks a route from the
 * kind of report and leaves the navigating to the caller. For the parent link it navigates itself,
 * and chooses between closing the panel, staying in search and opening the chat by what lies
 * beneath the panel.
 */
import {CONST} from '@/CONST';
import {shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils';
import {canUserPerformWriteAction, isChatThread, isExpenseReport, isIOUReport, isMoneyRequestReport, isReportIDArchived} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isReportTopmostSplitNavigator';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {Report} from '@/types';

/** The page about whom a report's pictures show. */
export function getAvatarRoute(report: Report): string {
    const {reportID, ownerAccountID, parentReportID, parentReportActionID} = report;
    // An owner ID of 0 or none doesn't lead to a profile; the report then goes on to the checks
    // below.
    if (isExpenseReport(report) && ownerAccountID) {
        return ROUTES.PROFILE.getRoute(ownerAccountID);
    }
    if (isIOUReport(report)) {
        return ROUTES.REPORT_PARTICIPANTS.getRoute(reportID);
    }
    // For a chat thread this is the actor of the action it hangs on. Only a positive ID opens a
    // profile: 17 does, while 0, -1 or an action that isn't found leads to the report's details.
    const starterID = isChatThread(report) ? getReportAction(parentReportID, parentReportActionID)?.actorAccountID : undefined;
    return starterID && starterID > 0 ? ROUTES.PROFILE.getRoute(starterID) : ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID);
}

/** From a report in the panel, a parent that lies beneath the panel is reached by closing that, and one in search stays in search. */
export function navigateToParentReport(reportID: string | undefined, reportActionID: string | undefined, isInPanel: boolean): void {
    if (!reportID) {
        return;
    }
    const parent = getReport(reportID);
    // Outside the panel this stays undefined, so the checks on it fail and the last branch opens
    // the report.
    const area = isInPanel ? getTopmostFullScreenRoute() : undefined;
    const isOverSearch = area?.name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR;
    // The last route in the area's state is the page on top there, the one the panel covers.
    const pageBeneath = area?.state?.routes.at(-1);
    const isOverExpenseReport = isOverSearch && pageBeneath?.name === SCREENS.SEARCH.MONEY_REQUEST_REPORT;

    // This check comes first, so the branches below meet a money request only when search isn't
    // beneath the panel.
    if (isOverSearch && isMoneyRequestReport(parent)) {
        if (isOverExpenseReport && getTextParam(pageBeneath, 'reportID') === reportID) {
            Navigation.dismissModal();
        } else {
            Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}));
        }
    } else if (area?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR && Navigation.getTopmostReportId() === reportID) {
        Navigation.dismissModal();
    } else if (isOverExpenseReport) {
        // The parent is no money request here, as the first branch would have taken it. From a
        // search page other than the expense report, such a parent goes to the last branch
        // instead.
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, reportActionID}));
    } else {
        // The route names the action only if it may be shown; for a hidden one the report opens
        // without a target. Without an action ID the route gets undefined whichever way the check
        // goes.
        const action = getReportAction(reportID, reportActionID);
        const canWrite = canUserPerformWriteAction(parent, isReportIDArchived(reportID));
        const isVisible = shouldReportActionBeVisible(action, reportActionID ?? CONST.DEFAULT_NUMBER_ID, canWrite);
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID, isVisible ? reportActionID : undefined));
    }
}
