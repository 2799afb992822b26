/*
 * Shows the step where the user picks whom an expense is for, and sends the flow on to its next
 * page. The receivers come from the draft transaction and go to the selector as its ticked people;
 * a press comes back through onParticipantsAdded. Outside a split one press settles the receivers
 * and navigates at once, while a split only notes each tick in the draft and waits for the footer
 * button. Both ways end in goOn, which has the drafts written before it builds a route from the
 * destination it gets back.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createDraftWorkspaceAndNavigateToConfirmationScreen, navigateToStartMoneyRequestStep} from '@/libs/actions/IOU';
import {isManagedCardTransaction, isPerDiemRequest, isScanRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';
import {Performance} from '@/libs/services/telemetry';
import {softKeyboard} from '@/platform/softKeyboard';
import {ROUTES} from '@/ROUTES';
import type {TransactionParticipant} from '@/types';
import {getFlowTitle, leaveStep, type Step, type StepProps, StepScreen, useRestartOnReceiptFailure, withStep} from '../frame';
import {chooseParticipants, getReceivers, noteParticipants} from './chooseParticipants';
import {MoneyRequestParticipantsSelector} from './MoneyRequestParticipantsSelector';

const {ACTION, TYPE} = CONST.IOU;

function goOn(step: Step, receivers: TransactionParticipant[]): void {
    const {action, transactionID} = step;
    // A search for reports that was started by typing in the list may still be running, and its
    // answer is of no use once the receivers are settled.
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    // Must run before the routes are built, because it can change both values: a CREATE flow comes
    // back as SUBMIT for a person and as TRACK for the personal space.
    const {iouType, reportID} = chooseParticipants(step, receivers);
    const wayBack = action === ACTION.SHARE ? Navigation.getActiveRoute() : undefined;
    const confirmation = ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, iouType, transactionID, reportID, undefined, undefined, wayBack);
    // Categorizing asks for a category first and takes the confirmation route along. The category
    // route itself keeps the type of the step.
    const next =
        action === ACTION.CATEGORIZE ? ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(action, step.iouType, transactionID, reportID, confirmation) : confirmation;

    Performance.markStart(CONST.TIMING.OPEN_CREATE_EXPENSE_APPROVE);
    softKeyboard.dismiss();
    if (step.backTo) {
        // The report or the type may just have changed, so the params of the page further down the
        // stack need not match those of the new route.
        Navigation.goBack(next, {compareParams: false});
    } else {
        Navigation.navigate(next);
    }
}

function goBack(step: Step): void {
    if (step.backTo) {
        leaveStep(step);
    } else {
        navigateToStartMoneyRequestStep(step.transaction?.iouRequestType, step.iouType, step.transactionID, step.reportID, step.action);
    }
}

function ParticipantsStep({step}: StepProps) {
    const {translate} = useLocalize();
    const {isRestrictedToPreferredPolicy, isRestrictedPolicyCreation} = usePreferredPolicy();
    const {action, iouType, transaction, transactionID} = step;
    const receivers = useComputed(() => getReceivers(transaction), [transaction]);
    useRestartOnReceiptFailure(transaction, step.reportID, iouType, action);

    const isSplit = iouType === TYPE.SPLIT;
    const needsWorkspace = action === ACTION.CATEGORIZE || action === ACTION.SHARE;
    const mayGoToWorkspace = iouType === TYPE.CREATE || iouType === TYPE.SUBMIT || iouType === TYPE.TRACK;
    // A missing amount counts as 0 and is no refund. An amount of -500 limits the list to
    // workspaces, even for an invoice, which the preferred workspace rule exempts.
    const isRefund = (transaction?.amount ?? 0) < 0;

    const splitButton = isSplit && (
        <Button
            success
            large
            pressOnEnter
            isDisabled={receivers.length === 0}
            text={receivers.length > 0 ? translate('expenseEntry.nextWith', {count: receivers.length}) : translate('common.next')}
            onPress={() => goOn(step, receivers)}
        />
    );
    const newWorkspaceButton = needsWorkspace && !isRestrictedPolicyCreation && (
        <Button
            large
            text={translate('expenseEntry.newWorkspace')}
            onPress={() => createDraftWorkspaceAndNavigateToConfirmationScreen(Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED), transactionID, action)}
        />
    );
    // The order matters: a SUBMIT expense that is being categorized fits both tests and has to ask
    // for a workspace.
    const title = needsWorkspace ? 'iou.chooseWorkspace' : mayGoToWorkspace ? 'expenseEntry.chooseRecipient' : getFlowTitle(iouType);

    return (
        <StepScreen step={step} headerTitle={translate(title)} onBackButtonPress={() => goBack(step)} testID="IOURequestStepParticipants">
            <MoneyRequestParticipantsSelector
                participants={receivers}
                iouType={iouType}
                action={action}
                isPerDiemRequest={isPerDiemRequest(transaction)}
                isCorporateCardTransaction={isManagedCardTransaction(transaction)}
                isWorkspacesOnly={isRefund || (isRestrictedToPreferredPolicy && iouType !== TYPE.INVOICE)}
                canShowProbewick={action === ACTION.CREATE && mayGoToWorkspace && isScanRequest(transaction)}
                onParticipantsAdded={(participants) => (isSplit ? noteParticipants(step, participants) : goOn(step, participants))}
                footerContent={splitButton || newWorkspaceButton || null}
            />
        </StepScreen>
    );
}

export const IOURequestStepParticipants = withStep(ParticipantsStep);
