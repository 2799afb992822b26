import {getAmount, getCurrency} from '@/libs/model/TransactionUtils/facts/fields';
import {getDefaultTaxCode, getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Maybe, Policy, Transaction} from '@/types';

/** The tax that a rate gives on an expense, in hundredths and without a sign. Nothing for a code that the workspace doesn't have. */
export function getTaxAmountOfRate(policy: Maybe<Policy>, transaction: Maybe<Transaction>, taxCode: string | undefined): number | undefined {
    const percentage = getTaxValue(policy, transaction, taxCode);
    return percentage ? getIncludedTax(percentage, Math.abs(getAmount(transaction)), getCurrency(transaction)) : undefined;
}

/** The tax of an expense by its own rate, else by the default one. Nothing while the expense has no amount. */
export function getDefaultTaxAmount(policy: Maybe<Policy>, transaction: Maybe<Transaction>): number | undefined {
    if (!transaction?.amount && !transaction?.modifiedAmount) {
        return undefined;
    }
    return getTaxAmountOfRate(policy, transaction, transaction.taxCode || getDefaultTaxCode(policy, transaction)) ?? 0;
}
