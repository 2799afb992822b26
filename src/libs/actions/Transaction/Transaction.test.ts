import '../../../../tests/network/serverAddress';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Transaction, Waypoint} from '@/types';
import {server, setUpTestApp} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {getRoute, removeWaypoint, revert, saveWaypoint, updateWaypoints} from '.';

setUpTestApp();

const {REPORT, TRANSACTION, TRANSACTION_BACKUP, TRANSACTION_DRAFT} = KORUNDKEYS.COLLECTION;
const [saved, draft] = [memberKey(TRANSACTION, '1'), memberKey(TRANSACTION_DRAFT, '1')];
const [HOME, SHOP, PIER] = ['Home', 'Shop', 'Pier'].map((address, lat) => ({address, lat, lng: 1})) as [Waypoint, Waypoint, Waypoint];

const toStops = (stops: Waypoint[]) => Object.fromEntries(stops.map((stop, index) => [`waypoint${index}`, stop]));
const aTrip = (...stops: Waypoint[]): Transaction => ({
    transactionID: '1',
    reportID: '7',
    amount: -700,
    currency: 'USD',
    merchant: 'Trip',
    created: '2026-01-15',
    comment: {waypoints: toStops(stops), customUnit: {quantity: 10}},
    routes: {route0: {distance: 16_093, geometry: {coordinates: [[1, 1]]}}},
});

test.each<[string, Waypoint[], number | string, Waypoint[], boolean]>([
    ['the start of two leaves its place', [HOME, SHOP], '0', [{}, SHOP], false],
    ['the middle of three closes up', [HOME, SHOP, PIER], 1, [HOME, PIER], false],
    ['an empty place keeps the route', [HOME, {}, PIER], 1, [HOME, PIER], true],
    ['-1 is none', [HOME, SHOP], -1, [HOME, SHOP], true],
    ['one beyond the end is none', [HOME, SHOP], 2, [HOME, SHOP], true],
])('removing a stop: %s', async (_title, stops, index, left, keepsRoute) => {
    await Korund.set(saved, aTrip(...stops));
    await removeWaypoint(aTrip(...stops), index);
    expect(Korund.get(saved)?.comment?.waypoints).toEqual(toStops(left));
    expect(!!Korund.get(saved)?.routes?.route0?.distance).toBe(keepsRoute);
    expect(Korund.get(saved)?.amount).toBe(-700);
});

test('new stops take the place of the old ones whole, and a draft has to be priced anew', async () => {
    await Korund.set(draft, aTrip({...HOME, name: 'Mine'}, SHOP, PIER));
    saveWaypoint({transactionID: '1', index: 0, waypoint: {address: 'Typed'}, isDraft: true});
    expect(Korund.get(draft)?.comment?.waypoints).toEqual(toStops([{address: 'Typed'}, SHOP, PIER]));
    await updateWaypoints('1', toStops([PIER, HOME]), true);
    expect(Korund.get(draft)?.comment).toEqual({waypoints: toStops([PIER, HOME]), customUnit: {}});
    expect(Korund.get(draft)?.amount).toBe(CONST.IOU.DEFAULT_AMOUNT);
});

test("only new places with a position are remembered, never the device's own, and the oldest falls off", async () => {
    const full = Array.from({length: CONST.RECENT_WAYPOINTS_NUMBER}, (_, index) => ({address: `Street ${index}`, lat: 1, lng: 1}));
    await Korund.set(KORUNDKEYS.NVP_RECENT_WAYPOINTS, full);
    for (const waypoint of [{address: 'Typed', lat: 0, lng: 0}, {...SHOP, address: CONST.YOUR_LOCATION_TEXT}, {...SHOP, address: 'Street 3'}, HOME]) {
        saveWaypoint({transactionID: '1', index: 0, waypoint, isDraft: true});
    }
    expect(Korund.get(KORUNDKEYS.NVP_RECENT_WAYPOINTS)).toEqual([{...HOME, pendingAction: 'add'}, ...full.slice(0, -1)]);
});

test('the route of a backup is asked for without the marks of recent stops, and ends its waiting', async () => {
    const backup = memberKey(TRANSACTION_BACKUP, '1');
    await Korund.set(backup, {...aTrip(HOME, SHOP), pendingFields: {waypoints: 'update'}});
    getRoute('1', toStops([{...HOME, pendingAction: 'add'}, SHOP]), CONST.TRANSACTION.STATE.BACKUP);
    await waitUntil('the route has come', () => Korund.get(backup)?.comment?.isLoading === false);
    expect(Korund.get(backup)?.pendingFields).toEqual({});
    expect(JSON.stringify(server.received('GetRouteForBackup'))).toContain('Home');
    expect(JSON.stringify(server.received('GetRouteForBackup'))).not.toContain('pendingAction');
});

test.each([
    ['an expense', 'expense', -700, 500, -500],
    ['a refund', 'expense', 700, -700, 700],
    ['a debt', 'iou', 700, 500, 500],
] as const)('reverting gives %s its old amount as its report stores it', async (_title, type, amount, oldAmount, modifiedAmount) => {
    const transaction = {...aTrip(), amount, modifiedAmount: 1};
    await Korund.multiSet({[saved]: transaction, [memberKey(REPORT, '7')]: {reportID: '7', type}});
    revert(transaction, {oldAmount, oldCurrency: 'EUR', amount: 1, currency: 'USD'});
    expect(Korund.get(saved)).toMatchObject({modifiedAmount, modifiedCurrency: 'EUR'});
});
