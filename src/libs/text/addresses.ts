import {CONST} from '@/CONST';
import type {PlainTranslationKey, Translate} from '@/languages';
import type {Address} from '@/types';
import {isPlainTranslationKey} from './Localize';

const BRITISH_ORDER = ['GB', 'GI', 'IE', 'MT'];
const NUMBER_FIRST = [...BRITISH_ORDER, 'FR', 'LU', 'MC'];

/** Where people call them states. */
const FEDERATIONS = ['AU', 'BR', 'IN', 'MX', 'US'];

/** City states, and islands and territories that are one region. */
const COUNTRIES_WITHOUT_STATES = [
    ...['AD', 'AI', 'AQ', 'AS', 'AW', 'AX', 'BL', 'BM', 'BV', 'CC', 'CK', 'CW', 'CX', 'FK', 'FO', 'GF', 'GG', 'GI', 'GP', 'GS', 'GU', 'HK', 'HM', 'IM'],
    ...['IO', 'JE', 'KY', 'LI', 'MC', 'MF', 'MO', 'MP', 'MQ', 'MS', 'MT', 'NF', 'NR', 'NU', 'PM', 'PN', 'PR', 'RE', 'SG', 'SJ', 'SM', 'SX', 'TC', 'TF'],
    ...['TK', 'VA', 'VG', 'VI', 'YT'],
];

const isIn = (country: string, exceptions: readonly string[]) => CONST.EURO_ACCOUNT_COUNTRIES.includes(country) && !exceptions.includes(country);

/** Whether people write "10115 Berlin" there. */
export const isPostcodeFirst = (country: string): boolean => isIn(country, BRITISH_ORDER);

/** Whether an address there is incomplete without its state, province or region. */
export const hasStates = (country: string): boolean => !COUNTRIES_WITHOUT_STATES.includes(country);

function getStateLabel(country: string): PlainTranslationKey {
    if (country === CONST.COUNTRY.CA) {
        return 'privatePersonalDetails.province';
    }
    if (FEDERATIONS.includes(country)) {
        return 'common.state';
    }
    return hasStates(country) ? 'privatePersonalDetails.region' : 'privatePersonalDetails.regionOptional';
}

/** What people call the parts of an address in its country. */
export function getAddressLabels(country: string): Record<'state' | 'zipCode', PlainTranslationKey> {
    return {
        state: getStateLabel(country),
        zipCode: country === CONST.COUNTRY.US ? 'privatePersonalDetails.zipCode' : 'privatePersonalDetails.postalCode',
    };
}

/** "12 Canal Street", but "Hauptstraße 12" */
export function joinStreet(street: string, number: string, country: string): string {
    return (isIn(country, NUMBER_FIRST) ? [street, number] : [number, street]).filter(Boolean).join(' ');
}

const joinParts = (parts: readonly string[]): string =>
    parts
        .map((part) => part.trim())
        .filter(Boolean)
        .join(', ');

/** An address in one line, for people who were not asked for its country. That only decides on the order, and isn't named. */
export function formatAddressWithoutCountry({street, city, state, zip, country = ''}: Address): string {
    const town = isPostcodeFirst(country) ? [[zip, city]] : [[city], [state, zip]];
    return joinParts([...(street?.split('\n') ?? []), ...town.map((parts) => parts.filter(Boolean).join(' '))]);
}

/** An address in one line, in the order of its country: "12 Canal Street, Boston, MA 02110, United States", but "Hauptstraße 12, 10115 Berlin, Germany". */
export function formatAddress(address: Address, translate: Translate): string {
    const {country = ''} = address;
    const countryKey = `allCountries.${country}`;
    return joinParts([formatAddressWithoutCountry(address), isPlainTranslationKey(countryKey) ? translate(countryKey) : country]);
}
