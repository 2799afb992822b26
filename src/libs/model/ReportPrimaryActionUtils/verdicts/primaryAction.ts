/*
 * Chooses at most one main button, for a whole report or for one of its expenses, and gives an
 * empty string when there is none. For a report, running animations are answered first; then the
 * input is completed into a situation, and the first candidate that applies wins. The view of one
 * expense has a shorter order of its own: resolving, releasing a hold, duplicates, cash. In both,
 * the order of the checks is the priority, so moving one changes which button people see.
 */
import {CONST} from '@/CONST';
import {isApprover} from '@/libs/model/PolicyUtils/facts/approvers';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getOneTransactionThreadReportID} from '@/libs/model/ReportActionsUtils/relations/oneTransaction';
import {isExpenseReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isClosedReport} from '@/libs/model/ReportUtils/facts/states';
import {isHoldCreator} from '@/libs/model/ReportUtils/relations/expenses';
import {hasLostWorkspace} from '@/libs/model/ReportUtils/relations/outstanding';
import {isCurrentUserSubmitter} from '@/libs/model/ReportUtils/relations/people';
import {isOnHold} from '@/libs/model/TransactionUtils/facts/states';
import {hasPendingRTERViolation} from '@/libs/model/TransactionUtils/facts/violationLists';
import {
    allHavePendingRTERViolation,
    shouldShowBrokenConnectionViolation,
    shouldShowBrokenConnectionViolationForMultipleTransactions,
} from '@/libs/model/TransactionUtils/relations/cardMatching';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Policy, Report, Transaction, TransactionViolations, ValueOf} from '@/types';
import {
    getAllExpensesToHoldIfApplicable,
    isApproveAction,
    isExportAction,
    isMarkAsResolvedAction,
    isPrimaryMarkAsResolvedAction,
    isPrimaryPayAction,
    isReviewDuplicatesAction,
    isSubmitAction,
} from './offers';
import {completeSituation, type ReportActionsInput, type Situation} from './situation';

const {PRIMARY_ACTIONS, TRANSACTION_PRIMARY_ACTIONS} = CONST.REPORT;

export type PrimaryAction = ValueOf<typeof PRIMARY_ACTIONS> | '';

/**
 * The flags are about the screen, not the report, and are read before anything else. The
 * receiver's workspace is read from the input directly, for paying an invoice.
 */
export type PrimaryActionInput = ReportActionsInput & {
    invoiceReceiverPolicy?: Maybe<Policy>;
    isPaidAnimationRunning?: boolean;
    isApprovedAnimationRunning?: boolean;
    isSubmittingAnimationRunning?: boolean;
};

/**
 * Any one of the three roles is enough.
 */
function mayMarkAsCash(email: string, report: Report, policy: Maybe<Policy>): boolean {
    return isCurrentUserSubmitter(report) || isApprover(policy, email) || isPolicyAdmin(policy);
}

function isMarkAsCashAction({report, policy, expenses, violations, viewer, email, accountID}: Situation): boolean {
    if (!isExpenseReport(report) || expenses.length !== 1) {
        return false;
    }
    // A pending match may be settled without asking for a role. A broken connection needs one as
    // well.
    return (
        allHavePendingRTERViolation(expenses, violations, ...viewer) ||
        (mayMarkAsCash(email, report, policy) &&
            shouldShowBrokenConnectionViolationForMultipleTransactions(expenses, report, policy, violations, email, accountID))
    );
}

/**
 * The same two ways as for a report, but from the violations of one expense. The kind of report
 * and its number of expenses aren't asked here.
 */
function isMarkAsCashActionForTransaction(email: string, report: Report, violations: Maybe<TransactionViolations>, policy: Maybe<Policy>): boolean {
    return hasPendingRTERViolation(violations) || (shouldShowBrokenConnectionViolation(report, policy, violations) && mayMarkAsCash(email, report, policy));
}

function isRemoveHoldAction({report, chatReport, expenses}: Situation): boolean {
    if (isClosedReport(report) || !expenses.some(isOnHold)) {
        return false;
    }
    // A hold is tied to its creator through the thread of the report's single expense. Without
    // such a thread this gives false, and canReleaseHolds can still bring the button up.
    const threadID = getOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID));
    return !!threadID && expenses.some((expense) => isHoldCreator(expense, threadID));
}

