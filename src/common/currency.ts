import {CONST} from '@/CONST';

/** The store and the server hold every amount in hundredths of the currency, also where the currency has no such coin. */
export const STORED_UNITS = 100;

/** A third decimal, as in dinars, cannot be kept. */
export const STORED_DECIMALS = 2;

/** Is taken by the platform's formatter. Anything else makes it throw. */
export const isCurrencyCode = (currency: string) => /^[A-Za-z]{3}$/.test(currency);

const DEFAULT_DECIMALS = 2;

const knownDecimals: Readonly<Record<string, number>> = CONST.CURRENCY_DECIMALS;

/** As this version knows them. Whoever has the server's list asks `getCurrencyDecimals`. */
export const getKnownDecimals = (currency: string): number => knownDecimals[currency.toUpperCase()] ?? DEFAULT_DECIMALS;

let findListedDecimals: (currency: string) => number | undefined = () => undefined;

/** Says where the server's list of currencies can be read. */
export function setCurrencyListReader(findDecimals: typeof findListedDecimals): void {
    findListedDecimals = findDecimals;
}

/**
 * How many digits the currency has after the decimal separator: 2 for euros, none for yen. The platform is never asked, because
 * phones, browsers and the server differ about forints, rupiah and many others.
 */
export function getCurrencyDecimals(currency: string = CONST.CURRENCY.USD): number {
    return findListedDecimals(currency) ?? getKnownDecimals(currency);
}

const keptOptions = new Map<string, Intl.NumberFormatOptions>();

/** The platform's options for money of a currency, the default one when the code is none. Don't change them: whoever asks gets the same. */
export function getCurrencyOptions(currency: string): Intl.NumberFormatOptions {
    const decimals = getCurrencyDecimals(currency);
    let options = keptOptions.get(currency);
    if (options?.maximumFractionDigits !== decimals) {
        const code = (isCurrencyCode(currency) ? currency : CONST.CURRENCY.USD).toUpperCase();
        options = {style: 'currency', currency: code, minimumFractionDigits: decimals, maximumFractionDigits: decimals};
        keptOptions.set(currency, options);
    }
    return options;
}

const englishFormatters = new Map<Intl.NumberFormatOptions, Intl.NumberFormat>();

/** Money as texts in the store have it, "$1,234.50": in English for everybody, because the number is read back from it by `localizeMoney`. */
export function formatStoredMoney(amount: number, currency: string): string {
    const options = getCurrencyOptions(currency);
    const formatter = englishFormatters.get(options) ?? new Intl.NumberFormat(CONST.LOCALES.DEFAULT, options);
    englishFormatters.set(options, formatter);
    return formatter.format(amount / STORED_UNITS);
}

/** The rates of distance and other units may hold parts of a cent. */
const RATE_EXTRA_DECIMALS = 2;

/** How the price of a unit is written: "$0.725". */
export function getRateOptions(currency: string): Intl.NumberFormatOptions {
    return {...getCurrencyOptions(currency), maximumFractionDigits: getCurrencyDecimals(currency) + RATE_EXTRA_DECIMALS};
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
