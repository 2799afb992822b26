/** Products and quotients of decimal numbers without the errors of floating point, where 1.005 times 100 is less than 100.5. */

type Fraction = {numerator: bigint; denominator: bigint};

/** `halfUp` takes -2.5 to -2 and `halfAway` to -3, so that a refund mirrors its expense. */
export type Rounding = 'halfAway' | 'halfUp' | 'towardsZero';

/** A number counts as the decimal that it is written as. What is no number counts as 0. */
function toFraction(value: number): Fraction {
    const [, whole = '0', decimals = '', exponent = '0'] = /^(-?\d+)(?:\.(\d+))?(?:e([+-]\d+))?$/.exec(String(value)) ?? [];
    const shift = Number(exponent) - decimals.length;
    const powerOfTen = (places: number) => BigInt(`1${'0'.repeat(Math.max(places, 0))}`);
    return {numerator: BigInt(whole + decimals) * powerOfTen(shift), denominator: powerOfTen(-shift)};
}

function multiply(factors: readonly number[]): Fraction {
    return factors
        .map(toFraction)
        .reduce((product, factor) => ({numerator: product.numerator * factor.numerator, denominator: product.denominator * factor.denominator}), toFraction(1));
}

/** The product of the factors over that of the divisors, rounded once to a whole number. 0 when a divisor is 0. */
export function roundQuotient(factors: readonly number[], divisors: readonly number[], rounding: Rounding = 'halfAway'): number {
    const above = multiply(factors);
    const below = multiply(divisors);
    const magnitudeOf = (value: bigint) => (value < 0n ? -value : value);
    const dividend = magnitudeOf(above.numerator * below.denominator);
    const divisor = magnitudeOf(above.denominator * below.numerator);
    if (divisor === 0n) {
        return 0;
    }
    const isNegative = above.numerator * below.numerator < 0n;
    const twiceTheRest = (dividend % divisor) * 2n;
    const goesAwayFromZero = rounding !== 'towardsZero' && (twiceTheRest > divisor || (twiceTheRest === divisor && (rounding === 'halfAway' || !isNegative)));
    const magnitude = dividend / divisor + (goesAwayFromZero ? 1n : 0n);
    return Number(isNegative ? -magnitude : magnitude);
}
