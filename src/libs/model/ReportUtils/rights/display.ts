import {CONST} from '@/CONST';
import {listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isActionableTrackExpense, isMoneyRequestAction, isReportPreviewAction, isSplitBillAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isWhisperAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils/relations/visibility';
import {getPersonalDetail} from '@/libs/records/people';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, PersonalDetailsList, Report, ReportAction} from '@/types';
import {isChatRoom, isChatThread, isExpenseReport, isInvoiceReport, isInvoiceRoom, isPolicyExpenseChat, isTaskReport} from '../facts/kinds';
import {isArchivedNonExpenseReport} from '../facts/states';
import {getRootParentReport} from '../relations/ancestry';
import {isWorkspaceTaskReport, isWorkspaceThread} from '../relations/chatKinds';
import {isExpenseRequest} from '../relations/expenseKinds';
import {getParentReport, getReportOrDraftReport} from '../relations/lookups';
import {getReportRecipientAccountIDs} from '../relations/participants';
import {canUserPerformWriteAction} from './chats';

const THREAD_DISABLED: readonly string[] = CONST.REPORT.ACTIONS.THREAD_DISABLED;

/** Whether a list may leave out a report in which nothing is written. It stays while it leads to a thread: the open one, or one with replies. */
export function shouldHideReport(report: Maybe<Report>, currentReportID: string | undefined, isReportArchived = false): boolean {
    if (!report || getParentReport(getReportOrDraftReport(currentReportID))?.reportID === report.reportID) {
        return false;
    }
    return !listActions(getAllReportActions(report.reportID)).some(
        (action) =>
            !!action.childVisibleActionCount && shouldReportActionBeVisible(action, action.reportActionID, canUserPerformWriteAction(report, isReportArchived)),
    );
}

/** Without a list of people, the stored ones are meant. */
export function canShowReportRecipientLocalTime(personalDetails: Maybe<PersonalDetailsList>, report: Maybe<Report>, currentUserAccountID: number): boolean {
    const [recipientAccountID, ...others] = getReportRecipientAccountIDs(report, currentUserAccountID);
    if (!recipientAccountID || others.length > 0 || isChatRoom(report) || isPolicyExpenseChat(getRootParentReport({report}))) {
        return false;
    }
    const recipient = personalDetails ? personalDetails[recipientAccountID] : getPersonalDetail(recipientAccountID);
    return !!recipient?.validated && !!(recipient.timezone ?? CONST.DEFAULT_TIME_ZONE).selected;
}

/** Whether no thread can be started or opened from an action. Replies that exist stay within reach, also of a deleted message. */
export function shouldDisableThread(reportAction: Maybe<ReportAction>, isThreadReportParentAction: boolean, isReportArchived = false): boolean {
    if (isThreadReportParentAction) {
        return true;
    }
    if (!reportAction) {
        return false;
    }
    const isWhisper = isWhisperAction(reportAction) || isActionableTrackExpense(reportAction);
    return (
        THREAD_DISABLED.includes(reportAction.actionName) ||
        reportAction.actorAccountID === CONST.ACCOUNT_ID.PROBEWICK ||
        isSplitBillAction(reportAction) ||
        (!reportAction.childVisibleActionCount && (isReportArchived || isDeletedAction(reportAction))) ||
        (isWhisper && !isReportPreviewAction(reportAction) && !isMoneyRequestAction(reportAction))
    );
}

/** Whether the report's picture has a second, small one at its corner: a person and their workspace. */
export function shouldReportShowSubscript(report: Maybe<Report>, isReportArchived = false): boolean {
    if (isArchivedNonExpenseReport(report, isReportArchived) && !isWorkspaceThread(report)) {
        return false;
    }
    if (isPolicyExpenseChat(report) && !isChatThread(report) && !isTaskReport(report)) {
        return true;
    }
    return [isExpenseReport, isInvoiceRoom, isInvoiceReport, isExpenseRequest, isWorkspaceTaskReport, isWorkspaceThread].some((isKind) => isKind(report));
}

/** The line under a message that counts its replies. Inside the thread they stand there themselves. */
export function shouldDisplayThreadReplies(reportAction: Maybe<ReportAction>, isThreadReportParentAction: boolean): boolean {
    return !isThreadReportParentAction && !!reportAction?.childVisibleActionCount && !!reportAction.childCommenterCount;
}
