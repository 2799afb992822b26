import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {beginAnnounceRoom, buildAddMembersToWorkspaceKorundData, type Invitees} from '@/libs/actions/Policy/members';
import {closeRowErrors} from '@/libs/actions/settings/buildFieldUpdates';
import {inMember} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {ValueOf} from '@/types';

/**
 * Invites people to a workspace. They are members at once, each with a chat for their expenses.
 *
 * @param welcomeNote in markdown; each finds it in their chat
 */
export function addMembersToWorkspace(invitees: Invitees, welcomeNote: string, policyID: string, role: ValueOf<typeof CONST.POLICY.ROLE>): void {
    const {membersChats, logins, ...members} = buildAddMembersToWorkspaceKorundData(invitees, policyID, role);
    const room = beginAnnounceRoom(policyID, Object.values(invitees));
    const {reportCreationData} = membersChats;
    write(
        WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        {
            employees: JSON.stringify(logins.map((email) => ({email, role}))),
            ...room?.parameters,
            welcomeNote: getParsedComment(welcomeNote, {policyID}),
            policyID,
            ...(Object.keys(reportCreationData).length > 0 && {reportCreationData: JSON.stringify(reportCreationData)}),
        },
        joinUpdateLists(members, room?.lists),
    );
}

/** Closes the error of a member. Somebody who could not be invited goes with it. */
export function dismissMemberError(policyID: string, login: string): void {
    const member = getPolicy(policyID)?.employeeList?.[login];
    const person = getPersonalDetailByLogin(login);
    closeRowErrors(inMember(policyID, login), member);
    if (member?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && person?.isOptimisticPersonalDetail) {
        Korund.update([mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[person.accountID]: null})]);
    }
}

/** Loads the members whom this device doesn't know yet. */
export function openWorkspaceMembersPage(policyID: string | undefined, clientMemberEmails: readonly string[] | undefined): void {
    if (!policyID || !clientMemberEmails) {
        Log.warn('openWorkspaceMembersPage invalid params', {policyID, clientMemberEmails});
        return;
    }
    read(READ_COMMANDS.OPEN_WORKSPACE_MEMBERS_PAGE, {policyID, clientMemberEmails: JSON.stringify(clientMemberEmails)});
}
