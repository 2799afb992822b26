/*
 * Checks company and tax numbers by country, with samples that satisfy their check digits and near
 * misses that do not. The tax samples are tried twice, as they stand and with one digit changed by
 * misspell, so a check that looked at the shape alone would fail here.
 */
import {isValidABN, isValidACN, isValidRegistrationNumber, isValidTaxIDEINNumber} from './businessNumbers';

/** The same number with another digit, which a check digit has to tell. */
const misspell = (number: string) => number.replace(/^(\D*(?:\d\D*){2})(\d)/, (_all, start: string, digit: string) => `${start}${(Number(digit) + 1) % 10}`);

test.each([
    ['11 123 456 780', true],
    ['11_123_456_780', true],
    ['11 123 456 781', false],
    ['1112345678A', false],
    ['1112345678', false],
])('the Australian business number %s', (abn, isValid) => {
    // The weighted sum has to leave 10 when divided by 89: 11 123 456 780 gives 455 = 5 × 89 + 10.
    // With a final 1 the sum is 474 and leaves 29.
    expect(isValidABN(abn)).toBe(isValid);
});

test.each([
    ['123 456 780', true],
    ['000-000-019', true],
    ['123 456 781', false],
    ['12345678x', false],
])('the Australian company number %s', (acn, isValid) => {
    // The first eight digits of 123 456 780 add up to 120 when weighted. 10 - 0 is 10, which the
    // second remainder turns into the check digit 0; without that step this number would fail.
    expect(isValidACN(acn)).toBe(isValid);
});

// The prefix is not always the country's code: Greece is GR here and EL in its numbers. Several
// samples have no prefix at all.
test.each([
    ['AT', 'ATU14189108'],
    ['AU', '11 123 456 780'],
    ['AU', 'ABN 11 123 456 780'],
    ['BE', 'BE 0403.200.393'],
    ['BG', 'BG831919536'],
    ['CA', '119218725 RT 0001'],
    ['CY', 'CY10259033P'],
    ['CZ', 'CZ45274649'],
    ['DE', 'DE 129 273 398'],
    ['DK', '24256790'],
    ['EE', 'EE100594102'],
    ['ES', 'A-28015865'],
    ['FI', 'FI01120389'],
    ['FR', 'FR 40 303 265 045'],
    ['GB', 'GB 220 4302 31'],
    ['GR', 'EL094019245'],
    ['HR', 'HR27759560625'],
    ['HU', 'HU10537914'],
    ['IE', 'IE6388047V'],
    ['IT', '00743110157'],
    ['LT', 'LT212154314'],
    ['LU', 'LU26375245'],
    ['LV', 'LV40003032949'],
    ['MT', 'MT11679112'],
    ['NL', 'NL004495445B01'],
    ['PL', '774-00-01-454'],
    ['PT', 'PT500697256'],
    ['RO', 'RO1590082'],
    ['SE', 'SE556012579001'],
    ['SI', 'SI80267432'],
    ['SK', 'SK2020270780'],
])('a tax number of %s has to be copied right: %s', (country, number) => {
    // misspell raises the third digit by one and turns 9 into 0, so DE 129 273 398 becomes DE 120
    // 273 398. Letters and marks before it stay.
    expect([isValidTaxIDEINNumber(number, country), isValidTaxIDEINNumber(misspell(number), country)]).toEqual([true, false]);
});

test('a country outside the union has numbers of its own', () => {
    // For a country the app does not know, any number passes that is not empty once its marks are
    // gone, even a German one.
    expect(['DE129273398', '923 609 016 MVA', ''].map((number) => isValidTaxIDEINNumber(number, 'NO'))).toEqual([true, true, false]);
    // With no country chosen the number is checked as one of the European Union, and it then needs
    // its prefix to tell whose it is.
    expect(['DE129273398', '129273398'].map((number) => isValidTaxIDEINNumber(number, ''))).toEqual([true, false]);
    expect(['12-3456789', '07-3456789', '12-345678'].map((number) => isValidTaxIDEINNumber(number, 'US'))).toEqual([true, false, false]);
});

test.each([
    ['AT', 'FN 93363 z', true],
    ['AT', 'FN 93363 y', false],
    ['AU', 'ACN 123 456 780', true],
    ['BG', '831919536', true],
    ['CA', 'BC1234567', true],
    ['CA', '119218726', false],
    ['CZ', '452 74 649', true],
    ['CZ', '452 74 648', false],
    ['DE', 'HRB 12345 B', true],
    ['DE', 'GsR 123', true],
    ['DE', '12', false],
    ['EE', '10421629', true],
    ['FR', '303 265 045', true],
    ['FR', '303 265 046', false],
    ['GB', 'SC123456', true],
    ['GB', '1234', false],
    ['HR', '080000604', true],
    ['JP', 'anything', true],
    ['LT', '301844044', true],
    ['LT', '301844045', false],
    ['PL', '0000028860', true],
    ['PL', '610188202', false],
    ['RO', 'J40/8302/1997', true],
    ['SE', '556012-5790', true],
    ['SE', '556012-5791', false],
    ['SI', '5043611000', true],
    ['SI', '5043621000', false],
    ['US', '12-3456789', true],
    ['US', '00-0000000', false],
])('a company of %s registered as %s: %s', (country, number, isValid) => {
    // Marks are removed before the country's check, so J40/8302/1997 arrives as J4083021997. For
    // Australia the letters ACN go too, and the nine digits left fail as a business number but
    // pass as a company number. Japan has no check and takes any text.
    expect(isValidRegistrationNumber(number, country)).toBe(isValid);
});
