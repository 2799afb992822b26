import {CONST} from '@/CONST';
import {getRateOptions, STORED_UNITS} from '@/common/currency';
import {IntlStore} from '@/languages';
import {format} from '@/libs/text/NumberFormatUtils';
import {convertToFrontendAmountAsInteger, getCurrencyDecimals, getCurrencyOptions} from './amounts';

/** A stored amount as money: "$1,234.50", "1.234,50 €". */
export function convertToDisplayString(amount = 0, currency: string = CONST.CURRENCY.USD): string {
    return format(IntlStore.getCurrentLocale(), convertToFrontendAmountAsInteger(amount, currency), getCurrencyOptions(currency));
}

/** On which side of an amount its symbol stands: "$12", but "12 $". */
export function getSymbolPosition(currency: string = CONST.CURRENCY.USD): 'prefix' | 'suffix' {
    return /^\p{Nd}/u.test(convertToDisplayString(100, currency)) ? 'suffix' : 'prefix';
}

/** An amount without its symbol: "1,234.50". */
export function convertToDisplayStringWithoutCurrency(amount: number, currency: string = CONST.CURRENCY.USD): string {
    const decimals = getCurrencyDecimals(currency);
    return format(IntlStore.getCurrentLocale(), convertToFrontendAmountAsInteger(amount, currency), {
        minimumFractionDigits: decimals,
        maximumFractionDigits: decimals,
    });
}

/** Money without needless zeros: "$50", but "$50.25". */
export function convertToShortDisplayString(amount = 0, currency: string = CONST.CURRENCY.USD): string {
    const value = convertToFrontendAmountAsInteger(amount, currency);
    const decimals = Number.isInteger(value) ? 0 : getCurrencyDecimals(currency);
    return format(IntlStore.getCurrentLocale(), value, {...getCurrencyOptions(currency), minimumFractionDigits: decimals, maximumFractionDigits: decimals});
}

/** The rate of a unit as money, with the parts of a cent that it may have: "$0.725". */
export function convertAmountToDisplayString(rate = 0, currency: string = CONST.CURRENCY.USD): string {
    return format(IntlStore.getCurrentLocale(), rate / STORED_UNITS, getRateOptions(currency));
}
