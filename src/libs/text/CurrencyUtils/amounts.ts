import {CONST} from '@/CONST';
import {getCurrencyDecimals, getCurrencyOptions, isCurrencyCode, STORED_UNITS} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {format, formatToParts} from '@/libs/text/NumberFormatUtils';

export {convertToBackendAmount, getCurrencyDecimals, getCurrencyOptions, getCurrencyUnit} from '@/common/currency';

/** The sign of a currency, "€". Empty when it has none but its code. */
export function getCurrencySymbol(currency: string): string {
    if (!isCurrencyCode(currency)) {
        return '';
    }
    // Android has no short signs ("A$" for "$", none for "zł"), and a formatter for each row of a list takes long. The server knows them all.
    const knownSymbol = Korund.getSetting(KORUNDKEYS.CURRENCY_LIST)?.[currency]?.symbol;
    if (knownSymbol) {
        return knownSymbol === currency ? '' : knownSymbol;
    }
    const options = {...getCurrencyOptions(currency), currencyDisplay: 'narrowSymbol'} as const;
    const parts = formatToParts(CONST.LOCALES.DEFAULT, 0, options);
    const symbol = parts.find(({type}) => type === 'currency')?.value ?? format(CONST.LOCALES.DEFAULT, 0, options).replace(/[\d.,\s]/g, '');
    return symbol === currency.toUpperCase() ? '' : symbol;
}

/** "EUR - €", or the code alone where the currency has no sign. */
export function getCurrencyLabel(currency: string): string {
    return [currency, getCurrencySymbol(currency)].filter(Boolean).join(' - ');
}

/** What tells a currency from all others beside an amount: "$", "A$", "CHF". */
export function getDistinctCurrencySymbol(currency: string): string {
    return format(CONST.LOCALES.DEFAULT, 0, getCurrencyOptions(currency)).replace(/[\d.,\s]/g, '');
}

/** A stored amount in whole currency units, cut to the digits that the currency has. */
export function convertToFrontendAmountAsInteger(amount: number, currency: string = CONST.CURRENCY.USD): number {
    return Number((amount / STORED_UNITS).toFixed(getCurrencyDecimals(currency)));
}

/** A stored amount as the text of an amount field: "12.50". Empty without an amount. */
export function convertToFrontendAmountAsString(amount: number | null | undefined, currency: string = CONST.CURRENCY.USD, withDecimals = true): string {
    if (amount === null || amount === undefined) {
        return '';
    }
    return (amount / STORED_UNITS).toFixed(withDecimals ? getCurrencyDecimals(currency) : 0);
}

/** The characters that amount fields take for a decimal separator, ready to stand between the brackets of a pattern. */
export function getPermittedDecimalSeparator(localeSeparator: string): string {
    return [...new Set([...localeSeparator, '.', ','])].map((character) => character.replace(/[\\\]^-]/, '\\$&')).join('');
}
