/*
 * Runs the transaction debug pages through a table of cases, each with a page, the steps taken on
 * it, and the records expected afterwards. The cases share one expense with a tag of two levels
 * and two stored violations. They cover an edited text, one changed tag level, a refused amount,
 * and a violation deleted or created.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {anExpense, anExpenseReport, aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {DebugTransactionPage, DebugTransactionViolationCreatePage, DebugTransactionViolationPage} from '.';

// Puts the content of the first tab in place of the navigator, so the steps can reach the fields
// without switching tabs.
jest.mock('./DebugTabNavigator', () => ({DebugTabNavigator: ({tabs}: {tabs: {content: unknown}[]}) => tabs[0]?.content}));

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const report = anExpenseReport();
/**
 * The tag has a part for each of the two lists below. Changing City to Osaka must leave Europe in
 * place and give Europe:Osaka.
 */
const expense = {...anExpense(report), transactionID: '500', tag: 'Europe:Lisbon'};
/**
 * Builds a tag list whose tags are all enabled and keyed by their own names.
 */
const aList = (name: string, orderWeight: number, tags: string[]) => ({
    name,
    orderWeight,
    required: false,
    tags: Object.fromEntries(tags.map((tag) => [tag, {name: tag, enabled: true}])),
});
/**
 * The weights put Region before City, which matches the order of the parts in the expense's tag.
 */
const tags = {[WORKSPACE_ID]: {Region: aList('Region', 0, ['Europe', 'Asia']), City: aList('City', 1, ['Lisbon', 'Osaka'])}};
const HIDDEN = {name: 'smartLimit', type: 'notice'};
const HOLD = {name: 'hold', type: 'violation'};
/**
 * What the create page is expected to offer at first. Saved unchanged, it is added after the two
 * stored violations.
 */
const FIRST = {name: 'missingCategory', type: 'violation', data: {isTransactionOlderThan7Days: false, errorIndexes: [], duplicates: []}};

testPages(
    {
        // The index 1 in the params below points at HOLD, the second violation, so the delete case
        // must leave HIDDEN alone in the list.
        records: () => ({workspaces: [aWorkspace({hasMultipleTagLists: true})], reports: [report], expenses: [expense], tags}),
        others: {[`${TRANSACTION_VIOLATIONS}500`]: [HIDDEN, HOLD]},
        params: {transactionID: '500', index: '1'},
        // Reads both records back from the store, so a case can also show that a refused edit,
        // such as the amount ten, changed neither.
        read: () => ({expense: Korund.get(memberKey(TRANSACTION, '500')), violations: Korund.get(memberKey(TRANSACTION_VIOLATIONS, '500'))}),
    },
    [
        [
            'a field of an expense',
            DebugTransactionPage,
            ['textbox merchant = Bakery', 'button Save'],
            [],
            /back/,
            {expense: {...expense, merchant: 'Bakery'}, violations: [HIDDEN, HOLD]},
        ],
        [
            'a tag of one level',
            DebugTransactionPage,
            ['button tag - City Lisbon', 'option Osaka', 'button Save'],
            [],
            /back/,
            {expense: {...expense, tag: 'Europe:Osaka'}},
        ],
        ['a wrong amount', DebugTransactionPage, ['textbox amount = ten', 'button Save'], [], '', {expense, violations: [HIDDEN, HOLD]}],
        ['a violation taken away', DebugTransactionViolationPage, ['button Delete'], [], /back/, {violations: [HIDDEN]}],
        ['the first violation as it is offered', DebugTransactionViolationCreatePage, ['button Save'], [], /violations/, {violations: [HIDDEN, HOLD, FIRST]}],
    ],
);
