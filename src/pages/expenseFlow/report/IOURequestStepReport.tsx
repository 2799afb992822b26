/*
 * Lets the user choose the report of one expense, whether a draft or already stored. For a draft
 * the choice is just noted, and the user goes back or on to the confirmation. For a stored expense
 * the page is left first, and the change follows once interactions are over. If that empties the
 * report on screen, another one takes its place.
 */
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {changeTransactionsReport, findDestination, setDraftsReport} from '@/libs/actions/IOU';
import {readNewestAction} from '@/libs/actions/Report';
import {findDraftPlace} from '@/libs/model/ConfirmationUtils';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {getExpenseShownIn} from '@/libs/model/ReportActionsUtils';
import {isExpenseUnreported, isScanRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {leaveStep, type StepProps, StepScreen, withStep} from '../frame';
import {IOURequestEditReportCommon} from './IOURequestEditReportCommon';

/** The report of one expense, while it is made or afterwards. */
function ReportStep({step}: StepProps) {
    const {action, backTo, iouType, place, policy, reportID, transaction, transactionID} = step;
    const {translate} = useLocalize();
    const {removeTransaction, setSelectedTransactions} = useSearchActions();
    const isDraft = place === 'draft';
    // A stored expense marks the report it lies on. A draft marks the one it would land on if it
    // were sent now, and none if it is kept back, as no destination is looked for then.
    const selectedReportID = useComputed(() => {
        const {isKeptBack, receivers, report} = findDraftPlace(transaction, reportID);
        const coming = isKeptBack ? undefined : findDestination({action, report, participant: receivers[0], isScan: isScanRequest(transaction)});
        return isDraft ? coming?.report?.reportID : transaction?.reportID;
    }, [action, isDraft, reportID, transaction]);

    const move = (report?: Report) => {
        if (isDraft) {
            setDraftsReport(transactionID, report);
            if (backTo) {
                leaveStep(step);
            } else {
                // The confirmation opens for the chat of the chosen report. Without a report, it
                // keeps the ID this step came with.
                Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, report?.chatReportID ?? reportID));
            }
            return;
        }
        // Choosing a report leads back one step, while taking the expense off closes the whole
        // modal.
        if (report) {
            leaveStep(step);
        } else {
            Navigation.dismissModal();
        }
        runAfterInteractions(() => {
            // A report of one expense has shown that expense, and would be left empty under the reader's eyes.
            const emptiedID = getExpenseShownIn(getReport(transaction?.reportID)) && transaction?.reportID;
            // Asked for after the line above, which has to see the old report while the expense
            // still lies there.
            changeTransactionsReport([transactionID], report);
            // Choosing a workspace may have put this expense into the selection, and it must not
            // stay ticked after the move.
            removeTransaction(transactionID);
            // The reader is moved on only if the emptied report is the topmost one and nothing is
            // open in the right-hand panel. Somebody looking at another report stays there.
            if (emptiedID && emptiedID === Navigation.getTopmostReportId() && !Navigation.getReportRHPActiveRoute()) {
                // The move is told there, to somebody who knows.
                readNewestAction(reportID);
                // Replacing the page keeps the empty report out of the way back.
                Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID), {forceReplace: true});
            }
        });
    };

    const selectWorkspace = () => {
        // The route to the next page carries no expense ID, so the expense travels in the
        // selection.
        setSelectedTransactions([transactionID]);
        Navigation.navigate(ROUTES.NEW_REPORT_WORKSPACE_SELECTION.getRoute(true, backTo));
    };

    // A tracked expense that is being moved has just left the personal space.
    const canRemove = !isExpenseUnreported(transaction) && (!isDraft || action === CONST.IOU.ACTION.CREATE);
    // A split draft shows as not found, because the move above knows just ordinary drafts and
    // stored expenses. Removal is offered when the expense isn't unreported already and, for a
    // draft, while it is being created.
    return (
        <StepScreen step={step} headerTitle={translate('confirmation.report')} testID="IOURequestStepReport" shouldShowNotFoundPage={place === 'splitDraft'}>
            <IOURequestEditReportCommon
                expenses={transaction ? [transaction] : []}
                selectedReportID={selectedReportID}
                policy={isPaidGroupPolicy(policy) ? policy : undefined}
                selectReport={move}
                removeFromReport={canRemove ? () => move() : undefined}
                selectWorkspace={selectWorkspace}
            />
        </StepScreen>
    );
}

export const IOURequestStepReport = withStep(ReportStep);
