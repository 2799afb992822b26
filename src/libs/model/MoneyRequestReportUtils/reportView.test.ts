import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages/IntlStore';
import type {Report, ReportAction, ReportMetadata, Transaction} from '@/types';
import {anExpense, anExpenseAction, anExpenseReport, aWorkspace, signInWith} from '../../../../tests/builders';
import {getAllNonDeletedTransactions, getTotalAmountForIOUReportPreviewButton, shouldWaitForTransactions} from './verdicts/reportView';

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage()});
    await IntlStore.load('en');
});

// Of $60, $10 are not paid back.
test.each([
    ['approve', [false, true], -3500, '$60.00'],
    ['pay', [false, false], -6000, '$50.00'],
    ['pay', [false, true], -3500, '$25.00'],
    ['pay', [true, true], 0, ''],
])('the button to %s, with holds %j', async (action, holds, unheldTotal, expected) => {
    const report = anExpenseReport({total: -6000, nonReimbursableTotal: -1000, unheldTotal, unheldNonReimbursableTotal: unheldTotal && -1000});
    const expenses = holds.map((isHeld, index) => anExpense(report, {transactionID: `50${index}`, comment: isHeld ? {hold: '1'} : {}}));
    await signInWith({workspaces: [aWorkspace()], reports: [report], expenses});
    expect(getTotalAmountForIOUReportPreviewButton(report, aWorkspace(), action)).toBe(expected);
});

test('an expense without an action counts while there are no actions yet, and where it is asked for', () => {
    const report = anExpenseReport();
    const [told, orphan] = ['50', '51'].map((transactionID) => anExpense(report, {transactionID})) as [Transaction, Transaction];
    const list = (actions: ReportAction[], shouldKeepOrphans = false) =>
        getAllNonDeletedTransactions({50: told, 51: orphan}, actions, false, shouldKeepOrphans).map(({transactionID}) => transactionID);
    const action = anExpenseAction(told);
    expect([list([]), list([action]), list([action], true)]).toEqual([['50', '51'], ['50'], ['50', '51']]);
});

test.each<[string, Partial<Report>, ReportMetadata, boolean]>([
    ['has a total', {}, {}, true],
    ['is empty', {total: 0}, {}, false],
    ['is loaded for the first time', {total: 0}, {isLoadingInitialReportActions: true}, true],
    ['is loaded again', {total: 0}, {isLoadingInitialReportActions: true, hasOnceLoadedReportActions: true}, false],
    ['was made on this device', {pendingFields: {createReport: 'add'}}, {}, false],
])('waiting for the expenses of a report that %s', (_title, fields, metadata, expected) => {
    expect(shouldWaitForTransactions(anExpenseReport(fields), [], metadata)).toBe(expected);
});
