import type {Routes, Transaction, Waypoint, WaypointCollection} from '@/types';
import type {Clock} from '../../Clock';
import {findPlace} from '../../places/answerPlaces';

const EARTH_RADIUS_METRES = 6_371_000;

/** Only what a point on a map needs, whatever else was sent. */
export function readWaypoints(sent: unknown): WaypointCollection {
    const points = Object.entries(typeof sent === 'object' && sent !== null ? sent : {}).filter(([name]) => /^waypoint\d+$/.test(name));
    return Object.fromEntries(points.map(([name, point]) => [name, readWaypoint(point)]));
}

const isAngle = (value: unknown, most: number): value is number => typeof value === 'number' && Math.abs(value) <= most;

function readWaypoint(sent: unknown): Waypoint {
    const read = (field: string): unknown => (typeof sent === 'object' && sent !== null ? Reflect.get(sent, field) : undefined);
    const [lat, lng, name, address] = [read('lat'), read('lng'), read('name'), read('address')];
    // An address that was typed without a connection comes without its place.
    const found = !lat && !lng && typeof address === 'string' ? findPlace(address) : undefined;
    return {
        ...(isAngle(lat, 90) && {lat}),
        ...(isAngle(lng, 180) && {lng}),
        ...(found && {lat: found.lat, lng: found.lng}),
        ...(typeof name === 'string' && {name}),
        ...(typeof address === 'string' && {address}),
    };
}

/** Why there is no way through these stops, if there is none. */
export function findRouteProblem(waypoints: WaypointCollection): string | undefined {
    const unknown = Object.values(waypoints).find((stop) => stop?.address && !stop.lat && !stop.lng);
    return unknown ? `We couldn't find "${unknown.address}". Please choose it from the suggestions.` : undefined;
}

export function buildRouteError(clock: Clock, problem: string): Transaction['errorFields'] {
    return {route: {[clock.now() * 1000]: problem}};
}

/** The way between the points as the crow flies. This server knows no roads. */
export function buildRoutes(waypoints: WaypointCollection): Routes {
    const points = Object.keys(waypoints)
        .toSorted((one, other) => Number(one.replace(/\D/g, '')) - Number(other.replace(/\D/g, '')))
        .flatMap((name): [number, number][] => readPoint(waypoints[name]));
    const distance = points.slice(1).reduce((total, point, index) => total + measure(points[index] ?? point, point), 0);
    return {route0: {distance: Math.round(distance), geometry: {type: 'LineString', coordinates: points}}};
}

function readPoint(waypoint: Waypoint | null | undefined): [number, number][] {
    return typeof waypoint?.lng === 'number' && typeof waypoint.lat === 'number' ? [[waypoint.lng, waypoint.lat]] : [];
}

function measure([fromLongitude, fromLatitude]: [number, number], [toLongitude, toLatitude]: [number, number]): number {
    const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
    const height = Math.sin(toRadians(toLatitude - fromLatitude) / 2) ** 2;
    const width = Math.sin(toRadians(toLongitude - fromLongitude) / 2) ** 2;
    return 2 * EARTH_RADIUS_METRES * Math.asin(Math.sqrt(height + Math.cos(toRadians(fromLatitude)) * Math.cos(toRadians(toLatitude)) * width));
}
