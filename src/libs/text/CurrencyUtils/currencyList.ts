import {KORUNDKEYS} from '@/KORUNDKEYS';
import {follow} from '@/korund';

const getCurrencies = follow(KORUNDKEYS.CURRENCY_LIST);

/** True for the currencies that the app offers. */
export function isValidCurrencyCode(currency: string): boolean {
    return Object.hasOwn(getCurrencies() ?? {}, currency);
}
