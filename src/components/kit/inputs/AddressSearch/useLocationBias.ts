/*
 * Works out the rectangle that a place search should favour, as text for the query. Being text, an
 * equal area compares as equal even when the stops are new objects.
 */
import {useMemo} from 'react';
import type {Maybe, UserLocation, WaypointCollection} from '@/types';

const MARGIN_DEGREES = 0.5;

export function getLocationBias(waypoints: Maybe<WaypointCollection>, userLocation: Maybe<UserLocation>): string | undefined {
    const stops = Object.values(waypoints ?? {}).filter((stop) => stop?.lat && stop.lng);
    const places = stops.length === 0 && userLocation ? [{lat: userLocation.latitude, lng: userLocation.longitude}] : stops;
    // Without this return, Math.min and Math.max of no values would give infinities.
    if (places.length === 0) {
        return undefined;
    }
    const getEdges = (field: 'lat' | 'lng', limit: number) => {
        const values = places.map((place) => place?.[field] ?? 0);
        // The limit cuts the margin off at the edge of the map: latitude -89.75 gives -90 and
        // -89.25, not -90.25.
        return [Math.max(Math.min(...values) - MARGIN_DEGREES, -limit), Math.min(Math.max(...values) + MARGIN_DEGREES, limit)];
    };
    const [[south, north], [west, east]] = [getEdges('lat', 90), getEdges('lng', 180)];
    return `rectangle:${south},${west}|${north},${east}`;
}

/** The area whose places a search offers first: around the stops so far, else around the user. */
export function useLocationBias(waypoints: Maybe<WaypointCollection>, userLocation: Maybe<UserLocation>): string | undefined {
    return useMemo(() => getLocationBias(waypoints, userLocation), [waypoints, userLocation]);
}
