/*
 * Checks how categories are sorted and laid out in sections. `build` makes categories from short
 * names, and `draw` renders the sections as lines of text, so that an expected result shows order,
 * depth, selection and disabled rows at once. The sorting tests call `sortCategories` directly,
 * while the others go through `getCategoryListSections`.
 */
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import type {PolicyCategories, PolicyCategory} from '@/types';
import {getCategoryListSections, sortCategories} from '.';

const {compare: localeCompare} = new Intl.Collator('en', {numeric: true});

/**
 * A bare name stands for an enabled category; an object is needed for one that is off or being
 * deleted.
 */
function build(...names: Array<PolicyCategory | string>): PolicyCategories {
    return Object.fromEntries(names.map((name) => (typeof name === 'string' ? [name, {name, enabled: true}] : [name.name, name])));
}

/** A line for each section. A row that can't be chosen stands in brackets, a chosen one has a star. */
function draw(categories: PolicyCategories, query: {selected?: string; searchValue?: string; recentlyUsedCategories?: string[]} = {}): string[] {
    // Just the name is passed, so the sections have to find out for themselves whether the chosen
    // category is still enabled.
    const selectedOptions = query.selected ? [{name: query.selected}] : [];
    return getCategoryListSections({...query, categories, selectedOptions, localeCompare, translate: translateLocal}).map(({title, data}) => {
        // Four spaces become one '>', so '>>Soup' is a row two levels down.
        const rows = data.map(({text, isDisabled, isSelected}) => `${isDisabled ? `[${text}]` : text}${isSelected ? '*' : ''}`.replaceAll('    ', '>'));
        return `${title && `${title}: `}${rows.join('|')}`;
    });
}

// The titles 'Recent' and 'All' are compared in English, so the texts must be loaded first.
beforeAll(() => IntlStore.load('en'));

test('children stay with their parent, and plain numbers come first', () => {
    const sorted = sortCategories(
        build('Office: Supplies', '100', 'Office Party', '1st Aid', 'Office', '20', 'Office: Rent: May', 'Office: Rent', 'Office: Rent refund'),
        localeCompare,
    );
    // 'Office: Rent: May' comes before 'Office: Rent refund' because families are kept whole. '1st
    // Aid' is no plain number, so it follows 100.
    expect(sorted.map(({name}) => name)).toEqual([
        ...['20', '100', '1st Aid', 'Office', 'Office: Rent', 'Office: Rent: May', 'Office: Rent refund', 'Office: Supplies'],
        'Office Party',
    ]);
});

test('what is left of a category is no choice, and breaks none', () => {
    // The entry has no `name`, which the type forbids, hence the cast.
    const remainder = {Rent: {enabled: true}} as unknown as PolicyCategories;
    expect(sortCategories({...remainder, ...build('Office')}, localeCompare).map(({name}) => name)).toEqual(['Office']);
});

// Each case gives a title, the categories, the query and one expected line per section.
test.each([
    ['a parent that is no category is a heading', build('Food: Lunch: Soup'), {}, ['[Food]|[>Lunch]|>>Soup']],
    ['an empty level has no row, and names are decoded', build('R&amp;D: '), {}, ['[R&D]']],
    [
        'what is off is left out, and what is being deleted is disabled',
        build({name: 'A', enabled: false}, {name: 'B', enabled: true, pendingAction: 'delete'}),
        {},
        ['[B]'],
    ],
    ['a chosen child stands on top by its full name', build('Food', 'Food: Lunch'), {selected: 'Food: Lunch'}, ['Food: Lunch*', 'Food']],
    ['a chosen parent still heads its children', build('Food', 'Food: Lunch'), {selected: 'Food'}, ['Food*', 'Food*|>Lunch']],
    ['a chosen one that has gone stays in sight', build(), {selected: 'Old'}, ['[Old]*']],
    ['a search takes words in any order', build('Office: Office supplies', 'Office', 'Supper'), {searchValue: 'sup off'}, ['Office: Office supplies']],
    ['a search lists the chosen one once', build('Tea', 'Team'), {selected: 'Team', searchValue: 'tea'}, ['Team*|Tea']],
])('%s', (_name, categories, query, expected) => {
    expect(draw(categories, query)).toEqual(expected);
});

test('a long list offers five recent ones that can still be chosen', () => {
    const categories = build(...'ABCDEFGHIJKL', {name: 'Off', enabled: false});
    const recentlyUsedCategories = ['Off', 'Gone', ...'CLKJIHG'];
    expect(draw(categories, {selected: 'C', recentlyUsedCategories})).toEqual(['C*', 'Recent: L|K|J|I|H', 'All: A|B|D|E|F|G|H|I|J|K|L']);
});
