/*
 * Finds room for the names of stops on a map, using estimated sizes instead of measured text.
 * Markers and covered areas are taken from the start, and each label that finds a place is added
 * to them. An earlier stop therefore wins over a later one. The result keeps one entry per stop,
 * so its indexes match those of the stops.
 */
import {clamp} from '@/common/NumberUtils';
import type {Point, Size} from './geometry';

export type Box = Size & {left: number; top: number};

export const LABEL_HEIGHT = 22;
const LONGEST_LABEL = 170;
const LETTER_WIDTH = 7;
const LABEL_PADDING = 18;
const MARKER_RADIUS = 12;
const PIN_HEIGHT = 36;
const EDGE = 6;

export const overlap = (one: Box, other: Box) =>
    one.left < other.left + other.width && other.left < one.left + one.width && one.top < other.top + other.height && other.top < one.top + one.height;

/**
 * Where each stop's name stands: on the side that points away from the route. One that would cover another, a marker or what else lies on the map has no
 * place.
 */
export function placeLabels(
    stops: ReadonlyArray<{name: string; point: Point; isPin: boolean}>,
    view: Size,
    covered: readonly Box[] = [],
): Array<Box | undefined> {
    const markers = stops.map(({point: [x, y], isPin}): Box => {
        // A pin at y 100 reaches from 64 to 112, a round marker from 88 to 112.
        const top = y - (isPin ? PIN_HEIGHT : MARKER_RADIUS);
        return {left: x - MARKER_RADIUS, top, width: 2 * MARKER_RADIUS, height: y + MARKER_RADIUS - top};
    });
    const taken = [...markers, ...covered];
    return stops.map(({name, point: [x, y]}, index) => {
        const width = Math.min(LONGEST_LABEL, name.length * LETTER_WIDTH + LABEL_PADDING);
        const left = clamp(x - width / 2, EDGE, view.width - width - EDGE);
        const tops = [y + MARKER_RADIUS + 2, (markers[index]?.top ?? y) - LABEL_HEIGHT - 2];
        // On the screen y grows downwards, so a positive pull means that the neighbours lie mostly
        // below, and the place above is tried first. A missing neighbour adds 0.
        const pull = [stops[index - 1], stops[index + 1]].reduce((sum, neighbour) => sum + Math.sign((neighbour?.point[1] ?? y) - y), 0);
        const box = (pull > 0 ? tops.reverse() : tops)
            .map((top) => ({left, top, width, height: LABEL_HEIGHT}))
            .find((place) => place.top >= 0 && place.top + LABEL_HEIGHT <= view.height && !taken.some((other) => overlap(place, other)));
        if (box) {
            taken.push(box);
        }
        return box;
    });
}
