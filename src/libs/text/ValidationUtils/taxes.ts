import type {Maybe, TaxRates} from '@/types';

export function isExistingTaxName(name: string, taxes: Maybe<TaxRates>): boolean {
    return Object.values(taxes ?? {}).some((rate) => rate.name === name);
}

export function isExistingTaxCode(code: string, taxes: Maybe<TaxRates>): boolean {
    return Object.hasOwn(taxes ?? {}, code);
}

/** From 0 to 100, with a point or a comma. */
export function isValidPercentage(value: string): boolean {
    return /^\d{1,3}([.,]\d+)?$/.test(value) && Number(value.replace(',', '.')) <= 100;
}
