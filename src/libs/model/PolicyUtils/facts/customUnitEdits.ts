import {CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import {getRateForP2P} from '@/libs/model/DistanceRequestUtils/facts/rates';
import type {CustomUnit, CustomUnitRate, Policy, SubRate} from '@/types';

// What changes together in the ways to count distances and days, on the device and on the server.

const {DEFAULT_RATE, NAME_PER_DIEM_INTERNATIONAL, NEW_RATE} = CONST.CUSTOM_UNITS;

type Rates = CustomUnit['rates'];

/** A name for a new distance rate that no other one has. @param words the names that rates begin with, in the user's language */
export function getOptimisticRateName(rates: Rates, words = {distanceRate: DEFAULT_RATE as string, newDistanceRate: NEW_RATE as string}): string {
    const names = Object.values(rates).map(({name = ''}) => name);
    if (names.length === 0) {
        return words.distanceRate;
    }
    const getName = (count: number) => (count > 0 ? `${words.newDistanceRate} ${count}` : words.newDistanceRate);
    let count = names.filter((name) => name.startsWith(words.newDistanceRate)).length;
    while (names.includes(getName(count))) {
        count++;
    }
    return getName(count);
}

/** Without the feature a workspace still has one rate: its first. */
export function keepFirstRateEnabled({rates}: Pick<CustomUnit, 'rates'>): Record<string, {enabled: boolean}> {
    return Object.fromEntries(Object.keys(rates).map((rateID, index) => [rateID, {enabled: index === 0}]));
}

/** In another currency the rates keep their numbers, which an admin can see and change. Without the feature nobody can, and they become what is usual there. */
export function convertDistanceRates({areDistanceRatesEnabled}: Policy, {attributes, rates}: CustomUnit, currency: string): MergeInput<CustomUnit> {
    const usual = areDistanceRatesEnabled ? undefined : getRateForP2P(currency, undefined);
    return {
        attributes: {unit: usual?.unit ?? attributes?.unit},
        rates: Object.fromEntries(Object.entries(rates).map(([rateID, {rate}]) => [rateID, {currency, rate: usual?.rate ?? rate}])),
    };
}

export function buildPerDiemUnit(customUnitID: string): CustomUnit {
    return {customUnitID, name: NAME_PER_DIEM_INTERNATIONAL, enabled: true, defaultCategory: '', rates: {}};
}

export type SubRatePlace = {rateID: string; subRateID: string};

/** What is left of the destinations. One without a sub-rate goes, which is told by null. */
export function removeSubRates({rates}: CustomUnit, places: readonly SubRatePlace[]): Record<string, {subRates: SubRate[]} | null> {
    const changes = [...new Set(places.map(({rateID}) => rateID))].flatMap((rateID): Array<[string, {subRates: SubRate[]} | null]> => {
        const rate: CustomUnitRate | undefined = Object.hasOwn(rates, rateID) ? rates[rateID] : undefined;
        const subRates = (rate?.subRates ?? []).filter(({id}) => !places.some((place) => place.rateID === rateID && place.subRateID === id));
        return rate ? [[rateID, subRates.length > 0 ? {subRates} : null]] : [];
    });
    return Object.fromEntries(changes);
}
