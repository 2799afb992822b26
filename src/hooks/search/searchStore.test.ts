/*
 * Exercises the search store through its actions, without React. The cases cover which whole
 * reports follow from the ticked rows, how the map of a search and the ID list of a report stay
 * independent, and when the "all that match" flag survives a new selection.
 */
import {CONST} from '@/CONST';
import type {SelectedTransactions} from '@/types';
import {createSearchStore} from './searchStore';
import type {SelectableRow} from './selectedReports';

const {VIEW, PAY} = CONST.SEARCH.ACTION_TYPES;

const ticked = (...keys: string[]): SelectedTransactions => Object.fromEntries(keys.map((key) => [key, {isSelected: true, amount: 100, currency: 'USD'}]));

/**
 * Rows grouped by report: a report without expenses is ticked by its own ID, the others through
 * their transactions.
 */
const REPORTS: SelectableRow[] = [
    {reportID: 'two', action: PAY, total: -300, chatReportID: 'chat', transactions: [{transactionID: 'a'}, {transactionID: 'b'}]},
    {reportID: 'empty', transactions: []},
    {reportID: 'shrinking', transactions: [{transactionID: 'kept'}, {transactionID: 'going', pendingAction: 'delete'}]},
];
const EXPENSES: SelectableRow[] = [
    {transactionID: 'alone', reportID: 'one', amount: -50, isFromOneTransactionReport: true, report: {chatReportID: 'chat'}},
    {transactionID: 'a', reportID: 'two', amount: -100},
];

// `toMatchObject` ignores additional fields but compares the length of arrays, so `[]` demands
// that no report is found. One partly ticked report is enough for that, even beside a whole one.
it.each([
    ['a report with all its expenses', ticked('a', 'b'), REPORTS, [{reportID: 'two', action: PAY, allActions: [PAY], total: -300, chatReportID: 'chat'}]],
    ['a report without expenses', ticked('empty'), REPORTS, [{reportID: 'empty', action: VIEW, allActions: [VIEW], total: 0}]],
    ['a report while one of its expenses is being deleted', ticked('kept'), REPORTS, [{reportID: 'shrinking'}]],
    ['a part of a report beside a whole one', ticked('a', 'empty'), REPORTS, []],
    ['the only expense of a report', ticked('alone'), EXPENSES, [{reportID: 'one', total: -50, chatReportID: 'chat'}]],
    ['that one and an expense among others', ticked('alone', 'a'), EXPENSES, []],
])('finds the whole reports in %s', (_name, selection, rows, expected) => {
    const {actions} = createSearchStore();
    actions.setSelectedTransactions(selection, rows);
    expect(actions.getSearchState().selectedReports).toMatchObject(expected);
});

it("keeps the search's selection and a report's apart, but removes an expense from both", () => {
    const {actions} = createSearchStore();
    actions.setSelectedTransactions(ticked('a', 'b'), REPORTS);
    // A list goes to `selectedTransactionIDs` alone, so the map with `a` and `b` stays.
    actions.setSelectedTransactions(['a', 'c']);
    // `a` is in both selections. The list keeps `c` and the map keeps `b`; report `two` is then
    // only partly ticked, which the store finds from the rows remembered from the first call.
    actions.removeTransaction('a');
    expect(actions.getSearchState()).toMatchObject({selectedTransactionIDs: ['c'], selectedReports: []});

    // With `true` only the report's list is emptied.
    actions.clearSelectedTransactions(true);
    expect(actions.getSearchState().selectedTransactionIDs).toEqual([]);
    expect(actions.getSearchState().selectedTransactions).toEqual(ticked('b'));

    actions.setSelectedTransactions(['c']);
    // The reverse case: the map goes, `c` stays in the list, and the second argument sets the flag
    // that ends selection mode.
    actions.clearSelectedTransactions(false, true);
    expect(actions.getSearchState().selectedTransactions).toEqual({});
    expect(actions.getSearchState()).toMatchObject({selectedTransactionIDs: ['c'], shouldTurnOffSelectionMode: true});
});

it('keeps "all that match" while more rows come, and ends it when one is unticked or all are cleared', () => {
    const {actions} = createSearchStore();
    const isAll = () => actions.getSearchState().areAllMatchingItemsSelected;
    actions.setSelectedTransactions(ticked('a'));
    actions.selectAllMatchingItems(true);
    // `a` is still ticked and `b` is new, so no row was lost.
    actions.setSelectedTransactions(ticked('a', 'b'));
    expect(isAll()).toBe(true);
    // Now `a` is missing from the new map, which ends the flag.
    actions.setSelectedTransactions(ticked('b'));
    expect(isAll()).toBe(false);
    // Set again, so that the clearing is what turns it off.
    actions.selectAllMatchingItems(true);
    actions.clearSelectedTransactions();
    expect(isAll()).toBe(false);
});
