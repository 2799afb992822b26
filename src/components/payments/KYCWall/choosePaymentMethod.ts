/*
 * Turns a chosen payment method, or a chosen workspace, into the page where it is set up. A
 * personal bank account and a debit card have pages of their own, while a business account or a
 * policy leads to the set-up of a workspace account. An IOU report is first moved to the workspace
 * found, or to one created for it, and the IDs in the result of that action say where to navigate.
 * With neither a known method nor a policy, nothing opens.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openBankAccountSetup, openPersonalBankAccountSetupView, setPersonalBankAccountContinueKYCOnSuccess} from '@/libs/actions/BankAccounts';
import {createWorkspaceFromIOUPayment, moveIOUReportToPolicy, moveIOUReportToPolicyAndInviteSubmitter} from '@/libs/actions/ExpenseReport';
import {completePaymentOnboarding, savePreferredPaymentMethod} from '@/libs/actions/IOU';
import {isIOUReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {PaymentMethodType, Policy, Report} from '@/types';
import type {KYCWallProps} from './types';

const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

function moveToWorkspace({reportID, policyID}: Report, policy: Policy): void {
    let chatID = moveIOUReportToPolicyAndInviteSubmitter(reportID, policy)?.policyExpenseChatReportID;
    // The move that invites the submitter is tried first. Without a chat ID from it the plain move
    // follows, and the preferred method is saved just on this second path.
    if (!chatID) {
        const moved = moveIOUReportToPolicy(reportID, policy, true);
        savePreferredPaymentMethod(policyID, policy.id, CONST.LAST_PAYMENT_METHOD.IOU, Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[policy.id]);
        // An ID that is flagged as temporary is treated like a missing one: the function then
        // returns below without navigating.
        chatID = moved?.useTemporaryOptimisticExpenseChatReportID ? undefined : moved?.policyExpenseChatReportID;
    }
    if (!chatID) {
        return;
    }
    const chatRoute = ROUTES.REPORT_WITH_ID.getRoute(chatID);
    // Both steps are put off together and keep their order: the chat opens first and the bank
    // account page last, so the person ends on the latter. A workspace that has an achAccount
    // stops at the chat.
    Navigation.setNavigationActionToMicrotaskQueue(() => {
        Navigation.navigate(chatRoute);
        if (!policy.achAccount) {
            Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policy.id));
        }
    });
}

function moveToNewWorkspace(report: Report): void {
    const made = createWorkspaceFromIOUPayment(report);
    // Without a workspace there is no policy ID to save or to open, so everything below depends on
    // this check.
    if (!made) {
        return;
    }
    const {adminsChatReportID, policyID, reportPreviewReportActionID, workspaceChatReportID} = made;
    savePreferredPaymentMethod(
        report.policyID,
        policyID,
        CONST.LAST_PAYMENT_METHOD.IOU,
        Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[report.policyID ?? ''],
    );
    completePaymentOnboarding(CONST.IOU.PAYMENT_SELECTED.BBA, Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED), adminsChatReportID, policyID);
    // The chat is optional in the result. The bank account page opens either way, and after the
    // chat.
    if (workspaceChatReportID) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(workspaceChatReportID, reportPreviewReportActionID));
    }
    Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID));
}

/** Opens the set-up of a way to pay. A debt that is paid through a workspace moves there first. */
export function choosePaymentMethod(wall: Omit<KYCWallProps, 'children'>, paymentMethod: PaymentMethodType | undefined, policy?: Policy): void {
    const {iouReport, chatReportID, addBankAccountRoute, addDebitCardRoute, enablePaymentsRoute = ROUTES.ENABLE_PAYMENTS, onSelectPaymentMethod} = wall;
    // The caller hears of the method before its page opens. A policy without a method isn't
    // reported.
    if (paymentMethod) {
        onSelectPaymentMethod?.(paymentMethod);
    }
    if (paymentMethod === PERSONAL_BANK_ACCOUNT) {
        openPersonalBankAccountSetupView({shouldSetUpUSBankAccount: isIOUReport(iouReport)});
        // The payment goes on from the new account. Opening its page has forgotten that.
        setPersonalBankAccountContinueKYCOnSuccess(enablePaymentsRoute);
    } else if (paymentMethod === DEBIT_CARD) {
        Navigation.navigate(addDebitCardRoute ?? ROUTES.HOME);
    } else if (paymentMethod === BUSINESS_BANK_ACCOUNT || policy) {
        const workspace = getPolicy(policy?.id);
        // What isn't an IOU report needs no move and goes straight to the bank account set-up. For
        // an IOU the lookup above decides: a workspace that was found takes the report, otherwise
        // a new one is made.
        if (!iouReport || !isIOUReport(iouReport)) {
            openBankAccountSetup(getReport(chatReportID), addBankAccountRoute);
        } else if (workspace) {
            moveToWorkspace(iouReport, workspace);
        } else {
            moveToNewWorkspace(iouReport);
        }
    }
}
