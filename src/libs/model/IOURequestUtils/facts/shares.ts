import {getSmallestStoredAmount} from '@/common/currency';
import {roundQuotient} from '@/common/exactMath';
import {clamp} from '@/common/NumberUtils';
import type {Maybe} from '@/types';

/** Percentages have one decimal, so they are counted in tenths. */
const WHOLE_IN_TENTHS = 1000;

/**
 * One share of a total that is divided evenly, in amounts that the currency can pay. Exactly one share of a split takes the remainder.
 *
 * @param numberOfOthers the number of shares less one
 */
export function calculateAmount(numberOfOthers: number, total: number, currency: string, takesRemainder = false, shouldTruncate = false): number {
    const step = getSmallestStoredAmount(currency);
    const share = roundQuotient([total], [step, numberOfOthers + 1], shouldTruncate ? 'towardsZero' : 'halfUp') * step;
    return takesRemainder ? total - share * numberOfOthers : share;
}

/** With one decimal. When the amounts make up the total, the last of the largest takes what is missing to 100. */
export function calculateSplitPercentagesFromAmounts(amounts: ReadonlyArray<Maybe<number>>, total: number): number[] {
    const sizes = amounts.map((amount) => Math.abs(amount ?? 0));
    const tenths = sizes.map((size) => roundQuotient([size, WHOLE_IN_TENTHS], [Math.abs(total)], 'towardsZero'));
    const sumOf = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0);
    const missing = total !== 0 && sumOf(sizes) === Math.abs(total) ? WHOLE_IN_TENTHS - sumOf(tenths) : 0;
    const largest = sizes.lastIndexOf(Math.max(...sizes));
    return tenths.map((part, index) => (index === largest ? part + missing : part) / 10);
}

export function calculateSplitAmountFromPercentage(total: number, percentage: number): number {
    return roundQuotient([total, clamp(percentage, 0, 100)], [100]);
}
