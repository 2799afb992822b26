import {getKnownDecimals} from '@/common/currency';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** True for the currencies that the app offers. */
export function isValidCurrencyCode(currency: string): boolean {
    return Object.hasOwn(Korund.getSetting(KORUNDKEYS.CURRENCY_LIST) ?? {}, currency);
}

/** What the server says about a currency's decimals. Nothing before its list has come. */
export function getListedDecimals(currency: string): number | undefined {
    return Korund.getSetting(KORUNDKEYS.CURRENCY_LIST)?.[currency]?.decimals;
}

/** What the server's list says otherwise than this version of the app knew, so that amounts are written anew. Mostly empty. */
export function describeNewDecimals(): string {
    return Object.entries(Korund.getSetting(KORUNDKEYS.CURRENCY_LIST) ?? {})
        .filter(([currency, {decimals}]) => decimals !== undefined && decimals !== getKnownDecimals(currency))
        .map(([currency, {decimals}]) => currency + decimals)
        .join();
}
