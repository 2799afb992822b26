/*
 * Builds a report row from raw records with `buildRows`, renders it in the test app and counts the
 * duplicate warnings. The same marked expense is used for a submitted report, which must show one,
 * and for a paid report, which must show none.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {isTransactionReportGroupListItemType} from '@/libs/model/SearchUIUtils';
import {withDuplicates} from '@/libs/model/ViolationsUtils/facts/marks';
import type {ReportStatusNum} from '@/types';
import {anExpense, anExpenseReport, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {buildRows} from '../list/buildRows';
import {ExpenseReportListItem} from './ExpenseReportListItem';

const {REPORT, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
/**
 * Empty translations are enough for building the row, because the text that the test looks for
 * comes from the rendered component's own `translate`.
 */
const TEXTS = {translate: () => '', formatPhoneNumber: String, localeCompare: new Intl.Collator('en').compare};

// The last value is the expected result and also picks the state: true goes with a submitted
// state, false with an approved one.
test.each<[string, ReportStatusNum, boolean]>([
    ['submitted', STATUS_NUM.SUBMITTED, true],
    ['paid', STATUS_NUM.REIMBURSED, false],
])('a %s report tells of potential duplicates: %s', async (_what, statusNum, isTold) => {
    await startTestApp();
    await signInWith();
    const report = anExpenseReport({reportID: '90', stateNum: isTold ? STATE_NUM.SUBMITTED : STATE_NUM.APPROVED, statusNum});
    const expense = anExpense(report, {transactionID: '1'});
    // Expense 1 is marked as a duplicate of 2, although the data holds no expense 2.
    const data = {[`${REPORT}90`]: report, [`${TRANSACTION}1`]: expense, [`${TRANSACTION_VIOLATIONS}1`]: withDuplicates([], ['2'])};
    const [row] = buildRows(readSearchQuery('type:expense-report'), data, TEXTS).rows.filter(isTransactionReportGroupListItemType);
    const nothing = () => {};
    const handlers = {onSelectRow: nothing, onCheckboxPress: nothing, onLongPressRow: nothing, onFocus: nothing, onDEWModalOpen: nothing};
    const list = {queryJSONHash: 1, columns: [], canSelectMultiple: false, isSelectionModeEnabled: false, isTabStop: true, searchTransactions: async () => {}};
    await renderInApp(row ? <ExpenseReportListItem item={row} {...list} {...handlers} /> : <br />);
    // `queryAllByText` gives an empty list where `getAllByText` would throw, so one assertion
    // serves both cases.
    expect(screen.queryAllByText('Potential duplicate')).toHaveLength(isTold ? 1 : 0);
});
