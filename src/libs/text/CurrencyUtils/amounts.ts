import {CONST} from '@/CONST';
import {format, formatToParts} from '@/libs/text/NumberFormatUtils';

/** The store and the server hold every amount in hundredths of the currency, also where the currency has no such coin. */
const STORED_UNITS = 100;

/** Is taken by the platform's formatter. Anything else makes it throw. */
const isCurrencyCode = (currency: string) => /^[A-Za-z]{3}$/.test(currency);

/** The platform's options for money of a currency, the default one when the code is none. */
export function getCurrencyOptions(currency: string): Intl.NumberFormatOptions {
    return {style: 'currency', currency: (isCurrencyCode(currency) ? currency : CONST.CURRENCY.USD).toUpperCase()};
}

const decimalsOfCurrencies = new Map<string, number>();

/** How many digits the currency has after the decimal separator: 2 for euros, none for yen. */
export function getCurrencyDecimals(currency: string = CONST.CURRENCY.USD): number {
    let decimals = decimalsOfCurrencies.get(currency);
    if (decimals === undefined) {
        // Read from a written amount, because not every phone tells it otherwise.
        const [, fraction = ''] = format(CONST.LOCALES.DEFAULT, 0, getCurrencyOptions(currency)).split('.');
        decimals = fraction.length;
        decimalsOfCurrencies.set(currency, decimals);
    }
    return decimals;
}

/** How many of the currency's smallest units make one: 100 cents, 1 yen. */
export function getCurrencyUnit(currency: string = CONST.CURRENCY.USD): number {
    return 10 ** getCurrencyDecimals(currency);
}

/** The sign of a currency, "€". Empty when it has none but its code. */
export function getCurrencySymbol(currency: string): string {
    if (!isCurrencyCode(currency)) {
        return '';
    }
    const options = {...getCurrencyOptions(currency), currencyDisplay: 'narrowSymbol'} as const;
    const parts = formatToParts(CONST.LOCALES.DEFAULT, 0, options);
    const symbol = parts.find(({type}) => type === 'currency')?.value ?? format(CONST.LOCALES.DEFAULT, 0, options).replace(/[\d.,\s]/g, '');
    return symbol === currency.toUpperCase() ? '' : symbol;
}

/** What somebody typed, in whole currency units, as it is stored. */
export function convertToBackendAmount(amount: number): number {
    // 1.005 * 100 is a little less than 100.5. Cutting the far digits first rounds it as people expect.
    return Math.round(Number((amount * STORED_UNITS).toFixed(6)));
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
