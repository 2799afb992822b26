/*
 * Exercises the search field's model from half-typed text to the finished query, against one
 * signed-in account with stored people, a workspace, three chats and three categories. The tables
 * feed text to the suggestions, the lookup of typed names and the explanations of doubtful values.
 * The list test chains these steps, handing the text and substitutions of one pick on to the next.
 * The cases share the records stored in `beforeAll`, so a change to those moves expected names and
 * IDs in several tables.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {initDerivedValues} from '@/libs/KorundDerived';
import {anExpenseChat, anInvoiceRoom, aPerson, aRoom, aWorkspace, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {createOptionList} from '../OptionsListUtils';
import {type ReadableQuery, readSearchQuery, resolveReadableQuery} from '../SearchQueryUtils';
import {
    addTypedNames,
    completeQuery,
    explainUnknownValues,
    getAutocompleteQueryWithComma,
    getAutocompleteSuggestions,
    getContextualSearchAutocompleteKey,
    getContextualSearchItem,
    getContextualSearchQuery,
    parseForLiveMarkdown,
} from '.';

const room = aRoom({reportName: '#design'});
/**
 * Builds the option list anew on each call. The records are stored in `beforeAll`, after the
 * module body has run, so a list built once up here would miss them.
 */
const suggest = (text: string, substitutions = {}) => getAutocompleteSuggestions(text, substitutions, createOptionList());

startModel();
beforeAll(async () => {
    initDerivedValues();
    await signInWith({
        people: [aPerson(105, 'Ben', 'Okafor', {login: 'other.ben@example.com'})],
        workspaces: [aWorkspace()],
        reports: [room, anExpenseChat(), anInvoiceRoom()],
    });
    // "Air travel" is stored ahead of "Travel" on purpose for the first suggestion case: "tra"
    // must still offer "Travel" first, which shows that a match at the start beats the stored
    // order.
    const categories = Object.fromEntries(['Air travel', 'Travel', 'Meals'].map((name) => [name, {name, enabled: true}]));
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, WORKSPACE_ID), categories);
});

// The near misses matter here. "from:me,maya" offers nobody because both stand for the same
// account, and "category:Travel " offers nothing because a space, unlike a comma, ends the list.
test.each([
    ['lunch category:tra', ['Travel', 'Air travel']],
    ['-category:Travel,"air t', ['Air travel']],
    ['category:Travel, ', ['No category', 'Air travel', 'Meals']],
    ['type:task status:', ['outstanding', 'completed']],
    ['expense-type:p', ['per-diem']],
    ['in:des', ['#design']],
    ['workspace:', ['Studio']],
    ['from:ada', ['Ada Novak']],
    ['from:me,maya', []],
    ['category:Travel ', []],
    ['merchant:', []],
    ['travel', []],
])('%j is offered %j', (text, names) => expect(suggest(text).map((row) => row.text)).toEqual(names));

test('a list grows value by value, and two people of one name both stay in it', () => {
    // Types like a user: the first letter goes through the comma rule by itself, since that rule
    // compares the next text with the previous one plus exactly one comma. The remaining letters
    // follow, and the first row is picked.
    const pickFirst = ({text, substitutions}: ReadableQuery, letters: string) => {
        const typed = getAutocompleteQueryWithComma(text, text + letters.charAt(0)) + letters.slice(1);
        const [row] = suggest(typed, substitutions);
        return row ? completeQuery(typed, substitutions, row) : {text: typed, substitutions};
    };
    // The first pick writes "Ben Okafor" and maps the name to one ID. The second finds that name
    // taken in the list and writes the other ID instead. The letter "m" then picks "me".
    const query = ['taxi from:ben', ',ben', ',m'].reduce(pickFirst, {text: '', substitutions: {}});
    // Which of the two namesakes comes first isn't fixed, so the patterns here and below accept
    // 102 and 105 in either order.
    expect(query.text).toMatch(/^taxi from:"Ben Okafor",10[25],me\u00A0$/);
    expect(resolveReadableQuery(query)?.rawQuery).toMatch(/^taxi from:(102,105|105,102),101$/);
});

test.each([
    ['from:"maya LIND",ada to:Nobody', 'from:101,103 to:Nobody'],
    ['workspace:studio -in:#design', `policyID:${WORKSPACE_ID} -in:${room.reportID}`],
    // Two people are called so
    ['from:"Ben Okafor"', 'from:"Ben Okafor"'],
])('names that were typed in full count as picked: %j means %j', (text, expected) => {
    expect(resolveReadableQuery(addTypedNames({text, substitutions: {}}))?.rawQuery).toBe(expected);
});

// The last case must stay without a note: it holds an ID and a login that needn't be stored here,
// a year, a month, a leap day and free text.
test.each([
    ['amount:100,20050', 'The comma in "1,200.5" separates several amounts. For a single one, write "1200.5".'],
    ['amount>$100', '"$100" isn\'t an amount. Write it as in "amount:12.50".'],
    ['posted:december', '"december" isn\'t a date. Write it as in "posted:2026-12-24".'],
    ['date:2026-31-12', '"2026-31-12" isn\'t a date. Write it as in "date:2026-12-24".'],
    ['-has:receipts', '"receipts" isn\'t a choice for "has".'],
    ['from:Nobody', '"from" has no single match for "Nobody". Pick a name from the suggestions.'],
    [`from:me,999,new@example.com in:77 date:2026,2026-12,2024-02-29 has:receipt amount:500,700 policyID:${WORKSPACE_ID} merchant:x lunch`, undefined],
])('a search for %j is answered, with the word %j', (text, note) => {
    expect(explainUnknownValues(readSearchQuery(text))).toBe(note);
});

test('keys and known values are painted, words and unknown values are not', () => {
    const text = 'lunch category:Meals,Nope from:me,"Ben Okafor",nobody';
    // The name is painted because the map has its key, while "Nope" and "nobody" are neither in
    // the map nor among the stored values.
    const painted = parseForLiveMarkdown(text, {'from:Ben Okafor': '102'}).map(({start, length}) => text.slice(start, start + length));
    expect(painted).toEqual(['category:', 'Meals', 'from:', 'me', '"Ben Okafor"']);
});

test.each([
    [room, `type:chat in:${room.reportID}`],
    [anExpenseChat(), `type:expense policyID:${WORKSPACE_ID}`],
    [anInvoiceRoom(), expect.stringMatching(`^type:invoice policyID:${WORKSPACE_ID} to:\\d+$`)],
])('searching in a chat means its IDs (%#)', ({reportID}, rawQuery) => {
    const item = getContextualSearchItem(reportID);
    // A missing item stays undefined through both steps, so the case fails at the comparison and
    // not with an exception.
    const typed = item && {text: getContextualSearchQuery(item), substitutions: {[getContextualSearchAutocompleteKey(item)]: item.autocompleteID ?? ''}};
    expect(typed && resolveReadableQuery(typed)?.rawQuery).toEqual(rawQuery);
});

test('a chat that is gone is not offered for searching', async () => {
    // Merging into an absent record leaves one that has errors but no `reportID`, which is what
    // the item builder checks.
    await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, '404'), {errorFields: {notFound: {1: 'There is no such chat.'}}});
    expect(getContextualSearchItem('404')).toBeUndefined();
});
