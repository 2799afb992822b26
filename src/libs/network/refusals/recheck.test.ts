/*
 * Checks how guessed records give way to what the server tells, and when a chain of writes has to
 * ask for that. The first table applies the updates of `buildRecheckUpdates` to a whole record and
 * to one action among others. The other tests hand notes to `buildRecheckRequest` and look at the
 * places that it asks for.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD, mergeUpdate} from '@/korund';
import {applyToRecord} from '@/libs/records/updatesByRecord';
import type {ChainNote} from '@/types';
import {buildRecheckRequest, buildRecheckUpdates, listGuesses} from './recheck';

const errors = {1: 'Refused'};
const neverMade = {amount: 5, pendingAction: 'add', errors};

test.each<[string, unknown, unknown, unknown]>([
    ['loses what was only guessed', {amount: 5, comment: {hold: '1'}, pendingAction: 'update'}, {amount: 7}, {amount: 7}],
    ['keeps the error of a refused edit', {amount: 5, errorFields: {amount: errors}}, {amount: 7}, {amount: 7, errorFields: {amount: errors}}],
    ['comes back', undefined, {amount: 7}, {amount: 7}],
    ['goes with its error when somebody has deleted it', {amount: 5, errors}, null, undefined],
    ['stays beside its error when it was never made', neverMade, null, neverMade],
    ['loses that error when it was made after all', neverMade, {amount: 5}, {amount: 5}],
])('what is rechecked %s', (_name, own, told, after) => {
    const recheck = (update: KorundUpdate, record: unknown) =>
        applyToRecord(
            record,
            buildRecheckUpdates([update], () => record),
        );
    expect(recheck({korundMethod: METHOD.SET, key: 'transactions_1', value: told}, own)).toEqual(after);
    const other = {reportActionID: '2'};
    // A merge alone would keep `comment.hold`, so action 1 is first taken out with null and then
    // put in anew. Action 2 isn't named and stays.
    expect(recheck({korundMethod: METHOD.MERGE, key: 'reportActions_1', value: {1: told}}, {1: own, 2: other})).toEqual({1: after, 2: other});
});

test('one write about money is rechecked when it rests on rules that the same chain has changed, but rules alone are not', () => {
    const rules: ChainNote = {kind: 'guessed', updates: [], places: listGuesses({command: 'A', successData: [mergeUpdate(KORUNDKEYS.EXPENSES_TO_JUDGE, {})]})};
    const approval: ChainNote = {kind: 'guessed', updates: [], places: ['reportNextStep_1']};
    // Both notes hold just the mark for judged expenses, which is taken out before the places are
    // counted, so nothing is left to ask for.
    expect(buildRecheckRequest([rules, rules])).toBeUndefined();
    expect(buildRecheckRequest([approval])).toBeUndefined();
    // Two guesses are enough for doubt. The mark gives way to the violations of report 1's
    // expenses, of which there are none here.
    expect(buildRecheckRequest([rules, approval])?.data?.placeList).toEqual(['reportNextStep_1']);
});

test.each<[string, string, string, boolean]>([
    ['the same record', 'transactions_1', 'transactions_1', true],
    ['another record', 'transactions_1', 'transactions_2', false],
    ['the rules by which an expense was judged', 'transactionViolations_1', 'policyCategories_A', true],
    ['rules by which nothing was judged', 'transactions_1', 'policyCategories_A', false],
])('one write about money is rechecked when somebody has changed what it rests on: %s', (_name, place, changedKey, isRechecked) => {
    const news = {korundMethod: METHOD.MERGE, key: changedKey, value: {name: 'New'}} satisfies KorundUpdate;
    // One guess alone raises no doubt, so each row hangs on the news: its key must match the
    // place, or be a policy's while the place holds violations.
    const request = buildRecheckRequest([
        {kind: 'guessed', updates: [], places: [place], writeID: '1'},
        {kind: 'told', updates: [news], isNews: true},
    ]);
    expect(request?.data?.placeList).toEqual(isRechecked ? [place] : undefined);
});
