import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {isApprover} from '@/libs/model/PolicyUtils/facts/approvers';
import {isPaidGroupPolicy, isPendingDeletePolicy, isPersonalPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils/facts/roles';
import {isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import {type ActionsOrList, getIOUActionForTransactionID, getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {canGoToWorkspace, isDemoTransaction} from '@/libs/model/TransactionUtils/facts/kinds';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Policy, PolicyReportField, Report, Session, Transaction} from '@/types';
import {canDeleteCardTransactionByLiabilityType} from '../facts/expenses';
import {isExpenseReport, isInvoiceReport, isIOUReport, isMoneyRequestReport, isSelfDM} from '../facts/kinds';
import {isAuditor} from '../facts/members';
import {isReportFieldDisabled} from '../facts/reportFields';
import {
    getCreationReportErrors,
    isClosedReport,
    isOpenExpenseReport,
    isOpenReport,
    isPaid,
    isProcessingReport,
    isReportApproved,
    isReportManuallyReimbursed,
} from '../facts/states';
import {isAwaitingFirstLevelApproval} from '../relations/approval';
import {hasOnlyNonReimbursableTransactions} from '../relations/expenses';
import {getReportOrDraftReport} from '../relations/lookups';
import {isLeftBehind} from '../relations/outstanding';
import {isActionCreator, isReportManager, isReportOwner} from '../relations/people';

const {REIMBURSEMENT_MANUAL, REIMBURSEMENT_NO, REIMBURSEMENT_YES} = CONST.POLICY.REIMBURSEMENT_CHOICES;

const isOpenOrProcessing = (report: Maybe<Report>) => isOpenReport(report) || isProcessingReport(report);

/** No approver has acted on it yet. */
const isUntouched = (report: Maybe<Report>) => isOpenReport(report) || isAwaitingFirstLevelApproval(report);

/** Approved, closed or paid. */
export function isReportFinished(report: Maybe<Report>): boolean {
    return isReportApproved({report}) || isClosedReport(report) || isPaid(report);
}

export function canAddOrDeleteTransactions(report: Maybe<Report>, isReportArchived = false): boolean {
    if (!isMoneyRequestReport(report) || isReportArchived) {
        return false;
    }
    return isExpenseReport(report) && isProcessingReport(report) ? isAwaitingFirstLevelApproval(report) : !isReportFinished(report);
}

/** @param isMovingTransaction an expense that exists already may also join a submitted report that nobody will pay */
export function canAddTransaction(report: Maybe<Report>, isReportArchived = false, isMovingTransaction = false): boolean {
    if (!report || (isExpenseReport(report) && !isReportOwner(report))) {
        return false;
    }
    const policy = getPolicy(report.policyID);
    if (isInstantSubmitEnabled(policy) && isSubmitAndClose(policy)) {
        // Such a report is done as soon as it is made, since there is nothing to approve and nothing to pay.
        const isNeverPaid = !isMovingTransaction && !isOpenExpenseReport(report) && policy?.reimbursementChoice === REIMBURSEMENT_NO;
        if (isNeverPaid || hasOnlyNonReimbursableTransactions(report.reportID)) {
            return false;
        }
    }
    return canAddOrDeleteTransactions(report, isReportArchived);
}

/** Whether the state of a report or an invoice lets its expenses be deleted. */
export function canDeleteTransaction(report: Maybe<Report>, isReportArchived = false): boolean {
    return isInvoiceReport(report) ? !isReportArchived && isOpenOrProcessing(report) : canAddOrDeleteTransactions(report, isReportArchived);
}

/** A debt that was moved into a workspace can have brought expenses of both people. The first action about an expense tells who has made it. */
function hasExpensesOfOthers(transactions: readonly Transaction[], reportActions: ActionsOrList): boolean {
    const unknownIDs = new Set<string | undefined>(transactions.map(({transactionID}) => transactionID));
    return listActions(reportActions).some((action) => unknownIDs.delete(getLinkedTransactionID(action)) && !isActionCreator(action));
}

export function canDeleteMoneyRequestReport(report: Maybe<Report>, transactions: readonly Transaction[], reportActions: ActionsOrList): boolean {
    const [first] = transactions;
    if (first && transactions.every(isDemoTransaction)) {
        return true;
    }
    const isSingle = transactions.length === 1;
    const ownsFirst = !!first?.transactionID && isActionCreator(getIOUActionForTransactionID(reportActions, first.transactionID));
    if (isSelfDM(report)) {
        return ownsFirst && canDeleteCardTransactionByLiabilityType(first);
    }
    if (isInvoiceReport(report)) {
        return isReportOwner(report) && isOpenOrProcessing(report);
    }
    if (isIOUReport(report)) {
        return isSingle && ownsFirst && isOpenOrProcessing(report);
    }
    return (
        isExpenseReport(report) &&
        isReportOwner(report) &&
        isUntouched(report) &&
        transactions.every(canDeleteCardTransactionByLiabilityType) &&
        !hasExpensesOfOthers(transactions, reportActions)
    );
}

/** Whoever has brought a debt of theirs to a workspace doesn't get out of it there, nor does anybody else lower it for them. */
export function isBoundByDebt(report: Maybe<Report>): boolean {
    return !!report?.debtorAccountID && !isReportOwner(report);
}

/** Whoever is owed something may claim it from any workspace of theirs. Nobody hands on what they owe to others, who could refuse to pay it. */
function canBringDebt(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    return !(isIOUReport(report) || report?.debtorAccountID) || isReportOwner(report) || isPolicyAdmin(policy);
}

export function canRejectReportAction(currentUserLogin: string | undefined, report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    return (
        // Whose only member has left approves nobody else's reports any more.
        (isApprover(policy, currentUserLogin) || Object.hasOwn(report?.approvals ?? {}, currentUserLogin ?? '')) &&
        isReportManager(report) &&
        !isIOUReport(report) &&
        !isInvoiceReport(report) &&
        !report?.debtorAccountID &&
        isProcessingReport(report)
    );
}

export function isMoneyRequestReportEligibleForMerge(reportOrID: Maybe<Report | string>, isAdmin: boolean): boolean {
    const report = typeof reportOrID === 'string' ? getReportOrDraftReport(reportOrID) : reportOrID;
    if (!isExpenseReport(report) || isBoundByDebt(report)) {
        return false;
    }
    if (isAdmin) {
        return isOpenOrProcessing(report);
    }
    return isReportOwner(report) ? isUntouched(report) : isReportManager(report) && isProcessingReport(report);
}

export type BulkRejectHydration = {areHydrated: boolean; missingReportIDs: string[]; missingPolicyIDs: string[]};

/** What has to be loaded before the app can tell whether the chosen expenses may be rejected. */
export function checkBulkRejectHydration(
    selected: Readonly<Record<string, {reportID: string; policyID?: string}>>,
    policies?: Maybe<Collection<Policy>>,
): BulkRejectHydration {
    const hasPolicy = (policyID: string) => !!(policies ? policies[memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID)] : getPolicy(policyID));
    const reportIDs = new Set<string>();
    const policyIDs = new Set<string>();
    for (const entry of Object.values(selected)) {
        const report = getReportOrDraftReport(entry.reportID);
        const policyID = entry.policyID ?? report?.policyID;
        if (report && policyID && !hasPolicy(policyID)) {
            policyIDs.add(policyID);
        } else if ([report?.managerID, report?.stateNum, report?.statusNum].some((value) => typeof value !== 'number')) {
            reportIDs.add(entry.reportID);
        }
    }
    return {areHydrated: reportIDs.size + policyIDs.size === 0, missingReportIDs: [...reportIDs], missingPolicyIDs: [...policyIDs]};
}

/** Whether the user may move a report to another workspace. One that the server has refused to make is only here. */
export function canEditReportPolicy(report: Maybe<Report>, policy: Maybe<Policy>): boolean {
    if (getCreationReportErrors(report)) {
        return false;
    }
    if (isIOUReport(report)) {
        return isOpenOrProcessing(report) || isReportManuallyReimbursed(report);
    }
    if (isInvoiceReport(report)) {
        return isOpenReport(report) && !isAuditor(report);
    }
    // What the workspace has paid from its account stays in its books.
    if (!isExpenseReport(report) || (isPaid(report) && !isReportManuallyReimbursed(report))) {
        return false;
    }
    return isPolicyAdmin(policy) || (isReportOwner(report) && isUntouched(report)) || (isReportManager(report) && !isOpenReport(report));
}

/** Whether a report with these expenses may move into this workspace. An admin brings its owner along. */
export function isWorkspaceEligibleForReportChange(ownerLogin: string | undefined, policy: Maybe<Policy>, expenses: readonly Transaction[] = []): boolean {
    const takesReports = isPaidGroupPolicy(policy) && !!policy?.isPolicyExpenseChatEnabled && !isPendingDeletePolicy(policy);
    return (
        !!ownerLogin &&
        takesReports &&
        expenses.every((expense) => canGoToWorkspace(expense, policy?.id)) &&
        (isPolicyMember(policy, ownerLogin) || isPolicyAdmin(policy))
    );
}

/** Whether the user may move this report to another workspace. */
export function canMoveReportTo(policy: Maybe<Policy>, report: Maybe<Report>): boolean {
    return (
        canBringDebt(report, policy) &&
        isWorkspaceEligibleForReportChange(getLoginByAccountID(report?.ownerAccountID), policy, getReportTransactions(report?.reportID))
    );
}

/** Only the rule against approving one's own reports. Whose turn it is, `canApproveIOU` tells. */
export function isAllowedToApproveExpenseReport(report: Maybe<Report>, approverAccountID?: number, policy?: Maybe<Policy>): boolean {
    return !(policy ?? getPolicy(report?.policyID))?.preventSelfApproval || report?.ownerAccountID !== (approverAccountID ?? getCurrentUserAccountID());
}

/** @param onlyShowPayElsewhere asks who may note a payment that was made outside the app */
export function isPayer(
    session: Maybe<Pick<Session, 'email' | 'accountID'>>,
    report: Maybe<Report>,
    onlyShowPayElsewhere = false,
    reportPolicy?: Maybe<Policy>,
): boolean {
    if (!report) {
        return false;
    }
    const policy = reportPolicy ?? getPolicy(report.policyID);
    const isAdmin = !isPersonalPolicy(policy) && isPolicyAdmin(policy);
    if (!isPaidGroupPolicy(getPolicy(report.policyID) ?? (policy?.id === report.policyID ? policy : undefined))) {
        return isAdmin || (isMoneyRequestReport(report) && !!report.managerID && report.managerID === session?.accountID);
    }
    if (policy?.reimbursementChoice === REIMBURSEMENT_YES) {
        return policy.achAccount?.reimburser ? policy.achAccount.reimburser === session?.email : isAdmin;
    }
    return (policy?.reimbursementChoice === REIMBURSEMENT_MANUAL || onlyShowPayElsewhere) && isAdmin;
}

/** Others who can see a report only read its fields. */
export function isReportFieldDisabledForUser(report: Maybe<Report>, field: Maybe<PolicyReportField>, policy: Maybe<Policy>): boolean {
    return isReportFieldDisabled(report, field, policy) || isLeftBehind(report) || !(isPolicyAdmin(policy) || isReportOwner(report) || isReportManager(report));
}
