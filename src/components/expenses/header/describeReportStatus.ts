/*
 * Decides what the status line of a report says, as data without any rendering.
 * describeReportStatus first looks for an open but archived report, then for a warning about the
 * expenses, and for expense reports then for the next step. Each stage returns at its first match,
 * so the order of the checks is their priority. The user's identity and stored next steps are read
 * from the records during the call, so a caller has to run this again when they change.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Translate} from '@/languages';
import {
    ANY_ADMIN,
    buildNextStepMessage,
    buildOptimisticNextStepForPreventSelfApprovalsEnabled,
    buildOptimisticNextStepForStrictPolicyRuleViolations,
    parseMessage,
} from '@/libs/model/NextStepUtils';
import {isBarredFromSubmitting} from '@/libs/model/ReportPrimaryActionUtils';
import {
    getDisplayNameForParticipant,
    isCurrentUserSubmitter,
    isExpenseReport,
    isOpenExpenseReport,
    isProcessingReport,
    isReportApproved,
    isReportIDArchived,
} from '@/libs/model/ReportUtils';
import {
    allHavePendingRTERViolation,
    isDuplicate,
    isOnHold,
    isPending,
    isScanning,
    shouldShowBrokenConnectionViolationForMultipleTransactions,
} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import type {Maybe, NextStep, Report, ReportNextStep} from '@/types';
import type {ReportOffers as AllOffers} from './useReportOffers';

/** Those that have a say in it. */
type ReportOffers = Pick<AllOffers, 'expenses' | 'isSubmitBlocked' | 'policy' | 'primaryAction'>;

/**
 * Exactly one of the three contents is expected, and readers tell them apart by the key.
 * brokenTransactionID may hold undefined, so test for the key and not for its value.
 */
export type ReportStatus = {icon: string | undefined} & ({text: string} | {html: string} | {brokenTransactionID: string | undefined});

const {CHECKMARK, HOURGLASS, STOPWATCH} = CONST.NEXT_STEP.ICONS;
const {APPROVE, EXPORT_TO_ACCOUNTING, PAY} = CONST.REPORT.PRIMARY_ACTIONS;

/** Once a report is approved, nothing has to be allowed any more. */
export function describeDuplicate(report: Maybe<Report>, translate: Translate): string {
    return isReportApproved({report}) ? translate('violations.duplicatedTransaction') : translate('iou.duplicateTransaction', isProcessingReport(report));
}

/**
 * Checks run from the most to the least pressing, and the first that fits is the only one shown.
 * For example, if both expenses of a report are on hold and one is a duplicate, the text is about
 * the hold.
 */
function findWarning(report: Report, {expenses, policy, primaryAction}: ReportOffers, translate: Translate): ReportStatus | undefined {
    // Needed because every is true for an empty list: without this, a report with no expenses
    // would be described as on hold.
    if (expenses.length === 0) {
        return undefined;
    }
    const [email, accountID] = [getCurrentUserEmail(), getCurrentUserAccountID()];
    const isOnly = expenses.length === 1;
    const isUnderway = isOpenExpenseReport(report) || isProcessingReport(report);
    // One expense that is not on hold is enough to pass on to the checks below.
    if (expenses.every(isOnHold)) {
        return {icon: STOPWATCH, text: translate(isOnly ? 'iou.expenseOnHold' : 'iou.expensesOnHold')};
    }
    // The charge of a card may have come after the approval of a claim for it.
    const isAboutToPay = primaryAction === PAY && isReportApproved({report});
    // A single duplicate among the expenses is enough. On an approved report it is shown only
    // while paying is the primary action.
    if ((isUnderway || isAboutToPay) && expenses.some((expense) => isDuplicate(expense, email, accountID, report, policy))) {
        return {icon: 'flag', text: describeDuplicate(report, translate)};
    }
    // This and the next check are for a report with one expense, since their messages speak of a
    // single transaction.
    if (isOnly && shouldShowBrokenConnectionViolationForMultipleTransactions(expenses, report, policy, undefined, email, accountID)) {
        return {icon: HOURGLASS, brokenTransactionID: expenses[0]?.transactionID};
    }
    if (isOnly && allHavePendingRTERViolation(expenses, undefined, email, accountID, report, policy)) {
        return {icon: HOURGLASS, text: translate('iou.pendingMatchWithCreditCardDescription')};
    }
    // Every expense has to be pending: with two expenses and one pending, the line moves on to
    // scanning. Several pending expenses are mentioned only while the report is open or
    // processing.
    if ((isOnly || isUnderway) && expenses.every(isPending)) {
        return {icon: HOURGLASS, text: translate(isOnly ? 'iou.transactionPendingDescription' : 'iou.transactionsPendingDescription')};
    }
    return expenses.some(isScanning) ? {icon: 'scan', text: translate('iou.receiptScanInProgressDescription')} : undefined;
}

