import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import type {InvitedEmailsToAccountIDs} from '@/types';

const {WORKSPACE_INVITE_MEMBERS_DRAFT, WORKSPACE_INVITE_MESSAGE_DRAFT} = KORUNDKEYS.COLLECTION;

/**
 * Keeps who has been picked for an invitation until it is sent. Its role and words go when nobody is left of those for whom they were chosen:
 * the next person must not become an administrator by what was meant for the last one.
 */
export function setWorkspaceInviteMembersDraft(policyID: string, invitees: InvitedEmailsToAccountIDs): void {
    const key = memberKey(WORKSPACE_INVITE_MEMBERS_DRAFT, policyID);
    const before = Korund.get(key) ?? {};
    const isSameInvitation = Object.keys(invitees).some((login) => Object.hasOwn(before, login));
    Korund.update([setUpdate(key, invitees), ...(isSameInvitation ? [] : [setUpdate(KORUNDKEYS.FORMS.WORKSPACE_INVITE_MESSAGE_FORM_DRAFT, null)])]);
}

/** The next invitation begins with these words. */
export function setWorkspaceInviteMessageDraft(policyID: string, message: string | null): void {
    Korund.set(memberKey(WORKSPACE_INVITE_MESSAGE_DRAFT, policyID), message);
}

/** Once it has been sent. Its words stay for the next one. */
export function clearWorkspaceInviteMembersDraft(policyID: string): void {
    Korund.update([setUpdate(memberKey(WORKSPACE_INVITE_MEMBERS_DRAFT, policyID), null)]);
}
