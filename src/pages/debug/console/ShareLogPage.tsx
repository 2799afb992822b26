/*
 * Lets the user pick a chat and posts the log file there as an attachment. The chosen option first
 * goes through openChat, which returns the id of a chat and makes one if needed. That id goes to
 * attachLogToReport, which adds the file and then moves on to the chat. The path of the file comes
 * from the route.
 */
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {addAttachmentWithComment, getOptimisticChatReport, openNewReport} from '@/libs/actions/Report';
import type {Option} from '@/libs/model/OptionsListUtils';
import {getAncestors} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {isCreatedHere} from '@/libs/services/localTextFiles';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {Timezone} from '@/types';

/**
 * The name the attachment gets in the chat, whatever the file is called on the device.
 */
const FILE_NAME = 'logs.txt';

/** The chat with somebody, which is made when there is none yet. */
function openChat({reportID, accountID, login}: Option): string | undefined {
    // An option with a chat is used as it is. One with neither a chat nor an account gives
    // undefined, at which attachLogToReport stops without sending or navigating.
    if (reportID || !accountID) {
        return reportID ?? undefined;
    }
    const chat = getOptimisticChatReport(accountID);
    // Has to happen before the id is returned, because attachLogToReport looks the report up by
    // that id right afterwards. The login is preferred, and the account id serves when there is
    // none.
    openNewReport(chat, login ? {logins: [login]} : {accountIDs: [accountID]});
    return chat.reportID;
}

function attachLogToReport(reportID: string | undefined, source: string, timezone: Timezone | undefined): void {
    if (!reportID) {
        return;
    }
    const file = {name: FILE_NAME, source, uri: source, type: 'text/plain'};
    addAttachmentWithComment(reportID, reportID, getAncestors(getReport(reportID)), file, '', timezone);
    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
}

/** Whom the log is for. */
export function ShareLogPage({route}: {route: ScreenRoute<typeof SCREENS.SETTINGS.SHARE_LOG>}) {
    const {source = ''} = route.params;
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {timezone} = useCurrentUserPersonalDetails();
    const {listProps} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        // One press is enough: there is no further step between choosing a chat and sending.
        onSingleSelect: (option) => attachLogToReport(openChat(option), source, timezone),
        includeMultipleParticipantReports: true,
        includeOwnedWorkspaceChats: true,
        includeThreads: true,
        includeSelfDM: true,
        includeReadOnly: false,
        showRBR: false,
    });
    // A link can fill in the route's source, so the page is allowed only for a path that
    // isCreatedHere accepts. Without this check the route alone would decide which file is
    // attached.
    return (
        <PanelPage
            testID="ShareLogPage"
            title={translate('initialSettingsPage.debugConsole.shareLog')}
            isAllowed={isCreatedHere(source)}
            backTo={ROUTES.SETTINGS_CONSOLE.getRoute()}
        >
            <SelectionListWithSections
                {...listProps}
                ListItem={UserListItem}
                textInputHint={isOffline ? joinTexts(translate('common.youAppearToBeOffline'), translate('search.resultsAreLimited')) : ''}
            />
        </PanelPage>
    );
}
