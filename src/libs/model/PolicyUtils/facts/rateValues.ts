import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';

export type DigitConverter = (digit: string) => string;

/** What somebody typed with their language's decimal sign. NaN when it is no number. */
export function getNumericValue(value: number | string, toLocaleDigit: DigitConverter): number {
    return typeof value === 'number' ? value : Number.parseFloat(value.replace(toLocaleDigit('.'), '.'));
}

export function getRateDisplayValue(value: number | string, toLocaleDigit: DigitConverter, withDecimals = false): string {
    const number = getNumericValue(value, toLocaleDigit);
    if (Number.isNaN(number)) {
        return '';
    }
    if (!withDecimals) {
        return String(number).replace('.', toLocaleDigit('.')).slice(0, String(value).length);
    }
    const places = clamp(String(number).split('.')[1]?.length ?? 0, CONST.MIN_TAX_RATE_DECIMAL_PLACES, CONST.MAX_TAX_RATE_DECIMAL_PLACES);
    return number.toFixed(places).replace('.', toLocaleDigit('.'));
}

/** A stored rate in whole currency units: "0.725". */
export function getUnitRateValue(toLocaleDigit: DigitConverter, customUnitRate?: {rate?: number}, withDecimals = false): string {
    // The division leaves far digits that the rate never had.
    const value = Number(((customUnitRate?.rate ?? 0) / CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET).toFixed(CONST.MAX_TAX_RATE_DECIMAL_PLACES));
    return getRateDisplayValue(value, toLocaleDigit, withDecimals);
}
