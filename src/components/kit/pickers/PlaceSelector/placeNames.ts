import {COMMON_CONST, CONST} from '@/CONST';
import type {Translate} from '@/languages';

type CountryCode = keyof typeof CONST.ALL_COUNTRIES;
type StateCode = keyof typeof COMMON_CONST.STATES;
type LocaleCompare = (a: string, b: string) => number;

const isCountryCode = (code: string): code is CountryCode => Object.hasOwn(CONST.ALL_COUNTRIES, code);
const isStateCode = (code: string): code is StateCode => Object.hasOwn(COMMON_CONST.STATES, code);

/** The name of a country in the user's language, or an empty text for a code that no country has. */
export const getCountryName = (code: string, translate: Translate): string => (isCountryCode(code) ? translate(`allCountries.${code}`) : '');

export const getStateName = (code: string, translate: Translate): string => (isStateCode(code) ? translate(`allStates.${code}.stateName`) : '');

const SHORT_COUNTRY_NAMES: Readonly<Record<string, readonly string[]>> = {
    US: ['USA', 'EE. UU.', 'É.-U.', 'EUA', 'VS', '米国'],
    GB: ['UK', 'RU', 'R.-U.', 'VK', 'Wlk. Bryt.', '英国'],
};

/** By which people look for a country in some language, besides its full name. */
export const getShortCountryNames = (code: string): readonly string[] => (Object.hasOwn(SHORT_COUNTRY_NAMES, code) ? (SHORT_COUNTRY_NAMES[code] ?? []) : []);

function getSortedNames(codes: readonly string[], getName: (code: string) => string, localeCompare: LocaleCompare): Record<string, string> {
    const names = codes.map((code) => [code, getName(code)] as const);
    return Object.fromEntries(names.sort(([, a], [, b]) => localeCompare(a, b)));
}

/** Names by code, in the order in which people look for them. */
export const getCountryNames = (translate: Translate, localeCompare: LocaleCompare) =>
    getSortedNames(Object.keys(CONST.ALL_COUNTRIES), (code) => getCountryName(code, translate), localeCompare);

export const getStateNames = (translate: Translate, localeCompare: LocaleCompare) =>
    getSortedNames(Object.keys(COMMON_CONST.STATES), (code) => getStateName(code, translate), localeCompare);
