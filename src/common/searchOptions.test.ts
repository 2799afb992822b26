import {StringUtils} from './StringUtils';
import {searchOptions} from './searchOptions';

const STATES = Object.entries({CA: 'California', NY: 'New York', OR: 'Oregon', NC: 'North Carolina', AR: 'Arkansas', AZ: 'Arizona'}).map(([value, text]) => ({
    value,
    text,
    searchValue: StringUtils.sanitizeString(value + text),
}));

test.each([
    ['or', 'OR CA NY NC'],
    ['ar', 'AR AZ NC'],
    ['new y', 'NY'],
    ['...', ''],
    ['', 'CA NY OR NC AR AZ'],
])('"%s" finds %s', (text, expected) => {
    expect(
        searchOptions(text, STATES)
            .map(({value}) => value)
            .join(' '),
    ).toBe(expected);
});
