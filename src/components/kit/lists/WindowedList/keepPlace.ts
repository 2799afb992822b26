import {findIndexAt} from './lengths';

export type Layout<Item> = {data: readonly Item[]; offsets: Float64Array};

/** One of them may be the very entry that has moved. The other two outvote it. */
const WITNESSES = 3;

/** How far the entries at a position have been pushed by a change above them. */
export function getShiftAt<Item>(position: number, before: Layout<Item>, after: Layout<Item>, getKey: (item: Item, index: number) => string): number {
    const first = findIndexAt(before.offsets, position);
    const shifts = before.data.slice(first, first + WITNESSES).flatMap((item, place) => {
        const key = getKey(item, first + place);
        const index = after.data.findIndex((other, otherIndex) => getKey(other, otherIndex) === key);
        return index < 0 ? [] : [(after.offsets[index] ?? 0) - (before.offsets[first + place] ?? 0)];
    });
    return shifts.sort((left, right) => left - right)[Math.floor(shifts.length / 2)] ?? 0;
}
