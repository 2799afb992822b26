/*
 * Turns a place picked from the suggestions into the values of an address form. The typed
 * components of the details come first; the terms of the suggestion, the address markup and the
 * formatted address fill gaps. The country is settled early, because the region, the state and the
 * order of street and number depend on it.
 */
import {CONST} from '@/CONST';
import {joinStreet} from '@/libs/text/addresses';
import type {AddressComponent, PlaceDetails, PlacePrediction} from '@/platform/places';

const {CA, GB, US} = CONST.COUNTRY;

const STREET_IN_MARKUP = /<span class="street-address">([^<]*)<\/span>/;

export type ShortPlace = {address: string; lat: number; lng: number; name: string};

export type AddressSearchValues = ShortPlace & Record<'city' | 'country' | 'state' | 'street' | 'street2' | 'zipCode', string>;

/** Other names for the inputs that receive the fields. The empty text stands for none. */
export type AddressFieldInputIDs = Partial<Record<keyof AddressSearchValues, string>>;

type Chosen = Pick<PlacePrediction, 'description' | 'terms'>;

/**
 * Object.hasOwn keeps inherited names such as "constructor" from passing as a code.
 */
const isCountryCode = (code: string | undefined) => !!code && Object.hasOwn(CONST.ALL_COUNTRIES, code);

/** Reads the parts of an address by their type. The first of a type counts. */
export function getAddressComponents(components: readonly AddressComponent[], form: 'long_name' | 'short_name'): (type: string) => string {
    // A type that is absent gives an empty text, so callers can chain their fallbacks with ||.
    return (type) => components.find(({types}) => types.includes(type))?.[form] ?? '';
}

export function getPlaceAutocompleteTerms(terms: Chosen['terms'] = []): {country?: string; state?: string; city?: string} {
    // Terms run from the narrow to the wide, so they are read from the end: "Main St, Austin, TX,
    // USA" gives USA, TX and Austin. The reversal works on the new array from map and leaves the
    // suggestion as it was.
    const [country, state, city] = terms.map(({value}) => value).reverse();
    return {country, state, city};
}

export function toShortPlace({description = ''}: Chosen, {geometry, name = ''}: PlaceDetails): ShortPlace {
    // A place without a position gets 0, 0, which getLocationBias later passes over.
    return {address: description, lat: geometry?.location?.lat ?? 0, lng: geometry?.location?.lng ?? 0, name};
}

/** A chosen place as the fields of a form, in the order in which they are handed over. Nothing for a place whose address has no parts. */
export function toAddressValues(chosen: Chosen, details: PlaceDetails, inputIDs?: AddressFieldInputIDs): AddressSearchValues | undefined {
    if (!details.address_components) {
        return undefined;
    }
    const long = getAddressComponents(details.address_components, 'long_name');
    const short = getAddressComponents(details.address_components, 'short_name');
    const terms = getPlaceAutocompleteTerms(chosen.terms);
    const country = short('country') || (isCountryCode(terms.country) && terms.country) || '';
    const city = long('locality') || long('postal_town') || long('sublocality') || terms.city || '';
    const region = long(country === GB ? 'administrative_area_level_2' : 'administrative_area_level_1');
    const state = country === US || country === CA ? short('administrative_area_level_1') || terms.state : region;
    const street = joinStreet(long('route'), long('street_number'), country) || STREET_IN_MARKUP.exec(details.adr_address ?? '')?.[1] || '';
    const street2 = long('subpremise');
    const {address, lat, lng, name} = toShortPlace(chosen, details);
    // The flat is added to the street only if no input is named for it: "Rua Nova 3" and "2B"
    // become "Rua Nova 3, 2B". street2 carries it in both cases.
    return {
        street: street2 && inputIDs?.street2 === undefined ? [street, street2].filter(Boolean).join(', ') : street,
        name,
        street2,
        country: isCountryCode(country) ? country : '',
        state: state || city,
        city,
        zipCode: long('postal_code'),
        lat,
        lng,
        address: address || details.formatted_address || '',
    };
}
