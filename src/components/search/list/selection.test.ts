/*
 * Checks which keys a selection holds after it is built, partly unticked and refreshed over
 * changed results. Expenses of one report are turned into search data, and real rows are made from
 * them with buildRows, so the tests also depend on how queries are read and rows are grouped. The
 * store is set up once, and a user is signed in before each test because rows and entries are
 * worked out for the current account.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import type {SearchData, Transaction} from '@/types';
import {anExpense, anExpenseReport, signInWith} from '../../../../tests/builders';
import {getTicks} from '../rows/useRowTicks';
import {buildRows} from './buildRows';
import {buildSelection, refreshSelection, untickRow} from './selection';

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;
const TEXTS = {translate: () => '', formatPhoneNumber: String, localeCompare: new Intl.Collator('en').compare};
const TRIP = anExpenseReport({reportID: '90'});
const expense = (transactionID: string, fields?: Partial<Transaction>) => anExpense(TRIP, {transactionID, ...fields});

/**
 * Data is keyed as in the store, by collection prefix and ID, so that the same object can serve
 * both buildRows and buildSelection.
 */
function find(query: string, expenses: Transaction[]) {
    const data: SearchData = {[REPORT + TRIP.reportID]: TRIP, ...Object.fromEntries(expenses.map((each) => [TRANSACTION + each.transactionID, each]))};
    return {data, rows: buildRows(readSearchQuery(query), data, TEXTS).rows};
}

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
beforeEach(() => signInWith());

test('a report is ticked with its expenses but those that are being deleted, and one without any by itself', () => {
    const {rows, data} = find('type:expense-report', [expense('1'), expense('2'), expense('3', {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE})]);
    const selection = buildSelection(rows, data);
    expect(Object.keys(selection)).toEqual(['1', '2']);
    expect(getTicks(selection, rows)).toBe('all');

    // With one of two tickable expenses wanted the report counts as partly ticked. Unticking its
    // row must then remove the expense that is ticked and not mind the one that isn't.
    const partial = buildSelection(rows, data, (key) => key === '1');
    expect(getTicks(partial, rows)).toBe('some');
    expect(rows.reduce(untickRow, partial)).toEqual({});

    // With no expenses to stand for it, the report is entered under its own ID.
    const empty = find('type:expense-report', []);
    expect(Object.keys(buildSelection(empty.rows, empty.data))).toEqual([TRIP.reportID]);
});

test.each([
    ['type:expense', false, ['1']],
    ['type:expense-report', false, ['1']],
    ['type:expense', true, ['1', '3']],
])('when %s changes (all that match: %s), what has left is dropped and what has come stays out', (query, areAllSelected, keys) => {
    const before = find(query, [expense('1'), expense('2')]);
    // Between the two searches expense 2 goes, 3 comes and 1 is put on hold. The isHeld check
    // below shows that a surviving entry is described anew and not copied from the old selection.
    const {rows, data} = find(query, [expense('1', {comment: {hold: '7'}}), expense('3')]);
    const refreshed = refreshSelection(buildSelection(before.rows, before.data), rows, data, areAllSelected);
    expect(Object.keys(refreshed).sort()).toEqual(keys);
    expect(refreshed['1']?.isHeld).toBe(true);
});
