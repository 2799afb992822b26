import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {getValidWaypoints, getWaypointIndex, waypointHasValidAddress} from '@/libs/model/TransactionUtils';
import type {Maybe, Waypoint, WaypointCollection} from '@/types';

export const MAX_WAYPOINTS = 25;

/** The key goes with a stop when it is moved. */
export type StopRow = {key: string; waypoint: Waypoint};

export function listStops(waypoints: Maybe<WaypointCollection>): StopRow[] {
    const counts = new Map<string, number>();
    return Object.entries(waypoints ?? {})
        .sort(([first], [second]) => getWaypointIndex(first) - getWaypointIndex(second))
        .map(([, waypoint]) => {
            const name = waypoint?.keyForList ?? waypoint?.address ?? '';
            const count = (counts.get(name) ?? 0) + 1;
            counts.set(name, count);
            return {key: `${name} ${count}`, waypoint: waypoint ?? {}};
        });
}

export const toWaypoints = (rows: readonly StopRow[]): WaypointCollection =>
    Object.fromEntries(rows.map(({waypoint}, place) => [`waypoint${place}`, waypoint]));

/** The stops that are at the place of the one before. Coming back to a place is fine; standing still is not. */
export function findRepeatedStops(waypoints: Maybe<WaypointCollection>): string[] {
    const valid = getValidWaypoints(waypoints);
    return Object.entries(waypoints ?? {}).flatMap(([key, waypoint]) => (waypointHasValidAddress(waypoint) && !valid[key] ? key : []));
}

/** Why these stops make no trip. */
export function findStopsProblem(waypoints: Maybe<WaypointCollection>): PlainTranslationKey | undefined {
    if (findRepeatedStops(waypoints).length > 0) {
        return 'distance.error.duplicateWaypoints';
    }
    return Object.keys(getValidWaypoints(waypoints)).length < 2 ? 'distance.error.atLeastTwoDifferentWaypoints' : undefined;
}

/** Stops are known by their address, but every "your location" has the same one. */
export function isSameWay(one: Maybe<WaypointCollection>, other: Maybe<WaypointCollection>): boolean {
    const describe = (waypoints: Maybe<WaypointCollection>) =>
        listStops(waypoints)
            .filter(({waypoint}) => waypointHasValidAddress(waypoint))
            .map(({waypoint: {address, lat, lng}}) => (address === CONST.YOUR_LOCATION_TEXT ? `${lat},${lng}` : address))
            .join('\n');
    return describe(one) === describe(other);
}
