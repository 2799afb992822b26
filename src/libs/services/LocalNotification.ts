import {describeReportAction, getDisplayedReportID, getDisplayNameForParticipant, getReportName, isOneOnOneChat} from '@/libs/model/ReportUtils';
import {Navigation, parseReportRouteParams} from '@/libs/Navigation';
import {joinByColon} from '@/libs/text/Localize';
import {closeBrowserNotification, showBrowserNotification} from '@/platform/browserNotifications';
import {ROUTES} from '@/ROUTES';
import type {Report, ReportAction} from '@/types';

type ModifiedExpense = {
    report: Report;
    reportAction: ReportAction;
    onClick: () => void;
    movedFromReport?: Report;
    movedToReport?: Report;
};

/** One notification for each report: who has said what, and in a chat of several also where. */
function showAction(report: Report, reportAction: ReportAction, onClick: () => void): void {
    showBrowserNotification(report.reportID, () => {
        const author = getDisplayNameForParticipant({accountID: reportAction.actorAccountID});
        const {text} = describeReportAction(reportAction, {report});
        const isAlone = isOneOnOneChat(report);
        return {title: isAlone ? author : getReportName(report), body: isAlone ? text : joinByColon(author, text), onClick};
    });
}

/** Notifications that the running app shows by itself. Only a browser has them: on a phone, news come as push notifications. */
export const LocalNotification = {
    showCommentNotification: showAction,
    /** A browser has the newest version with each visit. */
    showUpdateAvailableNotification: (): void => {},
    showModifiedExpenseNotification: ({report, reportAction, onClick}: ModifiedExpense): void => showAction(report, reportAction, onClick),
    clearReportNotifications: (reportID: string): void => closeBrowserNotification(reportID),
};

/** Opens the report that a notification is about. One of a single expense opens at its beginning, so there the way leads to the message itself. */
export function navigateFromNotification(reportID: string, reportActionID?: string, backTo?: string): void {
    const displayedID = getDisplayedReportID(reportID);
    const linkedID = displayedID === reportID ? undefined : reportActionID;
    const {reportID: openID, isSubReportPageRoute} = parseReportRouteParams(Navigation.getActiveRoute());
    const forceReplace = !!linkedID && openID === displayedID && !isSubReportPageRoute;
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(displayedID, linkedID, undefined, backTo), {forceReplace});
}
