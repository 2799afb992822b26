import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ADA, anExpense, anExpenseReport, aWorkspace, BEN, STATE, signInWith} from '../../../../tests/builders';
import {hasHeldApprovals, listApprovals, listBulkActions, type Selection} from './selection';

const {APPROVE, PAY, VIEW} = CONST.SEARCH.ACTION_TYPES;

/** What each report offers, by its ID. One that can only be looked at has its expense on hold. */
type Ticked = Record<string, typeof APPROVE | typeof PAY | typeof VIEW>;

function tick(ticked: Ticked, areReports: boolean): Selection {
    const rows = Object.entries(ticked).map(([reportID, action]) => ({reportID, action}));
    const expense = {isSelected: true, amount: 100, currency: 'USD'};
    return {
        areAllMatchingItemsSelected: false,
        selectedReports: areReports ? rows.map((row) => ({...row, allActions: [row.action], total: 100})) : [],
        selectedTransactions: Object.fromEntries(rows.map((row) => [`of ${row.reportID}`, {...expense, ...row, isHeld: row.action === VIEW}])),
    };
}

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
/** Ben approves all of them but the last, which is Ada's turn. */
beforeEach(() => {
    const reports = ['1', '2', '3', '4'].map((reportID) =>
        anExpenseReport({...STATE.submitted, reportID, managerID: reportID === '4' ? ADA.accountID : BEN.accountID}),
    );
    const expenses = reports.map((report) => anExpense(report, {transactionID: `of ${report.reportID}`}));
    return signInWith({workspaces: [aWorkspace()], reports, expenses}, BEN);
});

test.each<[what: string, ticked: Ticked, approved: string[], isToldOfHold: boolean]>([
    ['one with a hold waits, and the others are approved', {1: APPROVE, 2: VIEW, 3: APPROVE}, ['1', '3'], true],
    ['one with a hold waits for somebody else', {1: APPROVE, 4: VIEW}, ['1'], false],
    ['nothing is on hold', {1: APPROVE, 3: APPROVE}, ['1', '3'], false],
    ['nothing but holds', {1: VIEW}, [], false],
    ['one that is approved already', {1: APPROVE, 2: PAY}, [], false],
])('approving what is ticked: %s', (_what, ticked, approved, isToldOfHold) => {
    for (const selection of [tick(ticked, true), tick(ticked, false)]) {
        const isOffered = listBulkActions(selection).includes('approve');
        expect(isOffered ? listApprovals(selection).map(({reportID}) => reportID) : []).toEqual(approved);
        expect(isOffered && hasHeldApprovals(selection)).toBe(isToldOfHold);
    }
});
