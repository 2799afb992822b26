/** The list with one item moved. */
export function moveItem<Item>(items: readonly Item[], from: number, to: number): Item[] {
    const others = items.filter((_, index) => index !== from);
    return [...others.slice(0, to), ...items.slice(from, from + 1), ...others.slice(to)];
}

/**
 * Where a dragged row lands: it takes the place of each neighbour whose middle its own edge has passed.
 * It stops before rows that don't move.
 */
export function getTargetIndex(heights: readonly number[], from: number, distance: number, isFixed: (index: number) => boolean = () => false): number {
    const direction = Math.sign(distance);
    let target = from;
    let passedHeight = 0;
    for (let index = from + direction; direction !== 0 && index >= 0 && index < heights.length && !isFixed(index); index += direction) {
        const height = heights[index] ?? 0;
        if (Math.abs(distance) < passedHeight + height / 2) {
            break;
        }
        passedHeight += height;
        target = index;
    }
    return target;
}
