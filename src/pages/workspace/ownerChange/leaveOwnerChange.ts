import {clearWorkspaceOwnerChangeFlow} from '@/libs/actions/Policy/plan';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

export type OwnerChangeParams = {policyID: string; accountID: string; error?: string; backTo?: string};

/** Leads to where the change of owner began, and forgets how it went. */
export function leaveOwnerChange({policyID, accountID, backTo}: OwnerChangeParams): void {
    if (backTo) {
        Navigation.goBack(backTo);
    } else {
        Navigation.goBack();
        Navigation.navigate(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policyID, accountID));
    }
    clearWorkspaceOwnerChangeFlow(policyID);
}
