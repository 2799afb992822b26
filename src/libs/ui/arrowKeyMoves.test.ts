/*
 * Checks by numbers where the arrow keys lead in lists and grids, with disabled places, with ends
 * that wrap and with ends that stop.
 */
import {type ArrowKeyGrid, getIndexAbove, getIndexBelow, getIndexBeside} from './arrowKeyMoves';

const without = (...disabled: number[]) => ({isDisabled: (index: number) => disabled.includes(index)});
/**
 * Moves wrap unless told otherwise, so a list with ends has to say so.
 */
const ends = {isCyclic: false};

describe('moves of the arrow keys', () => {
    // Each row ends with the index expected above, then below. For the grid that wraps to a
    // disabled place, down from 3 tries 5, which is past 4, so it starts at 0, finds that disabled
    // and steps by two to 2.
    test.each<[string, number, ArrowKeyGrid, number, number]>([
        ['in the middle of a list', 2, {maxIndex: 4}, 1, 3],
        ['from the ends around', 0, {maxIndex: 4}, 4, 1],
        ['from no place at all', -1, {maxIndex: 4}, 4, 0],
        ['over disabled rows', 2, {maxIndex: 4, ...without(1, 3)}, 0, 4],
        ['over disabled rows and around the end', 3, {maxIndex: 4, ...without(4, 0)}, 2, 1],
        ['where every row is disabled', 1, {maxIndex: 2, ...without(0, 1, 2)}, 1, 1],
        ['at the first row of a list with ends', 0, {maxIndex: 4, ...ends}, -1, 1],
        ['at the last row of a list with ends', 4, {maxIndex: 4, ...ends}, 3, 4],
        ['towards disabled ends', 1, {maxIndex: 2, ...ends, ...without(0, 2)}, 1, 1],
        ['towards disabled ends that may be left', 1, {maxIndex: 2, ...ends, ...without(0, 2), allowNegativeIndexes: true}, -1, 1],
        ['in a grid', 9, {maxIndex: 15, itemsPerRow: 4}, 5, 13],
        ['in a grid, around the end to a disabled place', 3, {maxIndex: 4, itemsPerRow: 2, ...without(0)}, 1, 2],
        ['in a grid where no column is free', 2, {maxIndex: 5, itemsPerRow: 2, ...without(0, 1, 3, 4, 5)}, 2, 2],
    ])('%s', (_name, index, grid, above, below) => {
        expect([getIndexAbove(index, grid), getIndexBelow(index, grid)]).toEqual([above, below]);
    });

    test('left and right go over disabled places and around the ends', () => {
        const grid = {maxIndex: 3, ...without(2)};
        // Place 2 is skipped both ways: 1 leads right to 3, and 3 leads left to 1.
        expect([getIndexBeside(1, 1, grid), getIndexBeside(3, 1, grid), getIndexBeside(3, -1, grid), getIndexBeside(0, -1, grid)]).toEqual([3, 0, 1, 3]);
        // Without wrapping, a press at either end stays there.
        expect([getIndexBeside(3, 1, {...grid, ...ends}), getIndexBeside(0, -1, {...grid, ...ends})]).toEqual([3, 0]);
    });
});
