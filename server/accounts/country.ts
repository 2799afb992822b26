import {getCountryCodeForRegionCode} from 'awesome-phonenumber';
import {CONST} from '@/CONST';
import {getCurrencyOfCountry} from '@/common/currency';
import {getCurrencies} from '../commands/currencies';

/** The country that somebody's first language names: "de-DE,de;q=0.9" is Germany. A service on the internet knows it from the connection. */
export function guessCountry(acceptLanguage: string | undefined): string {
    const [language = ''] = acceptLanguage?.split(/[,;]/) ?? [];
    try {
        return new Intl.Locale(language.trim()).maximize().region ?? CONST.COUNTRY.US;
    } catch {
        // Programs send "*" or nothing.
        return CONST.COUNTRY.US;
    }
}

export const getLocalCurrency = (country: string): string => getCurrencyOfCountry(country, Object.keys(getCurrencies())) || CONST.CURRENCY.USD;

export const getCallingCode = (country: string): number => getCountryCodeForRegionCode(country) || CONST.DEFAULT_COUNTRY_CODE;
