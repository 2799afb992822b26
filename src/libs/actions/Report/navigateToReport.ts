import {CONST} from '@/CONST';
import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils';
import {buildOptimisticChatReport, buildOptimisticGroupChatReport, getChatByParticipants} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';
import type {FileObject} from '@/types';
import {openNewReport} from './openReport';

const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;

const withCurrentUser = (accountIDs: readonly number[]) => [...new Set([...accountIDs, getCurrentUserAccountID()])];

/** Navigation keeps the step when it is not ready yet. */
function showReport(reportID: string, shouldDismissModal: boolean): void {
    if (shouldDismissModal) {
        Navigation.dismissModalWithReport({reportID});
    } else {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    }
}

/** Opens the user's chat with these people, and makes it when there is none. A group is always a new one. */
export function navigateToAndOpenReport(
    logins: readonly string[],
    shouldDismissModal = true,
    reportName?: string,
    avatarUri?: string,
    avatarFile?: FileObject,
    optimisticReportID?: string,
    isGroupChat = false,
): void {
    const participantList = withCurrentUser(getAccountIDsByLogins(logins));
    let chat = isGroupChat ? undefined : getChatByParticipants(participantList);
    if (!chat) {
        chat = isGroupChat
            ? buildOptimisticGroupChatReport(participantList, reportName ?? '', avatarUri ?? '', optimisticReportID, HIDDEN)
            : buildOptimisticChatReport({participantList, notificationPreference: HIDDEN});
        openNewReport(chat, {logins, avatar: avatarFile});
    }
    showReport(chat.reportID, shouldDismissModal);
}

/** For people whose logins the user doesn't know. */
export function navigateToAndOpenReportWithAccountIDs(accountIDs: readonly number[]): void {
    const participantList = withCurrentUser(accountIDs);
    let chat = getChatByParticipants(participantList);
    if (!chat) {
        chat = buildOptimisticChatReport({participantList});
        openNewReport(chat, {accountIDs});
    }
    showReport(chat.reportID, false);
}

/** Lets the user choose expenses that are on no report yet for this one. */
export function openUnreportedExpense(reportID: string | undefined, backToReport?: string): void {
    if (reportID) {
        Navigation.navigate(ROUTES.ADD_UNREPORTED_EXPENSE.getRoute(reportID, backToReport));
    }
}
