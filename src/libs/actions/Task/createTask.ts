/*
 * Creates a task in a parent chat, and clears away one whose creation failed. The new task
 * consists of a report, its first action and an announcement in the parent chat, which refer to
 * each other by IDs made on the client. Three builders give the update lists for the assignee's
 * chat, for the task's own records and for what surrounds them, and these are joined into one
 * write, so that they succeed or fail together. After a refusal the mark for a pending creation
 * stays on the task, and clearTaskErrors relies on it to tell such a task from one that the server
 * has.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {countReply, mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {navigateToDovettaChatAndDeleteReport} from '@/libs/actions/Report/rooms';
import {getReportActionText} from '@/libs/model/ReportActionsUtils';
import {
    type Ancestor,
    buildOptimisticCreatedReportAction,
    buildOptimisticTaskCommentReportAction,
    buildOptimisticTaskReport,
    formatReportLastMessageText,
    getAncestors,
    getDefaultNotificationPreferenceForReport,
    isHiddenForCurrentUser,
} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists, type UpdateLists} from '@/libs/records/updateLists';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Report, ReportAction} from '@/types';
import {buildAssignment} from './assignee';
import {clearOutTaskInfo} from './draft';

const {REPORT, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type NewTask = {
    parentReport: Maybe<Report>;
    /** Markdown, like the description. */
    title: string;
    description?: string;
    /**
     * Sent as the assignee's login in preference to the one in the stored personal details.
     */
    assigneeEmail?: string;
    /**
     * Left out, it becomes 0, which stands for nobody: no assignee chat is looked up or built
     * then.
     */
    assigneeAccountID?: number;
    /**
     * Comes before the chat that would be found by its participants, or built when there is none.
     */
    assigneeChatReport?: Maybe<Report>;
    policyID?: string;
    /** Typed into the composer: there are no pages to leave. */
    isCreatedUsingMarkdown?: boolean;
    ancestors?: readonly Ancestor[];
};

/** The task and its card. Refused, both stay with the reason, so that nothing typed is lost. */
function buildTaskRecords(task: Report, createdAction: ReportAction, parentReportID: string, announcement: ReportAction): UpdateLists {
    const {reportID} = task;
    const metadataKey = memberKey(REPORT_METADATA, reportID);
    // One error object serves both places, the task's `createChat` field and the announcement, so
    // the reason shows in the task and in the parent chat.
    const errors = getMicroSecondKorundErrorWithTranslationKey('task.genericCreateTaskFailureMessage');
    // The task is set whole, while the actions are merged, because the parent chat already has
    // others beside the announcement. Failure adds errors but leaves `pendingFields.createChat` at
    // ADD. Clearing that here would make clearTaskErrors keep a task that the server never got.
    return {
        optimisticData: [
            setUpdate(memberKey(REPORT, reportID), {...task, pendingFields: {createChat: ADD, reportName: ADD, description: ADD, managerID: ADD}}),
            mergeUpdate(metadataKey, {isOptimisticReport: true}),
            mergeActionUpdate(reportID, createdAction.reportActionID, createdAction),
            mergeActionUpdate(parentReportID, announcement.reportActionID, {...announcement, reportID: parentReportID}),
        ],
        successData: [
            mergeReportUpdate(reportID, {pendingFields: {createChat: null, reportName: null, description: null, managerID: null}}),
            mergeUpdate(metadataKey, {isOptimisticReport: false}),
            mergeActionUpdate(reportID, createdAction.reportActionID, {pendingAction: null}),
            mergeActionUpdate(parentReportID, announcement.reportActionID, {pendingAction: null, isOptimisticAction: null}),
        ],
        failureData: [
            mergeReportUpdate(reportID, {errorFields: {createChat: errors}}),
            mergeActionUpdate(parentReportID, announcement.reportActionID, {errors}),
        ],
    };
}

