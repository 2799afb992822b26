/*
 * Checks where the field and the bar of a phone go after a scroll, with undefined for staying.
 */
import {getTopBarMove} from './topBarMove';

test.each([
    ['rests over a short list', -30, {y: 80, previousY: 40, contentHeight: 700}, {offset: 0, isAnimated: false}],
    ['stays near the top', 0, {y: 8, previousY: 2}, undefined],
    ['goes with the rows', -10, {y: 60, previousY: 40}, {offset: -30, isAnimated: false}],
    ['goes no further than out of sight', -10, {y: 900, previousY: 40}, {offset: -104, isAnimated: false}],
    ['returns as a whole', -104, {y: 890, previousY: 900}, {offset: 0, isAnimated: true}],
    ['stays away when the list bounces back from its end', -104, {y: 2400, previousY: 2420}, undefined],
])('the field and the bar of a phone: %s', (_name, offset, scroll, move) => {
    // A case overrides these heights only where it names them. The bounce has 2400 + 600 = 3000,
    // which is not below 3000 - 10.
    expect(getTopBarMove(offset, {contentHeight: 3000, visibleHeight: 600, windowHeight: 800, ...scroll})).toEqual(move);
});
