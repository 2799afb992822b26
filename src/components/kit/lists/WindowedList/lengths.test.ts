/*
 * Pins down the arithmetic below the windowed list: which measured heights are stored, and which
 * entry a scroll position belongs to.
 */
import {addMeasured, findIndexAt, getOffsets, NO_LENGTHS} from './lengths';

test('the first row of a kind tells the height of the others, and only the odd ones are remembered', () => {
    // The 52 of 'a' becomes the height of the kind. 'b' is only 0.4 away, less than the tolerance
    // of 1, while 'c' is 38 away and gets an entry of its own.
    const first = addMeasured(NO_LENGTHS, [
        {key: 'a', kind: 'row', length: 52},
        {key: 'b', kind: 'row', length: 52.4},
        {key: 'c', kind: 'row', length: 90},
    ]);
    expect([...first.byKind]).toEqual([['row', 52]]);
    expect([...first.byKey]).toEqual([['c', 90]]);
    // The same heights again change nothing, so that the list is not drawn again.
    expect(addMeasured(first, [{key: 'c', kind: 'row', length: 90}])).toBe(first);
});

test('positions lead to the entry that covers them', () => {
    const offsets = getOffsets([10, 20, 30], (length) => length);
    // Three entries give four offsets, the last being the end of the list.
    expect([...offsets]).toEqual([0, 10, 30, 60]);
    // An entry begins at its own offset, so 10 already belongs to entry 1. Positions outside the
    // list go to the nearest end.
    expect([-5, 0, 9, 10, 29, 30, 999].map((position) => findIndexAt(offsets, position))).toEqual([0, 0, 0, 1, 1, 2, 2]);
    expect(
        findIndexAt(
            getOffsets([], () => 1),
            5,
        ),
    ).toBe(0);
});
