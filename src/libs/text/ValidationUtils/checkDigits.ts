/** Digits times their weights, added up. A character that is no digit, or a digit too few, gives no number. */
export const addWeighted = (digits: string, weights: readonly number[]): number =>
    weights.reduce((sum, weight, index) => sum + weight * Number(digits[index] ?? Number.NaN), 0);

/** Luhn's sum, which ends the numbers of cards and of many registers. */
export function hasLuhnCheckDigit(digits: string): boolean {
    const sum = [...digits].reduceRight((total, digit, index) => {
        const isDoubled = (digits.length - index) % 2 === 0;
        const value = Number(digit) * (isDoubled ? 2 : 1);
        return total + (value > 9 ? value - 9 : value);
    }, 0);
    return /^\d+$/.test(digits) && sum % 10 === 0;
}
