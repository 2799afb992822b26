import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {Collection} from '@/korund';
import {isApprover} from '@/libs/model/PolicyUtils/facts/approvers';
import {getConnectedIntegration, getValidConnectedIntegration, hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {arePaymentsEnabled, getCorrectedAutoReportingFrequency, isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {isPreferredExporter} from '@/libs/model/PolicyUtils/relations/lookups';
import {getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {hasExportFailed, isPrimaryPayAction} from '@/libs/model/ReportPrimaryActionUtils/verdicts/offers';
import type {PrimaryAction} from '@/libs/model/ReportPrimaryActionUtils/verdicts/primaryAction';
import {areAllPending, isBarredFromSubmitting, lacksAmount, type Situation} from '@/libs/model/ReportPrimaryActionUtils/verdicts/situation';
import {isApprovalRequired} from '@/libs/model/ReportUtils/facts/approval';
import {hasReachedBooks} from '@/libs/model/ReportUtils/facts/exports';
import {isExpenseReport, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils/facts/kinds';
import {
    canBeExported,
    getCreationReportErrors,
    isArchivedReport,
    isClosedReport,
    isOpenExpenseReport,
    isPaid,
    isProcessingReport,
    isReportApproved,
    isReportManuallyReimbursed,
} from '@/libs/model/ReportUtils/facts/states';
import {
    doesReportContainRequestsFromMultipleUsers,
    hasOnlyHeldExpenses,
    hasReportBeenReopened,
    hasReportBeenRetracted,
} from '@/libs/model/ReportUtils/relations/expenses';
import {isBarredAsDelegate, isCurrentUserSubmitter, isReportManager} from '@/libs/model/ReportUtils/relations/people';
import {canEditReportPolicy, canMoveReportTo, isPayer} from '@/libs/model/ReportUtils/rights/expenseReports';
import {isReceiptBeingScanned} from '@/libs/model/TransactionUtils/facts/states';
import {allHavePendingRTERViolation, shouldShowBrokenConnectionViolationForMultipleTransactions} from '@/libs/model/TransactionUtils/relations/cardMatching';
import {isDuplicate} from '@/libs/model/TransactionUtils/relations/duplicates';
import {hasLumireadFailedViolation, readViolations} from '@/libs/model/TransactionUtils/relations/violations';
import {getAllPolicies} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getSession} from '@/libs/records/SessionUtils';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';

// When the menu offers a step of the workflow. These rules fill the gaps that the main button leaves.

const {PRIMARY_ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** The bank collects the day's payments at this time, in UTC. */
const CUT_OFF_TIME = '23:45:00.999';

export function isSecondaryPayAction({report, policy, nameValuePairs, isChatArchived, actions, expenses}: Situation): boolean {
    return (
        isPrimaryPayAction(report, policy, nameValuePairs, isChatArchived, undefined, actions, true) &&
        (hasOnlyHeldExpenses(report.reportID, expenses) || hasExportFailed(report, actions))
    );
}

export function isSubmitAction(situation: Situation, primaryAction: PrimaryAction): boolean {
    const {report, policy, expenses, actions, violations, viewer, nameValuePairs, isChatArchived} = situation;
    const isSubmitter = isCurrentUserSubmitter(report);
    const isInCharge = isPolicyAdmin(policy) || isReportManager(report);
    if (!isOpenExpenseReport(report) || !(isSubmitter || isInCharge) || isChatArchived || isArchivedReport(nameValuePairs)) {
        return false;
    }
    const isUnfinished = (expense: Transaction) =>
        lacksAmount(expense) || isReceiptBeingScanned(expense) || hasLumireadFailedViolation(expense, violations, ...viewer);
    const hasNothingToSubmit = !!getCreationReportErrors(report) || (!report.total && expenses.length === 0) || areAllPending(expenses);
    if (hasNothingToSubmit || expenses.some(isUnfinished) || primaryAction === PRIMARY_ACTIONS.MARK_AS_RESOLVED || isBarredFromSubmitting(report, policy)) {
        return false;
    }
    const isMainButton = primaryAction === PRIMARY_ACTIONS.SUBMIT;
    if (isSubmitter && (hasReportBeenReopened(report, actions) || hasReportBeenRetracted(report, actions))) {
        return !isMainButton;
    }
    const isScheduled = !!policy?.harvesting?.enabled && getCorrectedAutoReportingFrequency(policy) !== CONST.POLICY.AUTO_REPORTING_FREQUENCIES.MANUAL;
    return isInCharge || isScheduled || !isMainButton;
}

/** Only where the main button asks to look at duplicates or card charges first. */
export function isApproveAction({report, policy, expenses, violations, viewer, email, accountID}: Situation): boolean {
    const isUsersTurn = isReportManager(report) && isProcessingReport(report) && !(policy?.preventSelfApproval && isCurrentUserSubmitter(report));
    if (!isUsersTurn || isBarredAsDelegate(report, policy) || expenses.some(isReceiptBeingScanned)) {
        return false;
    }
    if (isExpenseReport(report) && expenses.some((expense) => isDuplicate(expense, ...viewer, readViolations(expense.transactionID, violations)))) {
        return true;
    }
    if (areAllPending(expenses)) {
        return false;
    }
    return (
        allHavePendingRTERViolation(expenses, violations, ...viewer) ||
        ((isApprover(policy, email) || isPolicyAdmin(policy)) &&
            shouldShowBrokenConnectionViolationForMultipleTransactions(expenses, report, policy, violations, email, accountID))
    );
}

export function isUnapproveAction({report, policy}: Situation): boolean {
    return isExpenseReport(report) && isReportApproved({report}) && !report.isWaitingOnBankAccount && (isReportManager(report) || isPolicyAdmin(policy));
}

function isPastCutOff({created}: ReportAction): boolean {
    return getDBTime() > `${created.slice(0, 10)} ${CUT_OFF_TIME}`;
}

export function isCancelPaymentAction({report, policy}: Situation): boolean {
    if (!isExpenseReport(report) || !isPolicyAdmin(policy) || !isPayer(getSession(), report, false, policy)) {
        return false;
    }
    // Earlier payments have been cancelled already, and say nothing about this one.
    const payment = findNewestAction(listActions(getAllReportActions(report.reportID)), (action) => isPayAction(action) && isEmptyObject(action.errors ?? {}));
    const paymentType = getOriginalMessageOfType(payment, CONST.REPORT.ACTIONS.TYPE.IOU)?.paymentType;
    const isPaidInApp = !!paymentType && paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE;
    if (isReportManuallyReimbursed(report) && !isPaidInApp) {
        return true;
    }
    const isOnItsWay =
        (!!report.isWaitingOnBankAccount && report.statusNum === STATUS_NUM.APPROVED) ||
        (isPaidInApp && isPaid(report) && (report.stateNum ?? STATE_NUM.OPEN) >= STATE_NUM.APPROVED);
    return isOnItsWay && !(payment && isPastCutOff(payment));
}

export function isRetractAction({report, policy}: Situation): boolean {
    return isExpenseReport(report) && isProcessingReport(report) && isCurrentUserSubmitter(report) && !isInstantSubmitEnabled(policy);
}

export function isReopenAction({report, policy}: Situation): boolean {
    return isExpenseReport(report) && isClosedReport(report) && isPolicyAdmin(policy);
}

export function isChangeApproverAction({report, policy}: Pick<Situation, 'report' | 'policy'>): boolean {
    return isExpenseReport(report) && isProcessingReport(report) && isPolicyAdmin(policy) && isApprovalRequired(policy, report);
}

export function isChangeWorkspaceAction({report, actions}: Pick<Situation, 'report' | 'actions'>, policies?: Maybe<Collection<Policy>>): boolean {
    if (isIOUReport(report) && (doesReportContainRequestsFromMultipleUsers(report) || !(isCurrentUserSubmitter(report) || isReportManager(report)))) {
        return false;
    }
    const workspaces = Object.values(policies ?? getAllPolicies());
    const isOwn = (policy: Maybe<Policy>) => policy?.id === report.policyID;
    const hasAnother = workspaces.some((policy) => !isOwn(policy) && canMoveReportTo(policy, report));
    return hasAnother && canEditReportPolicy(report, workspaces.find(isOwn)) && !hasReachedBooks(actions, report);
}

function paysReports(report: Report, policy: Maybe<Policy>): boolean {
    return arePaymentsEnabled(policy) && isPayer(getSession(), report, false, policy);
}

const syncsByItself = (policy: Maybe<Policy>) => hasIntegrationAutoSync(policy, getConnectedIntegration(policy));

export function isExportAction(report: Report, policy: Maybe<Policy>): boolean {
    return !!getValidConnectedIntegration(policy) && canBeExported(report) && (paysReports(report, policy) || (isPolicyAdmin(policy) && syncsByItself(policy)));
}

export function isMarkAsExportedAction(report: Report, policy: Maybe<Policy>): boolean {
    if (!getValidConnectedIntegration(policy)) {
        return false;
    }
    if (!canBeExported(report)) {
        return isInvoiceReport(report) && isCurrentUserSubmitter(report);
    }
    return (paysReports(report, policy) && !isPaid(report)) || (syncsByItself(policy) ? isPolicyAdmin(policy) : isPreferredExporter(policy));
}
