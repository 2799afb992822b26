/*
 * Turns an amount into the text that a title shows and keeps two outcomes apart: an empty string
 * for what can't be written, and undefined for what needs a conversion, which is the value that
 * requiresBackendComputation looks for.
 */
import {Log} from '@/libs/base/Log';
import {convertToDisplayString, convertToDisplayStringWithoutCurrency, isValidCurrencyCode} from '@/libs/text/CurrencyUtils';
import {WITHOUT_SYMBOL} from '../facts/titles';

/** An amount without its sign. Nothing when it would have to be converted: only the server knows the rates. */
export function formatAmount(amount: number | undefined, currency: string | undefined, displayCurrency?: string): string | undefined {
    if (amount === undefined) {
        return '';
    }
    const value = Math.abs(amount);
    const target = displayCurrency?.trim().toUpperCase();
    try {
        if (!target && currency && isValidCurrencyCode(currency)) {
            return convertToDisplayString(value, currency);
        }
        if (!target || target === WITHOUT_SYMBOL) {
            return convertToDisplayStringWithoutCurrency(value, currency);
        }
        if (!isValidCurrencyCode(target)) {
            return '';
        }
        // Zero needs no rate, so 0 USD can be shown in EUR, while 2500 in USD asked for in EUR
        // gives undefined.
        return value === 0 || target === currency ? convertToDisplayString(value, target) : undefined;
    } catch (error) {
        Log.hmmm('[Formula] formatAmount failed', {error, amount, currency, displayCurrency});
        return '';
    }
}
