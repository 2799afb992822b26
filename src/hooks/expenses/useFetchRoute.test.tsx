/*
 * Plays successive states of a distance draft through one instance of `useFetchRoute`, so that its
 * memory of the last question carries over from state to state. The checks compare which
 * destinations were asked for, in order, and whether the hook ends in failure.
 */
import {renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {getRoute} from '@/libs/actions/Transaction';
import type {Transaction} from '@/types';
import {anExpense} from '../../../tests/builders';
import {useFetchRoute} from './useFetchRoute';

// The mocked request never answers: the loading mark, the routes and the errors come only from the
// states handed to `play`.
jest.mock('@/libs/actions/Transaction', () => ({getRoute: jest.fn()}));
jest.mock('@/hooks/navigation/useIsScreenFocused', () => ({useIsScreenFocused: () => true}));

const ROUTES: Transaction['routes'] = {route0: {distance: 5, geometry: {coordinates: [[1, 1]]}}};

/**
 * `fields` is spread last, so a case can replace the request type or add routes and errors. An
 * `end` of 'Home' gives two equal stops.
 */
function buildTrip(end: string, isLoading = false, fields: Partial<Transaction> = {}): Transaction {
    const waypoints = {waypoint0: {address: 'Home'}, waypoint1: {address: end}};
    return anExpense(undefined, {iouRequestType: CONST.IOU.REQUEST_TYPE.DISTANCE_MAP, comment: {waypoints, isLoading}, ...fields});
}

/** Shows the hook one state of a draft after the other. */
function play(first: Transaction, ...later: Transaction[]) {
    // The mock is shared by all cases, so calls left from an earlier one would be counted here.
    jest.mocked(getRoute).mockClear();
    const {result, rerender} = renderHook((trip) => useFetchRoute(trip, trip.comment?.waypoints, CONST.IOU.ACTION.CREATE), {initialProps: first});
    for (const trip of later) {
        rerender(trip);
    }
    // The second argument of each call holds the stops, and the second stop's address tells the
    // questions apart. The failure flag is that of the last state only.
    return {asked: jest.mocked(getRoute).mock.calls.map(([, stops]) => stops.waypoint1?.address), hasFailed: result.current.hasRouteFailed};
}

// Each row holds a name, the states in order and the destinations expected to be asked for. In the
// last row the stops become 'Shop' while 'Work' is still marked as loading, so nothing is asked
// yet. Once the mark is gone, the remembered stops differ from the current ones and 'Shop' is
// asked for, although routes are present.
test.each<[string, [Transaction, ...Transaction[]], string[]]>([
    ['a missing route once', [buildTrip('Work'), buildTrip('Work', true), buildTrip('Work', false, {routes: ROUTES})], ['Work']],
    ['not for one that is there', [buildTrip('Work', false, {routes: ROUTES})], []],
    ['not after an error', [buildTrip('Work', false, {errorFields: {route: {1: 'No road'}}})], []],
    ['not for one place twice', [buildTrip('Home')], []],
    ['not for a typed distance', [buildTrip('Work', false, {iouRequestType: CONST.IOU.REQUEST_TYPE.DISTANCE_MANUAL})], []],
    ['although a restart has left the draft waiting', [buildTrip('Work', true)], ['Work']],
    [
        'again when the answer is about stops that have changed since',
        [buildTrip('Work'), buildTrip('Work', true), buildTrip('Shop', true), buildTrip('Shop', false, {routes: ROUTES})],
        ['Work', 'Shop'],
    ],
])('it asks: %s', (_name, states, asked) => {
    expect(play(...states)).toEqual({asked, hasFailed: false});
});

test('a question without an answer is reported, not repeated for ever', () => {
    // The mark comes and goes but leaves neither route nor error. The stops are still those
    // already asked about, so the hook reports failure instead of asking again.
    expect(play(buildTrip('Work'), buildTrip('Work', true), buildTrip('Work'))).toEqual({asked: ['Work'], hasFailed: true});
});