/** Whoever has the button is told so, where the step waits for any admin, or for nobody but those who keep the books. */
function nameOwnTurn(nextStep: ReportNextStep, primaryAction: ReportOffers['primaryAction']): ReportNextStep {
    // The stored step says that nothing is left to do, but this user still has the export button.
    // The step is replaced by one that waits for them.
    if (nextStep.messageKey === 'noFurtherAction' && primaryAction === EXPORT_TO_ACCOUNTING) {
        return {messageKey: 'waitingToExport', icon: HOURGLASS, actorAccountID: getCurrentUserAccountID()};
    }
    // Any admin becomes the current user if that user has the pay or approve button. A copy is
    // returned, so the step on the report stays as it was.
    const isOwnTurn = nextStep.actorAccountID === ANY_ADMIN && (primaryAction === PAY || primaryAction === APPROVE);
    return isOwnTurn ? {...nextStep, actorAccountID: getCurrentUserAccountID()} : nextStep;
}

/**
 * Rules that keep the report from being submitted come before the recorded step, which would
 * otherwise tell the user to do what they cannot.
 */
function findNextStep(report: Report, {policy, isSubmitBlocked, primaryAction}: ReportOffers, translate: Translate): ReportStatus | undefined {
    // A step without message parts gives undefined, so that no empty line is shown.
    const fromParts = (step: NextStep | undefined) =>
        step?.message?.length ? {icon: step.icon, html: parseMessage(step.message, getCurrentUserEmail())} : undefined;
    // Tested before isSubmitBlocked, so that this more specific reason wins when both hold.
    if (isOpenExpenseReport(report) && isCurrentUserSubmitter(report) && isBarredFromSubmitting(report, policy)) {
        return fromParts(buildOptimisticNextStepForPreventSelfApprovalsEnabled());
    }
    if (isSubmitBlocked) {
        return fromParts(buildOptimisticNextStepForStrictPolicyRuleViolations());
    }
    // A step on the report itself is built from its key in the user's language. Only without a key
    // is the stored step used, whose message comes in parts.
    if (report.nextStep?.messageKey) {
        const nextStep = nameOwnTurn(report.nextStep, primaryAction);
        return {icon: nextStep.icon, html: buildNextStepMessage(nextStep, translate, getCurrentUserAccountID())};
    }
    return fromParts(Korund.get(memberKey(KORUNDKEYS.COLLECTION.NEXT_STEP, report.reportID)));
}

/** What has to happen next with a report, or the warning that comes before that. */
export function describeReportStatus(report: Report, offers: ReportOffers, translate: Translate): ReportStatus | undefined {
    // Comes before the warnings, so such a report is described as back with its owner whatever
    // state its expenses are in.
    if (isOpenExpenseReport(report) && isReportIDArchived(report.reportID)) {
        const name = getDisplayNameForParticipant({accountID: report.ownerAccountID});
        const text = isCurrentUserSubmitter(report) ? translate('reportHeader.backWithYou') : translate('reportHeader.backWithOwner', {name});
        return {icon: CHECKMARK, text};
    }
    // A report that is not an expense report can still show a warning, but never a next step.
    return findWarning(report, offers, translate) ?? (isExpenseReport(report) ? findNextStep(report, offers, translate) : undefined);
}
