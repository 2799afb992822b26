/*
 * Builds expense reports for the demo and moves them through submission and approval.
 * `addDemoReport` creates the report, adds its expenses one by one and last hands over to
 * `takeDemoSteps`, which also works on reports that came about elsewhere. Both read the report
 * from the store before each change, so that it starts from what the one before has left.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction, ReportStateNum, ReportStatusNum} from '@/types';
import type {FileStore} from '../files/FileStore';
import {createID} from '../records/builders';
import type {Records} from '../records/Records';
import {addExpense, buildStepAction, createExpenseReport, moveExpenseReport} from '../records/reports/expenseReports';
import {toStoredAmount} from '../records/reports/moneyReports';
import {saveDemoReceipt} from './files';

const {APPROVED, SUBMITTED} = CONST.REPORT.ACTIONS.TYPE;

export type DemoExpense = {merchant: string; amount: number; category: string; day: string; comment?: string; hasReceipt?: boolean; tag?: string};

export type DemoStep = {
    by: number;
    at: string;
    actionName: ReportAction['actionName'];
    stateNum: ReportStateNum;
    statusNum: ReportStatusNum;
    /** Whom it waits for from then on, if not the report's manager. */
    managerID?: number;
};

/**
 * What remains after `files`, `expenses` and `steps` are taken out goes to `createExpenseReport`
 * as it is, so a new field here would end up there too.
 */
export type DemoReport = {
    files: FileStore;
    chat: Report;
    ownerAccountID: number;
    managerID: number;
    created: string;
    expenses: DemoExpense[];
    steps?: DemoStep[];
};

export function takeDemoSteps(records: Records, reportID: string, ownManagerID: number, steps: readonly DemoStep[]): void {
    // A step without `managerID` goes back to the report's own manager, not to the one named by
    // the step before.
    for (const {actionName, at, by, managerID = ownManagerID, stateNum, statusNum} of steps) {
        const report = records.store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID));
        if (report) {
            // Only submitting and approving leave a time on the report. For other actions both
            // conditions are false, and spreading false adds nothing.
            const time = {...(actionName === SUBMITTED && {submitted: at}), ...(actionName === APPROVED && {approved: at})};
            moveExpenseReport(records, report, {managerID, stateNum, statusNum, ...time}, buildStepAction(actionName, by, at, report));
        }
    }
}

/** An expense report as it would have come about in the app, step by step. */
export function addDemoReport(records: Records, {files, expenses, steps = [], ...input}: DemoReport): void {
    const {reportID} = createExpenseReport(records, {...input, currency: CONST.CURRENCY.USD});
    const read = () => records.store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID));
    for (const {amount, category, comment = '', day, merchant, hasReceipt = true, tag = ''} of expenses) {
        const report = read();
        if (report) {
            // `created` is the day of the purchase, while the expense is added at the time of the
            // report. An empty category stays empty here; only the receipt says 'Sundries'
            // instead.
            const transaction = {
                transactionID: createID(),
                amount: toStoredAmount(report, amount),
                currency: CONST.CURRENCY.USD,
                merchant,
                category,
                created: day,
                comment: {comment},
                ...(hasReceipt && {receipt: saveDemoReceipt(files, {merchant, amount, category: category || 'Sundries', day}, input.ownerAccountID)}),
                reimbursable: true,
                billable: false,
                tag,
                status: CONST.TRANSACTION.STATUS.POSTED,
            };
            addExpense(records, report, input.ownerAccountID, {created: input.created, transaction});
        }
    }
    takeDemoSteps(records, reportID, input.managerID, steps);
}
