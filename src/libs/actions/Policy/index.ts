import {READ_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';

export * from './categories';
export * from './createWorkspace';
export * from './draftWorkspace';
export * from './eReceipts';
export * from './joinRequests';
export * from './workspaceName';
export {buildOptimisticDistanceRateCustomUnits, generateCustomUnitID, generatePolicyID} from './workspaceParts';

/** Loads what the pages of a workspace show. */
export function openWorkspace(policyID: string | undefined, memberAccountIDs: readonly number[] | undefined): void {
    if (!policyID || !memberAccountIDs) {
        Log.warn('openWorkspace invalid params', {policyID, memberAccountIDs});
        return;
    }
    read(READ_COMMANDS.OPEN_WORKSPACE, {policyID, clientMemberAccountIDs: JSON.stringify(memberAccountIDs)});
}

/** New expenses and chats begin in the workspace that was open last. */
export function updateLastAccessedWorkspace(policyID: string): void {
    Korund.set(KORUNDKEYS.LAST_ACCESSED_WORKSPACE_POLICY_ID, policyID);
}
export * from './defaultWorkspace';
export * from './exportMethod';
export * from './members';