/** What a new task changes around it: the chat's row, the counts of replies above, the quick action. */
function buildSurroundings(parent: Report, announcement: ReportAction, assigneeAccountID: number, ancestors: readonly Ancestor[]): Partial<UpdateLists> {
    const accountID = getCurrentUserAccountID();
    const {created} = announcement;
    // The announcement becomes the last entry of the chat, and the reading time equals its
    // creation time, so the user's own task isn't unread. The flag is only ever turned on here: a
    // task for somebody else leaves it as it was. A chat hidden from the user gets a default
    // notification preference, so that it shows up with the new task in it.
    const chatChange = mergeReportUpdate(parent.reportID, {
        lastMessageText: formatReportLastMessageText(getReportActionText(announcement)),
        lastVisibleActionCreated: created,
        lastActorAccountID: accountID,
        lastReadTime: created,
        ...(assigneeAccountID === accountID && {hasOutstandingChildTask: true}),
        ...(isHiddenForCurrentUser(parent) && {participants: {[accountID]: {notificationPreference: getDefaultNotificationPreferenceForReport(parent)}}}),
    });
    // Kept apart from the chat's change because these can be undone in any case. The quick action
    // counts as the first one only if the store holds none yet, which is read before this update
    // is written.
    const others = [
        ...countReply(ancestors, created, ADD),
        setUpdate(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, {
            action: CONST.QUICK_ACTIONS.ASSIGN_TASK,
            chatReportID: parent.reportID,
            targetAccountID: assigneeAccountID,
            isFirstQuickAction: !Korund.get(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE),
        }),
    ];
    // A chat that comes with the task has no earlier state to go back to.
    return {optimisticData: [chatChange, ...others], failureData: buildFailureUpdates(getReport(parent.reportID) ? [chatChange, ...others] : others)};
}

export function createTaskAndNavigate({
    parentReport,
    title,
    description = '',
    assigneeEmail,
    assigneeAccountID = 0,
    assigneeChatReport,
    policyID = parentReport?.policyID,
    isCreatedUsingMarkdown = false,
    ancestors = getAncestors(parentReport),
}: NewTask): void {
    // Without a parent chat there is nowhere to announce the task, so nothing is built or sent.
    if (!parentReport) {
        return;
    }
    const accountID = getCurrentUserAccountID();
    const parentReportID = parentReport.reportID;
    // The order matters from here on: the announcement needs the task's ID and parsed title, and
    // the task then needs the announcement's ID. That is why the task is first built bare and
    // completed afterwards.
    const bareTask = buildOptimisticTaskReport(accountID, parentReportID, assigneeAccountID, title, description, policyID);
    const {reportID: taskReportID, reportName: htmlTitle = ''} = bareTask;
    const {reportAction: announcement} = buildOptimisticTaskCommentReportAction(
        taskReportID,
        htmlTitle,
        assigneeAccountID,
        `task for ${title}`,
        parentReportID,
    );
    const task = {...bareTask, parentReportActionID: announcement.reportActionID};
    const createdAction = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    // Takes the completed task, since its ID, parent and title go into the assignee's chat. For
    // nobody or for the user themselves the lists are empty, and only the assignee parameters come
    // back.
    const assignment = buildAssignment(task, assigneeEmail, assigneeChatReport);

    // The lists are arguments, so they are all built before the write begins. Whatever
    // buildSurroundings reads from the store is therefore the state without this task.
    write(
        WRITE_COMMANDS.CREATE_TASK,
        {
            taskReportID,
            createdTaskReportActionID: createdAction.reportActionID,
            parentReportID,
            parentReportActionID: announcement.reportActionID,
            htmlTitle,
            description: task.description ?? '',
            ...assignment.parameters,
        },
        joinUpdateLists(
            assignment,
            buildTaskRecords(task, createdAction, parentReportID, announcement),
            buildSurroundings(parentReport, announcement, assigneeAccountID, ancestors),
        ),
    );
    playSound(SOUNDS.DONE);
    notifyNewAction(parentReportID, accountID, announcement);
    // From the composer the user stays where they are, and a draft of the task pages is left
    // untouched. Otherwise the modal closes onto the parent chat and the draft is emptied.
    if (!isCreatedUsingMarkdown) {
        Navigation.dismissModalWithReport({reportID: parentReportID});
        clearOutTaskInfo();
    }
}

/** Closes the errors of a task. One that the server has never had goes with them. */
export function clearTaskErrors(taskReport: Maybe<Report>): void {
    if (!taskReport?.reportID) {
        return;
    }
    const {parentReportActionID, parentReportID, pendingFields, reportID} = taskReport;
    // Anything but ADD means that the creation isn't pending, so the task is kept and only its
    // marks and errors go.
    if (pendingFields?.createChat !== ADD) {
        Korund.update([mergeReportUpdate(reportID, {pendingFields: null, errorFields: null})]);
        return;
    }
    // The announcement is a record of the parent chat and wouldn't go with the task's report, so
    // it is removed by itself. Both IDs are needed to find it.
    if (parentReportID && parentReportActionID) {
        Korund.update([mergeActionUpdate(parentReportID, parentReportActionID, null)]);
    }
    navigateToDovettaChatAndDeleteReport(reportID);
}
