import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {clearMoneyRequest} from '@/libs/actions/IOU';
import {getOptimisticChatReport, saveReportDraft} from '@/libs/actions/Report';
import {clearUnknownUserDetails, saveUnknownUserDetails} from '@/libs/actions/Share';
import {Navigation} from '@/libs/Navigation';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {MoneyRequestParticipantsSelector} from '@/pages/expenseFlow/participants/MoneyRequestParticipantsSelector';
import {softKeyboard} from '@/platform/softKeyboard';
import {ROUTES} from '@/ROUTES';
import type {Maybe} from '@/types';

type Target = {reportID?: Maybe<string>; accountID?: Maybe<number>; login?: Maybe<string>; text?: string};

/** Somebody without a chat gets a draft of one, which is made only when something is sent. */
async function openDetails(details: typeof ROUTES.SHARE_DETAILS | typeof ROUTES.SHARE_SUBMIT_DETAILS, {reportID, accountID, login, text}: Target) {
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    softKeyboard.dismiss();
    clearUnknownUserDetails();
    if (reportID || !accountID) {
        Navigation.navigate(details.getRoute(reportID || String(CONST.DEFAULT_NUMBER_ID)));
        return;
    }
    saveUnknownUserDetails({reportID: '', accountID, text, login: login ? addSMSDomainIfPhoneNumber(login) : undefined});
    const chat = getOptimisticChatReport(accountID);
    await saveReportDraft(chat.reportID, chat);
    Navigation.navigate(details.getRoute(chat.reportID));
}

/** The chats that one may write in, and the people that one could begin one with. */
export function ShareTab() {
    const {listProps} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        onSingleSelect: (option) => openDetails(ROUTES.SHARE_DETAILS, option),
        includeMultipleParticipantReports: true,
        includeOwnedWorkspaceChats: true,
        includeThreads: true,
        includeSelfDM: true,
        includeReadOnly: false,
        showRBR: false,
    });
    return <SelectionListWithSections {...listProps} ListItem={UserListItem} />;
}

export function SubmitTabComponent() {
    return (
        <MoneyRequestParticipantsSelector
            iouType={CONST.IOU.TYPE.SUBMIT}
            action={CONST.IOU.ACTION.CREATE}
            onParticipantsAdded={([first = {}]) => {
                clearMoneyRequest(CONST.IOU.OPTIMISTIC_TRANSACTION_ID);
                openDetails(ROUTES.SHARE_SUBMIT_DETAILS, first);
            }}
        />
    );
}
