/*
 * Gives a component the handler that begins an empty report, and the confirmation modal that it
 * has to render along with it. With a workspace the press goes through the confirmation hook to
 * the creation and on to the new report, without one to the workspace selection.
 */
import {useConditionalCreateEmptyReportConfirmation} from '@/components/expenses/entry/useConditionalCreateEmptyReportConfirmation';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {startFlow} from './startFlow';

/** The active workspace, or the only one. */
function findWorkspaceID(): string | undefined {
    const policyIDs = getGroupPaidPoliciesWithExpenseChatEnabled(getAllPolicies()).map(({id}) => id);
    // A sole workspace is taken whichever one is active. Among several, the active one counts only
    // if it is in this list. Otherwise, as with none at all, the result is undefined.
    return policyIDs.length === 1 ? policyIDs[0] : policyIDs.find((id) => id === Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID));
}

/**
 * Does nothing if the user or the workspace can't be found.
 */
function createAndOpen(policyID: string | undefined, shouldDismissEmptyReportsConfirmation: boolean): void {
    const [user, policy] = [getCurrentUserPersonalDetails(), getPolicy(policyID)];
    if (user && policy) {
        // The code may still have to load, so the route is chosen inside the callback, by the
        // screen that is on top at that time.
        startFlow((flows) => {
            const {reportID} = flows.createNewReport(user, policy, false, shouldDismissEmptyReportsConfirmation);
            Navigation.navigate(
                isSearchTopmostFullScreenRoute() ? ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}) : ROUTES.REPORT_WITH_ID.getRoute(reportID),
            );
        });
    }
}

/** Begins an empty report. It asks for the workspace where that is open, and before a second empty one. */
export function useCreateReport() {
    const policyID = useComputed(findWorkspaceID, []);
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID,
        onCreateReport: (shouldDismiss) => createAndOpen(policyID, shouldDismiss),
    });
    const createReport = policyID ? handleCreateReport : () => Navigation.navigate(ROUTES.NEW_REPORT_WORKSPACE_SELECTION.getRoute());
    return {createReport, CreateReportConfirmationModal};
}
