import type {Maybe, Transaction, Waypoint, WaypointCollection} from '@/types';

const KEY_PREFIX = 'waypoint';
const MAX_WAYPOINTS = 25;

/** In degrees: about a tenth of a metre. */
const COORDINATE_TOLERANCE = 0.000_001;

type Coordinate = readonly [longitude: number, latitude: number];

export function areSameCoordinate(first: Coordinate, second: Coordinate): boolean {
    return Math.abs(first[0] - second[0]) < COORDINATE_TOLERANCE && Math.abs(first[1] - second[1]) < COORDINATE_TOLERANCE;
}

export function getWaypoints(transaction: Maybe<Transaction>): WaypointCollection | undefined {
    return transaction?.modifiedWaypoints ?? transaction?.comment?.waypoints;
}

export function getWaypointIndex(key: string): number {
    return Number(key.slice(KEY_PREFIX.length));
}

export function waypointHasValidAddress(waypoint: Maybe<Waypoint>): boolean {
    return !!waypoint?.address?.trim();
}

function isSamePlace(first: Waypoint, second: Waypoint): boolean {
    if (first.address === second.address) {
        return true;
    }
    return !!first.lat && !!first.lng && !!second.lat && !!second.lng && areSameCoordinate([first.lng, first.lat], [second.lng, second.lat]);
}

/** The stops that make a route: those with an address that are not where the stop before them is. There may be fewer than two. */
export function getValidWaypoints(waypoints: Maybe<WaypointCollection>, reArrangeIndexes = false): Record<string, Waypoint> {
    const stops = Object.entries(waypoints ?? {}).sort(([first], [second]) => getWaypointIndex(first) - getWaypointIndex(second));
    if (stops.length < 2 || stops.length > MAX_WAYPOINTS) {
        return {};
    }
    const kept: Array<[string, Waypoint]> = [];
    for (const [position, [, waypoint]] of stops.entries()) {
        const previous = kept.at(-1)?.[1];
        if (waypoint && waypointHasValidAddress(waypoint) && !(previous && isSamePlace(previous, waypoint))) {
            kept.push([`${KEY_PREFIX}${reArrangeIndexes ? kept.length : position}`, waypoint]);
        }
    }
    return Object.fromEntries(kept);
}

export function hasRoute(transaction: Maybe<Transaction>): boolean {
    return !!transaction?.routes?.route0?.geometry?.coordinates?.length;
}

/** The stops have been sent, and the server has no route for them yet, or none until somebody mends them. */
export function isFetchingWaypointsFromServer(transaction: Maybe<Transaction>): boolean {
    return !!transaction?.pendingFields?.waypoints || (!!transaction?.errorFields?.route && !hasRoute(transaction));
}
