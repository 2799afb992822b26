/*
 * Lists a chat's settings as rows: its name, notification preference, who can post, and
 * visibility. Whether a row appears and whether it can be opened are decided separately, so a
 * setting can be readable without being editable. The rights are computed together from the
 * report, and each row but the notification one takes its marks for its own report field. The same
 * test that opens this page is exported as hasSettings, so callers can ask beforehand.
 */
import {CONST} from '@/CONST';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {goBackToDetailsPage, inReport} from '@/libs/actions/Report';
import {
    canEditNotificationPreference,
    canEditRoomVisibility,
    canEditWriteCapability,
    canRenameChat,
    hasVisibility,
    hasWriteCapability,
    isChatRoom,
    isGroupChat,
    isThread,
} from '@/libs/model/ReportUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {type ChatPageProps, withChat} from '../withChat';
import {NotificationPreferenceRow} from './NotificationPreferenceRow';

/**
 * The thread test applies to both kinds: a thread gets no name row here even when it also counts
 * as a chat room.
 */
const hasOwnName = (report: Report) => (isGroupChat(report) || isChatRoom(report)) && !isThread(report);

/**
 * True as soon as the name or the notification row has a reason to exist. Posting and visibility
 * are not asked, so a chat with only those settings would not open the page; keep this in step
 * when adding rows.
 */
export function hasSettings(report: Report): boolean {
    return hasOwnName(report) || canEditNotificationPreference(report);
}

function ReportSettings({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    const {backTo} = route.params;
    // A report without a write capability is shown as open to all, which also gives the
    // translation key below a valid ending. Visibility has no such default, so its row is left out
    // when it is missing.
    const {reportID, visibility, writeCapability = CONST.REPORT.WRITE_CAPABILITIES.ALL} = report;
    const {title} = useReportHeading(report);
    // Yields a function that takes a field name and returns the props to spread on that field's
    // row, such as its errors. The name passed has to be the report's field, not the row's label.
    const marks = readMarks(report, inReport(reportID));
    // Gathers the four rights in one computation, so they all stem from the same report. Only
    // "see" guards the page; the other three each decide whether a row gets a route.
    const can = useComputed(
        () => ({see: hasSettings(report), rename: canRenameChat(report), limitPosting: canEditWriteCapability(report), open: canEditRoomVisibility(report)}),
        [report],
    );
    // Without the matching right, route becomes false instead of a path, and the row still shows
    // its value. Visibility is used in two translation keys, for the title and for the further
    // details, so each possible value needs both texts. The notification row decides for itself
    // whether to appear.
    return (
        <PanelPage
            testID="ReportSettingsPage"
            title={translate('common.settings')}
            isAllowed={can.see}
            onBackButtonPress={() => goBackToDetailsPage(report, backTo, true)}
        >
            <ScrollView>
                {hasOwnName(report) && (
                    <SettingRow
                        description={translate(isGroupChat(report) ? 'newRoomPage.groupName' : 'newRoomPage.roomName')}
                        title={title}
                        {...marks('reportName')}
                        route={can.rename && ROUTES.REPORT_SETTINGS_NAME.getRoute(reportID, backTo)}
                    />
                )}
                <NotificationPreferenceRow report={report} backTo={backTo} />
                {hasWriteCapability(report) && (
                    <SettingRow
                        {...marks('writeCapability')}
                        description={translate('reportSettingsPage.whoCanPost')}
                        title={translate(`reportSettingsPage.writeCapabilities.${writeCapability}`)}
                        route={can.limitPosting && ROUTES.REPORT_SETTINGS_WRITE_CAPABILITY.getRoute(reportID, backTo)}
                    />
                )}
                {hasVisibility(report) && !!visibility && (
                    <SettingRow
                        {...marks('visibility')}
                        description={translate('newRoomPage.visibility')}
                        title={translate(`newRoomPage.visibilityOptions.${visibility}`)}
                        furtherDetails={translate(`newRoomPage.${visibility}Description`)}
                        route={can.open && ROUTES.REPORT_SETTINGS_VISIBILITY.getRoute(reportID, backTo)}
                    />
                )}
            </ScrollView>
        </PanelPage>
    );
}

export const ReportSettingsPage = withChat(ReportSettings);
