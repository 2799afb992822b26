import {CONST} from '@/CONST';
import type {CustomUnit, CustomUnitRate, SubRate} from '@/types';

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
