import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {getWaypointIndex, waypointHasValidAddress} from '@/libs/model/TransactionUtils';
import {read} from '@/libs/network/API';
import type {Maybe, RecentWaypoint, Transaction, ValueOf, Waypoint, WaypointCollection} from '@/types';
import {getRouteCopy} from './routeCopy';

const {TRANSACTION, TRANSACTION_BACKUP, TRANSACTION_DRAFT} = KORUNDKEYS.COLLECTION;
const {STATE} = CONST.TRANSACTION;

const ROUTE_REQUESTS = {
    [STATE.CURRENT]: {command: READ_COMMANDS.GET_ROUTE, collection: TRANSACTION},
    [STATE.DRAFT]: {command: READ_COMMANDS.GET_ROUTE_FOR_DRAFT, collection: TRANSACTION_DRAFT},
    [STATE.BACKUP]: {command: READ_COMMANDS.GET_ROUTE_FOR_BACKUP, collection: TRANSACTION_BACKUP},
};

const NO_ROUTE = {route0: {distance: null, geometry: {coordinates: null}}};

/** The stops of a saved expense are changed in its copy, where it has one. */
const keyOf = (transactionID: string, isDraft: boolean) =>
    memberKey(isDraft ? TRANSACTION_DRAFT : getRouteCopy(transactionID) ? TRANSACTION_BACKUP : TRANSACTION, transactionID);

/** The stops as they are sent and kept: without the mark that a recent one carries until the server knows it. */
export function sanitizeRecentWaypoints(waypoints: WaypointCollection): WaypointCollection {
    const sanitize = ({pendingAction, ...place}: Waypoint) => place;
    return Object.fromEntries(Object.entries(waypoints).map(([key, waypoint]) => [key, waypoint && sanitize(waypoint)]));
}

/** Asks for the way between the stops. It arrives in the expense, its draft, or the copy in which stops are being changed. */
export function getRoute(transactionID: string, waypoints: WaypointCollection, state: ValueOf<typeof STATE> = STATE.CURRENT): void {
    if (!(state in ROUTE_REQUESTS)) {
        throw new Error('Invalid route type');
    }
    const {command, collection} = ROUTE_REQUESTS[state];
    const key = memberKey<Transaction>(collection, transactionID);
    const settled = state === STATE.BACKUP ? {pendingFields: {waypoints: null}, pendingAction: null} : {};
    read(
        command,
        {transactionID, waypoints: JSON.stringify(sanitizeRecentWaypoints(waypoints))},
        {
            optimisticData: [mergeUpdate(key, {comment: {isLoading: true}})],
            successData: [mergeUpdate(key, {comment: {isLoading: false}, ...settled})],
            failureData: [mergeUpdate(key, {comment: {isLoading: false}})],
        },
    );
}

/** Each of these stops takes the place of the one before it whole: a merge would leave an old name or position on a new address. */
function replaceStops(transactionID: string, waypoints: WaypointCollection, isDraft: boolean, shouldKeepOthers: boolean): Promise<void> {
    const key = keyOf(transactionID, isDraft);
    const emptied = shouldKeepOthers ? Object.fromEntries(Object.keys(waypoints).map((name) => [name, null])) : null;
    return Korund.update([
        mergeUpdate(key, {comment: {waypoints: emptied}}),
        mergeUpdate(key, {
            comment: {waypoints, customUnit: {quantity: null}},
            ...(isDraft && {amount: CONST.IOU.DEFAULT_AMOUNT}),
            errorFields: {route: null},
            routes: NO_ROUTE,
        }),
    ]);
}

type ChosenWaypoint = {
    transactionID: string;
    index: number | string;
    waypoint: RecentWaypoint | null;
    isDraft?: boolean;
    recentWaypointsList?: Maybe<RecentWaypoint[]>;
};

export function saveWaypoint({transactionID, index, waypoint, isDraft = false, recentWaypointsList}: ChosenWaypoint): void {
    replaceStops(transactionID, {[`waypoint${index}`]: waypoint}, isDraft, true);
    const recent = recentWaypointsList ?? Korund.get(KORUNDKEYS.NVP_RECENT_WAYPOINTS) ?? [];
    // An address that was typed offline lies at 0, 0 until the server has looked it up.
    const isPlace = !!waypoint && !!(waypoint.lat || waypoint.lng) && waypoint.address !== CONST.YOUR_LOCATION_TEXT;
    if (isPlace && !recent.some(({address}) => address === waypoint.address)) {
        const newest = {...waypoint, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
        Korund.merge(KORUNDKEYS.NVP_RECENT_WAYPOINTS, [newest, ...recent].slice(0, CONST.RECENT_WAYPOINTS_NUMBER));
    }
}

export function updateWaypoints(transactionID: string, waypoints: WaypointCollection, isDraft = false): Promise<void> {
    return replaceStops(transactionID, waypoints, isDraft, false);
}

/** A route always keeps a place for its start and one for its end. */
export function removeWaypoint(transaction: Maybe<Transaction>, index: number | string, isDraft = false): Promise<void> {
    const position = Number(index);
    const stops = Object.entries(transaction?.comment?.waypoints ?? {})
        .sort(([first], [second]) => getWaypointIndex(first) - getWaypointIndex(second))
        .map(([, stop]) => stop);
    if (!transaction || !(position in stops)) {
        return Promise.resolve();
    }
    const [removed] = stops.length === 2 ? stops.splice(position, 1, {}) : stops.splice(position, 1);
    const waypoints = Object.fromEntries(stops.map((stop, place) => [`waypoint${place}`, stop]));
    return Korund.set(keyOf(transaction.transactionID, isDraft), {
        ...transaction,
        comment: {...transaction.comment, waypoints, customUnit: {...transaction.comment?.customUnit, quantity: null}},
        ...(isDraft && {amount: CONST.IOU.DEFAULT_AMOUNT}),
        ...(waypointHasValidAddress(removed) && {errorFields: {route: null}, routes: NO_ROUTE}),
    });
}
