/** Receipts that wait for their card charge. */

import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {isOpenExpenseReport, isProcessingReport} from '@/libs/model/ReportUtils/facts/states';
import {isCurrentUserSubmitter} from '@/libs/model/ReportUtils/relations/people';
import type {Maybe, Policy, Report, Transaction, TransactionViolations} from '@/types';
import {hasPendingRTERViolation, isBrokenConnectionViolation} from '../facts/violationLists';
import {getTransactionViolations, type Viewer, type ViolationSource} from './violations';

type Transactions = Maybe<ReadonlyArray<Maybe<Transaction>>>;

export function hasAnyTransactionWithoutRTERViolation(transactions: Transactions, source: ViolationSource, ...viewer: Viewer): boolean {
    return !!transactions?.some((transaction) => !hasPendingRTERViolation(getTransactionViolations(transaction, source, ...viewer)));
}

export function allHavePendingRTERViolation(transactions: Transactions, source: ViolationSource, ...viewer: Viewer): boolean {
    return !!transactions?.length && !hasAnyTransactionWithoutRTERViolation(transactions, source, ...viewer);
}

export function shouldShowBrokenConnectionViolationInternal(
    brokenConnectionViolations: TransactionViolations,
    report: Maybe<Report>,
    policy: Maybe<Policy>,
): boolean {
    if (brokenConnectionViolations.length === 0) {
        return false;
    }
    return (
        !isPolicyAdmin(policy) ||
        isCurrentUserSubmitter(report) ||
        isOpenExpenseReport(report) ||
        (isProcessingReport(report) && isInstantSubmitEnabled(policy))
    );
}

export function shouldShowBrokenConnectionViolation(report: Maybe<Report>, policy: Maybe<Policy>, violations: Maybe<TransactionViolations>): boolean {
    return shouldShowBrokenConnectionViolationInternal(violations?.filter(isBrokenConnectionViolation) ?? [], report, policy);
}

export function shouldShowBrokenConnectionViolationForMultipleTransactions(
    transactions: Transactions,
    report: Maybe<Report>,
    policy: Maybe<Policy>,
    source: ViolationSource,
    currentUserEmail: string,
    currentUserAccountID: number,
): boolean {
    const visible = transactions?.flatMap((one) => getTransactionViolations(one, source, currentUserEmail, currentUserAccountID, report, policy) ?? []);
    return shouldShowBrokenConnectionViolation(report, policy, visible);
}
