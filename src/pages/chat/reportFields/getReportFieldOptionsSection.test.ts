/*
 * Checks which sections come out, in what order, with which rows and starting offsets, for no
 * choice, a choice with recent values, and a search.
 */
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {getReportFieldOptionsSection} from './getReportFieldOptionsSection';

// The expected titles "Recent" and "All" are English texts, so the language has to be loaded
// before the cases run.
beforeAll(() => IntlStore.load('en'));

test.each([
    ['nothing chosen', '', [], '', ['All at 0: East Sales, West Sales, Print']],
    [
        'a value, and recent ones of which one is gone',
        'Print',
        ['West Sales', 'Print', 'Old'],
        '',
        [' at 0: Print', 'Recent at 1: West Sales, Old', 'All at 3: East Sales, West Sales'],
    ],
    ['a search', 'Print', ['Old East Sales'], 'sales east', [' at 0: East Sales']],
])('the sections with %s', (_what, text, recentlyUsedOptions, searchValue, expected) => {
    // "Old" is deliberately absent here: a recent value stays listed without being an option, yet
    // a search leaves "Old East Sales" out.
    const options = ['East Sales', 'West Sales', 'Print'];
    const sections = getReportFieldOptionsSection({options, recentlyUsedOptions, selectedOptions: [{text}], searchValue, translate: translateLocal});
    expect(sections.map(({title, indexOffset, data}) => `${title} at ${indexOffset}: ${data.map((row) => row.text).join(', ')}`)).toEqual(expected);
});
