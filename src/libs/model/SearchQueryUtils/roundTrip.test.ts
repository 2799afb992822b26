/*
 * Checks that searches built at random survive the ways in which the app carries them. A generator
 * makes a text together with the meaning it must have once stored. The first test takes that text
 * through the address, the search field and the filter form, comparing meaning and hash after each
 * step, in English and then in German. The second test strings loose pieces together and accepts
 * two outcomes: the text is read and written back alike, or it is refused with an explanation.
 * Both lean on the records that `beforeAll` loads, where names collide or need quoting.
 */
import {de} from 'date-fns/locale/de';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import {recordPlace} from '@/libs/Navigation/helpers/recordPlace';
import {linkingConfig} from '@/libs/Navigation/linkingConfig';
import {ROUTES} from '@/ROUTES';
import type {SearchQueryJSON} from '@/types';
import {aPerson, aRoom, aWorkspace, BEN, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {createRandom} from '../../../../tests/text/generateTexts';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    buildReadableQuery,
    buildSearchQueryString,
    explainSearchQuery,
    getCurrentSearchQueryJSON,
    getQueryWithSubstitutions,
    parseForAutocomplete,
    readSearchQuery,
    resolveReadableQuery,
} from '.';

const COUNT = 10_000;
/**
 * Mostly characters that mean something in a query, an address or a quoted value, such as a comma,
 * a colon, `%20` or a no-break space, so that joining a few soon gives a text that must be escaped
 * on its way.
 */
const PIECES = [
    ' ',
    ',',
    '"',
    '“',
    ':',
    '&',
    '#',
    '-',
    '\\',
    '%',
    '+',
    '?',
    '=',
    '>',
    '<',
    "'",
    '\u00A0',
    'é',
    '🧾',
    'a',
    'Zed',
    '12',
    'from:',
    'me',
    '%20',
    '/',
];

/**
 * The helpers that choose draw from this one generator, so an added or removed draw changes which
 * cases come after it.
 */
const random = createRandom(20);
/**
 * The list must not be empty. An entry that is listed twice is drawn twice as often.
 */
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
/**
 * Makes between one and `most` items, never none: `some(1, make)` gives exactly one.
 */
const some = <Item>(most: number, make: () => Item) => Array.from({length: 1 + Math.floor(random() * most)}, make);

/** As typed, and as it must be stored. */
type Value = readonly [typed: string, stored: string];

const same = (value: string): Value => [value, value];
const oneOf = (values: string) => () => same(pick(values.split(' ')));
const anyText = () => same(some(5, () => pick(PIECES)).join(''));
/**
 * Only the login has to change, to the account ID 102. IDs without a record, and `me`, must come
 * through as typed.
 */
const person = (): Value => pick([[BEN.login, '102'], ...['101', '102', '105', '106', '999', 'me'].map(same)]);
const date = oneOf('2025-01-31 2024-02-29 last-month never');
/**
 * Starts from whole hundredths, some of them negative, so the expected value needs no rounding:
 * cents of 123 are typed as "1.23" and stored as "123".
 */
const amount = (): Value => {
    const cents = Math.floor(random() * 2_000_000) - 100_000;
    return [(cents / 100).toFixed(2), String(cents)];
};

/**
 * The two keys differ where people type another name than the one stored, as with `card` and
 * `cardID`. Some values are near twins that must not merge, such as the tags `a\:b` and `a:b`.
 * Keys marked `canCompare` may also get a sign like `>=`.
 */
const FILTERS: readonly (readonly [typedKey: string, storedKey: string, makeValue: () => Value, canCompare?: boolean])[] = [
    ['merchant', 'merchant', anyText],
    ['Description', 'description', anyText],
    ['title', 'title', anyText],
    ['category', 'category', () => pick([anyText(), same('__none__'), same('No category')])],
    ['tag', 'tag', () => pick([anyText(), same('__none__'), same('a\\:b'), same('a:b')])],
    ['from', 'from', person],
    ['attendee', 'attendee', person],
    ['in', 'in', oneOf('51 52 53')],
    ['card', 'cardID', oneOf('7 8 9')],
    ['feed', 'feed', () => same(pick([`5_${CONST.LEDGERRA_CARD.BANK}`, '6_other']))],
    ['tax-rate', 'taxRate', oneOf('vat1 vat2 gone')],
    ['report-id', 'reportID', oneOf('1 22 333')],
    ['expense-type', 'expenseType', () => pick<Value>([same('cash'), ['per-diem', 'perDiem']])],
    ['currency', 'currency', () => pick<Value>([same('USD'), ['eur', 'EUR']])],
    ['billable', 'billable', oneOf('yes no')],
    ['report-field-"a:b,c"', 'reportField-a:b,c', anyText],
    ['report-field-due', 'reportField-due', date, true],
    ['posted', 'posted', date, true],
    ['amount', 'amount', amount, true],
    ['purchase-amount', 'purchaseAmount', amount, true],
];
const COMPARISONS = Object.entries({'>': 'gt', '<': 'lt', '>=': 'gte', '<=': 'lte'});

