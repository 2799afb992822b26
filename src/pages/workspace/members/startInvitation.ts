import {clearWorkspaceInviteMembersDraft} from '@/libs/actions/Policy/people';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Begins a new invitation, with nobody chosen yet. It ends at the list of members. */
export function startInvitation(policyID: string): void {
    clearWorkspaceInviteMembersDraft(policyID);
    Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policyID, ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)));
}
