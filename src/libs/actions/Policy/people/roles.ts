/*
 * Changes the roles of workspace members and carries along what depends on a role: who exports to
 * the accounting systems and who sits in the admins' room. One builder joins the updates for all
 * three, so they are applied, confirmed or undone with a single request. The updates are worked
 * out from the stored workspace and room, so they have to be built before the new roles are
 * written there.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {removeMadeUpParticipants} from '@/libs/actions/Policy/members';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {getAccountIDsByLogins, getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {isUserPolicyAdmin, replaceExporters} from '@/libs/model/PolicyUtils';
import {getRoom} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PolicyRole} from '@/types';

const {ADMIN, USER} = CONST.POLICY.ROLE;
const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {ALWAYS} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** The accounting systems no longer export in the name of people who are admins now and will not be: the owner steps in. */
export function resetAccountingPreferredExporter(policyID: string, logins: readonly string[]): UpdateLists {
    const policy = getPolicy(policyID);
    // Only people who are admins at this moment count. Once the new role is in the store nobody
    // would be found here, and the exporter would stay.
    const demoted = new Set(logins.filter((login) => isUserPolicyAdmin(policy, login)));
    // The owner's login may be missing from the workspace, in which case it is looked up by
    // account ID. An empty string is left when neither is known.
    const exporter = policy?.owner || getLoginByAccountID(policy?.ownerAccountID) || '';
    const replace = (mark?: typeof UPDATE | null) => replaceExporters(policy, (login) => demoted.has(login), exporter, mark);
    // Nothing comes back when there is no exporter to replace, and the result is then an empty set
    // of updates. Otherwise the same replacement is built twice, first marked as pending and then
    // with the mark cleared.
    const connections = replace(UPDATE);
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    return connections ? takenBack([mergeUpdate(key, {connections})], [mergeUpdate(key, {connections: replace(null)})]) : joinUpdateLists();
}

/** Admins and auditors are in the admins' room, other members are not. */
function moveInAdminsRoom(policyID: string, accountIDs: readonly number[], isInside: boolean): UpdateLists {
    const room = getRoom(CONST.REPORT.CHAT_TYPE.POLICY_ADMINS, policyID);
    // Skips whoever is already where they belong. With only Ada in the room, making Ada and Ben
    // auditors moves just Ben, and making both plain members moves just Ada. Without this, an
    // existing participant's own notification preference would be overwritten.
    const movingIDs = accountIDs.filter((accountID) => !!room?.participants?.[accountID] !== isInside);
    if (!room || movingIDs.length === 0) {
        return joinUpdateLists();
    }
    // Merging null takes a participant out of the room.
    const place = isInside ? {notificationPreference: ALWAYS} : null;
    return takenBack(
        [mergeReportUpdate(room.reportID, {participants: Object.fromEntries(movingIDs.map((accountID) => [accountID, place]))})],
        removeMadeUpParticipants(room.reportID, movingIDs),
    );
}

/**
 * Returns the update lists together with memberRoles, which is meant for the request and not for
 * the store. An auditor is treated as both cases at once: no longer an exporter, yet inside the
 * admins' room. The logins are not checked against the employee list, so they should be those of
 * members.
 */
export function buildUpdateWorkspaceMembersRoleKorundData(policyID: string, logins: readonly string[], role: PolicyRole) {
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    const {employeeList} = getPolicy(policyID) ?? {};
    // Somebody whose invitation waits is still being added.
    const getMark = (login: string) => (employeeList?.[login]?.pendingAction === ADD ? ADD : UPDATE);
    const changeRoles = (mark: (login: string) => typeof ADD | typeof UPDATE | null) => ({
        employeeList: Object.fromEntries(logins.map((login) => [login, {role, pendingAction: mark(login)}])),
    });
    // Kept without the errors field, since the undo is built from exactly this change and would
    // otherwise bring back the old error. The new error is put on the workspace itself, not on the
    // members' entries.
    const change = changeRoles(getMark);
    const errors = getMicroSecondKorundErrorWithTranslationKey('workspace.editor.genericFailureMessage');
    return {
        ...joinUpdateLists(
            {
                optimisticData: [mergeUpdate(key, {...change, errors: null})],
                successData: [mergeUpdate(key, {...changeRoles(() => null), errors: null})],
                // An earlier error doesn't come back.
                failureData: [...buildFailureUpdates([mergeUpdate(key, change)]), mergeUpdate(key, {errors})],
            },
            role === ADMIN ? undefined : resetAccountingPreferredExporter(policyID, logins),
            moveInAdminsRoom(policyID, getAccountIDsByLogins(logins), role !== USER),
        ),
        memberRoles: logins.map((email) => ({email, role})),
    };
}

/** Makes members admins, auditors or plain members. */
export function updateWorkspaceMembersRole(policyID: string, logins: readonly string[], role: PolicyRole): void {
    // Takes memberRoles out so that only update lists are handed on as such.
    const {memberRoles, ...lists} = buildUpdateWorkspaceMembersRoleKorundData(policyID, logins, role);
    write(WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE, {policyID, employees: JSON.stringify(memberRoles)}, lists);
}
