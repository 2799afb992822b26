/*
 * Pins the order of versions, pair by pair, and the error for a text that can't be read.
 */
import {isNewerVersion} from './versions';

// Suffixes compare 10 over 9 as numbers, 4.1 over 4, and a word over a number.
test.each([
    ['1.2.10', '1.2.9', true],
    ['1.2.3', '1.2.3', false],
    ['2.0.0', '10.0.0', false],
    ['1.2.3', '1.2.3-4', true],
    ['1.2.3-4', '1.2.3', false],
    ['1.2.3-10', '1.2.3-9', true],
    ['1.2.3-4.1', '1.2.3-4', true],
    ['1.2.3-beta', '1.2.3-4', true],
    ['1.2.3', 'v1.2.2+17', true],
])('%s is newer than %s: %s', (version, other, expected) => {
    expect(isNewerVersion(version, other)).toBe(expected);
});

test('a text that is no version is refused by name', () => {
    expect(() => isNewerVersion('1.2.3', 'latest')).toThrow('"latest" is no version');
});
