import {describeReportAction, getDisplayNameForParticipant, getReportName, isOneOnOneChat} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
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

/** Opens the report that a notification is about. */
export function navigateFromNotification(reportID: string): void {
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
}
