/*
 * Checks how places end up in a view. The first test takes routes through unwrap, getBounds,
 * fitViewport, project and toScreen, and the second starts from no places at all.
 */
import type {Coordinate} from '@/platform/maps';
import {fitViewport, getBounds, project, toScreen, unwrap} from './geometry';

test.each<[string, Coordinate[]]>([
    [
        'a town',
        [
            [-74, 40.7],
            [-73.97, 40.77],
        ],
    ],
    [
        'one place twice',
        [
            [12.5, 41.9],
            [12.5, 41.9],
        ],
    ],
    [
        'the pole',
        [
            [0, 90],
            [10, 80],
        ],
    ],
    [
        'the date line',
        [
            [179.9, -16.8],
            [-179.9, -16.7],
        ],
    ],
])('a route at %s lies inside the margins, and is not seen from space', (_name, places) => {
    const route = unwrap(places);
    const viewport = fitViewport(getBounds(route), {width: 300, height: 200}, 40);
    // Half of 300 less the margin of 40 leaves 110 on either side of the middle, and half of 200
    // less 40 leaves 60. The extra 0.1 allows for rounding.
    for (const [x, y] of route.map((place) => toScreen(project(place), viewport))) {
        expect(Math.abs(x - 150)).toBeLessThan(110.1);
        expect(Math.abs(y - 100)).toBeLessThan(60.1);
    }
    expect(viewport.metersPerPoint).toBeLessThan(10_000);
});

test('without any place the view is filled by a part of the world, from south to north', () => {
    const size = {width: 300, height: 400};
    // Bounds without places have no width, so the height alone sets the scale. With a padding of
    // 0, their ends must meet the edges of the view.
    const viewport = fitViewport(getBounds([]), size, 0);
    const [, , longitude] = getBounds([]);
    const [[x, top], [, bottom]] = [toScreen(project([longitude, 68]), viewport), toScreen(project([longitude, -45]), viewport)];
    expect(x).toBeCloseTo(size.width / 2);
    expect(top).toBeCloseTo(0);
    expect(bottom).toBeCloseTo(size.height);
});
