import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import type {PolicyCategories, PolicyTagLists, Report, Transaction, TransactionViolations, ViolationName} from '@/types';
import {anExpense, aWorkspace} from '../../../../tests/builders';
import {getViolationsKorundData} from './builders/violationUpdates';
import {getClaimDay} from './facts/claimDay';
import {type ExpenseUnderRules, getLatestDay, judgeExpense} from './facts/judgeExpense';
import {getViolationAmountLimit} from './facts/limits';
import {buildViolation} from './facts/tagViolations';
import {getRBRMessages, getViolationTranslation} from './texts/messages';

const policy = aWorkspace({
    type: 'corporate',
    outputCurrency: 'USD',
    areCategoriesEnabled: true,
    areTagsEnabled: true,
    areRulesEnabled: true,
    requiresCategory: true,
    requiresTag: false,
    maxExpenseAmount: 200_000,
    maxExpenseAmountNoReceipt: 2500,
    maxExpenseAge: 90,
});

const categories: PolicyCategories = Object.fromEntries(
    [
        {name: 'Other'},
        {name: 'Old', enabled: false},
        {name: 'Refused', pendingAction: 'add' as const, errors: {1: 'No'}},
        {name: 'Meals', maxExpenseAmount: 1000, areCommentsRequired: true},
        {name: 'Rent', maxExpenseAmount: 500_000, maxAmountNoReceipt: CONST.DISABLED_MAX_EXPENSE_VALUE},
        {name: 'Gifts', maxAmountNoReceipt: 0},
        {name: 'Lunch', maxExpenseAmount: 1000, expenseLimitType: 'daily' as const},
    ].map((category) => [category.name, {enabled: true, ...category}]),
);

function tagList(name: string, orderWeight: number, required = true): PolicyTagLists {
    return {[name]: {name, orderWeight, required, tags: {on: {name: 'on', enabled: true}, off: {name: 'off', enabled: false}}}};
}

const expense = (fields?: Partial<Transaction>) =>
    anExpense(undefined, {amount: -500, currency: 'USD', category: 'Other', tag: '', created: '2026-06-01', inserted: undefined, comment: {}, ...fields});

function judge(fields: Partial<Transaction>, before: ViolationName[] = [], more: Partial<ExpenseUnderRules> = {}): TransactionViolations {
    const given = {
        transaction: expense(fields),
        policy,
        categories,
        tagLists: tagList('Tag', 0),
        areTagsDependent: false,
        isInvoice: false,
        today: '2026-06-01',
        claimDay: '2026-06-01',
    };
    return judgeExpense(
        {...given, ...more},
        before.map((name) => buildViolation(name)),
    );
}

const receipt = {source: 'a.png'};
const cases: Array<[string, Partial<Transaction>, ViolationName[], ViolationName[], Partial<ExpenseUnderRules>?]> = [
    ['what was mended goes, what only the server knows stays', {}, ['missingCategory', 'hold', 'overLimit', 'tagOutOfPolicy', 'lumireadFailed'], ['hold']],
    ['no category', {category: 'Uncategorized'}, ['missingCategory'], ['missingCategory']],
    ['a category that is off', {category: 'Old'}, [], ['categoryOutOfPolicy']],
    ['a category that the server has refused to make', {category: 'Refused'}, [], ['categoryOutOfPolicy']],
    ['categories that have not been loaded', {category: 'Old'}, [], [], {categories: undefined}],
    ['exactly at the threshold for receipts', {amount: -2500}, [], []],
    ['a cent over it', {amount: -2501}, [], ['receiptRequired']],
    ['the edited amount counts', {amount: -500, modifiedAmount: -200_001, receipt}, [], ['overLimit']],
    ['a refund is over no limit', {amount: 300_000}, [], []],
    ['nor is a zero, where receipts are always required', {amount: 0, category: 'Gifts'}, [], []],
    ["a category's lower limit and description", {amount: -1001, category: 'Meals'}, [], ['missingComment', 'overCategoryLimit']],
    ["a category's higher limits win too", {amount: -300_000, category: 'Rent'}, [], []],
    ['yen are not compared with dollars', {amount: -300_000, currency: 'JPY'}, [], []],
    ["and the server's word on them stays", {amount: -500, currency: 'EUR'}, ['overLimit'], ['overLimit']],
    ['"always" needs no exchange rate', {currency: 'JPY', category: 'Gifts'}, [], ['receiptRequired']],
    ['tomorrow', {modifiedCreated: '2026-06-02'}, [], ['futureDate']],
    ['90 days old', {created: '2026-03-03'}, [], []],
    ['91 days old', {created: '2026-03-02'}, [], ['maxAge']],
    ['handed in in time', {created: '2026-01-01'}, [], [], {claimDay: '2026-02-01'}],
    ['yen whose worth in dollars is known', {amount: -9_000_000, currency: 'JPY'}, [], ['receiptRequired'], {convertedSpend: 60_000}],
    ['and the mark on them goes again', {amount: -500, currency: 'EUR'}, ['overLimit'], [], {convertedSpend: 600}],
    ['more than the limit of a day', {amount: -1500, category: 'Lunch'}, [], ['perDayLimit']],
    ["what was spent that day may be elsewhere, and the server's word stays", {category: 'Lunch'}, ['perDayLimit'], ['perDayLimit']],
    ['the limit of a day counts all of it', {category: 'Lunch'}, [], ['perDayLimit'], {daySpend: 1001}],
    ['and stands beside that of an expense', {amount: -200_001, category: 'Lunch', receipt}, [], ['overLimit', 'perDayLimit']],
    ['without the rules nobody has a limit', {amount: -300_000, created: '2020-01-01'}, [], [], {policy: {...policy, areRulesEnabled: undefined}}],
    ['the lower plan has no limits', {amount: -300_000}, [], [], {policy: {...policy, type: 'team'}}],
    ['nothing is required of an invoice', {amount: -300_000, category: ''}, [], [], {isInvoice: true}],
    ['nor of a receipt that is being read', {amount: 0, category: '', receipt: {state: 'SCANNING'}}, [], []],
    [
        'a rate that is gone',
        {amount: -9000, comment: {customUnit: {name: 'Distance', customUnitRateID: 'x'}}},
        [],
        ['customUnitOutOfPolicy'],
        {policy: {...policy, customUnits: {}}},
    ],
];

