/*
 * Flattens the per diem rates of a workspace, where a destination holds several amounts, into rows
 * that carry the destination's name, currency and pending action along with one amount. Lists take
 * all rows and single pages look up one by its two IDs, and both go through describeSubRate, so a
 * row has the same fallbacks everywhere.
 */
import {CONST} from '@/CONST';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import type {CustomUnit, CustomUnitRate, PendingAction, Policy, SubRate} from '@/types';

/** One amount of a destination, with what it has from the destination. */
export type SubRateData = {
    /**
     * Taken from the destination, so all its amounts show the same state.
     */
    pendingAction: PendingAction | null | undefined;
    destination: string;
    subRateName: string;
    /**
     * In hundredths of the currency: 80_000 is 800.00.
     */
    rate: number;
    currency: string;
    rateID: string;
    subRateID: string;
};

function describeSubRate({pendingAction, name = '', currency = CONST.CURRENCY.USD, customUnitRateID}: CustomUnitRate, subRate: SubRate): SubRateData {
    return {pendingAction, destination: name, currency, rateID: customUnitRateID, subRateName: subRate.name, rate: subRate.rate, subRateID: subRate.id};
}

/**
 * Keeps the order of the rates and of their amounts. A destination without subRates adds no row.
 */
export function getSubRatesData(rates: readonly CustomUnitRate[]): SubRateData[] {
    return rates.flatMap((rate) => (rate.subRates ?? []).map((subRate) => describeSubRate(rate, subRate)));
}

/**
 * Compares the IDs inside the records, not the keys they are stored under. Null if either one is
 * not found.
 */
export function generateSingleSubRateData(rates: readonly CustomUnitRate[], rateID: string, subRateID: string): SubRateData | null {
    const rate = rates.find(({customUnitRateID}) => customUnitRateID === rateID);
    const subRate = rate?.subRates?.find(({id}) => id === subRateID);
    return rate && subRate ? describeSubRate(rate, subRate) : null;
}

/** The rate that a page is about, with the unit that is sent when it changes. */
export function findSubRate(policy: Policy, rateID: string, subRateID: string): {unit: CustomUnit | undefined; subRate: SubRateData | null} {
    // Without a per diem unit the search runs over nothing and subRate is null.
    const unit = getPerDiemCustomUnit(policy);
    return {unit, subRate: generateSingleSubRateData(Object.values(unit?.rates ?? {}), rateID, subRateID)};
}
