import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

let knownCurrencies: object | undefined;
Korund.connect({
    key: KORUNDKEYS.CURRENCY_LIST,
    callback: (currencies) => {
        knownCurrencies = currencies;
    },
});

/** True for the currencies that the app offers. */
export function isValidCurrencyCode(currency: string): boolean {
    return Object.hasOwn(knownCurrencies ?? {}, currency);
}