test.each(cases.map(([name, fields, before, after, more]) => ({name, fields, before, after, more})))('$name', ({fields, before, after, more}) => {
    expect(judge(fields, before, more).map(({name}) => name)).toEqual(after);
});

describe('tags', () => {
    const two = {...tagList('Place', 1, false), ...tagList('Team', 0)};

    test.each([
        ['', tagList('Tag', 0), false, [['missingTag', {}]]],
        ['off', tagList('Team', 0), false, [['tagOutOfPolicy', {tagName: 'Team'}]]],
        ['on', tagList('Team', 0), false, []],
        [':on', two, false, [['someTagLevelsRequired', {errorIndexes: [0]}]]],
        ['on:off', two, false, [['tagOutOfPolicy', {tagName: 'Place'}]]],
        ['on', two, false, []],
        ['on', two, true, [['allTagLevelsRequired', {}]]],
        [
            '',
            two,
            true,
            [
                ['missingTag', {tagName: 'Place'}],
                ['missingTag', {tagName: 'Team'}],
            ],
        ],
    ])('"%s", case %#', (tag, tagLists, areTagsDependent, expected) => {
        const violations = judge({tag}, ['missingTag'], {tagLists, areTagsDependent, policy: {...policy, requiresTag: true}});
        expect(violations.map(({name, data}) => [name, data])).toEqual(expected);
    });
});

test.each([
    ['2026-06-01T09:59:00Z', '2026-06-01'],
    ['2026-06-01T10:00:00Z', '2026-06-02'],
])('at %s the latest day that has begun anywhere is %s', (now, day) => {
    expect(getLatestDay(Date.parse(now))).toBe(day);
});

test.each([
    ['while it is open, to today where its owner lives', {}, undefined, '2027-04-01'],
    ['in another zone that is another day', {}, 'Asia/Tokyo', '2027-04-02'],
    ['then to its submission', {statusNum: 1, stateNum: 1, submitted: '2027-03-05 03:00:00.000'}, undefined, '2027-03-04'],
    ['or to the day on which it came to a submitted report', {statusNum: 1, stateNum: 1, submitted: '2027-01-05 12:00:00.000'}, undefined, '2027-02-01'],
] satisfies Array<[string, Partial<Report>, string | undefined, string]>)('an expense grows older %s', (_when, state, timezone = 'America/New_York', day) => {
    const report = {reportID: '1', stateNum: 0, statusNum: 0, ...state} satisfies Report;
    expect(getClaimDay(report, {inserted: '2027-02-01 12:00:00.000'}, timezone, Date.parse('2027-04-02T00:30:00Z'))).toBe(day);
});

test('nothing is written when the violations stay the same, in whatever order', () => {
    const transaction = expense({amount: -250_050, receipt, inserted: '2026-06-01', created: '2020-01-01'});
    const update = (before: TransactionViolations) => getViolationsKorundData(transaction, before, policy, {}, categories, false, false);
    const found = judge(transaction);
    expect(found.map(getViolationAmountLimit)).toEqual([Number.NaN, 2000]);
    expect(update([])).toEqual(setUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transaction.transactionID), found));
    expect(update([...found].reverse())).toEqual({});
});

describe('messages', () => {
    Korund.init({keys: KORUNDKEYS});
    beforeAll(() => IntlStore.load('en'));

    test('every violation has a text, and no name in it becomes markup', () => {
        const evil = '<img src=x>';
        const data = {
            tagName: evil,
            taxName: evil,
            category: evil,
            member: evil,
            message: evil,
            formattedLimit: evil,
            prohibitedExpenseRule: [evil],
            isAdmin: true,
        };
        for (const name of Object.values(CONST.VIOLATIONS)) {
            const text = getViolationTranslation(buildViolation(name, data), translateLocal);
            expect(text).toMatch(/^[^<>]+$/);
            expect([name, `violations.${name}`]).not.toContain(text);
        }
    });

    test.each([
        ['$1,075.50', '1.075,50\u00A0$'],
        ['€75.50', '75,50\u00A0€'],
        ['CHF\u00A050.00', '50,00\u00A0CHF'],
        ['a lot', 'a lot'],
    ])('a limit of %s reads %s in German', async (formattedLimit, expected) => {
        await IntlStore.load('de');
        expect(getViolationTranslation(buildViolation('receiptRequired', {formattedLimit}), translateLocal)).toBe(`Beleg über ${expected} erforderlich`);
        await IntlStore.load('en');
    });

    test('errors and violations make one line', () => {
        const tagLists = {...tagList('C', 2), ...tagList('R&D', 0), ...tagList('B', 1)};
        const violations = [buildViolation('someTagLevelsRequired', {errorIndexes: [0, 2]}), buildViolation('lumireadFailed'), buildViolation('customRules')];
        const errors = {1: 'No <b>', 2: 'No <b>', 3: 'iou.error.genericMoveFailureMessage'};
        expect(getRBRMessages(expense({errors}), violations, translateLocal, 'Missing amount', [], tagLists)).toBe(
            'No &lt;b&gt; Unexpected error moving this expense. Please try again later. Missing amount. Missing R&amp;D. Missing C. Receipt scanning failed. Enter details manually.',
        );
    });
});
