/*
 * Lets the user pick a new place for the expenses ticked on a report. The ticked IDs come from the
 * search state, and the stored expenses and the report's workspace are looked up from them and the
 * route. The shared list shows the choices and calls back with a report, or with none to take the
 * expenses off. The page then hands over the change, ends the selection and closes.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions, useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {changeTransactionsReport} from '@/libs/actions/IOU';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {leaveStep, type StepRouteProps, StepScreenWrapper} from '../frame';
import {IOURequestEditReportCommon} from './IOURequestEditReportCommon';

/** Moves the expenses that are ticked on a report to another. */
export function IOURequestEditReport({route}: StepRouteProps) {
    const {reportID, backTo} = route.params;
    const {translate} = useLocalize();
    const {clearSelectedTransactions} = useSearchActions();
    const selectedIDs = useSearchState((state) => state.selectedTransactionIDs);
    // IDs without a stored transaction are dropped here, so there can be fewer expenses than
    // ticked IDs. The title and the move itself count by the IDs.
    const {expenses, policy, hasReport} = useComputed(
        () => ({
            expenses: selectedIDs.flatMap((transactionID) => getTransaction(transactionID) ?? []),
            policy: getPolicy(getReport(reportID)?.policyID),
            hasReport: !!getReport(reportID),
        }),
        [reportID, selectedIDs],
    );

    // Called without a report, it takes the expenses off theirs: undefined differs from the
    // current ID, so the change goes ahead.
    const move = (report?: Report) => {
        // Choosing the report they already lie on, or having nothing ticked, just closes the page
        // and leaves the selection as it was.
        if (selectedIDs.length > 0 && report?.reportID !== reportID) {
            Navigation.setNavigationActionToMicrotaskQueue(() => {
                // The change comes before the clearing, and uses the IDs captured when this page
                // was last drawn.
                changeTransactionsReport(selectedIDs, report);
                turnOffMobileSelectionMode();
                clearSelectedTransactions(true);
            });
        }
        Navigation.dismissModal();
    };

    // With nothing ticked, the list gets no handler for removal and doesn't offer it.
    const hasExpenses = selectedIDs.length > 0;
    return (
        <StepScreenWrapper
            headerTitle={translate('iou.moveExpenses', {count: selectedIDs.length})}
            onBackButtonPress={() => leaveStep(route.params)}
            shouldShowWrapper
            shouldShowNotFoundPage={!hasReport}
            testID="IOURequestEditReport"
        >
            <IOURequestEditReportCommon
                expenses={expenses}
                selectedReportID={reportID}
                policy={isPaidGroupPolicy(policy) ? policy : undefined}
                selectReport={move}
                removeFromReport={hasExpenses ? () => move() : undefined}
                selectWorkspace={() => Navigation.navigate(ROUTES.NEW_REPORT_WORKSPACE_SELECTION.getRoute(true, backTo))}
            />
        </StepScreenWrapper>
    );
}
