import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getAmount, getCurrency, getRateID, getStoredAmount} from '@/libs/model/TransactionUtils/facts/fields';
import {getDefaultTaxCode, getIncludedTax} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Maybe, Policy, Transaction} from '@/types';

/** The tax in what a trip came to, without a sign. Nothing where the workspace has no tax for it, or has it no longer. */
export function getTripTax(policy: Maybe<Policy>, trip: Transaction, chosenTaxCode?: string): {taxCode: string; taxAmount: number} | undefined {
    const taxCode = chosenTaxCode || getDefaultTaxCode(policy, trip);
    const percentage = policy?.taxRates?.taxes?.[taxCode ?? '']?.value;
    if (!taxCode || !percentage || !policy?.tax?.trackingEnabled) {
        return undefined;
    }
    const claimable = getDistanceRateCustomUnitRate(policy, getRateID(trip))?.attributes?.taxClaimablePercentage ?? 0;
    return {taxCode, taxAmount: getIncludedTax(percentage, roundQuotient([Math.abs(getAmount(trip)), claimable], []), getCurrency(trip))};
}

/** The tax of a trip that has another amount by now, when its workspace no longer says how much of it is taxed: the same part as before. */
export function getSamePartOfTripTax(before: Transaction, amount: number): number {
    const step = getSmallestStoredAmount(getCurrency(before));
    return roundQuotient([before.taxAmount ?? 0, amount], [getStoredAmount(before), step]) * step;
}
