import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Report, ReportAction} from '@/types';

type ModifiedExpense = {
    report: Report;
    reportAction: ReportAction;
    onClick: () => void;
    movedFromReport?: Report;
    movedToReport?: Report;
};

/**
 * Notifications that the running app shows by itself. There are none: news reach people as push notifications,
 * and those who have the app before them see the news in it.
 */
export const LocalNotification = {
    showCommentNotification: (_report: Report, _reportAction: ReportAction, _onClick: () => void): void => {},
    showUpdateAvailableNotification: (): void => {},
    showModifiedExpenseNotification: (_expense: ModifiedExpense): void => {},
    clearReportNotifications: (_reportID: string): void => {},
};

/** Opens the report that a notification is about. */
export function navigateFromNotification(reportID: string): void {
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
}
