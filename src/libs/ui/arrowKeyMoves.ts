/** Rows, or a grid with `itemsPerRow` places in each row, that the arrow keys walk through. Index −1 is no place at all. */
export type ArrowKeyGrid = {
    maxIndex: number;
    isDisabled?: (index: number) => boolean;
    itemsPerRow?: number;
    /** From the last place on to the first, and back. */
    isCyclic?: boolean;
    allowNegativeIndexes?: boolean;
};

const isNeverDisabled = () => false;

export function getIndexAbove(
    currentIndex: number,
    {maxIndex, isDisabled = isNeverDisabled, itemsPerRow = 1, isCyclic = true, allowNegativeIndexes = false}: ArrowKeyGrid,
): number {
    const firstCandidate = currentIndex > 0 ? currentIndex - itemsPerRow : isCyclic ? maxIndex : -1;
    let candidate = firstCandidate;
    // In a wide grid the walk may never meet its first candidate again, so the steps are counted too.
    for (let steps = 0; isDisabled(candidate); steps += 1) {
        candidate -= itemsPerRow;
        if (candidate < 0) {
            if (!isCyclic) {
                return allowNegativeIndexes ? candidate : currentIndex;
            }
            candidate = maxIndex;
        }
        if (candidate === firstCandidate || steps > maxIndex) {
            return currentIndex;
        }
    }
    return candidate;
}

export function getIndexBelow(currentIndex: number, {maxIndex, isDisabled = isNeverDisabled, itemsPerRow = 1, isCyclic = true}: ArrowKeyGrid): number {
    const getNext = () => {
        if (currentIndex === -1) {
            return 0;
        }
        if (currentIndex < maxIndex) {
            return currentIndex + itemsPerRow;
        }
        return isCyclic ? 0 : maxIndex;
    };
    const step = currentIndex < 0 ? 1 : itemsPerRow;
    const next = getNext();
    if (next > maxIndex && !isCyclic) {
        return currentIndex;
    }
    const firstCandidate = next > maxIndex ? 0 : next;
    let candidate = firstCandidate;
    for (let steps = 0; isDisabled(candidate); steps += 1) {
        candidate += step;
        if (candidate > maxIndex) {
            if (!isCyclic) {
                return currentIndex;
            }
            candidate = 0;
        }
        if (candidate === firstCandidate || steps > maxIndex) {
            return currentIndex;
        }
    }
    return candidate;
}

/** One place to the right, or to the left with a direction of −1. */
export function getIndexBeside(currentIndex: number, direction: 1 | -1, {maxIndex, isDisabled = isNeverDisabled, isCyclic = true}: ArrowKeyGrid): number {
    const getNext = (index: number) => {
        const next = index + direction;
        if (next > maxIndex) {
            return isCyclic ? 0 : maxIndex;
        }
        if (next < 0) {
            return isCyclic ? maxIndex : 0;
        }
        return next;
    };
    const firstCandidate = getNext(currentIndex);
    let candidate = firstCandidate;
    while (isDisabled(candidate)) {
        const next = getNext(candidate);
        if (next === firstCandidate || next === candidate) {
            return currentIndex;
        }
        candidate = next;
    }
    return candidate;
}
