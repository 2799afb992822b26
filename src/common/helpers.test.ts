/*
 * Pins down the edge cases of the small helpers for card numbers, HTML, links, amounts and device
 * credentials. The cases are independent of each other, except that the credentials test stores,
 * refuses, reads and clears in one sequence on a shared store.
 */
import {DeviceCredentials} from './DeviceCredentials';
import {hasURL} from './hasURL';
import {NumberHelpers} from './NumberHelpers';
import {Str} from './Str';
import {hasSameLedgerraOrigin} from './url';

// Jest lifts this call above the imports, so the map has to be created within the factory. It
// stands in for the device's storage and gives null for a missing key.
jest.mock('@/platform/secretStorage', () => {
    const secrets = new Map<string, string>();
    return {
        readSecret: async (key: string) => secrets.get(key) ?? null,
        writeSecret: async (key: string, secret: string) => void secrets.set(key, secret),
        removeSecret: async (key: string) => void secrets.delete(key),
    };
});

test('card numbers are masked by their length, and compared through the mask', () => {
    expect(['12345', '1234567890123', '1234567890123456', '1'.repeat(21)].map(Str.maskPAN)).toEqual([
        'XXXXX',
        'XXXXXXXXX0123',
        '123456XXXXXX3456',
        'X'.repeat(21),
    ]);
    // An X on either side matches any character, so "X23X" fits "12XX". "1334" differs at an open
    // digit, and "123" in length.
    expect(['1234', 'X23X', '1334', '123'].map((text) => Str.maskedEquals('12XX', text))).toEqual([true, true, false, false]);
});

test('parts of a text are counted', () => {
    // "aa" occurs once in "aaa", or twice if overlaps count. An empty text fits at four places:
    // before each letter and at the end.
    expect([Str.occurences('aaa', 'aa'), Str.occurences('aaa', 'aa', true), Str.occurences('aaa', '')]).toEqual([1, 2, 4]);
});

test('HTML is encoded, decoded and stripped', () => {
    expect(Str.safeEscape(`&amp; <a> 'b'`)).toBe('&amp; &lt;a&gt; &#39;b&#39;');
    // Decoding happens once: `&amp;lt;` becomes `&lt;` and not "<". The tag stays as text.
    expect(Str.htmlDecode('<b>&eacute;&#x1F600;&amp;lt;')).toBe('<b>é😀&lt;');
    expect(Str.stripHTML('<a title=">">b</a> &lt;')).toBe('b &lt;');
});

test.each([
    ['Example.COM/Path?A', 'https://example.com/Path?A'],
    ['HTTP://example.com', 'http://example.com'],
    ['javascript://%0Aalert(1)', 'https://javascript://%0Aalert(1)'],
])('%s goes into a link as %s, and stays that', (url, sanitized) => {
    // The result goes in a second time, because an address that has been completed must not change
    // again.
    expect([Str.sanitizeURL(url), Str.sanitizeURL(sanitized)]).toEqual([sanitized, sanitized]);
});

test.each([
    ['https://www.ledgerra.com/inbox', true],
    ['https://ledgerra.com.example.com/inbox', false],
    ['http://ledgerra.com/inbox', false],
    ['ledgerra.com/inbox', false],
])('%s lies on the same site: %s', (url, isSame) => {
    expect(['https://ledgerra.com/', 'https://www.ledgerra.com/'].map((site) => hasSameLedgerraOrigin(url, site))).toEqual([isSame, isSame]);
});

test('addresses, files and amounts are recognised', () => {
    expect(['a.com/?b&c', 'http://localhost:80', 'a b.com', 'a', ''].map(Str.isValidURL)).toEqual([true, true, false, false, false]);
    expect(['Jo example.com', 'J.R. Smith'].map(hasURL)).toEqual([true, false]);
    expect(['Bill #2.PDF', 'https://a.com/b.pdf?c=d.png', 'pdf'].map(Str.isPDF)).toEqual([true, true, false]);
    // Amounts are in cents, and brackets mean a negative one. The case of 1.005 is there because
    // 1.005 * 100 is slightly below 100.5 in floating point, yet 101 is expected.
    expect(['$1,200.50', '($1.005)', '-3', ''].map((text) => Str.fromUSDToNumber(text, false))).toEqual([120_050, -101, -300, 0]);
});

test.each([
    [1234567.891, 2, '1,234,567.89'],
    [-0.001, 2, '0.00'],
    [-1234.5, 0, '-1,234'],
    [1.5e21, 0, '1,500,000,000,000,000,000,000'],
    [1e-7, 8, '0.00000010'],
])('%d with %i decimals is %s', (number, decimals, text) => {
    expect(NumberHelpers.number_format(number, decimals)).toBe(text);
});

test('letter codes and tax', () => {
    // There are 26 codes of one letter and 676 of two, so 702 is the first with three.
    expect([-1, 0, 25, 26, 701, 702].map(NumberHelpers.toBase26LetterCode)).toEqual(['', 'A', 'Z', 'AA', 'ZZ', 'AAA']);
    // The tax is already within the amount: 1100 holds 1000 and 10% of it.
    expect(['10%', ''].map((percentage) => NumberHelpers.tax.calculateTaxFromPercentage(1100, percentage))).toEqual([100, 0]);
});

test('a device keeps only a whole pair of credentials', async () => {
    const pair = DeviceCredentials.generateCredentials();
    expect(pair.partnerUserID).toMatch(/^ledgerra\.[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
    expect(DeviceCredentials.generateCredentials().partnerUserSecret).not.toBe(pair.partnerUserSecret);
    await DeviceCredentials.setCredentials(pair);
    // A refused pair must leave the stored one untouched, which the next line checks.
    await expect(DeviceCredentials.setCredentials({...pair, partnerUserSecret: ''})).rejects.toThrow('Invalid credential pair');
    expect(await DeviceCredentials.getCredentials()).toEqual(pair);
    await DeviceCredentials.clearCredentials();
    expect(await DeviceCredentials.getCredentials()).toBeUndefined();
});
