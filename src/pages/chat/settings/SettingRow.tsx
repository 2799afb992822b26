/*
 * Draws the rows of a chat's settings: a row with a route opens that page when pressed, and one
 * without merely shows its value. `SettingRow` wraps a menu item in offline feedback, and
 * `NotificationPreferenceRow` fills such a row from a report, working out the preference before it
 * decides whether to draw anything.
 */
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription, type MenuItemWithTopDescriptionProps} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {canEditNotificationPreference, getReportNotificationPreference} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {PendingAction, Report} from '@/types';

type SettingRowProps = MenuItemWithTopDescriptionProps & {
    /** The page that changes the value. Without one the row only shows it. */
    route?: string | false;
    pendingAction?: PendingAction | null;
};

/**
 * The caller's props are spread first, so `route` has the last word on `interactive`,
 * `shouldShowRightIcon` and `onPress`.
 */
export function SettingRow({route, pendingAction, ...row}: SettingRowProps) {
    return (
        <OfflineWithFeedback pendingAction={pendingAction}>
            <MenuItemWithTopDescription
                {...row}
                interactive={!!route}
                shouldShowRightIcon={!!route}
                onPress={route ? () => Navigation.navigate(route) : undefined}
            />
        </OfflineWithFeedback>
    );
}

export function NotificationPreferenceRow({report, backTo}: {report: Report; backTo: string | undefined}) {
    const {translate} = useLocalize();
    const preference = useComputed(() => (canEditNotificationPreference(report) ? getReportNotificationPreference(report) : undefined), [report]);
    // A preference that may not be edited arrives as undefined and hides the row too. The return
    // stays below the hooks, since React needs the same hooks on each render.
    if (!preference || preference === CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN) {
        return null;
    }
    return (
        <SettingRow
            description={translate('reportSettingsPage.notifications')}
            title={translate(`reportSettingsPage.notificationPreferences.${preference}`)}
            route={ROUTES.REPORT_SETTINGS_NOTIFICATION_PREFERENCES.getRoute(report.reportID, backTo)}
        />
    );
}
