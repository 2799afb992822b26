/*
 * Runs the query language through the module's public functions: from typed text to canonical
 * text, hashes, readable text and form values, and back again. The cases share one signed-in
 * model, set up once before them, whose people and tax rates contain namesakes on purpose. Cases
 * that load another language load English again at their end, because the language is shared state
 * and the others expect English texts and number formats.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {aPerson, aRoom, aWorkspace, BEN, MAYA, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {
    buildCannedSearchQuery,
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    buildReadableQuery,
    buildSearchQueryJSON,
    buildSearchQueryString,
    buildSubstitutionsMap,
    buildUserReadableQueryString,
    explainSearchQuery,
    getCurrentSearchQueryJSON,
    getQueryWithUpdatedValues,
    isFilterSupported,
    readSearchQuery as read,
    resolveReadableQuery,
    shouldSkipSuggestedSearchNavigation,
} from '.';

const DEFAULTS = 'type:expense status:all sortBy:date sortOrder:desc';
const room = aRoom({reportName: '#design'});
/**
 * Every ID gets the same name, so that one typed "VAT" stands for several rates.
 */
const taxRates = (...ids: string[]) => ({
    name: 'Tax',
    defaultExternalID: '',
    defaultValue: '',
    foreignTaxDefault: '',
    taxes: Object.fromEntries(ids.map((id) => [id, {name: 'VAT', value: '20%'}])),
});

startModel();
beforeAll(async () => {
    // Person 105 has the same full name as `BEN`, whose ID is 102, so the name alone can't tell
    // them apart.
    await signInWith({
        people: [aPerson(105, 'Ben', 'Okafor', {login: 'other.ben@example.com'})],
        workspaces: [aWorkspace({name: 'A & B', taxRates: taxRates('vat1', 'vat2')})],
        reports: [room],
    });
    // Card 7 is known and can be shown by name; card 8 is left out, so its ID has to stay.
    await Korund.set(KORUNDKEYS.CARD_LIST, {7: {cardID: 7, bank: CONST.COMPANY_CARD.FEED_BANK_NAME.VISA, lastFourPAN: '4242', state: 3}});
});

// In the second case the curly quotes protect a comma, and the blank behind the next comma
// continues the list. `12:30` has no known key and becomes a keyword, and all keywords move to the
// place of `lunch`. The third case adds up two workspaces and ignores a trailing comma; in the
// fourth the later `type` holds.
test.each([
    ['', DEFAULTS],
    ['lunch Merchant: “Joe’s, Inc”, B 12:30 27" -x', `${DEFAULTS} lunch "12:30" "27\\"" -x merchant:"Joe’s, Inc",B`],
    ['workspace:A -tag:a,b, type:invoice group-by:card policyID:B', 'type:invoice status:all sortBy:date sortOrder:desc groupBy:card policyID:A,B -tag:a,b'],
    ['type:chat type:TASK sort-by:tax-amount -status:paid', 'type:task status:all sortBy:taxAmount sortOrder:desc -status:paid'],
    ['expense-type:per-diem currency:eur date>=2025-01-01 amount<-5', `${DEFAULTS} expenseType:perDiem currency:EUR date>=2025-01-01 amount<-5`],
    ['report-field-Cost-Center:x -reportField-"a:b":y', `${DEFAULTS} reportField-cost-center:x -reportField-"a:b":y`],
])('%j is written as %j', (text, canonical) => {
    expect(buildSearchQueryString(read(text))).toBe(canonical);
});

test('canned searches are canonical', () => {
    expect(buildCannedSearchQuery()).toBe(DEFAULTS);
    // The card ID brings `expenseType:card` with it, though the caller passes no expense type.
    expect(buildCannedSearchQuery({status: ['drafts', 'paid'], cardID: '7', policyID: 'A'})).toBe(
        'type:expense status:drafts,paid sortBy:date sortOrder:desc policyID:A expenseType:card cardID:7',
    );
});

