/*
 * Checks how a text scores against a search, which currencies become rows, and how the rows are
 * put into sections. The fixtures are four entries, one of them retired, that run through the real
 * functions.
 */
import {getCurrencyOptions, getCurrencySections} from './currencyOptions';
import {getMatchScore} from './getMatchScore';

const currencies = {
    EUR: {name: 'Euro', symbol: '€'},
    USD: {name: 'United States Dollar', symbol: '$'},
    CHF: {name: 'Swiss Franc', symbol: 'CHF'},
    DEM: {name: 'German Mark', symbol: 'DM', retired: true},
};
const titles = {recents: 'Recents', all: 'All'};
const codes = (sections: ReturnType<typeof getCurrencySections>) => sections.map(({data = []}) => data.map(({currencyCode}) => currencyCode));

// Each text starts with the empty text, so an empty search gives 2, and 3 where the text is empty
// as well.
test.each([
    ['Euro', 'euro', 3],
    ['Euro', 'EU', 2],
    ['Euro', 'ur', 1],
    ['Euro', 'usd', 0],
    ['Euro', '', 2],
    ['', '', 3],
])('the text "%s" answers "%s" with %i', (text, searchText, score) => {
    expect(getMatchScore(text, searchText)).toBe(score);
});

test('a currency that is no longer in use is listed only as the choice, an excluded one never', () => {
    const list = (choices: Parameters<typeof getCurrencyOptions>[1]) => getCurrencyOptions(currencies, choices).map(({text}) => text);
    expect(list({})).toEqual(['EUR - €', 'USD - $', 'CHF']);
    expect(list({initiallySelectedCurrencyCode: 'DEM', excludedCurrencies: ['EUR', 'USD', 'CHF']})).toEqual(['DEM']);
    // EUR is chosen and excluded at once: the exclusion wins.
    expect(list({selectedCurrencies: ['EUR'], excludedCurrencies: ['EUR', 'CHF']})).toEqual(['USD - $']);
});

test('the choice stands first, then what was used lately; a search brings the best results first', () => {
    const options = getCurrencyOptions(currencies, {initiallySelectedCurrencyCode: 'EUR'});
    // EUR was used lately too, but it isn't repeated below the choice.
    expect(codes(getCurrencySections(options, '', ['CHF', 'EUR'], titles))).toEqual([['EUR'], ['CHF'], ['USD']]);
    expect(codes(getCurrencySections(options, ' us ', [], titles))).toEqual([['USD']]);
    // A search without results still gives one section, with no rows in it.
    expect(codes(getCurrencySections(options, 'zz', [], titles))).toEqual([[]]);
});
