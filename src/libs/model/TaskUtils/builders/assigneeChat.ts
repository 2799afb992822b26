/*
 * Puts together the optimistic, success and failure updates for the user's chat with the assignee
 * of a task. getTaskAssigneeChatKorundData first decides whether the chat has to be made, and if
 * so takes the lists for that from buildChatCreation. When the task stands in this very chat,
 * those lists are the whole result. Otherwise a comment about the task is added to the chat and
 * its updates are joined behind the creation. The created action and the comment are returned
 * beside the lists.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {buildOptimisticCreatedReportAction, buildOptimisticTaskCommentReportAction} from '@/libs/model/ReportUtils/builders/coreActions';
import {formatReportLastMessageText} from '@/libs/model/ReportUtils/texts/lastMessageText';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getPersonalDetail} from '@/libs/records/people';
import {getReportMetadata} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Maybe, Report} from '@/types';

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** @param holdsTask a refused task stays in sight with its error, so the chat that it stands in has to stay too */
function buildChatCreation(reportID: string, chat: Maybe<Report>, assigneeAccountID: number, holdsTask: boolean) {
    // The three lists below share these keys, so what success settles or failure removes is the
    // same record that the optimistic list wrote.
    const [reportKey, actionsKey, metadataKey] = [memberKey(REPORT, reportID), memberKey(REPORT_ACTIONS, reportID), memberKey(REPORT_METADATA, reportID)];
    const action = buildOptimisticCreatedReportAction(reportID);
    // The server names the real account of somebody who was typed in. A colleague's stays as it is.
    const standIn = getPersonalDetail(assigneeAccountID)?.isOptimisticPersonalDetail ? {[assigneeAccountID]: null} : {};
    // For a colleague the object is empty and the merge names nobody. For a typed-in person it
    // sets the entry to null, and the success list uses the same object to take them out of the
    // participants.
    const removeStandIn = mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, standIn);
    return {
        action,
        optimisticData: [
            mergeUpdate(reportKey, {...chat, pendingFields: {createChat: ADD}}),
            mergeUpdate(metadataKey, {isOptimisticReport: true}),
            mergeUpdate(actionsKey, {[action.reportActionID]: action}),
        ],
        successData: [
            mergeUpdate(reportKey, {pendingFields: {createChat: null}, participants: standIn}),
            mergeUpdate(metadataKey, {isOptimisticReport: false}),
            mergeUpdate(actionsKey, {[action.reportActionID]: {pendingAction: null}}),
            removeStandIn,
        ],
        failureData: holdsTask
            ? [mergeUpdate(reportKey, {errorFields: {createChat: getMicroSecondKorundErrorWithTranslationKey('report.genericCreateReportFailureMessage')}})]
            : [setUpdate(reportKey, null), setUpdate(actionsKey, null), setUpdate(metadataKey, null), removeStandIn],
    };
}

/** The changes to the user's chat with an assignee: it is made if need be, and hears of a task that stands elsewhere. */
export function getTaskAssigneeChatKorundData(
    actorAccountID: number,
    assigneeAccountID: number,
    taskReportID: string,
    assigneeChatReportID: string,
    parentReportID: string | undefined,
    title: string,
    assigneeChatReport: Maybe<Report>,
    isNewChat: boolean = !!getReportMetadata(assigneeChatReportID)?.isOptimisticReport,
) {
    // An undefined parent can't equal the chat's ID, so such a task counts as standing elsewhere
    // and gets a comment.
    const holdsTask = assigneeChatReportID === parentReportID;
    // A chat whose createChat is already pending was put in by an earlier creation. Without this
    // check a second task would add another created action to it.
    const shouldCreate = isNewChat && assigneeChatReport?.pendingFields?.createChat !== ADD;
    const creation = shouldCreate ? buildChatCreation(assigneeChatReportID, assigneeChatReport, assigneeAccountID, holdsTask) : undefined;
    if (holdsTask) {
        return {...joinUpdateLists(creation), optimisticChatCreatedReportAction: creation?.action, optimisticAssigneeAddComment: undefined};
    }

    const assignee = getPersonalDetail(assigneeAccountID);
    // An empty display name falls through to the login as well, because || skips empty strings
    // where ?? would keep them.
    const text = `assigned to ${assignee?.displayName || assignee?.login || ''}`;
    const comment = buildOptimisticTaskCommentReportAction(taskReportID, title, assigneeAccountID, text, parentReportID);
    const {created, reportActionID} = comment.reportAction;
    const actionsKey = memberKey(REPORT_ACTIONS, assigneeChatReportID);
    // The comment is stored under the assignee chat's own ID, and the chat's last-message fields
    // follow it. The read time equals the time of the comment, so the user's own message doesn't
    // leave the chat unread.
    const optimisticData = [
        mergeUpdate(actionsKey, {[reportActionID]: {...comment.reportAction, reportID: assigneeChatReportID}}),
        mergeUpdate(memberKey(REPORT, assigneeChatReportID), {
            lastVisibleActionCreated: created,
            lastMessageText: formatReportLastMessageText(getReportActionText(comment.reportAction)),
            lastActorAccountID: actorAccountID,
            lastReadTime: created,
        }),
    ];
    // The creation lists come first. If the chat is new, its own failure list already sets the
    // whole chat to null, and restoring single fields after that would bring back a fragment of
    // it. For an existing chat the failure updates are derived from the optimistic ones.
    return {
        ...joinUpdateLists(creation, {
            optimisticData,
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null, isOptimisticAction: null}})],
            failureData: creation ? [] : buildFailureUpdates(optimisticData),
        }),
        optimisticChatCreatedReportAction: creation?.action,
        optimisticAssigneeAddComment: comment,
    };
}