// The explanations repeat the key as people type it. In the second case `date:` begins a new
// filter, so `expense-type:` is left without a value; `date:never` is no problem, because only
// root keys have their values checked.
test.each([
    ['merchant:"Joe', 'A closing quotation mark is missing.'],
    ['expense-type: date:never', 'Add a value after "expense-type".'],
    ['type:banana', '"banana" isn\'t a choice for "type".'],
    ['amount>1,000', 'Write "1000" without a comma.'],
    ['amount>1,2', '"amount" takes only one value here. Remove the comma and what follows it.'],
    ['merchant>A', 'Only dates and amounts can be compared. Write "merchant:" instead.'],
    ['-workspace:A', 'This "workspace" filter can\'t be excluded. Remove the "-" before it.'],
])('%j is not read, and says why', (text, explanation) => {
    // Reading a bad text warns on the console; the spy keeps the output quiet and lets the warning
    // be checked.
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    expect([explainSearchQuery(text), buildSearchQueryJSON(text), getQueryWithUpdatedValues(text)]).toEqual([explanation, undefined, undefined]);
    expect(warn).toHaveBeenCalledWith(`Error when parsing SearchQuery: "${text}"`, expect.anything());
    warn.mockRestore();
});

describe('hashes', () => {
    test('never change: saved searches are stored under them', () => {
        // The values sort by code units as "a b", Zoo, äpfel. A language-aware order would put
        // äpfel before Zoo and change the first two numbers. If this case fails, mend the code,
        // not the numbers.
        const {hash, recentSearchHash, similarSearchHash} = read('workspace:A merchant:Zoo,äpfel,"a b" lunch amount>500');
        expect([hash, recentSearchHash, similarSearchHash]).toEqual([1453086329, 300558336, 1032801829]);
    });

    // The three flags stand for the hashes in the order used below. Order and case don't count;
    // sorting and columns touch the first hash only. The last hash ignores values, except that of
    // `action`, and leaves out the group currency. `tag:"a,b"` is one value, not two.
    test.each([
        ['tag:a,B from:1 x y', 'y FROM:1 tag:b,A x', [true, true, true]],
        ['tag:a', 'tag:a sortOrder:asc columns:date', [false, true, true]],
        ['merchant:a', 'merchant:b group-currency:EUR', [false, false, true]],
        ['action:pay', 'action:approve', [false, false, false]],
        ['tag:a,b', 'tag:"a,b"', [false, false, true]],
    ])('of %j and %j', (first, second, areSame) => {
        expect((['hash', 'recentSearchHash', 'similarSearchHash'] as const).map((name) => read(first)[name] === read(second)[name])).toEqual(areSame);
    });
});

test('typed values become stored ones', () => {
    // 12.5 is stored as 1250, while "lots" is no amount and stays. A login becomes an account ID
    // for `from` but not for `assignee`, and the quoted ID list is split with its empty part
    // dropped.
    expect(getQueryWithUpdatedValues(`amount:12.5,lots from:${BEN.login} assignee:${BEN.login} report-id:"1, ,2" tax-rate:VAT`)).toBe(
        `${DEFAULTS} amount:1250,lots from:102 assignee:${BEN.login} reportID:1,2 taxRate:vat1,vat2`,
    );
    // With the second argument the amount counts as already stored and is not multiplied again.
    expect(getQueryWithUpdatedValues('amount:1250', true)).toBe(`${DEFAULTS} amount:1250`);
});

// A comma between digits is a decimal mark in German, so 3,50 is one amount, but in English it
// parts two. Two commas can't be decimal, hence three amounts in the Spanish case. Only amounts
// are joined or converted: `tag:3,50` stays two tags, and in `merchant:1 000` the 000 stays a
// separate word.
test.each([
    ['de', 'amount>3,50 Bar', 'amount>350 Bar'],
    ['en', 'amount>1 000 Bar', 'amount>100000 Bar'],
    ['en', 'amount>1 000.50 200', 'amount>100050 200'],
    ['fr', 'amount>12 000,5 merchant:1 000', 'amount>1200050 merchant:1 000'],
    ['de', 'date:24.12.26', 'date:2026-12-24'],
    ['de', 'amount:-1.250 tag:3,50', 'amount:-125000 tag:3,50'],
    ['de', 'amount<12.5 date:1.12.2026', 'amount<1250 date:2026-12-01'],
    ['es', 'date>=24/12/2026 amount:1,2,3', 'date>=2026-12-24 amount:100,200,300'],
    ['en', 'date<12/24/2026 amount:3,50', 'date<2026-12-24 amount:300,5000'],
] as const)('in %s, %j means %j', async (locale, text, expected) => {
    await IntlStore.load(locale);
    expect([explainSearchQuery(text), resolveReadableQuery({text, substitutions: {}})?.rawQuery]).toEqual([undefined, expected]);
    await IntlStore.load('en');
});

