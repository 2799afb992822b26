/*
 * Draws trips between named stops with the app's route component, and adds the message for a
 * refused location. A helper turns a list of stops into an invented expense once, when the module
 * loads, and the example's `render` only reuses it.
 */
import {View} from 'react-native';
import {ConfirmedRoute} from '@/components/expenses/maps/ConfirmedRoute';
import {LocationErrorMessage} from '@/components/kit/inputs/AddressSearch';
import {anExpense} from '../../tests/builders';
import type {Example, Family} from '../types';

/**
 * Longitude comes before latitude, the order that the route's coordinates need as well.
 */
type Stop = [name: string, lng: number, lat: number];

const STUDIO: Stop = ['Larkspur Studio', -73.9996, 40.7174];
const PARK: Stop = ['Central Park', -73.9718, 40.7678];

function trip(name: string, stops: Stop[], distance: number, size = {width: 335, height: 260}): Example {
    // The position of a stop becomes its key, `waypoint0`, `waypoint1` and so on; no stops give an
    // empty object.
    const waypoints = Object.fromEntries(stops.map(([address, lng, lat], index) => [`waypoint${index}`, {address, lng, lat}]));
    const coordinates = stops.map(([, lng, lat]): [number, number] => [lng, lat]);
    // A distance of 0 leaves out the routes altogether. Otherwise the line has the stops as its
    // only points, so it runs straight from one to the next.
    const transaction = anExpense(undefined, {comment: {waypoints}, routes: distance ? {route0: {distance, geometry: {coordinates}}} : undefined});
    return {
        name,
        // Above a height of 200 the map is interactive: the default 260 is, the card of 140 is
        // not.
        render: () => (
            <View style={[size, {maxWidth: '100%'}]}>
                <ConfirmedRoute transaction={transaction} interactive={size.height > 200} />
            </View>
        ),
    };
}

export const maps: Family = {
    name: 'Maps',
    examples: [
        trip('Within a town', [STUDIO, PARK, ['Flushing Meadows', -73.8407, 40.74]], 17_550),
        trip('Along a coast', [STUDIO, ['Bushnell Park', -72.6806, 41.7654], ['Boston Common', -71.0656, 42.355]], 309_000),
        trip(
            'Across a continent',
            [
                ['Old Tram Depot', -9.1806, 38.7022],
                ['Roma Termini', 12.5018, 41.901],
                ['Stockholm Central Station', 18.0582, 59.3303],
            ],
            3_840_000,
        ),
        trip('In a card', [STUDIO, PARK], 6070, {width: 240, height: 140}),
        trip('Stops without a route', [STUDIO, PARK], 0),
        trip('Pending', [], 0),
        {name: 'Location refused', render: () => <LocationErrorMessage locationErrorCode={1} onClose={() => {}} />},
    ],
};
