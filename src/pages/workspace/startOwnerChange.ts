import {clearWorkspaceOwnerChangeFlow, requestWorkspaceOwnerChange} from '@/libs/actions/Policy/plan';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';

/** Asks for a workspace. What stands in the way shows on the page that this leads to. */
export function startOwnerChange(policyID: string): void {
    const accountID = getCurrentUserAccountID();
    clearWorkspaceOwnerChangeFlow(policyID);
    requestWorkspaceOwnerChange(policyID, accountID, getCurrentUserEmail());
    Navigation.navigate(ROUTES.WORKSPACE_OWNER_CHANGE_CHECK.getRoute(policyID, accountID, 'amountOwed', Navigation.getActiveRoute()));
}
