/**
 * Holds the demo's places, grouped by town, and flattens them into `PLACES`, where each row takes
 * on its town's fields and gets a written-out address. How the street is written decides the form
 * of that address: a leading house number gives the English order, anything else puts the postal
 * code before the city. `splitStreet` takes such a street apart again for those who need number
 * and road separately.
 */
export type Town = {city: string; state: string; stateName: string; country: string; countryName: string};

/**
 * `address` is derived when `PLACES` is built and not entered by hand. `zipCode` is text, which
 * keeps the leading zero of "07114" and allows "M5J 1E6".
 */
export type Place = Town & {name: string; street: string; zipCode: string; lat: number; lng: number; address: string};

/**
 * Read by position, with latitude before longitude. Both are plain numbers, so the compiler
 * wouldn't notice if they were swapped.
 */
type Row = [name: string, street: string, zipCode: string, lat: number, lng: number];

/**
 * `state` has to be the two-letter code, since its length decides whether it appears in the
 * address.
 */
const usTown = (city: string, state: string, stateName: string): Town => ({city, state, stateName, country: 'US', countryName: 'USA'});
/**
 * Uses one name for both `state` and `stateName`. Where they differ, the entry overrides it, as
 * Toronto does with "ON" and "Ontario".
 */
const town = (city: string, state: string, country: string, countryName: string): Town => ({city, state, stateName: state, country, countryName});

/**
 * The order counts: a place's index in the flattened list serves as its `place_id`, so a row put
 * in the middle shifts the IDs of all that follow. Adding at the end leaves them as they are.
 */
