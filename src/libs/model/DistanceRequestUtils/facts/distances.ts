import {CONST} from '@/CONST';
import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import {getDistanceRateCustomUnit, getDistanceRateCustomUnitRate} from '@/libs/model/PolicyUtils/facts/customUnits';
import type {DistanceUnit, Maybe, Policy, Transaction} from '@/types';

const {DISTANCE_UNIT_MILES: MILES} = CONST.CUSTOM_UNITS;

const METERS_PER_UNIT: Readonly<Record<DistanceUnit, number>> = {mi: 1609.344, km: 1000};

/** Distances are shown and priced in hundredths of their unit. */
const STEPS_PER_UNIT = 100;
const MICROMETERS_PER_METER = 1_000_000;

/** Exact to the micrometre, so that the way back gives the quantity that was typed. */
export function convertToDistanceInMeters(quantity: number, unit: DistanceUnit): number {
    return roundQuotient([quantity, METERS_PER_UNIT[unit], MICROMETERS_PER_METER], []) / MICROMETERS_PER_METER;
}

export function convertDistanceUnit(meters: number, unit: DistanceUnit): number {
    return meters / METERS_PER_UNIT[unit];
}

/** With two decimals at most: what is shown is what is paid for. */
export function getRoundedDistance(meters: number, unit: DistanceUnit): number {
    return roundQuotient([meters, STEPS_PER_UNIT], [METERS_PER_UNIT[unit]]) / STEPS_PER_UNIT;
}

export function getRoundedDistanceInUnits(meters: number, unit: DistanceUnit): string {
    return String(getRoundedDistance(meters, unit));
}

/** A route wins over a typed distance. 0 when there is neither. */
export function getDistanceInMeters(transaction: Maybe<Transaction>, unit: DistanceUnit | undefined): number {
    const quantity = transaction?.comment?.customUnit?.quantity;
    return transaction?.routes?.route0?.distance || (quantity && unit ? convertToDistanceInMeters(quantity, unit) : 0);
}

/** What a distance comes to, as a stored amount. With a currency, in amounts that it can pay: whole yen. */
export function getDistanceRequestAmount(meters: number, unit: DistanceUnit = MILES, rate = 0, currency?: string): number {
    const step = getSmallestStoredAmount(currency);
    return roundQuotient([getRoundedDistance(meters, unit), rate], [step]) * step;
}

/** The part of a distance's amount on which tax can be reclaimed. Nothing until the rate says how much that is. */
export function getTaxableAmount(policy: Maybe<Policy>, customUnitRateID: string | undefined, meters: number): number {
    const {attributes, currency, rate} = getDistanceRateCustomUnitRate(policy, customUnitRateID) ?? {};
    const amount = getDistanceRequestAmount(meters, getDistanceRateCustomUnit(policy)?.attributes?.unit, rate, currency);
    return roundQuotient([amount, attributes?.taxClaimablePercentage ?? 0], []);
}
