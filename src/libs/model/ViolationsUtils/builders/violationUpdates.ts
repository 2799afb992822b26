import {format} from 'date-fns/format';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import type {Maybe, Policy, PolicyCategories, PolicyTagLists, Transaction, TransactionViolations} from '@/types';
import {judgeExpense} from '../facts/judgeExpense';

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
    const today = format(new Date(), CONST.DATE.FNS_FORMAT_STRING);
    const judged = judgeExpense({transaction, policy, tagLists, categories, areTagsDependent, isInvoice, today}, violations);
    const areSame = judged.length === violations.length && judged.every((violation) => violations.some((before) => isEqual(before, violation)));
    return areSame ? {} : setUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID), judged);
}
