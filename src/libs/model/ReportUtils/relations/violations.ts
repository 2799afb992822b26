import {hasNoticeTypeViolation, hasViolation, hasWarningTypeViolation, type ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy, Report, Transaction} from '@/types';
import {getReport, getReportTransactions} from './lookups';

/** Makes of a test for one expense the test whether any of a report's passes it. Records that are not given are looked up. */
function forAnyExpense(test: typeof hasViolation) {
    return (
        reportID: string | undefined,
        violations: ViolationSource,
        currentUserAccountID: number,
        currentUserEmail: string,
        shouldShowInReview?: boolean,
        transactions: readonly Transaction[] = getReportTransactions(reportID),
        report: Maybe<Report> = getReport(reportID),
        policy: Maybe<Policy> = getPolicy(report?.policyID),
    ): boolean => transactions.some((transaction) => test(transaction, violations, currentUserEmail, currentUserAccountID, report, policy, shouldShowInReview));
}

export const hasViolations = forAnyExpense(hasViolation);
export const hasWarningTypeViolations = forAnyExpense(hasWarningTypeViolation);
export const hasNoticeTypeViolations = forAnyExpense(hasNoticeTypeViolation);
