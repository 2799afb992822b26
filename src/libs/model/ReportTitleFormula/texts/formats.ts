import {format} from 'date-fns';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {convertToDisplayString, convertToDisplayStringWithoutCurrency, isValidCurrencyCode} from '@/libs/text/CurrencyUtils';
import {parseFormulaDate} from '../relations/dates';

const WITHOUT_SYMBOL = 'NOSYMBOL';

/** Empty without a date, and for a pattern that means nothing. */
export function formatDate(date: string | undefined, pattern?: string): string {
    if (!date) {
        return '';
    }
    // People write "YYYY-MM-DD" and mean the year and the day of the month, not the year of the week and the day of the year.
    const usualPattern = pattern?.replace(/'[^']*'|[YD]/g, (piece) => (piece.length === 1 ? piece.toLowerCase() : piece));
    try {
        return format(parseFormulaDate(date), usualPattern || CONST.DATE.FNS_FORMAT_STRING);
    } catch {
        return '';
    }
}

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
        return value === 0 || target === currency ? convertToDisplayString(value, target) : undefined;
    } catch (error) {
        Log.hmmm('[Formula] formatAmount failed', {error, amount, currency, displayCurrency});
        return '';
    }
}