const TOWNS: Array<[Town, Row[]]> = [
    [
        usTown('New York', 'NY', 'New York'),
        [
            ['Larkspur Studio', '210 Canal Street', '10013', 40.7174, -73.9996],
            ['Central Park', '830 Fifth Avenue', '10065', 40.7678, -73.9718],
            ['Grand Central Terminal', '89 East 42nd Street', '10017', 40.7527, -73.9772],
            ['Brooklyn Bridge Park', '334 Furman Street', '11201', 40.6962, -73.9975],
            ['Flushing Meadows', '111 Corona Avenue', '11368', 40.74, -73.8407],
            ['Harbour Tea', '12 Fulton Street', '10038', 40.7066, -74.0036],
        ],
    ],
    [usTown('Newark', 'NJ', 'New Jersey'), [['Newark Airport', '3 Brewster Road', '07114', 40.6895, -74.1745]]],
    [usTown('Hartford', 'CT', 'Connecticut'), [['Bushnell Park', '99 Trinity Street', '06106', 41.7654, -72.6806]]],
    [
        usTown('Boston', 'MA', 'Massachusetts'),
        [
            ['Dock Hall', '290 Northern Avenue', '02210', 42.3487, -71.0362],
            ['Boston Common', '139 Tremont Street', '02111', 42.355, -71.0656],
        ],
    ],
    [usTown('Philadelphia', 'PA', 'Pennsylvania'), [['Philadelphia City Hall', '1400 Market Street', '19107', 39.9524, -75.1636]]],
    [usTown('Chicago', 'IL', 'Illinois'), [['Millennium Park', '201 East Randolph Street', '60602', 41.8826, -87.6226]]],
    [usTown('Portland', 'OR', 'Oregon'), [['Pioneer Square', '701 Southwest 6th Avenue', '97205', 45.5189, -122.6793]]],
    [
        usTown('San Francisco', 'CA', 'California'),
        [
            ['Pier Nine', '9 The Embarcadero', '94111', 37.8003, -122.3976],
            ['Golden Gate Park', '501 Stanyan Street', '94117', 37.7694, -122.4862],
        ],
    ],
    [{...town('Toronto', 'ON', 'CA', 'Canada'), stateName: 'Ontario'}, [['Union Station', '65 Front Street West', 'M5J 1E6', 43.6453, -79.3806]]],
    [
        town('Lisbon', 'Lisbon', 'PT', 'Portugal'),
        [
            ['Old Tram Depot', '101 Rua Primeiro de Maio', '1300-472', 38.7022, -9.1806],
            ['Hotel Miradouro', '8 Largo das Portas do Sol', '1100-411', 38.7124, -9.1305],
        ],
    ],
    [town('Porto', 'Porto', 'PT', 'Portugal'), [['Tasca do Porto', '40 Rua das Flores', '4050-262', 41.1445, -8.6133]]],
    [town('London', 'Greater London', 'GB', 'UK'), [['Hyde Park Corner', '149 Piccadilly', 'W1J 7NT', 51.5033, -0.1517]]],
    [town('Stockholm', 'Stockholm County', 'SE', 'Sweden'), [['Stockholm Central Station', '15 Centralplan', '111 20', 59.3303, 18.0582]]],
    [town('Rome', 'Lazio', 'IT', 'Italy'), [['Roma Termini', '1 Piazza dei Cinquecento', '00185', 41.901, 12.5018]]],
    [
        town('Berlin', 'Berlin', 'DE', 'Deutschland'),
        [
            ['Berlin Hauptbahnhof', 'Europaplatz 1', '10557', 52.5251, 13.3694],
            ['Alexanderplatz', 'Alexanderplatz 7', '10178', 52.5219, 13.4132],
            ['Tempelhofer Feld', 'Tempelhofer Damm 1', '12101', 52.4824, 13.3893],
        ],
    ],
    [town('Potsdam', 'Brandenburg', 'DE', 'Deutschland'), [['Schloss Sanssouci', 'Maulbeerallee 1', '14469', 52.4042, 13.0385]]],
    [town('Hamburg', 'Hamburg', 'DE', 'Deutschland'), [['Hamburg Hauptbahnhof', 'Hachmannplatz 16', '20099', 53.5528, 10.0067]]],
    [town('München', 'Bayern', 'DE', 'Deutschland'), [['Marienplatz', 'Marienplatz 8', '80331', 48.1374, 11.5755]]],
    [
        town('Madrid', 'Madrid', 'ES', 'España'),
        [
            ['Puerta del Sol', 'Puerta del Sol 7', '28013', 40.4169, -3.7035],
            ['Estación de Atocha', 'Plaza del Emperador Carlos V 1', '28045', 40.4065, -3.6896],
        ],
    ],
    [town('Toledo', 'Toledo', 'ES', 'España'), [['Alcázar de Toledo', 'Calle de la Unión 1', '45001', 39.8581, -4.0206]]],
    [town('Barcelona', 'Barcelona', 'ES', 'España'), [['Plaça de Catalunya', 'Plaça de Catalunya 1', '08002', 41.387, 2.17]]],
];

/** "210 Canal Street" and "Alexanderplatz 7" */
export const splitStreet = (street: string): {number: string; road: string} => {
    // The road is matched lazily, so a number at the end goes to `last` and not into the road.
    // "Alexanderplatz 7" gives number "7" and road "Alexanderplatz". In "701 Southwest 6th Avenue"
    // the "6th" stays in the road, as it is neither at the end nor digits alone. With numbers at
    // both ends the first wins, and without one `number` is empty.
    const [, first = '', road = street, last = ''] = /^(?:(\d+) )?(.*?)(?: (\d+))?$/.exec(street) ?? [];
    return {number: first || last, road};
};

/** All places that this server knows. Some are made up for the demo. */
export const PLACES: Place[] = TOWNS.flatMap(([where, rows]) =>
    rows.map(([name, street, zipCode, lat, lng]) => {
        // Canal Street starts with a digit and so ends in "New York, NY, USA". Lisbon's state is
        // longer than two letters and is left out, which gives "Lisbon, Portugal". "Alexanderplatz
        // 7" starts with a letter and gives "10178 Berlin, Deutschland". The postal code appears
        // only in that last form.
        const town = /^\d/.test(street) ? [where.city, ...(where.state.length === 2 ? [where.state] : [])] : [`${zipCode} ${where.city}`];
        // The suggestions split the address at the same ", " to get their terms, so a comma within
        // a street would make one term too many.
        const address = [street, ...town, where.countryName].join(', ');
        return {...where, name, street, zipCode, lat, lng, address};
    }),
);
