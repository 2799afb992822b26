/*
 * Checks which violation updates are queued when a workspace's settings, categories or tags
 * change. One expense in one report serves all the cases: push builds the workspace data around
 * it, applies the changes and returns the lists of optimistic and failure updates.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey} from '@/korund';
import type {Policy, Report, TransactionViolations} from '@/types';
import {type PolicyData, pushTransactionViolationsKorundData} from './workspaceViolations';

const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '1');
const policy: Policy = {
    id: 'A',
    name: 'Studio',
    type: 'team',
    role: 'admin',
    owner: 'maya@example.com',
    outputCurrency: 'USD',
    isPolicyExpenseChatEnabled: true,
};
/**
 * Its category and tag are both enabled in the data that push builds, so the expense starts
 * without a reason for a violation.
 */
const expense = {transactionID: '1', amount: -500, currency: 'USD', merchant: 'Shop', created: '2026-01-15', category: 'Travel', tag: 'Clinic'};
const enabled = (...names: string[]) => Object.fromEntries(names.map((name) => [name, {name, enabled: true}]));

/**
 * Takes the parameters after the first two, so a case lists just its changes, in the order policy,
 * categories, tags.
 */
type Changes = Parameters<typeof pushTransactionViolationsKorundData> extends [unknown, unknown, ...infer Rest] ? Rest : never;

/**
 * Leaving out violations means that nothing is stored for the expense, which is different from
 * storing an empty list.
 */
function push(changes: Changes, violations?: TransactionViolations, type: Report['type'] = 'expense') {
    const data: PolicyData = {
        policy,
        categories: enabled('Travel', 'Meals'),
        tags: {Project: {name: 'Project', required: true, orderWeight: 0, tags: enabled('Clinic', 'Hotel')}},
        reports: [{reportID: '7', type}],
        transactionsAndViolations: {7: {transactions: {transactions_1: expense}, violations: violations ? {[key]: violations} : {}}},
    };
    // The function under test fills these lists in place, so each call needs new ones.
    const lists: Record<'optimisticData' | 'failureData', KorundUpdate[]> = {optimisticData: [], failureData: []};
    pushTransactionViolationsKorundData(lists, data, ...changes);
    return lists;
}

test.each<[string, Changes, string]>([
    ['its category is deleted', [{}, {Travel: null}], 'categoryOutOfPolicy'],
    ['its category is switched off', [{}, {Travel: {enabled: false}}], 'categoryOutOfPolicy'],
    ['its tag is deleted', [{}, {}, {Project: {tags: {Clinic: null}}}], 'tagOutOfPolicy'],
])('an expense gets a violation, which a refusal takes away, when %s', (_title, changes, name) => {
    // Nothing was stored before, so a refusal has to restore null and not an empty list.
    expect(push(changes)).toMatchObject({optimisticData: [{key, value: [{name}]}], failureData: [{key, value: null}]});
});

test('a change that mends a violation takes it away, and a refusal brings it back', () => {
    const before: TransactionViolations = [{name: 'categoryOutOfPolicy', type: 'violation'}];
    // Here a list did exist: the mended expense gets an empty one, and the failure update holds
    // the old one.
    expect(push([{areCategoriesEnabled: false}], before)).toMatchObject({optimisticData: [{key, value: []}], failureData: [{key, value: before}]});
});

test('nothing is added for invoices, without changes, or for changes to what the expense does not use', () => {
    const stale: TransactionViolations = [{name: 'categoryOutOfPolicy', type: 'violation'}];
    // The second case has an outdated violation, which must stay untouched when nothing changes.
    // The third removes Meals and disables Hotel, while the expense uses Travel and Clinic.
    for (const lists of [
        push([{}, {Travel: null}], undefined, 'invoice'),
        push([], stale),
        push([{}, {Meals: null}, {Project: {tags: {Hotel: {enabled: false}}}}]),
    ]) {
        expect(lists).toEqual({optimisticData: [], failureData: []});
    }
});
