import {CONST} from '@/CONST';
import {getSession} from '@/libs/records/SessionUtils';
import type {NotificationPreference, Report} from '@/types';

type MaybeReport = Report | null | undefined;

/** How the current user hears of the report. Nothing when they take no part in it. */
export function getReportNotificationPreference(report: MaybeReport): NotificationPreference | undefined {
    return report?.participants?.[getSession()?.accountID ?? CONST.DEFAULT_NUMBER_ID]?.notificationPreference;
}

export function isHiddenForCurrentUser(reportOrPreference: MaybeReport | NotificationPreference): boolean {
    const preference = typeof reportOrPreference === 'string' ? reportOrPreference : getReportNotificationPreference(reportOrPreference);
    return preference === CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN;
}

/** Whether the expense report or workspace chat is the current user's own. */
export function isCurrentUserSubmitter(report: MaybeReport): boolean {
    return !!report?.ownerAccountID && report.ownerAccountID === getSession()?.accountID;
}
