import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {read, write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';

/** Loads what the pages of a workspace show. */
export function openWorkspace(policyID: string | undefined, memberAccountIDs: readonly number[] | undefined): void {
    if (!policyID || !memberAccountIDs) {
        Log.warn('openWorkspace invalid params', {policyID, memberAccountIDs});
        return;
    }
    read(READ_COMMANDS.OPEN_WORKSPACE, {policyID, clientMemberAccountIDs: JSON.stringify(memberAccountIDs)});
}

/** Loads who belongs to a workspace already, so that nobody is invited twice. */
export function openWorkspaceInvitePage(policyID: string | undefined, memberLogins: readonly string[] | undefined): void {
    if (!policyID || !memberLogins) {
        Log.warn('openWorkspaceInvitePage invalid params', {policyID, memberLogins});
        return;
    }
    read(READ_COMMANDS.OPEN_WORKSPACE_INVITE_PAGE, {policyID, clientMemberEmails: JSON.stringify(memberLogins)});
}

/** Looks for workspaces of colleagues that one may join. They arrive in `JOINABLE_POLICIES`. @param validateCode proves that the address is one's own */
export function getAccessiblePolicies(validateCode?: string): void {
    const key = KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES;
    const lists = {
        optimisticData: [mergeUpdate(key, {loading: true, errors: null})],
        successData: [mergeUpdate(key, {loading: false, errors: null})],
        failureData: [mergeUpdate(key, {loading: false})],
    };
    if (validateCode) {
        const refused = mergeUpdate(key, {errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')});
        write(WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {validateCode}, {...lists, failureData: [...lists.failureData, refused]});
    } else {
        // Whoever has typed nothing goes on as if there were none.
        write(WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES, null, lists);
    }
}

export function clearGetAccessiblePoliciesErrors(): void {
    Korund.merge(KORUNDKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {errors: null});
}

/** New expenses and chats begin in the workspace that was open last. */
export function updateLastAccessedWorkspace(policyID: string): void {
    Korund.set(KORUNDKEYS.LAST_ACCESSED_WORKSPACE_POLICY_ID, policyID);
}
