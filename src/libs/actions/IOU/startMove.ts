import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getActiveAdminWorkspaces, getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils';
import {getIOUActionForReportID, getTrackExpenseActionableWhisper} from '@/libs/model/ReportActionsUtils';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {canLeavePersonalSpace, getStoredMerchant, hasDistanceCustomUnit} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {getOwnSecurityGroup} from '@/libs/records/securityGroup';
import {getTransaction} from '@/libs/records/transactions';
import {Parser} from '@/libs/text/Parser';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';
import {draftKey, removeDraftTransactions} from './drafts';
import {createDraftWorkspaceAndNavigateToConfirmationScreen} from './start';

const {ACTION, TYPE} = CONST.IOU;

export type MoveAction = typeof ACTION.CATEGORIZE | typeof ACTION.SHARE | typeof ACTION.SUBMIT;

/** A tracked expense as the steps know one: its edits taken in, the amount as it was spent, the description as it was typed. */
export function buildMoveDraft(transactionID: string, chatReportID: string): Transaction | undefined {
    const expense = getTransaction(transactionID);
    const details = getTransactionDetails(expense);
    const linkedTrackedExpenseReportAction = getIOUActionForReportID(chatReportID, transactionID);
    if (!expense || !details || !linkedTrackedExpenseReportAction || !canLeavePersonalSpace(expense)) {
        return undefined;
    }
    const {amount, attendees, category, comment, created, currency, tag, waypoints} = details;
    const {bank, cardID, filename, managedCard, receipt, routes} = expense;
    return {
        transactionID,
        amount,
        category,
        created,
        currency,
        tag,
        bank,
        cardID,
        filename,
        managedCard,
        receipt,
        routes,
        linkedTrackedExpenseReportAction,
        merchant: getStoredMerchant(expense),
        // Here everything is paid back and nothing is billed, unless it has been on a report or a company's card. Then it keeps what was said there.
        reimbursable: expense.reimbursable === false ? false : undefined,
        billable: expense.billable || undefined,
        // The tax of a trip goes with its rate, which is that of its new place.
        taxCode: hasDistanceCustomUnit(expense) ? undefined : expense.taxCode || undefined,
        comment: {...expense.comment, attendees, waypoints, comment: Parser.htmlToMarkdown(comment)},
        reportID: chatReportID,
        linkedTrackedExpenseReportID: chatReportID,
        actionableWhisperReportActionID: getTrackExpenseActionableWhisper(transactionID, chatReportID)?.reportActionID,
    };
}

/** Only an admin can bring an accountant in. Somebody without a workspace that will do gets one, if their company allows it. */
export function chooseWorkspaceForTrackedExpense(transactionID: string, chatReportID: string, action: MoveAction): void {
    const policies = getAllPolicies();
    const usable = action === ACTION.SHARE ? getActiveAdminWorkspaces(policies, getCurrentUserEmail()) : getGroupPaidPoliciesWithExpenseChatEnabled(policies);
    if (usable.length > 0 || getOwnSecurityGroup()?.enableRestrictedPolicyCreation) {
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(TYPE.SUBMIT, transactionID, chatReportID, undefined, action));
    } else {
        createDraftWorkspaceAndNavigateToConfirmationScreen(Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED), transactionID, action);
    }
}

/** Opens the flow that takes an expense out of the personal space. Its draft lies under its own ID. */
export function startMovingTrackedExpense(transactionID: string, chatReportID: string, action: MoveAction): void {
    const draft = buildMoveDraft(transactionID, chatReportID);
    if (!draft) {
        return;
    }
    removeDraftTransactions();
    Korund.set(draftKey(transactionID), draft);
    if (action === ACTION.CATEGORIZE) {
        chooseWorkspaceForTrackedExpense(transactionID, chatReportID, action);
    } else if (action === ACTION.SHARE) {
        Navigation.navigate(ROUTES.MONEY_REQUEST_ACCOUNTANT.getRoute(action, TYPE.SUBMIT, transactionID, chatReportID));
    } else {
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(TYPE.SUBMIT, transactionID, chatReportID, undefined, action));
    }
}

export function setMoneyRequestAccountant(transactionID: string, {accountID, login}: NonNullable<Transaction['accountant']>): void {
    Korund.merge(draftKey(transactionID), {accountant: {accountID: accountID ?? null, login}});
}
