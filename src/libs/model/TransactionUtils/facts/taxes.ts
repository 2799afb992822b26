import {getSmallestStoredAmount, STORED_UNITS} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import {getCategoryDefaultTaxRate} from '@/libs/model/CategoryUtils/facts/rules';
import {getDistanceRateCustomUnit, getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {ExpenseRule, Maybe, Policy, Transaction} from '@/types';
import {getAmount, getCurrency, getRateID} from './fields';
import {isDistanceRequest} from './kinds';

/** Percentages have four decimals at most, so in millionths they are whole. */
const WHOLE_IN_MILLIONTHS = 1_000_000;

/** The tax that an amount includes, stored like the amount and with its sign. */
export function getIncludedTax(percentage: string | undefined, amount: number, currency: string): number {
    const rate = roundQuotient([Number.parseFloat(percentage ?? ''), WHOLE_IN_MILLIONTHS], [100]);
    const step = getSmallestStoredAmount(currency);
    return roundQuotient([amount, rate], [WHOLE_IN_MILLIONTHS + rate, step]) * step;
}

/** The tax in whole currency units, as an amount field holds it. */
export function calculateTaxAmount(percentage: string | undefined, amount: number, currency: string): number {
    return getIncludedTax(percentage, amount, currency) / STORED_UNITS;
}

export function getDefaultTaxCode(policy: Maybe<Policy>, transaction: Maybe<Transaction>, currency?: string): string | undefined {
    const taxRates = policy?.taxRates;
    if (!isDistanceRequest(transaction)) {
        return policy?.outputCurrency === (currency ?? getCurrency(transaction)) ? taxRates?.defaultExternalID : taxRates?.foreignTaxDefault;
    }
    const chosenCode = getDistanceRateCustomUnitRate(policy, getRateID(transaction))?.attributes?.taxRateExternalID;
    const codeOfRate = isTaxOffered(policy, chosenCode) ? chosenCode : undefined;
    return !codeOfRate && getDistanceRateCustomUnit(policy)?.attributes?.taxEnabled ? taxRates?.defaultExternalID : codeOfRate;
}

/** "5%" */
export function getTaxValue(policy: Maybe<Policy>, transaction: Maybe<Transaction>, taxCode: string | undefined): string | undefined {
    const kept = taxCode && taxCode === transaction?.taxCode ? transaction.taxValue : undefined;
    return taxCode ? (policy?.taxRates?.taxes?.[taxCode]?.value ?? kept) : undefined;
}

/** What an expense keeps of its tax rate: the workspace may change the rate, or delete it. */
export function describeTaxRate(policy: Maybe<Policy>, taxCode: string | undefined): Pick<Transaction, 'taxName' | 'taxValue'> {
    const rate = taxCode ? policy?.taxRates?.taxes?.[taxCode] : undefined;
    return rate ? {taxName: rate.name, taxValue: rate.value} : {};
}

/** The tax of an expense that came to another amount than was known, or whose amount has only now been read. By the rate that it has kept. */
export function getTaxOfNewAmount(expense: Transaction, amount: number): Pick<Transaction, 'taxAmount'> {
    return expense.taxValue ? {taxAmount: getIncludedTax(expense.taxValue, amount, getCurrency(expense))} : {};
}

/** Whether a tax rate can still be chosen. */
function isTaxOffered(policy: Maybe<Policy>, taxCode: string | undefined): boolean {
    const rate = taxCode ? policy?.taxRates?.taxes?.[taxCode] : undefined;
    return !!rate && !rate.isDisabled;
}

/** The rules that give a category a tax. One whose tax was deleted or switched off gives none. */
export function listTaxRules(policy: Maybe<Policy>): ExpenseRule[] {
    return (policy?.rules?.expenseRules ?? []).filter(({tax}) => isTaxOffered(policy, tax?.field_id_TAX?.externalID));
}

/** The tax that the workspace's rules give to a category, without a sign. Neither code nor amount where no rule is about tax. */
export function getCategoryTaxCodeAndAmount(
    category: string,
    transaction: Maybe<Transaction>,
    policy: Maybe<Policy>,
): {categoryTaxCode?: string; categoryTaxAmount?: number} {
    const taxRules = listTaxRules(policy);
    if (taxRules.length === 0 || isDistanceRequest(transaction)) {
        return {};
    }
    const categoryTaxCode = getCategoryDefaultTaxRate(taxRules, category, getDefaultTaxCode(policy, transaction));
    const percentage = getTaxValue(policy, transaction, categoryTaxCode);
    return {categoryTaxCode, categoryTaxAmount: percentage ? getIncludedTax(percentage, getAmount(transaction), getCurrency(transaction)) : undefined};
}
