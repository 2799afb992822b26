/*
 * Checks that spellings of a bank's name lead to the right key, that unknown and empty names lead
 * to none, and that a sign stays the same object between calls.
 */
import {CONST} from '@/CONST';
import {getBankIconAsset, getBankNameKey} from './bankSigns';

const BANK = CONST.BANK_NAMES;

test.each([
    ['bankofamerica', BANK.BANK_OF_AMERICA],
    ['Bank of America, N.A.', BANK.BANK_OF_AMERICA],
    ['U.S. Bank', BANK.US_BANK],
    ['USAA', BANK.USAA],
    ['BB&T', BANK.BB_T],
    ['Harbour Bank', undefined],
    ['', undefined],
])('the sign of %j is found', (bankName, key) => {
    expect(getBankNameKey(bankName)).toBe(key);
    // A new one at each look would be drawn anew.
    expect(getBankIconAsset(key ?? '', false)).toBe(getBankIconAsset(key ?? '', false));
    // Cards must have a sign for exactly the banks that are known.
    expect(!!getBankIconAsset(key ?? '', true)).toBe(!!key);
});
