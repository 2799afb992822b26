type Compare<Item> = (first: Item, second: Item) => number;

/** How many items of a sorted list come before the given one. */
function countBefore<Item>(sorted: readonly Item[], item: Item, compare: Compare<Item>): number {
    let [low, high] = [0, sorted.length];
    while (low < high) {
        const middle = (low + high) >> 1;
        if (compare(sorted[middle] as Item, item) <= 0) {
            low = middle + 1;
        } else {
            high = middle;
        }
    }
    return low;
}

/** Two lists, each in its order already, as one. Best when the second is the shorter one: each of its items costs a dozen questions, the others none. */
export function mergeSorted<Item>(sorted: readonly Item[], added: readonly Item[], compare: Compare<Item>): Item[] {
    const merged: Item[] = [];
    let taken = 0;
    for (const item of added) {
        for (const place = countBefore(sorted, item, compare); taken < place; taken++) {
            merged.push(sorted[taken] as Item);
        }
        merged.push(item);
    }
    return merged.concat(sorted.slice(taken));
}

/** All numbers from here on have as many digits, so equal keys keep their order. */
const FIRST_PLACE = 1_000_000;

/** Sorts by plain text, as `<` compares it. The engine does that by itself, many times quicker than it calls a function for each pair. */
export function sortByKey<Item>(items: readonly Item[], getKey: (item: Item) => string): Item[] {
    return items
        .map((item, index) => `${getKey(item)}\n${FIRST_PLACE + index}`)
        .sort()
        .map((key) => items[Number(key.slice(key.lastIndexOf('\n') + 1)) - FIRST_PLACE] as Item);
}

/**
 * Sorts as `compare` has it, and asks it little: on phones each question is slow, and their engine asks as many where a list is in order already.
 * The engine's own order of texts comes close and needs no question. What lies wrong after it, such as names with accents, is put in its place.
 */
export function sortByText<Item>(items: readonly Item[], getText: (item: Item) => string, compare: Compare<Item>): Item[] {
    const inOrder: Item[] = [];
    const others: Item[] = [];
    for (const item of sortByKey(items, (entry) => getText(entry).toLowerCase())) {
        const last = inOrder.at(-1);
        (last !== undefined && compare(last, item) > 0 ? others : inOrder).push(item);
    }
    return others.length > 0 ? mergeSorted(inOrder, others.sort(compare), compare) : inOrder;
}
