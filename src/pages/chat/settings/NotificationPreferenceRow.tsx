/*
 * Shows a chat's notification preference as a row that leads to the page for changing it, or
 * nothing where there is no preference to show.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {canEditNotificationPreference, getReportNotificationPreference} from '@/libs/model/ReportUtils';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

export function NotificationPreferenceRow({report, backTo}: {report: Report; backTo: string | undefined}) {
    const {translate} = useLocalize();
    // Undefined stands for a preference that may not be edited, so the single check below covers
    // both that case and a hidden one.
    const preference = useComputed(() => (canEditNotificationPreference(report) ? getReportNotificationPreference(report) : undefined), [report]);
    if (!preference || preference === CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN) {
        return null;
    }
    // The preference value is itself part of the translation key, so a new value needs a text
    // under notificationPreferences.
    return (
        <SettingRow
            description={translate('reportSettingsPage.notifications')}
            title={translate(`reportSettingsPage.notificationPreferences.${preference}`)}
            route={ROUTES.REPORT_SETTINGS_NOTIFICATION_PREFERENCES.getRoute(report.reportID, backTo)}
        />
    );
}
