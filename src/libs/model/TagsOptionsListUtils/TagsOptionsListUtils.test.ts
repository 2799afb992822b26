/*
 * Checks how an expense's tag, one text with its levels joined by colons, changes when a level is
 * chosen or cleared, and which tags and rows each level offers. The cases share one small tree of
 * dependent levels.
 */
import type {PolicyTagLists} from '@/types';
import {anExpense, aWorkspace} from '../../../../tests/builders';
import {getTagAfterChoice, getTagsForLevel, getTagVisibility} from '.';

/** Each level's tags with their filters. */
function buildLists(...levels: Array<Record<string, string>>): PolicyTagLists {
    // The position of an argument becomes the level's order, and each tag is enabled.
    return Object.fromEntries(
        levels.map((filters, orderWeight) => {
            const tags = Object.entries(filters).map(([name, parentTagsFilter]) => [name, {name, enabled: true, rules: {parentTagsFilter}}]);
            return [`Level ${orderWeight}`, {name: `Level ${orderWeight}`, orderWeight, required: false, tags: Object.fromEntries(tags)}];
        }),
    );
}

const policy = aWorkspace({hasMultipleTagLists: true});
/**
 * Filters are patterns tested against the joined tags above. `^East:` fits below each city of
 * East, `(` is no valid pattern, and `^:` fits only where the first level is empty.
 */
const dependent = buildLists(
    {East: '', Europe: ''},
    {Boston: '^East$', York: '^East$', Lisbon: '^Europe$', Broken: '('},
    {Hall: '^East:', Park: '^East:York$', Depot: '^Europe:Lisbon$', Loose: '^:'},
);

// Choosing Europe leaves only Lisbon, and `Europe:Lisbon` leaves only Depot, so both are filled
// in. East fits Boston and York, so filling stops there.
test.each([
    ['levels with one fitting tag fill themselves', '', 0, 'Europe', 'Europe:Lisbon:Depot'],
    ['another parent clears what is below', 'Europe:Lisbon:Depot', 0, 'East', 'East'],
    ['a level with a choice stays open', 'East:Boston:Hall', 1, 'York', 'East:York'],
    ['clearing takes the lower levels along', 'East:Boston:Hall', 1, '', 'East'],
    ['a tag never slips to a higher level', '', 2, 'Loose', '::Loose'],
])('dependent tags: %s', (_name, before, level, chosen, expected) => {
    expect(getTagAfterChoice(policy, dependent, level, before, chosen)).toBe(expected);
});

test('independent levels leave each other alone', () => {
    const lists = buildLists({A: ''}, {B: ''}, {C: ''});
    expect([1, 2].map((level) => getTagAfterChoice(policy, lists, level, 'A:B:C', ''))).toEqual(['A::C', 'A:B']);
});

test('a level offers what fits the tags above, and a filter that is no pattern fits nothing', () => {
    expect(getTagsForLevel(policy, dependent, 1, 'East:York:Park').map(({name}) => name)).toEqual(['Boston', 'York']);
});

// The third level has to wait for the second: for `East` the tags above it join to `East:`, which
// Hall's filter would already accept.
test.each([
    ['', [true, false, false]],
    ['East', [true, true, false]],
    ['Gone', [true, false, false]],
    ['East:York', [true, true, true]],
])('an expense tagged "%s" has rows for the levels that it can fill', (tag, expected) => {
    const rows = getTagVisibility({shouldShowTags: true, policy, policyTags: dependent, transaction: anExpense(undefined, {tag})});
    expect(rows.map(({shouldShow}) => shouldShow)).toEqual(expected);
});
