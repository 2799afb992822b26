/*
 * Records that somebody wants to join a colleague's workspace, whether by asking its admins, by
 * walking in or by following an invite link. Each of these writes puts a record under the
 * workspace's ID at once, and a refusal adds an error to it. Dismissing removes the whole record,
 * not just its error.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {write} from '@/libs/network/API';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {PolicyJoinMember} from '@/types';

/**
 * Success adds nothing, so the record written at once is left as it is. A refusal writes the same
 * fields again beside the error, which keeps the record complete even if it was dismissed in
 * between.
 */
function buildJoining(joining: PolicyJoinMember & {policyID: string}, error: PlainTranslationKey): UpdateLists {
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY_JOIN_MEMBER, joining.policyID);
    return {
        optimisticData: [mergeUpdate(key, joining)],
        successData: [],
        failureData: [mergeUpdate(key, {...joining, errors: getMicroSecondKorundErrorWithTranslationKey(error)})],
    };
}

/** Asks the admins of a colleague's workspace. */
export function askToJoinPolicy(policyID: string): void {
    write(WRITE_COMMANDS.ASK_TO_JOIN_POLICY, {policyID}, buildJoining({policyID}, 'workspace.people.error.genericAdd'));
}

/** For a workspace that lets colleagues in by itself. */
export function joinAccessiblePolicy(policyID: string): void {
    write(WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY, {policyID}, buildJoining({policyID}, 'workspace.people.error.genericAdd'));
}

/** Follows the link that a member has shared. */
export function inviteMemberToWorkspace(policyID: string, inviterEmail: string): void {
    const joining = {policyID, inviterEmail};
    write(WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK, joining, buildJoining(joining, 'iou.error.genericEditFailureMessage'));
}

/** Forgets requests to join that were refused. */
export function dismissJoinErrors(policyIDs: readonly string[]): void {
    Korund.update(policyIDs.map((policyID) => setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY_JOIN_MEMBER, policyID), null)));
}
