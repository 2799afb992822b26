/*
 * Three pages on which one setting of a chat is picked from a list. Each component gets a loaded
 * report through `withChat`, works out whether editing is allowed, and hands the choices, the
 * present value and a callback to `SelectionScreen`. A choice goes to an action of
 * `libs/actions/Report`, and the back button leads to the details page by way of the route's
 * `backTo`. Visibility differs in that a choice may have to be confirmed before it is written.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {goBackToDetailsPage, inReport, updateNotificationPreference, updateRoomVisibility, updateWriteCapability} from '@/libs/actions/Report';
import {canEditNotificationPreference, canEditRoomVisibility, canEditWriteCapability, getReportNotificationPreference} from '@/libs/model/ReportUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import type {RoomVisibility} from '@/types';
import {type ChatPageProps, withChat} from '../withChat';
import {getVisibilityChoices, getWriteCapabilityChoices} from './roomRules';

const {NOTIFICATION_PREFERENCE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;

/** One becomes hidden by leaving. */
const PREFERENCES = [NOTIFICATION_PREFERENCE.ALWAYS, NOTIFICATION_PREFERENCE.DAILY, NOTIFICATION_PREFERENCE.MUTE];

function NotificationPreference({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    const isAllowed = useComputed(() => canEditNotificationPreference(report), [report]);
    // Serves both as the ticked value and as the previous value that the update is given. A hidden
    // preference matches none of `PREFERENCES`, so no choice is ticked for it.
    const current = useComputed(() => getReportNotificationPreference(report), [report]);
    return (
        <SelectionScreen
            testID="NotificationPreferencePage"
            title={translate('reportSettingsPage.notifications')}
            isAllowed={isAllowed}
            choices={PREFERENCES.map((value) => ({value, label: translate(`reportSettingsPage.notificationPreferences.${value}`)}))}
            value={current}
            onChoose={(value) => updateNotificationPreference(report.reportID, current, value, report.parentReportID, report.parentReportActionID)}
            onBackButtonPress={() => goBackToDetailsPage(report, route.params.backTo)}
        />
    );
}

/**
 * A report without a `writeCapability` counts as open to everybody, so `ALL` is the value shown
 * for it.
 */
function WriteCapability({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    const isAllowed = useComputed(() => canEditWriteCapability(report), [report]);
    return (
        <SelectionScreen
            testID="WriteCapabilityPage"
            {...readMarks(report, inReport(report.reportID))('writeCapability')}
            title={translate('reportSettingsPage.whoCanPost')}
            isAllowed={isAllowed}
            choices={getWriteCapabilityChoices(translate)}
            value={report.writeCapability ?? WRITE_CAPABILITIES.ALL}
            onChoose={(value) => updateWriteCapability(report, value)}
            onBackButtonPress={() => goBackToDetailsPage(report, route.params.backTo)}
        />
    );
}

function Visibility({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const isAllowed = useComputed(() => canEditRoomVisibility(report), [report]);

    // Resolves to false when the question was not confirmed, and to true once the update has been
    // called. The screen gets this result through `onChoose`.
    const change = async (visibility: RoomVisibility) => {
        // Only a change to public asks first; restricted and private go straight to the update.
        if (visibility === VISIBILITY.PUBLIC) {
            const {action} = await showConfirmModal({
                title: translate('reportSettingsPage.makePublicTitle'),
                prompt: translate('reportSettingsPage.makePublicPrompt'),
                confirmText: translate('reportSettingsPage.makePublic'),
                cancelText: translate('common.cancel'),
                danger: true,
            });
            // Any answer other than `CONFIRM` ends here, before anything is written.
            if (action !== ModalActions.CONFIRM) {
                return false;
            }
        }
        // `report` is the one from the render in which the choice was made, even if a newer one
        // arrived while the question was open.
        updateRoomVisibility(report.reportID, report.visibility, visibility);
        return true;
    };

    return (
        <SelectionScreen
            testID="VisibilityPage"
            {...readMarks(report, inReport(report.reportID))('visibility')}
            title={translate('newRoomPage.visibility')}
            isAllowed={isAllowed}
            choices={getVisibilityChoices(translate)}
            value={report.visibility}
            onChoose={change}
            onBackButtonPress={() => goBackToDetailsPage(report, route.params.backTo)}
        />
    );
}

/**
 * Wrapped once, at module level. Wrapping during a render would give React a new component type
 * each time and lose the page's state.
 */
export const NotificationPreferencePage = withChat(NotificationPreference);
export const WriteCapabilityPage = withChat(WriteCapability);
export const VisibilityPage = withChat(Visibility);
