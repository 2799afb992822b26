/*
 * Checks that sanitizeString drops accents, blanks and punctuation but keeps the vowel signs of
 * Thai.
 */
import {StringUtils} from './StringUtils';

test.each([
    ['Curaçao', 'curacao'],
    ["Côte d'Ivoire", 'cotedivoire'],
    ['  New-York ', 'newyork'],
    ['日本', '日本'],
    ['ประเทศไทย', 'ประเทศไทย'],
])('a search compares "%s" as "%s"', (text, compared) => {
    expect(StringUtils.sanitizeString(text)).toBe(compared);
});
