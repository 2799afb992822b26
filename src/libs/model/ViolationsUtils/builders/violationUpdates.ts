import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Policy, PolicyCategories, PolicyTagLists, Transaction, TransactionViolations} from '@/types';
import {judgeExpense} from '../facts/judgeExpense';
import {readCircumstances} from '../relations/circumstances';

/** In whatever order they stand. */
export function areSameViolations(some: TransactionViolations, others: TransactionViolations): boolean {
    return some.length === others.length && some.every((violation) => others.some((other) => isEqual(other, violation)));
}

/** The update that gives an edited expense its violations. An empty record when they stay the same. Restoring them is the caller's business. */
export function getViolationsKorundData(
    transaction: Transaction,
    violations: TransactionViolations,
    policy: Policy,
    tagLists: Maybe<PolicyTagLists>,
    categories: Maybe<PolicyCategories>,
    areTagsDependent: boolean,
    isInvoice: boolean,
): KorundUpdate | Record<string, never> {
    const circumstances = readCircumstances(getReport(transaction.reportID), transaction);
    const judged = judgeExpense({...circumstances, transaction, policy, tagLists, categories, areTagsDependent, isInvoice}, violations);
    return areSameViolations(judged, violations) ? {} : setUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID), judged);
}
