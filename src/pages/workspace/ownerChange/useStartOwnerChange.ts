import {CONST} from '@/CONST';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {clearWorkspaceOwnerChangeFlow, requestWorkspaceOwnerChange} from '@/libs/actions/Policy/plan';
import {Navigation} from '@/libs/Navigation';
import {isOffline} from '@/libs/network/NetworkStore';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {ROUTES} from '@/ROUTES';

/** Asks for a workspace. What stands in the way shows on the page that this leads to. */
export function useStartOwnerChange(): (policyID: string) => void {
    const hasFullAccess = useFullAccess();
    return (policyID) => {
        if (!hasFullAccess()) {
            return;
        }
        const accountID = getCurrentUserAccountID();
        clearWorkspaceOwnerChangeFlow(policyID);
        // A request that waited for the connection would change the owner at a moment of its own.
        if (!isOffline()) {
            requestWorkspaceOwnerChange(policyID, accountID, getCurrentUserEmail());
        }
        Navigation.navigate(
            ROUTES.WORKSPACE_OWNER_CHANGE_CHECK.getRoute(policyID, accountID, CONST.POLICY.OWNERSHIP_ERRORS.AMOUNT_OWED, Navigation.getActiveRoute()),
        );
    };
}
