import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import type {Maybe, SplitShare} from '@/types';
import {calculateAmount} from './shares';

export function sumAmounts(parts: ReadonlyArray<Maybe<{amount?: number}>>): number {
    return parts.reduce((sum, part) => sum + (part?.amount ?? 0), 0);
}

/** Even shares. The first takes the remainder; where rounding up would leave it less than nothing, the others are rounded down. */
export function divideEvenly(total: number, count: number, currency: string): number[] {
    const shouldTruncate = calculateAmount(count - 1, total, currency, true) * total < 0;
    return Array.from({length: count}, (_, index) => calculateAmount(count - 1, total, currency, index === 0, shouldTruncate));
}

/** What falls to each part of a whole, such as its tax. Running sums are rounded, so parts that make up the whole get all of it. */
export function apportion(amount: number, parts: readonly number[], whole: number, currency: string): number[] {
    const step = getSmallestStoredAmount(currency);
    let covered = 0;
    let given = 0;
    return parts.map((part) => {
        const before = given;
        covered += part;
        given = covered === whole && whole !== 0 ? amount : roundQuotient([amount, covered], [whole, step]) * step;
        return given - before;
    });
}

/**
 * The amounts of a bill, in the order of its shares. Shares that add up are taken as they are. Otherwise the typed ones stay and the others
 * divide the rest. Nothing when that cannot make up the total.
 */
export function settleShares(total: number, shares: ReadonlyArray<Maybe<SplitShare>>, currency: string): number[] | undefined {
    if (shares.every(Boolean) && sumAmounts(shares) === total) {
        return shares.map((share) => share?.amount ?? 0);
    }
    const typed = shares.filter((share) => share?.isModified);
    const rest = total - sumAmounts(typed);
    if (typed.length === shares.length || rest * total < 0) {
        return undefined;
    }
    const even = divideEvenly(rest, shares.length - typed.length, currency);
    return shares.map((share) => (share?.isModified ? share.amount : (even.shift() ?? 0)));
}
