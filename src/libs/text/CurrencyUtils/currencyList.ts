import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** True for the currencies that the app offers. */
export function isValidCurrencyCode(currency: string): boolean {
    return Object.hasOwn(Korund.getSetting(KORUNDKEYS.CURRENCY_LIST) ?? {}, currency);
}
