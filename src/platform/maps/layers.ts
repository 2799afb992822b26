/*
 * Builds the GeoJSON data and the layer descriptions for a route and its dots. Each layer names
 * its source by a shared constant, so whoever adds the source has to use the same id.
 */
import type {Feature, FeatureCollection} from 'geojson';
import type {Coordinate, TileMapProps} from './types';

// What both map libraries draw above the tiles.

/** A single place would be shown as closely as the tiles allow. */
export const CLOSEST_FIT_ZOOM = 15;

export const ROUTE_SOURCE = 'routeSource';
export const DOT_SOURCE = 'dotSource';

export const toLine = (coordinates: Coordinate[]): Feature => ({type: 'Feature', properties: {}, geometry: {type: 'LineString', coordinates}});

/**
 * The colour travels as a property of each point, where the dot layer's 'get' expression finds it;
 * one layer can thus draw dots of several colours.
 */
export const toPoints = (dots: TileMapProps['dots']): FeatureCollection => ({
    type: 'FeatureCollection',
    features: dots.map(({coordinate, color}) => ({type: 'Feature', properties: {color}, geometry: {type: 'Point', coordinates: coordinate}})),
});

export const buildRouteLayer = (color: string, width: number) =>
    ({
        id: 'routeFill',
        type: 'line',
        source: ROUTE_SOURCE,
        layout: {'line-join': 'round', 'line-cap': 'round'},
        paint: {'line-color': color, 'line-width': width},
    }) as const;

export function buildDotLayer() {
    // The tuple type is needed: left to inference, this would be a plain string[].
    const ownColor: ['get', string] = ['get', 'color'];
    return {
        id: 'dots',
        type: 'circle',
        source: DOT_SOURCE,
        paint: {'circle-color': ownColor, 'circle-radius': 7, 'circle-stroke-color': 'white', 'circle-stroke-width': 3},
    } as const;
}
