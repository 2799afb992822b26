import {getCurrency, getTaxCode} from '@/libs/model/TransactionUtils/facts/fields';
import {calculateTaxAmount, getDefaultTaxCode, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import {convertToBackendAmount} from '@/libs/text/CurrencyUtils';
import type {Maybe, Policy, Transaction, TransactionChanges} from '@/types';
import {tracksTax} from './completeDraft';

/** The tax that goes with another amount. The rate stays with the currency, and another currency has the workspace's rate for it. */
export function getTaxOfAmount(
    policy: Maybe<Policy>,
    expense: Maybe<Transaction>,
    amount: number,
    currency: string,
): Pick<TransactionChanges, 'taxAmount' | 'taxCode'> {
    if (!tracksTax(policy, expense)) {
        return {};
    }
    const keptCode = currency === getCurrency(expense) ? getTaxCode(expense) : undefined;
    const taxCode = keptCode || getDefaultTaxCode(policy, expense, currency) || '';
    return {taxCode, taxAmount: convertToBackendAmount(calculateTaxAmount(getTaxValue(policy, expense, taxCode), amount, currency))};
}
