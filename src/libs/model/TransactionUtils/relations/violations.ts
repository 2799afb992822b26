/** Which violations the current user sees. */
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, memberKey} from '@/korund';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {isPolicyAdmin, isPolicyMember} from '@/libs/model/PolicyUtils/facts/roles';
import {isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isOpenExpenseReport, isProcessingReport} from '@/libs/model/ReportUtils/facts/states';
import {isCurrentUserSubmitter} from '@/libs/model/ReportUtils/relations/people';
import {isSettled} from '@/libs/model/ReportUtils/relations/states';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getStoredViolations} from '@/libs/records/transactions';
import type {Maybe, Policy, Report, Transaction, TransactionViolation, TransactionViolations, ViolationName} from '@/types';
import {getCategory} from '../facts/fields';
import {isExpenseUnreported, isMerchantMissing} from '../facts/states';
import {doesTransactionSupportViolations} from '../facts/violationLists';

/** An expense's own list, or the collection of a search's snapshot. Without either, the store is asked. */
export type ViolationSource = Maybe<Collection<TransactionViolations | undefined> | TransactionViolations>;

/** Who looks at an expense, and where it lies. */
export type Viewer = [currentUserEmail: string, currentUserAccountID: number, report: Maybe<Report>, policy: Maybe<Policy>];

const {VIOLATIONS, VIOLATION_TYPES} = CONST;

/** The server has chosen a category by then, or it never will. */
const ANALYSIS_TIME_MS = 60_000;

/** Dismissed and hidden ones are among them. */
export function readViolations(transactionID: string | undefined, source: ViolationSource): TransactionViolations | undefined {
    if (!source || !transactionID) {
        return getStoredViolations(transactionID);
    }
    return Array.isArray(source) ? source : source[memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID)];
}

export function getTransactionViolationsOfTransaction(transactionID: string | undefined): TransactionViolations {
    return getStoredViolations(transactionID) ?? [];
}

/** While the server still looks for a category, its absence is no fault. */
export function isCategoryBeingAnalyzed(transaction: Maybe<Transaction>): boolean {
    if (!transaction || isExpenseUnreported(transaction) || !isCategoryMissing(getCategory(transaction))) {
        return false;
    }
    if ((isMerchantMissing(transaction) && transaction.amount === 0) || isInvoiceReport(getReport(transaction.reportID))) {
        return false;
    }
    if (transaction.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD) {
        return true;
    }
    const since = transaction.comment?.pendingAutoCategorizationTime;
    return typeof since === 'string' && Date.now() - parseStoredTime(since).getTime() < ANALYSIS_TIME_MS;
}

/** Whether somebody put the violation away, so that the current user need not see it. */
export function isViolationDismissed(transaction: Maybe<Transaction>, violation: Maybe<TransactionViolation>, ...viewer: Viewer): boolean {
    const [email, accountID, report, policy] = viewer;
    const logins = Object.keys((violation && transaction?.comment?.dismissedViolations?.[violation.name]) ?? {});
    if (logins.length === 0) {
        return false;
    }
    if (logins.includes(email) || (violation?.name === VIOLATIONS.RTER && isInstantSubmitEnabled(policy))) {
        return true;
    }
    // While a report is open, what its owner puts away is gone for those who will approve it too.
    return report?.ownerAccountID !== accountID && isOpenExpenseReport(report) && logins.includes(getPersonalDetail(report?.ownerAccountID)?.login ?? '');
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
    switch (violationName) {
        case VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE:
            return isCurrentUserSubmitter(report) || isPolicyAdmin(policy);
        case VIOLATIONS.OVER_AUTO_APPROVAL_LIMIT:
            return isPolicyAdmin(policy) && !isCurrentUserSubmitter(report) && (isOpenExpenseReport(report) || isProcessingReport(report));
        case VIOLATIONS.RTER:
            return (isCurrentUserSubmitter(report) || isInstantSubmitEnabled(policy)) && (shouldShowRterForSettledReport || !isSettled(report));
        case VIOLATIONS.RECEIPT_NOT_LUMIREADED:
            return isPolicyMember(policy, currentUserEmail) && !isCurrentUserSubmitter(report) && !isOpenExpenseReport(report);
        case VIOLATIONS.MISSING_CATEGORY:
            return !isCategoryBeingAnalyzed(transaction);
        default:
            return true;
    }
}

function getUndismissed(transaction: Maybe<Transaction>, source: ViolationSource, viewer: Viewer): TransactionViolations | undefined {
    return readViolations(transaction?.transactionID, source)?.filter((violation) => !isViolationDismissed(transaction, violation, ...viewer));
}

/** The violations of an expense that the current user is to see. Nothing when it has none. */
export function getTransactionViolations(transaction: Maybe<Transaction>, source: ViolationSource, ...viewer: Viewer): TransactionViolations | undefined {
    const [email, , report, policy] = viewer;
    return getUndismissed(transaction, source, viewer)?.filter(({name}) => shouldShowViolation(report, policy, name, email, true, transaction));
}

export function hasVisibleViolationsForUser(
    report: Maybe<Report>,
    source: ViolationSource,
    currentUserEmail: string,
    currentUserAccountID: number,
    policy: Maybe<Policy>,
    transactions: readonly Transaction[] = getReportTransactions(report?.reportID),
): boolean {
    return !!report && transactions.some((one) => getTransactionViolations(one, source, currentUserEmail, currentUserAccountID, report, policy)?.length);
}

/** Such a test counts what is not dismissed, whether or not it is shown to the user. */
function testForType(type: TransactionViolation['type']) {
    return (transaction: Maybe<Transaction>, source: ViolationSource, ...rest: [...Viewer, showInReview?: boolean]): boolean => {
        const [email, accountID, report, policy, showInReview] = rest;
        const counts = (violation: TransactionViolation) =>
            violation.type === type && (showInReview === undefined || showInReview === !!violation.showInReview);
        return doesTransactionSupportViolations(transaction) && !!getUndismissed(transaction, source, [email, accountID, report, policy])?.some(counts);
    };
}

export const hasViolation = testForType(VIOLATION_TYPES.VIOLATION);
export const hasNoticeTypeViolation = testForType(VIOLATION_TYPES.NOTICE);
export const hasWarningTypeViolation = testForType(VIOLATION_TYPES.WARNING);

export function hasLumireadFailedViolation(transaction: Maybe<Transaction>, source: ViolationSource, ...viewer: Viewer): boolean {
    return !!getUndismissed(transaction, source, viewer)?.some(({name}) => name === VIOLATIONS.LUMIREAD_FAILED);
}
