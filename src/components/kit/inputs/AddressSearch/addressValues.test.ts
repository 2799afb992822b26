/*
 * Checks how the parts of a chosen place turn into form fields, and which area a search prefers.
 * The helper builds place details from a short notation and runs them through toAddressValues,
 * while the bias is tested through the plain function, so no component has to be rendered.
 */
import {toAddressValues} from './addressValues';
import {getLocationBias} from './useLocationBias';

/** A name with a slash is the long and the short one. */
function read(parts: Record<string, string>, adr_address?: string, inputIDs?: {street2: string}) {
    // "Canada/CA" gives the long name Canada and the short name CA. "England" has no slash, so it
    // serves as both.
    const address_components = Object.entries(parts).map(([type, names]) => {
        const [long_name = '', short_name = long_name] = names.split('/');
        return {types: [type], long_name, short_name};
    });
    return toAddressValues({description: 'As offered'}, {address_components, adr_address}, inputIDs);
}

// The cases differ in the rule that picks the state: the short name for Canada, the long one for
// France, the second level for GB, and the city where no region is given.
test.each([
    [
        {country: 'Canada/CA', administrative_area_level_1: 'Ontario/ON'},
        {country: 'CA', state: 'ON'},
    ],
    [
        {country: 'France/FR', administrative_area_level_1: 'Bretagne/BRE'},
        {country: 'FR', state: 'Bretagne'},
    ],
    [
        {country: 'UK/GB', administrative_area_level_1: 'England', administrative_area_level_2: 'Kent', postal_town: 'Dover'},
        {state: 'Kent', city: 'Dover'},
    ],
    [
        {country: 'Nowhere/XX', locality: 'Town', street_number: '5', route: 'Main St'},
        {country: '', state: 'Town', street: '5 Main St', address: 'As offered'},
    ],
    [{country: 'Germany/DE', locality: 'Berlin', street_number: '12', route: 'Hauptstraße'}, {street: 'Hauptstraße 12'}],
    [{country: 'France/FR', locality: 'Lyon', street_number: '12', route: 'Rue Mercière'}, {street: '12 Rue Mercière'}],
])('the parts %j become fields', (parts, expected) => {
    // Only the listed fields are compared, so a case names just what it is about.
    expect(read(parts)).toMatchObject(expected);
});

test('a flat joins the street unless it has a field of its own', () => {
    // There is no route among the parts, so the street has to come from this markup.
    const markup = '<span class="street-address">Rua Nova 3</span>';
    expect(read({subpremise: '2B'}, markup)).toMatchObject({street: 'Rua Nova 3, 2B', street2: '2B'});
    expect(read({subpremise: '2B'}, markup, {street2: 'flat'})).toMatchObject({street: 'Rua Nova 3', street2: '2B'});
});

// Stops win over the user, the edges stop at the poles and at 180 degrees, and a stop at 0, 0
// counts as one without a position.
test.each([
    [{waypoint0: {lat: 10, lng: 20}, waypoint1: {}}, {latitude: 1, longitude: 1}, 'rectangle:9.5,19.5|10.5,20.5'],
    [{waypoint0: {keyForList: 'start'}}, {latitude: -89.75, longitude: 180}, 'rectangle:-90,179.5|-89.25,180'],
    [{waypoint0: {address: 'Typed offline', lat: 0, lng: 0}}, undefined, undefined],
])('a search leans towards the stops, else the user', (waypoints, user, expected) => {
    expect(getLocationBias(waypoints, user)).toBe(expected);
});
