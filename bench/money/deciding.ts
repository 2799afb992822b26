// Approving and paying one long report, in the large account.

import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund, memberKey} from '@/korund';
import {approveMoneyRequest} from '@/libs/actions/IOU/workflow/approval';
import {getPayMoneyRequestParams} from '@/libs/actions/IOU/workflow/paymentUpdates';
import {getReportPrimaryAction} from '@/libs/model/ReportPrimaryActionUtils';
import {getSecondaryReportActions} from '@/libs/model/ReportSecondaryActionUtils';
import {REPORT_STATE} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {countRounds, median} from '../table';
import {fillWithExpenses, OWN_CHAT_ID, SIZES} from './expenses';

const {POLICY, REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;

const EXPENSES = 500;
const HELD = 50;
const ROUNDS = countRounds(7);

let lastID = 5_000_000;

async function addLongReport(state: Partial<Report>, heldCount: number): Promise<Report> {
    const reportID = String(++lastID);
    const totals = {total: -1000 * EXPENSES, unheldTotal: -1000 * (EXPENSES - heldCount), transactionCount: EXPENSES};
    const report = {...getReport(getReport(OWN_CHAT_ID)?.iouReportID), ...state, ...totals, reportID};
    const expenses = Array.from({length: EXPENSES}, (_, place) => {
        const comment = place < heldCount ? {hold: '1'} : {};
        return {transactionID: String(++lastID), reportID, amount: -1000, currency: 'USD', merchant: 'Shop', created: '2025-01-01', comment};
    });
    const actions = expenses.map(({transactionID}) => {
        const originalMessage = {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, IOUTransactionID: transactionID, IOUReportID: reportID, amount: 1000};
        const message = [{type: CONST.REPORT.MESSAGE.TYPE.COMMENT, html: 'Shop', text: 'Shop'}];
        return [transactionID, {reportActionID: transactionID, actionName: CONST.REPORT.ACTIONS.TYPE.IOU, created: '2025-01-01', message, originalMessage}];
    });
    const records: Record<string, unknown> = {
        [memberKey(REPORT, reportID)]: report,
        [memberKey(REPORT_ACTIONS, reportID)]: Object.fromEntries(actions),
        ...Object.fromEntries(expenses.map((expense) => [memberKey(TRANSACTION, expense.transactionID), expense])),
    };
    await Korund.multiSet(records);
    await Korund.merge(memberKey(POLICY, report.policyID ?? ''), {reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL});
    return report;
}

/** What `payMoneyRequest` does, but for its sound, which needs a device. */
function pay(iouReport: Report, full: boolean): void {
    const payment = getPayMoneyRequestParams({iouReport, paymentMethodType: ELSEWHERE, full});
    if (payment) {
        write(WRITE_COMMANDS.PAY_MONEY_REQUEST, payment.params, payment);
    }
}

const DECISIONS = [
    {name: 'approving', state: REPORT_STATE.SUBMITTED, decide: (report: Report, full: boolean) => approveMoneyRequest(report, undefined, full)},
    {
        name: 'paying',
        state: REPORT_STATE.APPROVED,
        decide: pay,
    },
];

/** Until the report's header has its new buttons. */
export async function timeDecisions(time: (step: () => unknown, count: number) => Promise<number>) {
    await fillWithExpenses(Math.max(...SIZES));
    const rows = [];
    for (const {name, state, decide} of DECISIONS) {
        const values = [];
        for (const heldCount of [0, HELD]) {
            const times = [];
            for (let round = 0; round < ROUNDS; round++) {
                const report = await addLongReport(state, heldCount);
                const header = new Computation(() => {
                    const input = {report: getReport(report.reportID)};
                    return [getReportPrimaryAction(input), ...getSecondaryReportActions(input)];
                });
                const before = header.get();
                await new Promise((resolve) => setTimeout(resolve, 300));
                times.push(
                    await time(() => {
                        decide(report, heldCount === 0);
                        if (header.get()[0] === before[0]) {
                            throw new Error(`After ${name} the main button is still "${before[0]}".`);
                        }
                    }, round),
                );
            }
            values.push(`${median(times).toFixed(1)} ms`, `${Math.max(...times).toFixed(1)} ms`);
        }
        rows.push({name, values});
    }
    return {
        title: `A report of ${EXPENSES} expenses, until its header has its new buttons (${ROUNDS} rounds)`,
        columns: ['whole, median', 'slowest', `${HELD} set aside, median`, 'slowest'],
        rows,
        notes: ['Goal: at most 50 ms. Without drawing.'],
    };
}
