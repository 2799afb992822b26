import {feature} from 'topojson-client';
import type {GeometryCollection, Topology} from 'topojson-specification';
import type {Coordinate} from './types';

/** The closed lines around pieces of land, out of an atlas as its package has it. */
export function readOutlines(atlas: unknown, layer: string): Coordinate[][] {
    // The compiler reads the package's files as plain lists of numbers.
    const topology = atlas as Topology<Record<string, GeometryCollection>>;
    const shapes = topology.objects[layer];
    return (shapes ? feature(topology, shapes).features : [])
        .flatMap(({geometry}) => {
            if (geometry.type === 'MultiPolygon') {
                return geometry.coordinates.flat();
            }
            return geometry.type === 'Polygon' ? geometry.coordinates : [];
        })
        .map((ring) => ring.map(([longitude = 0, latitude = 0]): Coordinate => [longitude, latitude]));
}
