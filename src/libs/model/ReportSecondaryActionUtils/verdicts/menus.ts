import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getIOUActionForTransactionID} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {getReportPrimaryAction, type PrimaryAction} from '@/libs/model/ReportPrimaryActionUtils/verdicts/primaryAction';
import {completeSituation, getHoldRights, type ReportActionsInput, type Situation} from '@/libs/model/ReportPrimaryActionUtils/verdicts/situation';
import {isExpenseReport, isInvoiceReport, isIOUReport, isMoneyRequestReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isArchivedReport, isClosedReport, isOpenReport, isProcessingReport} from '@/libs/model/ReportUtils/facts/states';
import {isHoldCreator} from '@/libs/model/ReportUtils/relations/expenses';
import {hasLostWorkspace} from '@/libs/model/ReportUtils/relations/outstanding';
import {isCurrentUserSubmitter, isReportManager} from '@/libs/model/ReportUtils/relations/people';
import {canAddTransaction, canDeleteMoneyRequestReport, canRejectReportAction} from '@/libs/model/ReportUtils/rights/expenseReports';
import {isDistanceRequest, isManagedCardTransaction, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isOnHold, isScanning} from '@/libs/model/TransactionUtils/facts/states';
import type {Maybe, Policy, Report, ReportAction, Transaction, ValueOf} from '@/types';
import {isMergeAction, isSplitAction} from './expenseOffers';
import {
    isApproveAction,
    isCancelPaymentAction,
    isChangeApproverAction,
    isChangeWorkspaceAction,
    isExportAction,
    isMarkAsExportedAction,
    isReopenAction,
    isRetractAction,
    isSecondaryPayAction,
    isSubmitAction,
    isUnapproveAction,
} from './workflowOffers';

const {EXPORT_OPTIONS, PRIMARY_ACTIONS, SECONDARY_ACTIONS, TRANSACTION_SECONDARY_ACTIONS} = CONST.REPORT;

export type SecondaryActionsInput = ReportActionsInput & {
    /** What the report's one expense was split off. */
    originalTransaction?: Maybe<Transaction>;
    policies?: Maybe<Collection<Policy>>;
};

const OFFERED_WITHOUT_WORKSPACE: ReadonlySet<string> = new Set([
    SECONDARY_ACTIONS.EXPORT,
    SECONDARY_ACTIONS.DOWNLOAD_PDF,
    SECONDARY_ACTIONS.CHANGE_WORKSPACE,
    SECONDARY_ACTIONS.VIEW_DETAILS,
    SECONDARY_ACTIONS.REPORT_LAYOUT,
    SECONDARY_ACTIONS.DELETE,
]);

function listOffered<Entry>(entries: ReadonlyArray<readonly [entry: Entry, isOffered: boolean]>): Entry[] {
    return entries.filter(([, isOffered]) => isOffered).map(([entry]) => entry);
}

function isHoldActionForTransaction(report: Report, expense: Transaction, action: Maybe<ReportAction>, policy: Maybe<Policy>): boolean {
    if (!action || !isMoneyRequestReport(report) || !getHoldRights(report, action, expense, policy).canHoldRequest) {
        return false;
    }
    const isParty = isCurrentUserSubmitter(report) || isReportManager(report);
    return isIOUReport(report) ? isParty : isProcessingReport(report) || (isOpenReport(report) && isParty);
}

function isRemoveHoldAction({report, expenses, policy}: Situation, threadID: string | undefined, primaryAction: PrimaryAction): boolean {
    if (!threadID || isClosedReport(report) || !expenses.some(isOnHold)) {
        return false;
    }
    return expenses.some((expense) => isHoldCreator(expense, threadID)) ? primaryAction !== PRIMARY_ACTIONS.REMOVE_HOLD : isPolicyAdmin(policy);
}

/** Who has put the expense on hold has that as the main button. */
function isRemoveHoldActionForTransaction(thread: Report, expense: Transaction, policy: Maybe<Policy>): boolean {
    return isOnHold(expense) && isPolicyAdmin(policy) && !isHoldCreator(expense, thread.reportID);
}

function isReportLayoutAction(report: Report, expenses: readonly Transaction[]): boolean {
    return isExpenseReport(report) && expenses.length > 1;
}

function isDuplicateAction(report: Report, expense: Transaction): boolean {
    return (
        isCurrentUserSubmitter(report) &&
        !isInvoiceReport(report) &&
        !isPerDiemRequest(expense) &&
        !isDistanceRequest(expense) &&
        !isScanning(expense) &&
        !isManagedCardTransaction(expense)
    );
}

