/*
 * Decides which violations of an expense a given viewer gets to see. getTransactionViolations
 * finds the expense's list in the collection, drops what isViolationDismissed says was put away,
 * and then what shouldShowViolation says is not the viewer's concern. mergeProhibitedViolations
 * stands apart from that path and only reshapes a list it is given. The lists passed in are left
 * unchanged.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {getLoginsByAccountIDs} from '@/libs/model/PersonalDetailsUtils';
import {isInstantSubmitEnabled, isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils';
import {isCurrentUserSubmitter, isOpenExpenseReport, isProcessingReport, isSettled} from '@/libs/model/ReportUtils';
import type {Policy, Report, Transaction, TransactionViolation, TransactionViolations, ViolationName} from '@/types';
import {isCategoryBeingAnalyzed} from './categories';

type Maybe<Value> = Value | null | undefined;

const {VIOLATIONS} = CONST;

/** Whether somebody put the violation away, so that the current user need not see it. */
export function isViolationDismissed(
    transaction: Maybe<Transaction>,
    violation: Maybe<TransactionViolation>,
    currentUserEmail: string,
    currentUserAccountID: number,
    report: Maybe<Report>,
    policy: Maybe<Policy>,
): boolean {
    // The logins are the keys of this record; the values are not read.
    const logins = violation && transaction?.comment?.dismissedViolations?.[violation.name];
    if (!logins) {
        return false;
    }
    if (currentUserEmail in logins) {
        return true;
    }
    // With instant submission it doesn't matter who dismissed it: one login is enough for
    // everybody, while an empty record still counts as not dismissed.
    if (violation.name === VIOLATIONS.RTER && isInstantSubmitEnabled(policy)) {
        return Object.keys(logins).length > 0;
    }
    // While a report is open, what its owner puts away is gone for those who will approve it too.
    if (!report?.ownerAccountID || report.ownerAccountID === currentUserAccountID || !isOpenExpenseReport(report)) {
        return false;
    }
    // An account may have no login to compare, so an empty one is ruled out before the lookup.
    return getLoginsByAccountIDs([report.ownerAccountID]).some((login) => !!login && login in logins);
}

/** Whether a violation concerns the current user at all. */
export function shouldShowViolation(
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    violationName: ViolationName,
    currentUserEmail: string,
    shouldShowRterForSettledReport = true,
    transaction?: Maybe<Transaction>,
): boolean {
    // Several cases below need these two answers, so they are worked out once for all of them.
    const isSubmitter = isCurrentUserSubmitter(report);
    const isAdmin = isPolicyAdmin(policy, currentUserEmail);
    switch (violationName) {
        case VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE:
            return isSubmitter || isAdmin;
        case VIOLATIONS.OVER_AUTO_APPROVAL_LIMIT:
            return isAdmin && !isSubmitter && (isOpenExpenseReport(report) || isProcessingReport(report));
        case VIOLATIONS.RTER:
            // The flag matters only for settled reports: when it is false, they no longer show
            // this violation, even to the submitter.
            return (isSubmitter || isInstantSubmitEnabled(policy)) && (shouldShowRterForSettledReport || !isSettled(report));
        case VIOLATIONS.RECEIPT_NOT_LUMIREADED:
            return isPolicyMember(policy, currentUserEmail) && !isSubmitter && !isOpenExpenseReport(report);
        case VIOLATIONS.MISSING_CATEGORY:
            return !isCategoryBeingAnalyzed(transaction);
        // A name without a rule of its own is shown to everybody, so a new violation is visible
        // until a case restricts it.
        default:
            return true;
    }
}

/** The violations of an expense that the current user is to see. Nothing when it has none. */
export function getTransactionViolations(
    transaction: Maybe<Transaction>,
    violations: Maybe<Collection<TransactionViolations>>,
    currentUserEmail: string,
    currentUserAccountID: number,
    report: Maybe<Report>,
    policy: Maybe<Policy>,
): TransactionViolations | undefined {
    // Without a transaction, a collection or an entry the result is undefined. If a list exists
    // but everything in it is filtered out, the result is an empty array, which is truthy, so
    // callers have to test the length.
    const own = transaction && violations?.[memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID)];
    return own?.filter(
        (violation) =>
            !isViolationDismissed(transaction, violation, currentUserEmail, currentUserAccountID, report, policy) &&
            shouldShowViolation(report, policy, violation.name, currentUserEmail, true, transaction),
    );
}

/** Puts all that was forbidden into one violation at the end, which is read as one sentence. */
export function mergeProhibitedViolations(violations: TransactionViolations): TransactionViolations {
    const prohibited = violations.filter(({name}) => name === VIOLATIONS.PROHIBITED_EXPENSE);
    if (prohibited.length === 0) {
        // The very same array comes back here, whereas a merge returns a new one.
        return violations;
    }
    // Two violations with one and two rules give a single list of three, in their old order.
    // Repeated rules stay, and a violation without data adds nothing.
    const rules = prohibited.flatMap(({data}) => data?.prohibitedExpenseRule ?? []);
    // Only these three fields survive, so anything else the single violations carried is lost,
    // even when there was just one.
    const merged = {name: VIOLATIONS.PROHIBITED_EXPENSE, type: CONST.VIOLATION_TYPES.VIOLATION, data: {prohibitedExpenseRule: rules}};
    return [...violations.filter(({name}) => name !== VIOLATIONS.PROHIBITED_EXPENSE), merged];
}