/** The main button of a report. Empty when it has none for this user. */
export function getReportPrimaryAction(input: PrimaryActionInput): PrimaryAction {
    // A button stays until it has finished moving.
    if (input.isPaidAnimationRunning || input.isApprovedAnimationRunning) {
        // A running approval shows Pay too, and both flags win over a running submission.
        return PRIMARY_ACTIONS.PAY;
    }
    if (input.isSubmittingAnimationRunning) {
        return PRIMARY_ACTIONS.SUBMIT;
    }
    // Comes after the animations, so a moving button is kept even when no report is given.
    if (!input.report) {
        return '';
    }
    // From here on, values are taken from the situation and not from the input, so that all the
    // checks judge the same completed data.
    const situation = completeSituation(input.report, input);
    const {report, policy, expenses, actions, violations, nameValuePairs, isChatArchived, email, accountID} = situation;
    if (hasLostWorkspace(report, nameValuePairs)) {
        return '';
    }
    // Worked out ahead of the list because two candidates depend on it: releasing a hold and
    // paying.
    const canPay = isPrimaryPayAction(report, policy, nameValuePairs, isChatArchived, input.invoiceReceiverPolicy, actions);
    const canReleaseHolds = getAllExpensesToHoldIfApplicable(report, actions, expenses, policy).length > 0;
    // Releasing a hold appears twice. The early entry comes before Pay: if the user could pay but
    // all expenses are on hold and releasable, the hold has to go first. The last entry catches a
    // user who may release them but can't pay, after submitting and exporting have had their turn.
    const candidates: [PrimaryAction, () => boolean][] = [
        [PRIMARY_ACTIONS.MARK_AS_CASH, () => isMarkAsCashAction(situation)],
        [PRIMARY_ACTIONS.REVIEW_DUPLICATES, () => isReviewDuplicatesAction(report, expenses, email, accountID, policy, violations)],
        [PRIMARY_ACTIONS.APPROVE, () => isApproveAction(report, expenses, policy)],
        [PRIMARY_ACTIONS.REMOVE_HOLD, () => isRemoveHoldAction(situation) || (canPay && canReleaseHolds)],
        [PRIMARY_ACTIONS.MARK_AS_RESOLVED, () => isPrimaryMarkAsResolvedAction(email, accountID, report, expenses, violations, policy)],
        [PRIMARY_ACTIONS.SUBMIT, () => isSubmitAction(report, expenses, policy, nameValuePairs, violations, email, accountID)],
        [PRIMARY_ACTIONS.PAY, () => canPay],
        [PRIMARY_ACTIONS.EXPORT_TO_ACCOUNTING, () => isExportAction(report, policy, actions)],
        [PRIMARY_ACTIONS.REMOVE_HOLD, () => canReleaseHolds],
    ];
    // The conditions run one by one and stop at the first that holds, so those further down are
    // not evaluated.
    return candidates.find(([, applies]) => applies())?.[0] ?? '';
}

/** The main button in the view of one expense. */
export function getTransactionThreadPrimaryAction(
    email: string,
    accountID: number,
    thread: Maybe<Report>,
    report: Report,
    expense: Transaction,
    violations: Maybe<TransactionViolations>,
    policy?: Maybe<Policy>,
    isInDuplicateReview = false,
): ValueOf<typeof TRANSACTION_PRIMARY_ACTIONS> | '' {
    if (hasLostWorkspace(report)) {
        return '';
    }
    // A rejected expense is settled before its hold: if both apply, the hold shows once the
    // rejection no longer does.
    if (isMarkAsResolvedAction(report, violations, policy)) {
        return TRANSACTION_PRIMARY_ACTIONS.MARK_AS_RESOLVED;
    }
    if (isHoldCreator(expense, thread?.reportID)) {
        return TRANSACTION_PRIMARY_ACTIONS.REMOVE_HOLD;
    }
    // The expense is passed as a list of one, with its violations given directly. Missing ones
    // become an empty list.
    if (isReviewDuplicatesAction(report, [expense], email, accountID, policy, violations ?? [])) {
        // The flag doesn't decide whether there is a button, just which one: inside the review the
        // user picks an expense, outside it the review is opened.
        return isInDuplicateReview ? TRANSACTION_PRIMARY_ACTIONS.KEEP_THIS_ONE : TRANSACTION_PRIMARY_ACTIONS.REVIEW_DUPLICATES;
    }
    return isMarkAsCashActionForTransaction(email, report, violations, policy) ? TRANSACTION_PRIMARY_ACTIONS.MARK_AS_CASH : '';
}
