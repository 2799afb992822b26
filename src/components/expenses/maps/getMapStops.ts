import {getWaypointIndex} from '@/libs/model/TransactionUtils';
import type {Maybe, WaypointCollection} from '@/types';
import type {MapStop} from './types';

/** The stops whose place is known, in their order. An address that was typed offline has none. */
export function getMapStops(waypoints: Maybe<WaypointCollection>): MapStop[] {
    const stops = Object.entries(waypoints ?? {}).sort(([first], [second]) => getWaypointIndex(first) - getWaypointIndex(second));
    return stops.flatMap(([id, stop], index): MapStop[] => {
        const {lat = 0, lng = 0, name, address = ''} = stop ?? {};
        const laterKind = index === stops.length - 1 ? 'end' : 'stop';
        return lat || lng ? [{id, coordinate: [lng, lat], name: name || address, kind: index === 0 ? 'start' : laterKind}] : [];
    });
}
