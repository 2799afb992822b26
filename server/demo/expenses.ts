import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report, ReportAction, ReportStateNum, ReportStatusNum} from '@/types';
import {createID} from '../records/builders';
import {addExpense, buildStepAction, createExpenseReport, moveExpenseReport} from '../records/expenseReports';
import {toStoredAmount} from '../records/moneyReports';
import type {Records} from '../records/Records';

export type DemoExpense = {merchant: string; amount: number; category: string; day: string; comment?: string};

type DemoStep = {by: number; at: string; actionName: ReportAction['actionName']; stateNum: ReportStateNum; statusNum: ReportStatusNum};

export type DemoReport = {chat: Report; ownerAccountID: number; managerID: number; created: string; expenses: DemoExpense[]; steps?: DemoStep[]};

/** An expense report as it would have come about in the app, step by step. */
export function addDemoReport(records: Records, {expenses, steps = [], ...input}: DemoReport): void {
    const {reportID} = createExpenseReport(records, {...input, currency: CONST.CURRENCY.USD});
    const read = () => records.store.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID));
    for (const {amount, category, comment = '', day, merchant} of expenses) {
        const report = read();
        if (report) {
            const transaction = {
                transactionID: createID(),
                amount: toStoredAmount(report, amount),
                currency: CONST.CURRENCY.USD,
                merchant,
                category,
                created: day,
                comment: {comment},
                reimbursable: true,
                billable: false,
                tag: '',
                status: CONST.TRANSACTION.STATUS.POSTED,
            };
            addExpense(records, report, input.ownerAccountID, {created: input.created, transaction});
        }
    }
    for (const {actionName, at, by, stateNum, statusNum} of steps) {
        const report = read();
        if (report) {
            moveExpenseReport(records, report, {managerID: input.managerID, stateNum, statusNum}, buildStepAction(actionName, by, at, report));
        }
    }
}
