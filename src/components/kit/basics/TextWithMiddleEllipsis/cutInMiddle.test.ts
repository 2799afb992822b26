/*
 * Checks the cut with a ruler of 10 per character: a room of 200 holds 9 characters, the ellipsis
 * and 10 more.
 */
import {cutInMiddle} from './cutInMiddle';

const getWidth = (text: string) => text.length * 10;

test.each([
    ['taxi.png', 80, 'taxi.png'],
    ['receipt-of-the-hotel-in-march.pdf', 200, 'receipt-o…-march.pdf'],
    ['receipt of the hotel in march.pdf', 190, 'receipt… march.pdf'],
    ['receipt-of-the-hotel-in-march.pdf', 20, '…-march.pdf'],
])('"%s" in a place of %i', (text, room, shown) => {
    expect(cutInMiddle(text, room, getWidth)).toBe(shown);
});
