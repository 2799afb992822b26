/*
 * Answers place searches and lookups from the fixed `PLACES` list, in the shape of a web service's
 * JSON. A suggestion carries the place's index in that list as its `place_id`, and a later details
 * request hands it back to `describe`. Any path other than the details one is treated as a search.
 * `findPlace` shares the same search for addresses typed in by hand.
 */
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {PLACES, type Place, splitStreet} from './places';

const MOST_SUGGESTIONS = 5;

function isWithin({lat, lng}: Place, rectangle: string): boolean {
    // Expects "rectangle:south,west|north,east". "rectangle:40,-75|41,-73" becomes 40, -75, 41,
    // -73, which holds New York's places but not Boston's at latitude 42.
    const [south = 0, west = 0, north = 0, east = 0] = rectangle.replace('rectangle:', '').split(/[,|]/).map(Number);
    return lat >= south && lat <= north && lng >= west && lng <= east;
}

function search(text: string): readonly Place[] {
    // Commas become spaces, so "Canal Street, New York" is searched as plain words. Blank text
    // finds nothing instead of everything.
    return text.trim() ? tokenizedSearch(PLACES, text.replaceAll(',', ' '), ({name, address}) => [name, address]) : [];
}

/** The place that a typed address means, for stops that were entered without a connection. */
export const findPlace = (address: string): Place | undefined => search(address)[0];

function suggest(query: URLSearchParams) {
    const country = query.get('components')?.replace('country:', '').toUpperCase();
    // The rectangle only ranks and drops nothing. Sorting is stable, so the search's own order
    // holds within each group, and as the cut to five comes afterwards, a nearby place can still
    // move up into it.
    const rank = (place: Place) => Number(isWithin(place, query.get('locationbias') ?? ''));
    const predictions = search(query.get('input') ?? '')
        .filter((place) => !country || place.country === country)
        .sort((one, other) => rank(other) - rank(one))
        .slice(0, MOST_SUGGESTIONS)
        .map((place) => ({
            place_id: String(PLACES.indexOf(place)),
            description: place.address,
            terms: place.address.split(', ').map((value) => ({value})),
            structured_formatting: {main_text: place.name, secondary_text: place.address},
        }));
    return {status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions};
}

function describe(query: URLSearchParams) {
    // Compared as text, so only the exact index matches: "3" finds the fourth place, "03" none. A
    // missing ID gives `NOT_FOUND`.
    const place = PLACES.find((_, index) => String(index) === query.get('place_id'));
    if (!place) {
        return {status: 'NOT_FOUND'};
    }
    const {name, address, street, city, state, stateName, zipCode, country, countryName, lat, lng} = place;
    const {number, road} = splitStreet(street);
    // The short name equals the long one unless it is given, as for a state: "New York" and "NY".
    const part = (type: string, long: string, short = long) => ({types: [type], long_name: long, short_name: short});
    const parts = [
        part('street_number', number),
        part('route', road),
        part('locality', city),
        part(country === 'GB' ? 'administrative_area_level_2' : 'administrative_area_level_1', stateName, state),
        part('postal_code', zipCode),
        part('country', countryName, country),
    ];
    return {status: 'OK', result: {name, formatted_address: address, address_components: parts, geometry: {location: {lat, lng}}}};
}

/** Plays the place-search service under /places/. */
export function answerPlaces({pathname, searchParams}: URL): object {
    return pathname === '/places/details/json' ? describe(searchParams) : suggest(searchParams);
}