// Written apart from the app's own quoting
const quote = (value: string) =>
    /^[\w.#&-]+$/.test(value) && random() < 0.7 ? value : `"${[...value].map((letter) => ('"“\\'.includes(letter) ? `\\${letter}` : letter)).join('')}"`;
/**
 * Duplicates and order of values carry no meaning, so both go before comparing: "b,a,b" and "a,b"
 * describe the same filter.
 */
const describeFilter = (key: string, operator: string, values: readonly unknown[]) => JSON.stringify([key, operator, [...new Set(values)].sort()]);

function generate() {
    const filters = some(5, () => {
        const [typedKey, storedKey, makeValue, canCompare] = pick(FILTERS);
        // Equality is listed twice to come up more often. A key that can compare chooses among
        // seven entries, the others among three.
        const [sign, operator] = pick([[':', 'eq'], [':', 'eq'], [':', 'neq'], ...(canCompare ? COMPARISONS : [])]);
        // A comparison takes a single value; only the colon can be followed by a list.
        const values = some(sign === ':' ? 3 : 1, makeValue);
        // Exclusion is a minus before the key, as in `-tax-rate:vat1, vat2`. Values may be joined
        // with or without a blank after the comma, and both must read as one list.
        const text = `${operator === 'neq' ? '-' : ''}${typedKey}${sign}${values.map(([typed]) => quote(typed)).join(pick([',', ', ']))}`;
        return {
            text,
            meaning: describeFilter(
                storedKey,
                operator ?? '',
                values.map(([, stored]) => stored),
            ),
        };
    });
    const words = pick([[], some(3, () => anyText()[0])]);
    const root = {
        type: pick(['expense', 'expense-report', 'chat']),
        status: pick(['all', 'paid', 'drafts,outstanding']),
        sortBy: pick(['date', 'amount']),
        groupBy: pick([undefined, 'card']),
    };
    // No workspace is loaded under `GONE`; its ID has to survive all the same.
    const policyID = pick([undefined, [WORKSPACE_ID], ['GONE', WORKSPACE_ID]]);
    const segments = [...filters.map(({text}) => text), ...words.map(quote)];
    for (const [key, value] of Object.entries({...root, workspace: policyID})) {
        // The index stays below the length, so these segments land among the filters and words but
        // never at the very end. An absent value adds an empty piece, which leaves a surplus blank
        // in the text.
        segments.splice(Math.floor(random() * segments.length), 0, value ? `${key}:${value}` : '');
    }
    // Loose words, wherever they stand, count together as one keyword filter. Sorting the
    // descriptions makes the order of filters irrelevant, while two filters on one key stay two.
    const meanings = [...filters.map(({meaning}) => meaning), ...(words.length > 0 ? [describeFilter('keyword', 'eq', words)] : [])];
    return {text: segments.join(pick([' ', '  '])), meaning: JSON.stringify([root, policyID, meanings.sort()])};
}

/**
 * Must build the same structure as `generate`, with the root keys in the same order, because the
 * two are compared as JSON strings. `String` turns a list of statuses into the typed form,
 * "drafts,outstanding".
 */
function describeQuery({type, status, sortBy, groupBy, policyID, flatFilters}: SearchQueryJSON): string {
    const filters = flatFilters.map((entry) =>
        describeFilter(
            entry.key,
            entry.filters[0]?.operator ?? '',
            entry.filters.map(({value}) => value),
        ),
    );
    return JSON.stringify([{type, status: String(status), sortBy, groupBy}, policyID, filters.sort()]);
}

/** Through the address and the navigation's own reading of it. */
function visit(search: {query: string; rawQuery?: string} | undefined): SearchQueryJSON {
    const path = `/${search && ROUTES.SEARCH_ROOT.getRoute(search)}`;
    // The place has to be recorded first, since `getCurrentSearchQueryJSON` takes no argument and
    // reads the query of the current place.
    recordPlace(linkingConfig.getStateFromPath(path), path);
    const query = getCurrentSearchQueryJSON();
    if (!query) {
        throw new Error(`No search at ${path}`);
    }
    return query;
}

// Sets up collisions on purpose: two rooms, two tax rates and two cards differ only by ID, and one
// person is called "me". The German words for no category and no tag contain blanks or quotes, so
// they need quoting in a query.
beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    const table = {...en, search: {...en.search, noCategory: 'Keine Kategorie', noTag: 'Kein „Tag“'}, cardTransactions: {notActivated: 'Nicht aktiviert'}};
    LANGUAGES.de = async () => ({table, dates: de});
    const vat = {name: 'VAT, "full"', value: '20%'};
    await signInWith({
        people: [aPerson(105, 'Ben', 'Okafor', {login: 'other.ben@example.com'}), aPerson(106, '', '', {login: 'x@example.com', displayName: 'me'})],
        workspaces: [
            aWorkspace({
                name: '-A & B: #1',
                taxRates: {name: 'Tax', defaultExternalID: '', defaultValue: '', foreignTaxDefault: '', taxes: {vat1: vat, vat2: vat}},
            }),
        ],
        reports: [aRoom({reportID: '51', reportName: '#design'}), aRoom({reportID: '52', reportName: '#design'})],
    });
    const card = {bank: CONST.LEDGERRA_CARD.BANK, fundID: 5, state: CONST.LEDGERRA_CARD.STATE.NOT_ACTIVATED};
    await Korund.set(KORUNDKEYS.CARD_LIST, {7: {...card, cardID: 7}, 8: {...card, cardID: 8}});
});

