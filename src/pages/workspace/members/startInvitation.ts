import {clearWorkspaceInviteMembersDraft} from '@/libs/actions/Policy/people';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Begins a new invitation, with nobody chosen yet. It ends at the list of members. @param backTo where it was begun, if not there */
export function startInvitation(policyID: string, backTo: string = ROUTES.WORKSPACE_MEMBERS.getRoute(policyID)): void {
    clearWorkspaceInviteMembersDraft(policyID);
    Navigation.navigate(ROUTES.WORKSPACE_INVITE.getRoute(policyID, backTo));
}
