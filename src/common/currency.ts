import {CONST} from '@/CONST';

/** The store and the server hold every amount in hundredths of the currency, also where the currency has no such coin. */
export const STORED_UNITS = 100;

/** A third decimal, as in dinars, cannot be kept. */
export const STORED_DECIMALS = 2;

/** Is taken by the platform's formatter. Anything else makes it throw. */
export const isCurrencyCode = (currency: string) => /^[A-Za-z]{3}$/.test(currency);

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
        const [, fraction = ''] = new Intl.NumberFormat(CONST.LOCALES.DEFAULT, getCurrencyOptions(currency)).format(0).split('.');
        decimals = fraction.length;
        decimalsOfCurrencies.set(currency, decimals);
    }
    return decimals;
}

/** How many of the currency's smallest units make one: 100 cents, 1 yen. */
export function getCurrencyUnit(currency: string = CONST.CURRENCY.USD): number {
    return 10 ** getCurrencyDecimals(currency);
}

/** What somebody typed, in whole currency units, as it is stored. */
export function convertToBackendAmount(amount: number): number {
    // 1.005 * 100 is a little less than 100.5. Cutting the far digits first rounds it as people expect.
    return Math.round(Number((amount * STORED_UNITS).toFixed(6)));
}

/** The smallest amount that can be paid, as it is stored: 1 for a cent, 100 for a yen. */
export function getSmallestStoredAmount(currency: string | undefined): number {
    return STORED_UNITS / Math.min(STORED_UNITS, getCurrencyUnit(currency));
}

/** A currency's code begins with that of its country. Nothing where neither that nor the euro is known. */
export function getCurrencyOfCountry(country: string, currencies: readonly string[]): string {
    return currencies.find((code) => code.slice(0, 2) === country) ?? (CONST.EURO_ACCOUNT_COUNTRIES.includes(country) ? CONST.CURRENCY.EUR : '');
}
