/** Heights of the entries that have been on screen, and the height to expect of the others. */
export type Lengths = {
    byKey: ReadonlyMap<string, number>;
    /** Entries of one kind are usually of one height. */
    byKind: ReadonlyMap<string, number>;
};

export type Measured = {key: string; kind: string; length: number};

export const NO_LENGTHS: Lengths = {byKey: new Map(), byKind: new Map()};

/** The same table when nothing new was learned, so that nothing is drawn again. */
export function addMeasured(lengths: Lengths, measured: readonly Measured[]): Lengths {
    const byKind = new Map(lengths.byKind);
    for (const {kind, length} of measured) {
        if (!byKind.has(kind)) {
            byKind.set(kind, length);
        }
    }
    const surprises = measured.filter(({key, kind, length}) => Math.abs((lengths.byKey.get(key) ?? byKind.get(kind) ?? 0) - length) >= 1);
    if (surprises.length === 0 && byKind.size === lengths.byKind.size) {
        return lengths;
    }
    const byKey = surprises.length > 0 ? new Map(lengths.byKey) : lengths.byKey;
    for (const {key, length} of surprises) {
        (byKey as Map<string, number>).set(key, length);
    }
    return {byKey, byKind};
}

/** Where each entry begins, and at last where the list ends. */
export function getOffsets<Item>(data: readonly Item[], getLength: (item: Item, index: number) => number): Float64Array {
    const offsets = new Float64Array(data.length + 1);
    let offset = 0;
    // A plain loop: this runs over thousands of entries after every key in the search field.
    for (let index = 0; index < data.length; index += 1) {
        offset += getLength(data[index] as Item, index);
        offsets[index + 1] = offset;
    }
    return offsets;
}

/** The entry that covers a position. */
export function findIndexAt(offsets: Float64Array, position: number): number {
    let low = 0;
    let high = Math.max(offsets.length - 2, 0);
    while (low < high) {
        const middle = Math.ceil((low + high) / 2);
        if ((offsets[middle] ?? 0) <= position) {
            low = middle;
        } else {
            high = middle - 1;
        }
    }
    return low;
}
