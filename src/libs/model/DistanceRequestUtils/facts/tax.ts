import {getCurrency, getRateID} from '@/libs/model/TransactionUtils/facts/fields';
import {getDefaultTaxCode, getIncludedTax, getTaxValue} from '@/libs/model/TransactionUtils/facts/taxes';
import type {Maybe, Policy, Transaction} from '@/types';
import {getDistanceInMeters, getTaxableAmount} from './distances';

/** The tax in a trip at its workspace's rate, without a sign. Nothing where the workspace has no tax for it. */
export function getTripTax(policy: Maybe<Policy>, trip: Transaction, chosenTaxCode?: string): {taxCode: string; taxAmount: number} | undefined {
    const taxCode = chosenTaxCode || getDefaultTaxCode(policy, trip);
    const percentage = getTaxValue(policy, trip, taxCode);
    if (!taxCode || !percentage || !policy?.tax?.trackingEnabled) {
        return undefined;
    }
    const taxable = getTaxableAmount(policy, getRateID(trip), getDistanceInMeters(trip, trip.comment?.customUnit?.distanceUnit));
    return {taxCode, taxAmount: getIncludedTax(percentage, taxable, getCurrency(trip))};
}