/** The entries of a report's menu, in their order. */
export function getSecondaryReportActions(input: SecondaryActionsInput): ValueOf<typeof SECONDARY_ACTIONS>[] {
    if (!input.report) {
        return [];
    }
    const situation = completeSituation(input.report, input);
    const {report, chatReport, policy, expenses, actions, email, nameValuePairs, isChatArchived} = situation;
    const primaryAction = getReportPrimaryAction(input);
    const threadID = getOneTransactionThreadReportID(report, chatReport, actions);
    const only = expenses.length === 1 ? expenses[0] : undefined;
    const offered = listOffered([
        [SECONDARY_ACTIONS.PAY, isSecondaryPayAction(situation)],
        [SECONDARY_ACTIONS.ADD_EXPENSE, isCurrentUserSubmitter(report) && canAddTransaction(report, isChatArchived || isArchivedReport(nameValuePairs))],
        [SECONDARY_ACTIONS.SUBMIT, isSubmitAction(situation, primaryAction)],
        [SECONDARY_ACTIONS.APPROVE, isApproveAction(situation)],
        [SECONDARY_ACTIONS.UNAPPROVE, isUnapproveAction(situation)],
        [SECONDARY_ACTIONS.CANCEL_PAYMENT, isCancelPaymentAction(situation)],
        [SECONDARY_ACTIONS.RETRACT, isRetractAction(situation)],
        [SECONDARY_ACTIONS.REOPEN, isReopenAction(situation)],
        [
            SECONDARY_ACTIONS.HOLD,
            !!only && !!threadID && isHoldActionForTransaction(report, only, getIOUActionForTransactionID(actions, only.transactionID), policy),
        ],
        [SECONDARY_ACTIONS.REMOVE_HOLD, isRemoveHoldAction(situation, threadID, primaryAction)],
        [SECONDARY_ACTIONS.REJECT, canRejectReportAction(email, report, policy)],
        [SECONDARY_ACTIONS.SPLIT, isSplitAction(report, expenses, input.originalTransaction, policy)],
        [SECONDARY_ACTIONS.MERGE, !!only && isMergeAction(report, expenses, policy)],
        [SECONDARY_ACTIONS.DUPLICATE, !!only && isDuplicateAction(report, only)],
        [SECONDARY_ACTIONS.EXPORT, true],
        [SECONDARY_ACTIONS.DOWNLOAD_PDF, true],
        [
            SECONDARY_ACTIONS.CHANGE_WORKSPACE,
            isChangeWorkspaceAction(situation, input.policies) && (!isArchivedReport(nameValuePairs) || isCurrentUserSubmitter(report)),
        ],
        [SECONDARY_ACTIONS.CHANGE_APPROVER, isChangeApproverAction(situation)],
        [SECONDARY_ACTIONS.VIEW_DETAILS, true],
        [SECONDARY_ACTIONS.REPORT_LAYOUT, isReportLayoutAction(report, expenses)],
        [SECONDARY_ACTIONS.DELETE, canDeleteMoneyRequestReport(report, expenses, actions)],
    ]);
    return hasLostWorkspace(report, nameValuePairs) ? offered.filter((action) => OFFERED_WITHOUT_WORKSPACE.has(action)) : offered;
}

/** The entries of the menu in the view of one expense. */
export function getSecondaryTransactionThreadActions(
    email: string,
    report: Report,
    expense: Transaction,
    action: Maybe<ReportAction>,
    originalTransaction?: Maybe<Transaction>,
    policy?: Maybe<Policy>,
    thread?: Maybe<Report>,
): ValueOf<typeof TRANSACTION_SECONDARY_ACTIONS>[] {
    const offered = listOffered([
        [TRANSACTION_SECONDARY_ACTIONS.HOLD, isHoldActionForTransaction(report, expense, action, policy)],
        [TRANSACTION_SECONDARY_ACTIONS.REMOVE_HOLD, !!thread && isRemoveHoldActionForTransaction(thread, expense, policy)],
        [TRANSACTION_SECONDARY_ACTIONS.REJECT, canRejectReportAction(email, report, policy)],
        [TRANSACTION_SECONDARY_ACTIONS.SPLIT, isSplitAction(report, [expense], originalTransaction, policy)],
        [TRANSACTION_SECONDARY_ACTIONS.MERGE, isMergeAction(report, [expense], policy)],
        [TRANSACTION_SECONDARY_ACTIONS.DUPLICATE, isDuplicateAction(report, expense)],
        [TRANSACTION_SECONDARY_ACTIONS.VIEW_DETAILS, true],
        [TRANSACTION_SECONDARY_ACTIONS.DELETE, canDeleteMoneyRequestReport(report, [expense], action ? [action] : [])],
    ]);
    return hasLostWorkspace(report) ? offered.filter((action) => OFFERED_WITHOUT_WORKSPACE.has(action)) : offered;
}

/** The ways of `CONST.REPORT.EXPORT_OPTIONS` that are open, then the names of the templates. */
export function getSecondaryExportReportActions(report: Report, policy?: Maybe<Policy>, templates: ReadonlyArray<{name: string}> = []): string[] {
    const ways = listOffered([
        [EXPORT_OPTIONS.EXPORT_TO_INTEGRATION, isExportAction(report, policy)],
        [EXPORT_OPTIONS.MARK_AS_EXPORTED, isMarkAsExportedAction(report, policy)],
        [EXPORT_OPTIONS.DOWNLOAD_CSV, true],
    ]);
    return [...ways, ...templates.map(({name}) => name)];
}
