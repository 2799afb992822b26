/*
 * Tests the month completion, the automatic slash, the cut after four digits and the reading of a
 * date without a slash.
 */
import {formatExpirationDate, readExpirationDate} from './expirationDate';

test.each([
    ['5', '05/'],
    ['13', '01/3'],
    ['00', '0'],
    ['1226', '12/26'],
    ['1345', '01/34'],
])('typing %s gives %s', (keys, shown) => {
    // "1345" goes through "1", "01/3" and "01/34", and the last key is cut.
    expect([...keys].reduce((text, key) => formatExpirationDate(text + key, text), '')).toBe(shown);
});

test('what is pasted is cut, and what is deleted stays away', () => {
    expect([formatExpirationDate('123456', ''), formatExpirationDate('05', '05/'), readExpirationDate('12345'), readExpirationDate('12/34')]).toEqual([
        ...['12/34', '05', '1234', '12/34'],
    ]);
});
