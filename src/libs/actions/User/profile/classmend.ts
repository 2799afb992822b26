/*
 * Sends the two requests of the programme and prepares the local records that go with them. The
 * caller supplies the workspace and report ids, and the same ids are used in the request and in
 * the store keys, so that local and server records meet. A referral needs only the public room and
 * then opens it. The introduction of a principal builds a workspace, an expense chat and its first
 * action, marks them as pending, and does not navigate.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildOptimisticChatReport} from '@/libs/model/ReportUtils/builders/chats';
import {buildOptimisticCreatedReportAction} from '@/libs/model/ReportUtils/builders/coreActions';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {getSession} from '@/libs/records/SessionUtils';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Policy} from '@/types';
import {buildRequestUpdates} from '../../settings/buildRequestUpdates';

// A charity programme for teachers. It lives in one workspace, with a public room.

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {CLASSMEND} = CONST;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * The person being named, not the one signed in, whose data comes from the session.
 */
type Person = {firstName: string; lastName: string; partnerUserID: string};

/** Names a teacher who may want to hear of it, and leads to the public room. */
export function referClassmendVolunteer({partnerUserID, firstName, lastName}: Person, policyID: string, publicRoomReportID: string): void {
    // policyName follows the spread, so it holds whatever the builder returns for it.
    const room = {
        ...buildOptimisticChatReport({
            participantList: [],
            reportName: CLASSMEND.PUBLIC_ROOM_NAME,
            chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM,
            policyID,
            optimisticReportID: publicRoomReportID,
        }),
        policyName: CLASSMEND.POLICY_NAME,
    };
    // The room is set only when getReport finds none, because a set would replace the stored one.
    // The metadata merge stands outside that condition and is made for a known room too.
    write(
        WRITE_COMMANDS.REFER_CLASSMEND_VOLUNTEER,
        {reportID: publicRoomReportID, firstName, lastName, partnerUserID},
        {
            optimisticData: [
                // Somebody who knows the room already keeps what they have of it
                ...(getReport(publicRoomReportID) ? [] : [setUpdate(memberKey(REPORT, publicRoomReportID), room)]),
                mergeUpdate(memberKey(REPORT_METADATA, publicRoomReportID), {isOptimisticReport: false}),
            ],
        },
    );
    // This does not wait for the server's answer; for a room not known before, the optimistic
    // record is what there is to show.
    Navigation.dismissModalWithReport({reportID: publicRoomReportID});
}

/** Introduces the principal of a teacher, who gets a chat for the expenses of the classroom. */
export function addSchoolPrincipal({partnerUserID, firstName, lastName}: Person, policyID: string, reportID: string): void {
    // The email becomes the workspace's owner, its single employeeList entry and, after
    // addSMSDomainIfPhoneNumber, the key in reportCreationData.
    const {accountID = CONST.DEFAULT_NUMBER_ID, email = ''} = getSession() ?? {};
    // The teacher is owner and sole listed participant. The principal appears only in the
    // request's parameters.
    const chat = buildOptimisticChatReport({
        participantList: [accountID],
        reportName: '',
        chatType: CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT,
        policyID,
        ownerAccountID: accountID,
        isOwnPolicyExpenseChat: true,
        oldPolicyName: CLASSMEND.POLICY_NAME,
        optimisticReportID: reportID,
    });
    // The id of this action goes into the request as well as the local store. With login L,
    // reportID 5 and action 9, reportCreationData reads
    // {"L":{"reportID":"5","reportActionID":"9"}}. A different id on either side would leave the
    // local action without its counterpart.
    const created = buildOptimisticCreatedReportAction(email);
    const {reportActionID} = created;
    const policy: Policy = {
        id: policyID,
        name: CLASSMEND.POLICY_NAME,
        type: CONST.POLICY.TYPE.CORPORATE,
        role: CONST.POLICY.ROLE.USER,
        owner: email,
        isPolicyExpenseChatEnabled: true,
        outputCurrency: getPersonalDetail(accountID)?.localCurrencyCode ?? CONST.CURRENCY.USD,
        employeeList: {[email]: {email, role: CONST.POLICY.ROLE.USER, errors: {}}},
        pendingAction: ADD,
    };
    // Both lists below must address the same records, so the keys are made once. The second list
    // nulls the pending marks that the first one brings: a new mark in the first needs its
    // counterpart in the second.
    const [policyKey, chatKey, actionsKey] = [memberKey(POLICY, policyID), memberKey(REPORT, reportID), memberKey(REPORT_ACTIONS, reportID)];
    write(
        WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL,
        {firstName, lastName, partnerUserID, policyID, reportCreationData: JSON.stringify({[addSMSDomainIfPhoneNumber(email)]: {reportID, reportActionID}})},
        joinUpdateLists(
            buildRequestUpdates(KORUNDKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM, 'isLoading'),
            takenBack(
                [
                    setUpdate(policyKey, policy),
                    setUpdate(chatKey, {...chat, pendingFields: {addWorkspaceRoom: ADD}}),
                    setUpdate(actionsKey, {[reportActionID]: created}),
                ],
                [
                    mergeUpdate(policyKey, {pendingAction: null}),
                    mergeUpdate(chatKey, {pendingFields: {addWorkspaceRoom: null}, pendingAction: null}),
                    mergeUpdate(memberKey(REPORT_METADATA, reportID), {isOptimisticReport: false}),
                    mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null}}),
                ],
            ),
        ),
    );
}
