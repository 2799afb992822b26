/*
 * Builds the list of currencies from what the runtime's Intl knows, less the retired codes, with
 * name, symbol and decimals for each code.
 */
import {getKnownDecimals} from '@/common/currency';
import type {CurrencyList} from '@/types';

/** Old money that a browser still has names for, but nobody pays with. */
const RETIRED = new Set([
    'ADP',
    'AFA',
    'ATS',
    'AZM',
    'BEF',
    'BGL',
    'CYP',
    'CSK',
    'DDM',
    'DEM',
    'EEK',
    'ESP',
    'FIM',
    'FRF',
    'GRD',
    'HRK',
    'IEP',
    'ITL',
    'LTL',
    'LUF',
    'LVL',
    'MTL',
    'NLG',
    'PTE',
    'ROL',
    'SIT',
    'SKK',
    'TRL',
    'VEB',
    'ZWD',
]);

/**
 * Filled at the first call and then shared: all callers get the same object, so none may change
 * it.
 */
let currencies: CurrencyList | undefined;

export function getCurrencies(): CurrencyList {
    currencies ??= buildCurrencies();
    return currencies;
}

function buildCurrencies(): CurrencyList {
    const names = new Intl.DisplayNames('en', {type: 'currency'});
    return Object.fromEntries(
        Intl.supportedValuesOf('currency')
            .filter((code) => !RETIRED.has(code))
            .map((code) => {
                // The narrow form gives "$" for CAD, where the usual one gives "CA$".
                const format = new Intl.NumberFormat('en', {style: 'currency', currency: code, currencyDisplay: 'narrowSymbol'});
                // Formatting a zero is just a means to get at the symbol; without a currency part
                // the code itself serves.
                const symbol = format.formatToParts(0).find((part) => part.type === 'currency')?.value ?? code;
                return [code, {name: names.of(code) ?? code, symbol, decimals: getKnownDecimals(code)}];
            }),
    );
}
