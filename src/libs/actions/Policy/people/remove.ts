import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {buildClosing} from '@/libs/actions/Policy/leaveWorkspace';
import {removeOptimisticRoomMembers} from '@/libs/actions/Policy/members';
import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils';
import {getReasonToStay} from '@/libs/model/PolicyUtils';
import {getPolicyExpenseChat, isOptimisticPersonalDetail} from '@/libs/model/ReportUtils';
import {replaceLeavingMembers} from '@/libs/model/WorkflowUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PolicyEmployee} from '@/types';

const {POLICY_ADMINS, POLICY_ANNOUNCE} = CONST.REPORT.CHAT_TYPE;

/**
 * Removes members from a workspace, without the owner, the payer and oneself. The owner takes over what they did there: approving, exporting and
 * looking after the connections. After a refusal everybody is back, with the reason.
 */
export function removeMembers(policyID: string, logins: readonly string[]): void {
    const policy = getPolicy(policyID);
    const leaving = logins.filter((login) => policy?.employeeList?.[login] && !getReasonToStay(policy, login, getCurrentUserEmail()));
    if (!policy || leaving.length === 0) {
        return;
    }
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
    const getEntries = (entry: {[Field in keyof PolicyEmployee]?: PolicyEmployee[Field] | null} | null) =>
        Object.fromEntries(leaving.map((login) => [login, entry]));
    const successors = replaceLeavingMembers(policy, leaving);
    const entries = getEntries({pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE, errors: null});
    const accountIDs = getAccountIDsByLogins(leaving);
    const madeUpIDs = accountIDs.filter(isOptimisticPersonalDetail);
    const closedAt = getDBTime();
    const closings = accountIDs.flatMap((accountID) => {
        const chat = getPolicyExpenseChat(accountID, policyID);
        return chat ? buildClosing(chat, policy.name, closedAt) : [];
    });
    const errors = getMicroSecondKorundErrorWithTranslationKey('workspace.people.error.genericRemove');
    write(
        WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        {policyID, emailList: leaving.join()},
        joinUpdateLists(
            takenBack(
                [mergeUpdate(key, {...successors, employeeList: {...successors.employeeList, ...entries}}), ...closings],
                // Who follows them is the server's to tell: what was theirs may come from an earlier change that it has refused.
                [mergeUpdate(key, {employeeList: getEntries(null)})],
            ),
            {
                // Whoever was only ever made up on this device goes altogether.
                successData: madeUpIDs.map((accountID) => mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: null})),
                failureData: [mergeUpdate(key, {employeeList: getEntries({errors})})],
            },
            removeOptimisticRoomMembers(POLICY_ANNOUNCE, policyID, accountIDs),
            removeOptimisticRoomMembers(POLICY_ADMINS, policyID, accountIDs),
        ),
    );
}