test('queries keep their meaning and their hash through the address, the field and the form, in two languages', async () => {
    const cases = Array.from({length: COUNT}, generate);
    const hashes = new Map<string, number>();
    for (const locale of ['en', 'de'] as const) {
        await IntlStore.load(locale);
        // `buildReadableQuery` leaves out sorting and columns, so the search itself is passed
        // along as `shown` to keep them. The hash first seen for a text, in English, is also the
        // one expected in German: changing the language must not change a search.
        const faults = cases.flatMap(({text, meaning}) => {
            const opened = visit(resolveReadableQuery({text, substitutions: {}}));
            const submittedAgain = readSearchQuery(resolveReadableQuery(buildReadableQuery(opened), opened)?.query ?? '');
            const fromForm = readSearchQuery(buildQueryStringFromFilterFormValues(buildFilterFormValuesFromQuery(opened), opened));
            const shownAfterForm = readSearchQuery(resolveReadableQuery(buildReadableQuery(fromForm), fromForm)?.query ?? '');
            const hash = hashes.get(text) ?? opened.hash;
            hashes.set(text, hash);
            return Object.entries({opened, submittedAgain, fromForm, shownAfterForm})
                .filter(([, query]) => describeQuery(query) !== meaning || query.hash !== hash)
                .map(([step, query]) => ({locale, step, text, meaning, found: describeQuery(query)}));
        });
        // A few faults are enough to see what broke; the full list could run to thousands.
        expect(faults.slice(0, 3)).toEqual([]);
    }
    expect(buildReadableQuery(readSearchQuery('category:__none__')).text).toContain('Keine Kategorie');
}, 120_000);

test('any text is either read, and then written so that it is read alike, or explained', async () => {
    await IntlStore.load('en');
    // Extra blanks split the text into more segments. `constructor` and `__proto__` are names that
    // plain objects inherit, so a careless lookup by key would find something there.
    const pieces = [
        ...PIECES,
        ' ',
        ' ',
        'type:',
        'amount>',
        '-tag:',
        'status:paid',
        'keyword:',
        'report-field-',
        'report-id:',
        'constructor',
        '__proto__',
        'card:',
        'in:',
    ];
    const faults = Array.from({length: COUNT}, () => some(9, () => pick(pieces)).join('')).filter((text) => {
        // The result is ignored; the call only has to get through unfinished text without
        // throwing.
        parseForAutocomplete(text);
        const search = resolveReadableQuery({text, substitutions: {}});
        if (!search) {
            // A refused text needs an explanation, and substituting with an empty map must give it
            // back unchanged.
            return !explainSearchQuery(text) || getQueryWithSubstitutions(text, {}) !== text;
        }
        // A text that is read must have no explanation, and its canonical form must be stable,
        // both when written again and when taken through the readable text.
        const query = readSearchQuery(search.query);
        return (
            !!explainSearchQuery(text) ||
            buildSearchQueryString(query) !== search.query ||
            resolveReadableQuery(buildReadableQuery(query))?.query !== search.query
        );
    });
    expect(faults.slice(0, 5)).toEqual([]);
}, 120_000);
