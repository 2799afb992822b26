/*
 * Runs createTextSearch over four vendor names, with single queries on a fresh search and then a
 * row of queries on one.
 */
import {createTextSearch} from './createTextSearch';

/**
 * The last name contains the separator itself, so splitting gives five pieces for four items and
 * each text is prepared alone.
 */
const VENDORS = ['Café Azul 4100', 'Nordlys Print', 'azul Kaffe', 'Odd\u0000name'];

test.each([
    ['', VENDORS],
    ['  ', VENDORS],
    ['AZUL', ['Café Azul 4100', 'azul Kaffe']],
    ['4100 cafe', ['Café Azul 4100']],
    ['e az', ['Café Azul 4100', 'azul Kaffe']],
    ['nothing', []],
    ['name', ['Odd\u0000name']],
])('searching for %j', (query, found) => {
    expect(createTextSearch(VENDORS, (name) => name)(query)).toEqual(found);
});

test('each letter narrows, and taking one away widens again', () => {
    const getText = jest.fn((name: string) => name);
    const search = createTextSearch(VENDORS, getText);
    const found = ['a', 'az', 'azx', 'az', 'n', ''].map((query) => search(query).length);
    expect(found).toEqual([3, 2, 0, 2, 2, 4]);
});
