/*
 * Pins the arithmetic behind shared expenses with tables of inputs and expected results: dividing
 * a total, turning amounts into percentages and back, and moving a debt between two people. A last
 * table covers changing one level of a tag. The functions work on their arguments alone and return
 * new values, so the rows do not depend on each other and can share one report.
 */
import {anIOUReport} from '../../../../tests/builders';
import {updateIOUOwnerAndTotal} from './facts/balance';
import {insertTagIntoTransactionTagsString} from './facts/flow';
import {calculateAmount, calculateSplitAmountFromPercentage, calculateSplitPercentagesFromAmounts} from './facts/shares';

describe('even shares', () => {
    // With 1001 among 3, rounding gives 334 and leaves 1001 - 2 * 334 = 333; truncating gives 333
    // and leaves 335. The JPY row moves in steps of 100, so 100,000 becomes twice 33,300 and once
    // 33,400.
    test.each([
        // total, people, currency, truncating: each of the others, the one with the remainder
        [1000, 3, 'USD', false, 333, 334],
        [1001, 3, 'USD', false, 334, 333],
        [1001, 3, 'USD', true, 333, 335],
        [-1001, 3, 'USD', false, -334, -333],
        [-1001, 3, 'USD', true, -333, -335],
        [1001, 2, 'USD', false, 501, 500],
        [-1001, 2, 'USD', false, -500, -501],
        [57, 3, 'USD', true, 19, 19],
        [1, 4, 'USD', false, 0, 1],
        [-1, 4, 'USD', true, 0, -1],
        [0, 3, 'USD', false, 0, 0],
        [1001, 1, 'USD', false, 1001, 1001],
        [100_000, 3, 'JPY', false, 33_300, 33_400],
        [1000, 3, 'KWD', false, 333, 334],
    ])('%i among %i in %s, truncating %s: %i and %i', (total, people, currency, isTruncating, share, last) => {
        expect([false, true].map((takesRemainder) => calculateAmount(people - 1, total, currency, takesRemainder, isTruncating))).toEqual([share, last]);
    });

    // Each part is cut down to tenths of a per cent. Seven equal parts get 142 tenths each, 994
    // together, and the last takes the missing 6, hence 14.8. Amounts that fall short of the
    // total, as 700 of 1000, get no such top-up.
    test.each([
        [[333, 333, 334], 1000, [33.3, 33.3, 33.4]],
        [[1, 1, 1], 3, [33.3, 33.3, 33.4]],
        [[2, 1], 3, [66.7, 33.3]],
        [[29, 71], 100, [29, 71]],
        [Array(7).fill(100), 700, [...Array(6).fill(14.2), 14.8]],
        [[500, undefined, 200], 1000, [50, 0, 20]],
        [[-500, -500], -1000, [50, 50]],
        [[10, 20], 0, [0, 0]],
    ])('%j of %i are %j per cent', (amounts, total, percentages) => {
        expect(calculateSplitPercentagesFromAmounts(amounts, total)).toEqual(percentages);
    });

    // Halves go away from zero here, so -2.5 becomes -3, unlike the even shares above, where
    // -500.5 becomes -500. Percentages outside 0 to 100 are clamped first.
    test.each([
        [1001, 33.3, 333],
        [-1001, 33.3, -333],
        // 34.5 exactly, which floating point makes 34.49999999999999.
        [1500, 2.3, 35],
        [-5, 50, -3],
        [1000, 150, 1000],
        [1000, -5, 0],
        [-1, 10, 0],
    ])('of %i, %d per cent are %i', (total, percentage, amount) => {
        // toBe tells -0 from 0, so a tenth of -1 has to come out as plain zero.
        expect(calculateSplitAmountFromPercentage(total, percentage)).toBe(amount);
    });
});

describe('a debt between two people', () => {
    const [A, B] = [1, 2];
    const debt = anIOUReport({ownerAccountID: A, managerID: B, currency: 'USD', total: 500, unheldTotal: 500});

    // The expected values are owner, manager, total and unheld total. When B adds 800, 500 - 800 =
    // -300 swaps the two and flips both signs; on hold, the unheld 500 stays out of the sum and
    // turns into -500.
    test.each([
        ['the owner adds', A, 300, false, false, [A, B, 800, 800]],
        ['the other adds more than is owed', B, 800, false, false, [B, A, 300, 300]],
        ['the other evens it out', B, 500, false, false, [A, B, 0, 0]],
        ['the owner adds something on hold', A, 200, false, true, [A, B, 700, 500]],
        ['the owner deletes', A, 300, true, false, [A, B, 200, 200]],
        ['the other deletes', B, 300, true, false, [A, B, 800, 800]],
        ['the other turns it round with something on hold', B, 800, false, true, [B, A, 300, -500]],
    ])('%s', (_name, actor, amount, isDeleting, isHeld, expected) => {
        const after = updateIOUOwnerAndTotal(debt, actor, amount, 'USD', isDeleting, false, isHeld);
        expect([after.ownerAccountID, after.managerID, after.total, after.unheldTotal]).toEqual(expected);
    });

    test('another currency changes nothing until it has been converted', () => {
        // The very same object has to come back, not an equal copy.
        expect(updateIOUOwnerAndTotal(debt, A, 300, 'EUR')).toBe(debt);
        expect(updateIOUOwnerAndTotal(debt, A, 300, 'EUR', false, true).total).toBe(800);
    });
});

// Levels count from zero. Gaps inside are kept, empty levels at the end are dropped, and an
// escaped colon does not begin a new level.
test.each([
    ['A:B:C', 'X', 1, 'A:X:C'],
    ['A:B:C', '', 2, 'A:B'],
    ['A', 'C', 2, 'A::C'],
    ['A::C', '', 2, 'A'],
    ['9\\:30:B', 'X', 1, '9\\:30:X'],
])('%s with "%s" on level %i is %s', (tags, tag, level, expected) => {
    expect(insertTagIntoTransactionTagsString(tags, tag, level, true)).toBe(expected);
});
