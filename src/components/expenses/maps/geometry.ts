import {clamp} from '@/common/NumberUtils';
import type {Bounds, Coordinate} from '@/platform/maps';

// Places are laid out as on every web map: the world is a square of side 1, with north at the top.

export type Point = [x: number, y: number];

export type Size = {width: number; height: number};

/** `scale` is the side of the world in points, `left` and `top` the corner of the view in that square. */
export type Viewport = Size & {scale: number; left: number; top: number; metersPerPoint: number};

const EQUATOR_METERS = 40_075_000;
const HIGHEST_LATITUDE = 85;
const [SOUTHERNMOST, NORTHERNMOST] = [-45, 68];
/** By which noon moves around the world. */
const MINUTES_PER_DEGREE = 4;

/** A single place is shown with about this much around it. */
const LEAST_METERS_PER_POINT = 4;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

export function project([longitude, latitude]: Coordinate): Point {
    const height = Math.asinh(Math.tan(toRadians(clamp(latitude, -HIGHEST_LATITUDE, HIGHEST_LATITUDE))));
    return [longitude / 360 + 0.5, 0.5 - height / (2 * Math.PI)];
}

/** Each place as near as can be to the one before, so that a line across the date line doesn't go round the world. */
export function unwrap(coordinates: readonly Coordinate[], from = coordinates[0]?.[0] ?? 0): Coordinate[] {
    let previous = from;
    return coordinates.map(([longitude, latitude]) => {
        previous = longitude - Math.round((longitude - previous) / 360) * 360;
        return [previous, latitude];
    });
}

/** The inhabited world from south to north, around the longitude of the device's clock. It has no width of its own, so the view takes what it has room for. */
function getOwnPartOfWorld(): Bounds {
    const longitude = -new Date().getTimezoneOffset() / MINUTES_PER_DEGREE;
    return [longitude, SOUTHERNMOST, longitude, NORTHERNMOST];
}

/** Around these places; without any, the part of the world where somebody is. */
export function getBounds(coordinates: readonly Coordinate[]): Bounds {
    const [first] = coordinates;
    if (!first) {
        return getOwnPartOfWorld();
    }
    return coordinates.reduce<Bounds>(
        ([west, south, east, north], [x, y]) => [Math.min(west, x), Math.min(south, y), Math.max(east, x), Math.max(north, y)],
        [...first, ...first],
    );
}

export function fitViewport([west, south, east, north]: Bounds, {width, height}: Size, padding: number): Viewport {
    const [[left, top], [right, bottom]] = [project([west, north]), project([east, south])];
    const worldMeters = EQUATOR_METERS * Math.cos(toRadians(clamp((south + north) / 2, -HIGHEST_LATITUDE, HIGHEST_LATITUDE)));
    const stretch = (room: number, length: number) => Math.max(room - 2 * padding, room / 3) / length;
    const scale = Math.min(stretch(width, right - left), stretch(height, bottom - top), worldMeters / LEAST_METERS_PER_POINT);
    return {width, height, scale, left: (left + right - width / scale) / 2, top: (top + bottom - height / scale) / 2, metersPerPoint: worldMeters / scale};
}

export const toScreen = ([x, y]: Point, {scale, left, top}: Viewport): Point => [(x - left) * scale, (y - top) * scale];

export const toPath = (points: readonly Point[]) => points.map(([x, y], index) => `${index ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('');

/** How far outside the view an outline is cut off. */
const MARGIN = 8;

/** The land in view as one path. What lies outside is pressed against the edge, where it takes few points. */
export function drawOutlines(outlines: readonly Point[][], viewport: Viewport): string {
    const {width, height} = viewport;
    const getSide = ([x, y]: Point) => `${x < 0 ? 'w' : ''}${x > width ? 'e' : ''}${y < 0 ? 'n' : ''}${y > height ? 's' : ''}`;
    const draw = (outline: readonly Point[], worldsAside: number) => {
        const points = outline.map(([x, y]) => toScreen([x + worldsAside, y], viewport));
        const sides = points.map(getSide);
        if (['w', 'e', 'n', 's'].some((side) => sides.every((own) => own.includes(side)))) {
            return '';
        }
        const kept = points.flatMap(([x, y], index): Point[] => {
            const neighbours = [sides.at(index - 1), sides[(index + 1) % sides.length]];
            if (!sides[index] || neighbours.includes('')) {
                return [[x, y]];
            }
            return neighbours.every((side) => side === sides[index]) ? [] : [[clamp(x, -MARGIN, width + MARGIN), clamp(y, -MARGIN, height + MARGIN)]];
        });
        return `${toPath(kept)}Z`;
    };
    const worlds = [0, ...(viewport.left < 0.05 ? [-1] : []), ...(viewport.left + width / viewport.scale > 0.95 ? [1] : [])];
    return worlds.flatMap((aside) => outlines.map((outline) => draw(outline, aside))).join('');
}

/** The largest of 1, 2 or 5 times a power of ten that is no more than this. */
export function roundDownNicely(value: number): number {
    const power = 10 ** Math.floor(Math.log10(value));
    return Number((([5, 2].find((step) => step * power <= value) ?? 1) * power).toPrecision(1));
}