test.each(['en', 'de', 'pl'] as const)('two amounts that a field shows in %s stay two', async (locale) => {
    await IntlStore.load(locale);
    const search = buildReadableQuery(read('amount:500,20000'));
    // The blank after the comma keeps the amounts apart: in German, "5,200" without it could be
    // read as one number.
    expect([search.text, resolveReadableQuery(search)?.rawQuery]).toEqual(['type:expense amount:5, 200', 'type:expense amount:500,20000']);
    await IntlStore.load('en');
});

test('the field shows names and decimals; namesakes and unknown IDs stay IDs', () => {
    const query = `policyID:${WORKSPACE_ID} sortOrder:asc columns:date from:${MAYA.accountID},102,105,999 in:${room.reportID} cardID:7,8 taxRate:vat1,vat2 amount>1250 category:__none__ merchant:perDiem`;
    // The second namesake, the second VAT, and the unknown 999 and 8 stay IDs, so that each name
    // leads back to one ID. Sort order and columns are not shown. `perDiem` keeps its spelling
    // because a merchant has no fixed choices.
    expect(buildUserReadableQueryString(read(query))).toBe(
        'type:expense workspace:"A & B" from:me,"Ben Okafor",105,999 in:#design card:"Visa - 4242",8 tax-rate:VAT,vat2 amount>12.5 category:"No category" merchant:perDiem',
    );
    // 105 needs no entry, since the text shows its ID.
    expect(buildSubstitutionsMap('from:102,105')).toEqual({'from:Ben Okafor': '102'});
});

test('the typed order stays, and the order of the table while its kind does', async () => {
    const shown = read('sortBy:merchant columns:date,tag');
    // The text names no order, and its type equals that of the search shown, so sorting and
    // columns are carried over.
    const search = resolveReadableQuery({text: 'taxi amount>2 type:expense tip', substitutions: {}}, shown);
    await Korund.merge(KORUNDKEYS.PLACE, {searchQuery: search?.query, rawSearchQuery: search?.rawQuery});
    const current = getCurrentSearchQueryJSON();
    expect(current).toMatchObject({sortBy: 'merchant', columns: ['date', 'tag']});
    // The raw text keeps `taxi` and `tip` apart, where the canonical text would put them together.
    expect(current && buildReadableQuery(current).text).toBe('taxi amount>2 type:expense tip');
    // Another type drops the carried order, and the defaults return.
    expect(resolveReadableQuery({text: 'type:task', substitutions: {}}, shown)?.query).toBe('type:task status:all sortBy:date sortOrder:desc');
});

test('the form has each filter in the fields of its page', () => {
    // Two merchants don't fit the single merchant field, so they go to `merchantRest` as a
    // finished segment. The keyword "a b" keeps its quotes, or it would come back as two words.
    const query = read('status:paid posted>2025-01-01 -amount:5 tag:a -from:1 "a b" c reportID:1,2 report-field-due:last-month -report-field-x:y merchant:A,B');
    expect(buildFilterFormValuesFromQuery(query)).toEqual({
        type: 'expense',
        status: ['paid'],
        postedAfter: '2025-01-01',
        amountNot: '5',
        tag: ['a'],
        fromNot: ['1'],
        keyword: '"a b" c',
        reportID: '1,2',
        'reportField-dueOn': 'last-month',
        'reportFieldNot-x': 'y',
        merchantRest: 'merchant:A,B',
    });
    // The way back: an empty list and null write nothing, and the open quote in the keyword does
    // no harm.
    expect(
        buildQueryStringFromFilterFormValues({status: 'drafts,paid', keyword: 'to:me "open', merchant: 'A, B', tag: [], dateOn: null, withdrawalID: '1, 2'}),
    ).toBe('status:drafts,paid "to:me" open merchant:"A, B" withdrawalID:1,2');
    expect([isFilterSupported('postedOn', 'expense'), isFilterSupported('merchantNot', 'chat'), isFilterSupported('reportField-x', 'task')]).toEqual([
        true,
        false,
        false,
    ]);
});

test('only a search that nobody asked for may give way to a suggested one', () => {
    // The last query has the same kind of filter as one that nobody asked for; only its second
    // argument, the raw text, makes it count as asked for.
    const queries = [read('status:paid'), read('lunch'), read('in:1'), read('type:chat'), buildSearchQueryJSON('tag:a', 'tag:a')];
    expect(queries.map(shouldSkipSuggestedSearchNavigation)).toEqual([false, true, true, true, true]);
});
