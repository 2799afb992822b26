import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findSelfDMReportID, getChatByParticipants} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report} from '@/types';
import {type Assignee, setNewOptimisticAssignee} from './assignee';

const {TASK} = KORUNDKEYS;

export function clearOutTaskInfo(skipConfirmation = false): void {
    Korund.set(TASK, skipConfirmation ? {skipConfirmation} : null);
}

export function setDetailsValue(title: string, description: string): void {
    Korund.merge(TASK, {title: title.trim(), description: description.trim()});
}

export function setShareDestinationValue(shareDestination: string | undefined): void {
    Korund.merge(TASK, {shareDestination: shareDestination ?? null});
}

/** A task that is begun in a chat is shared there. */
export function setParentReportID(parentReportID: string): void {
    Korund.merge(TASK, {parentReportID, shareDestination: parentReportID});
}

/** Replaces the chat whole: merged, it would keep the assignee before among its people. */
export function setAssigneeChatReport(assigneeChatReport: Report | undefined): void {
    Korund.set(TASK, {...Korund.get(TASK), assigneeChatReport});
}

/**
 * Chooses whom the new task is for. Unless it was begun in a chat, it is then shared in the chat with them.
 *
 * @param reportID the chat in which the task was begun
 */
export function setAssigneeValue(
    assignee: Assignee,
    reportID?: string,
    chatReport?: Maybe<Report>,
    shouldKeepShareDestination = false,
): {report: Report | undefined; isOptimisticReport: boolean} {
    const accountID = getCurrentUserAccountID();
    const chat =
        assignee.accountID === accountID
            ? undefined
            : (chatReport ?? getChatByParticipants([assignee.accountID, accountID]) ?? setNewOptimisticAssignee(assignee).assigneeReport);
    setAssigneeChatReport(chat);
    // A chat that was still to be made for the assignee before is gone with them.
    const isDestinationGone = !getReport(Korund.getField(TASK, 'shareDestination'));
    if (!reportID && (!shouldKeepShareDestination || isDestinationGone)) {
        setShareDestinationValue(chat?.reportID ?? findSelfDMReportID());
    }
    Korund.merge(TASK, {assignee: assignee.login ?? '', assigneeAccountID: assignee.accountID});
    return {report: chat ?? chatReport ?? undefined, isOptimisticReport: !getReport(chat?.reportID)};
}

/** Begins a new task, for somebody and in a chat where they are known. */
export function clearOutTaskInfoAndNavigate(assignee?: Maybe<Assignee>, reportID?: string, chatReport?: Maybe<Report>, skipConfirmation = false): void {
    const parentReportID = reportID === '0' ? undefined : reportID;
    clearOutTaskInfo(skipConfirmation);
    if (parentReportID) {
        setParentReportID(parentReportID);
    }
    if (assignee && assignee.accountID > 0) {
        setAssigneeValue(assignee, parentReportID, chatReport, skipConfirmation);
    }
    Navigation.navigate(ROUTES.NEW_TASK_DETAILS.getRoute(Navigation.getReportRHPActiveRoute()));
}

/** Another task like the last one. Without a chat to put it in, the user has to be asked for one. */
export function startOutCreateTaskQuickAction(reportID: string, assignee: Maybe<Assignee>): void {
    clearOutTaskInfoAndNavigate(assignee, reportID, undefined, !!reportID);
}
