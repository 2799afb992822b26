import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {buildOptimisticChatReport, getChatByParticipants} from '@/libs/model/ReportUtils';
import {getTaskAssigneeChatKorundData} from '@/libs/model/TaskUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {Maybe, PersonalDetails, Report} from '@/types';

export type Assignee = Pick<PersonalDetails, 'accountID' | 'login' | 'displayName' | 'avatar'>;

function buildAssigneeChat(accountID: number): Report {
    return buildOptimisticChatReport({
        participantList: [accountID, getCurrentUserAccountID()],
        reportName: '',
        policyID: CONST.POLICY.OWNER_EMAIL_FAKE,
        ownerAccountID: CONST.POLICY.OWNER_ACCOUNT_ID_FAKE,
        notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN,
    });
}

/** Somebody who was only typed in needs a name until the server has answered. */
export function rememberAssignee({accountID, avatar, displayName, login}: Assignee): PersonalDetails {
    const known = getPersonalDetail(accountID);
    if (known) {
        return known;
    }
    const standIn = {accountID, avatar, displayName: displayName || login, login, isOptimisticPersonalDetail: true};
    Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: standIn});
    return standIn;
}

/** The chat is stored only with the task. Left behind by a task that was given up, it would pass for one that the server has. */
export function setNewOptimisticAssignee(assignee: Assignee): {assignee: PersonalDetails; assigneeReport: Report} {
    return {assignee: rememberAssignee(assignee), assigneeReport: buildAssigneeChat(assignee.accountID)};
}

/** What giving a task to its `managerID` does in the user's chat with them, and how the server is told of both. */
export function buildAssignment({managerID, parentReportID, reportID, reportName = ''}: Report, login?: string, chosenChat?: Maybe<Report>) {
    const accountID = getCurrentUserAccountID();
    const person = getPersonalDetail(managerID);
    const assigneeParameters = {assignee: login || person?.login, assigneeAccountID: managerID || undefined};
    if (!managerID || managerID === accountID) {
        return {...joinUpdateLists(), parameters: assigneeParameters};
    }
    const chat = chosenChat ?? getChatByParticipants([managerID, accountID]) ?? buildAssigneeChat(managerID);
    const isNewChat = !getReport(chat.reportID);
    const data = getTaskAssigneeChatKorundData(accountID, managerID, reportID, chat.reportID, parentReportID, reportName, chat, isNewChat);
    const standInRemoval: KorundUpdate[] = person?.isOptimisticPersonalDetail
        ? [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {participants: {[managerID]: null}})]
        : [];
    return {
        ...joinUpdateLists(data, {successData: standInRemoval}),
        parameters: {
            ...assigneeParameters,
            assigneeChatReportID: chat.reportID,
            assigneeChatReportActionID: data.optimisticAssigneeAddComment?.reportAction.reportActionID,
            assigneeChatCreatedReportActionID: data.optimisticChatCreatedReportAction?.reportActionID,
        },
    };
}
