import {roundQuotient} from '@/common/exactMath';
import {getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getAmount, getCurrency, getRateID} from '@/libs/model/TransactionUtils/facts/fields';
import {getDefaultTaxCode, getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Maybe, Policy, Transaction} from '@/types';

/** The tax in what a trip came to, without a sign. Nothing where the workspace has no tax for it. */
export function getTripTax(policy: Maybe<Policy>, trip: Transaction, chosenTaxCode?: string): {taxCode: string; taxAmount: number} | undefined {
    const taxCode = chosenTaxCode || getDefaultTaxCode(policy, trip);
    const percentage = getTaxValue(policy, trip, taxCode);
    if (!taxCode || !percentage || !policy?.tax?.trackingEnabled) {
        return undefined;
    }
    const claimable = getDistanceRateCustomUnitRate(policy, getRateID(trip))?.attributes?.taxClaimablePercentage ?? 0;
    return {taxCode, taxAmount: getIncludedTax(percentage, roundQuotient([Math.abs(getAmount(trip)), claimable], []), getCurrency(trip))};
}
