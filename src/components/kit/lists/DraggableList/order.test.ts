/*
 * Checks how a list is rearranged and where a dragged row lands for given row heights and pointer
 * distances.
 */
import {getTargetIndex, moveItem} from './order';

test.each([
    [0, 2, 'bcad'],
    [3, 0, 'dabc'],
    [1, 1, 'abcd'],
])('moves an item from %i to %i', (from, to, expected) => {
    expect(moveItem([...'abcd'], from, to).join('')).toBe(expected);
});

describe('a dragged row lands', () => {
    // From row 0 the next middles lie at 20, at 40 + 50 = 90 and at 140 + 20 = 160, so 89 and 90
    // fall on either side of the high row's middle.
    const heights = [40, 40, 100, 40];
    test.each([
        ['where it was after a small move', 0, 19, 0],
        ['behind a neighbour once its middle is passed', 0, 20, 1],
        ['only past half of a high row', 0, 89, 1],
        ['behind that too', 0, 90, 2],
        ['at the end at most', 0, 5000, 3],
        ['at the front at most', 3, -5000, 0],
    ])('%s', (_name, from, distance, expected) => {
        expect(getTargetIndex(heights, from, distance)).toBe(expected);
    });

    test('before a row that stays where it is', () => {
        expect(getTargetIndex(heights, 3, -5000, (index) => index === 1)).toBe(2);
    });
});
