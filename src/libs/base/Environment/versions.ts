/**
 * Decides which of two version texts is newer. Both are split into three numbers and the parts of
 * a suffix; the numbers decide first, and the suffixes only when those are equal.
 */
const VERSION = /^v?(\d+)\.(\d+)\.(\d+)(?:-([0-9A-Za-z.-]+))?(?:\+.*)?$/;

function read(version: string): {numbers: number[]; prerelease: string[]} {
    const found = VERSION.exec(version.trim());
    if (!found) {
        throw new Error(`"${version}" is no version. Versions look like "1.2.3" or "1.2.3-4".`);
    }
    // "v1.2.2+17" gives the numbers 1, 2, 2 and no suffix parts, as what follows the "+" is not
    // captured.
    return {numbers: found.slice(1, 4).map(Number), prerelease: found[4]?.split('.') ?? []};
}

function comparePart(a: string | undefined, b: string | undefined): number {
    if (a === undefined || b === undefined) {
        // A missing part counts as lower: 4.1 against 4 gives 1 - 0 = 1 at the second part.
        return Number(b === undefined) - Number(a === undefined);
    }
    const isANumber = /^\d+$/.test(a);
    const isBNumber = /^\d+$/.test(b);
    if (isANumber && isBNumber) {
        return Number(a) - Number(b);
    }
    if (isANumber !== isBNumber) {
        return isANumber ? -1 : 1;
    }
    return Number(a > b) - Number(a < b);
}

/** Compares by the rules of semantic versions: 1.2.3-4 comes before 1.2.3, and 1.2.9 before 1.2.10. */
export function isNewerVersion(version: string, other: string): boolean {
    const a = read(version);
    const b = read(other);
    for (const [index, number] of a.numbers.entries()) {
        const difference = number - (b.numbers[index] ?? 0);
        if (difference) {
            return difference > 0;
        }
    }
    // Here the numbers are equal. A version without a suffix wins only over one that has it; two
    // without are equal, so the answer is false.
    if (!a.prerelease.length || !b.prerelease.length) {
        return !a.prerelease.length && b.prerelease.length > 0;
    }
    for (let index = 0; index < Math.max(a.prerelease.length, b.prerelease.length); index++) {
        const difference = comparePart(a.prerelease[index], b.prerelease[index]);
        if (difference) {
            return difference > 0;
        }
    }
    return false;
}
