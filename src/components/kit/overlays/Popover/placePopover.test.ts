import {computeHorizontalShift, computeVerticalShift} from './computeShift';
import {placePopover} from './placePopover';

jest.mock('@/styles', () => ({StyleVariables: {gutterWidth: 20}}));

test.each([
    ['sticks out on the left', 7, 100, 12],
    ['sticks out on the right', 331, 100, -52],
    ['just fits', 20, 360, 0],
    ['sticks out on both sides', 10, 500, 12],
])('a panel that %s moves', (_name, left, width, shift) => {
    expect(computeHorizontalShift(left, width, 400)).toBe(shift);
});

test.each([
    ['above, without another side', -29, false, 28],
    ['above, goes below its anchor', -29, true, 240],
    ['below, without another side', 700, false, -100],
    ['below, goes above its anchor', 700, true, -240],
    ['nowhere', 100, true, 0],
])('a panel that sticks out %s', (_name, top, canSwitch, shift) => {
    expect(computeVerticalShift(top, 200, 800, 40, canSwitch)).toBe(shift);
});

test('a panel stays in the window when the rounded shift would leave it', () => {
    const place = placePopover({
        position: {horizontal: 390, vertical: 703},
        alignment: {horizontal: 'left', vertical: 'top'},
        size: {width: 240, height: 190},
        window: {width: 400, height: 800},
        anchorHeight: 40,
        shouldSwitchSides: false,
    });
    expect(place.left + 240).toBeLessThanOrEqual(400);
    expect(place.top + 190).toBeLessThanOrEqual(800);
});

test('on the other side of its anchor a panel keeps the same distance', () => {
    const size = {width: 200, height: 300};
    // The anchor reaches from 700 to 740.
    const {top} = placePopover({
        position: {horizontal: 100, vertical: 748},
        alignment: {horizontal: 'left', vertical: 'top'},
        size,
        window: {width: 1000, height: 800},
        anchorHeight: 40,
        shouldSwitchSides: true,
    });
    expect(top + size.height).toBe(692);
});
