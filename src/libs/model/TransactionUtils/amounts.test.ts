/*
 * Checks the arithmetic behind expense amounts with tables of inputs and results: the sign an
 * amount is read with, the tax contained in a price, the price of a distance, and which stops make
 * a route. Money is counted in hundredths for yen too, so JPY results are multiples of 100.
 */
import {convertToBackendAmount} from '@/common/currency';
import {getDistanceRequestAmount} from '@/libs/model/DistanceRequestUtils/facts/distances';
import {anExpense} from '../../../../tests/builders';
import {getAmount} from './facts/fields';
import {calculateTaxAmount, getIncludedTax} from './facts/taxes';
import {getValidWaypoints} from './facts/waypoints';

describe('signs', () => {
    test.each([
        // as stored: without a flag, on an expense report, unreported, raw
        ['an expense', {amount: -1234}, [1234, 1234, 1234, -1234]],
        ['a refund', {amount: 1234}, [1234, -1234, -1234, 1234]],
        ['a zero', {amount: 0}, [0, 0, 0, 0]],
        ['an expense edited into a refund', {amount: -1234, modifiedAmount: 500}, [500, -500, -500, -1234]],
        ['an edited amount that came as text', {amount: 0, modifiedAmount: '-500'}, [500, 500, 500, 0]],
        ['an empty edited amount', {amount: -1234, modifiedAmount: ''}, [1234, 1234, 1234, -1234]],
    ])('%s', (_name, fields, expected) => {
        // The four readings share one stored expense. The last one ignores edits, so -1234 edited
        // to 500 still reads -1234. Zero has to come back as 0, not -0, since toEqual tells them
        // apart.
        const expense = anExpense(undefined, fields);
        expect([getAmount(expense), getAmount(expense, true), getAmount(expense, false, true), getAmount(expense, true, false, false, true)]).toEqual(expected);
    });
});

test.each([
    ['20%', 12_000, 'USD', 2000],
    ['5%', 1000, 'USD', 48],
    ['5%', -1000, 'USD', -48],
    // 0.5 exactly, on both sides of zero
    ['20%', 3, 'USD', 1],
    ['20%', -3, 'USD', -1],
    ['8.875%', 10_000, 'USD', 815],
    ['19%', 9999, 'EUR', 1596],
    ['10%', 100_000, 'JPY', 9100],
    ['0%', 1000, 'USD', 0],
    ['20%', 0, 'USD', 0],
    ['', 1000, 'USD', 0],
])('the tax of %s in %i %s is %i', (percentage, amount, currency, tax) => {
    // Tax is taken out of a price that contains it: 12,000 at 20% gives 12,000 × 20 / 120 = 2000,
    // and 1000 at 5% gives 47.6, rounded to 48. The second function must agree once converted.
    expect(getIncludedTax(percentage, amount, currency)).toBe(tax);
    expect(convertToBackendAmount(calculateTaxAmount(percentage, amount, currency))).toBe(tax);
});

test.each([
    [1609.344, 'mi', 72.5, 'USD', 73],
    [16_093.44, 'mi', 72.5, 'USD', 725],
    // 1.005 km are shown as 1.01, and that is what is paid.
    [1005, 'km', 100, 'EUR', 101],
    // 34.5 exactly, which floating point makes a little less.
    [1150, 'km', 30, 'EUR', 35],
    [12_340, 'km', 1500, 'JPY', 18_500],
    [0, 'km', 30, 'EUR', 0],
] as const)('%d metres by the %s at %d %s come to %i', (meters, unit, rate, currency, amount) => {
    // In the yen row, 12.34 km at 1500 come to 18,510, which is rounded to whole yen, 18,500.
    expect(getDistanceRequestAmount(meters, unit, rate, currency)).toBe(amount);
});

test.each([
    ['in the order of their numbers', {waypoint10: 'C', waypoint2: 'B', waypoint0: 'A'}, {waypoint0: 'A', waypoint1: 'B', waypoint2: 'C'}],
    ['without blanks and repeats', {waypoint0: 'A', waypoint1: ' ', waypoint2: 'A', waypoint3: 'B'}, {waypoint0: 'A', waypoint3: 'B'}],
    ['a round trip', {waypoint0: 'A', waypoint1: 'B', waypoint2: 'A'}, {waypoint0: 'A', waypoint1: 'B', waypoint2: 'A'}],
    ['one stop is no route', {waypoint0: 'A'}, {}],
    ['nor are 26', Object.fromEntries(Array.from({length: 26}, (_, index) => [`waypoint${index}`, `${index}`])), {}],
])('stops: %s', (_name, given, expected) => {
    const toStops = (addresses: Record<string, string>) => Object.fromEntries(Object.entries(addresses).map(([key, address]) => [key, {address}]));
    // A kept stop is numbered by its place in sorted order, dropped ones included: `waypoint10` in
    // third place becomes 2, while `B` after a blank and a repeat stays 3.
    expect(getValidWaypoints(toStops(given))).toEqual(toStops(expected));
});
